/*
 * Paints settings for a space of 1920 by 1080, one method for each, and holds Slab, the beam
 * helper that the other interiors use too. Each method works from back to front, so the order of
 * its calls decides what covers what. Drawers fills the whole canvas, Hearth leaves a round hole
 * in its wall, and UnderGate, Span and Bamboo add shapes over what is already there. Heights,
 * Berth and Bamboo draw from the caller's Random, so their look depends on its state and on the
 * order of draws; Drawers seeds its own.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>Places of the game seen from where the player stands: their posts, beams and bamboo fill the sides that only wide windows show.</summary>
public static partial class Scenery
{
    /// <summary>
    /// Drawers derives its niches, its posts and the start of its columns from this width.
    /// </summary>
    private const float WING = 240;     // at either side; what stands further in is always seen

    /// <summary>High above the clouds, where the tower leaves the ground behind.</summary>
    private static void Heights(SKCanvas canvas, Tones tones, Random random)
    {
        using (var paint = new SKPaint { IsAntialias = true })
        {
            Disc(canvas, tones, 530, 430, 410, paint);      // the tower stands before it, and covers its middle
        }
        // Takes from the same random sequence as the clouds and pines below, so moving this call
        // changes their shapes as well.
        Hills(canvas, tones.Far, tones.Mist, 800, 150, 0.6f, random);
        // Three banks at 800, 890 and 980, each painted over the foot of the one before.
        for (var layer = 0; layer < 3; layer++)
        {
            using var cloud = new SKPath();
            var y = 800 + layer * 90;
            // Steps of 70 to 130 keep the puffs uneven. Even the lowest and smallest, centred at y
            // + 60 with radius 62, rises 42 above the flat part that starts at y + 40.
            for (var x = -80f; x < 2000; x += 70 + 60 * random.NextSingle())
            {
                cloud.AddCircle(x, y + 60 * random.NextSingle(), 62 + 44 * random.NextSingle());
            }
            using var below = new SKPath();
            below.AddRect(new SKRect(-20, y + 40, 1940, 1090));
            // Joined into one outline, puffs and flat part share a single gradient; filled one by
            // one, each would show its own.
            using var bank = cloud.Op(below, SKPathOp.Union);
            Brush.Fill(canvas, bank, Palette.Mix(tones.Far, tones.Mist, 0.55f - 0.16f * layer), Palette.Mix(tones.Near, tones.Far, 0.3f));
        }
        foreach (var (x, y, wide) in new[] { (90f, 190f, 460f), (1500f, 130f, 620f), (1700f, 420f, 520f), (-120f, 560f, 460f) })
        {
            // A radius of 17 is half the height of 34, which rounds the ends fully.
            using var band = Brush.Round(SKRect.Create(x, y, wide, 34), 17);
            Brush.Fill(canvas, band, tones.Mist.Fade(0.4f), tones.Mist.Fade(0.08f));
        }
        Pines(canvas, tones, random, 1090);
    }

    /// <summary>Right under a gate: its posts at both sides, a straw rope along its beam.</summary>
    private static void UnderGate(SKCanvas canvas, Tones tones)
    {
        var (light, red, dark) = tones == Night ? (new SKColor(0xFF7A3A50), new SKColor(0xFF5A2A42), new SKColor(0xFF2A1832)) : (new SKColor(0xFFC0503C), new SKColor(0xFF9A3428), new SKColor(0xFF55182A));
        foreach (var (left, lean) in new[] { (34f, 16f), (1746f, -16f) })
        {
            using var post = new SKPath();
            // Only the upper corners get the lean, so the posts tilt towards each other: the left
            // one stands on 34 to 174 and ends at 50 to 190, the right one mirrors it.
            post.AddPoly([new(left + lean, 14), new(left + 140 + lean, 14), new(left + 140, 1090), new(left, 1090)]);
            Brush.Shadow(canvas, post, 16, 0, 0.4f);
            // The gradient runs across the post, with its light stop a quarter of the way in,
            // which makes a flat shape look round.
            using var shader = SKShader.CreateLinearGradient(new SKPoint(left, 0), new SKPoint(left + 150, 0), [red, light, red, dark], [0, 0.25f, 0.55f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader, IsAntialias = true };
            canvas.DrawPath(post, paint);
            using var foot = new SKPath();
            foot.AddRect(new SKRect(left - 8, 930, left + 150, 1090));
            Brush.Fill(canvas, foot, Palette.IndigoDeep, new SKColor(0xFF14173A));
        }
        Slab(canvas, new SKRect(-20, 62, 1940, 134), light, dark);
        // The ridge and the strip under it come after the posts and cover their upper ends at 14;
        // the strip starts at 16 to overlap the ridge by 4.
        Slab(canvas, new SKRect(-20, -26, 1940, 20), new SKColor(0xFF3A2A4E), new SKColor(0xFF1A1634));
        Slab(canvas, new SKRect(-20, 16, 1940, 38), light, red);
        using var rope = new SKPath();
        rope.MoveTo(120, 96);
        // A quadratic curve goes only halfway to its control point: the rope hangs down to 114 in
        // the middle, not 132, and so stays on the beam, which ends at 134.
        rope.QuadTo(960, 132, 1800, 96);
        Brush.Line(canvas, rope, new SKColor(0xFF8A6A3A), 22);
        // Strokes the same path again, narrower and in dashes of 10 with gaps of 9, so the darker
        // rope shows between them as its twist.
        using (var dashes = SKPathEffect.CreateDash([10, 9], 0))
        using (var twist = new SKPaint { Color = new SKColor(0xFFE9CF90), PathEffect = dashes, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 16 })
        {
            canvas.DrawPath(rope, twist);
        }
    }

    /// <summary>A dark bridge from edge to edge: who crosses it stands before the whole sky.</summary>
    private static void Span(SKCanvas canvas, Tones tones)
    {
        var dark = Palette.Mix(tones.Ground, SKColors.Black, 0.25f);
        using var arch = new SKPath();
        arch.MoveTo(-20, 800);
        arch.QuadTo(960, 700, 1940, 800);
        arch.LineTo(1940, 1090);
        arch.LineTo(1790, 1090);
        // Returns along the underside, leaving the space below the bridge unpainted. Its crown is
        // at 872.5 and that of the deck at 750, so the bridge is about 122 thick there.
        arch.CubicTo(1620, 800, 300, 800, 130, 1090);
        arch.LineTo(-20, 1090);
        arch.Close();
        Brush.Fill(canvas, arch, Palette.Mix(dark, tones.Sky[2], 0.22f), dark);
        foreach (var (rise, thick) in new[] { (96f, 16f), (44f, 10f) })
        {
            // Shifting all three points up by the same rise keeps each rail parallel to the deck.
            using var rail = new SKPath();
            rail.MoveTo(-20, 800 - rise);
            rail.QuadTo(960, 700 - rise, 1940, 800 - rise);
            Brush.Line(canvas, rail, dark, thick);
        }
        for (var i = 0; i <= 16; i++)
        {
            // Repeats the deck's curve as a formula in x: at 960 the part is 0.5 and y is 750, as
            // on the arch. The arch starts at -20 rather than 0, so near the ends the two differ
            // by about 2. Whoever bends the arch must change this too.
            float x = i * 120, part = x / 1920, y = 800 - 200 * part * (1 - part);
            // Every fourth post is taller, rising past the upper rail at 96 to carry a knob; the
            // others end at that rail.
            var high = i % 4 == 0 ? 132 : 96;
            using var post = new SKPath();
            // The extra 6 in height sinks the foot into the deck, which hides the small difference
            // between formula and arch.
            post.AddRect(SKRect.Create(x - 8, y - high, 16, high + 6));
            Brush.Fill(canvas, post, dark);
            if (i % 4 == 0)
            {
                using var knob = new SKPath();
                knob.AddCircle(x, y - high - 8, 15);
                Brush.Fill(canvas, knob, Palette.GoldLight, Palette.GoldDeep);
            }
        }
        foreach (var x in new[] { 70f, 1850f })       // its ends: a pillar with a light
        {
            using var pillar = new SKPath();
            pillar.AddRect(SKRect.Create(x - 34, 520, 68, 580));
            Brush.Fill(canvas, pillar, Palette.Mix(dark, tones.Sky[2], 0.15f), dark);
            Lantern(canvas, tones, x, 470, 1.5f);
        }
    }

    /// <summary>A room with an open fire: a round window to the evening, smoked beams, a kettle on its hook at the side.</summary>
    private static void Hearth(SKCanvas canvas, Tones tones, float window_x)
    {
        SKColor wall = tones == Night ? new(0xFF343C68) : new(0xFFC99A78), wood = tones == Night ? new(0xFF171A36) : new(0xFF4E2F2E);
        // The circle becomes a hole in the wall by the even-odd rule, so the view must be on the
        // canvas before this method runs.
        using var all = new SKPath { FillType = SKPathFillType.EvenOdd };
        all.AddRect(new SKRect(0, 0, 1920, 1080));
        all.AddCircle(window_x, 430, 330);
        Brush.Fill(canvas, all, Palette.Mix(wall, wood, 0.35f), wall);
        using var window = new SKPath();
        // Radius 334 with a stroke of 26 covers 321 to 347, and so hides the hole's edge at 330;
        // the bars end on the same 334.
        window.AddCircle(window_x, 430, 334);
        Brush.Line(canvas, window, wood, 26);
        using var bars = new SKPath();
        Add(bars, window_x, 96, window_x, 764);
        Add(bars, window_x - 334, 430, window_x + 334, 430);
        Brush.Line(canvas, bars, wood, 8);
        Slab(canvas, new SKRect(-20, 0, 1940, 74), Palette.Mix(wood, wall, 0.18f), wood);
        foreach (var x in new[] { 196f, 1676f })
        {
            Slab(canvas, new SKRect(x, 60, x + 48, 900), Palette.Mix(wood, wall, 0.22f), wood);
        }
        Slab(canvas, new SKRect(-20, 880, 1940, 1090), Palette.Mix(wood, wall, 0.3f), Palette.Mix(wood, SKColors.Black, 0.2f));
        // No flames are drawn, only their light: the centre lies at 1090, just below the visible
        // area. Hook, kettle and shelves follow later and keep their own colours.
        using (var glow = SKShader.CreateRadialGradient(new SKPoint(window_x, 1090), 760, [new SKColor(0xB0FFB050), new SKColor(0x00FF9040)], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow })
        {
            canvas.DrawRect(new SKRect(0, 400, 1920, 1080), paint);
        }
        using var hook = new SKPath();
        // Starts at 74, the lower edge of the beam.
        Add(hook, 100, 74, 100, 600);
        Brush.Line(canvas, hook, Palette.Mix(wood, SKColors.Black, 0.3f), 9);
        using var kettle = SKPath.ParseSvgPathData("M30 660 Q100 560 170 660 Q196 760 150 790 H50 Q4 760 30 660 Z M168 690 L206 650 L214 664 L176 726 Z");
        Brush.Fill(canvas, kettle, new SKColor(0xFF3A3550), new SKColor(0xFF17142A));
        for (var i = 0; i < 4; i++)      // tea things of those who are at home here
        {
            using var shelf = new SKPath();
            shelf.AddRect(SKRect.Create(1742, 300 + i * 130, 190, 14));
            Brush.Fill(canvas, shelf, wood);
            foreach (var x in new[] { 1764f, 1826f, 1884f })
            {
                using var cup = SKPath.ParseSvgPathData("M0 0 H40 L34 44 H6 Z");
                // A cup is 44 high, so 256 puts its base on the shelf at 300; both move down by
                // 130 a row.
                cup.Transform(SKMatrix.CreateTranslation(x, 256 + i * 130));
                // The remainder of row plus position picks the glaze, which varies the rows
                // without a random draw. In row 0, 1764 leaves 0 and gives indigo, 1826 leaves 2
                // and gives the pale one; in row 1 these become 1, green, and 0, indigo.
                Brush.Fill(canvas, cup, (i + (int)x) % 3 == 0 ? Palette.Indigo : (i + (int)x) % 3 == 1 ? new SKColor(0xFF7A8E6A) : new SKColor(0xFFD9C3A0), wood);
            }
        }
    }

    /// <summary>The wall of a shop: drawers from floor to ceiling, two posts, a shelf with jars at either side.</summary>
    private static void Drawers(SKCanvas canvas, Tones tones)
    {
        SKColor wood = tones == Night ? new(0xFF4A4060) : new(0xFF9C6C4A), dark = tones == Night ? new(0xFF201C38) : new(0xFF51322C);
        using var back = new SKPath();
        back.AddRect(new SKRect(0, 0, 1920, 1080));
        Brush.Fill(canvas, back, Palette.Mix(wood, dark, 0.5f), dark);
        const float W = 164, H = 118;
        // The fixed seed keeps tints and jars the same at each redraw. The 81 drawers draw first,
        // so changing their number also changes the jars.
        var random = new Random(4);
        for (var row = 0; row < 9; row++)
        {
            for (var column = 0; column < 9; column++)
            {
                // Nine columns run from 222 to 1690, between the niches; the last row starts at
                // 1020 and is cut off by the lower edge.
                var r = SKRect.Create(WING - 18 + column * W, 76 + row * H, W - 8, H - 8);
                using var front = Brush.Round(r, 4);
                var tint = 0.06f * random.NextSingle();
                Brush.Fill(canvas, front, Palette.Mix(Palette.Mix(wood, dark, 0.22f), SKColors.White, tint), Palette.Mix(wood, dark, 0.55f));
                using var ring = new SKPath();
                ring.AddCircle(r.MidX, r.MidY + 6, 9);
                Brush.Line(canvas, ring, Palette.Gold.Fade(0.6f), 3);
            }
        }
        // The niches are 218 wide and reach the outer edges: 0 to 218 and 1702 to 1920.
        foreach (var left in new[] { 0f, 1920 - WING + 22 })
        {
            using var niche = new SKPath();
            niche.AddRect(new SKRect(left, 0, left + WING - 22, 1080));
            Brush.Fill(canvas, niche, Palette.Mix(dark, SKColors.Black, 0.25f), dark);
            for (var shelf = 0; shelf < 5; shelf++)
            {
                var y = 250 + shelf * 190f;
                for (var i = 0; i < 3; i++)
                {
                    // Jars stand 68 apart and are less than 62 wide, so they never touch. With its
                    // lid a jar stays under 142, which fits the 172 between one shelf and the
                    // underside of the next.
                    float wide = 50 + 12 * random.NextSingle(), high = 70 + 60 * random.NextSingle(), x = left + 12 + i * 68;
                    using var jar = Brush.Round(new SKRect(x, y - high, x + wide, y), 14);
                    // Next(4) yields 0 to 3, so the last arm stands for 3.
                    var color = random.Next(4) switch { 0 => Palette.Indigo, 1 => new SKColor(0xFF7C8E62), 2 => new SKColor(0xFFE2CDA6), _ => new SKColor(0xFF93473A) };
                    Brush.Fill(canvas, jar, Palette.Mix(color, SKColors.White, 0.12f), Palette.Mix(color, dark, 0.5f));
                    // Reaches 6 down over the jar, so no gap shows between the two.
                    using var lid = Brush.Round(new SKRect(x + 8, y - high - 12, x + wide - 8, y - high + 6), 5);
                    Brush.Fill(canvas, lid, Palette.PaperLight, Palette.PaperEdge);
                }
                Slab(canvas, new SKRect(left, y, left + WING - 22, y + 18), wood, dark);
            }
        }
        // These posts, at 192 to 232 and 1688 to 1728, cover the seams between niches and drawers,
        // along with the edge of the nearest jars, and so must come after both.
        foreach (var x in new[] { WING - 48, 1920 - WING + 8 })
        {
            Slab(canvas, new SKRect(x, 0, x + 40, 1090), Palette.Mix(wood, SKColors.White, 0.1f), dark);
        }
        Slab(canvas, new SKRect(-20, 0, 1940, 66), Palette.Mix(wood, SKColors.White, 0.08f), dark);
    }

    /// <summary>Between two ships that have come in for the night: masts and furled sails at both sides, the low sun in the middle.</summary>
    private static void Berth(SKCanvas canvas, Tones tones, Random random)
    {
        // Shared by the disc and the sea, so that both are given the same sun position.
        const float SUN_X = 1106;       // behind the post of the scales
        using (var paint = new SKPaint { IsAntialias = true })
        {
            Disc(canvas, tones, SUN_X, 330, 250, paint);
        }
        Hills(canvas, tones.Far, tones.Mist, 640, 80, 1, random);
        Sea(canvas, tones, 700, SUN_X);
        var dark = Palette.Mix(tones.Ground, SKColors.Black, 0.2f);
        // The second ship mirrors the first: 1812 is 1920 less 108, and the sign of side turns
        // stays and hull round.
        foreach (var (x, side) in new[] { (108f, 1f), (1812f, -1f) })
        {
            using var rig = new SKPath();       // stays, from the top of the mast to the rail
            // Stays end at 900 and the mast at 960, both below the hull's upper edge, so the hull
            // drawn last hides their ends.
            for (var i = 0; i < 4; i++)
            {
                rig.MoveTo(x, 60 + i * 14);
                rig.LineTo(x + side * (150 + i * 34), 900);
            }
            Brush.Line(canvas, rig, dark.Fade(0.75f), 3);
            Slab(canvas, new SKRect(x - 15, -20, x + 15, 960), Palette.Mix(dark, tones.Sky[2], 0.3f), dark);
            foreach (var (y, half) in new[] { (170f, 96f), (420f, 116f) })      // they end where a narrow window does
            {
                using var sail = new SKPath();      // rolled up on its yard, tied in five places
                sail.MoveTo(x - half, y);
                for (var i = 0; i < 6; i++)
                {
                    // Six bulges of equal width: with half = 96 each is 32 wide, and its two
                    // control points at y + 30 pull it down to y + 26 before it rises to y + 14.
                    float from = x - half + half * 2 * i / 6, to = x - half + half * 2 * (i + 1) / 6;
                    sail.CubicTo(from + 4, y + 30, to - 4, y + 30, to, y + 14);
                }
                sail.LineTo(x + half, y);
                sail.Close();
                Brush.Fill(canvas, sail, Palette.Mix(tones.Mist, tones.Far, 0.25f), Palette.Mix(tones.Mist, tones.Near, 0.6f));
                using var ties = new SKPath();
                // Starting at 1 and stopping before 6 puts the ties just at the creases between
                // bulges.
                for (var i = 1; i < 6; i++)
                {
                    ties.MoveTo(x - half + half * 2 * i / 6, y - 8);
                    ties.LineTo(x - half + half * 2 * i / 6, y + 18);
                }
                Brush.Line(canvas, ties, dark.Fade(0.8f), 4);
                // Drawn last to cover the sail's straight upper edge and the upper ends of the
                // ties, and 14 longer at both ends.
                using var yard = Brush.Round(new SKRect(x - half - 14, y - 9, x + half + 14, y + 5), 6);
                Brush.Fill(canvas, yard, Palette.Mix(dark, tones.Sky[2], 0.25f), dark);
            }
            using var hull = new SKPath();
            // Starts beyond the edge of the canvas, at -92 for the left ship, so only the inner
            // part of the hull is seen.
            hull.MoveTo(x - side * 200, 860);
            hull.QuadTo(x + side * 60, 930, x + side * 300, 850);
            hull.QuadTo(x + side * 250, 1010, x + side * 150, 1090);
            hull.LineTo(x - side * 200, 1090);
            hull.Close();
            Brush.Fill(canvas, hull, Palette.Mix(dark, tones.Sky[2], 0.18f), dark);
        }
    }

    /// <summary>Bamboo at both sides, cut off above and below.</summary>
    private static void Bamboo(SKCanvas canvas, Tones tones, Random random)
    {
        foreach (var (x, wide, lean) in new[] { (60f, 44f, 14f), (150f, 30f, -10f), (8f, 26f, 20f), (1770f, 32f, 12f), (1856f, 46f, -16f), (1916f, 24f, -20f) })
        {
            // One draw for each stalk, outside the loop, so that all its segments share a green.
            var green = Palette.Mix(new SKColor(0xFF6E9A62), tones.Near, 0.25f + 0.3f * random.NextSingle());
            const float KNOT = 168;
            // A start between -168 and 0 sets the joints of each stalk at different heights. The
            // counter i is a float because it shares the declaration with y, hence the cast below.
            for (float y = -KNOT * random.NextSingle(), i = 0; y < 1090; y += KNOT, i++)
            {
                // Segments stay upright and are only moved sideways: with a lean of 14 each stands
                // about 7.8 beyond the one above, which adds up to a slanted stalk.
                var shift = lean * y / 300;
                // Ending 5 short of the next segment leaves the gap that reads as a joint.
                using var part = Brush.Round(new SKRect(x + shift - wide / 2, y, x + shift + wide / 2, y + KNOT - 5), 7);
                using var shader = SKShader.CreateLinearGradient(new SKPoint(x + shift - wide / 2, 0), new SKPoint(x + shift + wide / 2, 0), [Palette.Mix(green, SKColors.Black, 0.1f), Palette.Mix(green, SKColors.White, 0.35f), Palette.Mix(green, SKColors.Black, 0.35f)], [0, 0.3f, 1], SKShaderTileMode.Clamp);
                using var paint = new SKPaint { Shader = shader, IsAntialias = true };
                canvas.DrawPath(part, paint);
                // Only every second joint bears leaves; at the others the condition fails at once
                // and no random number is used.
                for (var leaf = 0; leaf < 4 && (int)i % 2 == 0; leaf++)
                {
                    using var blade = SKPath.ParseSvgPathData("M0 0 Q46 -16 108 14 Q48 12 0 0 Z");
                    // The leaves fan out in steps of 34 degrees, from about 40 down to -62, plus
                    // up to 14 at random. Stalks right of the middle add 180, so their leaves also
                    // point inwards.
                    blade.Transform(SKMatrix.CreateRotationDegrees((x < 960 ? 0 : 180) + 40 - leaf * 34 + 14 * random.NextSingle()));
                    // Must follow the rotation: the leaf turns about its stem at the origin and is
                    // then carried to the joint. The other way round it would swing about the
                    // corner of the canvas.
                    blade.Transform(SKMatrix.CreateTranslation(x + shift, y));
                    Brush.Fill(canvas, blade, Palette.Mix(green, tones.Ground, 0.15f * leaf));
                }
            }
        }
    }

    /// <summary>A timber with light on its upper edge.</summary>
    private static void Slab(SKCanvas canvas, SKRect r, SKColor top, SKColor bottom)
    {
        using var slab = new SKPath();
        slab.AddRect(r);
        // The shadow goes first, so that the fill covers the part of it under the timber. Slabs
        // called later therefore cast theirs on earlier ones.
        Brush.Shadow(canvas, slab, 8, 6, 0.35f);
        Brush.Fill(canvas, slab, top, bottom);
    }
}
