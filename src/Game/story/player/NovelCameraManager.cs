using System.Numerics;
using Engine;

/// <summary>Looks nearer and aside, at the picture behind and the people before it alike. The people move a little more: they are nearer.</summary>
public sealed class NovelCameraManager
{
    private const float DEPTH = 75;     // over what an overlay darkens, under the words
    private const float FAR = 0.25f;     // ratios
    private const float NEAR = 10;

    private readonly NovelWait zoom_ = new();
    private readonly Node node_ = new("NovelSpineCamera");
    private readonly Camera spine_cam_;
    private readonly Camera back_cam_ = Qx.Graphic.GetLayer(Qx.Layer.BACK)!.Camera;
    private NovelShake? shake_;
    private Vector3 start_;     // x, y and ratio
    private Vector3 end_ = Vector3.UnitZ;

    public NovelCameraManager()
    {
        spine_cam_ = node_.Add<Camera>();
        spine_cam_.Orthographic = true;
        (spine_cam_.Near, spine_cam_.Far) = (-100, 100);
        node_.Add<SpineCameraAdv>();
        SpineCameraAdv.Depth = DEPTH;
        Update();
    }

    public float ZoomRatio => Now.Z;

    public float MoveX => Now.X;

    public float MoveY => Now.Y;

    private Vector3 Now => Vector3.Lerp(start_, end_, zoom_.Rate);

    public void Zoom(float zoom_ratio, float x, float y, float time, Action? end_action)
    {
        var now = Now;
        zoom_.Start(time, end_action);
        (start_, end_) = (now, new Vector3(x, y, zoom_ratio > 0 ? Math.Clamp(zoom_ratio, FAR, NEAR) : 1));
    }

    public void ShakePlay(string name, Action? end_action)
    {
        shake_?.Delete();
        shake_ = NovelShakeManager.Instance!.Play(name, end_action);
    }

    public void ShakeStop(float time, Action? end_action) => NovelShake.Stop(shake_, time, end_action);

    public void Step()
    {
        zoom_.Update(Clock.DeltaTime);
        shake_?.Update();
    }

    /// <summary>Both cameras begin anew from the whole stage: the window may have another shape now.</summary>
    public void Update()
    {
        var now = Now;
        var place = new Vector3(now.X + (shake_?.X ?? 0), now.Y + (shake_?.Y ?? 0), 0);
        Qx.Graphic.Fit(back_cam_);
        var back = MathF.Abs(Qx.Define.DISP_W / (Qx.Graphic.ScreenLength * MathF.Tan(back_cam_.FieldOfView * MathF.PI / 180))) / 2;
        back_cam_.Node.Position += place * back;
        back_cam_.FieldOfView /= now.Z;
        spine_cam_.Node.Position = place;
        spine_cam_.OrthographicSize = Qx.Graphic.ScreenH / 2 / now.Z;
    }

    public void Delete()
    {
        shake_?.Delete();
        node_.Destroy();
        Qx.Graphic.Fit(back_cam_);
    }
}
