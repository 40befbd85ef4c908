/*
 * Paints the outermost clothes of a figure in three passes that the caller has to fit between the
 * other layers: OverBack before legs and hair, OverFront between trunk and arms, OverShoulders on
 * top. The word in look_.over picks the garment, and one garment may need two passes: a coat has a
 * back and fronts, a cape a back and a shoulder piece. Extras such as fur or beads are tested one
 * by one and can be worn together. The passes share the body's measures, tones, pose and ink, and
 * don't depend on results from each other.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>What is worn over everything else: coats, capes, furs, scarves and chains.</summary>
public sealed partial class Body
{
    /// <summary>Behind legs and hair: the back of a coat or cape.</summary>
    public void OverBack()
    {
        var k = b_.Small;
        float sy = b_.ShoulderY;
        if (look_.over is "coat" or "cape")
        {
            // A cape ends 60 * k below the knee, a coat 35% of the way from knee to ankle.
            // OverFront uses 30%, so a coat's back hangs a little lower and shows under its
            // fronts: with the knee at 400 and the ankle at 600, 470 against 460.
            var end = look_.over == "cape" ? b_.KneeY + 60 * k : P.Mix((0, b_.KneeY), (0, b_.AnkleY), .35f).Y;
            var flare = b_.Hip * (look_.over == "cape" ? 2.2f : 1.8f);
            var back = Curve.Closed((0, sy - 10), (b_.ShoulderX, sy), (b_.Hip + 20, b_.HipY), (flare * .92f, (b_.HipY + end) / 2), new P(flare, end, true), (flare * .5f, end + 18), (0, end - 8), (-flare * .5f, end + 18), new P(-flare, end, true), (-flare * .92f, (b_.HipY + end) / 2), (-b_.Hip - 20, b_.HipY), (-b_.ShoulderX, sy));
            // From the front one sees the inside of the back, hence a mixed, darker lining and not
            // the garment's own colour.
            var lining = Tone.Of(Tone.Mix(accent_.Shade, main_.Deep, .4f));
            Cloth(back, lining, shadow: 20);
            // The folds run to 10 below the hem, and the Within scope trims them to the cloth.
            // They start by the hip's width and end by the flare's, so they spread with the skirt.
            using (ink_.Within(back))
                foreach (var t in new[] { -.75f, -.45f, .5f, .8f }) Fold(34 * k, (t * b_.Hip, b_.HipY), (t * flare * .8f, (b_.HipY + end) / 2), (t * flare, end + 10));
        }
    }

    /// <summary>Before the trunk, behind the arms: the open fronts of a coat.</summary>
    public void OverFront()
    {
        if (!HasCoat) return;
        var k = b_.Small;
        float neck = b_.Neck + 3, sy = b_.ShoulderY;
        // Anything that is neither coat nor happi gets the last length, 130 * k below the hip.
        var end = look_.over == "coat" ? P.Mix((0, b_.KneeY), (0, b_.AnkleY), .3f).Y : look_.over == "happi" ? b_.HipY + 34 * k : b_.HipY + 130 * k;
        var flare = b_.Hip * (look_.over == "coat" ? 1.72f : look_.over == "happi" ? 1.3f : 1.45f);
        foreach (var side in stackalloc[] { -1, 1 })
        {
            // The edge of the opening, from neck to hem. It serves both the panel's outline and
            // the trim, so the two stay together. The outline picks its points by index, so the
            // count of five matters.
            var inner = new P[] { new(side * (neck + 2), b_.NeckY - 12), (side * b_.Chest * .5f, sy + 60 * k), (side * b_.Waist * .62f, b_.WaistY), (side * b_.Hip * .7f, b_.HipY + 30 * k), (side * flare * .62f, end) };
            // The outline goes over the shoulder, down the outside and back up the inner edge from
            // point 4 to 1. Another order would make it cross itself.
            var panel = Curve.Closed(inner[0].Sharp, (side * b_.ShoulderX * .7f, sy - 20 * k), (side * (b_.ShoulderX + b_.Limb * .3f), sy + 8 * k), (side * (b_.Chest + 12), sy + 84 * k), (side * (b_.Waist + 18), b_.WaistY), (side * (b_.Hip + 22), b_.HipY + 10 * k),
                new P(side * flare, end - 8, true), new P(inner[4].X, inner[4].Y, true), inner[3], inner[2], inner[1]);
            Cloth(panel, main_, look_.pattern, Dye, 14);
            using (ink_.Within(panel))
            {
                Fold(20 * k, (side * (b_.Waist + 10), b_.WaistY - 20), (side * b_.Hip * 1.1f, b_.HipY + 40 * k), (side * flare * .86f, end));
                Fold(14 * k, (side * b_.Chest, sy + 60 * k), (side * b_.Chest * .8f, sy + 110 * k), (side * b_.Waist * .8f, b_.WaistY));
                // The stripe spans far more than one panel and is trimmed by it. As both sides use
                // the same line, it matches across the opening.
                if (look_.over == "happi") ink_.Line(accent_.Base, 22 * k, .5f, (-400, end - 20), (0, end - 14), (400, end - 20));
            }
            // the trim that runs around the neck and down
            Cloth(Curve.Ribbon(inner, _ => (look_.over == "happi" ? 30 : 20) * k, false), rarity_ == Rarity.SSR ? Tone.Gold : accent_, shadow: 5);
        }
        if (look_.over == "haori")
        {
            // The cord's ends sit at .52 of the chest, near the panel edge at .5, so it seems tied
            // to both fronts.
            float y = sy + 96 * k, x = b_.Chest * .52f;
            ink_.Cord(third_.Line, 9 * k, (-x, y), (0, y + 16 * k), (x, y));
            ink_.Cord(third_.Base, 5.5f * k, (-x, y), (0, y + 16 * k), (x, y));
            using (ink_.At(0, y + 14 * k, 0, k)) Ornament.Tassel(ink_, third_, 46);
        }
    }

    /// <summary>Over the shoulders and under the chin.</summary>
    public void OverShoulders()
    {
        var k = b_.Small;
        float neck = b_.Neck, sy = b_.ShoulderY, sx = b_.ShoulderX + b_.Limb * .5f;
        if (look_.over == "cape")
        {
            // The side hem lies at about 140. Seen from the front the middle rises to 108 and
            // becomes a sharp notch; from behind it falls to 142 and stays round, as the test
            // against 140 decides.
            var opening = pose_.Behind ? 142 : 108;
            var cape = Curve.Closed(new P(-neck - 6, b_.NeckY - 12, true), (-b_.ShoulderX * .7f, sy - 22 * k), (-sx - 8 * k, sy + 26 * k), new P(-sx - 26 * k, sy + 132 * k, true), (-sx * .5f, sy + 140 * k), new P(0, sy + opening * k, opening < 140), (sx * .5f, sy + 140 * k), new P(sx + 26 * k, sy + 132 * k, true), (sx + 8 * k, sy + 26 * k), (b_.ShoulderX * .7f, sy - 22 * k), new P(neck + 6, b_.NeckY - 12, true), (0, pose_.Behind ? b_.NeckY - 18 * k : sy + 4 * k));
            Cloth(cape, main_, look_.pattern, Dye, 14);
            using (ink_.Within(cape))
            {
                // This trim and its mirror image each pass the middle by 4, so that they meet at
                // the notch without a gap. Only R takes the accent; other rarities get gold.
                ink_.Line(rarity_ == Rarity.R ? accent_.Base : Tone.Gold.Base, 12 * k, .5f, (-sx - 40, sy + 118 * k), (-sx * .5f, sy + 128 * k), (4, sy + (opening - 14) * k));
                ink_.Line(rarity_ == Rarity.R ? accent_.Base : Tone.Gold.Base, 12 * k, .5f, (-4, sy + (opening - 14) * k), (sx * .5f, sy + 128 * k), (sx + 40, sy + 118 * k));
                Fold(18 * k, (-sx * .7f, sy), (-sx * .72f, sy + 60 * k), (-sx * .84f, sy + 140 * k));
                Fold(18 * k, (sx * .6f, sy), (sx * .62f, sy + 60 * k), (sx * .7f, sy + 140 * k));
            }
            if (!pose_.Behind)
                using (ink_.At(0, sy + 10 * k, 0, .9f * k)) Ornament.Star(ink_, Tone.Gold);
        }
        if (look_.Has("epaulettes"))
            foreach (var side in stackalloc[] { -1, 1 })
                using (ink_.At(side * (b_.ShoulderX + 2), sy - 2 * k, side * 16, side * k, k))
                {
                    // The middle cords are the longest: their feet reach 33, the outer ones 29.
                    // The pad follows because it has to cover their tops.
                    for (var i = 0; i < 6; i++) ink_.Cord(i % 2 == 0 ? Tone.Gold.Base : Tone.Gold.Shade, 7, (-18 + i * 8.5f, 6), (-18 + i * 9.5f, 34 - MathF.Abs(i - 2.5f) * 2));
                    Cloth(Curve.Closed((-28, 2), (-12, -13), (18, -12), (34, 4), (18, 14), (-14, 13)), Tone.Gold, shadow: 5);
                }
        if (look_.Has("fur")) Fur(k, neck, sx);
        // The longer ring of 74 goes first and the ring of 53 lies over it.
        if (look_.Has("feathers"))
            for (var ring = 0; ring < 2; ring++)
                for (var i = -8; i <= 8; i++)
                {
                    // Leaving out the middle one opens the collar at the throat and gives 16
                    // feathers to a ring.
                    if (i == 0) continue;
                    var a = i / 8f;
                    var from = new P(a * (neck + 26 * k), b_.NeckY - 6 + (1 - a * a) * 34 * k);
                    var length = (ring == 0 ? 74 : 53) * k;
                    // Feathers near the middle hang almost straight down, the outer ones point
                    // outwards. At a = 1 and k = 1 a long one goes 85.1 across and 38.5 down.
                    var to = from + new P(a * length * 1.15f, length * (1.02f - .5f * MathF.Abs(a)));
                    // The width falls from 22 to 4.4, the .96 keeping the root above zero. The
                    // with expression makes a changed copy, so the shared dark tone stays as it
                    // is.
                    ink_.Cel(Curve.Ribbon([from, P.Mix(from, to, .5f) + (0f, -5f * k), to], t => 22 * k * MathF.Sqrt(1 - t * t * .96f)), ring == 0 ? Tone.Dark with { Base = Tone.Dark.Shade } : Tone.Dark, 6 * k, 2.2f);
                }
        if (look_.Has("scarf"))
        {
            var tone = Tone.Of(look_.scarf_color ?? look_.accent_color);
            // The hanging end comes before the wrap, which hides its upper edge. A look without a
            // scarf colour of its own uses the accent.
            Cloth(Curve.Closed(new P(neck + 4, b_.NeckY + 6, true), (neck + 44 * k, b_.ShoulderY + 40 * k), (neck + 40 * k, b_.WaistY - 50 * k), new P(neck + 66 * k, b_.WaistY + 16 * k, true), new P(neck + 18 * k, b_.WaistY + 22 * k, true), (neck, b_.WaistY - 60 * k), (neck - 14 * k, b_.ShoulderY + 30 * k)), tone, shadow: 9);
            var wrap = Curve.Closed((-neck - 28 * k, b_.NeckY - 26 * k), (0, b_.NeckY - 8 * k), (neck + 28 * k, b_.NeckY - 26 * k), (neck + 44 * k, b_.NeckY + 6 * k), (neck + 26 * k, b_.NeckY + 38 * k), (0, b_.NeckY + 54 * k), (-neck - 28 * k, b_.NeckY + 38 * k), (-neck - 44 * k, b_.NeckY + 6 * k));
            Cloth(wrap, tone, shadow: 11);
            using (ink_.Within(wrap))
            {
                Fold(15 * k, (-neck - 34 * k, b_.NeckY - 8), (0, b_.NeckY + 18 * k), (neck + 34 * k, b_.NeckY + 2));
                Fold(12 * k, (-neck - 20 * k, b_.NeckY + 20 * k), (10, b_.NeckY + 38 * k), (neck + 30 * k, b_.NeckY + 20 * k));
            }
        }
        if (look_.Has("neck bow"))
            using (ink_.At(0, b_.NeckY + 34 * k, 0, k * 1.25f))
                foreach (var side in stackalloc[] { -1, 1 })
                {
                    ink_.Cel(Curve.Closed(new P(0, 2, true), (side * 10, 26), new P(side * 20, 56, true), new P(side * 6, 54, true)), accent_, 4, 2.4f);
                    ink_.Cel(Curve.Closed(new P(0, 0, true), (side * 18, -16), (side * 36, -10), (side * 33, 10), (side * 16, 9)), accent_, 5, 2.4f);
                    ink_.Circle(0, 1, 7, Tone.Gold.Base);
                }
        if (look_.Has("beads"))
            for (var i = -9; i <= 9; i++)
            {
                // From -1 to 1 over 19 beads; 1 - a * a lets the string sag by 92 * k in the
                // middle and by nothing at the ends. Every third bead is gold, the middle and both
                // ends included.
                var a = i / 9f;
                float x = a * (neck + 30 * k), y = b_.NeckY + (1 - a * a) * 92 * k;
                ink_.Circle(x, y, 8 * k, accent_.Line);
                ink_.Circle(x, y, 6 * k, i % 3 == 0 ? Tone.Gold.Base : accent_.Base);
                ink_.Circle(x - 2 * k, y - 2 * k, 2 * k, SKColors.White);
            }
        if (look_.Has("hourglass"))
        {
            ink_.Cord(Tone.Gold.Shade, 3, (-neck - 14 * k, b_.NeckY + 4), (0, sy + 100 * k), (neck + 14 * k, b_.NeckY + 4));
            // The glass's upper bar lies 22 above its middle, so 118 - 22 = 96 meets the cord's
            // lowest point at 100.
            using var scope = ink_.At(0, sy + 118 * k, 8, k);
            ink_.Cel(Curve.Closed(new P(-15, -20, true), new P(15, -20, true), (3, 0), new P(15, 20, true), new P(-15, 20, true), (-3, 0)), Tone.Of("#DCEEF2"), 4, 2.4f);
            ink_.Fill(Curve.Closed(new P(-11, 18, true), (0, 7), new P(11, 18, true)), accent_.Base);
            foreach (var y in new[] { -22f, 22f }) ink_.Cord(Tone.Gold.Base, 6, (-17, y), (17, y));
        }
    }

    /// <summary>A thick collar of fur: one soft mass with a tufted edge.</summary>
    private void Fur(float k, float neck, float reach)
    {
        var outer = new List<P>();
        var inner = new List<P>();
        const int TUFTS = 15;
        P center = (0, b_.NeckY - 4);
        for (var i = 0; i <= TUFTS; i++)
        {
            // Angles count from straight down, from -104 to 104, so the collar rises a little past
            // the horizontal at both ends. Each tuft takes about 13.9 degrees.
            var a = -104 + i * 208f / TUFTS;
            var far = 1 - MathF.Abs(a) / 104 * .12f;
            // With r = 1 the ellipse is .92 of reach wide on each side and 108 * k deep. Sine
            // gives x and cosine y, which puts 0 degrees at the bottom.
            P On(float degrees, float r) => center + (MathF.Sin(degrees * MathF.PI / 180) * r * reach * .92f, MathF.Cos(degrees * MathF.PI / 180) * r * 108 * k);
            outer.Add(On(a, far * .94f).Sharp);
            // The tip stands at 11 of the 13.9 degrees, so the tufts lean one way. Three heights,
            // 1.1, 1.13 and 1.16, take turns. The last pass adds only the closing notch.
            if (i < TUFTS) { outer.Add(On(a + 4, far * 1.07f)); outer.Add(On(a + 11, far * (1.1f + i % 3 * .03f)).Sharp); }
            inner.Add(On(a, .4f));
        }
        // The inner edge has to run back the other way, or the joined outline would cross itself.
        inner.Reverse();
        var fur = Curve.Closed([.. outer, .. inner]);
        Cloth(fur, Tone.Of("#F7F4F6"), shadow: 15);
        using var scope = ink_.Within(fur);
        for (var i = 0; i < 26; i++)
        {
            var a = (-98 + i * 7.8f) * MathF.PI / 180;
            // The remainder spreads the hairs over five depths, .56, .72, .88, .64 and .8 in turn,
            // so that they form no rows. Those that reach past the edge are trimmed by the scope.
            var r = .56f + i * 7 % 5 * .08f;
            P from = center + (MathF.Sin(a) * r * reach * .92f, MathF.Cos(a) * r * 108 * k), to = center + (MathF.Sin(a + .05f) * (r + .2f) * reach * .92f, MathF.Cos(a + .05f) * (r + .2f) * 108 * k);
            ink_.Line(new SKColor(0xFFC4BCD4), 4.5f * k, .3f, from, P.Mix(from, to, .5f) + (3f * k, 0f), to);
        }
    }
}
