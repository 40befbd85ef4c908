/*
 * Paints a figure's neck, legs and clothes in upright coordinates with x = 0 as the middle line;
 * the Body is fixed to one character, build and pose by its constructor. DrawTrunk runs from back
 * to front, and Torso and Bottom each pick their garment by its name in the look. The garment
 * methods compute outlines from the build's measurements and hand them to Cloth, which adds
 * colour, weave, shade and edge, while Fold and Pull lay creases on top, usually inside a clip to
 * the garment. Legs are a separate call, since DrawTrunk does not make it. Bend and Flowing paint
 * nothing: they map upright points into the pose.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>Body and clothes, in the space of the head: hips, legs and everything above them.</summary>
public sealed partial class Body
{
    private readonly Ink ink_;
    private readonly Character who_;
    private readonly Look look_;
    private readonly Build b_;
    private readonly Pose pose_;
    private readonly Tone skin_, main_, inner_, accent_, third_, lower_;
    private readonly Rarity rarity_;
    private readonly bool man_;

    public Body(Ink ink, Character who, Build build, Pose pose, Rarity rarity)
    {
        (ink_, who_, look_, b_, pose_, rarity_) = (ink, who, who.look, build, pose, rarity);
        skin_ = Head.Skin(look_.skin);
        main_ = Tone.Of(look_.main_color);
        // Without an inner colour this is the very same tone as main_, so Cloth's test for main_
        // then also matches garments drawn in inner_.
        inner_ = look_.inner_color is { } inner ? Tone.Of(inner) : main_;
        accent_ = Tone.Of(look_.accent_color);
        third_ = Tone.Of(look_.third_color);
        lower_ = Tone.Of(look_.lower_color ?? look_.accent_color);
        // A boy counts as not man_, so a child in a kimono gets the obi and the higher collar end.
        man_ = who.sex == Sex.M && who.age != Age.CHILD;
    }

    /// <summary>
    /// Both shadows are multiplied onto what lies below, where white would change nothing; the
    /// paler one therefore darkens less. Painted in the normal blend mode they would show as flat
    /// lilac patches.
    /// </summary>
    private static readonly SKColor SHADOW = new(0xFFCAB0D6);
    private static readonly SKColor SOFT_SHADOW = new(0xFFDDC8E0);

    /// <summary>
    /// Turns and leans everything between neck and feet: the trunk is round, shoulders and hips tilt against each other,
    /// and the spine runs from one to the other.
    /// </summary>
    public P Bend(P p) => Turn(pose_.Sits && p.Y > b_.HipY ? new(p.X, b_.HipY + (p.Y - b_.HipY) * SEAT, p.Corner) : p);

    /// <summary>
    /// Works in three steps: shift x for the turn of the chest, find the tilt at this height, then
    /// add the sideways run of the spine. Needs HipY and NeckY to differ and a chest wider than
    /// zero, as both are divided by. The corner flag passes through unchanged.
    /// </summary>
    private P Turn(P p)
    {
        // 0 at the neck, 1 at the hips, above 1 on the legs and negative in the head.
        var down = (p.Y - b_.NeckY) / (b_.HipY - b_.NeckY);
        var t = Math.Clamp(down, 0, 1);
        // Smoothstep, so that the change from shoulders to hips starts and ends gently: a quarter
        // of the way down gives .156 instead of .25.
        t = t * t * (3 - 2 * t);
        // Stays 0 down to the hips, then grows to 2 at two trunk lengths below them.
        var legs = Math.Clamp(down - 1, 0, 2);
        var half = b_.Chest * 1.3f;
        // The hips take only 55 % of the chest's turn.
        var turn = pose_.Chest * (1 - .45f * t) * MathF.PI / 180;
        // Like the front of a cylinder, the middle moves most and the sides stay put: with half =
        // 130 and a turn of 20 degrees, x = 0 at the neck moves by about 27.6, x = 130 not at all.
        // The last factor fades the shift out above the neck, reaching 0 a sixth of a trunk length
        // up, so the head is not dragged along.
        var x = p.X + MathF.Sin(turn) * half * .62f * MathF.Max(0, 1 - MathF.Pow(MathF.Abs(p.X) / half, 2.6f)) * Math.Clamp(1 + down * 6, 0, 1);
        // The shoulders' tilt blends into that of the hips, which then dies away along the legs
        // and is gone at legs = 2.
        var tilt = (pose_.Shoulders * (1 - t) + pose_.Hips * t * (1 - legs * .5f)) * MathF.PI / 180;
        // the hips swing out to the side on which the weight rests, the feet come back under the head
        var spine = -MathF.Sin(pose_.Lean * MathF.PI / 180) * (b_.HipY - b_.NeckY) * (MathF.Max(0, down) > 1 ? 1 + legs * .35f - legs * legs * .3f : MathF.Max(0, down));
        // The factor in spine grows evenly to 1 at the hips, stays continuous there, peaks near
        // 1.1 on the thighs and falls to .5 at legs = 2. The tilt is applied as a shear, y
        // changing in proportion to x, so the middle line keeps its height.
        return new(x * (1 - MathF.Abs(MathF.Sin(turn)) * .12f) + spine, p.Y + x * MathF.Sin(tilt), p.Corner);
    }

    /// <summary>Cloth that hangs below the waist follows the body, and the wind the more, the looser it is.</summary>
    public Func<P, P> Flowing(float looseness) => p =>
    {
        // The body's movement comes first and the wind is added to its result; the depth below the
        // waist is still measured on the upright point, so the pose does not alter how strongly
        // the wind takes hold.
        var at = Bend(p);
        var down = MathF.Max(0, p.Y - b_.WaistY) / 100;
        // Nothing moves at the waist or above it, which keeps the cloth attached to the trunk.
        if (down == 0) return at;
        var force = MathF.Sin(pose_.Wind * MathF.PI / 180) * looseness;
        // The drift grows faster than the depth, with a ripple whose phase also depends on x, so
        // neighbouring points do not swing alike. With a force of .5 and 100 below the waist this
        // gives 11 sideways, up to 6 of ripple either way, and a lift of 3.5. The lift uses the
        // absolute force, as cloth rises whichever way the wind blows.
        return new(at.X + force * (22 * MathF.Pow(down, 1.5f) + 12 * MathF.Min(1, down) * MathF.Sin(down * 2.2f + p.X * .02f)), at.Y - MathF.Abs(force) * 7 * MathF.Pow(down, 1.4f), p.Corner);
    };

    /// <summary>A piece of cloth: colour, pattern, shadow on the far side, outline; no edge where it grows out of a joint.</summary>
    private void Cloth(Curve shape, Tone tone, string pattern = "", SKColor dye = default, float shadow = 12, P? joint = null)
    {
        ink_.Fill(shape, tone.Base);
        // the finest clothes are woven with gold
        if (pattern == "" && rarity_ == Rarity.SSR && (tone == main_ || (tone == lower_ && look_.bottom is "hakama" or "skirt"))) (pattern, dye) = (who_.sex == Sex.M ? "asanoha" : "seigaiha", Tone.Mix(tone.Base, Tone.Gold.Base, .38f));
        // Small figures get the weave at .6 of its size. When no weave comes back for the name,
        // the plain base colour stays.
        if (pattern != "" && Pattern.Of(pattern, dye, b_.Small < .8f ? .6f : 1) is { } weave) ink_.Fill(shape, weave);
        var k = b_.Small;
        if (shadow > 0)
            using (ink_.Within(shape))
            using (ink_.Layer(1, SKBlendMode.Multiply))
            {
                // The soft rim is painted in a layer of its own, so that the glow with DstOut rubs
                // out only this rim around the joint and not the colour beneath. The layer is
                // multiplied onto the cloth when it closes.
                ink_.Round(shape, shadow * 2.6f * k, SOFT_SHADOW);
                if (joint is { } root) ink_.Glow(root.X, root.Y, b_.Limb * 2, SKColors.Black, SKBlendMode.DstOut);
            }
        using var scope = ink_.Saved();
        if (joint is { } j)
        {
            // Keeps a circle around the joint free of the hard shadow and the outline below, so
            // that a sleeve, for example, would run into the shoulder without a seam. The clip
            // lasts until scope ends with the method.
            using var round = new SKPath();
            round.AddCircle(j.X, j.Y, b_.Limb * 1.16f);
            ink_.Canvas.ClipPath(round, SKClipOperation.Difference, true);
        }
        if (shadow > 0)
            using (ink_.Within(shape))
            {
                // A copy is shifted up and to the left and its outside is filled, within the
                // shape: what remains is a crescent along the right and lower edges. With a shadow
                // of 12 at full size it is 9 wide on the right and 6 high below. The shape itself
                // must stay unmoved, as the outline still needs it.
                using var moved = shape.Copy();
                moved.Transform(SKMatrix.CreateTranslation(-shadow * .75f * k, -shadow * .5f * k));
                moved.FillType = SKPathFillType.InverseWinding;
                ink_.Fill(moved, SHADOW, SKBlendMode.Multiply);
            }
        // Comes last, so that neither weave nor shadow covers the line.
        ink_.Outline(shape, tone.Line, 3.2f);
    }

    /// <summary>A fold: a soft valley with a sharp crease where the cloth is tight.</summary>
    private void Fold(float width, params ReadOnlySpan<P> points)
    {
        // The order of the points matters: the valley is widest about 29 % of the way along, so
        // the first point belongs at the tight end.
        ink_.Fill(Curve.Ribbon(points, t => width * .8f * MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(t * .97f + .03f, .6f)), 1.3f)).Path, SOFT_SHADOW, SKBlendMode.Multiply);
        // The crease reaches its full width after about 13 % of the way and then thins to nothing
        // at the last point.
        ink_.Fill(Curve.Ribbon(points, t => width * .3f * MathF.Pow(1 - t, .6f) * MathF.Min(1, .2f + t * 6)).Path, SHADOW, SKBlendMode.Multiply);
    }

    /// <summary>Creases that start at an edge where the cloth is pulled, side by side, and run out in it.</summary>
    private void Pull(P at, float degrees, float length, float width, int count = 3, float spread = 26)
    {
        for (var i = 0; i < count; i++)
        {
            // Centred around zero: three creases give -1, 0 and 1, two give -.5 and .5. This
            // steers both the angle and the sideways offset of the start.
            var middle = i - (count - 1) / 2f;
            var a = degrees + middle * spread;
            // Uneven lengths keep the creases from looking like a comb: the first three get .74,
            // .48 and 1 times the length, then the sequence repeats.
            var far = length * (1 - (i + 1) % 3 * .26f);
            var from = at.Reach(middle * width * 2, degrees + 90);
            // The spine begins one width behind the edge, so the tapered start falls outside the
            // cloth. Callers have to clip to the garment, or these tips would show beyond it. The
            // end bends back towards the middle direction.
            ReadOnlySpan<P> spine = [from.Reach(-width, a), from.Reach(far * .45f, a), from.Reach(far, a - middle * 16)];
            ink_.Fill(Curve.Ribbon(spine, t => width * 1.5f * MathF.Min(1, t * 5) * MathF.Pow(1 - t, .8f)).Path, SOFT_SHADOW, SKBlendMode.Multiply);
            ink_.Fill(Curve.Ribbon(spine, t => width * .55f * MathF.Min(1, t * 6) * MathF.Pow(1 - t, 1.2f)).Path, SHADOW, SKBlendMode.Multiply);
        }
    }

    /// <summary>A trunk is pulled under the arms and gathered at the belt.</summary>
    private void Tension(float k, float sy)
    {
        foreach (var side in stackalloc[] { -1, 1 })
        {
            // Angles and x change sign with the side, which makes the two sides mirror each other.
            // The creases from the arms run downwards, those from the belt upwards; Torso and
            // Kimono call this inside a clip to the trunk.
            Pull((side * b_.Chest * 1.06f, sy + 70 * k), side * -48, 74 * k, 8 * k, 2, 30);
            Pull((side * b_.Waist * .72f, b_.WaistY + 2 * k), 180 + side * 16, 62 * k, 7 * k, 2, 18);
        }
    }

    // ---- legs and what covers them

    /// <summary>The leg that bears no weight stands further out.</summary>
    private int Leading => pose_.Hips >= 0 ? 1 : -1;
    private P Hip(int side) => new(side * b_.Hip * .5f, b_.HipY);
    /// <summary>
    /// With a stride of 10 the leading thigh stands at 10.5 degrees and its shin at 1, the other
    /// thigh at 3 and its shin at 4.5. Skirts and hakama take their hem from these joints, so a
    /// change here widens the clothes as well.
    /// </summary>
    private P Knee(int side) => Hip(side).Reach(b_.KneeY - b_.HipY, side * pose_.Stride * (side == Leading ? 1.05f : .3f));
    private P Ankle(int side) => Knee(side).Reach(b_.AnkleY - b_.KneeY, side * pose_.Stride * (side == Leading ? .1f : .45f));

    public void Leg(int side)
    {
        // A seated figure has its legs left out here; Bottom hands over to Lap instead.
        if (pose_.Sits) return;
        P h = Hip(side), k = Knee(side), a = Ankle(side);
        var bare = look_.bottom is "shorts" or "short hakama" or "skirt";
        // Leggings count only where the garment leaves the leg bare. Under a kimono, long hakama
        // or robe the leg is just dark, as little of it shows.
        var tone = bare ? look_.Has("leggings") ? Tone.Of("#4A4058") : skin_ : look_.bottom == "trousers" ? lower_ : Tone.Dark;
        // thigh, knee, calf, ankle
        var leg = Curve.Ribbon([h - (0f, 20f), k, a], t => b_.Leg * (look_.bottom == "trousers" ? 1.2f - .34f * t : 1.12f - .62f * t + .17f * MathF.Exp(-MathF.Pow((t - .68f) / .14f, 2))), false);
        // Trousers narrow evenly from 1.2 to .86 of the leg's width. The other legs go from 1.12
        // to .5, with a bump centred at .68 for the calf, where the width is about .87. The ribbon
        // starts 20 above the hip joint, so that the garment overlaps its upper end.
        Cloth(leg, tone, shadow: 14);
        if (look_.bottom == "trousers")
        {
            Fold(12, k + (-b_.Leg * .3f, -16f), k + (4f, 4f), k + (b_.Leg * .3f, -2f));
            Fold(10, k + (b_.Leg * .3f, 10f), k + (0f, 26f), k + (-b_.Leg * .2f, 30f));
        }
        Foot(side, a);
    }

    private void Foot(int side, P a)
    {
        // The shoe's coordinates are laid out for a leg width of 62 and scaled to the actual one.
        var k = b_.Leg / 62;
        // The origin is the ankle. A negative x scale mirrors the shoe for the left side of the
        // picture, so one set of points serves both feet, with the toes pointing outwards.
        using var scope = ink_.At(a.X, a.Y, side * -4, side * k, k);
        var boots = look_.shoes == "boots";
        if (boots)
        {
            Cloth(Curve.Closed(new P(-27, -120, true), (0, -112), new P(27, -120, true), (24, -50), (26, 0), (42, 34), new P(44, 56, true), (6, 62), new P(-28, 56, true), (-26, 10), (-23, -50)), Tone.Of("#6A4438"), shadow: 9);
            ink_.Line(Tone.Of("#6A4438").Deep, 4, (-26, 46), (8, 51), (43, 44));
            ink_.Line(accent_.Base, 7, .1f, (-25, -108), (0, -101), (25, -108));
            Fold(7, (-20, -10), (2, -3), (22, -12));
            return;
        }
        // split-toed socks on sandals
        Cloth(Curve.Closed((-20, -20), (18, -20), (22, 6), (40, 34), (34, 50), (0, 54), (-24, 48), (-22, 10)), Tone.Paper, shadow: 8);
        Cloth(Curve.Closed(new P(-30, 46, true), (4, 52), new P(45, 44, true), new P(46, 58, true), (4, 66), new P(-30, 60, true)), Tone.Wood, shadow: 4);
        ink_.Line(accent_.Base, 6, (-20, 34), (8, 20), (14, 50));
        ink_.Line(accent_.Base, 6, (36, 36), (16, 24), (14, 50));
    }

    public void Bottom()
    {
        if (pose_.Sits)
        {
            Lap();
            return;
        }
        P kl = Knee(-1), kr = Knee(1), al = Ankle(-1), ar = Ankle(1);
        // The upper edge sits a tenth of the way from waist to hips, where the belt or obi drawn
        // later covers it.
        var top = b_.WaistY + (b_.HipY - b_.WaistY) * .1f;
        var (w, hip) = (b_.Waist + 4, b_.Hip + 10);
        switch (look_.bottom)
        {
            case "hakama":
            case "short hakama":
                {
                    var shorter = look_.bottom == "short hakama";
                    var end = shorter ? b_.KneeY - 30 * b_.Small : b_.AnkleY - 8;
                    // The hem hangs from the outer joints, the knees for the short cut and the
                    // ankles for the long one, so it spreads with the stance.
                    float l = (shorter ? kl.X : al.X) - b_.Hip * .72f, r = (shorter ? kr.X : ar.X) + b_.Hip * .72f;
                    var skirt = Curve.Closed(new P(-w, top, true), (-hip - 6, b_.HipY + 20), (P.Mix((-hip, 0), (l, 0), .62f).X, (b_.HipY + end) / 2), new P(l, end, true),
                        (l * .5f, end + 16), new P(-6, end - 6, true), (r * .5f, end + 16), new P(r, end, true), (P.Mix((hip, 0), (r, 0), .62f).X, (b_.HipY + end) / 2), (hip + 6, b_.HipY + 20), new P(w, top, true));
                    Cloth(skirt, lower_, look_.lower_pattern, Tone.Mix(lower_.Base, lower_.Light, .5f), 20);
                    using (ink_.Within(skirt))
                        foreach (var t in new[] { -.72f, -.42f, -.14f, .16f, .46f, .76f })
                        {
                            // Maps t from -1..1 onto the hem between l and r: -.72 lands at 14 %
                            // of its width, .76 at 88 %. The pleats thus follow an uneven stance.
                            // They run 20 past the hem and rely on the clip.
                            P from = (t * w * 1.1f, top), to = ((l + (r - l) * (t + 1) / 2), end + 20);
                            Fold(24 * b_.Small, P.Mix(from, to, .05f), P.Mix(from, to, .5f) + (t * 10, 0f), to);
                            ink_.Line(lower_.Line, 3, .8f, from, P.Mix(from, to, .5f) + (t * 10 - 5, 0f), to);
                        }
                    if (rarity_ == Rarity.SSR) Hem(skirt, 26, (l, end), (l * .5f, end + 16), (-6, end - 6), (r * .5f, end + 16), (r, end));
                    break;
                }
            case "kimono":
                {
                    var end = b_.AnkleY - 6;
                    // The kimono adds far less than the hakama beyond the ankles, .34 instead of
                    // .72 of the hip, which keeps it narrow.
                    var l = al.X - b_.Hip * .34f;
                    var r = ar.X + b_.Hip * .34f;
                    var skirt = Curve.Closed(new P(-w, top, true), (-hip, b_.HipY + 24), (l + 4, b_.KneeY), new P(l - 8, end, true), (0, end + 12), new P(r + 8, end, true), (r - 4, b_.KneeY), (hip, b_.HipY + 24), new P(w, top, true));
                    Cloth(skirt, inner_, look_.pattern, Dye, 20);
                    using (ink_.Within(skirt))
                    {
                        // the over-lapping front, its lining shows at the hem
                        var lap = Curve.Closed(new P(-w * .3f, top, true), (-b_.Hip * .1f, b_.KneeY - 60), new P(-b_.Hip * .34f, end + 30, true), new P(-b_.Hip * .75f, end + 30, true), (-b_.Hip * .26f, b_.KneeY + 30));
                        ink_.Fill(lap, accent_.Base);
                        ink_.Line(inner_.Line, 4, .8f, (-w * .3f, top), (-b_.Hip * .1f, b_.KneeY - 60), (-b_.Hip * .34f, end + 30));
                        Fold(26, (b_.Hip * .6f, b_.HipY), (b_.Hip * .3f, b_.KneeY - 40), (b_.Hip * .5f, end));
                        Fold(20, (-b_.Hip * .7f, b_.HipY + 30), (-b_.Hip * .55f, b_.KneeY), (-b_.Hip * .66f, end));
                        Fold(18, (b_.Hip * .1f, b_.KneeY - 30), (b_.Hip * .05f, b_.KneeY + 80), (b_.Hip * .16f, end));
                    }
                    Hem(skirt, 22, (l - 8, end), (0, end + 12), (r + 8, end));
                    break;
                }
            case "skirt":
            case "robe":
                {
                    var end = look_.bottom == "skirt" ? b_.KneeY - 26 * b_.Small : b_.AnkleY - 60 * b_.Small;
                    var flare = b_.Hip * (look_.bottom == "skirt" ? 1.75f : 1.7f);
                    var p = new List<P> { new(-w, top, true), (-hip - 8, b_.HipY + 6), new P(-flare, end - 16, true) };
                    // Seven points between the corners form the waves: odd ones hang 15 lower than
                    // even ones, and a bow of up to 12 is added towards the middle. So i = 1 gives
                    // end + 16, i = 2 gives end + 4 and i = 4 gives end + 10.
                    for (var i = 1; i < 8; i++) p.Add((-flare + i * flare / 4, end + (i % 2 == 0 ? -2 : 13) + (4 - MathF.Abs(i - 4)) * 3));
                    p.AddRange([new P(flare, end - 16, true), (hip + 8, b_.HipY + 6), new P(w, top, true)]);
                    var skirt = Curve.Closed([.. p]);
                    Cloth(skirt, lower_, look_.lower_pattern, Tone.Mix(lower_.Base, lower_.Light, .6f), 18);
                    using (ink_.Within(skirt))
                        foreach (var t in new[] { -.7f, -.34f, .02f, .38f, .74f })
                            Fold(26 * b_.Small, (t * w * .8f, top + 16), (t * hip * 1.1f, (top + end) / 2), (t * flare, end + 20));
                    Hem(skirt, 18, [.. p[2..^3]]);
                    break;
                }
            case "shorts":
                foreach (var side in stackalloc[] { -1, 1 })
                {
                    var h = Hip(side);
                    // The leg of the shorts ends 62 % of the way to the knee and follows its
                    // slant.
                    var e = P.Mix(h, Knee(side), .62f);
                    var n = b_.Leg * .74f;
                    // Each half reaches 2 past the middle line at the crotch, so the two overlap
                    // there and leave no gap.
                    Cloth(Curve.Closed(new P(0, top, true), new P(side * w, top, true), (side * hip, b_.HipY), new P(e.X + side * n, e.Y, true), (e.X, e.Y + 10), new P(e.X - side * n, e.Y + 2, true), new P(-side * 2, b_.HipY + 40 * b_.Small, true)), lower_, shadow: 12);
                    ink_.Line(accent_.Light, 4, .5f, (e.X + side * n, e.Y - 14), (e.X, e.Y - 4), (e.X - side * n, e.Y - 12));
                }
                break;
            default:
                {
                    // trousers: the seat has no edge of its own, only folds that run to the legs
                    var k = b_.Small;
                    // Any name without a case of its own ends up here too. The seat is filled
                    // without an outline; only the sides and the middle get lines, so that it
                    // merges with trouser legs painted beneath it.
                    var seat = Curve.Closed(new P(-w, top, true), (-hip + 9, b_.HipY), new P(-hip + 12, b_.HipY + 34 * k, true), new P(-4, b_.HipY + 74 * k, true), new P(4, b_.HipY + 74 * k, true), new P(hip - 12, b_.HipY + 34 * k, true), (hip - 9, b_.HipY), new P(w, top, true));
                    ink_.Fill(seat, lower_.Base);
                    ink_.Line(lower_.Line, 3.4f, .3f, (-w, top), (-hip + 9, b_.HipY), (-hip + 11, b_.HipY + 50 * k));
                    ink_.Line(lower_.Line, 3.4f, .3f, (w, top), (hip - 9, b_.HipY), (hip - 11, b_.HipY + 50 * k));
                    ink_.Line(lower_.Line, 3.4f, .6f, (2, b_.HipY - 14 * k), (3, b_.HipY + 30 * k), (0, b_.HipY + 72 * k));
                    Fold(12 * k, (4, b_.HipY + 50 * k), (hip * .4f, b_.HipY + 36 * k), (hip * .86f, b_.HipY + 40 * k));
                    Fold(12 * k, (-2, b_.HipY + 56 * k), (-hip * .4f, b_.HipY + 42 * k), (-hip * .8f, b_.HipY + 50 * k));
                    break;
                }
        }
    }

    /// <summary>A band that follows the lower edge.</summary>
    private void Hem(Curve skirt, float width, params P[] edge)
    {
        using var scope = ink_.Within(skirt);
        var k = b_.Small;
        var trim = rarity_ == Rarity.SSR ? Tone.Gold : accent_;
        ink_.Cord(trim.Base, width * k, Above(width * k + 4));
        ink_.Cord(trim.Light, 3 * k, Above(width * 1.7f * k + 4));

        // Widening x by a tenth pushes the ends of the band past the sides of the skirt, where the
        // clip trims them flush.
        P[] Above(float far) => Array.ConvertAll(edge, point => new P(point.X * 1.1f, point.Y - far));
    }

    /// <summary>
    /// The finest rarity mixes the pattern's colour, or else the main colour, with 60 % gold.
    /// Otherwise the given colour is used as it is, and without one a blend of inner and accent
    /// colour. A given colour must be readable by SKColor.Parse, which throws if it is not.
    /// </summary>
    private SKColor Dye => rarity_ == Rarity.SSR ? Tone.Mix(look_.pattern_color is { } plain ? SKColor.Parse(plain) : main_.Base, Tone.Gold.Base, .6f) : look_.pattern_color is { } dye ? SKColor.Parse(dye) : Tone.Mix(inner_.Base, accent_.Base, .55f);

    // ---- trunk

    /// <summary>All of it, from the back of the collar to what hangs over the waist.</summary>
    public void DrawTrunk()
    {
        // The neck is painted over the back of the collar, which makes the collar seem to pass
        // behind it.
        CollarBack();
        Neck();
        // Tucked decides which of the two halves overlaps the other: a coat or smock must cover
        // the top of the lower garment, anything else must vanish into it.
        if (!Tucked) Bottom();
        Torso();
        if (Tucked) Bottom();
        // Has to follow both halves, as the belt hides the place where they meet.
        Waist();
        OverFront();
    }

    /// <summary>The part of the collar that runs behind the neck.</summary>
    public void CollarBack()
    {
        var k = b_.Small;
        if (look_.top is "smock" or "vest" or "shirt") return;
        // Gold wins for a coat of the finest rarity; "plain collar" has an effect only when no
        // coat is worn.
        var tone = HasCoat && rarity_ == Rarity.SSR ? Tone.Gold : look_.top == "coat" || HasCoat || !look_.Has("plain collar") ? accent_ : inner_;
        float n = b_.Neck + 17 * k, y = b_.NeckY;
        // Uses the shade of the chosen tone as its base colour, because this part lies at the
        // back, and therefore needs no shadow of its own.
        Cloth(Curve.Closed(new P(-n - 6 * k, y + 2, true), (-n - 5 * k, y - 15 * k), (-n * .66f, y - 32 * k), (0, y - 38 * k), (n * .66f, y - 32 * k), (n + 5 * k, y - 15 * k), new P(n + 6 * k, y + 2, true), (0, y + 30 * k)), Tone.Of(tone.Shade), shadow: 0);
    }

    public void Neck()
    {
        var n = b_.Neck;
        // Reaches out to 80 % of the shoulders and well below them, so that skin is there wherever
        // a neckline leaves it open; Torso later covers the rest.
        var neck = Curve.Closed(new P(-n, 84, true), new P(-n - 1, b_.NeckY - 6), (-n - 18, b_.ShoulderY - 16), new P(-b_.ShoulderX * .8f, b_.ShoulderY + 6, true), new P(0, b_.ShoulderY + 80 * b_.Small, true),
            new P(b_.ShoulderX * .8f, b_.ShoulderY + 6, true), (n + 18, b_.ShoulderY - 16), new P(n + 1, b_.NeckY - 6), new P(n, 84, true));
        ink_.Fill(neck, skin_.Base);
        using (ink_.Within(neck))
        {
            // the head throws its shadow on the neck
            ink_.Fill(Curve.Closed((-n - 20, 80), (n + 20, 80), (n + 8, b_.NeckY - 4), (6, b_.NeckY + 16), (-n + 4, b_.NeckY - 2)), skin_.Shade);
            ink_.Line(skin_.Deep, 3, .2f, (-10, b_.ShoulderY - 4), (-30, b_.ShoulderY - 10), (-58, b_.ShoulderY - 8));
            ink_.Line(skin_.Deep, 3, .2f, (10, b_.ShoulderY - 4), (30, b_.ShoulderY - 10), (58, b_.ShoulderY - 8));
        }
        ink_.Outline(neck, skin_.Line, 2.8f);
    }

    private Curve Trunk(float grow = 0, float down = 0)
    {
        // The points run down one side, from the middle of the neck to the middle below the hips.
        // Growing widens the trunk from the shoulder point down but leaves the neckline alone.
        // Lowering the hem by 100 also flares it by 6.
        var n = b_.Neck + 3;
        return Curve.Twin(new P(0, b_.NeckY + 8), new P(n, b_.NeckY - 9, true), (b_.ShoulderX * .62f, b_.ShoulderY - 21 * b_.Small), (b_.ShoulderX + b_.Limb * .22f + grow, b_.ShoulderY + 4), (b_.Chest + grow + 4, b_.ShoulderY + 76 * b_.Small),
            (b_.Waist + grow, b_.WaistY), new P(b_.Hip * .96f + grow + down * .06f, b_.HipY + down, true), (0, b_.HipY + 8 + down));
    }

    /// <summary>Coats and smocks hang over what is worn below; everything else is tucked in.</summary>
    public bool Tucked => look_.top is not ("coat" or "smock");

    /// <summary>What holds the clothes together, drawn when both halves are there.</summary>
    public void Waist()
    {
        // A sash replaces the coat's buckled belt. With a kimono a man gets a knotted belt and
        // everyone else the obi; other tops get a wooden-coloured belt with a buckle.
        var k = b_.Small;
        if (look_.top is "coat") Belt(b_.WaistY + 6 * k, 24 * k, look_.Has("sash") ? accent_ : Tone.Wood, !look_.Has("sash"));
        else if (look_.top is not "kimono") Belt(b_.WaistY + 8 * k, 20 * k, Tone.Wood, true);
        else if (man_) Belt(b_.WaistY + 18 * k, 32 * k, look_.Has("rope") ? Tone.Of("#D8BC7A") : accent_, false);
        else Obi(k);
        // Last, as the apron lies over the belt and brings one of its own.
        if (look_.Has("apron")) Apron(k, b_.Neck + 3, b_.ShoulderY);
    }

    public void Torso()
    {
        var k = b_.Small;
        float neck = b_.Neck + 3, sy = b_.ShoulderY, mid = sy + 74 * k;
        switch (look_.top)
        {
            case "shirt":
            case "vest":
            case "smock":
                {
                    var trunk = Trunk(look_.top == "smock" ? 8 : 0);
                    // Under a vest the trunk is the shirt: it takes the third colour without a
                    // pattern, and the pattern goes to the vest panels instead.
                    Cloth(trunk, look_.top == "vest" ? third_ : inner_, look_.top == "vest" ? "" : look_.pattern, Dye);
                    using (ink_.Within(trunk))
                    {
                        // The neckline is not cut out: skin is painted onto the cloth, then the
                        // shadow of the head on that skin. The points above the neck are trimmed
                        // by the clip.
                        ink_.Fill(Curve.Closed(new P(-neck, b_.NeckY - 20, true), new P(neck, b_.NeckY - 20, true), new P(0, sy + 24 * k, true)), skin_.Base);
                        ink_.Fill(Curve.Closed(new P(-neck, b_.NeckY - 20, true), new P(neck, b_.NeckY - 20, true), (neck * .6f, b_.NeckY + 4), (0, b_.NeckY + 12)), skin_.Shade);
                        Tension(k, sy);
                    }
                    if (look_.top == "vest")
                        foreach (var side in stackalloc[] { -1, 1 })
                            Cloth(Curve.Closed(new P(side * neck * 1.3f, b_.NeckY + 2, true), (side * b_.ShoulderX * .66f, sy - 18 * k), new P(side * b_.ShoulderX * .93f, sy - 6 * k, true), (side * b_.Chest * .86f, sy + 50 * k), (side * b_.Chest, sy + 90 * k), (side * (b_.Waist + 3), b_.WaistY), new P(side * b_.Hip * .99f, b_.HipY - 4, true),
                                new P(side * b_.Hip * .3f, b_.HipY + 16 * k, true), new P(side * 3, b_.WaistY + 30 * k, true), new P(side * 3, mid + 16 * k, true)), lower_, look_.pattern, Tone.Mix(lower_.Base, lower_.Light, .5f), 9);
                    foreach (var side in stackalloc[] { -1, 1 })
                        Cloth(Curve.Closed(new P(side * neck, b_.NeckY - 11, true), new P(0, sy + 26 * k, true), new P(side * 24 * k, sy + 44 * k, true), new P(side * (neck + 20 * k), b_.NeckY + 14, true)), look_.top == "vest" ? Tone.Paper : third_, shadow: 4);
                    // The buttons sit on the middle line, below the point where the two vest
                    // panels come within 6 of each other.
                    if (look_.top == "vest" && !man_)
                        for (var i = 0; i < 3; i++) { ink_.Circle(0, mid + (28 + i * 26) * k, 5 * k, Tone.Gold.Line); ink_.Circle(-1, mid + (27 + i * 26) * k, 3.6f * k, Tone.Gold.Light); }
                    break;
                }
            case "coat":
                {
                    var trunk = Trunk(3);
                    Cloth(trunk, inner_, look_.pattern, Dye);
                    using (ink_.Within(trunk))
                    {
                        ink_.Line(inner_.Line, 4, .2f, (8 * k, sy + 10 * k), (12 * k, b_.WaistY), (6 * k, b_.HipY + 10));
                        Tension(k, sy);
                    }
                    // standing collar and lapels
                    foreach (var side in stackalloc[] { -1, 1 })
                    {
                        // Drawn after the clip has ended, since the standing collar rises above
                        // the trunk's outline.
                        Cloth(Curve.Closed(new P(side * (neck - 3), b_.NeckY - 36 * k, true), new P(side * (neck + 13 * k), b_.NeckY - 30 * k, true), (side * (neck + 20 * k), b_.NeckY + 6 * k), new P(side * 10 * k, sy + 34 * k, true), new P(side * 2, b_.NeckY + 24 * k, true)), accent_, shadow: 5);
                        if (!look_.Has("plain buttons"))
                            for (var i = 0; i < (look_.Has("armour") ? 2 : 4); i++)
                            {
                                // The rows are centred on 8 k rather than on 0, because the front
                                // closes there: the first pair sits at 38 k and -22 k. They draw
                                // closer by 2.5 k on each side as they go down.
                                float x = side * (30 - i * 2.5f) * k + 8 * k, y = sy + (58 + i * 30) * k;
                                ink_.Circle(x, y, 6.4f * k, Tone.Gold.Line);
                                ink_.Circle(x, y, 4.8f * k, Tone.Gold.Base);
                                ink_.Circle(x - 1.4f * k, y - 1.4f * k, 1.8f * k, Tone.Gold.Light);
                            }
                    }
                    break;
                }
            default:
                Kimono(k, neck, sy);
                break;
        }
        if (look_.Has("armour")) Armour(k, sy);
    }

    private void Apron(float k, float neck, float sy)
    {
        var end = P.Mix((0, b_.HipY), (0, b_.KneeY), .62f).Y;
        var apron = Curve.Closed(new P(-b_.Chest * .62f, sy + 26 * k, true), (0, sy + 36 * k), new P(b_.Chest * .62f, sy + 26 * k, true), (b_.Waist * .95f, sy + 120 * k), new P(b_.Waist + 6, b_.WaistY, true), (b_.Hip * 1.05f, b_.HipY + 10 * k), new P(b_.Hip, end, true), (0, end + 14 * k),
            new P(-b_.Hip, end, true), (-b_.Hip * 1.05f, b_.HipY + 10 * k), new P(-b_.Waist - 6, b_.WaistY, true), (-b_.Waist * .95f, sy + 120 * k));
        // The straps come before the apron, so that its upper edge hides their lower ends.
        ink_.Cord(accent_.Shade, 13 * k, (-b_.Chest * .55f, sy + 32 * k), (-neck - 4, b_.NeckY));
        ink_.Cord(accent_.Shade, 13 * k, (b_.Chest * .55f, sy + 32 * k), (neck + 4, b_.NeckY));
        Cloth(apron, accent_, shadow: 14);
        Cloth(Curve.Closed(new P(-34 * k, b_.WaistY + 50 * k, true), new P(44 * k, b_.WaistY + 50 * k, true), new P(40 * k, b_.WaistY + 116 * k, true), (4, b_.WaistY + 122 * k), new P(-30 * k, b_.WaistY + 116 * k, true)), accent_, shadow: 6);
        Belt(b_.WaistY + 4 * k, 20 * k, Tone.Wood, true);
    }

    private void Kimono(float k, float neck, float sy)
    {
        var trunk = Trunk();
        Cloth(trunk, inner_, look_.pattern, Dye);
        using (ink_.Within(trunk))
        {
            Tension(k, sy);
            // This opening is wider than the neck, because the collars painted below cover its
            // edges; without them bare skin would meet the cloth directly.
            ink_.Fill(Curve.Closed(new P(-neck - 16 * k, b_.NeckY - 20, true), new P(neck + 16 * k, b_.NeckY - 20, true), new P(1, sy + 40 * k, true)), skin_.Base);
            ink_.Fill(Curve.Closed(new P(-neck, b_.NeckY - 20, true), new P(neck, b_.NeckY - 20, true), (neck * .6f, b_.NeckY + 6), (0, b_.NeckY + 15)), skin_.Shade);
        }
        var cross = new P(2, sy + 44 * k);
        // the wearer's right side lies under, the left side over it
        var collar = look_.Has("plain collar") ? inner_ : accent_;
        void Collar(P from, P to, Tone tone, float w)
        {
            var d = (to - from).Unit.Left;
            // The middle of the band is pushed outwards by about a quarter of its starting x and
            // slightly down, so it curves around the neck. A start at x = -50 shifts it by -12.
            var bow = P.Mix(from, to, .5f) + (from.X * .24f, 8 * k);
            Cloth(Curve.Ribbon([from, bow, to], _ => w, false), tone, shadow: 4);
        }
        // The order makes the overlap: first the under-collar and collar of the side below, then
        // the same pair of the side above, which hides the ends that run past the crossing.
        Collar((-neck - 4, b_.NeckY - 8), cross + (9 * k, 4 * k), third_, 13 * k);
        Collar((-neck - 12 * k, b_.NeckY - 5), cross + (6 * k, 26 * k), collar, 19 * k);
        Collar((neck + 4, b_.NeckY - 8), cross + (-12 * k, 12 * k), third_, 13 * k);
        // The upper collar must end close to what Waist paints next: the obi starts 42 k above the
        // waist, hence 44, while a man's belt starts 2 k below it, hence 6.
        Collar((neck + 12 * k, b_.NeckY - 5), (-b_.Waist * .42f, b_.WaistY - (man_ ? 6 : 44) * k), collar, 20 * k);
    }

    private void Obi(float k)
    {
        float top = b_.WaistY - 42 * k, bottom = b_.WaistY + 30 * k, w = b_.Waist + 6;
        var obi_tone = look_.obi_color is { } c ? Tone.Of(c) : look_.bottom == "kimono" ? accent_ : lower_;
        // The loops come first; they start at .7 of the obi's half width, so the obi covers their
        // roots.
        if (look_.Has("big bow"))
            foreach (var side in stackalloc[] { -1, 1 })
            {
                var loop = Curve.Closed(new P(side * w * .7f, top + 24 * k, true), (side * (w + 36 * k), top - 34 * k), (side * (w + 74 * k), top - 18 * k), new P(side * (w + 70 * k), top + 20 * k), (side * (w + 52 * k), bottom - 6 * k), new P(side * w * .7f, bottom - 14 * k, true));
                Cloth(loop, obi_tone, shadow: 9);
                using var scope = ink_.Within(loop);
                Pull((side * w * .96f, top + 30 * k), side * 96, 62 * k, 12 * k, 4, 26);
                ink_.Line(obi_tone.Light, 5 * k, (side * (w + 14 * k), top), (side * (w + 40 * k), top - 20 * k), (side * (w + 62 * k), top - 12 * k));
            }
        var obi = Curve.Closed(new P(-w - 2, top, true), (0, top + 9 * k), new P(w + 2, top, true), (w - 2, (top + bottom) / 2), new P(w + 6, bottom, true), (0, bottom + 10 * k), new P(-w - 6, bottom, true), (-w + 2, (top + bottom) / 2));
        Cloth(obi, obi_tone, rarity_ == Rarity.R ? "" : look_.obi_pattern, Tone.Mix(obi_tone.Base, Tone.Gold.Light, .6f), 11);
        using (ink_.Within(obi))
        {
            // The wide dark cord under the narrower one leaves an edge of 2 k on both sides. Both
            // run past the obi and are trimmed by the clip.
            ink_.Cord(third_.Line, 11 * k, (-w * 1.2f, top + 33 * k), (0, top + 43 * k), (w * 1.2f, top + 33 * k));
            ink_.Cord(third_.Base, 7 * k, (-w * 1.2f, top + 33 * k), (0, top + 43 * k), (w * 1.2f, top + 33 * k));
        }
        using (ink_.At(4, top + 42 * k, 0, .62f * k))
        {
            // The lowest rarity gets a plain round clasp; the others get the flower, drawn in the
            // same scaled space.
            if (rarity_ == Rarity.R) { ink_.Circle(0, 0, 15, Tone.Gold.Line); ink_.Circle(0, 0, 12, third_.Light); }
            else Ornament.Chrysanthemum(ink_, Tone.Gold, accent_);
        }
    }

    private void Belt(float y, float height, Tone tone, bool buckle)
    {
        // Must stay wider than the trunk at the waist: a smock adds 8 there and gets 10, a coat
        // adds 3 and gets 6.
        var w = b_.Waist + (look_.top == "smock" ? 10 : 6);
        Cloth(Curve.Closed(new P(-w, y - height / 2, true), (0, y - height / 2 + 7 * b_.Small), new P(w, y - height / 2, true), new P(w + 4, y + height / 2, true), (0, y + height / 2 + 8 * b_.Small), new P(-w - 4, y + height / 2, true)), tone, shadow: 6);
        if (!buckle)
        {
            using var scope = ink_.At(w * .52f, y + 3, -10, b_.Small);
            // The hanging end goes first, so that the knot painted after it covers its top.
            Cloth(Curve.Closed(new P(-6, 6, true), new P(9, 6, true), (12, 50), new P(20, 92, true), new P(-2, 96, true), (-6, 50)), tone, shadow: 5);
            Cloth(Curve.Closed((-13, -13), (13, -13), (14, 12), (-13, 13)), tone, shadow: 5);
            return;
        }
        using var path = new SKPath();
        // A little over half the belt's height, so the frame stands out above and below: a height
        // of 20 gives a square of 22.4. Its centre is lowered by 5 to match the sag of the belt in
        // the middle.
        var s = height * .56f;
        path.AddRoundRect(new SKRect(-s, y + 5 * b_.Small - s, s, y + 5 * b_.Small + s), 4, 4);
        ink_.Cord(path, Tone.Gold.Line, 7 * b_.Small);
        ink_.Cord(path, Tone.Gold.Base, 4 * b_.Small);
    }

    private void Armour(float k, float sy)
    {
        var plate = Tone.Of(look_.armour_color ?? "#8C98B4");
        float w = b_.Chest, top = sy + 22 * k, bottom = b_.WaistY - 4 * k;
        var shape = Curve.Closed(new P(-w * .7f, top - 12 * k, true), (-w * .32f, top + 22 * k), (0, top + 32 * k), (w * .32f, top + 22 * k), new P(w * .7f, top - 12 * k, true), (w * .86f, top + 40 * k), (w * 1.02f, top + 64 * k), new P(b_.Waist + 8, bottom, true), (0, bottom + 10 * k), new P(-b_.Waist - 8, bottom, true), (-w * 1.02f, top + 64 * k), (-w * .86f, top + 40 * k));
        Cloth(shape, plate, shadow: 14);
        using (ink_.Within(shape))
        {
            // Rows of lacing follow every 25 k until the lower edge. Here k must be above zero, or
            // neither this loop nor the one inside would advance.
            for (var y = top + 62 * k; y < bottom; y += 25 * k)
            {
                ink_.Line(plate.Line, 4 * k, .5f, (-w * 1.3f, y - 6), (0, y + 7 * k), (w * 1.3f, y - 6));
                // The term 1 - x² / w² is 1 in the middle and 0 at the sides, so the cords drop by
                // 7 k at the centre and follow the bow of the row's line.
                for (var x = -w; x < w; x += 17 * k) ink_.Cord(accent_.Base, 4.6f * k, (x, y - 11 * k + (1 - x * x / (w * w)) * 7 * k), (x, y + 1 * k + (1 - x * x / (w * w)) * 7 * k));
            }
            ink_.Line(plate.Light, 7 * k, (-w * .7f, top + 22 * k), (-w * .62f, top + 60 * k), (-w * .6f, bottom));
        }
        // Placed after the clip and the lacing, so that the emblem stays whole on top of the
        // plate.
        using (ink_.At(0, top + 46 * k, 0, .5f * k)) Ornament.Chrysanthemum(ink_, Tone.Gold, accent_);
    }
}
