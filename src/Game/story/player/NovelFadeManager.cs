using System.Numerics;
using Engine;

/// <summary>The curtain: a colour over the picture, under the words. Stories begin behind a black one.</summary>
public sealed class NovelFadeManager
{
    private readonly NovelWait fade_ = new();
    private Vector4 now_color_ = new(0, 0, 0, 1);
    private Vector4 start_color_;
    private Vector4 end_color_;

    public bool IsFade => fade_.Running;

    /// <param name="color">Red, green, blue and alpha, 0 to 1.</param>
    public void Fade(Vector4 color, float time, Action? end_action)
    {
        fade_.Start(time, end_action);
        (start_color_, end_color_) = (now_color_, color);
    }

    public void Update()
    {
        if (fade_.Running)
        {
            fade_.Update(Clock.DeltaTime);
            now_color_ = Vector4.Lerp(start_color_, end_color_, fade_.Rate);
        }
    }

    public void Disp()
    {
        if (now_color_.W > 0)
        {
            var color = now_color_ * 255;
            Qx.Fig.Square.Disp(0, 0, Qx.Define.DISP_W, Qx.Define.DISP_H, new Qx.ColorEx((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)color.W));
        }
    }
}
