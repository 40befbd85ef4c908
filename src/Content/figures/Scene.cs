/*
 * Paints the scenery of a card in layers around a person. The constructor settles the time of day
 * and a palette of eight colours from the names in the card's scene. DrawBehind then lays down
 * sky, elements, dark corners and glow; DrawBefore, for use once the person is painted, adds
 * drifting things, a light over the whole and sparkles. Tint is for a layer that holds the person
 * alone. Random places and sizes come from one generator seeded with the card's id, so a picture
 * repeats as long as the order and number of draws stay the same.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>
/// The world behind (and before) a person on a card, put together from the elements that the card names.
/// The picture is 1000 units high, x = 0 is its middle.
/// </summary>
public sealed partial class Scene
{
    private readonly Ink ink_;
    private readonly Card card_;
    private readonly float half_;
    /// <summary>
    /// Shared by all drawing code of the class: one number more or fewer taken in an element shifts
    /// the random things drawn after it, even those before the person.
    /// </summary>
    private readonly Random random_;
    private readonly TimeOfDay time_;
    private readonly SKColor high_, middle_, low_, cloud_, cloud_shade_, far_, near_, light_;

    private static SKColor Hex(string hex) => SKColor.Parse(hex);

    public Scene(Ink ink, Card card, float width)
    {
        (ink_, card_, half_) = (ink, card, width / 2);
        // A name in the scene outranks the character's own time, and noon outranks midnight. Dawn
        // and foxfire are not asked here: they change the palette below and leave time_ as it is.
        time_ = Has("noon") ? TimeOfDay.DAY : Has("midnight") ? TimeOfDay.NIGHT : card.Character.time;
        random_ = new Random(card.id);
        // The entries are read by position: high, middle and low sky, cloud, cloud shade, far
        // land, near land, light. A new palette must keep this order and length. Dawn outranks
        // foxfire, and both outrank the time of day.
        string[] c = Has("dawn") ? ["#5E8CC8", "#F6B7A0", "#FFE9B0", "#FFF0DC", "#F2A894", "#B98AA8", "#6E5A8C", "#FFD27A"]
            : Has("foxfire") ? ["#2A1E52", "#6A3A7E", "#D97A5A", "#9A6AA8", "#5A3E80", "#4A3470", "#2C2048", "#FFB45A"]
            : time_ switch
            {
                TimeOfDay.DAY => ["#4FA3DC", "#A6DCF0", "#FFF4D8", "#FFFFFF", "#BFDDEE", "#8FBFC8", "#5E9A78", "#FFF3B8"],
                TimeOfDay.TWILIGHT => ["#4A3A80", "#C4668A", "#FFC070", "#FFC9A0", "#B0648E", "#8A5590", "#4E3868", "#FFD080"],
                _ => ["#121842", "#2E4490", "#8CA4D8", "#7088C4", "#3A4C94", "#3C5090", "#1E2858", "#DCE8FF"],
            };
        (high_, middle_, low_, cloud_, cloud_shade_, far_, near_, light_) = (Hex(c[0]), Hex(c[1]), Hex(c[2]), Hex(c[3]), Hex(c[4]), Hex(c[5]), Hex(c[6]), Hex(c[7]));
    }

    private bool Has(string element) => Array.IndexOf(card_.scene, element) >= 0;
    private float Next(float from, float to) => from + random_.NextSingle() * (to - from);
    private Ink.Scope At(float x, float y, float degrees = 0, float scale = 1) => ink_.At(x, y, degrees, scale);

    /// <summary>
    /// A call with a single colour binds here, since C# prefers a method whose params need no
    /// expanding; two or more colours reach the shaded overload below.
    /// </summary>
    private void Box(float x0, float y0, float x1, float y1, SKColor color) => Poly(color, (x0, y0), (x1, y0), (x1, y1), (x0, y1));

    private void Box(float x0, float y0, float x1, float y1, params SKColor[] down)
    {
        using var path = new SKPath();
        path.AddRect(new SKRect(x0, y0, x1, y1));
        ink_.Fill(path, Ink.Down(y0, y1, down));
    }

    /// <summary>
    /// Needs at least one point, as points[0] is read at once, and three to cover any area. The
    /// path closes itself, so the first corner is not repeated at the end.
    /// </summary>
    private void Poly(SKColor color, params ReadOnlySpan<P> points)
    {
        using var path = new SKPath();
        path.MoveTo(points[0]);
        foreach (var p in points[1..]) path.LineTo(p);
        path.Close();
        ink_.Fill(path, color);
    }

    /// <summary>What lies behind the person, a little out of focus.</summary>
    public void DrawBehind(float unit)
    {
        // the blur fades at the borders of the picture: the sky lies under it once more
        void Sky() => Box(-half_, 0, half_, 1000, high_, middle_, low_, Tone.Mix(low_, middle_, .4f));
        Sky();
        using (Blurred(1.7f * unit))
        {
            Sky();
            if (card_.rarity == Rarity.SSR) Splendour();
            // Elements are painted in the order in which the card names them. Forge, room and
            // library, for example, fill the whole picture and hide what stands earlier in the
            // list.
            foreach (var element in card_.scene) Behind(element);
            // light falls in from the upper left
            for (var i = 0; i < 12; i++)
            {
                P from = (-half_ * 1.1f, -120);
                // Twelve wedges make four beams of three: i / 3 gives the angles 26, 41, 56 and
                // 71, i % 3 the half widths 5, 3.5 and 2. The three lie over each other, so a beam
                // is brightest along its middle; the alpha falls from 13 to 7 from beam to beam.
                float a = 26 + i / 3 * 15, wide = 5 - i % 3 * 1.5f;
                Poly(light_.WithAlpha((byte)(13 - i / 3 * 2)), from, from.Reach(3000, a - wide), from.Reach(3000, a + wide));
            }
        }
        // the corners are deep, so that the person shines
        using (var all = new SKPath())
        {
            all.AddRect(new SKRect(-half_, 0, half_, 1000));
            var deep = time_ == TimeOfDay.DAY ? Tone.Mix(high_, Hex("#B48CC0"), .6f) : Tone.Mix(high_, Tone.Dark.Shade, .4f);
            // Multiply with alpha 0 leaves the middle untouched; the darkness reaches 20 at .45 of
            // the radius and 120 at its end, or 190 for SSR. With half_ = 350 the radius is 700,
            // and the lower left corner lies about 698 from the centre, so it gets nearly the full
            // depth.
            ink_.Fill(all, SKShader.CreateRadialGradient(new(half_ * .15f, 430), MathF.Max(700, half_ * 1.1f), [deep.WithAlpha(0), deep.WithAlpha(20), deep.WithAlpha(card_.rarity == Rarity.SSR ? (byte)190 : (byte)120)], [0, .45f, 1], SKShaderTileMode.Clamp), SKBlendMode.Multiply);
        }
        // light stands between the world and the person
        ink_.Glow(-half_ * .7f, 0, 620, light_.WithAlpha(70), SKBlendMode.Screen);
        ink_.Glow(0, 430, 520, light_.WithAlpha(44), SKBlendMode.Screen);
    }

    private Ink.Scope Blurred(float sigma)
    {
        // The scope is taken before the layer opens, so that its end closes the layer too. Blur
        // and colour act at that moment, on everything drawn in between as one picture.
        var scope = ink_.Saved();
        using var blur = SKImageFilter.CreateBlur(sigma, sigma, SKShaderTileMode.Clamp);
        // Each colour row adds up to 1, so greys stay as they are while colours move away from
        // grey: (.6, .4, .4) becomes about (.64, .39, .39). The last row keeps alpha.
        using var vivid = SKColorFilter.CreateColorMatrix([1.2f, -.15f, -.05f, 0, 0, -.06f, 1.12f, -.06f, 0, 0, -.05f, -.15f, 1.2f, 0, 0, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ImageFilter = blur, ColorFilter = vivid };
        ink_.Canvas.SaveLayer(paint);
        return scope;
    }

    /// <summary>What drifts between the person and us, far out of focus, and the light in the air.</summary>
    public void DrawBefore(float unit)
    {
        Box(-half_, 800, half_, 1000, near_.WithAlpha(0), Tone.Mix(near_, Tone.Dark.Shade, .5f).WithAlpha(76));
        if (card_.rarity == Rarity.SSR) using (Blurred(1.8f * unit)) Streamers(before: true);
        // The answer of Drift is ignored here: false just means that an element stands still, and
        // Behind has already rejected unknown names.
        using (Blurred(3.6f * unit))
            foreach (var element in card_.scene) Drift(element, before: true);
        ink_.Glow(-half_, 0, 560, light_.WithAlpha(46), SKBlendMode.Screen);
        // one light over everything: warm where it comes from, deep where it does not reach
        using (var all = new SKPath())
        {
            all.AddRect(new SKRect(-half_, 0, half_, 1000));
            ink_.Fill(all, Ink.Between((-half_, 0), (half_, 1000), Tone.Mix(light_, SKColors.White, .3f).WithAlpha(120), new SKColor(0x80, 0x80, 0x80, 0), Tone.Mix(high_, Tone.Dark.Shade, .5f).WithAlpha(130)), SKBlendMode.SoftLight);
        }
        if (card_.rarity == Rarity.R) return;
        for (var i = 0; i < (card_.rarity == Rarity.SSR ? 18 : 7); i++)
        {
            // i % 2 - .5f is negative for even i and positive for odd, so sparkles go left and
            // right in turn. They start at half of half_, which leaves the middle free.
            using var scope = At(MathF.CopySign(Next(half_ * .5f, half_), i % 2 - .5f), Next(40, 960));
            var r = Next(8, 26);
            ink_.Glow(0, 0, r * 1.4f, light_.WithAlpha(120), SKBlendMode.Screen);
            Ornament.Sparkle(ink_, SKColors.White.WithAlpha((byte)Next(170, 250)), r);
        }
    }

    /// <summary>Lays the light of the scene over what the layer holds: warm from the upper left, the colour of the sky below.</summary>
    public void Tint()
    {
        // SrcATop paints only where the layer already holds something and keeps its alpha. Called
        // without a layer of its own, this would tint the background as well. The rectangle is in
        // the coordinates current at the call.
        using var all = new SKPath();
        all.AddRect(new SKRect(-1500, -1500, 1500, 1500));
        var dusk = time_ == TimeOfDay.DAY ? (byte)34 : (byte)84;
        ink_.Fill(all, Ink.Between((-260, -220), (240, 620), light_.WithAlpha(34), light_.WithAlpha(0), Tone.Mix(high_, middle_, .35f).WithAlpha(dusk)), SKBlendMode.SrcATop);
    }

    /// <summary>Rays and a gilded disc: only the finest cards have them.</summary>
    private void Splendour()
    {
        for (var i = 0; i < 22; i++)
        {
            P from = (0, 380);
            var a = i * 360f / 22 + 4;
            Poly(light_.WithAlpha(i % 2 == 0 ? (byte)64 : (byte)26), from, from.Reach(1300, a), from.Reach(1300, a + 8));
        }
    }

    /// <summary>A heavenly scarf that streams around the person: most of it behind, its end before.</summary>
    public void Streamers(bool before)
    {
        var accent = Tone.Of(card_.Character.look.accent_color);
        var side = card_.id % 2 == 0 ? 1 : -1;
        var wide = MathF.Max(1, half_ / 520);
        var width = before ? 50 : 61;
        P[] points = before
            ? [(-560, 870), (-330, 1004), (-60, 956), (190, 1006), (420, 900), (640, 925)]
            : [(620, 330), (470, 300), (330, 470), (230, 330), (10, 440), (-210, 600), (-330, 480), (-450, 640), (-640, 560)];
        var spine = points.Select(p => new P(p.X * side * wide, p.Y)).ToArray();
        // The absolute sine keeps the width between .4 and 1.1 of the base, 24 to 67 behind and 20
        // to 55 before. Over the length of the spine it touches zero four times behind and twice
        // before, and there the scarf narrows as if it were twisted.
        var ribbon = Curve.Ribbon(spine, t => width * (.4f + .7f * MathF.Abs(MathF.Sin(t * (before ? 7 : 14) + .6f))), false);
        // silk shines where it bends towards the light
        ink_.Fill(ribbon, Ink.Between(spine[0], spine[^1], accent.Base, accent.Light, accent.Shade, accent.Base, accent.Light, accent.Base, accent.Shade));
        ink_.Edge(ribbon, -8, -12, accent.Shade.WithAlpha(200));
        ink_.Edge(ribbon, 4, 7, SKColors.White.WithAlpha(70));
        // The broad dark line goes first, so that a dark rim remains on both sides of the narrow
        // light one.
        ink_.Outline(ribbon, Tone.Gold.Shade, 7);
        ink_.Outline(ribbon, Tone.Gold.Light, 3);
    }

    /// <summary>Rings of light behind the finest.</summary>
    private void Halo()
    {
        using var scope = At(0, 350);
        ink_.Glow(0, 0, 520, light_.WithAlpha(190), SKBlendMode.Screen);
        using var ring = new SKPath();
        ring.AddCircle(0, 0, 322);
        using (ink_.Within(ring))
            if (Pattern.Of(time_ == TimeOfDay.DAY ? "seigaiha" : time_ == TimeOfDay.NIGHT ? "asanoha" : "scales", Tone.Gold.Light.WithAlpha(70), 1.8f) is { } weave) ink_.Fill(ring, weave);
        foreach (var (r, width, alpha) in new[] { (322f, 16f, 90), (322f, 5f, 255), (346f, 2f, 220), (286f, 2f, 160) })
        {
            using var circle = new SKPath();
            circle.AddCircle(0, 0, r);
            ink_.Cord(circle, Tone.Mix(Tone.Gold.Light, light_, .3f).WithAlpha((byte)alpha), width);
        }
        for (var i = 0; i < 24; i++)
            using (ink_.At(0, 0, i * 15)) ink_.Fill(Curve.Closed(new P(0, i % 2 == 0 ? -396 : -376, true), new P(8, -352, true), new P(0, -344, true), new P(-8, -352, true)), Tone.Gold.Light);
    }

    private void GoldCloud(float x, float y, float scale)
    {
        using var scope = At(x, y, 0, scale * MathF.Min(1, half_ / 460));
        using var cloud = new SKPath();
        foreach (var (cx, cy, w) in new[] { (0f, 0f, 260f), (-70f, -34f, 170f), (60f, -62f, 120f), (90f, 34f, 230f), (-120f, 36f, 160f) })
            cloud.AddRoundRect(new SKRect(cx - w, cy - 20, cx + w, cy + 20), 20, 20);
        // Joins the five overlapping bars into one outline. Without this the gold lines below
        // would also run through the inside of the cloud, around each bar.
        using var whole = cloud.Simplify();
        ink_.Cord(whole, Tone.Gold.Shade.WithAlpha(220), 6);
        ink_.Fill(whole, Ink.Down(-80, 60, new(0xFFFFF2C0), new(0xFFF0C868), new(0xFFD99C48)));
        ink_.Cord(whole, Tone.Gold.Light, 2);
    }

    private void Ridge(float y, float amplitude, float step, SKColor top, SKColor bottom)
    {
        // The outline begins and ends 60 beyond the sides and 10 below the picture, so none of its
        // straight edges shows. A ridge covers everything under it; ranges must be drawn from the
        // farthest to the nearest.
        var p = new List<P> { new(-half_ - 60, 1010, true), new(-half_ - 60, y, true) };
        for (var x = -half_ - 60 + step; x < half_ + 60; x += step * Next(.7f, 1.3f)) p.Add((x, y - Next(-amplitude, amplitude)));
        p.Add(new(half_ + 60, y, true));
        p.Add(new(half_ + 60, 1010, true));
        ink_.Fill(Curve.Closed([.. p]), Ink.Down(y - amplitude, MathF.Min(1000, y + 260), top, bottom));
    }

    private void Cloud(float x, float y, float s)
    {
        using var scope = At(x, y, 0, s);
        var cloud = Curve.Closed(new P(-150, 20, true), (-140, -16), (-96, -26), (-78, -66), (-20, -82), (24, -58), (54, -74), (98, -48), (112, -18), (150, -8), new P(166, 20, true), (0, 27));
        ink_.Fill(cloud, Ink.Down(-80, 30, cloud_, Tone.Mix(cloud_, cloud_shade_, .35f)));
        ink_.Edge(cloud, -10, -16, cloud_shade_.WithAlpha(170));
    }

    private void PaperLantern(float x, float y, float s, string color = "#F4713A")
    {
        var tone = Tone.Of(color);
        using var scope = At(x, y, 0, s);
        ink_.Glow(0, 30, 90, new SKColor(255, 200, 110, 130), SKBlendMode.Screen);
        var body = Curve.Closed((0, 0), (24, 6), (31, 30), (24, 55), (0, 61), (-24, 55), (-31, 30), (-24, 6));
        ink_.Fill(body, Ink.Down(0, 60, tone.Base, new(0xFFFFE29A), tone.Base));
        using (ink_.Within(body)) for (var i = 1; i < 6; i++) ink_.Cord(tone.Shade.WithAlpha(150), 1.6f, (-32, i * 10), (0, i * 10 + 4), (32, i * 10));
        ink_.Outline(body, tone.Line, 2.2f);
        Box(-13, -5, 13, 3, Tone.Dark.Shade);
        Box(-13, 58, 13, 65, Tone.Dark.Shade);
    }

    private void LanternString(float y, int count, float sag, float scale = 1)
    {
        // Two points more than lanterns: both ends lie 20 outside the picture and carry none. The
        // sine is 0 at the ends and 1 halfway, so the middle hangs lowest, by the whole of sag.
        var line = new P[count + 2];
        for (var i = 0; i < line.Length; i++)
        {
            var t = i / (count + 1f);
            line[i] = (-half_ - 20 + t * (half_ * 2 + 40), y + MathF.Sin(t * MathF.PI) * sag);
        }
        ink_.Cord(Tone.Dark.Shade, 3, line);
        for (var i = 1; i <= count; i++) PaperLantern(line[i].X, line[i].Y + 4, scale, i % 2 == 0 ? "#F4A03A" : "#E8553A");
    }

    private void Tree(float x, float y, float s, params string[] crown)
    {
        using var scope = At(x, y, 0, s);
        var bark = Tone.Of(time_ == TimeOfDay.DAY ? "#7A5344" : "#3E2A44");
        ink_.Cel(Curve.Closed(new P(-22, 0, true), (-16, -120), new P(-60, -250, true), (-4, -190), new P(30, -290, true), (18, -140), new P(26, 0, true)), bark, 7, 3);
        // clumps of blossom: dark ones first, light ones on the side of the sun
        for (var ring = 0; ring < crown.Length; ring++)
        {
            var tone = Hex(crown[ring]);
            for (var i = 0; i < 54; i++)
            {
                // The square root spreads the clumps evenly over the disc; without it they would
                // crowd at the centre. A draw of .25 lands at half the radius.
                var p = new P(0, 0).Reach(MathF.Sqrt(random_.NextSingle()) * (190 - ring * 34), Next(0, 360));
                P c = (p.X * 1.35f - ring * 22, p.Y * .86f - 300 - ring * 24);
                // Each further colour makes clumps 7 smaller: 20 to 44, then 13 to 37, then 6 to
                // 30. A fourth could bring the radius below zero, so a crown takes three colours
                // at most.
                ink_.Circle(c.X, c.Y, Next(20, 44) - ring * 7, tone);
            }
        }
    }

    private void House(float x, float y, float w, float h, SKColor wall, SKColor roof, bool lit)
    {
        Box(x - w / 2, y - h, x + w / 2, y, wall);
        ink_.Fill(Curve.Closed(new P(x - w * .64f, y - h + 8, true), new P(x - w * .4f, y - h * 1.02f), new P(x - w * .2f, y - h * 1.46f, true), new P(x + w * .2f, y - h * 1.46f, true), new P(x + w * .4f, y - h * 1.02f), new P(x + w * .64f, y - h + 8, true)), roof);
        ink_.Cord(Tone.Mix(roof, light_, .35f), 4, (x - w * .2f, y - h * 1.46f), (x + w * .2f, y - h * 1.46f));
        var glass = lit ? new SKColor(0xFFFFD880) : Tone.Mix(wall, SKColors.White, .4f);
        for (var i = 0; i < 3; i++)
        {
            // The windows begin at -.4, -.11 and .18 of the width and are .22 wide, so the last
            // ends at .4 and the row is centred.
            var left = x - w * .4f + i * w * .29f;
            Box(left, y - h * .74f, left + w * .22f, y - h * .2f, glass);
            ink_.Cord(roof, 2.4f, (left + w * .11f, y - h * .74f), (left + w * .11f, y - h * .2f));
            ink_.Cord(roof, 2.4f, (left, y - h * .47f), (left + w * .22f, y - h * .47f));
        }
        if (lit) ink_.Glow(x, y - h * .4f, w * .7f, new SKColor(255, 196, 100, 80), SKBlendMode.Screen);
    }
}
