/*
 * Paints what look_ lists as worn on a head, in the head's own coordinates, where x is 0 in the
 * middle and y grows downwards. BackOrnaments, FrontOrnaments and FaceExtras are three painting
 * passes that test look_ for text tags and draw through the shared ink_. Several tags work in two
 * passes: "twin tails", "ponytail", "bun", "two buns" and "hood" paint their mass in
 * BackOrnaments, and their ties or outer shell in FrontOrnaments. Later drawing covers earlier
 * drawing, so the order of the tests is the order of the layers. Bow, Band, Braid and Hood are
 * pieces that the front pass puts together.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>What a person wears on the head and face, and hair that is tied.</summary>
public sealed partial class Head
{
    /// <summary>
    /// Looked up from look_ again at each read, so it follows a change of look_ without a cache to
    /// refresh.
    /// </summary>
    private Tone Accent => Tone.Of(look_.accent_color);
    private Tone Main => Tone.Of(look_.main_color);

    /// <summary>Tied hair, that hangs before or beside the rest.</summary>
    private void BackStrands(float bottom, params ReadOnlySpan<Strand> all)
    {
        // Only the part of the limit below y 70 grows with Length. With bottom 460, Length 0 gives
        // 70, Length .5 gives 265 and Length 1 gives 460. FrontOrnaments uses this method too, for
        // the low tail.
        foreach (var s in all) Draw(s, -120, 70 + (bottom - 70) * Length);
    }

    /// <summary>
    /// The tags tested here must keep the same spelling in FrontOrnaments, or the hair loses its
    /// bow, flower or comb. The hood comes first so that tails, buns and ears are painted over its
    /// inside.
    /// </summary>
    private void BackOrnaments()
    {
        if (look_.Has("hood"))
        {
            // Only points with x of 0 or more are listed, from the middle of the top to the middle
            // of the bottom. The top stands at -178, 6 below the top of the shell in Hood, so the
            // shell's edge lies outside this lining.
            var hood = Curve.Twin((0, -178), (80, -158), (128, -80), (134, 10), (120, 110), (70, 160), (0, 168));
            ink_.Fill(hood, Main.Deep);
            ink_.Outline(hood, Main.Line, 3.4f);
        }
        if (look_.Has("twin tails"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                // Mirrors a strand by changing the sign of x: (84, -76) becomes (-84, -76) on the
                // left. The new points are built from X and Y alone, so a third argument given to
                // P would be lost here.
                Strand T(float w, params P[] p) => S(w, [.. p.Select(q => new P(q.X * side, q.Y))]);
                BackStrands(460, T(70, (84, -76), (156, -104), (214, -20), (206, 130), (244, 270)), T(84, (86, -70), (150, -60), (188, 60), (168, 230), (206, 400)), T(72, (84, -64), (134, -30), (152, 90), (130, 240), (146, 372)));
            }
        // The tail is not mirrored: its roots lie near x 20 and it swings out to positive x.
        // FrontOrnaments later sets a bow at (52, -142), near these roots.
        if (look_.Has("ponytail"))
            BackStrands(560, S(80, (20, -130), (110, -186), (190, -90), (196, 100), (246, 260)), S(92, (24, -120), (120, -150), (172, 0), (160, 240), (204, 470)), S(76, (20, -110), (104, -100), (134, 60), (118, 260), (124, 420)));
        if (look_.Has("bun"))
        {
            var bun = Curve.Closed((6, -214), (60, -202), (78, -164), (54, -126), (0, -118), (-48, -130), (-66, -166), (-42, -204));
            // The paint runs over the bun's own height, from its top at -214 to a little below its
            // lowest point at -118. Move both numbers if the bun moves.
            ink_.Fill(bun, HairPaint(-214, -100));
            ink_.Edge(bun, -9, -8, hair_.Shade);
            ink_.Line(hair_.Light, 7, (-44, -178), (-20, -198), (14, -200));
            // The three strands are nested arcs. The first goes from (-50, -140) over (-10, -190)
            // to (56, -172), the last from (-22, -148) over (6, -166) to (48, -142), so they close
            // in towards the middle.
            for (var i = 0; i < 3; i++) ink_.Line(hair_.Deep, 3, (-50 + i * 14, -140 - i * 4), (-10 + i * 8, -190 + i * 12), (56 - i * 4, -172 + i * 15));
            ink_.Outline(bun, hair_.Line, 3.4f);
        }
        if (look_.Has("two buns"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                // Place and tilt are mirrored but the shape is not, so the light stroke stays on
                // the left of both buns. The scope ends with each turn of the loop, which keeps
                // the left bun's shift from adding to the right one's.
                using var scope = ink_.At(side * 88, -128, side * 18);
                var bun = Curve.Closed((0, -48), (38, -36), (48, 2), (30, 38), (-12, 42), (-44, 18), (-42, -26));
                ink_.Fill(bun, HairPaint(-48, 60));
                ink_.Edge(bun, -8, -7, hair_.Shade);
                ink_.Line(hair_.Light, 7, (-28, -16), (-14, -32), (8, -36));
                ink_.Line(hair_.Deep, 3, (-34, 10), (-4, -14), (30, -2), (20, 22));
                ink_.Line(hair_.Deep, 2.6f, (-20, 26), (2, 4), (14, 12));
                ink_.Outline(bun, hair_.Line, 3.2f);
            }
        if (look_.Has("fox ears"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                // Here the x values themselves are multiplied by side, with no mirrored scope, so
                // the offset 8 given to Cel means the same direction for both ears.
                var ear = Curve.Closed(new P(side * 26, -126, true), (side * 44, -178), new P(side * 88, -222, true), (side * 104, -160), new P(side * 94, -96, true));
                ink_.Cel(ear, hair_, 8, 3.2f);
                // The inner ear spans x 50 to 92, inside the outer ear's 26 to 104, and has to
                // follow it to stay visible.
                ink_.Fill(Curve.Closed(new P(side * 50, -132, true), (side * 60, -168), new P(side * 84, -198, true), (side * 92, -150), new P(side * 84, -112, true)), Tone.Mix(Tone.Paper.Base, hair_.Light, .3f));
                ink_.Line(hair_.Shade, 3, (side * 62, -124), (side * 72, -150), (side * 80, -180));
            }
    }

    /// <summary>
    /// The tests are independent, so several ornaments can be worn at once and the later one lies
    /// on top. Hood comes after hats, clips and bows and can cover them, while the ribbon and
    /// earrings come after Hood and stay in view.
    /// </summary>
    private void FrontOrnaments()
    {
        var gold = Tone.Gold;
        if (look_.Has("rabbit ears"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                var fur = Tone.Of("#FBF6F2");
                ink_.Cel(Curve.Closed(new P(side * 22, -140, true), (side * 16, -230), (side * 46, -318), (side * 78, -250), new P(side * 66, -132, true)), fur, 8, 3.2f);
                ink_.Fill(Curve.Closed((side * 36, -160), (side * 32, -230), (side * 48, -288), (side * 62, -232), (side * 54, -158)), new SKColor(0xFFF4A8B4));
            }
        // Nine flowers lie on a parabola: i = 0 sits at (0, -104), and i = 4 at (88, -57.6),
        // because 16 * 2.9 lowers it by 46.4. The tilt of 10 per step follows the curve, and even
        // places get the larger flowers.
        if (look_.Has("flower crown"))
            for (var i = -4; i <= 4; i++)
                using (ink_.At(i * 22, -104 + i * i * 2.9f, i * 10, i % 2 == 0 ? 1.15f : .85f))
                {
                    // The leaf goes first so that the flower covers its root.
                    ink_.Cel(Curve.Closed(new P(0, 8, true), (26, 6), new P(34, 22, true), (12, 24)), Tone.Of("#6CAA5C"), 3, 1.8f);
                    // The mask also works for negative i: -1 & 3 is 3 and -4 & 3 is 0. A remainder
                    // would give -1 for the former, and negative places would fall to the last
                    // colour.
                    Ornament.Flower(ink_, Tone.Of((i & 3) switch { 0 => "#FFFFFF", 1 => "#F8A8C0", 2 => "#FFE08A", _ => "#B8A0F0" }), gold);
                }
        if (look_.Has("straw hat"))
        {
            var straw = Tone.Of("#F0D088");
            ink_.Cel(Curve.Closed((0, -100), (90, -92), (176, -62), (190, -40), (110, -62), (0, -74), (-110, -62), (-190, -40), (-176, -62), (-90, -92)), straw, 8, 3.4f);
            var crown = Curve.Closed(new P(-92, -84, true), (-84, -150), (-48, -190), (48, -190), (84, -150), new P(92, -84, true), (0, -104));
            ink_.Cel(crown, straw, 12, 3.4f);
            // The weave and the hat band are drawn wider than the crown, to x 100 and 110 against
            // 92, and are cut off at its edge here.
            using (ink_.Within(crown))
            {
                // Rows rise by 17 at the ends but 15 in the middle, so the bend flattens upwards:
                // it is 20 high in the first row and 10 in the last.
                for (var i = 0; i < 6; i++) ink_.Line(straw.Shade, 2.6f, .5f, (-100, -104 - i * 17), (0, -124 - i * 15), (100, -104 - i * 17));
                ink_.Cord(Accent.Base, 24, (-110, -96), (0, -117), (110, -96));
            }
            // Drawn after the clip has ended, so the bow may reach past the crown and over the
            // brim.
            using (ink_.At(78, -102, 14, 1.2f)) Bow(Accent, 1);
        }
        if (look_.Has("ahoge"))
            Draw(S(24, (0, -146), (-26, -196), (18, -214), (44, -176)), -220, 20);
        // The path is given at full size; Braid itself uses Length for the number and size of the
        // links.
        if (look_.Has("side braid")) Braid([(86, 74), (96, 140), (86, 220), (92, 300), (84, 360)], 44);
        if (look_.Has("low tail")) BackStrands(420, S(62, (70, 70), (112, 130), (88, 230), (112, 360)), S(54, (66, 74), (92, 140), (64, 230), (70, 330)));
        // Must come after the strands of the low tail, since the band is wrapped over them.
        if (look_.Has("low tail")) Band((88, 116), 17, 21, Accent);
        if (look_.Has("twin tails"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                using var scope = ink_.At(side * 92, -84, side * 10, 1.5f);
                Ornament.Flower(ink_, Accent, gold);
            }
        if (look_.Has("ponytail"))
            using (ink_.At(52, -142, 28))
            {
                Bow(Accent, 1.15f);
            }
        if (look_.Has("bun"))
        {
            // Pins and the moon comb are nested under "bun": without that tag they are not drawn,
            // even if look_ lists them.
            if (look_.Has("pins"))
                foreach (var (x, a) in new[] { (-44f, -58f), (-28f, -38f), (62f, 52f) })
                    using (ink_.At(x, -156, a))
                    {
                        // The pin stands upright from the origin to y -62, and the scope tilts it
                        // about its lower end, so the three pins fan out from the bun.
                        ink_.Cel(Curve.Closed(new P(-3, 0, true), new P(3, 0, true), new P(4, -62, true), new P(-4, -62, true)), gold, 2, 2);
                        // A larger dark disc under a smaller coloured one leaves a rim, here 2.5
                        // wide. The goggles, earrings and hood eyes are built in the same way.
                        ink_.Circle(0, -64, 10, gold.Line);
                        ink_.Circle(0, -64, 7.5f, Accent.Base);
                        ink_.Circle(-2, -67, 2.4f, SKColors.White);
                    }
            if (look_.Has("moon comb"))
                using (ink_.At(56, -134, 28))
                {
                    Ornament.Crescent(ink_, gold, 36);
                    // The pendants hang lower from one to the next: the cord ends at 14, 22 and
                    // 30, with its bead 4 below. The bead is drawn last to hide the cord's end.
                    for (var i = 0; i < 3; i++) using (ink_.At(22 + i * 12, 24 - i * 4)) { ink_.Cord(gold.Shade, 2, (0, -18), (0, 14 + i * 8)); ink_.Circle(0, 18 + i * 8, 4.5f, gold.Light); }
                }
        }
        if (look_.Has("hair bells"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                using (ink_.At(side * 88, -52, side * 24, .95f)) Bow(Accent, 1);
                using (ink_.At(side * 94, -24, side * 8, .95f)) Ornament.Bell(ink_);
            }
        if (look_.Has("two buns"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                using var scope = ink_.At(side * 70, -112, side * 40, .9f);
                Bow(Tone.Of(look_.main_color), 1);
            }
        if (look_.Has("maple"))
        {
            using (ink_.At(70, -92, 24, 1.5f)) Ornament.Maple(ink_, Accent);
            using (ink_.At(92, -64, 70, 1.05f)) Ornament.Maple(ink_, Tone.Of("#D9532C"));
        }
        if (look_.Has("feather pin"))
        {
            using (ink_.At(74, -60, -14)) Ornament.Feather(ink_, Accent, 74);
            using (ink_.At(76, -58, 22)) Ornament.Feather(ink_, Tone.Paper, 58);
            // The flower sits where the two feathers meet, near (75, -58), and is painted last to
            // cover both ends.
            using (ink_.At(75, -58, 0, .5f)) Ornament.Flower(ink_, gold, Accent);
        }
        if (look_.Has("star clip"))
        {
            using (ink_.At(-66, -66, -14, 1.15f)) Ornament.Star(ink_, gold);
            using (ink_.At(-84, -34, 14, .65f)) Ornament.Star(ink_, gold);
        }
        if (look_.Has("ice pin"))
            using (ink_.At(74, -74, 12, 1.3f))
            {
                // The same snowflake is drawn twice, first heavier and dark, then lighter and
                // white, so the dark one remains as an outline.
                Ornament.Snowflake(ink_, Accent.Line, 24, 7);
                Ornament.Snowflake(ink_, SKColors.White, 24, 3.6f);
                ink_.Circle(0, 0, 5, Accent.Base);
            }
        // The second clip is shifted by 3 and 17. The bars are 9 high at their ends, which leaves
        // a gap of 8 between them.
        if (look_.Has("gold clip"))
            for (var i = 0; i < 2; i++) ink_.Cel(Curve.Closed(new P(-88 + i * 3, -52 + i * 17, true), new P(-46 + i * 3, -66 + i * 17, true), new P(-44 + i * 3, -57 + i * 17, true), new P(-86 + i * 3, -43 + i * 17, true)), gold, 2, 2.2f);
        if (look_.Has("headband"))
        {
            // The outline runs left to right along the upper edge and back along the lower one.
            // Points moved on one edge need the matching change on the other to keep the width.
            var band = Curve.Closed(new P(-101, -56, true), (-60, -76), (0, -84), (60, -76), new P(101, -56, true), new P(101, -30, true), (60, -49), (0, -57), (-60, -49), new P(-101, -30, true));
            ink_.Cel(band, Tone.Paper, 6, 3);
            ink_.Circle(0, -70, 9, Accent.Base);
            ink_.Cel(Curve.Closed(new P(96, -48, true), (130, -70), new P(156, -54, true), (134, -46), new P(150, -18, true), (118, -28)), Tone.Paper, 5, 2.8f);
        }
        if (look_.Has("goggles"))
        {
            // The strap is painted before the lenses, which cover its middle.
            ink_.Cel(Curve.Closed(new P(-101, -62, true), (-60, -86), (0, -96), (60, -86), new P(101, -62, true), new P(101, -42, true), (60, -66), (0, -76), (-60, -66), new P(-101, -42, true)), Tone.Wood, 4, 3);
            foreach (var side in stackalloc[] { -1, 1 })
            {
                using var scope = ink_.At(side * 37, -88, side * 6);
                ink_.Oval(0, 0, 35, 27, gold.Line);
                ink_.Oval(0, 0, 32, 24, gold.Base);
                ink_.Oval(0, 0, 25, 18, Accent.Line);
                // The lens is kept as a path because it serves twice, as the filled shape and as
                // the limit for the glints. It holds native memory, hence the using.
                using var lens = new SKPath();
                lens.AddOval(new SKRect(-23, -16, 23, 16));
                // The gradient's ends, -16 and 16, are the top and bottom of the lens rectangle
                // and should change with it.
                ink_.Fill(lens, Ink.Down(-16, 16, new SKColor(0xFF3C88A8), new SKColor(0xFFB4F0E8)));
                using (ink_.Within(lens)) { ink_.Cord(SKColors.White.WithAlpha(200), 6, (-18, 8), (-4, -16)); ink_.Cord(SKColors.White.WithAlpha(170), 3, (-8, 12), (6, -16)); }
            }
        }
        if (look_.Has("beret"))
        {
            var cap = Curve.Closed(new P(-100, -92, true), (-118, -140), (-70, -192), (20, -196), (100, -158), (112, -112), new P(92, -94, true), (40, -118), (-30, -118));
            ink_.Cel(cap, Accent, 12, 3.6f);
            ink_.Line(Accent.Light, 8, (-82, -150), (-50, -176), (0, -184));
            ink_.Line(Accent.Deep, 4, (-20, -190), (-16, -206), (-6, -212));
            ink_.Line(Accent.Deep, 3, (-92, -106), (-30, -132), (50, -130), (96, -106));
        }
        if (look_.Has("fox mask"))
            using (ink_.At(80, -96, 24, 1.15f)) Ornament.FoxMask(ink_, Accent);
        if (look_.Has("hood")) Hood();
        if (look_.Has("ribbon"))
            using (ink_.At(-70, -104, -30, 1.3f)) Bow(Accent, 1);
        // An angle of 176 turns the feather almost upside down compared with the feather pin, so
        // that it hangs from the ear.
        if (look_.Has("feather earring"))
            using (ink_.At(84, 46, 176)) Ornament.Feather(ink_, Accent, 62);
        if (look_.Has("earrings"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                ink_.Circle(side * 90, 58, 6.5f, gold.Line);
                ink_.Circle(side * 90, 58, 5, gold.Base);
                using (ink_.At(side * 90, 60, 0, .55f)) Ornament.Tassel(ink_, Accent, 56);
            }
    }

    /// <summary>
    /// Draws around the current origin, so the caller first opens a scope where the bow belongs.
    /// Scale multiplies that of the caller: in Braid, .8 comes on top of k. Tails go first, then
    /// loops, and the knot last, because it hides where they join.
    /// </summary>
    private void Bow(Tone tone, float scale)
    {
        using var scope = ink_.At(0, 0, 0, scale);
        foreach (var side in stackalloc[] { -1, 1 })
        {
            ink_.Cel(Curve.Closed(new P(0, 2, true), (side * 12, 18), new P(side * 22, 40, true), new P(side * 11, 36, true), (side * 4, 20)), tone, 4, 2.2f);
            ink_.Cel(Curve.Closed(new P(0, 0, true), (side * 18, -16), (side * 36, -13), (side * 35, 8), (side * 18, 9)), tone, 5, 2.4f);
            ink_.Line(tone.Deep, 2, .1f, (side * 6, 0), (side * 22, -3));
        }
        ink_.Cel(Curve.Closed((-7, -6), (7, -6), (7, 7), (-7, 7)), tone, 3, 2.2f);
    }

    /// <summary>
    /// Height is the full height, but width is half of the width: the low tail's 17 and 21 give a
    /// band 17 high and 42 wide, centred on at.
    /// </summary>
    private void Band(P at, float height, float width, Tone tone)
    {
        using var scope = ink_.At(at.X, at.Y);
        ink_.Cel(Curve.Closed(new P(-width, -height / 2, true), new P(width, -height / 2, true), new P(width, height / 2, true), new P(-width, height / 2, true)), tone, 4, 2.4f);
    }

    /// <summary>
    /// Sets links along a curve through path and ends them in a tuft with a bow. The path must give
    /// at least one point, since the last one carries the tuft.
    /// </summary>
    private void Braid(P[] path, float width)
    {
        var spine = Curve.Open(path).Sides;
        var points = spine.SelectMany(s => s).ToArray();
        var links = Length < .5f ? 6 : 11;
        // Scales the links with hair length, but never below .55 for a Length of 0 or more: Length
        // .5 gives .775 and Length 1 gives 1.
        var k = .55f + .45f * Length;
        // Goes from the end to the root, so that each link overlaps the one below it.
        for (var i = links - 1; i >= 0; i--)
        {
            // Integer arithmetic picks evenly spread points. With 101 points and 11 links, the
            // last link takes index 1000 / 11 = 90, so the end point stays free for the tuft.
            var p = points[i * (points.Length - 1) / links];
            // The braid thins by 3.5 percent per link: of a width of 44, the eleventh link keeps
            // 28.6.
            var w = width * (1 - i * .035f);
            // The left half comes first and the right half over it. A negative x scale mirrors the
            // one shape for both, and the y scale grows as Length falls below 1: at .5 it is .775
            // / .5 = 1.55. Length has to be above 0 for this division.
            foreach (var side in stackalloc[] { -1, 1 })
            {
                // short hair is pressed together: its links are not
                using var scope = ink_.At(p.X, p.Y, 0, side * k, k / MathF.Min(1, Length));
                // each link is a fat leaf that dives under the other side
                var link = Curve.Closed(new P(-w * .2f, w * .62f, true), (w * .2f, w * .5f), (w * .56f, w * .02f), new P(w * .36f, -w * .5f, true), (w * .1f, -w * .16f), (-w * .14f, w * .2f));
                // The cast keeps the fraction; integer division would give 0 for all links and
                // lose the change of colour towards tip_.
                ink_.Fill(link, Tone.Mix(hair_.Base, tip_, i / (float)links));
                // The sign undoes the mirroring: -side * 5 times the scope's x direction is
                // negative for both halves, so the shade falls to the same side, as it does on the
                // buns.
                ink_.Edge(link, -side * 5, -6, hair_.Shade);
                ink_.Line(hair_.Light.WithAlpha(190), 3.4f, (w * .1f, w * .3f), (w * .36f, -w * .06f));
                ink_.Outline(link, hair_.Line, 2.4f);
            }
        }
        var end = points[^1];
        // This scope lasts to the end of the method, so the bow is also placed and scaled at the
        // braid's end, over the root of the tuft.
        using var tail = ink_.At(end.X, end.Y, -4, k, k / MathF.Min(1, Length));
        ink_.Cel(Curve.Closed(new P(-10, 0, true), new P(10, 0, true), (17, 26), new P(4, 66, true), (-13, 32)), hair_, 5, 2.6f);
        Bow(Accent, .8f);
    }

    /// <summary>
    /// Seen from behind, the shell is a closed shape. From the front, the outline turns back at
    /// (84, 158) and climbs an inner edge to (0, -126), which leaves the face open.
    /// </summary>
    private void Hood()
    {
        var outer = Behind ? Curve.Twin((0, -184), (76, -164), (126, -88), (134, 10), (118, 110), (70, 162), (0, 168))
            : Curve.Twin((0, -184), (76, -164), (126, -88), (134, 10), (118, 110), new P(84, 158, true), new P(80, 120, true), (102, 60), (104, -20), (88, -82), (50, -116), (0, -126));
        ink_.Cel(outer, Main, 12, 3.6f);
        if (Behind)
            using (ink_.Within(outer))
                for (var i = 0; i < 35; i++)        // feathers
                {
                    // Five rows of seven feathers, odd rows shifted by half a step of 42. For i =
                    // 8 the column is 1 and the row is 1, so x is -84 + 21 = -63 and y is -46. The
                    // divisions must stay integer ones, and feathers beyond the hood are cut off
                    // by Within.
                    float x = (i % 7 - 3) * 42 + i / 7 % 2 * 21, y = -92 + i / 7 * 46;
                    // As a row has seven feathers, counting by three moves the light ones on from
                    // row to row: columns 0, 3 and 6, then 2 and 5. That avoids upright stripes.
                    ink_.Line(i % 3 == 0 ? Main.Light : Main.Deep, 4.4f, .5f, (x - 20, y - 10), (x - 13, y + 12), (x, y + 20), (x + 13, y + 12), (x + 20, y - 10));
                }
        foreach (var side in stackalloc[] { -1, 1 })
        {
            ink_.Cel(Curve.Closed(new P(side * 40, -168, true), (side * 70, -196), new P(side * 112, -216, true), (side * 112, -160), new P(side * 96, -132, true)), Main, 8, 3.2f);
            // The tufts show from both sides, but the eyes, like the beak below, only from the
            // front.
            if (Behind) continue;
            using var scope = ink_.At(side * 38, -148, side * 8);
            ink_.Circle(0, 0, 21, Main.Line);
            ink_.Circle(0, 0, 18.5f, Accent.Base);
            ink_.Circle(0, 1, 10.5f, Tone.Dark.Shade);
            ink_.Circle(-4, -4, 4, SKColors.White);
        }
        // The tip at y -106 hangs 20 below the upper edge of the face opening, so this must be
        // drawn after the shell.
        if (!Behind) ink_.Cel(Curve.Closed(new P(-14, -148, true), new P(14, -148, true), new P(0, -106, true)), Tone.Gold, 3, 2.4f);
        // Four marks per side, 40 apart, with every second one 7 further out. They have no test
        // for Behind and appear in both views.
        for (var i = 0; i < 4; i++)
            foreach (var side in stackalloc[] { -1, 1 })
                ink_.Line(Main.Light.WithAlpha(150), 4, (side * (112 + i % 2 * 7), -60 + i * 40), (side * (118 + i % 2 * 7), -44 + i * 40), (side * (112 + i % 2 * 7), -34 + i * 40));
    }

    /// <summary>
    /// Later extras cover earlier ones: the face cloth lies over beard, moustache and goatee, and
    /// glasses over the cloth. Parts placed by eye_y_ or chin_ move with the face, while the others
    /// keep fixed places.
    /// </summary>
    private void FaceExtras()
    {
        if (look_.Has("mole")) { var m = new P(52, 58); ink_.Circle(m.X, m.Y, 2.4f, skin_.Line); }
        if (look_.Has("scar")) ink_.Line(skin_.Deep, 4.4f, new P(-66, 34), new P(-58, 56), new P(-62, 80));
        if (look_.Has("plaster"))
        {
            var c = new P(0, eye_y_ + 22);
            using var scope = ink_.At(c.X, c.Y, -6);
            ink_.Cel(Curve.Closed((-19, -6), (19, -6), (21, 0), (19, 6), (-19, 6), (-21, 0)), new(new(0xFFF3D9A8), new(0xFFD9B078), default, default, new(0xFF9A6440)), 3, 2);
            ink_.Fill(Curve.Closed(new P(-7, -6, true), new P(7, -6, true), new P(7, 6, true), new P(-7, 6, true)), new SKColor(0xFFFFF0CC));
        }
        if (look_.Has("smudge"))
        {
            // The mark sits 10 lower under the eye for a child than for other ages.
            var c = new P(-58, eye_y_ + (who_.age == Age.CHILD ? 43 : 33));
            ink_.Fill(Curve.Closed((c.X - 14, c.Y), (c.X - 4, c.Y - 7), (c.X + 12, c.Y - 4), (c.X + 9, c.Y + 5), (c.X - 6, c.Y + 6)), Accent.Base.WithAlpha(190));
        }
        if (look_.Has("wrinkles"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                ink_.Line(skin_.Deep, 2.4f, new P(side * 24, 60), new P(side * 34, 72), new P(side * 36, 84));
                ink_.Line(skin_.Deep, 2.2f, new P(side * 66, 34), new P(side * 74, 42));
                ink_.Line(skin_.Deep, 2.2f, new P(side * 14, -40), new P(side * 38, -38));
            }
        if (look_.Has("beard"))
        {
            var m = new P(0, 94);
            // The first row of points runs down the left cheek, under the chin and up the right;
            // the second returns along the inner edge, passing the middle at y 80. The order has
            // to go round once, or the outline crosses itself.
            var beard = Curve.Closed(new P(-83, 6, true), (-80, 54), (-62, 104), (-28, 146), (m.X * .6f, 158), (28, 146), (62, 104), (80, 54), new P(83, 6, true),
                (72, 44), (52, 70), (m.X + 26, 74), (m.X, 80), (m.X - 26, 74), (-52, 70), (-72, 44));
            ink_.Fill(beard, Ink.Down(20, 160, hair_.Base, hair_.Base, hair_.Shade));
            ink_.Edge(beard, -8, -7, hair_.Shade);
            ink_.Outline(beard, hair_.Line, 3);
            // Seven strokes follow the rounded chin: the middle one spans y 112 to 132, the
            // outermost 91 to 111, and they lean inwards.
            for (var i = -3; i <= 3; i++) ink_.Line(hair_.Deep, 2.4f, (i * 17, 112 - MathF.Abs(i) * 7), (i * 14, 132 - MathF.Abs(i) * 7));
            // At y 92 the mouth lies inside the beard, which has just been painted over that
            // place, so it is drawn anew here. The mood picks an open mouth with teeth or a closed
            // line.
            using var scope = ink_.At(m.X, m.Y - 2);
            if (mood_ is Mood.SMILE or Mood.LAUGH or Mood.JOY or Mood.SURPRISED or Mood.HURT)
            {
                ink_.Fill(Curve.Closed((-17, 0), (0, -3), (17, 0), (10, 9), (0, 11), (-10, 9)), new SKColor(0xFF9C3038));
                ink_.Fill(Curve.Closed(new P(-14, 0, true), (0, -2), new P(14, 0, true), (0, 4)), SKColors.White);
            }
            else
            {
                ink_.Line(hair_.Line, 5, (-16, 4), (0, 1), (16, 4));
                ink_.Line(skin_.Shade, 4, (-8, 9), (0, 10), (8, 9));
            }
        }
        if (look_.Has("moustache"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                var m = new P(0, 72);
                // Each half starts 1 past the middle on the other side, so the two overlap and
                // leave no gap.
                ink_.Cel(Curve.Closed(new P(m.X - side, m.Y - 1, true), (m.X + side * 18, m.Y - 3), (m.X + side * 40, m.Y + 12), new P(m.X + side * 50, m.Y + 30, true), (m.X + side * 26, m.Y + 19), (m.X + side * 8, m.Y + 12)), hair_, 4, 2.4f);
            }
        if (look_.Has("goatee"))
        {
            var m = new P(0, chin_ - 14);
            // The root is 14 above chin_ and the tip 48 below it, so the goatee follows the length
            // of the face.
            ink_.Cel(Curve.Closed(new P(m.X - 13, m.Y, true), (m.X, m.Y + 4), new P(m.X + 13, m.Y, true), (m.X + 12, m.Y + 30), new P(m.X + 2, m.Y + 62, true), (m.X - 12, m.Y + 30)), hair_, 5, 2.6f);
        }
        if (look_.Has("face cloth"))
        {
            var m = new P(0, 50);
            var cloth = Curve.Closed(new P(-86, 26, true), (-44, 46), (m.X, 47), (44, 46), new P(86, 26, true), (82, 62), (54, 106), (20, 140), (-20, 140), (-54, 106), (-82, 62));
            ink_.Cel(cloth, Accent, 10, 3);
            ink_.Line(Accent.Deep, 3, (-70, 58), (-30, 74), (m.X, 70));
            ink_.Line(Accent.Deep, 3, (66, 66), (36, 88), (10, 92));
            ink_.Line(Accent.Deep, 3, (-44, 100), (-10, 112), (24, 106));
        }
        if (look_.Has("glasses"))
        {
            foreach (var side in stackalloc[] { -1, 1 })
            {
                var c = new P(side * 43, eye_y_ + 2);
                using var ring = new SKPath();
                ring.AddOval(new SKRect(c.X - 35, c.Y - 32, c.X + 35, c.Y + 32));
                ink_.Fill(ring, new SKColor(255, 255, 255, 26));
                // The wide dark line under the narrow bright one leaves 1.2 of dark on either side
                // of the gold.
                ink_.Cord(ring, Tone.Gold.Line, 4.4f);
                ink_.Cord(ring, Tone.Gold.Base, 2);
                ink_.Line(SKColors.White.WithAlpha(170), 5, (c.X + 12, c.Y - 24), (c.X + 24, c.Y - 10));
            }
            // The bridge ends at x 10, just inside the rims, whose inner edges lie at 43 - 35 = 8,
            // so it meets both. Change it together with the lens size.
            ink_.Line(Tone.Gold.Line, 4, new P(-10, eye_y_), new P(0, eye_y_ - 5), new P(10, eye_y_));
        }
        if (look_.Has("monocle"))
        {
            var c = new P(43, eye_y_ + 2);
            using var ring = new SKPath();
            ring.AddCircle(c.X, c.Y, 33);
            ink_.Fill(ring, new SKColor(255, 244, 200, 40));
            ink_.Cord(ring, Tone.Gold.Line, 6);
            ink_.Cord(ring, Tone.Gold.Base, 3);
            // The chain starts at (30, 14) from the centre, a distance of about 33.1, which is on
            // the rim of radius 33.
            ink_.Cord(Tone.Gold.Shade, 2.4f, (c.X + 30, c.Y + 14), (c.X + 46, c.Y + 60), (c.X + 34, c.Y + 120));
        }
    }
}
