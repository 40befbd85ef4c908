using SkiaSharp;

namespace Content.Figures;

/// <summary>Arms, sleeves, hands and what is worn over the shoulders.</summary>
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
            case Hand.HUG: return To(side, Hugged + Weapon.Held(look_.weapon, side));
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
    public P Hugged => Bend((0, b_.WaistY + (look_.weapon == "firefly lamp" ? -90 : 4) * b_.Small));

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
        var length = (man_ ? 108 : 150) * k * (rarity_ == Rarity.SSR ? 1.35f : 1);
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
        P open = stop + top * (r * 1.15f), tip = stop + hang * length - d * (10 * k);
        P corner = P.Mix(e, stop, -.12f) + hang * (length * .94f), pit = P.Mix(s, e, .5f) + hang * (r * 1.2f);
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

    /// <summary>A thick collar of fur: one soft mass with a tufted edge.</summary>
    private void Fur(float k, float neck, float reach)
    {
        var outer = new List<P>();
        var inner = new List<P>();
        const int TUFTS = 15;
        P center = (0, b_.NeckY - 4);
        for (var i = 0; i <= TUFTS; i++)
        {
            var a = -104 + i * 208f / TUFTS;
            var far = 1 - MathF.Abs(a) / 104 * .12f;
            P On(float degrees, float r) => center + (MathF.Sin(degrees * MathF.PI / 180) * r * reach * .92f, MathF.Cos(degrees * MathF.PI / 180) * r * 108 * k);
            outer.Add(On(a, far * .94f).Sharp);
            if (i < TUFTS) { outer.Add(On(a + 4, far * 1.07f)); outer.Add(On(a + 11, far * (1.1f + i % 3 * .03f)).Sharp); }
            inner.Add(On(a, .4f));
        }
        inner.Reverse();
        var fur = Curve.Closed([.. outer, .. inner]);
        Cloth(fur, Tone.Of("#F7F4F6"), shadow: 15);
        using var scope = ink_.Within(fur);
        for (var i = 0; i < 26; i++)
        {
            var a = (-98 + i * 7.8f) * MathF.PI / 180;
            var r = .56f + i * 7 % 5 * .08f;
            P from = center + (MathF.Sin(a) * r * reach * .92f, MathF.Cos(a) * r * 108 * k), to = center + (MathF.Sin(a + .05f) * (r + .2f) * reach * .92f, MathF.Cos(a + .05f) * (r + .2f) * 108 * k);
            ink_.Line(new SKColor(0xFFC4BCD4), 4.5f * k, .3f, from, P.Mix(from, to, .5f) + (3f * k, 0f), to);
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

    /// <summary>The hand, its wrist at the end of the forearm.</summary>
    public void DrawHand(int side)
    {
        var (elbow, w) = Joints(side);
        var d = (w - elbow).Unit;
        var arm = Of(side);
        var tone = look_.Has("gloves") ? Tone.Of("#3A3448") : skin_;
        void Finger(float w, params ReadOnlySpan<P> p) => ink_.Cel(Curve.Ribbon(p, t => w * MathF.Sqrt(1 - MathF.Pow(t, 8)) * (1 - .16f * t)), tone, 2.6f, 2);
        // knuckles and fingertips of a hand that is closed around something upright
        void Closed(int fingers, float first)
        {
            ink_.Fill(Curve.Closed((-15, first - 6), (8, first - 7), (13, 22), (-13, 22)), tone.Shade);
            for (var i = 0; i < fingers; i++)
            {
                var y = first + i * 10.6f;
                var wide = 17 - MathF.Abs(i - 1.2f) * 1.4f;
                ink_.Cel(Curve.Closed((-wide, y - 4), (-wide * .3f, y - 6.4f), (wide * .72f, y - 5), (wide * .9f, y), (wide * .7f, y + 4.6f), (-wide * .3f, y + 5), (-wide - 1, y + 3)), tone, 2.6f, 2);
            }
        }
        // a hand that comes far towards us shows its palm upright
        var degrees = arm.Near > 1.5f ? 180 - side * 12 : MathF.Atan2(-d.X, d.Y) * 180 / MathF.PI;
        if (arm.Hand is Hand.FIST or Hand.PINCH or Hand.JOIN or Hand.HUG)
        {
            var held = arm.Hand == Hand.JOIN ? Of(-side).Aim * side : -side * arm.Aim;
            // without anything to hold the knuckles lie across the forearm
            if (Empty(side)) held = degrees + side * 90;
            ink_.Cel(Curve.Ribbon([w - d * (9 * b_.Hand), w + d * (6 * b_.Hand), w + d * (20 * b_.Hand)], t => (22 + 9 * t) * b_.Hand, false), tone, 4, 2.4f);
            var grip = Grip(side);
            using var scope = ink_.At(grip.X, grip.Y, held, -side * b_.Hand, b_.Hand);
            if (arm.Hand == Hand.PINCH)
            {
                Closed(3, -5);
                Finger(10, (-13, -9), (2, -17), (13, -13));
                Finger(11, (-12, -2), (-5, -14), (5, -24));
            }
            else
            {
                Closed(4, -16);
                Finger(11.5f, (-15, -4), (-9, -19), (7, -24));
            }
            return;
        }
        using var hand = ink_.At(w.X, w.Y, degrees, side * b_.Hand * arm.Near, b_.Hand * arm.Near);
        switch (arm.Hand)
        {
            case Hand.OPEN:
                Finger(8.6f, (-12, 24), (-18, 40), (-23, 53));
                Finger(10, (-5, 28), (-8, 49), (-11, 65));
                Finger(10.4f, (3, 28), (4, 52), (3, 70));
                Finger(10, (11, 26), (15, 46), (17, 62));
                ink_.Fill(Curve.Closed((-10, -10), (-16, 10), (-16.5f, 28), (-6, 35), (8, 35), (16, 28), (14, 8), (10, -10)), tone.Base);
                ink_.Line(tone.Line, 2.2f, .4f, (-10, -10), (-16, 10), (-16.5f, 28));
                Finger(12, (7, 2), (22, 15), (29, 33));
                ink_.Fill(Curve.Closed((0, 0), (9, 4), (14, 14), (6, 18)), tone.Base);
                ink_.Line(tone.Shade, 3, (13, 26), (0, 23), (-12, 27));
                ink_.Line(tone.Shade, 3, (12, 20), (2, 14), (1, -2));
                break;
            case Hand.PALM:
                Finger(9, (-6, 26), (-6, 46), (0, 60));
                Finger(10, (-3, 26), (0, 48), (9, 62));
                Finger(10, (2, 26), (6, 44), (15, 55));
                ink_.Cel(Curve.Closed((-9, -9), (-13, 10), (-11, 30), (2, 34), (9, 24), (9, 6), (8, -9)), tone, 4, 2.2f);
                Finger(11, (5, 4), (15, 16), (23, 30));
                break;
            case Hand.POINT:
                Finger(10, (6, 22), (8, 44), (8, 65));
                ink_.Cel(Curve.Closed((-10, -9), (-15, 10), (-15, 28), (-6, 36), (9, 34), (14, 22), (10, -9)), tone, 4, 2.2f);
                foreach (var x in new[] { -10f, -2f }) Finger(9.6f, (x, 33), (x + 1, 25), (x + 2, 14));
                Finger(11, (11, 4), (13, 17), (2, 24));
                break;
            default:
                // at rest the fingers curl a little, the smallest most
                Finger(8.6f, (9, 24), (11, 38), (6, 49));
                Finger(9.6f, (4, 26), (5, 45), (0, 58));
                Finger(10, (-2, 26), (-3, 47), (-8, 60));
                Finger(10, (-8, 24), (-12, 42), (-16, 54));
                ink_.Fill(Curve.Closed((-9, -10), (-13, 10), (-13, 28), (-2, 34), (9, 30), (14, 22), (13, 8), (9, -10)), tone.Base);
                ink_.Line(tone.Line, 2.2f, .4f, (9, -10), (13, 8), (14, 24));
                Finger(11, (-9, 3), (-20, 18), (-21, 36));
                break;
        }
    }

    /// <summary>The thumb lies on what both hands hold, the fingers behind it.</summary>
    public void DrawThumb(int side)
    {
        var grip = Grip(side);
        using var scope = ink_.At(grip.X, grip.Y, 0, side * b_.Hand, b_.Hand);
        ink_.Cel(Curve.Ribbon([(13, -2), (0, -9), (-17, -7)], t => 13 * MathF.Sqrt(1 - MathF.Pow(t, 8)) * (1 - .16f * t)), look_.Has("gloves") ? Tone.Of("#3A3448") : skin_, 2.6f, 2);
    }

    private bool Empty(int side) => side > 0 && Of(side).Hand is Hand.FIST or Hand.PINCH && look_.weapon is not ("twin blades" or "needles");

    // ---- worn over everything

    /// <summary>Behind legs and hair: the back of a coat or cape.</summary>
    public void OverBack()
    {
        var k = b_.Small;
        float sy = b_.ShoulderY;
        if (look_.over is "coat" or "cape")
        {
            var end = look_.over == "cape" ? b_.KneeY + 60 * k : P.Mix((0, b_.KneeY), (0, b_.AnkleY), .35f).Y;
            var flare = b_.Hip * (look_.over == "cape" ? 2.2f : 1.8f);
            var back = Curve.Closed((0, sy - 10), (b_.ShoulderX, sy), (b_.Hip + 20, b_.HipY), (flare * .92f, (b_.HipY + end) / 2), new P(flare, end, true), (flare * .5f, end + 18), (0, end - 8), (-flare * .5f, end + 18), new P(-flare, end, true), (-flare * .92f, (b_.HipY + end) / 2), (-b_.Hip - 20, b_.HipY), (-b_.ShoulderX, sy));
            var lining = Tone.Of(Tone.Mix(accent_.Shade, main_.Deep, .4f));
            Cloth(back, lining, shadow: 20);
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
        var end = look_.over == "coat" ? P.Mix((0, b_.KneeY), (0, b_.AnkleY), .3f).Y : look_.over == "happi" ? b_.HipY + 34 * k : b_.HipY + 130 * k;
        var flare = b_.Hip * (look_.over == "coat" ? 1.72f : look_.over == "happi" ? 1.3f : 1.45f);
        foreach (var side in stackalloc[] { -1, 1 })
        {
            var inner = new P[] { new(side * (neck + 2), b_.NeckY - 12), (side * b_.Chest * .5f, sy + 60 * k), (side * b_.Waist * .62f, b_.WaistY), (side * b_.Hip * .7f, b_.HipY + 30 * k), (side * flare * .62f, end) };
            var panel = Curve.Closed(inner[0].Sharp, (side * b_.ShoulderX * .7f, sy - 20 * k), (side * (b_.ShoulderX + b_.Limb * .3f), sy + 8 * k), (side * (b_.Chest + 12), sy + 84 * k), (side * (b_.Waist + 18), b_.WaistY), (side * (b_.Hip + 22), b_.HipY + 10 * k),
                new P(side * flare, end - 8, true), new P(inner[4].X, inner[4].Y, true), inner[3], inner[2], inner[1]);
            Cloth(panel, main_, look_.pattern, Dye, 14);
            using (ink_.Within(panel))
            {
                Fold(20 * k, (side * (b_.Waist + 10), b_.WaistY - 20), (side * b_.Hip * 1.1f, b_.HipY + 40 * k), (side * flare * .86f, end));
                Fold(14 * k, (side * b_.Chest, sy + 60 * k), (side * b_.Chest * .8f, sy + 110 * k), (side * b_.Waist * .8f, b_.WaistY));
                if (look_.over == "happi") ink_.Line(accent_.Base, 22 * k, .5f, (-400, end - 20), (0, end - 14), (400, end - 20));
            }
            // the trim that runs around the neck and down
            Cloth(Curve.Ribbon(inner, _ => (look_.over == "happi" ? 30 : 20) * k, false), rarity_ == Rarity.SSR ? Tone.Gold : accent_, shadow: 5);
        }
        if (look_.over == "haori")
        {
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
            var cape = Curve.Closed(new P(-neck - 6, b_.NeckY - 12, true), (-b_.ShoulderX * .7f, sy - 22 * k), (-sx - 8 * k, sy + 26 * k), new P(-sx - 26 * k, sy + 132 * k, true), (-sx * .5f, sy + 140 * k), new P(0, sy + 108 * k, true), (sx * .5f, sy + 140 * k), new P(sx + 26 * k, sy + 132 * k, true), (sx + 8 * k, sy + 26 * k), (b_.ShoulderX * .7f, sy - 22 * k), new P(neck + 6, b_.NeckY - 12, true), (0, sy + 4 * k));
            Cloth(cape, main_, look_.pattern, Dye, 14);
            using (ink_.Within(cape))
            {
                ink_.Line(rarity_ == Rarity.R ? accent_.Base : Tone.Gold.Base, 12 * k, .5f, (-sx - 40, sy + 118 * k), (-sx * .5f, sy + 128 * k), (4, sy + 94 * k));
                ink_.Line(rarity_ == Rarity.R ? accent_.Base : Tone.Gold.Base, 12 * k, .5f, (-4, sy + 94 * k), (sx * .5f, sy + 128 * k), (sx + 40, sy + 118 * k));
                Fold(18 * k, (-sx * .7f, sy), (-sx * .72f, sy + 60 * k), (-sx * .84f, sy + 140 * k));
                Fold(18 * k, (sx * .6f, sy), (sx * .62f, sy + 60 * k), (sx * .7f, sy + 140 * k));
            }
            using (ink_.At(0, sy + 10 * k, 0, .9f * k)) Ornament.Star(ink_, Tone.Gold);
        }
        if (look_.Has("epaulettes"))
            foreach (var side in stackalloc[] { -1, 1 })
                using (ink_.At(side * (b_.ShoulderX + 2), sy - 2 * k, side * 16, side * k, k))
                {
                    for (var i = 0; i < 6; i++) ink_.Cord(i % 2 == 0 ? Tone.Gold.Base : Tone.Gold.Shade, 7, (-18 + i * 8.5f, 6), (-18 + i * 9.5f, 34 - MathF.Abs(i - 2.5f) * 2));
                    Cloth(Curve.Closed((-28, 2), (-12, -13), (18, -12), (34, 4), (18, 14), (-14, 13)), Tone.Gold, shadow: 5);
                }
        if (look_.Has("fur")) Fur(k, neck, sx);
        if (look_.Has("feathers"))
            for (var ring = 0; ring < 2; ring++)
                for (var i = -8; i <= 8; i++)
                {
                    if (i == 0) continue;
                    var a = i / 8f;
                    var from = new P(a * (neck + 26 * k), b_.NeckY - 6 + (1 - a * a) * 34 * k);
                    var length = (ring == 0 ? 74 : 53) * k;
                    var to = from + new P(a * length * 1.15f, length * (1.02f - .5f * MathF.Abs(a)));
                    ink_.Cel(Curve.Ribbon([from, P.Mix(from, to, .5f) + (0f, -5f * k), to], t => 22 * k * MathF.Sqrt(1 - t * t * .96f)), ring == 0 ? Tone.Dark with { Base = Tone.Dark.Shade } : Tone.Dark, 6 * k, 2.2f);
                }
        if (look_.Has("scarf"))
        {
            var tone = Tone.Of(look_.scarf_color ?? look_.accent_color);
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
                var a = i / 9f;
                float x = a * (neck + 30 * k), y = b_.NeckY + (1 - a * a) * 92 * k;
                ink_.Circle(x, y, 8 * k, accent_.Line);
                ink_.Circle(x, y, 6 * k, i % 3 == 0 ? Tone.Gold.Base : accent_.Base);
                ink_.Circle(x - 2 * k, y - 2 * k, 2 * k, SKColors.White);
            }
        if (look_.Has("hourglass"))
        {
            ink_.Cord(Tone.Gold.Shade, 3, (-neck - 14 * k, b_.NeckY + 4), (0, sy + 100 * k), (neck + 14 * k, b_.NeckY + 4));
            using var scope = ink_.At(0, sy + 118 * k, 8, k);
            ink_.Cel(Curve.Closed(new P(-15, -20, true), new P(15, -20, true), (3, 0), new P(15, 20, true), new P(-15, 20, true), (-3, 0)), Tone.Of("#DCEEF2"), 4, 2.4f);
            ink_.Fill(Curve.Closed(new P(-11, 18, true), (0, 7), new P(11, 18, true)), accent_.Base);
            foreach (var y in new[] { -22f, 22f }) ink_.Cord(Tone.Gold.Base, 6, (-17, y), (17, y));
        }
    }
}
