/*
 * Draws a captured picture of the screen at full strength until CrossFade starts, then with an
 * alpha that falls as the wait runs, and drops it at the end.
 */
using Engine;

/// <summary>What was seen a moment ago stands still over the stage, then fades away.</summary>
public sealed class NovelCaptureCrossFade
{
    private readonly NovelWait fade_ = new();
    private Texture? tex_;
    private bool deleted_;

    public void CaptureDisp(Action? end_action) => Screen.Capture(texture =>
    {
        // The capture comes by callback and may arrive after Delete; then no picture is kept and
        // no end told.
        if (!deleted_)
        {
            // Must come before tex_ is set, since the callback of a fade empties it.
            fade_.Finish();
            tex_ = texture;
            end_action?.Invoke();
        }
    });

    public void CrossFade(float time, Action? end_action) => fade_.Start(time, () =>
    {
        tex_ = null;
        end_action?.Invoke();
    });

    public void Update() => fade_.Update(Clock.DeltaTime);

    public void Disp()
    {
        if (tex_ != null)
        {
            var alpha = fade_.Running ? 1 - fade_.Rate : 1;
            Qx.Sprite.Disp(tex_, 0, 0, Qx.Graphic.ScreenW, Qx.Graphic.ScreenH, new Qx.ColorEx(255, 255, 255, (byte)(alpha * 255)), Qx.Attribute.NORMAL);
        }
    }

    public void Delete() => (tex_, deleted_) = (null, true);
}
