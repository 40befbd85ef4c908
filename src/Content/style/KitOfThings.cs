using SkiaSharp;

namespace Content.Style;

/// <summary>What stories bring along: their things are printed like the kit's own goods, and "staged icon=carp" puts one into any picture.</summary>
public static partial class Kit
{
    static Kit()
    {
        Drawings.Add(Stories.Thing.KIND, static (canvas, look, area) => Stories.Thing.Named(look.Icon).Draw(canvas, look.English, area));
        // in units of the stage, so that all lines are equally thick
        Drawings.Add(Stories.Thing.PRINT, static (canvas, look, area) => DrawGood(canvas, look.Icon, look, SKRect.Create(area.MidX - 50, area.MidY - 50, 100, 100)));
        foreach (var drawing in Stories.Thing.Drawings())
        {
            Goods.TryAdd(drawing, drawing);
        }
    }
}
