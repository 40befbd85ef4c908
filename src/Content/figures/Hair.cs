using SkiaSharp;

namespace Content.Figures;

/// <summary>Hair is drawn as locks: each has a root near the crown, a belly and a pointed tip.</summary>
public sealed partial class Head
{
    private readonly record struct Strand(float Width, bool Pointed, P[] Spine, bool Cone = false);

    /// <summary>How far long hair reaches below the chin, against a full-grown figure: small for the battle figures.</summary>
    public float Length { get; init; } = 1;

    /// <summary>The light falls on what is dark otherwise.</summary>
    private bool Behind => pose_.Behind;

    private Strand[]? fringe_;
    private Strand[] Fringe => fringe_ ??= [.. FringeOf(look_.fringe)];

    private static Strand S(float width, params P[] spine) => new(width, true, spine);
    /// <summary>Widest at its root: a spike that grows out of a mass.</summary>
    private static Strand C(float width, params P[] spine) => new(width, true, spine, true);
    private static Strand Blunt(float width, params P[] spine) => new(width, false, spine);
    private static Strand Mirror(Strand s) => s with { Spine = [.. s.Spine.Select(p => p.Mirrored)] };
    private static IEnumerable<Strand> Both(params Strand[] all) => all.SelectMany(s => new[] { s, Mirror(s) });

    private static IEnumerable<Strand> FringeOf(string name) => name switch
    {
        "spiky" => [
            S(58, (-20, -136), (-78, -98), (-94, -40), (-92, 28)), S(56, (20, -136), (82, -98), (96, -44), (100, 14)),
            S(64, (-10, -142), (-54, -104), (-82, -46), (-72, 10)), S(62, (14, -142), (62, -104), (76, -50), (78, -4)),
            S(64, (10, -144), (41, -104), (62, -46), (52, 14)), S(62, (-6, -144), (-34, -102), (-50, -40), (-36, 18)), S(56, (2, -146), (14, -102), (20, -50), (8, 6))],
        "swept left" => FringeOf("swept right").Select(Mirror),
        "swept right" => [
            S(48, (36, -136), (86, -90), (96, -10), (80, 70)), S(52, (34, -140), (69, -98), (80, -44), (82, 12)),
            S(54, (30, -142), (-47, -126), (-90, -50), (-88, 66)), S(62, (32, -142), (-30, -114), (-76, -54), (-72, 22)),
            S(62, (34, -141), (-2, -104), (-40, -46), (-50, 16)), S(56, (35, -140), (20, -98), (-8, -44), (-22, 8)), S(34, (36, -139), (40, -98), (32, -50), (14, -18))],
        "blunt" => [
            .. Both(Blunt(36, (-52, -110), (-92, -40), (-92, 40), (-83, 106))),
            .. Both(Blunt(36, (-20, -136), (-65, -86), (-80, -4)), Blunt(38, (-14, -140), (-45, -88), (-50, 0))),
            Blunt(38, (-5, -142), (-18, -88), (-18, 2)), Blunt(38, (5, -142), (16, -88), (15, 2))],
        "parted" => [
            .. Both(S(54, (-6, -142), (-69, -118), (-96, -36), (-80, 84)), S(56, (-3, -143), (-48, -110), (-78, -46), (-76, 30))),
            .. Both(S(46, (-34, -130), (-92, -62), (-98, 20), (-80, 118))),
            S(44, (-1, -143), (-24, -104), (-58, -56), (-66, 6)), S(46, (2, -143), (28, -104), (58, -56), (62, 2)), S(22, (4, -140), (22, -96), (34, -50), (30, -14))],
        "veil" => [
            S(48, (40, -134), (86, -90), (96, -10), (84, 66)), S(50, (40, -136), (69, -96), (78, -40), (76, 14)),
            S(60, (34, -142), (-50, -128), (-94, -44), (-86, 84)), S(66, (36, -142), (-30, -118), (-82, -40), (-70, 84)),
            S(66, (38, -141), (-4, -106), (-46, -32), (-40, 64)), S(56, (40, -138), (20, -98), (-8, -36), (-14, 26))],
        "back" => [
            S(32, (-87, 14), (-97, -46), (-90, -120)), S(32, (87, 14), (97, -46), (94, -118)),
            C(66, (-66, -92), (-76, -130), (-56, -172)), C(66, (66, -92), (78, -130), (74, -168)),
            C(74, (-36, -100), (-40, -144), (-8, -186)), C(72, (38, -100), (50, -144), (54, -182)), C(70, (2, -102), (2, -146), (26, -194))],
        // swept back, but some of it falls forward again
        "back loose" => [.. FringeOf("back"), S(26, (20, -112), (34, -66), (16, -16)), S(20, (26, -112), (48, -72), (44, -30)), S(18, (-34, -106), (-48, -72), (-40, -36))],
        "messy" => [
            S(48, (-22, -136), (-90, -90), (-100, -6), (-80, 84)), S(48, (22, -136), (92, -90), (94, 0), (106, 72)),
            S(58, (-12, -142), (-67, -94), (-74, -28), (-80, 22)), S(58, (12, -142), (67, -94), (76, -30), (66, 26)),
            S(58, (-4, -144), (-36, -94), (-54, -32), (-32, 18)), S(56, (8, -144), (41, -94), (36, -34), (52, 12)), S(46, (2, -144), (4, -96), (18, -40), (0, 8))],
        "fluffy" => [
            S(60, (-24, -134), (-97, -82), (-102, -4), (-72, 46)), S(60, (24, -134), (97, -82), (102, -4), (72, 46)),
            S(66, (-14, -140), (-77, -86), (-72, -24), (-48, 10)), S(66, (14, -140), (73, -90), (74, -28), (50, 10)),
            S(64, (6, -144), (39, -90), (46, -30), (26, 16)), S(60, (-4, -144), (-38, -90), (-48, -32), (-26, 12)), S(50, (2, -144), (10, -96), (8, -42), (-4, 2))],
        "side locks" => [
            .. Both(S(46, (-40, -116), (-96, -30), (-96, 70), (-72, 184))),
            .. FringeOf("soft").Skip(2)],
        "band" => [
            S(48, (-44, -70), (-86, -46), (-92, 34)), S(48, (44, -70), (88, -46), (92, 30)),
            C(54, (-47, -90), (-94, -120), (-116, -102)), C(58, (-30, -102), (-63, -154), (-92, -160)), C(60, (-6, -110), (-26, -166), (-39, -190)),
            C(60, (16, -110), (30, -168), (38, -194)), C(58, (36, -102), (73, -152), (99, -158)), C(54, (48, -90), (97, -116), (120, -96))],
        "soft" => [
            .. Both(S(46, (-34, -130), (-92, -62), (-98, 20), (-74, 110))),
            S(60, (-14, -140), (-69, -96), (-78, -34), (-74, 22)), S(60, (14, -140), (73, -94), (80, -36), (80, 16)),
            S(62, (-8, -142), (-41, -98), (-60, -42), (-44, 6)), S(60, (12, -142), (48, -98), (64, -42), (52, 2)),
            S(58, (6, -144), (30, -98), (34, -44), (14, 0)), S(62, (-2, -144), (-12, -98), (-22, -42), (-10, 7))],
        _ => throw new InvalidOperationException($"no fringe is called {name}"),
    };

    private static Curve Shape(Strand s)
    {
        if (s.Cone) return Curve.Ribbon(s.Spine, t => s.Width * (1 - MathF.Pow(t, 1.5f)));
        return s.Pointed
            ? Curve.Ribbon(s.Spine, t => s.Width * MathF.Sin(MathF.PI / 2 * MathF.Min(1, .1f + t * 2.1f)) * MathF.Pow(1 - MathF.Pow(t, 2.1f), .9f))
            : Curve.Ribbon(s.Spine, t => s.Width * (.5f + .5f * MathF.Min(1, t * 1.8f)), false);
    }

    /// <summary>Hair parts at its tips: a thinner lock beside the great one, a little longer or shorter.</summary>
    private static Strand Beside(Strand s, float side)
    {
        var spine = new P[s.Spine.Length];
        for (var i = 0; i < spine.Length; i++)
        {
            var t = i / (spine.Length - 1f);
            var along = i > 0 ? s.Spine[i] - s.Spine[i - 1] : default;
            spine[i] = s.Spine[i] + along.Unit.Left * (side * s.Width * (.1f + .32f * t)) + along * (t == 1 ? side * .09f : 0);
        }
        return s with { Width = s.Width * .42f, Spine = spine };
    }

    private void FringeShadow()
    {
        using var scope = ink_.Layer(.9f);
        foreach (var (far, color) in new[] { (20f, Tone.Mix(skin_.Base, skin_.Shade, .5f)), (12f, skin_.Shade) })
            foreach (var s in Fringe)
            {
                using var shape = Shape(s).Copy();
                shape.Transform(SKMatrix.CreateTranslation(far * .4f, far));
                ink_.Fill(shape, color);
            }
    }

    private SKShader HairPaint(float top, float bottom, bool back = false) => back && !Behind
        ? Ink.Down(top, bottom, Tone.Mix(hair_.Shade, hair_.Deep, .7f), Tone.Mix(hair_.Base, hair_.Shade, .7f), Tone.Mix(hair_.Base, tip_, .5f), Tone.Mix(tip_, hair_.Light, .15f))
        : Ink.Down(top, bottom, Tone.Mix(hair_.Base, hair_.Shade, .4f), hair_.Base, hair_.Base, Tone.Mix(hair_.Base, tip_, .6f), tip_);

    /// <summary>A lock: thick in its belly, parted at its tip, with strands that run along it.</summary>
    private void Draw(Strand s, float top, float bottom, bool back = false)
    {
        var line = Tone.Mix(hair_.Deep, hair_.Line, .6f);
        back &= !Behind;
        if (s.Pointed && !s.Cone && s.Width > 36)
            foreach (var side in stackalloc[] { 1f, -1f })
            {
                var thin = Shape(Beside(s, side));
                ink_.Fill(thin, HairPaint(top, bottom, back));
                if (side < 0) ink_.Fill(thin, hair_.Shade.WithAlpha(110));
                ink_.Outline(thin, line, 1.9f, 2);
            }
        var curve = Shape(s);
        ink_.Fill(curve, HairPaint(top, bottom, back));
        var along = Curve.Open(s.Spine).Sides.SelectMany(side => side).ToArray();
        P At(float t, float across)
        {
            var i = (int)(t * (along.Length - 1));
            var d = along[Math.Min(i + 1, along.Length - 1)] - along[Math.Max(i - 1, 0)];
            return new P(along[i].X, along[i].Y) + new P(d.X, d.Y).Unit.Left * (across * s.Width * (1 - t * .75f));
        }
        using (ink_.Within(curve))
        {
            ink_.Edge(curve, -s.Width * .13f, s.Cone ? 0 : -s.Width * .07f, (back ? hair_.Deep : hair_.Shade).WithAlpha(back ? (byte)150 : (byte)225));
            ink_.Edge(curve, s.Width * .07f, s.Width * .03f, hair_.Light.WithAlpha(back ? (byte)50 : (byte)90));
            var dark = (back ? hair_.Deep : hair_.Shade).WithAlpha(210);
            ink_.Line(dark, 2.6f, .4f, At(.1f, .22f), At(.5f, .24f), At(.9f, .1f));
            ink_.Line(dark, 2, .5f, At(.22f, -.1f), At(.55f, -.06f), At(.84f, .02f));
            ink_.Line(hair_.Light.WithAlpha(back ? (byte)90 : (byte)130), 2.4f, .5f, At(.3f, -.3f), At(.6f, -.28f), At(.86f, -.12f));
        }
        ink_.Outline(curve, line, 2.4f, s.Pointed ? 2 : 3);
    }

    private bool SweptBack => look_.fringe is "back" or "back loose" or "band";

    public void FrontHair()
    {
        Locks();
        Brows();
        using var bent = ink_.Bent(Front);
        FrontOrnaments();
    }

    public void Locks()
    {
        using var bent = ink_.Bent(Front);
        var cap = SweptBack
            ? Curve.Twin((0, -151), (34, -147), (66, -131), (91, -96), (101, -46), (102, -4), new P(94, 26, true), new P(82, 4, true), (78, -34), new P(66, -66, true), (34, -78), (0, -72))
            : Curve.Twin((0, -153), (34, -149), (66, -133), (92, -98), (102, -48), (103, -4), new P(96, 40, true), (90, -14), look_.fringe == "parted" ? (66, -56) : (70, -70), new P(0, look_.fringe == "parted" ? -92 : -84, true));
        ink_.Fill(cap, HairPaint(-140, 90));
        ink_.Edge(cap, -8, -3, hair_.Shade);
        ink_.Outline(cap, hair_.Line, 3.2f);
        foreach (var s in Fringe) Draw(s, -140, 90);
        if (look_.fringe == "parted") ink_.Line(hair_.Deep, 4, .7f, (0, -148), (1, -124), (0, -92));
        Gloss(cap);
    }

    /// <summary>They shine through the hair, so that every mood can be read.</summary>
    public void Brows()
    {
        using var bent = ink_.Bent(Front);
        using (ink_.Layer(.5f))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                using var scope = ink_.At(side * 43.5f, eye_y_, 0, side, 1);
                Brow(side, EyeShape.tilt);
            }
    }

    /// <summary>The ring of light around the head: a soft band, and bright needles along the strands.</summary>
    private void Gloss(Curve cap)
    {
        using var hair = cap.Copy();
        foreach (var s in Fringe)
        {
            using var lock_of_hair = Shape(s).Copy();
            hair.AddPath(lock_of_hair);
        }
        using var scope = ink_.Within(hair);
        // the round of the head: light from the left, a cool shadow on the right
        ink_.Glow(-46, -108, 92, hair_.Light.WithAlpha(110));
        ink_.Fill(hair, Ink.Between((16, -60), (120, 0), hair_.Shade.WithAlpha(0), hair_.Deep.WithAlpha(130)));
        if (SweptBack)
        {
            // no ring on hair that stands: light runs up along the strands
            for (var i = -5; i <= 5; i++)
                ink_.Line(hair_.Light.WithAlpha(200), 6, .35f, (i * 15 - 6, -92 - 6 * MathF.Abs(i % 2)), (i * 18 - 8, -122), (i * 19 - 2, -150 + i * i * 1.5f));
            return;
        }
        Ring();
    }

    private void Ring()
    {
        const int NEEDLES = 34;
        P crown = (0, -200);
        for (var i = 0; i < NEEDLES; i++)
        {
            var degrees = -60 + i * 120f / NEEDLES;
            var round = MathF.Sqrt(MathF.Max(0, 1 - degrees * degrees / 3600));
            // brightest on the side of the light, with a gap where the hair parts
            var strength = round * (degrees < 6 ? 1 : degrees < 16 ? .15f : .66f);
            if (strength < .12f) continue;
            float up = 6 + i * 7 % 9 * strength, down = (10 + i * 11 % 17) * strength, middle = 116;
            ink_.Line(hair_.Light.WithAlpha((byte)(225 * MathF.Min(1, strength + .2f))), 8.5f * (.5f + strength * .5f), .42f, crown.Reach(middle - up, degrees), crown.Reach(middle, degrees + 1), crown.Reach(middle + down + 5, degrees + 2));
        }
    }

    public void BackHair()
    {
        using var bent = ink_.Bent(Back);
        if (!Behind) BackOrnaments();
        void Mane(float bottom, IEnumerable<Strand> all)
        {
            foreach (var s in all) Draw(s, -60, 70 + (bottom - 70) * Length, back: true);
        }
        void Mass(params ReadOnlySpan<P> half)
        {
            var mass = Curve.Twin(half);
            ink_.Fill(mass, HairPaint(-60, MathF.Max(230, 70 + (half[^1].Y - 70) * Length), true));
            ink_.Outline(mass, hair_.Line, 3.2f);
        }
        switch (look_.back)
        {
            case "spiky":
                Mass((0, -140), (80, -118), (108, -40), (92, 30), (56, 80), (0, 88));
                Mane(110, [.. Both(C(66, (-30, 30), (-66, 74), (-60, 128)), C(74, (-50, 0), (-96, 50), (-112, 108)), C(78, (-56, -30), (-108, 10), (-142, 52))),
                    C(76, (-50, -70), (-104, -48), (-150, -28)), C(76, (50, -70), (106, -58), (148, -56))]);
                SpikesOnTop();
                break;
            case "neat":
                Mass((0, -140), (80, -116), (104, -40), (96, 30), (66, 78), (0, 86));
                Mane(100, Both(C(52, (-66, 0), (-92, 44), (-92, 92)), C(50, (-34, 20), (-54, 66), (-50, 108))));
                break;
            case "bob":
                Mass((0, -142), (84, -118), (118, -40), (126, 40), (112, 104), (84, 124), (40, 118), (0, 116));
                Mane(130, Both(S(58, (-40, -130), (-100, -70), (-118, 20), (-112, 90), (-72, 132)), S(44, (-50, 0), (-84, 60), (-46, 126))));
                break;
            case "fluffy":
                Mass((0, -144), (84, -120), (118, -40), (108, 40), (70, 90), (0, 100));
                Mane(110, Both(C(76, (-60, -80), (-116, -84), (-140, -52)), C(80, (-60, -40), (-120, -18), (-138, 30)), C(76, (-56, 0), (-106, 40), (-106, 94)), C(62, (-30, 30), (-60, 74), (-48, 118))));
                break;
            case "medium":
                Mass((0, -142), (84, -118), (114, -40), (118, 60), (112, 140), (60, 168), (0, 160));
                Mane(210, Both(S(64, (-40, -130), (-100, -60), (-112, 40), (-110, 120), (-140, 190)), S(54, (-56, 0), (-96, 100), (-90, 200)), S(50, (-30, 20), (-50, 120), (-36, 200))));
                break;
            case "wavy":
                Mass((0, -142), (84, -118), (114, -40), (138, 80), (126, 200), (150, 330), (60, 420), (0, 410));
                Mane(500, Both(S(70, (-40, -130), (-104, -50), (-130, 50), (-112, 150), (-176, 270), (-150, 400)), S(64, (-60, 0), (-140, 140), (-110, 270), (-168, 390), (-120, 480)), S(60, (-30, 20), (-80, 170), (-50, 320), (-90, 500))));
                break;
            case "messy":
                Mass((0, -144), (90, -118), (124, -40), (130, 80), (120, 220), (60, 310), (0, 300));
                Mane(400, [.. Both(S(66, (-40, -130), (-104, -60), (-136, 40), (-130, 140), (-190, 200)), S(60, (-60, 0), (-130, 130), (-130, 250), (-176, 320)), S(60, (-40, 20), (-90, 200), (-76, 300), (-112, 390))),
                    S(40, (-70, -90), (-124, -70), (-150, -24)), S(40, (66, -96), (120, -96), (152, -70))]);
                break;
            case "long":
                Mass((0, -142), (84, -118), (112, -40), (124, 120), (136, 320), (120, 450), (0, 470));
                Mane(540, Both(S(70, (-40, -130), (-98, -60), (-118, 80), (-134, 300), (-144, 500)), S(66, (-56, 0), (-100, 200), (-104, 400), (-96, 530)), S(60, (-26, 20), (-46, 220), (-44, 540))));
                break;
            case "very long":
                Mass((0, -142), (84, -118), (112, -40), (130, 160), (160, 500), (150, 760), (0, 780));
                Mane(880, Both(S(78, (-40, -130), (-98, -60), (-122, 140), (-156, 480), (-192, 820)), S(76, (-56, 0), (-110, 300), (-124, 600), (-134, 870)), S(70, (-26, 20), (-46, 340), (-44, 880))));
                break;
            case "up":
                Mass((0, -142), (80, -118), (106, -40), (96, 30), (60, 74), (0, 84));
                foreach (var side in stackalloc[] { -1, 1 }) Draw(S(15, (side * 74, 20), (side * 84, 70), (side * 70, 118)), -60, 240, back: true);
                break;
            default: throw new InvalidOperationException($"no back hair is called {look_.back}");
        }
    }

    private void SpikesOnTop()
    {
        foreach (var s in new[] { C(78, (-40, -80), (-82, -118), (-126, -124)), C(78, (40, -80), (80, -122), (112, -148)), C(80, (-20, -96), (-46, -138), (-66, -178)), C(80, (20, -96), (42, -142), (68, -178)), C(74, (0, -106), (6, -148), (22, -188)) })
            Draw(s, -190, 60);
    }
}
