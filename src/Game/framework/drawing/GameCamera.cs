using Engine;

/// <summary>
/// Keeps what a camera was composed for in view on every shape of screen, also when the window changes. It begins with the camera as it is in
/// its first frame; a zoom that somebody gives the camera later stays.
/// </summary>
public sealed class GameCamera : Component
{
    private Camera? camera_;
    private float composed_;        // the view on a 16:9 screen: angle or orthographic size
    private (float W, float H) screen_;
    private bool shows_screen_;

    /// <summary>The camera's view on this screen without any zoom: vertical angle in degrees, or orthographic size.</summary>
    public float View { get; private set; }

    /// <summary>From now on the plane z = 0 is the virtual screen.</summary>
    public void ShowScreen()
    {
        shows_screen_ = true;
        Fit();
    }

    protected override void Start() => Fit();

    protected override void Update()
    {
        if (screen_ != (Qx.Graphic.ScreenW, Qx.Graphic.ScreenH))
        {
            Fit();
        }
    }

    private void Fit()
    {
        screen_ = (Qx.Graphic.ScreenW, Qx.Graphic.ScreenH);
        camera_ ??= Node.Get<Camera>() ?? throw new InvalidOperationException($"GameCamera on {Node.Name}, which has no camera");
        if (shows_screen_)
        {
            Qx.Graphic.Fit(camera_);
            View = camera_.FieldOfView;
            return;
        }
        var now = camera_.Orthographic ? camera_.OrthographicSize : camera_.FieldOfView;
        if (composed_ == 0)
        {
            composed_ = View = now;
        }
        var zoom = now / View;
        View = camera_.Orthographic ? composed_ * screen_.H / Qx.Define.DISP_H : FitAngle(composed_, screen_.W / screen_.H);
        if (camera_.Orthographic)
        {
            camera_.OrthographicSize = View * zoom;
        }
        else
        {
            camera_.FieldOfView = View * zoom;
        }
    }

    private static float FitAngle(float angle, float aspect)
    {
        const float NARROWEST = Qx.Define.EXTEND_ASPECT_MIN;
        const float DESIGN = 16f / 9;
        if (aspect < NARROWEST)
        {
            var half_width = MathF.Tan(angle * MathF.PI / 360) * NARROWEST;
            return MathF.Ceiling(2 * MathF.Atan(half_width / aspect) * 180 / MathF.PI);
        }
        return MathF.Min(aspect, Qx.Define.EXTEND_ASPECT_MAX) is var wide && wide > DESIGN ? angle * DESIGN / wide : angle;
    }
}
