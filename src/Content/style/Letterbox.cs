/*
 * Draws one border strip, 256x1080 for "left" and "right" and 1920x256 for any other name, as rows
 * of arcs with a gold line over them; the caller owns the returned bitmap.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>What stands beside or above the game on screens of another shape: dark washi with a gold edge towards the picture.</summary>
public static class Letterbox
{
    public static SKBitmap Draw(string side)
    {
        var tall = side is "left" or "right";
        var bitmap = new SKBitmap(tall ? 256 : 1920, tall ? 1080 : 256);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(0xFF171A35));
        using var waves = new SKPaint { Color = new SKColor(0xFF232848), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2 };
        for (var row = 0; row * 24 < bitmap.Height + 48; row++)
        {
            for (var column = -1; column * 96 < bitmap.Width + 96; column++)
            {
                float x = column * 96 + row % 2 * 48, y = row * 24;
                canvas.Save();
                // Only the band from 48 to 22 above the centre shows, which turns circles into
                // arcs. Odd rows are shifted by 48, half a column.
                canvas.ClipRect(new SKRect(x - 48, y - 48, x + 48, y - 22));
                for (var radius = 16; radius <= 48; radius += 16)
                {
                    canvas.DrawCircle(x, y, radius, waves);
                }
                canvas.Restore();
            }
        }
        using var gold = new SKPaint { Color = Palette.Gold };
        // The line keeps 3 pixels from the edge facing the game: on the left strip it ends at 253
        // of 256.
        canvas.DrawRect(side switch
        {
            "left" => new SKRect(250, 0, 253, 1080),
            "right" => new SKRect(3, 0, 6, 1080),
            "top" => new SKRect(0, 250, 1920, 253),
            _ => new SKRect(0, 3, 1920, 6),
        }, gold);
        return bitmap;
    }
}
