using SkiaSharp;

namespace Content.Figures;

/// <summary>What a body does that talks: hands that rest on it, and a lap.</summary>
public sealed partial class Body
{
    private const float SEAT = .34f;        // of their length is seen of legs that come towards us

    /// <summary>Where a hand lies on the body.</summary>
    public P PlaceOf(Hand hand, int side)
    {
        var k = b_.Small;
        return hand switch
        {
            Hand.FOLD => (side * 4 * k, P.Mix((0, b_.WaistY), (0, b_.HipY), .75f).Y),
            Hand.BELLY => (side * b_.Waist * .3f, b_.WaistY - 10 * k),
            Hand.LAP => (side * 8 * k, b_.HipY + 20 * k),
            _ => throw new ArgumentOutOfRangeException(nameof(hand)),
        };
    }

    /// <summary>Arms that come towards us and seem shorter: both on a table, under the head, or one hand beside the mouth.</summary>
    private (P elbow, P wrist) Raised(int side, Hand hand)
    {
        var k = b_.Small;
        if (hand == Hand.HUG) return (Bend((side * (b_.ShoulderX + 16 * k), b_.ShoulderY + 122 * k)), Hugged + Weapon.Held(look_.weapon, side) + (side * 16 * k, 12 * k));
        if (hand == Hand.WHISPER) return (Bend((side * (b_.ShoulderX + 30 * k), b_.ShoulderY + 108 * k)), (side * 66, 146));
        if (hand == Hand.CROSS) return (Bend((side * (b_.ShoulderX + 18 * k), b_.ShoulderY + 116 * k)), Bend((-side * b_.Chest * .5f, b_.ShoulderY + (side < 0 ? 112 : 96) * k)));
        var y = b_.ShoulderY + (side < 0 ? 42 : 34) * k;
        return ((side * (b_.ShoulderX + 44 * k), y), (-side * b_.ShoulderX * .42f, y + 10 * k));
    }

    /// <summary>Where the ground is for somebody who kneels or lies on it.</summary>
    public float Floor => pose_.Sunk > 0 ? b_.ShoulderY + 158 * b_.Small : b_.HipY + 146 * b_.Leg / 62;

    /// <summary>Half of what somebody sleeps on, but for what the arms need beside it: as broad as the shoulders, or as the head that lies there.</summary>
    public float Bed => MathF.Max(b_.ShoulderX, 116);

    /// <summary>
    /// It stands under the cushion, near to us: a story's words hide it, but for the top when somebody sleeps there,
    /// and where they make room whoever kneels or sleeps is as near as those who stand.
    /// </summary>
    public void Bench()
    {
        var (half, top, wood) = (pose_.Sunk > 0 ? Bed + 138 * b_.Small : b_.Hip + 120 * b_.Leg / 62, Floor, Tone.Of("#7A5138"));
        var legs = pose_.Sunk > 0 ? 206 : 142;       // the table that bears a sleeper is seen above the words
        ink_.Oval(0, top + 52 + legs, half, 13, new SKColor(0x4A201438));
        void Board(float x, float y, float width, float height, Tone tone)
            => Cloth(Curve.Closed(new P(x - width / 2, y, true), new P(x + width / 2, y, true), new P(x + width / 2, y + height, true), new P(x - width / 2, y + height, true)), tone, shadow: 5);
        foreach (var side in stackalloc[] { -1, 1 }) Board(side * (half - 74), top + 30, 26, legs, Tone.Of(wood.Shade));
        Board(0, top + legs - 34, 2 * half - 70, 18, Tone.Of(wood.Shade));
        foreach (var side in stackalloc[] { -1, 1 }) Board(side * (half - 34), top + 30, 34, legs + 22, wood);
        Cloth(Curve.Closed(new P(16 - half, top - 14, true), new P(half - 16, top - 14, true), new P(half, top + 16, true), new P(-half, top + 16, true)), Tone.Of(wood.Light), shadow: 0);
        Board(0, top + 16, 2 * half, 28, wood);
    }

    /// <summary>Whoever sits kneels on a cushion and faces us: the thighs come towards us, the rest of the legs lies behind them.</summary>
    private void Lap()
    {
        if (pose_.Sunk > 0) return;     // behind the cushion
        var k = b_.Leg / 62;
        var (w, hip, y) = (b_.Waist + 4, b_.Hip + 8, b_.HipY);
        var top = b_.WaistY + (y - b_.WaistY) * .3f;
        P under = (Turn((0, y)).X, 0);
        using (ink_.Bent(p => p + under)) Cushion(k, hip + 84 * k, y + 84 * k, Floor);
        using var bent = ink_.Bent(Turn);
        if (look_.bottom is "trousers" or "shorts")
        {
            Thighs(k, top, y + 88 * k);
            return;
        }
        var kimono = look_.bottom == "kimono";
        var tone = kimono ? inner_ : lower_;
        var wide = hip + (kimono ? 26 : 42) * k;
        var (knees, end) = (y + 84 * k, y + 122 * k);
        var lap = Curve.Twin((0, top), new P(w, top, true), (hip + 2, y - 4 * k), (wide - 10 * k, y + 44 * k), (wide + 4 * k, knees + 8 * k), (wide - 22 * k, end), (wide * .5f, end + 6 * k), (0, end - 2 * k));
        Cloth(lap, tone, kimono ? look_.pattern : look_.lower_pattern, kimono ? Dye : Tone.Mix(lower_.Base, lower_.Light, .5f), 16);
        using var scope = ink_.Within(lap);
        if (kimono)
        {
            ink_.Fill(Curve.Closed(new P(-w * .3f, top, true), (-hip * .04f, knees), new P(-hip * .1f, end + 30, true), new P(-hip * .36f, end + 30, true), (-hip * .2f, knees)), accent_.Base);
            ink_.Line(inner_.Line, 4, .8f, (-w * .3f, top), (-hip * .04f, knees), (-hip * .1f, end + 30));
        }
        // under the knees it turns to the ground
        ink_.Fill(Curve.Closed(new P(-wide * 2, knees, true), (-wide * .96f, knees + 6 * k), (-wide * .52f, knees + 22 * k), new P(0, knees - 6 * k, true), (wide * .52f, knees + 22 * k), (wide * .96f, knees + 6 * k), new P(wide * 2, knees, true), new P(wide * 2, end + 40, true), new P(-wide * 2, end + 40, true)).Path, SOFT_SHADOW, SKBlendMode.Multiply);
        Fold(22 * k, (2, y + 26 * k), (0, knees - 8 * k), (0, end + 10 * k));
        foreach (var side in stackalloc[] { -1, 1 })
        {
            Pull((side * w * .8f, y - 20 * k), side * 28, 92 * k, 9 * k, 3, 24);
            ink_.Line(tone.Light.WithAlpha(150), 12 * k, .5f, (side * wide * .24f, knees - 4 * k), (side * wide * .54f, knees + 6 * k), (side * wide * .86f, knees - 8 * k));
            foreach (var t in stackalloc[] { .3f, .56f, .84f }) Fold(13 * k, (side * wide * t, knees + 10 * k), (side * wide * t * 1.03f, end + 10 * k));
        }
    }

    private void Cushion(float k, float half, float top, float bottom)
    {
        var tone = Tone.Of("#8E4258");
        foreach (var side in stackalloc[] { -1, 1 })
            foreach (var y in stackalloc[] { top + 10 * k, bottom - 12 * k })
                ink_.Cord(Tone.Gold.Base, 7 * k, (side * (half - 8 * k), y), (side * (half + 15 * k), y + 5 * k));
        var cushion = Curve.Twin((0, top), (half * .6f, top - 2 * k), new P(half - 6 * k, top + 8 * k, true), (half + 3 * k, (top + bottom) / 2), new P(half - 4 * k, bottom - 10 * k, true), (half * .6f, bottom - 2 * k), (0, bottom));
        Cloth(cushion, tone, "asanoha", Tone.Mix(tone.Base, tone.Light, .5f), 14);
        using var scope = ink_.Within(cushion);
        foreach (var side in stackalloc[] { -1, 1 }) Pull((side * (half - 8 * k), bottom - 14 * k), side * -70, 70 * k, 8 * k, 2, 30);
        ink_.Line(tone.Light, 6 * k, .5f, (-half, (top + bottom) / 2), (0, (top + bottom) / 2 + 6 * k), (half, (top + bottom) / 2));
    }

    private Tone BareLeg => look_.bottom == "trousers" ? lower_ : look_.Has("leggings") ? Tone.Of("#4A4058") : skin_;

    /// <summary>They come towards us: little more than the knees is seen.</summary>
    private void Thighs(float k, float top, float knees)
    {
        var (w, hip, y) = (b_.Waist + 4, b_.Hip + 8, b_.HipY);
        Cloth(Curve.Twin((0, top), new P(w, top, true), (hip, y), (hip + 4 * k, y + 40 * k), (hip * .5f, knees), (0, knees)), lower_, shadow: 8);
        ink_.Fill(Curve.Twin((0, y + 10 * k), (hip * .3f, y + 40 * k), (hip * .2f, knees), (0, knees)), lower_.Shade);
        foreach (var side in stackalloc[] { -1, 1 })
        {
            var thigh = Curve.Closed(new P(side * 6 * k, y + 22 * k, true), (side * hip * .5f, y - 8 * k), (side * (hip + 8 * k), y + 8 * k), (side * (hip + 24 * k), knees - 34 * k), (side * (hip + 16 * k), knees + 12 * k), (side * hip * .58f, knees + 28 * k), (side * hip * .2f, knees + 8 * k), (side * hip * .1f, knees - 34 * k));
            Cloth(thigh, BareLeg, shadow: 12);
            using var scope = ink_.Within(thigh);
            if (look_.bottom == "shorts") Cloth(Curve.Closed(new P(side * -20 * k, y - 30 * k, true), new P(side * (hip + 40 * k), y - 30 * k, true), new P(side * (hip + 40 * k), knees - 34 * k, true), (side * hip * .56f, knees - 16 * k), new P(side * -20 * k, knees - 34 * k, true)), lower_, shadow: 6);
            else Pull((side * hip * .2f, y + 20 * k), side * 34, 70 * k, 9 * k, 3, 30);
            ink_.Line(BareLeg.Light.WithAlpha(150), 11 * k, .5f, (side * hip * .3f, knees - 6 * k), (side * hip * .6f, knees + 6 * k), (side * hip * .94f, knees - 10 * k));
        }
    }

    /// <summary>Legs of the small figure when it sits on the ground: the knees are up, the feet lie before it, to the left.</summary>
    public void Squat()
    {
        var k = b_.Leg / 42;
        var (hip, y) = (b_.Hip, b_.HipY);
        var kimono = look_.bottom == "kimono";
        var cloth = look_.bottom is "hakama" or "kimono" or "robe" or "skirt" or "short hakama";
        var (tone, pattern, dye) = kimono ? (inner_, look_.pattern, Dye) : (lower_, look_.lower_pattern, Tone.Mix(lower_.Base, lower_.Light, .5f));
        P far = (-hip - 44 * k, y - 22 * k), near = (-hip - 30 * k, y - 12 * k);      // the knees
        foreach (var (side, knee, hips) in new[] { (-1, far, new P(-hip * .3f, y)), (-1, near, new P(hip * .2f, y + 8 * k)) })
        {
            var ankle = knee + (-26 * k, knee == far ? 22 * k : 30 * k);
            var shin = Curve.Ribbon([knee, P.Mix(knee, ankle, .5f) + (-3 * k, 0), ankle], t => (32 - 8 * t) * k, false);
            Foot(side, ankle);
            Cloth(shin, BareLeg, shadow: 6);
            if (!cloth) Cloth(Curve.Ribbon([hips, P.Mix(hips, knee, .5f) + (0, -4 * k), knee, knee + (-8 * k, 8 * k)], t => (40 - 8 * t) * k, false), look_.bottom == "shorts" ? lower_ : BareLeg, shadow: 7);
        }
        var seat = cloth
            ? Curve.Closed(new P(-b_.Waist, y - 18 * k, true), (near.X, near.Y - 20 * k), (far.X - 12 * k, far.Y - 14 * k), new P(far.X - (look_.bottom is "skirt" or "short hakama" ? 16 : 34) * k, far.Y + 14 * k, true), (near.X - 4 * k, y + 30 * k), (0, y + 37 * k), (hip, y + 34 * k), (hip + 12 * k, y + 14 * k), new P(b_.Waist + 2, y - 18 * k, true))
            : Curve.Closed(new P(-b_.Waist * .3f, y - 18 * k, true), (-hip * .3f, y + 16 * k), (0, y + 35 * k), (hip * .8f, y + 34 * k), (hip + 8 * k, y + 12 * k), new P(b_.Waist + 2, y - 18 * k, true));
        Cloth(seat, tone, pattern, dye, 9);
        using (ink_.Within(seat))
        {
            foreach (var t in stackalloc[] { -.5f, .1f, .6f }) Fold(10 * k, (t * b_.Waist, y - 16 * k), (t * hip - 8 * k, y + 8 * k), (t * hip - (cloth ? 30 : 6) * k, y + 34 * k));
        }
        if (!HasCoat && look_.top is not ("coat" or "smock")) return;
        // the tail of a coat lies on the ground behind
        var tail = Curve.Closed(new P(b_.Waist * .2f, y - 18 * k, true), (hip * .4f, y + 10 * k), new P(hip * .5f, y + 37 * k, true), new P(hip + 26 * k, y + 37 * k, true), (hip + 14 * k, y + 6 * k), new P(b_.Waist + 6, y - 18 * k, true));
        Cloth(tail, HasCoat ? main_ : inner_, look_.pattern, Dye, 8);
        using var scope = ink_.Within(tail);
        ink_.Line(accent_.Base, 7 * k, .5f, (0, y + 33 * k), (hip, y + 33 * k), (hip * 2, y + 33 * k));
    }

    /// <summary>Whoever sleeps lies under a quilt and has laid the arms on a cushion, the head on them. This is the quilt, behind them.</summary>
    public void Quilt()
    {
        var (k, y) = (b_.Small, b_.ShoulderY);
        var quilt = Curve.Twin((0, y - 58 * k), (Bed * .8f, y - 44 * k), (Bed + 66 * k, y + 14 * k), (Bed + 104 * k, y + 90 * k), new P(Bed + 126 * k, Floor - 6 * k, true), (0, Floor));
        var tone = Tone.Of("#4E5C92");
        Cloth(quilt, tone, "seigaiha", Tone.Mix(tone.Base, tone.Light, .4f), 18);
        using var scope = ink_.Within(quilt);
        foreach (var side in stackalloc[] { -1, 1 }) Fold(24 * k, (side * Bed * .7f, y - 40 * k), (side * (Bed + 50 * k), y + 50 * k), (side * (Bed + 80 * k), Floor));
    }

    public void Pillow()
    {
        var k = b_.Small;
        Cushion(k, Bed + 76 * k, b_.ShoulderY + 54 * k, Floor);
    }
}
