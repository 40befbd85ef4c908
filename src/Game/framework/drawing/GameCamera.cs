using Engine;

/// <summary>Keeps what a scene's own camera was composed for in view on every shape of screen.</summary>
public sealed class GameCamera : Component
{
    protected override void Start()
    {
        var camera = Node.Get<Camera>() ?? throw new InvalidOperationException($"GameCamera on {Node.Name}, which has no camera");
        if (camera.Orthographic)
        {
            camera.OrthographicSize *= Qx.Graphic.ScreenH / Qx.Define.DISP_H;
            return;
        }
        const float NARROWEST = Qx.Define.EXTEND_ASPECT_MIN;
        const float DESIGN = 16f / 9;
        var aspect = Qx.Graphic.ScreenW / Qx.Graphic.ScreenH;
        if (aspect < NARROWEST)
        {
            var half_width = MathF.Tan(camera.FieldOfView * MathF.PI / 360) * NARROWEST;
            camera.FieldOfView = MathF.Ceiling(2 * MathF.Atan(half_width / aspect) * 180 / MathF.PI);
        }
        else if (MathF.Min(aspect, Qx.Define.EXTEND_ASPECT_MAX) is var wide && wide > DESIGN)
        {
            camera.FieldOfView *= DESIGN / wide;
        }
    }
}
