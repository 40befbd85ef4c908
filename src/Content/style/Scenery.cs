/*
 * Paints a scene on an SKCanvas as layers of flat shapes, laid out in a picture 1920 wide and 1080
 * high whatever the real size. Draw picks the tones, seeds a Random from the look, scales the
 * canvas, lets SkyAndSun cover everything, then calls the helpers of the chosen place from far to
 * near, so that later shapes hide the feet of earlier ones. The helpers that take that Random
 * share its sequence, so a changed order or an extra throw reshapes whatever comes after it.
 * Blurred looks and the three skies go through Draw again with an altered look.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>
/// Places of the three skies as woodblock prints: flat shapes one behind the other, each shaded only from top to bottom, mist between them.
/// The look's icon names the place, its tone the sky.
/// </summary>
public static partial class Scenery
{
    /// <summary>
    /// The sun's usual x in a picture 1920 wide. Its mirror image on the left is 1920 - 1380 = 540.
    /// A tall picture shows less than 540 to either side of the sun, so with these two places its
    /// view stays within 0 and 1920; a sun further out could let an almost square one look past the
    /// edge.
    /// </summary>
    private const float SUN = 1380;

    /// <summary>
    /// Sky needs four colours from top to bottom: SkyAndSun pairs them with four stops, and other
    /// methods read Sky[2] and Sky[3] by index.
    /// </summary>
    private sealed record Tones(SKColor[] Sky, SKColor Sun, SKColor Far, SKColor Near, SKColor Ground, SKColor Mist, SKColor Light);

    /// <summary>
    /// The four sets are also told apart with ==, to choose heights, sizes and lights. A record
    /// compares its array by reference, so a set built anew from the same numbers would not equal
    /// the one here.
    /// </summary>
    private static readonly Tones Day = new([new(0xFF6FAFC9), new(0xFFA9D3D9), new(0xFFF4EBD0), new(0xFFFCEFD2)], new(0xFFE4573E), new(0xFF9CC0C4), new(0xFF4F8688), new(0xFF2F5A5E), new(0xFFFDF6E3), new(0xFFFFF9E4));
    private static readonly Tones Twilight = new([new(0xFF3E3270), new(0xFF8A4F86), new(0xFFEB8A5A), new(0xFFFFCB7A)], new(0xFFFFE3A0), new(0xFF9A5C86), new(0xFF553A70), new(0xFF2C2450), new(0xFFFFD9A6), new(0xFFFFC46A));
    private static readonly Tones Dawn = new([new(0xFF5B6BA8), new(0xFFB79AC0), new(0xFFF7B9A0), new(0xFFFFE9B8)], new(0xFFFF7A4E), new(0xFFC3A0BE), new(0xFF80699A), new(0xFF413A68), new(0xFFFFEFD8), new(0xFFFFD88A));
    private static readonly Tones Night = new([new(0xFF0D1233), new(0xFF1F2A5C), new(0xFF42548E), new(0xFF7386B4)], new(0xFFF2F4FF), new(0xFF3E4F86), new(0xFF232E60), new(0xFF11173A), new(0xFF9FB0D6), new(0xFFFFDF8E));

    /// <summary>Where across the picture one looks to know the place.</summary>
    public static float FocusOf(string place) => place switch { "tower" => 1330, "harbour" => 760, "shrine" or "cove" or "span" or "gate" or "hearth" or "heights" => 960, _ => SUN };

    /// <summary>
    /// Only the width and height of the area scale the scene, which starts at the canvas's current
    /// origin. What is painted may reach beyond the area, because nothing is clipped here.
    /// </summary>
    public static void Draw(SKCanvas canvas, Look look, SKRect area)
    {
        if (look.State == "blurred")
        {
            // The blur grows with the picture, so small and large ones look equally soft: a width
            // of 1800 gives 20.
            using var filter = SKImageFilter.CreateBlur(area.Width / 90, area.Width / 90, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { ImageFilter = filter };
            canvas.SaveLayer(area, paint);
            // The scene goes into the layer and is blurred as a whole when Restore puts the layer
            // down. Emptying State ends the recursion; left at "blurred", the call would come back
            // here for ever.
            Draw(canvas, look with { State = "" }, area);
            canvas.Restore();
            return;
        }
        if (look.Icon == "skies")
        {
            // ThreeSkies calls Draw again with other icons, which is why this branch is not
            // entered a second time.
            ThreeSkies(canvas, look, area);
            return;
        }
        var tones = TonesOf(look);
        // The seed depends on the look alone, so the same place under the same tone gets the same
        // hills at each repaint. For "inn" by "day" it is (105 + 110 + 110) * 31 + 3 = 10078. A
        // random seed would make the land jump between frames.
        var random = new Random(look.Icon.Sum(letter => letter) * 31 + look.Tone.Length);
        float? sun = look.Icon == "room" ? SUN : look.Sun switch { "none" => null, "left" => 1920 - SUN, "middle" => 960, _ => SUN };      // the room has a window there
        canvas.Save();
        if (area.Width < area.Height)
        {
            // One scale for both directions keeps the sun round; the height fits and the sides are
            // cut.
            canvas.Scale(area.Height / 1080);       // a tall picture shows the part with the sun
            // After the scaling, half the visible width is Width * 540 / Height units, so this
            // shift brings the sun to the middle. An area of 1080 by 1920 gives 303.75 - 1380 =
            // -1076.25 and shows x from 1076.25 to 1683.75. Without a sun the usual place is used.
            canvas.Translate(area.Width * 540 / area.Height - (sun ?? SUN), 0);
        }
        else
        {
            // Width and height are fitted separately, so the whole scene is visible but stretched
            // a little unless the area is 16 to 9.
            canvas.Scale(area.Width / 1920, area.Height / 1080);
        }
        // This must come first, as it paints over the full 1920 by 1080.
        SkyAndSun(canvas, tones, sun, look.Icon == "gate" ? 300 : HeightOf(tones), random);        // under the gate it stands behind the head of who keeps it
        // Within each case the order is the depth: distant hills first, then water or buildings,
        // then the ground that hides their feet.
        switch (look.Icon)
        {
            case "paper":
                Room(canvas, tones, false);
                break;
            case "room":
                Room(canvas, tones, true);
                break;
            case "inn":
                Hills(canvas, tones.Far, tones.Mist, 640, 90, 1, random);
                Roofs(canvas, tones, tones.Near, 800, 0.75f, random);
                Inn(canvas, tones);
                break;
            case "quarry":
                Hills(canvas, tones.Far, tones.Mist, 560, 120, 0.9f, random);
                Quarry(canvas, tones, random);
                break;
            case "market":
                Roofs(canvas, tones, Palette.Mix(tones.Near, tones.Far, 0.5f), 620, 0.6f, random);
                Market(canvas, tones);
                Lanterns(canvas, tones);
                break;
            case "bridges":
                Hills(canvas, tones.Far, tones.Mist, 560, 90, 1, random);
                Sea(canvas, tones, 700, sun);
                Bridges(canvas, tones);
                break;
            case "snowgate":
                Hills(canvas, tones.Far, tones.Mist, 500, 190, 0.8f, random);
                SnowGate(canvas, tones, random);
                break;
            case "stairs":
                Hills(canvas, tones.Far, tones.Mist, 560, 130, 0.8f, random);
                Stairs(canvas, tones, random);
                break;
            case "gateway":
                Gateway(canvas, tones, random);
                break;
            case "peak":
                Peak(canvas, tones, random);
                break;
            case "chamber":
                Chamber(canvas, tones);
                break;
            case "observatory":
                Hills(canvas, tones.Far, tones.Mist, 800, 60, 1, random);
                Observatory(canvas, tones);
                break;
            case "harbour":
                Hills(canvas, tones.Far, tones.Mist, 600, 90, 1.1f, random);
                Sea(canvas, tones, 690, sun);
                Boats(canvas, tones, random);
                Quay(canvas, tones);
                break;
            case "cove":
                Hills(canvas, tones.Far, tones.Mist, 600, 90, 1.1f, random);
                Sea(canvas, tones, 690, sun);
                Boats(canvas, tones, random);
                Cove(canvas, tones, random);
                break;
            case "berth":
                Berth(canvas, tones, random);
                break;
            case "town":
                Hills(canvas, tones.Far, tones.Mist, 560, 120, 0.8f, random);
                Roofs(canvas, tones, tones.Near, 770, 0.75f, random);
                Roofs(canvas, tones, tones.Ground, 930, 1.25f, random);
                Lanterns(canvas, tones);
                break;
            case "tower":
                Hills(canvas, tones.Far, tones.Mist, 640, 140, 0.7f, random);
                // The x of 1330 is also what FocusOf answers for "tower"; move both together. The
                // hills painted next, around 960, cover the foot.
                Pagoda(canvas, tones, 1330, 960, 1.25f);
                Hills(canvas, tones.Ground, tones.Near, 960, 60, 1.2f, random);
                Pines(canvas, tones, random, 980);
                break;
            case "shrine":
                Hills(canvas, tones.Far, tones.Mist, 600, 160, 0.8f, random);
                Hills(canvas, tones.Near, tones.Far, 800, 70, 1.2f, random);
                Gate(canvas, tones, 960, 930, 1.5f);
                Hills(canvas, tones.Ground, tones.Near, 985, 30, 1.2f, random);
                Pines(canvas, tones, random, 1010);
                break;
            case "heights":
                Heights(canvas, tones, random);
                break;
            case "gate":
                Hills(canvas, tones.Far, tones.Mist, 640, 130, 0.8f, random);
                Hills(canvas, tones.Near, tones.Far, 820, 60, 1.2f, random);
                Hills(canvas, tones.Ground, tones.Near, 980, 30, 1.2f, random);
                UnderGate(canvas, tones);
                break;
            case "span":
                Hills(canvas, tones.Far, tones.Mist, 620, 90, 1, random);
                Sea(canvas, tones, 730, sun);
                Span(canvas, tones);
                break;
            case "hearth":
                Hills(canvas, tones.Far, tones.Mist, 600, 60, 0.8f, random);
                Hearth(canvas, tones, sun ?? 960);
                break;
            case "forge":
                Hills(canvas, tones.Far, tones.Mist, 470, 60, 1, random);
                Forge(canvas, tones);
                break;
            case "drawers":
                Drawers(canvas, tones);
                break;
            case "bamboo":
                Hills(canvas, tones.Far, tones.Mist, 520, 110, 0.9f, random);
                Terraces(canvas, tones);
                Bamboo(canvas, tones, random);
                break;
            case "field":
                Hills(canvas, tones.Far, tones.Mist, 520, 110, 0.9f, random);
                Hills(canvas, Palette.Mix(tones.Far, tones.Near, 0.5f), tones.Far, 650, 60, 1.3f, random);
                Terraces(canvas, tones);
                break;
            default:
                Hills(canvas, tones.Far, tones.Mist, 560, 150, 0.7f, random);
                Hills(canvas, Palette.Mix(tones.Far, tones.Near, 0.55f), tones.Far, 700, 110, 1, random);
                Mists(canvas, tones, 690, random);
                Hills(canvas, tones.Near, tones.Far, 850, 80, 1.3f, random);
                Hills(canvas, tones.Ground, tones.Near, 985, 40, 1.1f, random);
                Pines(canvas, tones, random, 1000);
                break;
        }
        if (look.State is "shore" or "beach")      // where one can stand, or a party sit
        {
            // Painted after the scene, so this ground lies in front of it. Its crest stays within
            // 26 of 950 or 790; the smaller y leaves more ground to stand on.
            Hills(canvas, Palette.Mix(tones.Ground, tones.Near, 0.4f), tones.Ground, look.State == "shore" ? 950 : 790, 26, 1.3f, random);
        }
        canvas.Restore();
    }

    /// <summary>The sun of a scene by itself, so that it can move: as large as there, in the middle.</summary>
    public static void Sun(SKCanvas canvas, Look look, SKRect area)
    {
        // The radius is 150 or 210 in the units of the scene and nothing is scaled here, so it
        // matches the sun in the picture only if the canvas already carries the scene's scale.
        var tones = TonesOf(look);
        using var paint = new SKPaint { IsAntialias = true };
        Disc(canvas, tones, area.MidX, area.MidY, RadiusOf(tones), paint);
    }

    /// <summary>
    /// An unknown tone counts as day. It hands out the shared sets themselves, which the
    /// comparisons with == count on.
    /// </summary>
    private static Tones TonesOf(Look look) => look.Tone switch { "twilight" => Twilight, "night" => Night, "dawn" => Dawn, _ => Day };

    /// <summary>
    /// The y of the sun's middle. At 520 and 690 it is low enough for hills painted later to cover
    /// part of it; at 260 it stands high.
    /// </summary>
    private static float HeightOf(Tones tones) => tones == Twilight ? 520 : tones == Dawn ? 690 : 260;

    private static float RadiusOf(Tones tones) => tones == Twilight ? 210 : 150;

    /// <summary>Day, twilight and night side by side, parted by gold.</summary>
    private static void ThreeSkies(SKCanvas canvas, Look look, SKRect area)
    {
        // The borders lean: each runs from slant right of its place at the top to slant left of it
        // at the bottom. With a width of 1920 slant is 105.6, and the first border goes from 745.6
        // down to 534.4.
        float w = area.Width, slant = w * 0.055f;
        foreach (var (i, place, tone) in new[] { (0, "harbour", "day"), (1, "town", "twilight"), (2, "tower", "night") })
        {
            using var strip = new SKPath();
            // The outer strips are widened by slant, because the lean would otherwise leave a bare
            // wedge at the lower right corner and start the first strip too far in at the top
            // left.
            float left = i == 0 ? -slant : w * i / 3, right = i == 2 ? w + slant : w * (i + 1) / 3;
            strip.AddPoly([new(left + slant, 0), new(right + slant, 0), new(right - slant, area.Height), new(left - slant, area.Height)]);
            // Clip and shift belong to this strip alone; Restore drops both before the next one
            // and before the gold is laid.
            canvas.Save();
            canvas.ClipPath(strip, SKClipOperation.Intersect, true);
            // In a wide picture the usual sun stands at 1380 / 1920 = 0.719 of the width. The
            // shift moves it to about 0.175, 0.509 and 0.842, close to the middles of the three
            // strips.
            canvas.Translate(w * (i - 1) / 3 - w * 0.21f, 0);       // each with its own sun
            Draw(canvas, look with { Icon = place, Tone = tone }, area);
            canvas.Translate(w, 0);
            Draw(canvas, look with { Icon = place, Tone = tone }, area);
            canvas.Restore();
            if (i > 0)
            {
                // The gold is painted after the strip on its right and outside the clip, so it
                // covers the seam on both sides with a band 10 wide. The first strip has no
                // neighbour on its left and gets none.
                using var leaf = new SKPath();
                leaf.AddPoly([new(left + slant - 5, 0), new(left + slant + 5, 0), new(left - slant + 5, area.Height), new(left - slant - 5, area.Height)]);
                Brush.Fill(canvas, leaf, Palette.GoldLight, Palette.Gold);
            }
        }
    }

    private static void SkyAndSun(SKCanvas canvas, Tones tones, float? sun, float sun_y, Random random)
    {
        // The stops put the four colours at y of 0, about 279, about 640 and 820; below 820 the
        // last colour goes on. There must be as many stops as colours.
        using var shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 820), tones.Sky, [0, 0.34f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(new SKRect(0, 0, 1920, 1080), paint);
        if (tones == Night)
        {
            // With the shader still set, the stars would take the colours of the sky instead of
            // their own.
            paint.Shader = null;
            paint.IsAntialias = true;
            for (var i = 0; i < 130; i++)
            {
                // The power crowds the stars towards the top: a throw of 0.5 gives 560 * 0.379 =
                // 212, so about half lie above that, and none gets below 560.
                var y = 560 * MathF.Pow(random.NextSingle(), 1.4f);
                paint.Color = SKColors.White.Fade(0.25f + 0.7f * random.NextSingle());
                canvas.DrawCircle(1920 * random.NextSingle(), y, 0.8f + 1.5f * random.NextSingle(), paint);
            }
        }
        var radius = RadiusOf(tones);
        // Without a sun the disc and its halo are left out, but the mist below still hangs at the
        // height the sun would have.
        if (sun is { } x)
        {
            Disc(canvas, tones, x, sun_y, radius, paint);
        }
        Mists(canvas, tones, sun_y + radius * 0.35f, random);
    }

    /// <summary>The sun or the moon with the light around it.</summary>
    private static void Disc(SKCanvas canvas, Tones tones, float x, float y, float radius, SKPaint paint)
    {
        // The circle is as large as the gradient, which fades to nothing at its rim, so the halo
        // shows no edge. The halo's shader stays on the paint afterwards; whoever uses that paint
        // again must replace it.
        using (var halo = SKShader.CreateRadialGradient(new SKPoint(x, y), radius * 2.6f, [tones.Light.Fade(0.5f), tones.Light.Fade(0)], SKShaderTileMode.Clamp))
        {
            paint.Shader = halo;
            canvas.DrawCircle(x, y, radius * 2.6f, paint);
        }
        using var disc = new SKPath();
        // The disc has its own path and goes over the halo, whose strongest part lies beneath it.
        disc.AddCircle(x, y, radius);
        Brush.Fill(canvas, disc, tones.Sun, Palette.Mix(tones.Sun, tones.Sky[2], tones == Night ? 0.25f : 0.45f));
    }

    /// <summary>Long bands of mist with round ends, the way old screens draw them.</summary>
    private static void Mists(SKCanvas canvas, Tones tones, float y, Random random)
    {
        // Five rows, 42 apart, spread evenly from y - 84 to y + 84.
        for (var i = 0; i < 5; i++)
        {
            float width = 420 + 700 * random.NextSingle(), height = 26 + 22 * random.NextSingle();
            // The throw sets the middle of the band, anywhere across the picture, so up to half of
            // it can hang over an edge. The corner radius of half the height gives the round ends.
            var r = SKRect.Create(1920 * random.NextSingle() - width / 2, y + (i - 2) * 42, width, height);
            using var band = Brush.Round(r, height / 2);
            Brush.Fill(canvas, band, tones.Mist.Fade(0.62f), tones.Mist.Fade(0.12f));
        }
    }

    /// <summary>
    /// One chain of hills, filled down to below the picture. Its joints lie within rise of y, and
    /// wide stretches the pieces; it must be above zero, or x would never move on and the loop
    /// would not end.
    /// </summary>
    private static void Hills(SKCanvas canvas, SKColor top, SKColor bottom, float y, float rise, float wide, Random random)
    {
        using var hill = new SKPath();
        hill.MoveTo(-40, 1090);
        hill.LineTo(-40, y);
        float x = -40, last = y;
        // The line starts 40 left of the picture and runs on until it is at least 40 past the
        // right edge, so neither end is seen.
        while (x < 1960)
        {
            // The throw becomes a number from -1 up to 1. With y 560 and rise 150 a joint lies
            // between 410 and 710.
            float width = (170 + 200 * random.NextSingle()) * wide, next = y - rise * (2 * random.NextSingle() - 1);
            // Both control points share the height of the joint beside them, so the curve is level
            // at each joint and the pieces meet without a kink.
            hill.CubicTo(x + width * 0.45f, last, x + width * 0.55f, next, x + width, next);
            (x, last) = (x + width, next);
        }
        hill.LineTo(x, 1090);
        hill.Close();
        Brush.Fill(canvas, hill, top, Palette.Mix(top, bottom, 0.7f));
    }

    /// <summary>
    /// Water from the horizon y down to the bottom edge, with strokes for waves and, if there is a
    /// sun, its reflection.
    /// </summary>
    private static void Sea(SKCanvas canvas, Tones tones, float y, float? sun)
    {
        using var sea = new SKPath();
        sea.AddRect(new SKRect(0, y, 1920, 1080));
        Brush.Fill(canvas, sea, Palette.Mix(tones.Sky[3], tones.Far, 0.35f), tones.Near);
        using var paint = new SKPaint { IsAntialias = true, Color = tones.Mist.Fade(0.5f), Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        // A generator of its own with a fixed seed: the waves fall alike in each scene with the
        // same horizon, and they take no throws from the sequence that shapes the rest.
        var random = new Random(9);
        for (var i = 0; i < 70; i++)
        {
            var depth = random.NextSingle();
            // Squaring the depth crowds the waves near the horizon: with y 690, a depth of 0.5
            // lands at 690 + 16 + 370 / 4 = 798.5. Near waves are longer and thicker. The lowest
            // stays above 1076, inside the picture.
            float x = 1920 * random.NextSingle(), line_y = y + 16 + (1060 - y) * depth * depth, half = 12 + 60 * depth;
            paint.StrokeWidth = 1.5f + 3 * depth;
            paint.Color = tones.Mist.Fade(0.2f + 0.3f * random.NextSingle());
            canvas.DrawLine(x - half, line_y, x + half, line_y, paint);
        }
        // The reflection narrows from 120 to 43 on either side of the sun's x and fades from 0.5
        // to 0.17 on its way down. A missing sun fails the condition at once, so no stroke is
        // drawn.
        for (var i = 0; i < 12 && sun is { } x; i++)
        {
            paint.Color = tones.Sun.Fade(0.5f - 0.03f * i);
            paint.StrokeWidth = 5;
            float half = 120 - 7 * i;
            canvas.DrawLine(x - half, y + 12 + i * 20, x + half, y + 12 + i * 20, paint);
        }
    }

    /// <summary>
    /// The lower a boat lies, the nearer it is, so size goes up with y: 0.6 at 735, 0.7 at 745, 0.9
    /// at 770. Keep that when placing another, and keep y below the horizon of the Sea call before.
    /// </summary>
    private static void Boats(SKCanvas canvas, Tones tones, Random random)
    {
        foreach (var (x, y, size) in new[] { (430f, 735f, 0.6f), (820f, 770f, 0.9f), (1650f, 745f, 0.7f) })
        {
            using var sail = new SKPath();
            sail.AddPoly([new(x - 30 * size, y - 110 * size), new(x + 36 * size, y - 104 * size), new(x + 44 * size, y - 14 * size), new(x - 38 * size, y - 14 * size)]);
            Brush.Fill(canvas, sail, tones.Mist, Palette.Mix(tones.Mist, tones.Far, 0.3f));
            // The hull follows the sail and covers its lower edge.
            using var hull = new SKPath();
            hull.MoveTo(x - 70 * size, y - 14 * size);
            hull.QuadTo(x, y + 4 * size, x + 84 * size, y - 26 * size);
            hull.QuadTo(x + 50 * size, y + 22 * size, x - 40 * size, y + 16 * size);
            hull.Close();
            Brush.Fill(canvas, hull, tones.Ground);
        }
    }

    /// <summary>A chest that somebody has dug out of the beach.</summary>
    private static void Cove(SKCanvas canvas, Tones tones, Random random)
    {
        var sand = Palette.Mix(tones.Mist, Palette.Gold, 0.4f);
        // The sand behind the chest; a second bank goes in front further down, and the two
        // together make the chest look sunk in.
        Hills(canvas, sand, Palette.Mix(sand, tones.Near, 0.3f), 840, 20, 1.3f, random);
        canvas.Save();
        // The turn is around the middle of the chest's lower edge, 730 + 460 / 2 = 960 at y 900,
        // so it tilts in place, its left corner going down by about 20 and its right one up.
        canvas.RotateDegrees(-5, 960, 900);
        Kit.Chest(canvas, SKRect.Create(730, 560, 460, 340));
        canvas.Restore();
        // Painted after Restore, so the sand itself is not tilted. Its crest, 872 to 904, crosses
        // the chest's lower edge.
        Hills(canvas, Palette.Mix(sand, tones.Mist, 0.4f), sand, 888, 16, 1.3f, random);
    }

    private static void Quay(SKCanvas canvas, Tones tones)
    {
        using var quay = new SKPath();
        quay.AddPoly([new(0, 960), new(700, 985), new(860, 1080), new(0, 1080)]);
        Brush.Fill(canvas, quay, tones.Ground, Palette.Mix(tones.Ground, SKColors.Black, 0.2f));
        // The posts go down by 5 for each 150 to the right, about as much as the edge of the quay
        // falls there.
        for (var i = 0; i < 5; i++)
        {
            using var post = Brush.Round(SKRect.Create(90 + i * 150, 915 + i * 5, 20, 90), 5);
            Brush.Fill(canvas, post, Palette.Mix(tones.Ground, SKColors.Black, 0.25f));
        }
        using var pole = new SKPath();      // high enough for its light to hang clear of what people say below
        pole.MoveTo(78, 1000);
        pole.LineTo(78, 588);
        pole.MoveTo(56, 612);
        pole.LineTo(184, 612);
        pole.MoveTo(78, 672);
        pole.LineTo(138, 612);
        Brush.Line(canvas, pole, Palette.Mix(tones.Ground, SKColors.Black, 0.25f), 13);
        using var cord = new SKPath();
        // The cord ends at 660, a little below the top of the lantern at 649.6; the lantern is
        // painted after it and hides the end.
        cord.MoveTo(162, 612);
        cord.LineTo(162, 660);
        Brush.Line(canvas, cord, Palette.Mix(tones.Ground, SKColors.Black, 0.25f), 4);
        Lantern(canvas, tones, 162, 700, 1.2f);
    }

    /// <summary>
    /// A row of houses from beyond the left edge to beyond the right one. The walls run down below
    /// the picture, so a nearer row or the ground has to cover what should not show. A size of zero
    /// would keep x in place and never end.
    /// </summary>
    private static void Roofs(SKCanvas canvas, Tones tones, SKColor color, float y, float size, Random random)
    {
        var x = -60f;
        while (x < 1980)
        {
            float width = (220 + 130 * random.NextSingle()) * size, up = y - 60 * size * random.NextSingle(), roof = 74 * size;
            using var wall = new SKPath();
            wall.AddRect(new SKRect(x + width * 0.1f, up, x + width * 0.9f, 1090));
            Brush.Fill(canvas, wall, Palette.Mix(color, tones.Sky[2], 0.16f), color);
            using var top = new SKPath();
            // The eaves reach 6 percent past the width on both sides and below the top of the
            // wall, which hides the wall's upper edge.
            top.MoveTo(x - width * 0.06f, up + 14 * size);
            top.QuadTo(x + width * 0.1f, up - roof * 0.15f, x + width * 0.2f, up - roof);
            top.LineTo(x + width * 0.8f, up - roof);
            top.QuadTo(x + width * 0.9f, up - roof * 0.15f, x + width * 1.06f, up + 14 * size);
            top.Close();
            Brush.Fill(canvas, top, Palette.Mix(color, SKColors.Black, 0.16f), color);
            // By day the throw lights about one house in three. Under the other skies the first
            // test is enough, each house is lit and no throw is taken.
            if (tones != Day || random.Next(3) == 0)
            {
                for (var i = 0; i < 2; i++)
                {
                    // The panes cover 0.24 to 0.44 and 0.56 to 0.76 of the width, which leaves the
                    // same wall on both sides.
                    var window = SKRect.Create(x + width * (0.24f + 0.32f * i), up + 34 * size, width * 0.2f, 42 * size);
                    using var pane = Brush.Round(window, 2);
                    Brush.Fill(canvas, pane, tones.Light.Fade(0.95f), tones.Light.Fade(0.7f));
                    using var bars = new SKPath();
                    bars.MoveTo(window.MidX, window.Top);
                    bars.LineTo(window.MidX, window.Bottom);
                    bars.MoveTo(window.Left, window.MidY);
                    bars.LineTo(window.Right, window.MidY);
                    Brush.Line(canvas, bars, color, 3 * size);
                }
            }
            // Less than the full width, so the eaves of neighbours overlap and no sky shows
            // between their roofs.
            x += width * 0.94f;
        }
    }

    private static void Lanterns(SKCanvas canvas, Tones tones)
    {
        using var rope = new SKPath();
        rope.MoveTo(-20, 70);
        rope.QuadTo(520, 260, 1000, 120);
        rope.QuadTo(1480, 250, 1940, 40);
        Brush.Line(canvas, rope, tones.Ground, 4);
        // These points follow the curve of the rope by hand, a little below it; when the rope
        // changes they must be moved too. Adding 46 turns the hanging point into the lantern's
        // middle, with its top about 8 below the point.
        foreach (var (x, y) in new[] { (150f, 128f), (380f, 178f), (640f, 186f), (880f, 152f), (1150f, 150f), (1400f, 176f), (1660f, 142f) })
        {
            Lantern(canvas, tones, x, y + 46, 0.9f);
        }
    }

    /// <summary>
    /// x and y are the middle of the body. Call it after whatever its glow should fall on, for the
    /// glow is laid over what is already painted.
    /// </summary>
    private static void Lantern(SKCanvas canvas, Tones tones, float x, float y, float size)
    {
        using var paint = new SKPaint();
        // By day the glow is weaker, 0.3 instead of 0.75, as the sky is bright already. It fades
        // to nothing at the rim of its circle.
        using (var glow = SKShader.CreateRadialGradient(new SKPoint(x, y), 150 * size, [tones.Light.Fade(tones == Day ? 0.3f : 0.75f), tones.Light.Fade(0)], SKShaderTileMode.Clamp))
        {
            paint.Shader = glow;
            canvas.DrawCircle(x, y, 150 * size, paint);
        }
        using var body = Brush.Round(SKRect.Create(x - 30 * size, y - 38 * size, 60 * size, 76 * size), 26 * size);
        Brush.Fill(canvas, body, new SKColor(0xFFFFE4A6), Palette.Red);
        using var ribs = new SKPath();
        for (var i = -2; i <= 2; i++)
        {
            ribs.MoveTo(x - 29 * size, y + i * 13 * size);
            ribs.LineTo(x + 29 * size, y + i * 13 * size);
        }
        Brush.Line(canvas, ribs, Palette.RedDeep.Fade(0.5f), 1.5f);
        // The body ends 38 above and below the middle; the caps cover -42 to -33 and 34 to 43 and
        // so close over both ends.
        foreach (var edge in new[] { -42f, 34f })
        {
            using var cap = Brush.Round(SKRect.Create(x - 18 * size, y + edge * size, 36 * size, 9 * size), 3);
            Brush.Fill(canvas, cap, tones.Ground);
        }
    }

    private static void Pagoda(SKCanvas canvas, Tones tones, float x, float foot, float size)
    {
        var dark = Palette.Mix(tones.Near, tones.Ground, 0.6f);
        for (var floor = 0; floor < 5; floor++)
        {
            // Each floor stands 118 higher and is 20 narrower on either side than the one below:
            // 150, 130, 110, 90, 70. A roof reaches 130 above its floor, so the next wall is
            // painted over its top 12 and no gap opens.
            float y = foot - floor * 118 * size, half = (150 - 20 * floor) * size;
            using var wall = new SKPath();
            wall.AddRect(new SKRect(x - half * 0.62f, y - 90 * size, x + half * 0.62f, y));
            Brush.Fill(canvas, wall, Palette.Mix(dark, tones.Sky[2], 0.2f), dark);
            using var window = Brush.Round(SKRect.Create(x - 22 * size, y - 62 * size, 44 * size, 46 * size), 3);
            Brush.Fill(canvas, window, tones.Light, tones.Light.Fade(0.75f));
            using var roof = new SKPath();
            roof.MoveTo(x - half * 1.25f, y - 84 * size);
            roof.QuadTo(x - half * 0.7f, y - 92 * size, x - half * 0.5f, y - 130 * size);
            roof.LineTo(x + half * 0.5f, y - 130 * size);
            roof.QuadTo(x + half * 0.7f, y - 92 * size, x + half * 1.25f, y - 84 * size);
            roof.QuadTo(x, y - 66 * size, x - half * 1.25f, y - 84 * size);
            roof.Close();
            Brush.Fill(canvas, roof, Palette.Mix(dark, SKColors.Black, 0.3f), dark);
        }
        // The fifth roof ends at 472 + 130 = 602 above the foot. The spire spans 590 to 720, so it
        // sits 12 deep in that roof; another number of floors needs other values here.
        using var spire = Brush.Round(SKRect.Create(x - 4 * size, foot - 720 * size, 8 * size, 130 * size), 3);
        Brush.Fill(canvas, spire, dark);
    }

    private static void Gate(SKCanvas canvas, Tones tones, float x, float foot, float size)
    {
        // The red does not come from the tones, so night has a darker pair of its own and the
        // other skies share one.
        var (top, bottom) = tones == Night ? (new SKColor(0xFF7E3A52), new SKColor(0xFF3E2446)) : (new SKColor(0xFFE8604A), Palette.RedDeep);
        foreach (var side in new[] { -1, 1 })
        {
            using var post = new SKPath();
            // The posts lean outwards towards the foot, from 150 to 162 off the middle, and widen
            // from 26 to 32.
            post.AddPoly([new(x + side * 150 * size - 13 * size, foot - 300 * size), new(x + side * 150 * size + 13 * size, foot - 300 * size), new(x + side * 162 * size + 16 * size, foot), new(x + side * 162 * size - 16 * size, foot)]);
            Brush.Fill(canvas, post, top, bottom);
        }
        using var beam = new SKPath();
        beam.AddRect(SKRect.Create(x - 190 * size, foot - 250 * size, 380 * size, 24 * size));
        Brush.Fill(canvas, beam, top, bottom);
        using var lintel = new SKPath();
        // The ends of the upper edge are at 352 and its control point at 318, so the middle sags
        // halfway, to 335 above the foot.
        lintel.MoveTo(x - 250 * size, foot - 352 * size);
        lintel.QuadTo(x, foot - 318 * size, x + 250 * size, foot - 352 * size);
        lintel.LineTo(x + 236 * size, foot - 306 * size);
        lintel.QuadTo(x, foot - 284 * size, x - 236 * size, foot - 306 * size);
        lintel.Close();
        Brush.Fill(canvas, lintel, Palette.Mix(bottom, SKColors.Black, 0.45f), bottom);
    }

    private static void Terraces(SKCanvas canvas, Tones tones)
    {
        for (var i = 0; i < 7; i++)
        {
            // The square makes the fields deeper towards the viewer: they begin at 700, 721, 760,
            // 817 and so on, with gaps of 21, 39, 57.
            var y = 700 + i * i * 9 + i * 12;
            using var field = new SKPath();
            field.MoveTo(-10, 1090);
            field.LineTo(-10, y + 30);
            field.CubicTo(400, y - 34 + i * 8, 900, y + 62, 1300, y + 6);
            field.CubicTo(1560, y - 30, 1760, y + 30, 1930, y - 6);
            field.LineTo(1930, 1090);
            field.Close();
            // The float division lets the amount run from 0 to 1 over the seven fields; with whole
            // numbers it would be 0 up to the last.
            var color = Palette.Mix(tones.Far, tones.Near, i / 6f);
            Brush.Fill(canvas, field, Palette.Mix(color, tones.Sky[3], i % 2 == 0 ? 0.45f : 0.12f), color);
            // This strokes the closed outline, sides included. They lie 10 outside the picture,
            // more than half the thickest line of 8, so only the upper edge is seen.
            Brush.Line(canvas, field, Palette.Mix(color, tones.Ground, 0.5f), 2 + i);
        }
    }

    private static void Pines(SKCanvas canvas, Tones tones, Random random, float foot)
    {
        // A foot of up to 1050 gives 1110, so the cut end of the trunk stays out of sight whatever
        // ground lies before it.
        var root = MathF.Max(foot + 60, 1110);      // below the picture
        // The trees stand near the sides and leave the middle open for what the scene shows. The
        // foot is common to them; the size alone sets how high each one rises.
        foreach (var (x, size) in new[] { (110f, 1.5f), (330f, 0.9f), (1790f, 1.7f), (1600f, 0.8f) })
        {
            var dark = Palette.Mix(tones.Ground, SKColors.Black, 0.25f);
            using var trunk = new SKPath();
            trunk.MoveTo(x - 12 * size, root);
            trunk.CubicTo(x - 34 * size, foot - 120 * size, x + 40 * size, foot - 190 * size, x + 6 * size, foot - 330 * size);
            trunk.LineTo(x + 16 * size, foot - 330 * size);
            trunk.CubicTo(x + 62 * size, foot - 190 * size, x - 6 * size, foot - 110 * size, x + 16 * size, root);
            trunk.Close();
            Brush.Fill(canvas, trunk, dark);
            // Offsets from the foot, lowest crown first, so that higher ones overlap those below;
            // being painted after the trunk, they also hide its upper end.
            foreach (var (dx, dy, wide) in new[] { (-70f, -190f, 110f), (80f, -230f, 110f), (-30f, -290f, 100f), (20f, -345f, 80f) })
            {
                using var crown = new SKPath();
                float cx = x + dx * size, cy = foot + dy * size, w = wide * size;
                crown.MoveTo(cx - w, cy + 10 * size);
                crown.QuadTo(cx - w * 0.9f, cy - 26 * size, cx - w * 0.45f, cy - 26 * size);
                crown.QuadTo(cx - w * 0.1f, cy - 56 * size, cx + w * 0.4f, cy - 28 * size);
                crown.QuadTo(cx + w * 0.95f, cy - 26 * size, cx + w, cy + 10 * size);
                crown.QuadTo(cx, cy + 20 * size, cx - w, cy + 10 * size);
                crown.Close();
                Brush.Fill(canvas, crown, Palette.Mix(tones.Ground, tones.Near, 0.45f), dark);
            }
        }
    }
}
