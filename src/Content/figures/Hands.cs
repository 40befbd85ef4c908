namespace Content.Figures;

/// <summary>Hands. Each is drawn with its wrist at the origin and its fingers down.</summary>
public sealed partial class Body
{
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
            case Hand.WHISPER:
                // hollow, and turned to the lips
                Finger(10, (9, 20), (15, 44), (22, 58));
                Finger(10.4f, (4, 24), (9, 50), (16, 69));
                Finger(10.4f, (-3, 24), (0, 50), (7, 70));
                Finger(10, (-9, 22), (-8, 42), (-2, 60));
                ink_.Fill(Curve.Closed((-9, -10), (-14, 10), (-13.5f, 28), (-2, 35), (9, 32), (14, 22), (12, 6), (9, -10)), tone.Base);
                ink_.Line(tone.Line, 2.4f, .4f, (-9, -10), (-14, 10), (-14, 28));
                ink_.Line(tone.Line, 2.2f, .4f, (9, -10), (12, 6), (14, 20));
                ink_.Line(tone.Shade, 3, (-8, 30), (-7, 22), (-8, 14));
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

    private bool Empty(int side) => side > 0 && Of(side).Hand is Hand.FIST or Hand.PINCH && !Weapon.IsPair(look_.weapon);
}
