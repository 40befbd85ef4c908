using SkiaSharp;

namespace Content.Figures;

/// <summary>Arms and sleeves: only they know their bones, in the space that the body is bent into.</summary>
public sealed partial class Body
{
    private bool HasCoat => look_.over is "haori" or "coat" or "happi";

    public P Shoulder(int side) => Bend((side * b_.ShoulderX, b_.ShoulderY + 12 * b_.Small));
    /// <summary>Where the arm passes into the chest.</summary>
    public P Chest(int side) => Bend((side * (b_.ShoulderX - b_.Limb * .62f), b_.ShoulderY + 30 * b_.Small));
    /// <summary>Arm and trunk wear the same cloth.</summary>
    public bool Seamless => look_.sleeves != "bare" && (look_.top != "vest" || HasCoat);
    private Arm Of(int side) => side < 0 ? pose_.Weapon : pose_.Free;
    private P Elbow(int side) => Joints(side).elbow;
    private P Wrist(int side) => Joints(side).wrist;

    private (P elbow, P wrist) Joints(int side)
    {
        var (s, arm) = (Shoulder(side), Of(side));
        switch (arm.Hand)
        {
            case Hand.JOIN: return To(side, Grip(-side).Reach(Weapon.SecondHand(look_.weapon) * b_.Small, 180 - Of(-side).Aim * side));
            case Hand.HUG when Keepsake.Is(look_.weapon): return Raised(side, arm.Hand);
            case Hand.HUG: return To(side, Hugged + Weapon.Held(look_.weapon, side));
            case Hand.CROSS or Hand.PILLOW or Hand.WHISPER: return Raised(side, arm.Hand);
            case >= Hand.FOLD: return To(side, Bend(PlaceOf(arm.Hand, side)));
            default:
                var elbow = s.Reach(b_.Upper, side * arm.Upper);
                return (elbow, elbow.Reach(b_.Fore * (1.7f - .7f * arm.Near), side * arm.Fore));
        }
    }

    /// <summary>The hand goes where it must, and the elbow outwards or down.</summary>
    private (P elbow, P wrist) To(int side, P target)
    {
        var s = Shoulder(side);
        var line = (target - s).Unit;
        var far = MathF.Min((target - s).Length - 20 * b_.Hand, (b_.Upper + b_.Fore) * .98f);
        // what is held close is held before the body: seen from the front the arm is shorter
        var seen = Math.Clamp(far * 1.2f / (b_.Upper + b_.Fore), .6f, 1);
        float upper = b_.Upper * seen, fore = b_.Fore * seen;
        var along = (upper * upper - fore * fore + far * far) / (2 * far);
        var bend = line.Left * MathF.Sqrt(MathF.Max(0, upper * upper - along * along));
        if (bend.X * side + bend.Y * .3f < 0) bend *= -1;
        return (s + line * along + bend, s + line * far);
    }

    /// <summary>Where a thing lies that both hands hold before the body.</summary>
    public P Hugged => Bend((0, b_.WaistY + Weapon.Height(look_.weapon) * b_.Small));

    /// <summary>Middle of the closed hand.</summary>
    public P Grip(int side)
    {
        var (elbow, wrist) = Joints(side);
        return wrist + (wrist - elbow).Unit * (20 * b_.Hand);
    }

    /// <summary>A sleeve or arm around the bones, from the shoulder to a place on the upper arm (until 1) or on the forearm (until 2).</summary>
    private Curve Tube(int side, P s, P e, P w, float top, float elbow, float end, float until)
    {
        var limb = b_.Limb / 2;
        P d1 = (e - s).Unit, d2 = (w - e).Unit;
        P n1 = d1.Left * side, n2 = d2.Left * side;
        // the shoulder is round, whichever way the arm points
        P seam = s - d1 * (limb * 1.08f), shoulder = s + n1 * (limb * top) - d1 * (limb * .2f), pit = s + d1 * (limb * .5f) - n1 * (limb * 1.2f);
        if (until <= 1)
        {
            var stop = P.Mix(s, e, until);
            return Curve.Closed(seam, shoulder, (stop + n1 * (limb * end)).Sharp, stop + d1 * (limb * .22f), (stop - n1 * (limb * end)).Sharp, pit);
        }
        // muscles: each half is fullest above its middle
        var wrist = P.Mix(e, w, until - 1);
        var low = P.Mix(e, wrist, .36f);
        float r = limb * elbow, full = limb * (elbow * .8f + end * .3f);
        var upper = Curve.Closed(seam, shoulder, P.Mix(s, e, .45f) + n1 * (limb * (top + elbow) * .52f), e + n1 * r, e + d1 * (r * .9f), e - n1 * r, P.Mix(s, e, .55f) - n1 * (r * 1.08f), pit);
        var lower = Curve.Closed(e - d2 * (r * .9f), e + n2 * r, low + n2 * full, (wrist + n2 * (limb * end)).Sharp, (wrist - n2 * (limb * end)).Sharp, low - n2 * full, e - n2 * r);
        return Curve.Union(upper, lower);
    }

    public void DrawArm(int side, Action? weapon = null)
    {
        P s = Shoulder(side), e = Elbow(side), w = Wrist(side);
        var d = (w - e).Unit;
        var k = b_.Small;
        var limb = b_.Limb;
        var tone = HasCoat ? main_ : look_.top == "vest" ? third_ : inner_;
        var pattern = look_.pattern;
        var sleeves = look_.sleeves;
        if (sleeves is "bare" or "rolled")
        {
            Cloth(Tube(side, s, e, w, 1.06f, .9f, .6f, 2), skin_, shadow: 9, joint: Seamless ? s : null);
            if (man_) ink_.Line(skin_.Deep, 3, P.Mix(s, e, .45f) + (side * limb * .16f, 0f), P.Mix(s, e, .7f) + (side * limb * .3f, 0f), P.Mix(s, e, .92f) + (side * limb * .16f, 0f));
            if (look_.Has("wristbands")) Cloth(Curve.Ribbon([P.Mix(e, w, .56f), P.Mix(e, w, .96f)], _ => limb * .82f, false), accent_, shadow: 6);
            if (sleeves == "rolled")
            {
                var end = P.Mix(s, e, .82f);
                var sleeve = Tube(side, s, e, w, 1.25f, 0, 1.55f, .84f);
                Cloth(sleeve, tone, pattern, Dye, 10, s);
                using (ink_.Within(sleeve))
                {
                    var n = (e - s).Unit;
                    ink_.Cord(accent_.Base, 15 * k, end + n.Left * limb - n * (5 * k), end - n.Left * limb - n * (5 * k));
                    ink_.Cord(accent_.Line, 2.4f, end + n.Left * limb - n * (14 * k), end - n.Left * limb - n * (14 * k));
                    var across = MathF.Atan2(n.X, n.Y) * 180 / MathF.PI;
                    Pull(end + n.Left * (limb * .4f), across + 170, limb * 1.4f, 8 * k, 2, 20);
                    Pull(end - n.Left * (limb * .5f), across + 196, limb * 1.1f, 8 * k, 2, 20);
                }
            }
        }
        if (sleeves == "wide")
        {
            WideSleeve(side, s, e, w, weapon, tone);
            return;
        }
        // a hand that comes far towards us covers its own sleeve
        var near = Of(side).Near > 1.5f;
        weapon?.Invoke();
        if (!near) DrawHand(side);
        if (sleeves == "narrow" || sleeves == "puff")
        {
            var puff = sleeves == "puff";
            var arm = Tube(side, s, e, w, puff ? 1.4f : 1.25f, puff ? 1.55f : 1.2f, (puff ? 1.3f : 1.12f) * Of(side).Near, 1.96f);
            Cloth(arm, tone, pattern, Dye, 11, Seamless ? s : null);
            using (ink_.Within(arm))
            {
                Sleeve(s, e, w, limb, k);
            }
            var cuff = Curve.Ribbon([P.Mix(e, w, puff ? .86f : .76f), w + d * (3 * k)], _ => limb * (puff ? 1.08f : 1.3f) * Of(side).Near, false);
            Cloth(cuff, rarity_ == Rarity.SSR && !puff ? Tone.Gold : accent_, shadow: 7);
        }
        if (near) DrawHand(side);
        if (look_.Has("pauldrons")) Pauldron(side, s, e);
    }

    /// <summary>Where a sleeve is pulled: at the armpit, in the crook of the elbow and above the cuff.</summary>
    private void Sleeve(P s, P e, P w, float limb, float k)
    {
        P u = (e - s).Unit, d = (w - e).Unit;
        static float Way(P p) => MathF.Atan2(p.X, p.Y) * 180 / MathF.PI;
        // the crook lies on the side to which the forearm turns
        var inner = d - u;
        inner = inner.Length < .5f ? d.Left : inner.Unit;
        var crook = e + inner * (limb * .74f);
        Pull(crook, Way(inner * -1), limb * 1.25f, 8 * k, 3, 44);
        // under the arm, and above the cuff
        var under = u.Left.Y > 0 ? u.Left : u.Left * -1;
        Pull(s + u * (limb * 1.25f) + under * (limb * .62f), Way(u * .7f - under), limb * 1.5f, 8 * k, 2, 30);
        Pull(P.Mix(e, w, .78f) - inner * (limb * .62f), Way(inner - d * .8f), limb * .8f, 7 * k, 2, 24);
    }

    /// <summary>A kimono sleeve: the arm in its cloth, and the bag that hangs from it, whatever the arm does.</summary>
    private void WideSleeve(int side, P s, P e, P w, Action? weapon, Tone tone)
    {
        var k = b_.Small;
        var r = b_.Limb / 2;
        var d = (w - e).Unit;
        var length = pose_.Sunk > 0 ? 58 * k : (man_ ? 108 : 150) * k * (rarity_ == Rarity.SSR ? 1.35f : 1);      // a sleeper's lies on the cushion
        var fall = new P(0, 0).Reach(1, pose_.Wind * .55f);
        // from a raised arm the bag falls past the elbow, from a lowered one it hangs at its back
        var raised = Math.Clamp((-d.Y - .3f) * 1.6f, 0, 1);
        var behind = (fall - d * (fall.X * d.X + fall.Y * d.Y) * .9f + new P(side * .3f * MathF.Abs(d.Y), 0)).Unit;
        var hang = P.Mix(behind, (fall + new P(side * .5f * raised, 0)).Unit, .45f + .55f * raised).Unit;
        var top = d.Left;
        if (raised > .5f ? top.X * side > 0 : top.X * hang.X + top.Y * hang.Y > 0) top *= -1;
        // on a raised arm the cloth slides to the elbow
        var slid = 1 - .6f * raised;
        var stop = P.Mix(e, w, slid * .97f);
        if (slid < .95f) ink_.Cel(Curve.Ribbon([e, P.Mix(e, w, .45f), w], t => b_.Limb * (.84f - .3f * t), false), skin_, 7, 2.8f);
        P open = stop + top * (r * 1.15f), tip = stop + hang * length - d * (10 * k) + new P(side * 58 * k * raised, 0);
        P corner = P.Mix(e, stop, -.12f) + hang * (length * .94f) - new P(side * 26 * k * raised, 0), pit = P.Mix(s, e, .5f) + hang * (r * 1.2f);
        var inside = Curve.Closed(open.Sharp, P.Mix(open, tip, .3f) + d * (17 * k), P.Mix(open, tip, .7f) + d * (12 * k), tip.Sharp);
        ink_.Fill(inside, Ink.Between(open, tip, accent_.Deep, accent_.Shade));
        ink_.Outline(inside, accent_.Line, 2.8f);
        weapon?.Invoke();
        DrawHand(side);
        var bag = Curve.Closed(open.Sharp, P.Mix(open, tip, .5f) - d * (5 * k), tip.Sharp, P.Mix(tip, corner, .5f) + hang * (7 * k), corner, P.Mix(corner, pit, .55f) - hang * (4 * k), pit, P.Mix(s, e, .7f) + top * (r * .3f), e + top * (r * .8f));
        var sleeve = Curve.Union(Tube(side, s, e, w, 1.25f, 1.25f, 1.15f, 1 + slid * .97f), bag);
        Cloth(sleeve, tone, look_.pattern, Dye, 10, s);
        using (ink_.Within(sleeve))
        {
            var trim = rarity_ == Rarity.SSR ? Tone.Gold : accent_;
            var inward = d * (-8 * k);
            ink_.Cord(trim.Base, 15 * k, open + inward - hang * 20, tip + inward + hang * 20);
            ink_.Cord(trim.Light, 3 * k, open + inward * .8f - hang * 20, tip + inward * .8f + hang * 20);
            ink_.Cord(trim.Line, 2, open + inward * 2 - hang * 20, tip + inward * 2 + hang * 20);
            // folds run from the elbow and the shoulder to where the weight hangs
            Fold(20 * k, e + top * (r * .3f), P.Mix(e, corner, .5f) + d * (8 * k), P.Mix(corner, tip, .3f));
            Fold(16 * k, P.Mix(e, stop, .5f), P.Mix(P.Mix(e, stop, .5f), tip, .5f) - d * (10 * k), P.Mix(corner, tip, .7f));
            Fold(14 * k, P.Mix(s, e, .35f) - top * (r * .2f), P.Mix(s, e, .8f), P.Mix(e, corner, .4f));
            Fold(10 * k, e - d * (r * .5f) + top * r, e, e + d * (r * .9f) - top * (r * .5f));
        }
    }

    private void Pauldron(int side, P s, P e)
    {
        var plate = Tone.Of(look_.armour_color ?? "#8C98B4");
        var k = b_.Small;
        using var scope = ink_.At(s.X + side * 5 * k, s.Y - 14 * k, -side * Of(side).Upper * .45f, side * k, k);
        for (var i = 2; i >= 0; i--)
        {
            var y = i * 25f;
            Cloth(Curve.Closed(new P(-26 - i * 2, -12 + y, true), (6, -20 + y), new P(40 + i * 5, y, true), new P(46 + i * 5, 32 + y, true), (8, 24 + y), new P(-28 - i * 2, 26 + y, true)), plate, shadow: 8);
            ink_.Line(accent_.Base, 5, (-26 - i * 2, 20 + y), (8, 17 + y), (44 + i * 5, 26 + y));
        }
        ink_.Circle(8, -4, 6, Tone.Gold.Line);
        ink_.Circle(8, -4, 4.4f, Tone.Gold.Base);
    }
}
