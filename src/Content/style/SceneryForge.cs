/*
 * Paints a smithy interior in a space of 1920 by 1080, leaving a hole in the wall so that whatever
 * the canvas already holds serves as the view. One method works from back to front: wall, window,
 * beams, oven, firelight, tongs. That order matters, since later shapes hide the loose ends of
 * earlier ones. Its colours are fixed here, save that of the tongs, which comes from the tones.
 */
using SkiaSharp;

namespace Content.Style;

/// <content>A smithy: the oven at one side, at the other a window to an hour that never changes.</content>
public static partial class Scenery
{
    private static void Forge(SKCanvas canvas, Tones tones)
    {
        SKColor wall = new(0xFF7A5648), wood = new(0xFF3A2430), clay = new(0xFFB98468), ember = new(0xFFFFB04A);
        var window = new SKRect(300, 150, 800, 520);
        // Even-odd filling turns the second rectangle into a hole; with the default winding rule
        // the window would be painted shut.
        using var all = new SKPath { FillType = SKPathFillType.EvenOdd };
        all.AddRect(new SKRect(0, 0, 1920, 1080));
        all.AddRect(window);
        Brush.Fill(canvas, all, Palette.Mix(wall, wood, 0.45f), wall);
        using var boards = new SKPath();
        // A seam that meets the window is split: at x = 540 it runs from 60 to 150 and from 520 to
        // 880. At 300 the strict comparison fails, so the seam stays whole and the frame covers it
        // beside the window.
        for (var x = 60; x < 1920; x += 240)
        {
            Add(boards, x, 60, x, window.Left < x && x < window.Right ? window.Top : 880);
            Add(boards, x, window.Left < x && x < window.Right ? window.Bottom : 880, x, 880);
        }
        Brush.Line(canvas, boards, Palette.Mix(wall, wood, 0.6f), 5);
        using var bars = new SKPath();
        for (var x = window.Left + 100; x < window.Right; x += 100)
        {
            Add(bars, x, window.Top, x, window.Bottom);
        }
        Brush.Line(canvas, bars, wood, 12);
        using var frame = new SKPath();
        frame.AddRect(window);
        Brush.Line(canvas, frame, wood, 26);
        Slab(canvas, new SKRect(-20, 0, 1940, 70), Palette.Mix(wood, wall, 0.3f), wood);
        Slab(canvas, new SKRect(-20, 880, 1940, 1090), Palette.Mix(wood, wall, 0.4f), wood);

        canvas.Save();
        canvas.Translate(-110, 0);
        using var oven = SKPath.ParseSvgPathData("M1350 890 V600 Q1350 500 1450 480 L1500 60 H1740 L1780 480 Q1890 500 1890 600 V890 Z");
        Brush.Shadow(canvas, oven, 12, 8, 0.4f);
        Brush.Fill(canvas, oven, Palette.Mix(clay, wood, 0.5f), clay);
        using var bricks = SKPath.ParseSvgPathData("M1452 480 H1778 M1354 570 H1470 M1770 570 H1886 M1350 680 H1450 M1790 680 H1890 M1350 790 H1446 M1794 790 H1890 M1410 480 V570 M1830 480 V570 M1400 680 V790 M1840 680 V790");
        Brush.Line(canvas, bricks, Palette.Mix(clay, wood, 0.45f), 5);
        using var mouth = SKPath.ParseSvgPathData("M1470 860 V700 Q1470 560 1620 560 Q1770 560 1770 700 V860 Z");
        Brush.Fill(canvas, mouth, new SKColor(0xFF8A2A1C), new SKColor(0xFFE8602A));
        Brush.Line(canvas, mouth, wood, 14);
        using var fire = SKPath.ParseSvgPathData("M1490 856 Q1470 760 1530 700 Q1540 750 1566 750 Q1560 660 1630 610 Q1630 690 1672 726 Q1690 700 1688 676 Q1770 760 1750 856 Z");
        Brush.Fill(canvas, fire, ember, new SKColor(0xFFFFE29A));
        canvas.Restore();
        // Drawn after Restore, so the oven's shift must be counted in: the mouth's middle, 1620,
        // less 110 gives 1510. The radius of 760 ends at x = 750, where the rectangle starts, so
        // the light has no hard edge there.
        using (var glow = SKShader.CreateRadialGradient(new SKPoint(1510, 760), 760, [ember.Fade(0.5f), ember.Fade(0)], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow })
        {
            canvas.DrawRect(new SKRect(750, 70, 1920, 1080), paint);
        }
        using var tongs = SKPath.ParseSvgPathData("M944 130 L924 300 L948 420 M900 130 L920 300 L896 420");
        Brush.Line(canvas, tongs, tones.Ground, 13);
        // Comes after the tongs to cover their upper ends at 130.
        Slab(canvas, new SKRect(870, 118, 1230, 134), wood, wood);      // the pegs for what is taken off after work
    }
}
