/*
 * Paints four full-screen scenes in fixed coordinates, about 1920 wide and 1080 high, with many
 * shapes running past the edges so that no gap shows there. Each method works from back to front:
 * later fills cover the ends and seams of earlier ones, so the order of calls is part of the
 * picture. Colours come from the tones handed in, and two scenes switch to a second set when these
 * equal Dawn. Three methods pass one Random on to Hills and then Pines, or to Hills alone, so
 * whatever the first takes from it shifts the numbers for the next.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>The last stretch of the road: the thousand steps, the gate from within, the mountain with the Observatory, and the room at its top.</summary>
public static partial class Scenery
{
    /// <summary>Steps that climb between red gates into the light.</summary>
    private static void Stairs(SKCanvas canvas, Tones tones, Random random)
    {
        const int STEPS = 24;
        const float TOP = 430, FOOT = 1090;
        Hills(canvas, tones.Near, tones.Far, 600, 60, 1.1f, random);
        using var slope = new SKPath();
        slope.AddPoly([new(-20, 800), new(700, 420), new(1220, 420), new(1940, 800), new(1940, 1090), new(-20, 1090)]);
        Brush.Fill(canvas, slope, Palette.Mix(tones.Near, tones.Far, 0.35f), tones.Ground);
        // The power above 1 crowds the far steps together and stretches the near ones. Down(0) is
        // 430, Down(1) about 433, Down(12) about 633 and Down(24) exactly 1090, so the first step
        // is 3 high and the last about 46.
        float Down(int step) => TOP + (FOOT - TOP) * MathF.Pow(step / (float)STEPS, 1.7f);
        // Half the width of the stairs at height y, growing evenly from 96 at the top to about 703
        // at the foot. Steps and gates both use it, which keeps them in line.
        float Half(float y) => 96 + (y - TOP) * 0.92f;
        for (var i = 0; i < STEPS; i++)
        {
            float y = Down(i), next = Down(i + 1), half = Half(next), near = i / (float)STEPS;
            // The weight grows from 0.35 at the farthest step to about 0.78 at the nearest, so the
            // steps take on less of the light as they come closer.
            var light = Palette.Mix(tones.Light, Palette.Mix(tones.Far, tones.Near, near), 0.35f + 0.45f * near);
            using var tread = new SKPath();
            // The tread fills the upper half of the step and widens from its own edge to that of
            // the next step, so its front corners meet the riser.
            tread.AddPoly([new(960 - Half(y), y), new(960 + Half(y), y), new(960 + half, y + (next - y) * 0.5f), new(960 - half, y + (next - y) * 0.5f)]);
            Brush.Fill(canvas, tread, light);
            using var riser = new SKPath();
            // One pixel more than the step is high, so that no seam shows; the next tread is
            // painted over it.
            riser.AddRect(new SKRect(960 - half, y + (next - y) * 0.5f, 960 + half, next + 1));
            Brush.Fill(canvas, riser, Palette.Mix(light, tones.Ground, 0.45f), Palette.Mix(light, tones.Ground, 0.62f));
        }
        foreach (var y in new[] { 448f, 520f, 640f, 850f })       // from far to near
        {
            var half = Half(y) + 26;
            // The scale follows the stairs: each gate reaches 26 beyond their edge. At 448 half is
            // about 139 and the scale 0.64, at 850 about 508 and 2.36.
            Gate(canvas, tones, 960, y, half / 215);
        }
        Pines(canvas, tones, random, 1010);
    }

    /// <summary>Under the roof of the Snow Gate, seen from within: what stands in the snow is framed by its posts.</summary>
    private static void Gateway(SKCanvas canvas, Tones tones, Random random)
    {
        SKColor snow = new(0xFFDCE4FB), shade = new(0xFF7C8BC0), wood = new(0xFF2B2550), wall = new(0xFF46517F);
        Hills(canvas, Palette.Mix(snow, tones.Far, 0.5f), tones.Near, 640, 70, 0.9f, random);
        using var field = new SKPath();
        field.AddRect(new SKRect(0, 760, 1920, 1090));
        Brush.Fill(canvas, field, snow, shade);
        foreach (var side in new[] { -1, 1 })
        {
            // Turns a distance from the middle into an x on this side: Out(470) is 490 on the left
            // and 1430 on the right. One set of numbers thus gives both walls.
            float Out(float x) => 960 + side * x;
            using var stones = new SKPath();
            stones.AddPoly([new(Out(470), 190), new(Out(990), 0), new(Out(990), 1090), new(Out(470), 850)]);
            Brush.Fill(canvas, stones, Palette.Mix(wall, tones.Ground, 0.3f), Palette.Mix(wall, tones.Ground, 0.75f));
            using var seams = new SKPath();
            for (var i = 1; i < 9; i++)
            {
                // Each seam joins the same ninth of the far edge (190 to 850) and of the near edge
                // (0 to 1090), so the courses spread towards the viewer. For i = 3 it runs from
                // 410 to about 363.
                float near = 1090 * i / 9f, far = 190 + 660 * i / 9f;
                Add(seams, Out(470), far, Out(990), near);
                for (var j = 0; j < 4; j++)
                {
                    // Upright joints sit at other places in even and odd courses, as in a real
                    // wall: the first at 0.07 of the depth or at 0.18. The largest part is about
                    // 0.89, so none leaves the wall.
                    float part = (j + (i % 2 == 0 ? 0.3f : 0.75f)) / 4.2f, x = 470 + 520 * part;
                    // Both ends are interpolated at the same depth, between seam i and seam i + 1,
                    // so a joint touches both. For i = 8 the lower one is the bottom edge of the
                    // wall.
                    Add(seams, Out(x), far + (near - far) * part, Out(x), far + 660 / 9f + (near + 1090 / 9f - far - 660 / 9f) * part);
                }
            }
            canvas.Save();
            // The strokes are 4 wide and end right on the edge of the wall; the clip cuts off what
            // would stick out. Restore must come before the post, which reaches past that edge.
            canvas.ClipPath(stones, SKClipOperation.Intersect, true);
            Brush.Line(canvas, seams, tones.Ground.Fade(0.55f), 4);
            canvas.Restore();
            using var post = new SKPath();
            // On the left Out(430) is 530 and Out(500) is 460, so Min and Max are needed to keep
            // the left side of the rectangle below the right.
            post.AddRect(new SKRect(MathF.Min(Out(430), Out(500)), 150, MathF.Max(Out(430), Out(500)), 880));
            Brush.Shadow(canvas, post, 14, 4, 0.4f);
            Brush.Fill(canvas, post, Palette.Mix(wood, tones.Far, 0.35f), wood);
        }
        using var floor = new SKPath();
        // Begins at 846 although the posts go down to 880: the floor covers their feet, so they
        // seem to stand behind its edge.
        floor.AddPoly([new(480, 846), new(1440, 846), new(1960, 1094), new(-40, 1094)]);
        Brush.Fill(canvas, floor, Palette.Mix(wall, snow, 0.25f), tones.Ground);
        using var roof = new SKPath();
        roof.AddPoly([new(-20, -10), new(1940, -10), new(1440, 186), new(480, 186)]);
        Brush.Fill(canvas, roof, tones.Ground, wood);
        using var rafters = new SKPath();
        for (var i = -4; i <= 4; i++)
        {
            // Spacing grows from 110 at the far end to 225 at the near one, which makes the
            // rafters run towards the viewer. The beam painted next hides their far ends.
            Add(rafters, 960 + i * 110, 186, 960 + i * 225, -10);
        }
        Brush.Line(canvas, rafters, Palette.Mix(wood, tones.Far, 0.3f), 18);
        Slab(canvas, new SKRect(430, 150, 1490, 206), Palette.Mix(wood, tones.Far, 0.45f), wood);
        Lantern(canvas, tones, 340, 350, 1.5f);
        Lantern(canvas, tones, 1580, 350, 1.5f);
    }

    /// <summary>The Observatory on its mountain. At dawn the light has reached its highest window, and nothing else.</summary>
    private static void Peak(SKCanvas canvas, Tones tones, Random random)
    {
        var dawn = tones == Dawn;
        const float X = 1290, FOOT = 470;
        SKColor snow = dawn ? new(0xFF8E86B8) : new(0xFFB9C6EC), rock = dawn ? new(0xFF4A4178) : new(0xFF2A3568), dark = dawn ? new(0xFF2C2854) : new(0xFF141A40);
        Hills(canvas, Palette.Mix(rock, tones.Mist, 0.3f), rock, 760, 120, 0.7f, random);
        using var mountain = SKPath.ParseSvgPathData("M420 1090 L760 800 L900 760 L1080 560 L1180 480 L1400 476 L1500 590 L1640 690 L1740 800 L1990 930 V1090 Z");
        Brush.Fill(canvas, mountain, Palette.Mix(rock, snow, 0.25f), dark);
        // The upper outline repeats the mountain's points from 900,760 to 1640,690, and only the
        // jagged lower edge is its own. Move a point of the ridge in both, or snow hangs in the
        // air or rock shows above it.
        using var cap = SKPath.ParseSvgPathData("M900 760 L1080 560 L1180 480 L1400 476 L1500 590 L1640 690 L1560 690 L1490 650 L1440 720 L1370 600 L1310 690 L1250 590 L1180 700 L1120 640 L1040 730 L980 710 Z");
        Brush.Fill(canvas, cap, snow, Palette.Mix(snow, rock, 0.4f));
        using var path = SKPath.ParseSvgPathData("M700 1090 C1000 1010 1500 1010 1470 930 C1440 860 1010 880 1060 800 C1100 740 1330 760 1330 680 C1330 620 1240 620 1250 560 L1280 480");
        Brush.Line(canvas, path, Palette.Mix(snow, rock, 0.15f).Fade(0.75f), 7);
        // Goes down to 486, a little below the ridge at 476 to 480, so no sky shows under the
        // wall. It also covers the end of the path.
        Tower(new SKRect(X - 92, 250, X + 92, FOOT + 16));
        using var top = new SKPath();
        // Angles run clockwise from the right, so 180 and 180 give the upper half. Its middle lies
        // at 250, the top of the tower, and it stands out 20 on each side.
        top.AddArc(new SKRect(X - 112, 138, X + 112, 362), 180, 180);
        top.Close();
        Brush.Fill(canvas, top, dawn ? new SKColor(0xFFFFC98A) : new SKColor(0xFF6A78B4), dawn ? new SKColor(0xFFB07A94) : new SKColor(0xFF343F78));
        using var tube = new SKPath();
        tube.AddPoly([new(X - 8, 200), new(X + 22, 176), new(X + 104, 86), new(X + 70, 62)]);
        Brush.Fill(canvas, tube, Palette.GoldLight, Palette.GoldDeep);
        foreach (var (x, y) in new[] { (X - 40, 440f), (X + 40, 440f) })
        {
            using var window = Brush.Round(SKRect.Create(x - 13, y - 36, 26, 38), 12);
            Brush.Fill(canvas, window, dark);
        }
        // Except at dawn the gradient ends at 210 while the circle stays at 330; Clamp carries the
        // last, fully faded colour on, so the outer ring adds nothing. The glow lies over tower
        // and dark windows, and the highest window follows later to stay clear.
        using (var glow = SKShader.CreateRadialGradient(new SKPoint(X, 316), dawn ? 330 : 210, [(dawn ? new SKColor(0xFFFFE9A8) : tones.Light).Fade(0.85f), tones.Light.Fade(0)], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow })
        {
            canvas.DrawCircle(X, 316, 330, paint);
        }
        using var highest = Brush.Round(SKRect.Create(X - 22, 282, 44, 64), 22);
        Brush.Fill(canvas, highest, SKColors.White, new SKColor(0xFFFFD878));
        Brush.Line(canvas, highest, Palette.GoldDeep, 4);
        Hills(canvas, dark, Palette.Mix(dark, SKColors.Black, 0.3f), 1000, 40, 1.2f, random);
        // The trees take the dark of the hill in front, so both read as one silhouette.
        Pines(canvas, tones with { Ground = dark, Near = dark }, random, 1020);

        void Tower(SKRect r)
        {
            using var wall = new SKPath();
            wall.AddRect(r);
            Brush.Fill(canvas, wall, dawn ? new SKColor(0xFFF0B088) : new SKColor(0xFF56649C), dawn ? new SKColor(0xFF5A4C84) : new SKColor(0xFF2C3870));
            using var rings = new SKPath();
            Add(rings, r.Left - 10, r.Top, r.Right + 10, r.Top);
            Add(rings, r.Left - 10, r.Top + 122, r.Right + 10, r.Top + 122);
            Brush.Line(canvas, rings, Palette.Gold, 10);
        }
    }

    /// <summary>The room at the top: a window, a lamp on a desk, a bed. Who lies in it belongs to the story.</summary>
    private static void Chamber(SKCanvas canvas, Tones tones)
    {
        var dawn = tones == Dawn;
        SKColor wall = dawn ? new(0xFF8A6C90) : new(0xFF2C3566), deep = dawn ? new(0xFF4E4070) : new(0xFF171D44), wood = dawn ? new(0xFF5E3F50) : new(0xFF2A2140), cloth = dawn ? new(0xFFFFE3C4) : new(0xFFAEBBE4);
        // With EvenOdd the window, lying inside the room's rectangle, becomes a hole. What the
        // canvas already holds there stays visible, so the view outside must be painted before
        // this method runs.
        using var room = new SKPath { FillType = SKPathFillType.EvenOdd };
        room.AddRect(new SKRect(0, 0, 1920, 1080));
        using var window = SKPath.ParseSvgPathData("M820 560 V290 A190 190 0 0 1 1200 290 V560 Z");
        room.AddPath(window);
        Brush.Fill(canvas, room, wall, deep);
        using var bars = new SKPath();
        Add(bars, 1010, 100, 1010, 560);
        Add(bars, 820, 330, 1200, 330);
        // Bars come before the frame, whose wide stroke covers their ends; the gold line then runs
        // along the middle of the wood.
        Brush.Line(canvas, bars, wood, 9);
        Brush.Line(canvas, window, wood, 26);
        Brush.Line(canvas, window, Palette.Gold, 5);
        using (var beam = new SKPath())     // the light that falls in
        {
            beam.AddPoly([new(830, 560), new(1190, 560), new(950, 1080), new(270, 1080)]);
            Brush.Fill(canvas, beam, (dawn ? new SKColor(0xFFFFE0A0) : tones.Mist).Fade(dawn ? 0.42f : 0.16f), tones.Mist.Fade(0));
        }
        using var floor = new SKPath();
        floor.AddRect(new SKRect(0, 900, 1920, 1090));
        Brush.Fill(canvas, floor, Palette.Mix(wood, wall, 0.35f), wood);
        Slab(canvas, new SKRect(1400, 590, 1800, 622), Palette.Mix(wood, Palette.GoldLight, 0.3f), wood);       // the desk
        Slab(canvas, new SKRect(1424, 622, 1452, 910), wood, deep);
        Slab(canvas, new SKRect(1748, 622, 1776, 910), wood, deep);
        using var lamp = SKPath.ParseSvgPathData("M1640 590 L1652 560 H1708 L1720 590 Z M1672 560 V500 H1688 V560 Z");
        Brush.Fill(canvas, lamp, Palette.GoldLight, Palette.GoldDeep);
        using (var glow = SKShader.CreateRadialGradient(new SKPoint(1680, 470), 420, [tones.Light.Fade(dawn ? 0.3f : 0.7f), tones.Light.Fade(0)], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow })
        {
            canvas.DrawCircle(1680, 470, 420, paint);
        }
        // Painted after the glow, unlike the lamp's foot, so the shade keeps its own bright
        // colours.
        using var shade = SKPath.ParseSvgPathData("M1640 506 L1656 432 H1704 L1720 506 Z");
        Brush.Fill(canvas, shade, new SKColor(0xFFFFF3C4), Palette.Amber);
        Slab(canvas, new SKRect(1400, 236, 1800, 252), wood, deep);       // picture books, all first volumes
        float x = 1424;
        foreach (var (wide, high, color) in new[] { (34f, 120f, Palette.Red), (26f, 104f, Palette.Water), (40f, 126f, Palette.Amber), (28f, 96f, Palette.Green), (36f, 116f, Palette.Violet) })
        {
            using var book = Brush.Round(SKRect.Create(x, 236 - high, wide, high), 3);
            var dim = Palette.Mix(color, deep, dawn ? 0.15f : 0.42f);
            Brush.Fill(canvas, book, Palette.Mix(dim, SKColors.White, 0.12f), dim);
            // Puts the next book 4 to the right of this one: they start at 1424, 1462, 1492, 1536
            // and 1568, and the last ends at 1604, well before the shelf does at 1800.
            x += wide + 4;
        }
        using var threads = new SKPath();       // stars for somebody who likes to count to sleep
        Add(threads, 560, -10, 560, 120);
        Add(threads, 430, 120, 690, 120);
        foreach (var (hook, length) in new[] { (430f, 70f), (520f, 130f), (610f, 90f), (690f, 50f) })
        {
            Add(threads, hook, 120, hook, 120 + length);
        }
        Brush.Line(canvas, threads, Palette.Mix(wall, tones.Light, 0.35f), 4);
        // The same hooks and lengths as above; change both lists together, or stars and threads
        // part. The second loop lets the stars lie over the finished threads, each placed 20 below
        // the end of its own.
        foreach (var (hook, length) in new[] { (430f, 70f), (520f, 130f), (610f, 90f), (690f, 50f) })
        {
            Icons.Draw(canvas, "star", hook, 140 + length, 56, Palette.Mix(Palette.GoldLight, wall, 0.15f), 2.6f);
        }
        canvas.Save();
        // Bed coordinates below are before this shift: the posts' feet at 984 land at 904, just
        // past the floor's edge at 900. Anything added after Restore is in canvas coordinates
        // again.
        canvas.Translate(90, -80);      // the whole bed stands in a narrow window
        using var head = SKPath.ParseSvgPathData("M150 984 V470 Q150 400 206 400 Q262 400 262 470 V984 Z");
        Brush.Fill(canvas, head, Palette.Mix(wood, Palette.GoldLight, 0.25f), wood);
        using var foot = SKPath.ParseSvgPathData("M830 984 V640 Q830 600 856 600 Q882 600 882 640 V984 Z");
        Brush.Fill(canvas, foot, Palette.Mix(wood, Palette.GoldLight, 0.2f), wood);
        Slab(canvas, new SKRect(200, 760, 860, 860), Palette.Mix(wood, Palette.GoldLight, 0.15f), wood);
        using var mattress = Brush.Round(new SKRect(240, 690, 840, 780), 26);
        Brush.Fill(canvas, mattress, cloth, Palette.Mix(cloth, deep, 0.35f));
        using var pillow = Brush.Round(new SKRect(262, 610, 480, 712), 44);
        Brush.Fill(canvas, pillow, SKColors.White, Palette.Mix(cloth, deep, 0.12f));
        canvas.Restore();
    }
}
