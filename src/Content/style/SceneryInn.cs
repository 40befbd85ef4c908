/*
 * Paints the inn's entrance hall, with a doorway cut out of the wall through which the earlier
 * content of the canvas is seen. Inn lays down wall, beam and floor, then calls PaperDoors and
 * Sandals for the left side, frames the doorway, and hangs Curtain and a lantern. A warm glow goes
 * over all of it except the doorway. The helpers get their colours from Inn, which picks them by
 * whether the tones are Night, and PaperDoors and Sandals stand on the same floor line as the
 * doorway.
 */
using SkiaSharp;

namespace Content.Style;

/// <content>The inn at the end of the night: everybody's sandals are in, every door is lit, and the way out stands open.</content>
public static partial class Scenery
{
    /// <summary>
    /// Doorway, paper doors and shelf all end at this height, but the shelf's rows are spaced to
    /// fit it by hand, so moving it means adjusting them too.
    /// </summary>
    private const float INN_FLOOR = 880;

    private static void Inn(SKCanvas canvas, Tones tones)
    {
        SKColor wall = tones == Night ? new(0xFF5A4A68) : new(0xFFD9B48C), wood = tones == Night ? new(0xFF2A1C30) : new(0xFF6A4434), lit = tones == Night ? new(0xFFFFD08A) : new(0xFFFFEBC4);
        var door = new SKRect(1130, 190, 1650, INN_FLOOR);
        // The door is the second outline of an even-odd path and so stays unpainted.
        using var all = new SKPath { FillType = SKPathFillType.EvenOdd };
        all.AddRect(new SKRect(0, 0, 1920, 1080));
        all.AddRect(door);
        Brush.Fill(canvas, all, Palette.Mix(wall, wood, 0.3f), wall);

        Slab(canvas, new SKRect(-20, 0, 1940, 84), Palette.Mix(wood, wall, 0.2f), wood);
        Slab(canvas, new SKRect(-20, INN_FLOOR, 1940, 1090), Palette.Mix(wood, wall, 0.42f), Palette.Mix(wood, wall, 0.12f));
        using var boards = new SKPath();
        // Seams lie 210 apart at the wall and 330 apart at the lower edge, which makes the floor
        // run towards the viewer; the one for i = 0 is upright at 960.
        for (var i = -5; i <= 5; i++)
        {
            Add(boards, 960 + 210 * i, INN_FLOOR, 960 + 330 * i, 1080);
        }
        Brush.Line(canvas, boards, wood, 4);

        PaperDoors(canvas, wood, lit);
        Sandals(canvas, wall, wood);

        // Posts go first, then the lintel over them, then the threshold, which hides their feet:
        // they end at 890, and it covers 872 to 898.
        foreach (var x in new[] { door.Left - 34, door.Right })
        {
            Slab(canvas, new SKRect(x, 84, x + 34, INN_FLOOR + 10), Palette.Mix(wood, wall, 0.3f), wood);
        }
        Slab(canvas, new SKRect(door.Left - 70, door.Top - 34, door.Right + 70, door.Top), Palette.Mix(wood, wall, 0.34f), wood);
        Slab(canvas, new SKRect(door.Left - 34, INN_FLOOR - 8, door.Right + 34, INN_FLOOR + 18), Palette.Mix(wood, wall, 0.5f), wood);
        Curtain(canvas, door);
        Lantern(canvas, tones, 1790, 210, 1.5f);

        using var glow = SKShader.CreateRadialGradient(new SKPoint(840, 640), 900, [lit.Fade(tones == Night ? 0.34f : 0.16f), lit.Fade(0)], SKShaderTileMode.Clamp);
        using var warm = new SKPaint { Shader = glow };
        // The glow reaches to x = 1740, well past the doorway, so the door is clipped out to keep
        // the view and the curtain untinted. Restore lifts the clip again.
        canvas.Save();
        canvas.ClipRect(door, SKClipOperation.Difference);
        canvas.DrawRect(new SKRect(0, 84, 1920, 1080), warm);
        canvas.Restore();
    }

    /// <summary>Short cloths over the way out, a full moon across them.</summary>
    private static void Curtain(SKCanvas canvas, SKRect door)
    {
        using var cloth = new SKPath();
        for (var i = 0; i < 4; i++)
        {
            // A door 520 wide gives four cloths of 124 with gaps of 6: the first spans 1133 to
            // 1257, the next starts at 1263.
            var (left, wide) = (door.Left + i * door.Width / 4 + 3, door.Width / 4 - 6);
            cloth.MoveTo(left, door.Top);
            cloth.LineTo(left + wide, door.Top);
            cloth.LineTo(left + wide - 2, door.Top + 168);
            // The hem sags 8 deeper at its control point on every second cloth, so that the row
            // does not look ruled.
            cloth.QuadTo(left + wide / 2, door.Top + 182 + i % 2 * 8, left + 4, door.Top + 170);
            cloth.Close();
        }
        Brush.Fill(canvas, cloth, new SKColor(0xFF9A4A40), new SKColor(0xFF6E2F36));
        canvas.Save();
        // Clipping to the cloths breaks the moon where they part: the middle gap, 1387 to 1393,
        // runs right through its centre at 1390.
        canvas.ClipPath(cloth, antialias: true);
        using var moon = new SKPath();
        moon.AddCircle(door.MidX, door.Top + 88, 58);
        Brush.Fill(canvas, moon, Palette.PaperLight);
        canvas.Restore();
    }

    /// <summary>Two rooms; whoever stays there is still up.</summary>
    private static void PaperDoors(SKCanvas canvas, SKColor wood, SKColor lit)
    {
        const float LEFT = 650, WIDE = 206, TOP = 196;
        for (var i = 0; i < 2; i++)
        {
            // The rooms span 650 to 856 and 866 to 1072, ending short of the door post at 1096.
            var r = new SKRect(LEFT + i * (WIDE + 10), TOP, LEFT + i * (WIDE + 10) + WIDE, INN_FLOOR);
            using var paper = new SKPath();
            paper.AddRect(r);
            Brush.Fill(canvas, paper, Palette.Mix(lit, SKColors.White, 0.25f), Palette.Mix(lit, new SKColor(0xFFE58A4A), 0.3f));
            using var guest = SKPath.ParseSvgPathData(i == 0
                ? "M22 684 Q26 560 84 536 Q62 516 66 488 Q72 452 104 452 Q138 454 140 490 Q140 520 122 536 Q176 560 184 684 Z"
                : "M30 684 V640 H92 V684 Z M44 640 Q40 606 62 604 Q84 606 80 640 Z M80 618 L100 604 L98 618 L80 632 Z M120 684 Q124 596 160 580 Q148 566 152 548 Q160 528 178 532 Q198 538 196 560 Q194 574 186 582 L206 600 V684 Z");
            // Moves the figure from its own coordinates into the room. Its base at 684 lands on
            // 788, just below the panel's upper edge at 784, so the panel drawn later hides the
            // cut. The second figure is set 26 further left to fit its room.
            guest.Transform(SKMatrix.CreateTranslation(r.Left - i * 26, TOP - 92));
            canvas.Save();
            canvas.ClipRect(r);
            Brush.Fill(canvas, guest, wood.Fade(0.34f));
            canvas.Restore();
            using var bars = new SKPath();
            for (var bar = 1; bar < 3; bar++)
            {
                Add(bars, r.Left + bar * WIDE / 3, TOP, r.Left + bar * WIDE / 3, INN_FLOOR - 96);
            }
            // Cross bars sit at 294, 392, 490, 588 and 686; a sixth would fall on 784, where the
            // panel begins.
            for (var bar = 1; bar < 6; bar++)
            {
                Add(bars, r.Left, TOP + bar * 98, r.Right, TOP + bar * 98);
            }
            Brush.Line(canvas, bars, wood.Fade(0.85f), 5);
            Slab(canvas, new SKRect(r.Left, INN_FLOOR - 96, r.Right, INN_FLOOR), Palette.Mix(wood, lit, 0.24f), wood);
            using var frame = new SKPath();
            frame.AddRect(r);
            Brush.Line(canvas, frame, wood, 14);
        }
    }

    /// <summary>A shelf by the entrance, and no place left in it: nobody has gone out for thirty years.</summary>
    private static void Sandals(SKCanvas canvas, SKColor wall, SKColor wood)
    {
        // Five rows of 126 below 250 come to 880, the floor line; a change to one of these numbers
        // must keep that sum.
        const float LEFT = 60, RIGHT = 590, TOP = 250, ROW = 126;
        SKColor[] straps = [new(0xFFB8433A), Palette.Indigo, new(0xFFC9A25A), new(0xFF5F7F66), new(0xFF7A5A8A)];
        using var back = new SKPath();
        back.AddRect(new SKRect(LEFT, TOP, RIGHT, INN_FLOOR));
        Brush.Fill(canvas, back, Palette.Mix(wood, SKColors.Black, 0.25f), wood);
        // The fixed seed gives the same shelf at each redraw, so the sandals do not change colour
        // from frame to frame. Adding, removing or reordering draws recolours the pairs that
        // follow.
        var random = new Random(30);
        for (var row = 0; row < 5; row++)
        {
            var board = TOP + ROW * (row + 1) - 8;
            for (var place = 0; place < 6; place++)
            {
                // A pair is 62 wide in a place of 84; the last starts at 502 and ends at 564,
                // clear of the side post at 584.
                var (x, strap) = (LEFT + 22 + place * 84, straps[random.Next(straps.Length)]);
                var straw = Palette.Mix(new SKColor(0xFFD9B77C), wall, 0.2f + 0.3f * random.NextSingle());
                foreach (var foot in new[] { 0f, 33f })
                {
                    using var sole = Brush.Round(SKRect.Create(x + foot, board - 74, 29, 70), 13);
                    Brush.Fill(canvas, sole, Palette.Mix(straw, SKColors.White, 0.1f), Palette.Mix(straw, wood, 0.25f));
                    using var band = new SKPath();
                    band.MoveTo(x + foot + 3, board - 34);
                    band.LineTo(x + foot + 14.5f, board - 60);
                    band.LineTo(x + foot + 26, board - 34);
                    Brush.Line(canvas, band, strap, 5);
                }
            }
            // The plank follows its row, so its shadow falls over the soles, which end 4 above it.
            Slab(canvas, new SKRect(LEFT, board, RIGHT, board + 14), Palette.Mix(wood, wall, 0.5f), Palette.Mix(wood, wall, 0.2f));
        }
        Slab(canvas, new SKRect(LEFT - 18, TOP - 22, RIGHT + 18, TOP), Palette.Mix(wood, wall, 0.55f), Palette.Mix(wood, wall, 0.2f));
        foreach (var x in new[] { LEFT - 10, RIGHT - 6 })
        {
            Slab(canvas, new SKRect(x, TOP, x + 16, INN_FLOOR), Palette.Mix(wood, wall, 0.42f), wood);
        }
    }
}
