using SkiaSharp;

namespace Content.Figures;

/// <summary>
/// Head and hair, drawn as if they faced us; the bend turns them. The origin lies between the ears, the chin about 115 units below it,
/// the face about 170 units wide.
/// </summary>
public sealed partial class Head
{
    private const float ROUND = 108;

    private readonly Ink ink_;
    private readonly Character who_;
    private readonly Look look_;
    private readonly Mood mood_;
    private readonly Pose pose_;
    private readonly Tone skin_;
    private readonly Tone hair_;
    private readonly SKColor tip_;
    private readonly float chin_, eye_y_, eye_w_, eye_h_, brow_y_;
    private readonly bool man_, grown_;

    public Head(Ink ink, Character who, Mood mood, Pose pose)
    {
        (ink_, who_, look_, mood_, pose_) = (ink, who, who.look, mood, pose);
        skin_ = Skin(look_.skin);
        hair_ = Tone.Of(look_.hair_color);
        tip_ = look_.tip_color is { } tip ? SKColor.Parse(tip) : Tone.Mix(hair_.Base, hair_.Light, .25f);
        man_ = who.sex == Sex.M && who.age != Age.CHILD;
        grown_ = who.age is Age.ADULT or Age.ELDER;
        (chin_, eye_y_, eye_w_, eye_h_, brow_y_) = who.age switch
        {
            Age.CHILD => (103f, 31f, 33f, 33f, -17f),
            Age.YOUTH when man_ => (120f, 25f, 30f, 25f, -11f),
            Age.YOUTH => (112f, 27f, 33f, 31f, -18f),
            _ when man_ => (130f, 20f, 28f, 18.5f, -11f),
            _ => (118f, 24f, 32f, 26f, -18f),
        };
    }

    /// <summary>What the eyes mirror: the light of the scene.</summary>
    public SKColor Mirrored { get; init; } = new(0xFFFFF2DC);

    /// <summary>What the eyes do when it is not what the mood says.</summary>
    public Mood? Lids { get; init; }

    public static Tone Skin(string name) => name switch
    {
        "tan" => new(new(0xFFEDBE97), new(0xFFD08C74), new(0xFFAE6A5E), new(0xFFFFE0C0), new(0xFF7A3A34)),
        "warm" => new(new(0xFFFBDABD), new(0xFFE9AE98), new(0xFFC98478), new(0xFFFFF0DE), new(0xFF8E463E)),
        "pale" => new(new(0xFFFCEBE4), new(0xFFE2BFC8), new(0xFFBE94A8), new(0xFFFFFFFF), new(0xFF7C4A5C)),
        _ => new(new(0xFFFFE6D3), new(0xFFF2BFAE), new(0xFFD6948C), new(0xFFFFF8EE), new(0xFF95504A)),
    };

    /// <summary>Turns what lies on the front of the head; the silhouette stays. Below the chin hair hangs, or flies in the wind.</summary>
    private P Front(P p)
    {
        var x = MathF.Min(1, MathF.Abs(p.X) / ROUND);
        var depth = p.Y < 0 ? MathF.Sqrt(MathF.Max(0, 1 - p.Y * p.Y / 24000)) : 1 - .12f * MathF.Min(1, p.Y / 110);
        if (p.Y > 130) depth *= MathF.Max(0, 1 - (p.Y - 130) / 60);
        var turned = new P(p.X + MathF.Sin(pose_.Face * MathF.PI / 180) * ROUND * .92f * depth * (1 - MathF.Pow(x, 2.6f)), p.Y + pose_.Nod * depth * (1 - x * x), p.Corner);
        return Hang(turned, 130);
    }

    /// <summary>The back of the head goes the other way.</summary>
    private P Back(P p) => Hang(new(p.X - MathF.Sin(pose_.Face * MathF.PI / 180) * 20 * Math.Clamp(1 - (p.Y - 60) / 260, 0, 1), p.Y, p.Corner), 70);

    private P Hang(P p, float root)
    {
        if (p.Y < root) return p;
        var down = (p.Y - root) * Length;
        // gravity does not follow the tilt of the head; wind takes the tips further than the roots
        var flight = MathF.Min(1.2f, down / 330);
        var angle = (pose_.Tilt * MathF.Min(1, down / 90) + pose_.Wind * flight * (1.15f + p.X * MathF.Sign(pose_.Wind) * .0022f)) * MathF.PI / 180;
        var wave = pose_.Wind * .5f * MathF.Sin(down / 62 + p.X * .012f) * flight;
        return new(p.X * (1 - (1 - Length) * .3f * MathF.Min(1, down / 120)) + MathF.Sin(angle) * down + wave, root + MathF.Cos(angle) * down - MathF.Abs(wave) * .4f, p.Corner);
    }

    /// <summary>Half widths of cheek, jaw and both sides of the chin.</summary>
    private (float cheek, float jaw, float side, float chin) Jaw() => look_.face switch
    {
        "round" => (86, 73, 42, 14),
        "heart" => (85, 62, 31, 8),
        "long" => (79, 64, 36, 12),
        "square" => (84, 75, 46, 20),
        _ => (83, 67, 36, 10),
    };

    public void Face()
    {
        Skin();
        Features();
    }

    /// <summary>What no mood changes.</summary>
    public void Skin()
    {
        using var bent = ink_.Bent(Front);
        Ears();
        var (cheek, jaw, side, chin) = Jaw();
        // from the side the far cheek shows its bone and the hollow of the eye
        var far = MathF.Sign(pose_.Face);
        var hollow = MathF.Abs(pose_.Face) * .16f;
        float Hollow(int s) => s == far ? hollow : 0;
        var face = Curve.Closed(
            (-80, -60), (-cheek + Hollow(-1), 2), (-cheek + 2 - Hollow(-1) * .6f, 38), (-jaw, chin_ - 42), (-side, chin_ - 14), (-chin, chin_ - .5f),
            (chin, chin_ - .5f), (side, chin_ - 14), (jaw, chin_ - 42), (cheek - 2 + Hollow(1) * .6f, 38), (cheek - Hollow(1), 2), (80, -60), (50, -105), (0, -118), (-50, -105));
        ink_.Fill(face, skin_.Base);
        using (ink_.Within(face))
        {
            // the round of the cheek: a soft shadow, then a hard one at the edge
            ink_.Fill(face, Ink.Between((0, 30), (92, 74), skin_.Shade.WithAlpha(0), skin_.Shade.WithAlpha(man_ ? (byte)190 : (byte)130)));
            ink_.Fill(face, Ink.Down(chin_ - 30, chin_ + 4, skin_.Shade.WithAlpha(0), skin_.Shade.WithAlpha(110)));
            ink_.Edge(face, -5, -4, Tone.Mix(skin_.Base, skin_.Shade, .85f));
            FringeShadow();
            var blush = new SKColor(0xFF, 0x74, 0x6A, (byte)(man_ ? 40 : grown_ ? 76 : 112));
            foreach (var s in stackalloc[] { -1, 1 }) ink_.Glow(s * 56, eye_y_ + 33, 29, blush, squash: .6f);
            if (man_ && grown_)
                foreach (var s in stackalloc[] { -1, 1 }) ink_.Fill(Curve.Closed(new P(s * 78, 44, true), (s * 58, 62), new P(s * 44, 92, true), (s * 62, 78)), skin_.Shade.WithAlpha(120));
        }
        ink_.Outline(face, skin_.Line, 2.6f);
    }

    public void Features()
    {
        using var bent = ink_.Bent(Front);
        if (!man_ && !grown_ && mood_ is Mood.JOY or Mood.LAUGH)
            foreach (var s in stackalloc[] { -1, 1 })
                for (var i = -1; i <= 1; i++) ink_.Line(new SKColor(0xE0, 0x5A, 0x58, 100), 1.8f, (s * 56 + i * 8 + 2, eye_y_ + 29), (s * 56 + i * 8 - 2, eye_y_ + 37));
        Nose();
        Mouth();
        Eye(-1);
        Eye(1);
        FaceExtras();
    }

    private void Ears()
    {
        foreach (var side in stackalloc[] { -1, 1 })
        {
            if (side * pose_.Face > 9) continue;     // the far ear is out of sight
            var ear = Curve.Closed((side * 82, 6), (side * 95, 0), (side * 102, 12), (side * 98, 34), (side * 88, 52), (side * 80, 46));
            ink_.Cel(ear, skin_, 5, 2.4f);
            ink_.Line(skin_.Deep, 2.2f, (side * 97, 12), (side * 90, 16), (side * 92, 36));
        }
    }

    private void Nose()
    {
        // the nose stands out of the face: it moves further than what lies around it
        var s = pose_.Face >= 0 ? 1 : -1;
        float x = pose_.Face * .38f, y = eye_y_ + (chin_ - eye_y_) * .4f;
        if (man_)
        {
            if (grown_) ink_.Fill(Curve.Closed(new P(x + s * 5, y - 44, true), (x + s * 8, y - 20), new P(x + s * 12, y, true), (x + s * 3, y - 8)), skin_.Shade.WithAlpha(150));
            ink_.Line(skin_.Deep, 2.4f, .8f, (x + s * 4, y - (grown_ ? 34 : 18)), (x + s * 9, y - 5), (x + s * 3, y + 2));
            ink_.Line(skin_.Line, 2.6f, (x - 6, y + 2), (x + s, y + 4), (x + 6, y + 2));
        }
        else
        {
            ink_.Fill(Curve.Closed((x - 3, y + 1), (x + s * 4, y - 5), (x + s * 6, y + 1), (x + s * 2, y + 4)), skin_.Shade);
            ink_.Line(skin_.Line, 2.4f, (x - 3, y + 2), (x + 1, y + 3), (x + 4, y + 1));
        }
        ink_.Oval(x - s * 2, y - 7, 2.2f, 3.4f, skin_.Light);
    }

    private void Mouth()
    {
        var x = pose_.Face * .16f;
        var line = Tone.Mix(skin_.Line, new SKColor(0x7A, 0x20, 0x28), .4f);
        using var scope = ink_.At(x, eye_y_ + (chin_ - eye_y_) * .68f, 0, man_ ? 1.12f : .96f);
        switch (mood_)
        {
            case Mood.LAUGH:
            case Mood.JOY:
                OpenMouth(Curve.Closed(new P(-19, -7, true), (-8, -3), (8, -3), new P(19, -7, true), (14, 9), (0, 17), (-14, 9)), line);
                break;
            case Mood.SMILE when grown_:
                ink_.Line(line, 3.4f, .5f, (-16, -4), (-6, 2), (6, 2), (17, -5));
                ink_.Line(skin_.Deep, 2, (17, -9), (20, -4), (18, 1));
                break;
            case Mood.SMILE:
                OpenMouth(Curve.Closed(new P(-13, -4, true), (0, -1), new P(13, -4, true), (8, 5), (0, 8), (-8, 5)), line);
                break;
            case Mood.SURPRISED:
                OpenMouth(Curve.Closed((-6, 0), (0, -6), (6, 0), (5, 8), (0, 11), (-5, 8)), line);
                break;
            case Mood.HURT:
                OpenMouth(Curve.Closed(new P(-18, -3, true), (0, -9), new P(17, -6, true), (15, 8), (1, 13), (-14, 10)), line);
                break;
            case Mood.FAINT:
                OpenMouth(Curve.Closed((-8, 1), (0, -4), (8, 0), (6, 6), (-1, 8), (-7, 6)), line);
                break;
            case Mood.SERIOUS:
                ink_.Line(line, 3, (-12, 2), (-3, -1), (3, 0), (12, 1));
                break;
            case Mood.BOLD:
                ink_.Line(line, 3.2f, .6f, (-13, -1), (-4, 2), (5, 1.5f), (15, -4));
                break;
            case Mood.SAD:
                ink_.Line(line, 3, (-9, 3), (0, -1.5f), (9, 3));
                break;
            case Mood.SLY:
                ink_.Line(line, 3.2f, .7f, (-11, 1), (2, 4), (15, -6));
                ink_.Line(line, 2, (13, -9), (17, -5));
                break;
            default:
                ink_.Line(line, 3, (-10, -1.5f), (-3, 1.5f), (4, 1.4f), (10, -2));
                break;
        }
        if (mood_ is Mood.LAUGH or Mood.JOY or Mood.SURPRISED or Mood.HURT or Mood.FAINT) return;
        if (!man_) ink_.Oval(0, mood_ == Mood.SMILE ? 11 : 7, 6, 2.2f, new SKColor(0xFF, 0x9A, 0x92, 120));
        ink_.Line(skin_.Deep.WithAlpha(190), 2, (-5, 12), (0, 13.5f), (5, 12));
    }

    private void OpenMouth(Curve mouth, SKColor line)
    {
        ink_.Fill(mouth, Ink.Down(-6, 16, new(0xFF7A2430), new(0xFFB04048)));
        using (ink_.Within(mouth))
        {
            ink_.Oval(0, 14, 11, 8, new SKColor(0xFFF08A84));
            var top = mouth.Path.Bounds.Top;
            if (mood_ is not (Mood.SMILE or Mood.FAINT)) ink_.Fill(Curve.Closed((-14, top - 4), (14, top - 4), (11, top + 6), (-11, top + 6)), new SKColor(0xFFFFFBF6));
        }
        ink_.Outline(mouth, line, 2.6f);
    }

    /// <summary>The outer corner goes up for sharp eyes, down for drooping ones; the lid shows how far they open.</summary>
    private (float tilt, float lid) EyeShape => look_.eyes switch { "sharp" => (-8f, .84f), "droopy" => (6f, .9f), "sleepy" => (3f, .6f), "round" => (0f, 1.04f), "narrow" => (-4f, .68f), _ => (-2f, .96f) };

    private void Eye(int side)
    {
        var lash = Tone.Mix(hair_.Line, new SKColor(0xFF34161E), .65f);
        using var scope = ink_.At(side * 43.5f, eye_y_, 0, side, 1);
        var (w, h) = (eye_w_, eye_h_);
        var (tilt, lid) = EyeShape;
        Brow(side, tilt);
        if (mood_ == Mood.SAD) (tilt, lid) = (tilt + 4, lid * .88f);
        if (mood_ == Mood.SLY) lid *= .86f;
        var closed = Lids ?? mood_;
        if (closed == Mood.LAUGH)
        {
            ink_.Line(lash, 6.5f, .55f, (-w, 6), (-w * .4f, -h * .38f), (w * .3f, -h * .4f), (w + 1, 5));
            ink_.Line(lash, 3, (w * .8f, -2), (w + 6, -5));
            ink_.Line(skin_.Deep.WithAlpha(170), 2, (-w * .5f, -h * .38f - 9), (w * .1f, -h * .4f - 10), (w * .7f, -h * .2f - 7));
            return;
        }
        if (closed == Mood.HURT)
        {
            // pressed shut: the lids meet at the nose
            ink_.Cord(lash, man_ ? 5.5f : 6.5f, (w * .82f, -h * .62f), new P(-w * .62f, h * .06f, true), (w * .78f, h * .6f));
            ink_.Line(skin_.Deep, 2.6f, .3f, (-w * .8f, -h * .5f), (-w * .96f, -h * .1f), (-w * .86f, h * .3f));
            return;
        }
        if (closed is Mood.ASLEEP or Mood.FAINT)
        {
            ink_.Line(lash, 6, .55f, (-w + 2, h * .12f), (-w * .4f, h * .44f), (w * .3f, h * .46f), (w + 1, h * .1f + tilt * .4f));
            ink_.Line(lash, 3, (w * .7f, h * .34f), (w + 5, h * .42f));
            ink_.Line(skin_.Deep.WithAlpha(150), 2, (-w * .6f, -h * .1f), (w * .1f, -h * .2f), (w * .8f, -h * .04f));
            return;
        }
        if (mood_ == Mood.SURPRISED) lid = MathF.Max(lid, 1) * 1.1f;
        if (mood_ is Mood.SERIOUS or Mood.BOLD) (tilt, lid) = (tilt - 4, lid * .88f);
        var top = -h * lid;
        var white = Curve.Closed(new P(-w + 3, h * .1f, true), (-w * .74f, top * .62f), (-w * .12f, top), (w * .56f, top * .86f + tilt * .4f), new P(w, tilt + h * .02f, true),
            (w * .76f, h * .62f + tilt * .3f), (w * .14f, h * .9f), (-w * .56f, h * .74f));
        // a breath of red around the eye
        if (!man_) ink_.Glow(w * .5f, tilt * .5f, w * .95f, new SKColor(0xF0, 0x70, 0x68, 46), squash: .8f);
        ink_.Fill(white, Ink.Down(top, h, new SKColor(0xFFB4ACCC), new SKColor(0xFFF6F2FA), new SKColor(0xFFFFFFFF)));
        using (ink_.Within(white)) Iris(side, w, h, top);
        // lower lashes: only the outer half, light
        ink_.Line(Tone.Mix(lash, skin_.Deep, .4f), man_ ? 2 : 2.6f, .25f, (w * .96f, tilt + h * .2f), (w * .74f, h * .66f + tilt * .3f), (w * .14f, h * .94f), (-w * .4f, h * .84f));
        // upper lashes: one swelling mass with a wing
        var thick = man_ ? grown_ ? 4.4f : 5.4f : 8f;
        var lashes = Curve.Closed(new P(-w, h * .12f, true), (-w * .76f, top * .68f), (-w * .12f, top - thick * .4f), (w * .6f, top * .9f + tilt * .4f - thick * .45f), (w * .98f, tilt + top * .44f), new P(w + (man_ ? 4 : 10), tilt - (man_ ? 2 : 6), true),
            new P(w * .96f, tilt + h * .14f, true), (w * .84f, tilt * .7f + top * .34f), (w * .5f, top * .72f + tilt * .4f + thick * .15f), (-w * .1f, top + thick * .5f), (-w * .66f, top * .5f));
        ink_.Fill(lashes, Ink.Between((-w, 0), (w, 0), Tone.Mix(lash, skin_.Line, .35f), lash, lash, Tone.Mix(lash, new SKColor(0xFFA8443C), .45f)));
        if (!man_)
        {
            ink_.Line(lash, 4, .15f, (w * .74f, top * .7f + tilt * .6f), (w * 1.04f, top * .74f + tilt), (w + 13, top * .78f + tilt));
            ink_.Line(lash, 3.6f, .15f, (w * .46f, top * .94f), (w * .74f, top * 1.08f + tilt * .4f), (w * .96f, top * 1.22f + tilt * .5f));
            ink_.Line(lash, 2.4f, .15f, (w * .7f, h * .68f + tilt * .3f), (w * .84f, h * .78f + tilt * .3f), (w * .95f, h * .98f + tilt * .3f));
        }
        ink_.Line(skin_.Deep, 2, (-w * .6f, top * .9f - 8), (0, top - 10), (w * .7f, top * .88f - 9 + tilt * .5f));
    }

    private void Iris(int side, float w, float h, float top)
    {
        var eye = Tone.Of(look_.eye_color);
        eye.Base.ToHsl(out var hue, out var full, out var bright);
        var vivid = SKColor.FromHsl(hue, MathF.Min(100, full * 1.25f + 6), Math.Clamp(bright, 42, 66));
        var dark = Tone.Mix(Tone.Mix(SKColor.FromHsl((hue + 330) % 360, MathF.Min(90, full * .9f + 12), 17), eye.Deep, .25f), new SKColor(0xFF20122E), .25f);
        var pale = Tone.Mix(SKColor.FromHsl((hue + 14) % 360, MathF.Min(100, full + 10), 82), Mirrored, .35f);
        var (rx, ry) = man_ && grown_ ? (w * .52f, MathF.Max(h * .98f, w * .58f)) : (w * .72f, MathF.Max(h * 1.02f, w * .8f));
        // they look at us, wherever the head turns
        float x = side * pose_.Face * -.2f, y = MathF.Max(-h * .06f, top + ry * .82f);
        using var iris = new SKPath();
        iris.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        ink_.Fill(iris, SKShader.CreateLinearGradient(new(0, y - ry), new(0, y + ry), [dark, Tone.Mix(dark, vivid, .55f), vivid, pale], [.08f, .42f, .66f, 1], SKShaderTileMode.Clamp));
        using (ink_.Within(iris))
        {
            for (var i = -4; i <= 4; i++) ink_.Line(pale.WithAlpha(120), 1.5f, .9f, (x + i * 1.8f, y + ry * .2f), (x + i * rx * .21f, y + ry * (.86f - i * i * .022f)));
            // light that falls through gathers below, in the colour of the scene
            ink_.Glow(x, y + ry * .78f, rx * .9f, Tone.Mix(pale, SKColors.White, .35f).WithAlpha(235), SKBlendMode.SrcOver, .5f);
            ink_.Cord(iris, dark, 3.4f);
            switch (look_.pupil)
            {
                case "slit":
                    ink_.Fill(Curve.Closed(new P(x, y - ry * .7f, true), (x + rx * .2f, y), new P(x, y + ry * .66f, true), (x - rx * .2f, y)), dark);
                    break;
                case "star":
                    ink_.Oval(x, y - ry * .02f, rx * .46f, ry * .46f, dark);
                    using (ink_.At(x, y - ry * .02f)) Ornament.Sparkle(ink_, pale, rx * .5f);
                    break;
                case "ring":
                    ink_.Oval(x, y - ry * .02f, rx * .6f, ry * .58f, pale.WithAlpha(150));
                    ink_.Oval(x, y - ry * .02f, rx * .46f, ry * .45f, dark);
                    break;
                default:
                    ink_.Oval(x, y - ry * .02f, rx * .4f, ry * .4f, dark);
                    break;
            }
            ink_.Glow(x + side * rx * .1f, y - ry * .5f, rx * .8f, Mirrored.WithAlpha(70), SKBlendMode.Screen, .5f);
        }
        // shadow of the upper lid on the whole eye
        ink_.Fill(Curve.Closed((-w - 4, top - 6), (w + 4, top - 6), (w + 4, top * .5f), (0, top * .66f), (-w - 4, top * .3f)), new SKColor(0x3A, 0x22, 0x50, 96));
        // highlights stay on the side of the light for both eyes
        using (ink_.At(x - side * rx * .36f, y - ry * .36f, side * 24)) ink_.Oval(0, 0, rx * .27f, ry * .29f, SKColors.White);
        ink_.Oval(x + side * rx * .44f, y + ry * .34f, rx * .16f, ry * .14f, SKColors.White.WithAlpha(235));
        ink_.Oval(x - side * rx * .52f, y + ry * .14f, rx * .08f, ry * .07f, SKColors.White.WithAlpha(200));
    }

    private void Brow(int side, float tilt)
    {
        var (inner, outer) = mood_ switch
        {
            Mood.SERIOUS or Mood.BOLD => (9f, -6f),
            Mood.SAD or Mood.FAINT => (-9f, 7f),
            Mood.HURT => (3f, 7f),
            Mood.SURPRISED => (-8f, -7f),
            Mood.LAUGH or Mood.JOY => (-5f, -1f),
            Mood.SLY => side < 0 ? (4f, 0f) : (-4f, -6f),
            _ => (0f, 0f),
        };
        var y = brow_y_ - eye_y_;
        var color = who_.age == Age.ELDER ? hair_.Shade : Tone.Mix(hair_.Deep, hair_.Line, .55f);
        if (look_.Has("small brows"))
        {
            ink_.Oval(-4, y + inner * .6f, 10, 5, color);
            return;
        }
        if (man_)   // a shape with a thick inner end
            ink_.Fill(Curve.Closed(new P(-23, y + 3 + inner, true), (0, y - 5 + (inner + outer) * .4f), new P(29, y + 3 + outer + tilt * .5f, true), (4, y + 2 + (inner + outer) * .35f), new P(-22, y + 10 + inner, true)), color);
        else
            ink_.Line(color, 4.4f, .35f, (-20, y + 5 + inner), (0, y - 3 + (inner + outer) * .3f), (27, y + 4 + outer + tilt * .5f));
    }
}
