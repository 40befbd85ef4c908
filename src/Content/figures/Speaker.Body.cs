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
            Hand.LAP => (b_.Hip * .5f + side * 8 * k, b_.HipY + 20 * k),
            Hand.KNEE => side < 0 ? (b_.Hip * .1f, b_.HipY + 24 * k) : (b_.Hip * 1.3f, b_.HipY + 6 * k),
            _ => throw new ArgumentOutOfRangeException(nameof(hand)),
        };
    }

    /// <summary>Arms that come towards us and seem shorter: both on a table, under the head, or one hand beside the mouth.</summary>
    private (P elbow, P wrist) Raised(int side, Hand hand)
    {
        var k = b_.Small;
        if (hand == Hand.HUG) return (Bend((side * (b_.ShoulderX + 16 * k), b_.ShoulderY + 122 * k)), Hugged + Weapon.Held(look_.weapon, side) + (side * 16 * k, 12 * k));
        if (hand == Hand.WHISPER) return (Bend((side * (b_.ShoulderX + 34 * k), b_.ShoulderY + 112 * k)), (side * 84, 128));
        if (hand == Hand.CROSS) return (Bend((side * (b_.ShoulderX + 18 * k), b_.ShoulderY + 116 * k)), Bend((-side * b_.Chest * .5f, b_.ShoulderY + (side < 0 ? 112 : 96) * k)));
        var y = b_.ShoulderY + (side < 0 ? 42 : 34) * k;
        return ((side * (b_.ShoulderX + 44 * k), y), (-side * b_.ShoulderX * .42f, y + 10 * k));
    }

    /// <summary>Thighs that lie to the right, and what covers them; whoever sits has a stool.</summary>
    private void Lap()
    {
        if (pose_.Sunk > 0) return;     // the knees are drawn up
        using var bent = ink_.Bent(Turn);
        var k = b_.Leg / 62;
        var (w, hip, y) = (b_.Waist + 4, b_.Hip + 8, b_.HipY);
        var top = b_.WaistY + (y - b_.WaistY) * .3f;
        Stool(k, hip, y + 88 * k);
        var kimono = look_.bottom == "kimono";
        var shorter = look_.bottom is "skirt" or "short hakama";
        var bare = look_.bottom is "trousers" or "shorts";
        if (bare || shorter)
            foreach (var (x, lower) in new[] { (92f, 0f), (58f, 26f) }) Shin((hip + x * k, y + (34 + lower) * k), 268 * k);
        if (bare)
        {
            Thighs(k, top);
            return;
        }
        var tone = kimono ? inner_ : lower_;
        var end = y + (shorter ? 128 : look_.bottom == "robe" ? 290 : 350) * k;
        // one cloth over both thighs, that falls from the knees
        var lap = Curve.Closed(new P(-w, top, true), (-hip - 2, y), (-hip - 6 * k, y + 46 * k), (-hip + 12 * k, y + 84 * k), (hip * .4f, y + 94 * k), new P(hip + 22 * k, y + 98 * k, true), new P(hip + 12 * k, end, true), (hip + 70 * k, end + 10 * k), new P(hip + 142 * k, end - 6 * k, true), (hip + 138 * k, (y + end) / 2), (hip + 134 * k, y + 48 * k), (hip + 108 * k, y + 12 * k), (hip + 30 * k, y - 14 * k), (hip - 6 * k, y - 34 * k), new P(w, top, true));
        Cloth(lap, tone, kimono ? look_.pattern : look_.lower_pattern, kimono ? Dye : Tone.Mix(lower_.Base, lower_.Light, .5f), 16);
        using (ink_.Within(lap))
        {
            ink_.Fill(Curve.Closed((-hip - 60 * k, y + 60 * k), (0, y + 74 * k), (hip + 20 * k, y + 84 * k), (hip + 60 * k, y + 74 * k), new P(hip + 190 * k, y + 52 * k, true), new P(hip + 190 * k, end + 20, true), new P(-hip - 60 * k, end + 20, true)).Path, SOFT_SHADOW, SKBlendMode.Multiply);
            foreach (var (t, x, down) in new[] { (-.7f, -hip * .6f, 70f), (-.2f, hip * .1f, 66f), (.3f, hip * .8f, 60f), (.8f, hip + 50 * k, 50f) })
                Fold(17 * k, (t * w, top + 10 * k), (t * w + 30 * k, y + 20 * k), (x, y + down * k));
            foreach (var x in new[] { 34f, 66f, 100f }) Fold(16 * k, (hip + (x + 6) * k, y + 70 * k), (hip + x * k, (y + end) / 2), (hip + (x + 2) * k, end + 10 * k));
            ink_.Line(tone.Light.WithAlpha(150), 10 * k, .6f, (hip * .3f, y + 40 * k), (hip + 40 * k, y + 44 * k), (hip + 110 * k, y + 34 * k));
            ink_.Line(accent_.Base, 18 * k, .5f, (hip - 60 * k, end - 16 * k), (hip + 70 * k, end - 8 * k), (hip + 200 * k, end - 20 * k));
        }
    }

    private void Stool(float k, float hip, float y)
    {
        var floor = y + 308 * k;
        foreach (var x in stackalloc[] { -hip + 2, hip - 10 })
            Cloth(Curve.Closed(new P(x - 9 * k, y + 10 * k, true), new P(x + 9 * k, y + 10 * k, true), new P(x * 1.14f + 9 * k, floor, true), new P(x * 1.14f - 9 * k, floor, true)), Tone.Wood, shadow: 6);
        Cloth(Curve.Closed(new P(-hip, y + 130 * k, true), new P(hip, y + 130 * k, true), new P(hip, y + 146 * k, true), new P(-hip, y + 146 * k, true)), Tone.Wood, shadow: 5);
        Cloth(Curve.Closed(new P(-hip - 26 * k, y - 14 * k, true), new P(hip + 24 * k, y - 14 * k, true), new P(hip + 24 * k, y + 18 * k, true), new P(-hip - 26 * k, y + 18 * k, true)), Tone.Wood, shadow: 8);
    }

    private Tone BareLeg => look_.bottom == "trousers" ? lower_ : look_.Has("leggings") ? Tone.Of("#4A4058") : skin_;

    /// <summary>From the knee to the sole.</summary>
    private void Shin(P knee, float length)
    {
        var k = b_.Leg / 62;
        var ankle = knee + (-4 * k, length);
        Cloth(Curve.Ribbon([knee, P.Mix(knee, ankle, .4f) + (3 * k, 0), ankle], t => (66 - (look_.bottom == "trousers" ? 12 : 30) * t) * k, false), BareLeg, shadow: 12);
        Foot(1, ankle);
    }

    private void Thighs(float k, float top)
    {
        var (w, hip, y) = (b_.Waist + 4, b_.Hip + 10, b_.HipY);
        Cloth(Curve.Closed(new P(-w, top, true), (-hip, y), (-hip + 6 * k, y + 50 * k), (0, y + 66 * k), (hip, y + 30 * k), (hip, y), new P(w, top, true)), lower_, shadow: 8);
        // the far one first
        foreach (var (hips, knee) in new (P, P)[] { ((hip * .5f, y - 2 * k), (hip + 84 * k, y + 16 * k)), ((-hip * .42f, y + 26 * k), (hip + 50 * k, y + 56 * k)) })
        {
            var thigh = Curve.Ribbon([hips, P.Mix(hips, knee, .5f) + (0, -6 * k), knee, knee + (22 * k, 8 * k)], t => (t < .86f ? 84 - 16 * t : 70 - (t - .86f) * 190) * k, false);
            Cloth(thigh, BareLeg, shadow: 12);
            using (ink_.Within(thigh))
            {
                if (look_.bottom == "shorts") Cloth(Curve.Ribbon([hips - (60 * k, 0), P.Mix(hips, knee, .55f)], _ => 120 * k, false), lower_, shadow: 6);
                else
                {
                    Fold(12 * k, hips + (-10 * k, -20 * k), P.Mix(hips, knee, .4f), P.Mix(hips, knee, .8f) + (0, 20 * k));
                    Pull(knee + (0, 24 * k), -60, 50 * k, 8 * k, 3, 30);
                }
                ink_.Line(BareLeg.Light.WithAlpha(140), 8 * k, .5f, P.Mix(hips, knee, .5f) + (0, -26 * k), knee + (0, -22 * k), knee + (20 * k, -10 * k));
            }
        }
    }

    /// <summary>Whoever sleeps sits on the ground, the arms on the knees and the head on them.</summary>
    public void KneesUp()
    {
        var k = b_.Leg / 62;
        var (hip, y) = (b_.Hip + 4 * k, b_.ShoulderY + 30 * k);
        if (look_.bottom is "trousers" or "shorts" or "skirt" or "short hakama")
        {
            foreach (var side in stackalloc[] { -1, 1 }) Shin((side * hip * .46f, y + 20 * k), 268 * k);
            if (look_.bottom is "trousers" or "shorts") return;
        }
        var kimono = look_.bottom == "kimono";
        var tone = kimono ? inner_ : lower_;
        var end = y + (look_.bottom is "skirt" or "short hakama" ? 130 : 306) * k;
        var cloth = Curve.Twin((0, y + 6 * k), (hip * .5f, y - 4 * k), (hip, y + 30 * k), (hip + 10 * k, (y + end) / 2), new P(hip + 18 * k, end, true), (0, end + 10 * k));
        Cloth(cloth, tone, kimono ? look_.pattern : look_.lower_pattern, kimono ? Dye : Tone.Mix(lower_.Base, lower_.Light, .5f), 16);
        using var scope = ink_.Within(cloth);
        foreach (var t in new[] { -.7f, -.1f, .2f, .74f }) Fold(20 * k, (t * hip, y + 20 * k), (t * hip * 1.06f, (y + end) / 2), (t * hip * 1.1f, end + 10 * k));
        ink_.Line(accent_.Base, 18 * k, .5f, (-hip * 2, end - 18 * k), (0, end - 8 * k), (hip * 2, end - 18 * k));
    }
}
