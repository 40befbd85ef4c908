/*
 * Paints seasonal motifs straight onto the shared ink_, one method per motif, from brush strokes
 * and blossoms to a whale and a clock. Across the picture, positions are mostly fractions of
 * half_, with zero in the middle; heights are plain numbers that grow downwards. The methods set
 * no fields, but read the scene's width and colours and take scattered values from Next. Whatever
 * is drawn later covers what came before, so the order of statements is the layering. A placement
 * made by At or ink_.At lasts until its using ends, and nested ones count from the outer one. Carp
 * is a helper that CarpBanners places four times.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>What a season or a rare hour brings: flowers, weather, feasts and wonders.</summary>
public sealed partial class Scene
{
    private void Strokes()
    {
        // A positive bow starts the stroke below y and ends it above; a negative one mirrors that.
        // The swings shrink to .7 and .5 in between, so the spine waves instead of zigzagging
        // evenly.
        foreach (var (y, color, bow, wide) in new[] { (150f, "#F0B43C", 60f, 150f), (390f, "#D9486E", -90f, 190f), (650f, "#4BA8B8", 80f, 170f), (860f, "#6A4AA0", -40f, 130f) })
        {
            P[] spine = [(-half_ - 60, y + bow), (-half_ * .35f, y - bow * .7f), (half_ * .3f, y + bow * .5f), (half_ * .94f, y - bow)];
            for (var hair = -6; hair <= 6; hair++)     // each hair of the brush ends where it ran dry
            {
                // Thirteen hairs spread over the width: with wide 150 they lie 11.5 apart from -69
                // to 69, while each is 30 thick, so they overlap into one stroke.
                var off = hair * wide / 13;
                // Only the last point, index 3, is pulled back. The remainder keeps the sign of
                // hair, hence Abs: hair 1 gives 37 % 11 = 4 and ends 80 short, hair 0 runs to the
                // full length. Adding 6 before % 4 keeps the share of white between 0 and .27.
                ink_.Line(Tone.Mix(Hex(color), SKColors.White, (hair + 6) % 4 * .09f), wide / 5, .16f,
                    [.. spine.Select((p, i) => i == 3 ? p + (-MathF.Abs(hair * 37 % 11) * 20, off) : p + (0f, off))]);
            }
        }
    }

    private void Aurora()
    {
        foreach (var (y, color, alpha) in new[] { (120f, "#7CF0C0", 200), (230f, "#6AC8F0", 170), (60f, "#C890F4", 150) })
            for (var i = 0; i < 90; i++)
            {
                // Dividing by 89, not 90, puts the last strip exactly on the right edge.
                var t = i / 89f;
                // The height stays between 80 and 260, so a strip never turns over. Using y in
                // both sines gives each of the three curtains its own folds.
                float x = -half_ + t * half_ * 2, top = y + MathF.Sin(t * 7 + y) * 56, tall = 170 + 90 * MathF.Sin(t * 19 + y * .3f);
                // A strip is half_ / 35 wide but the next follows after about half_ / 44, so they
                // overlap and leave no gaps. Both ends use the same hue at alpha 0, which lets the
                // light fade without a hard edge.
                Box(x - half_ / 70, top - 20, x + half_ / 70, top + tall, Hex(color).WithAlpha(0), Hex(color).WithAlpha((byte)alpha), Hex(color).WithAlpha(0));
            }
    }

    private void Moonbow()
    {
        for (var i = 0; i < 6; i++)
        {
            using var arc = new SKPath();
            // The radius shrinks by 17, the same as the width of the cord, so the bands touch at
            // their feet. Change both together.
            var r = MathF.Min(half_ * 1.06f, 520) - i * 17;     // it stands on the ground, behind whatever grows there
            // Angles run clockwise from the right, so 180 plus 180 is the upper half. The ellipse
            // is 1.6 times as tall as wide and centred on 900, which sets both feet at that
            // height.
            arc.AddArc(new SKRect(-r, 900 - r * 1.6f, r, 900 + r * 1.6f), 180, 180);
            ink_.Cord(arc, Hex(i switch { 0 => "#F4A0B8", 1 => "#F8CC98", 2 => "#F4F0A8", 3 => "#A8ECB8", 4 => "#98CCF8", _ => "#C4A8F4" }).WithAlpha(170), 17);
        }
    }

    private void Wisteria()
    {
        ink_.Cord(Shadowed("#7A5A4C"), 26, (-half_ - 20, 34), (-half_ * .3f, 10), (half_ * .4f, 30), (half_ + 20, 4));
        for (var i = 0; i < 11; i++)
        {
            // The clusters hang longer towards the sides and leave the middle open: i = 5 sits at
            // x = 0 with 130 + 25 + 0 = 155, i = 0 at the left edge with 130 + 0 + 230 = 360.
            float x = -half_ + i * half_ / 5, length = 130 + i * 83 % 130 + MathF.Abs(i - 5) * 46;
            for (var k = 0; k < 15; k++)
            {
                var t = k / 14f;
                // The cluster narrows to 5 at its tip, and i shifts the sway so that neighbours
                // don't swing alike.
                float w = half_ * .085f * (1 - t) + 5, sway = MathF.Sin(t * 3 + i) * 10;
                // side * side * 7 lowers both outer petals and leaves the middle one. Petals
                // shrink from 13 to 7 as t grows. The colour index can be -1 at the first petal,
                // and & 3 turns that into 3.
                for (var side = -1; side <= 1; side++)
                    using (At(x + side * w + sway, 26 + t * length + side * side * 7, side * 24))
                        ink_.Fill(Curve.Closed((0, -13 + t * 6), (13 - t * 6, 2), (0, 15 - t * 6), (-13 + t * 6, 2)), Hex(((k * 2 + side + i) & 3) switch { 0 => "#F4E8FF", 1 => "#A87CDC", 2 => "#7E58C0", _ => "#CDA8F0" }));
            }
            // Leaves come after the blossoms of their cluster and so lie on top, at every second
            // one.
            if (i % 2 == 0) using (At(x + 20, 30, 50)) ink_.Cel(Curve.Closed(new P(0, 0, true), (14, 40), new P(0, 96, true), (-14, 40)), Tone.Of(Shadowed("#86B85C")), 4, 2);
        }
    }

    private void Hydrangeas()
    {
        for (var i = 0; i < 13; i++)
        {
            // The three bushes at either end stand 120 higher than the seven in the middle, which
            // frames the scene and keeps its centre low.
            float x = -half_ * 1.05f + i * half_ * .175f, y = 800 + i * 67 % 120 - (MathF.Abs(i - 6) > 3 ? 120 : 0), r = 66 + i * 31 % 22;
            // The leaves reach to 1.5 r and are drawn first, so their tips show from behind the
            // ball of flowers.
            for (var k = 0; k < 4; k++) using (At(x, y, k * 90 + 40)) ink_.Cel(Curve.Closed(new P(0, r * .6f, true), (r * .5f, r), new P(0, r * 1.5f, true), (-r * .5f, r)), Tone.Of(Shadowed("#5EA45C")), 6, 2.4f);
            for (var k = 0; k < 30; k++)
            {
                // Turning by 137.5 degrees, the golden angle, keeps florets from lining up in
                // rows. The square root spaces them evenly by area; with k / 30f alone they would
                // crowd in the centre.
                var p = new P(x, y).Reach(r * MathF.Sqrt(k / 30f), k * 137.5f);
                using var flower = At(p.X, p.Y, k * 40, .95f);
                ink_.Fill(Curve.Closed(new P(0, -5), (7, -16), (16, -7), new P(5, 0), (16, 7), (7, 16), new P(0, 5), (-7, 16), (-16, 7), new P(-5, 0), (-16, -7), (-7, -16)), Tone.Mix(Hex((i % 3) switch { 0 => "#7C9CF0", 1 => "#B48CE8", _ => "#F0A0CC" }), SKColors.White, k % 4 * .14f));
                ink_.Circle(0, 0, 3, SKColors.White);
            }
        }
    }

    private void Sunflowers()
    {
        for (var i = 0; i < 10; i++)
        {
            // The first five stand on the left, the rest on the right, from .5 to 1.02 of half_,
            // so the middle stays free. Within each side they step outwards and down.
            float x = (i < 5 ? -1 : 1) * half_ * (.5f + i % 5 * .13f), y = 540 + i % 5 * 83 + i * 41 % 60;
            // The stem starts at the centre of the head, which is painted later and hides the
            // join.
            ink_.Cord(Hex("#5E9A48"), 12, (x, y), (x + 8, 1000));
            using (At(x + 22, y + 110, 40)) ink_.Cel(Curve.Closed(new P(0, 0, true), (40, -26), new P(92, -4, true), (44, 26)), Tone.Of("#74B455"), 6, 2.4f);
            using var head = At(x, y, i * 13, 1 + i % 3 * .18f);
            // The back ring comes first, with tips at 84. The front ring has tips at 70 and is
            // turned by 11 degrees, about half of the 22.5 between petals, so it fills the gaps.
            for (var ring = 0; ring < 2; ring++)
                for (var k = 0; k < 16; k++)
                    using (ink_.At(0, 0, k * 22.5f + ring * 11)) ink_.Cel(Curve.Closed(new P(0, -28, true), (13, -52), new P(0, -84 + ring * 14, true), (-13, -52)), Tone.Of(ring == 0 ? "#F2A62C" : "#FFD048"), 3, 1.8f);
            ink_.Circle(0, 0, 34, Hex("#6A3E28"));
            // The same spiral as in the hydrangeas. The outermost seed lies at about 29.6, and
            // with its radius of 3 it stays inside the disc of 34.
            for (var k = 0; k < 40; k++) { var p = new P(0, 0).Reach(30 * MathF.Sqrt(k / 40f), k * 137.5f); ink_.Circle(p.X, p.Y, 3, Hex(k % 2 == 0 ? "#A8683A" : "#4A2A20")); }
        }
    }

    private void Camellias()
    {
        foreach (var side in stackalloc[] { -1, 1 })
            for (var i = 0; i < 9; i++)
            {
                // The product is reduced first and only then divided: i = 1 gives 29 / 100 and x =
                // .73 of half_. Flowers thus scatter between .66 and 1.02 of half_, down both
                // borders.
                float x = side * half_ * (1.02f - i * 29 % 40 / 100f), y = 90 + i * 108;
                // side also turns the leaves the other way, so the two borders mirror each other
                // in part; the i * 20 is not mirrored.
                for (var k = 0; k < 3; k++) using (At(x, y, side * (60 + k * 80) + i * 20)) ink_.Cel(Curve.Closed(new P(0, 20, true), (36, 64), new P(0, 122, true), (-36, 64)), Tone.Of(Shadowed("#3E8A64")), 8, 2.6f);
                using var flower = At(x, y, i * 25, 1.05f);
                for (var k = 0; k < 6; k++) using (ink_.At(0, 0, k * 60)) ink_.Cel(Curve.Closed((0, 6), (30, -16), (20, -54), (0, -46), (-20, -54), (-30, -16)), Tone.Of("#E03C50"), 6, 2.4f);
                for (var k = 0; k < 9; k++) { var p = new P(0, 0).Reach(15, k * 40); ink_.Cord(Hex("#FFF2C8"), 4, (0, 0), p); ink_.Circle(p.X, p.Y, 4, Hex("#FFC83C")); }
            }
    }

    private void GoldenRice()
    {
        for (var row = 0; row < 5; row++)
        {
            // Rows go from the far one at 600 to the near one at 952, and each ridge covers the
            // feet of the stalks behind it.
            var y = 600 + row * 88f;
            // The haze of middle_ falls from .36 to 0, so the nearest row has the pure gold.
            Ridge(y, 14, 150, Tone.Mix(Hex("#F8D468"), middle_, .36f - row * .09f), Hex("#D08C34"));
            for (var i = 0; i < 34; i++)
            {
                // s grows from .55 to 1.35 with the row and scales every length of a stalk, bend
                // included, so near rice is larger but keeps its shape.
                float x = Next(-half_, half_), s = .55f + row * .2f, bend = Next(24, 60) * s;
                P root = (x, y + 60 * s), tip = (x + bend, y - 46 * s);
                ink_.Line(Hex("#C48A34"), 4 * s, .1f, root, (x + bend * .3f, y - 30 * s), tip);
                // k * k makes the ear droop faster towards its end: the sixth grain is 30 s to the
                // side and 50 s below the tip.
                for (var k = 0; k < 6; k++) using (At(tip.X + k * 6 * s, tip.Y + k * k * 2 * s, 60 + k * 8, s)) ink_.Oval(0, 0, 11, 5.4f, Hex(k % 2 == 0 ? "#FFE68C" : "#F0B848"));
            }
        }
    }

    private void Pampas()
    {
        for (var i = 0; i < 30; i++)
        {
            // Grass on the left leans left, but only .6 as far as the grass on the right leans
            // right.
            float x = Next(-half_, half_), y = Next(640, 820), lean = Next(30, 130) * (x < 0 ? -.6f : 1);
            P root = (x, 1010), neck = (x + lean * .4f, y + 60), tip = (x + lean, y - 60);
            ink_.Line(Shadowed("#B09A5E"), 6, .1f, root, neck, tip);
            for (var k = 0; k < 13; k++)
            {
                // Strands go from neck to tip, so upper ones fall over lower ones. The fixed 12
                // and 20 in their offsets are added to the lean, so the plumes of both sides are
                // not mirror images.
                var from = P.Mix(neck, tip, k / 12f);
                ink_.Line(Tone.Mix(Hex("#FFF2D8"), cloud_, k % 3 * .2f), 8, .3f, from, from + (lean * .16f + 12, 10), from + (lean * .26f + 20, 46));
            }
        }
    }

    private void Bamboo()
    {
        foreach (var (at, wide) in new[] { (-.96f, 40f), (-.74f, 30f), (-.5f, 18f), (.56f, 20f), (.78f, 34f), (1f, 44f) })
        {
            var tone = Tone.Of(Shadowed("#7CB458"));
            // Each segment is 126 tall but the next begins after 132, and the 6 left open read as
            // the joint. Eight of them run from -40 to 1010, past both ends of the picture. The
            // sides narrow from .5 to .43 of the width halfway.
            for (var k = 0; k < 8; k++)
                ink_.Cel(Curve.Closed(new P(at * half_ - wide / 2, k * 132 - 40, true), new P(at * half_ + wide / 2, k * 132 - 40, true), (at * half_ + wide * .43f, k * 132 + 26), new P(at * half_ + wide / 2, k * 132 + 86, true), new P(at * half_ - wide / 2, k * 132 + 86, true), (at * half_ - wide * .43f, k * 132 + 26)), tone, wide * .3f, 2.4f);
            // Sprigs alternate between right and left by the sign of the 60 degrees, and k * 17 %
            // 40 keeps the angles from repeating.
            for (var k = 0; k < 10; k++)
                using (At(at * half_, 60 + k * 97, (k % 2 == 0 ? 60 : -60) + k * 17 % 40))
                    for (var leaf = -1; leaf <= 1; leaf++) using (ink_.At(0, 0, leaf * 26)) ink_.Fill(Curve.Closed(new P(0, 16, true), (9, 52), new P(0, 112, true), (-9, 52)), Shadowed(leaf == 0 ? "#9CD06A" : "#6CA850"));
        }
    }

    /// <summary>Strips of paper on threads.</summary>
    private void Wishes()
    {
        for (var i = 0; i < 15; i++)
        {
            // Strip 7 would hang at x = 0; leaving out 5 to 9 clears two sevenths of half_ on both
            // sides of it.
            if (i is > 4 and < 10) continue;
            float x = -half_ + i * half_ / 7, y = 110 + i * 149 % 470;
            ink_.Cord(light_, 2.4f, (x, y - 90), (x, y));
            // The strip's own zero is its top edge, so it turns by -13 to 12 degrees about the end
            // of its thread and stays attached.
            using var strip = At(x, y, i * 37 % 26 - 13, 1.15f);
            ink_.Cel(Curve.Closed(new P(-21, 0, true), new P(21, 0, true), new P(21, 136, true), new P(-21, 136, true)), Tone.Of((i % 5) switch { 0 => "#F4788C", 1 => "#FFE08A", 2 => "#8CC8F0", 3 => "#C8A0F0", _ => "#9CE0A8" }), 6, 2.4f);
            ink_.Line(Tone.Dark.Base, 7, .4f, (2, 20), (-4, 52), (4, 80), (-2, 118));
        }
    }

    private void RiverLamps()
    {
        Box(-half_, 640, half_, 1000, Tone.Mix(middle_, Tone.Dark.Base, .2f), Tone.Mix(high_, Tone.Dark.Shade, .35f));
        for (var i = 0; i < 34; i++)
        {
            // The power above 1 packs more lamps into the distance: the middle of the row has d of
            // about .4, not .5. Because d only grows, near lamps are painted over far ones, and
            // size follows it from .35 to 1.6.
            var d = MathF.Pow(i / 33f, 1.3f);
            using var lamp = At(Next(-half_, half_), 656 + d * 300 + Next(-14, 14), Next(-5, 5), .35f + d * 1.25f);
            // Four ripples of reflected light, each 13 lower, narrower by 8 and weaker by 36.
            // Alpha ends at 62, so the cast to byte cannot wrap.
            for (var k = 0; k < 4; k++) ink_.Line(Hex("#FFC878").WithAlpha((byte)(170 - k * 36)), 9, (-34 + k * 4, 24 + k * 13), (0, 22 + k * 13), (34 - k * 4, 24 + k * 13));
            ink_.Glow(0, -20, 110, Hex("#FFB050").WithAlpha(170), SKBlendMode.Screen);
            Poly(Shadowed("#7A4A3C"), (-38, 10), (38, 10), (30, 22), (-30, 22));
            var paper = Curve.Closed((-24, 9), (-34, -22), (-22, -56), (22, -56), (34, -22), (24, 9));
            ink_.Fill(paper, Ink.Down(-56, 9, Hex("#FF9A50"), Hex("#FFF8D8"), Hex("#FFC868")));
            ink_.Line(Hex("#E07840"), 3, (-10, -55), (-14, -22), (-10, 8));
            ink_.Line(Hex("#E07840"), 3, (10, -55), (14, -22), (10, 8));
            // The first glow lies behind boat and paper, this one over them, so that the lamp
            // seems lit from inside. Screen can only brighten.
            ink_.Glow(0, -20, 74, Hex("#FFD890").WithAlpha(210), SKBlendMode.Screen);
        }
    }

    private void SkyLanterns()
    {
        for (var i = 0; i < 44; i++)
        {
            var d = i / 43f;
            // The remainders scatter the lanterns the same way each time: i = 1 gives 73 / 50 - 1
            // = .46 across and 60 + 71 * 7.6 = 599.6 down. x stays from -1 to .98.
            float x = i * 173 % 100 / 50f - 1, y = 60 + i * 271 % 100 * 7.6f;
            // From i = 26 on the lanterns are near and large, and those would cover the middle;
            // small far ones may stay there.
            if (d > .6f && MathF.Abs(x) < .5f) continue;
            using var lantern = At(x * half_ * 1.04f, y, i * 31 % 16 - 8, .22f + d * d * .95f);
            ink_.Glow(0, 10, 150, Hex("#FFAE4A").WithAlpha(160), SKBlendMode.Screen);
            var body = Curve.Closed((0, -64), (44, -52), (52, 0), new P(36, 62, true), (0, 70), new P(-36, 62, true), (-52, 0), (-44, -52));
            ink_.Fill(body, Ink.Down(-60, 66, Hex("#E8733A"), Hex("#FFB85A"), Hex("#FFF4C4")));
            ink_.Line(Hex("#C8542E"), 4, (-20, -56), (-26, 0), (-18, 62));
            ink_.Line(Hex("#C8542E"), 4, (20, -56), (26, 0), (18, 62));
            ink_.Oval(0, 60, 15, 8, SKColors.White);
        }
    }

    private void HotSpring()
    {
        Box(-half_, 610, half_, 1000, Hex("#B8E0E8"), Hex("#6CA8C0"), Hex("#4A7CA0"));
        // Seven stones a side, and with i % 7 they move inwards, down and from 1.25 to .77 in
        // size, which curves the rim around the water.
        for (var i = 0; i < 14; i++)
            using (At((i < 7 ? -1 : 1) * half_ * (1.04f - i % 7 * .1f), 560 + i % 7 * 62, i * 7, 1.25f - i % 7 * .08f))
                ink_.Cel(Curve.Closed((-70, 20), (-52, -36), (0, -58), (54, -30), (72, 22), (0, 36)), Tone.Of(Shadowed(i % 2 == 0 ? "#9C98A8" : "#7C7A90")), 12, 3);
        // Steam comes last so that it veils the stones as well as the water.
        for (var i = 0; i < 26; i++) ink_.Glow(Next(-half_, half_), Next(200, 760), Next(90, 210), SKColors.White.WithAlpha(84), SKBlendMode.Screen, 1.2f);
    }

    private void GreatDrum()
    {
        using (At(half_ * .1f, 430, 0, 1.16f))
        {
            ink_.Cel(Curve.Closed((0, -340), (240, -240), (340, 0), (240, 240), (0, 340), (-240, 240), (-340, 0), (-240, -240)), Tone.Of("#A83A2E"), 26, 6);
            // The studs sit at 312, midway between the skin's edge at 284 and the drum's outline
            // at about 340. The light disc is shifted up and left, so a darker rim remains below.
            for (var i = 0; i < 28; i++) { var p = new P(0, 0).Reach(312, i * 360f / 28); ink_.Circle(p.X, p.Y, 15, Tone.Gold.Line); ink_.Circle(p.X - 1, p.Y - 2, 11, Tone.Gold.Light); }
            ink_.Circle(0, 0, 284, Hex("#8C5A3C"));
            ink_.Circle(0, 0, 276, Hex("#FFF0D0"));
            for (var i = 0; i < 3; i++)     // three commas that chase each other
                using (ink_.At(0, 0, i * 120)) ink_.Fill(Curve.Closed((0, -20), (60, -60), (70, -140), (10, -196), (-70, -176), new P(-150, -60, true), (-70, -100), (-20, -80)), Hex("#3A2E5A"));
        }
    }

    private void Umbrellas()
    {
        foreach (var (x, y, s, turn, color) in new[] { (-.72f, 150f, 1.1f, -12f, "#E0503C"), (.74f, 120f, 1.2f, 9f, "#2F9A8C"), (0f, 40f, .9f, 0f, "#F0B43C"), (-.98f, 470f, .9f, 14f, "#7A58B0"), (.98f, 450f, 1f, -16f, "#F08CA8") })
            using (At(x * half_, y, turn, s))
                for (var i = 0; i < 14; i++)
                {
                    // The middle of the hem lies at 139, where a straight line between two ribs
                    // 150 long would pass at about 146, so the cloth is drawn in between the ribs.
                    P a = new P(0, 0).Reach(150, i * 360f / 14), b = new P(0, 0).Reach(150, (i + 1) * 360f / 14), middle = new P(0, 0).Reach(139, (i + .5f) * 360f / 14);
                    // Every second panel is lighter. The count of 14 is even, so the last and the
                    // first also differ.
                    ink_.Cel(Curve.Closed(new P(0, 0, true), a.Sharp, middle, b.Sharp), Tone.Of(Tone.Mix(Hex(color), SKColors.White, i % 2 * .2f)), 5, 2.4f);
                    ink_.Cord(SKColors.White.WithAlpha(170), 7, new P(0, 0).Reach(92, i * 360f / 14), new P(0, 0).Reach(92, (i + 1) * 360f / 14));
                    // The knob belongs on top of all panels, so it waits for the last one while
                    // the umbrella's placement still holds.
                    if (i == 13) { ink_.Circle(0, 0, 19, Tone.Dark.Base); ink_.Circle(-3, -3, 10, Tone.Gold.Base); }
                }
    }

    private void RainDolls()
    {
        for (var i = 0; i < 9; i++)
        {
            // Doll 4 would hang at x = 0, in the middle of the picture.
            if (i is 4) continue;
            float x = -half_ * .96f + i * half_ * .24f, y = 90 + i * 97 % 150 + MathF.Abs(i - 4) * 34;
            ink_.Cord(Hex("#D8352A"), 4, (x, 0), (x, y));
            // The head is centred 34 below the end of the string and reaches about 39 up, so it
            // covers the knot.
            using var doll = At(x, y + 34, i * 47 % 24 - 12, 1.3f);
            ink_.Cel(Curve.Closed(new P(-8, 20, true), new P(8, 20, true), (30, 66), new P(44, 92, true), (14, 84), (-14, 94), new P(-44, 88, true), (-30, 60)), Tone.Paper, 6, 2.4f);
            // The head overlaps the top of the body, and the red cord drawn next hides the seam.
            ink_.Cel(Curve.Closed((0, -30), (27, -14), (26, 14), (0, 27), (-26, 14), (-27, -14)), Tone.Paper, 6, 2.4f);
            ink_.Cord(Hex("#D8352A"), 5, (-13, 24), (0, 28), (13, 24));
            foreach (var side in stackalloc[] { -1, 1 }) { ink_.Oval(side * 10, 0, 3, 4.6f, Tone.Dark.Base); ink_.Oval(side * 17, 9, 4.6f, 3, Hex("#F8A8A8")); }
            ink_.Line(Tone.Dark.Base, 3, (-6, 9), (0, 13), (6, 9));
        }
    }

    private void CarpBanners()
    {
        foreach (var (x, y, s, color) in new[] { (-1f, 130f, 1.25f, "#3E4668"), (.1f, 60f, .8f, "#F08C3C"), (-1.06f, 420f, 1.1f, "#D83E4A"), (.36f, 560f, 1.15f, "#2FA0A8") })
            using (At(x * half_, y, -7, s)) Carp(Tone.Of(color));
    }

    private void Carp(Tone tone)
    {
        var body = Curve.Closed(new P(0, -54, true), (120, -76), (270, -40), new P(372, -74, true), (352, 0), new P(380, 70, true), (270, 46), (120, 68), new P(0, 54, true));
        ink_.Cel(body, tone, 16, 4);
        // The same outline limits the scales, whose rows would otherwise stick out at back and
        // belly.
        using (ink_.Within(body))
            for (var row = 0; row < 7; row++)
                for (var i = -2; i <= 2; i++)
                {
                    using var scale = new SKPath();
                    // Odd rows are shifted by 15, about half of the 31 between scales, so they
                    // interlock like tiles.
                    float x = 122 + row * 32, y = i * 31 + row % 2 * 15;
                    // From 90 over 180 degrees goes from the bottom by the left to the top: the
                    // round side faces the head.
                    scale.AddArc(new SKRect(x - 20, y - 20, x + 20, y + 20), 90, 180);
                    // + binds tighter than &, so this tests whether row + i is even, also for
                    // negative i.
                    ink_.Fill(scale, (row + i & 1) == 0 ? tone.Light : tone.Base);
                    ink_.Cord(scale, tone.Deep, 3);
                }
        ink_.Oval(2, 0, 13, 54, Tone.Paper.Base);
        ink_.Circle(58, -16, 25, SKColors.White);
        ink_.Circle(60, -16, 14, Tone.Dark.Shade);
        ink_.Circle(55, -21, 5, SKColors.White);
    }

    private void GreatWaves()
    {
        // The small wave on the right is painted first and the large one over it. The outline
        // curls to the right, so the one with x > 0 is flipped and both crests lean towards the
        // middle.
        foreach (var (x, y, s, color) in new[] { (.86f, 560f, .95f, "#5AAAD4"), (-.78f, 520f, 1.36f, "#2E78B4") })
            using (At(x * half_, y, 0, s))
            using (ink_.At(0, 0, 0, x > 0 ? -1 : 1, 1))
            {
                var wave = Curve.Closed(new P(-320, 360, true), (-260, 60), (-190, -190), (-30, -350), (150, -360), new P(262, -236, true), (176, -270), (92, -214), (72, -92), (150, 60), (300, 170), new P(460, 360, true));
                ink_.Fill(wave, Ink.Down(-360, 360, Tone.Mix(Hex(color), SKColors.White, .3f), Hex(color), Tone.Mix(Hex(color), Hex("#142C6A"), .55f)));
                using (ink_.Within(wave))
                    for (var k = 0; k < 7; k++) ink_.Line(SKColors.White.WithAlpha(170), 14 - k, .5f, (-250 + k * 62, 340), (-190 + k * 46, 0), (-70 + k * 26, -230 + k * 14), (90 + k * 10, -300 + k * 22));
                // Drawn after the clip has ended; inside it the outer half of the line would be
                // cut away.
                ink_.Outline(wave, Hex("#1E3C78"), 6);
                // foam reaches out like fingers
                for (var k = 0; k < 15; k++)
                {
                    var t = k / 14f;
                    // The crest is taken as two straight pieces that meet at (150, -368). t = .25
                    // is halfway up the first, t = .75 halfway down the second, and t = .5 gives
                    // the meeting point.
                    var at = t < .5f ? P.Mix((-60, -350), (150, -368), t * 2) : P.Mix((150, -368), (266, -232), t * 2 - 1);
                    using (ink_.At(at.X, at.Y, t * 40, .8f + k % 4 * .14f)) ink_.Cel(Curve.Closed((-30, 4), (-18, -28), (14, -32), (38, -6), new P(56, 36, true), (22, 20), new P(20, 46, true), (-6, 22)), new Tone(SKColors.White, Hex("#C4DCF0"), Hex("#A0C0E0"), SKColors.White, Hex("#4A74A8")), 6, 2.6f);
                }
            }
        for (var i = 0; i < 46; i++) ink_.Circle(Next(-half_, half_), Next(120, 620), Next(2, 9), SKColors.White.WithAlpha(220));
    }

    private void CloudWhale()
    {
        // Beyond a half_ of 500 the whale moves to the right; in a narrow scene it stays near the
        // middle. Size follows the width until 1.2, reached at 564.
        using var scope = At(half_ > 500 ? 400 : 10, half_ > 500 ? 250 : 196, -8, MathF.Min(half_ / 470, 1.2f));
        ink_.Glow(0, 0, 470, SKColors.White.WithAlpha(120), SKBlendMode.Screen);
        // The tail comes before the body, which covers its root.
        var tail = Curve.Closed(new P(250, 10, true), (330, -60), (350, -150), new P(300, -226, true), (372, -196), (404, -150), (440, -200), new P(512, -214, true), (452, -130), (404, -50), (330, 60));
        ink_.Fill(tail, Ink.Down(-220, 60, Hex("#CFE6FA"), Hex("#7CA8DC")));
        ink_.Outline(tail, Hex("#5A84C0"), 5);
        var body = Curve.Closed((-360, 30), (-330, -90), (-190, -160), (0, -160), (190, -90), new P(340, -40, true), (260, 60), (90, 130), (-120, 150), (-300, 110));
        ink_.Fill(body, Ink.Down(-160, 150, Hex("#E8F4FF"), Hex("#8CB8E8"), Hex("#6C98D4")));
        using (ink_.Within(body))
        {
            // The belly is drawn larger than the body on purpose, as the clip trims it to the
            // outline.
            ink_.Fill(Curve.Closed(new P(-380, 40, true), (-200, 64), (20, 60), new P(240, 40, true), (120, 190), (-200, 200), (-380, 150)), SKColors.White.WithAlpha(230));
            for (var i = 0; i < 9; i++) ink_.Line(Hex("#9CBCE4"), 6, .3f, (-350 + i * 6, 62 + i * 9), (-180, 82 + i * 10), (40 - i * 6, 74 + i * 9));
            for (var i = 0; i < 30; i++) ink_.Circle(Next(-300, 260), Next(-150, 20), Next(2, 7), SKColors.White.WithAlpha(190));
        }
        ink_.Outline(body, Hex("#5A84C0"), 6);
        ink_.Circle(-246, 14, 14, Hex("#2E4478"));
        ink_.Circle(-250, 9, 5, SKColors.White);
        ink_.Cel(Curve.Closed(new P(-120, 96, true), (-60, 150), new P(20, 250, true), (-70, 230), (-140, 160)), Tone.Of("#7CA8DC"), 10, 4);
        // Seven jets from one point: the middle one rises to -262, the outer ones bend 132 aside
        // and end at -181.
        for (var i = -3; i <= 3; i++) ink_.Line(SKColors.White, 18, .5f, (-150, -160), (-150 + i * 14, -230), (-150 + i * 44, -262 + i * i * 9));
    }

    private void GreatClock()
    {
        using var scope = At(0, 370);
        ink_.Circle(0, 0, 338, Tone.Gold.Line);
        ink_.Circle(0, 0, 330, Tone.Gold.Base);
        ink_.Circle(0, 0, 300, Tone.Gold.Shade);
        using (var face = new SKPath())
        {
            face.AddCircle(0, 0, 294);
            ink_.Fill(face, SKShader.CreateRadialGradient(new(0, 0), 294, [Hex("#FFF8E0"), Hex("#F8DFA8"), Hex("#C88C78")], [0, .7f, 1], SKShaderTileMode.Clamp));
        }
        for (var i = 0; i < 12; i++)
            using (ink_.At(0, 0, i * 30))
            {
                ink_.Fill(Curve.Closed(new P(-9, -282, true), new P(9, -282, true), new P(5, -226, true), new P(-5, -226, true)), Tone.Dark.Base);
                // Turning back by i * 30 keeps the mark upright wherever it stands on the dial.
                // Hours 0, 3, 6 and 9 get a sparkle, the others a dot.
                using (ink_.At(0, -196, -i * 30, .8f)) if (i % 3 == 0) Ornament.Sparkle(ink_, Hex("#C0425A"), 34); else ink_.Circle(0, 0, 8, Tone.Gold.Deep);
            }
        // one minute before the hour that never struck
        using (ink_.At(0, 0, -6)) ink_.Cel(Curve.Closed(new P(0, -262, true), (15, -70), new P(0, 40, true), (-15, -70)), Tone.Dark, 4, 2);
        // Both hands point up at zero and turn about the centre, with a tail of 40 behind it; the
        // two discs that follow cover the crossing.
        using (ink_.At(0, 0, -1)) ink_.Cel(Curve.Closed(new P(0, -180, true), (22, -60), new P(0, 40, true), (-22, -60)), Tone.Of("#C0425A"), 5, 2.4f);
        ink_.Circle(0, 0, 17, Tone.Gold.Line);
        ink_.Circle(0, 0, 12, Tone.Gold.Light);
        // Still inside the clock's placement, so these centres count from the middle of the dial,
        // and the gears overlap its rim.
        foreach (var (x, y, r, teeth) in new[] { (-330f, 300f, 150f, 14), (330f, 330f, 190f, 18), (350f, -250f, 110f, 11) })
            using (ink_.At(x, y))
            {
                // Each tooth straddles the rim, and the disc drawn next hides its inner half, so
                // 20 remain outside.
                for (var i = 0; i < teeth; i++) using (ink_.At(0, 0, i * 360f / teeth)) Box(-13, -r - 20, 13, -r + 20, Tone.Gold.Shade);
                ink_.Circle(0, 0, r, Tone.Gold.Shade);
                ink_.Circle(0, 0, r * .86f, Tone.Gold.Base);
                ink_.Circle(0, 0, r * .56f, Tone.Gold.Deep);
                // The opening is painted, not cut: a colour mostly of high_ stands for the sky.
                // The spokes reach .6 r, beyond its edge at .48, and so join the ring.
                ink_.Circle(0, 0, r * .48f, Tone.Mix(high_, Tone.Gold.Shade, .3f));
                for (var i = 0; i < 5; i++) ink_.Cord(Tone.Gold.Base, r * .13f, (0, 0), new P(0, 0).Reach(r * .6f, i * 72));
                ink_.Circle(0, 0, r * .16f, Tone.Gold.Light);
            }
    }
}
