/*
 * Draws one coloured quad over the screen and moves its alpha towards a target. In and Out only
 * set the shared state; the task made by Init advances it and queues the quad each frame while the
 * cover is visible. Init must come first, since In and Out write into draw_.
 */
using Engine;

namespace Qx;

/// <summary>Covers the design area with a colour, in or out over a time. The program starts covered.</summary>
public static class Fade
{
    private static float target_;
    private static float time_;
    private static bool flag_;
    private static bool disp_;
    private static DrawFade draw_ = null!;

    private sealed class DrawFade : DrawObject
    {
        public ColorEx Color;
        public float Alpha;

        public override void Draw()
        {
            SetMaterial(Graphic.MatColor, 0);
            var color = Color;
            // Replaces the alpha of the colour that the caller gave.
            color.a = (byte)MathF.Round(Alpha * 255);
            var quad = Graphics.Quads(1);
            quad[0] = new Vertex(960, 540, 0, color, 0, 0);
            quad[1] = new Vertex(-960, 540, 0, color, 0, 0);
            quad[2] = new Vertex(-960, -540, 0, color, 0, 0);
            quad[3] = new Vertex(960, -540, 0, color, 0, 0);
        }
    }

    /// <summary>The cover is visible.</summary>
    public static bool Displaying => disp_;

    public static void Init()
    {
        draw_ = new DrawFade();
        Out(0);
        Task.Create(Update, Priority.QX_FADE);
    }

    /// <summary>A fade is running.</summary>
    public static bool Check() => flag_;

    public static void In(float time) => In(time, ColorEx.Black);

    /// <summary>Uncovers the screen.</summary>
    public static void In(float time, ColorEx c)
    {
        // A time of 0 uncovers at once, without a running fade.
        flag_ = disp_ = time > 0;
        (draw_.Color, draw_.Alpha, target_, time_) = (c, 1, 0, time);
    }

    public static void Out(float time) => Out(time, ColorEx.Black);

    /// <summary>Covers the screen.</summary>
    public static void Out(float time, ColorEx c)
    {
        flag_ = time > 0;
        disp_ = true;
        (draw_.Color, draw_.Alpha, target_, time_) = (c, flag_ ? 0 : 1, 1, time);
    }

    private static void Update()
    {
        if (flag_)
        {
            var seconds = Clock.DeltaTime;
            if (seconds >= time_)
            {
                flag_ = false;
                draw_.Alpha = target_;
                // After Out the cover stays and is still queued; after In it is no longer drawn.
                disp_ = target_ != 0;
            }
            else
            {
                // Shrinking time_ along with the distance keeps the speed even: from 0 to 1 in 1 s
                // with steps of 0.25 s, alpha is 0.25, then 0.25 + 0.75 * 0.25 / 0.75 = 0.5.
                draw_.Alpha += (target_ - draw_.Alpha) * seconds / time_;
                time_ -= seconds;
            }
        }
        if (disp_)
        {
            using var layer = Graphic.On(Layer.FRONT);
            draw_.Disp();
        }
    }
}
