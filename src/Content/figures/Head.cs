using SkiaSharp;

namespace Content.Figures;

/// <summary>Head and hair. The origin lies between the ears, the chin about 115 units below it, the face about 180 units wide.</summary>
public sealed partial class Head
{
    private readonly Ink ink_;
    private readonly Character who_;
    private readonly Look look_;
    private readonly Mood mood_;
    private readonly float turn_;
    private readonly Tone skin_;
    private readonly Tone hair_;
    private readonly SKColor tip_;
    private readonly float chin_, jaw_, eye_y_, eye_w_, eye_h_, brow_y_;
    private readonly bool man_;

    /// <summary>turn: how far the face looks to the right of the picture, -20 to 20.</summary>
    public Head(Ink ink, Character who, Mood mood, float turn)
    {
        (ink_, who_, look_, mood_, turn_) = (ink, who, who.look, mood, turn);
        skin_ = Skin(look_.skin);
        hair_ = Tone.Of(look_.hair_color);
        tip_ = look_.tip_color is { } tip ? SKColor.Parse(tip) : Tone.Mix(hair_.Base, hair_.Light, .25f);
        man_ = who.sex == Sex.M && who.age != Age.CHILD;
        (chin_, jaw_, eye_y_, eye_w_, eye_h_, brow_y_) = who.age switch
        {
            Age.CHILD => (105f, 1.03f, 30f, 32f, 32f, -20f),
            Age.YOUTH when man_ => (120f, 1.02f, 25f, 29f, 24f, -12f),
            Age.YOUTH => (113f, .99f, 27f, 31.5f, 31f, -20f),
            _ when man_ => (128f, 1.08f, 22f, 27.5f, 19.5f, -10f),
            _ => (118f, 0.96f, 25f, 31f, 27.5f, -19f),
        };
    }

    public static Tone Skin(string name) => name switch
    {
        "tan" => new(new(0xFFEDBE97), new(0xFFD08C74), new(0xFFAE6A5E), new(0xFFFFE0C0), new(0xFF7A3A34)),
        "warm" => new(new(0xFFFBDABD), new(0xFFE9AE98), new(0xFFC98478), new(0xFFFFF0DE), new(0xFF8E463E)),
        "pale" => new(new(0xFFFCEBE4), new(0xFFE2BFC8), new(0xFFBE94A8), new(0xFFFFFFFF), new(0xFF7C4A5C)),
        _ => new(new(0xFFFFE6D3), new(0xFFF2BFAE), new(0xFFD6948C), new(0xFFFFF8EE), new(0xFF95504A)),
    };

    /// <summary>Moves what lies in the middle of the face to the side that it looks to; the outline stays.</summary>
    private P F(float x, float y, bool corner = false)
    {
        var k = x / 104;
        return new(x + turn_ * MathF.Max(0, 1 - k * k), y, corner);
    }

    public void Face()
    {
        Ears();
        var face = Curve.Closed(
            (-80, -60), (-85, 0), (-83, 36), new P(-68 * jaw_ + turn_ * .1f, chin_ - 42), new P(-38 * jaw_ + turn_ * .4f, chin_ - 15), new P(-11 + turn_ * .8f, chin_ - .5f),
            new P(11 + turn_ * .8f, chin_ - .5f), new P(38 * jaw_ + turn_ * .4f, chin_ - 15), new P(68 * jaw_ + turn_ * .1f, chin_ - 42), (83, 36), (85, 0), (80, -60), (50, -105), (0, -118), (-50, -105));
        ink_.Fill(face, skin_.Base);
        using (ink_.Within(face))
        {
            ink_.Edge(face, -7, -5, Tone.Mix(skin_.Base, skin_.Shade, .75f));
            FringeShadow();
            var blush = new SKColor(0xFF, 0x7A, 0x6E, (byte)(man_ ? 46 : 105));
            foreach (var side in stackalloc[] { -1, 1 })
            {
                var c = F(side * 58, eye_y_ + 32);
                ink_.Glow(c.X, c.Y, 25, blush, squash: .62f);
                if (man_) continue;
                for (var i = -1; i <= 1; i++)
                    ink_.Line(new SKColor(0xE0, 0x5A, 0x58, 110), 2, (c.X + i * 8 + 2, c.Y - 4), (c.X + i * 8 - 2, c.Y + 4));
            }
        }
        ink_.Outline(face, skin_.Line, 2.5f);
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
            var ear = Curve.Closed((side * 82, 6), (side * 96, 0), (side * 104, 12), (side * 99, 34), (side * 88, 52), (side * 80, 46));
            ink_.Cel(ear, skin_, 5, 2.6f);
            ink_.Line(skin_.Deep, 2.4f, (side * 98, 12), (side * 90, 16), (side * 92, 36));
        }
    }

    private void Nose()
    {
        var tip = F(2, eye_y_ + 33);
        var s = turn_ >= 0 ? 1 : -1;
        if (man_)
        {
            ink_.Line(skin_.Deep, 2.6f, .8f, (tip.X + s * 3, tip.Y - 22), (tip.X + s * 7, tip.Y - 4), (tip.X, tip.Y + 2));
            ink_.Line(skin_.Line, 2.6f, (tip.X - 5, tip.Y + 3), (tip.X + 1, tip.Y + 4), (tip.X + 5, tip.Y + 1));
        }
        else
        {
            ink_.Line(skin_.Line, 3, (tip.X - 3, tip.Y + 1), (tip.X + 1, tip.Y + 2), (tip.X + 4, tip.Y - 1));
        }
        ink_.Oval(tip.X - 2, tip.Y - 6, 2.4f, 3, skin_.Light);
    }

    private void Mouth()
    {
        var c = F(0, eye_y_ + (chin_ - eye_y_) * .655f);
        var k = man_ ? 1.15f : 1;
        var line = Tone.Mix(skin_.Line, new SKColor(0x7A, 0x20, 0x28), .4f);
        using var scope = ink_.At(c.X, c.Y, 0, k);
        switch (mood_)
        {
            case Mood.LAUGH:
            case Mood.JOY:
                OpenMouth(Curve.Closed(new P(-19, -7, true), (-8, -4), (8, -4), new P(19, -7, true), (13, 10), (0, 17), (-13, 10)), line);
                break;
            case Mood.SMILE:
                OpenMouth(Curve.Closed(new P(-13, -4, true), (0, -1), new P(13, -4, true), (7, 6), (0, 8.5f), (-7, 6)), line);
                break;
            case Mood.SURPRISED:
                OpenMouth(Curve.Closed((-6, 0), (0, -6), (6, 0), (5, 8), (0, 11), (-5, 8)), line);
                break;
            case Mood.SERIOUS:
                ink_.Line(line, 3.4f, (-12, 1), (-2, -1), (12, 1));
                break;
            case Mood.SAD:
                ink_.Line(line, 3.4f, (-10, 3), (0, -2), (10, 3));
                break;
            case Mood.SLY:
                ink_.Line(line, 3.6f, .7f, (-11, 1), (2, 4), (15, -6));
                ink_.Line(line, 2, (13, -8), (17, -5));
                break;
            default:
                ink_.Line(line, 3.6f, (-11, -2), (-4, 2), (4, 2), (11, -2));
                break;
        }
        if (mood_ is not (Mood.LAUGH or Mood.JOY or Mood.SURPRISED))
            ink_.Line(Tone.Mix(skin_.Shade, skin_.Deep, .3f), 2.4f, (-5, 11), (0, 12.5f), (5, 11));
    }

    private void OpenMouth(Curve mouth, SKColor line)
    {
        ink_.Fill(mouth, new SKColor(0xFF9C3038));
        using (ink_.Within(mouth))
        {
            ink_.Oval(0, 13, 11, 8, new SKColor(0xFFF08A84));
            var top = mouth.Path.Bounds.Top;
            ink_.Fill(Curve.Closed((-14, top - 4), (14, top - 4), (11, top + 6.5f), (-11, top + 6.5f)), SKColors.White);
        }
        ink_.Outline(mouth, line, 2.8f);
    }

    /// <summary>The outer corner goes up for sharp eyes, down for drooping ones; the lid shows how far they open.</summary>
    private (float tilt, float lid) EyeShape => look_.eyes switch { "sharp" => (-6f, .86f), "droopy" => (5f, .92f), "sleepy" => (3f, .62f), "round" => (0f, 1.06f), "narrow" => (-3f, .72f), _ => (-1f, 1f) };

    private void Eye(int side)
    {
        var c = F(side * 43.5f, eye_y_);
        // the eye on the far side is seen narrower
        var narrow = 1 - MathF.Max(0, turn_ * side) * .012f;
        var lash = Tone.Mix(hair_.Line, new SKColor(0xFF3A1A22), .6f);
        using var scope = ink_.At(c.X, c.Y, 0, side * narrow, 1);
        var (w, h) = (eye_w_, eye_h_);
        var (tilt, lid) = EyeShape;
        Brow(side, tilt);
        if (mood_ == Mood.SAD) (tilt, lid) = (tilt + 4, lid * .9f);
        if (mood_ == Mood.SLY) lid *= .88f;
        if (mood_ == Mood.LAUGH)
        {
            ink_.Line(lash, 6.5f, .55f, (-w, 6), (-w * .4f, -h * .38f), (w * .3f, -h * .4f), (w + 1, 5));
            ink_.Line(lash, 3, (w * .8f, -2), (w + 6, -5));
            return;
        }
        if (mood_ == Mood.SURPRISED) lid = MathF.Max(lid, 1) * 1.1f;
        if (mood_ == Mood.SERIOUS) (tilt, lid) = (tilt - 4, lid * .86f);
        var top = -h * lid;
        var white = Curve.Closed(new P(-w + 2, -h * .02f, true), (-w * .7f, top * .68f), (-w * .1f, top), (w * .58f, top * .84f + tilt * .4f), new P(w, tilt + h * .02f, true),
            (w * .74f, h * .66f + tilt * .3f), (w * .12f, h * .92f), (-w * .5f, h * .8f));
        ink_.Fill(white, Ink.Down(top, h, new SKColor(0xFFC9C3DC), new SKColor(0xFFFFFFFF), new SKColor(0xFFFBF4F2)));
        using (ink_.Within(white)) Iris(side, w, h, top);
        // lower lashes: only the outer half, light
        ink_.Line(Tone.Mix(lash, skin_.Deep, .45f), 2.6f, .25f, (w * .95f, tilt + h * .22f), (w * .7f, h * .72f + tilt * .3f), (w * .1f, h * .97f), (-w * .4f, h * .9f));
        // upper lashes: one swelling shape with a wing
        var thick = man_ ? 5f : 7f;
        var lashes = Curve.Closed(new P(-w, 0, true), (-w * .72f, top * .74f), (-w * .1f, top - thick * .45f), (w * .62f, top * .88f + tilt * .4f - thick * .35f), (w * .96f, tilt + top * .42f), new P(w + (man_ ? 4 : 9), tilt - (man_ ? 2 : 5), true),
            new P(w * .96f, tilt + h * .1f, true), (w * .84f, tilt * .7f + top * .36f), (w * .5f, top * .76f + tilt * .4f + thick * .2f), (-w * .08f, top + thick * .55f), (-w * .64f, top * .56f));
        ink_.Fill(lashes, Ink.Between((-w, 0), (w, 0), lash, lash, Tone.Mix(lash, new SKColor(0xFFA8443C), .45f)));
        if (!man_)
        {
            ink_.Line(lash, 3.4f, .2f, (w * .68f, top * .78f + tilt * .5f), (w * .98f, top * .86f + tilt), (w + 9, top * .95f + tilt));
            ink_.Line(lash, 3.2f, .2f, (w * .4f, top * .95f), (w * .66f, top * 1.1f + tilt * .4f), (w * .85f, top * 1.24f + tilt * .5f));
        }
        ink_.Line(skin_.Deep, 2.2f, (-w * .55f, top * .98f - 7), (0, top - 9), (w * .66f, top * .86f - 8 + tilt * .5f));
    }

    private void Iris(int side, float w, float h, float top)
    {
        var eye = Tone.Of(look_.eye_color);
        var (rx, ry) = (w * .7f, MathF.Max(h * .96f, w * .8f));
        var x = -.5f + turn_ * side * .1f;
        var y = man_ ? -h * .02f : h * .03f;
        var dark = Tone.Mix(eye.Deep, new SKColor(0xFF2A1838), .5f);
        using var iris = new SKPath();
        iris.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        ink_.Fill(iris, Ink.Down(y - ry, y + ry, dark, eye.Shade, eye.Base, eye.Light));
        using (ink_.Within(iris))
        {
            ink_.Cord(iris, dark, 3.6f);
            // light that falls through: a bright crescent below
            ink_.Glow(x, y + ry * .72f, rx * .95f, Tone.Mix(eye.Light, SKColors.White, .4f).WithAlpha(230), SKBlendMode.SrcOver, .62f);
            ink_.Oval(x, y - ry * .04f, rx * .42f, ry * .4f, dark);
            for (var i = -2; i <= 2; i++)
                ink_.Line(eye.Light.WithAlpha(130), 1.6f, .9f, (x + i * 2.4f, y + ry * .34f), (x + i * rx * .3f, y + ry * .74f));
            // shadow of the upper lid
            ink_.Fill(Curve.Closed((-w, top - 4), (w, top - 4), (w, top * .46f), (0, top * .62f), (-w, top * .34f)), dark.WithAlpha(120));
        }
        // highlights stay on the side of the light for both eyes
        ink_.Oval(x - side * rx * .38f, y - ry * .42f, rx * .34f, ry * .27f, SKColors.White);
        ink_.Oval(x + side * rx * .42f, y + ry * .36f, rx * .17f, ry * .14f, SKColors.White.WithAlpha(225));
    }

    private void Brow(int side, float tilt)
    {
        var (inner, outer) = mood_ switch
        {
            Mood.SERIOUS => (9f, -6f),
            Mood.SAD => (-9f, 7f),
            Mood.SURPRISED => (-8f, -7f),
            Mood.LAUGH or Mood.JOY => (-5f, -1f),
            Mood.SLY => side < 0 ? (4f, 0f) : (-4f, -6f),
            _ => (0f, 0f),
        };
        var y = brow_y_ - eye_y_;
        var color = Tone.Mix(hair_.Deep, hair_.Line, .55f);
        var w = man_ ? 7.5f : 4.6f;
        if (who_.age == Age.ELDER) color = hair_.Shade;
        if (look_.Has("small brows"))
        {
            ink_.Oval(-4, y + inner * .6f, 10, 5, color);
            return;
        }
        ink_.Line(color, w, .35f, (-20, y + 5 + inner), (0, y - 3 + (inner + outer) * .3f), (26, y + 4 + outer + tilt * .5f));
    }
}
