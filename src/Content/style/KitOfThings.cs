using SkiaSharp;

namespace Content.Style;

/// <summary>What stories bring along: their things are printed like the kit's own goods, and "staged icon=carp" puts one into any picture.</summary>
public static partial class Kit
{
    static Kit()
    {
        Drawings.Add(Stories.Thing.KIND, static (canvas, look, area) => Stories.Thing.Named(look.Icon).Draw(canvas, look.English, area));
        // in units of the stage, so that all lines are equally thick
        Drawings.Add(Stories.Thing.PRINT, static (canvas, look, area) => DrawPrint(canvas, look.Icon, look, SKRect.Create(area.MidX - 50, area.MidY - 50, 100, 100)));
        Drawings.Add("written", Written);
        Drawings.Add(Stories.Thing.CREATURE, static (canvas, look, area) => Portraits.Creature(look.Icon).DrawStanding(canvas, look.State == "aloft" ? new SKSize(area.Width, area.Height * 1.2f) : area.Size));     // aloft they leave no puddle
    }

    /// <summary>Lines by somebody's hand, as high as the area allows; cut out ("cut"), they can stand before anything.</summary>
    private static void Written(SKCanvas canvas, Look look, SKRect area)
    {
        var size = area.Height / look.Text.Split('\n').Length * 0.8f;
        var cut = look.State == "cut";
        Brush.Write(canvas, look.Text, area.MidX, area.MidY, size, Color(look, Palette.Ink), look.English ? Brush.Letters.BOOK : Brush.Letters.HAND, area.Width * 0.92f, edge: cut ? Palette.PaperLight : null, edge_width: cut ? size * 0.07f : 0);
    }
}
