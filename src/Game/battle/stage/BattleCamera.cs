using System.Numerics;
using Engine;
using QxUtil;

/// <summary>
/// Looks at the field from the side. It follows the front, is shaken by blows, and others may turn its eye to a place for a while; all of that is
/// added to the place where it stands.
/// </summary>
public sealed class BattleCamera : Component
{
    public const float RANGE = 4;               // farthest to the side
    public const float FARTHEST = 1.2f;         // it stands farther away on narrow screens, so that both sides find room, and on low ones, so that their feet do

    private const float FAR = 1000;
    private const float DESIGN = 16f / 9;
    private const float SHAKES = 34;            // radians a second

    private Camera camera_ = null!;
    private Vector3 place_, forward_;
    private float away_;
    private Vector3 eye_;           // where it looks at from near, and how near
    private float near_, near_from_, near_to_, near_time_, near_seconds_;
    private Vector3 eye_from_, eye_to_;
    private float shake_, shake_seconds_, shake_time_, kick_;

    /// <summary>Without shakes and closer looks.</summary>
    public Vector3 Place
    {
        get => place_;
        set => place_ = value;
    }

    /// <summary>How wide the visible picture is against its height; what the longest windows have beyond is covered by a border.</summary>
    public static float Aspect => Math.Clamp(Qx.Graphic.ScreenW / Qx.Graphic.ScreenH, Qx.Define.EXTEND_ASPECT_MIN, Qx.Define.EXTEND_ASPECT_MAX);

    /// <summary>From the usual place to the field, farther on a narrow screen.</summary>
    public float Away => away_ * Back;

    /// <summary>The same from where it stands.</summary>
    public float Off => -place_.Z * Back;

    private static float Back => MathF.Min(MathF.Max(DESIGN / Aspect, MathF.Pow(Aspect / DESIGN, 1.5f)), FARTHEST);

    /// <summary>What is seen from the usual place, from the middle to the side.</summary>
    public float HalfWidth(float depth) => (Away + depth) * MathF.Tan(camera_.FieldOfView * MathF.PI / 360) * Aspect;

    public static BattleCamera Create()
    {
        var node = new Node("BattleCamera");
        node.Add<Camera>();
        node.Add<SpineCamera>();
        var camera = new BattleCamera();
        node.Add(camera);
        return camera;
    }

    public float GetLength() => place_.Length();

    /// <summary>Nearer or farther in the same direction.</summary>
    public void SetLength(float length) => place_ *= length / place_.Length();

    public void UpdateMoveX(float target_x, float step)
        => place_.X += Math.Clamp(Math.Clamp(target_x, -RANGE, RANGE) - place_.X, -step, step);

    /// <summary>Turns to a place; near is 0 for the usual view and 1 for the face.</summary>
    public void Look(Vector3 at, float near, float seconds)
    {
        (near_from_, near_to_, eye_from_, eye_to_) = (near_, near, near_ > 0 ? eye_ : at, at);
        (near_time_, near_seconds_) = (0, seconds);
        if (seconds <= 0)
        {
            (near_, eye_) = (near, at);
        }
    }

    /// <summary>Back to the field.</summary>
    public void LookAway(float seconds) => Look(eye_, 0, seconds);

    /// <summary>A stronger shake wins over a weaker one.</summary>
    public void Shake(float width, float seconds)
    {
        if (width >= shake_ * (shake_seconds_ > 0 ? 1 - shake_time_ / shake_seconds_ : 0))
        {
            (shake_, shake_seconds_, shake_time_) = (width, seconds, 0);
        }
    }

    /// <summary>Nudged to the side by a blow.</summary>
    public void Kick(float way) => kick_ += way;

    /// <summary>Where a point of the field lies on the virtual screen.</summary>
    public Vector2 ToScreen(Vector3 place)
    {
        var point = Vector4.Transform(new Vector4(place, 1), camera_.ViewProjection);
        var (x, y) = ((point.X / point.W + 1) / 2 * Screen.Width, (point.Y / point.W + 1) / 2 * Screen.Height);
        Qx.Graphic.ChangePositionOrginalToVirtual(ref x, ref y);
        return new Vector2(x, y);
    }

    /// <summary>The other way round: where it lies in the plane of those who fight.</summary>
    public Vector3 ToField(Vector2 point)
    {
        var pixel = point.QxToScreenPos();
        return camera_.PointInPlane(pixel.X, pixel.Y);
    }

    /// <param name="seconds">Of the frame, also while the battle stands still.</param>
    public void Step(float seconds)
    {
        if (near_time_ < near_seconds_)
        {
            near_time_ = MathF.Min(near_time_ + seconds, near_seconds_);
            var part = near_time_ / near_seconds_;
            part = 1 - MathF.Pow(1 - part, 3);
            (near_, eye_) = (near_from_ + (near_to_ - near_from_) * part, Vector3.Lerp(eye_from_, eye_to_, part));
        }
        shake_time_ = MathF.Min(shake_time_ + seconds, shake_seconds_);
        kick_ *= MathF.Exp(-14 * seconds);
        var width = shake_seconds_ > 0 ? shake_ * MathF.Pow(1 - shake_time_ / shake_seconds_, 2) : 0;
        var place = place_ * new Vector3(1, Back, Back);
        var near = eye_ - forward_ * (place.Length() * (1 - near_ * 0.72f));
        Node.Position = Vector3.Lerp(place, near, MathF.Min(1, near_ * 2.4f))
            + new Vector3(kick_ + width * MathF.Sin(shake_time_ * SHAKES * 1.31f), width * MathF.Cos(shake_time_ * SHAKES), 0);
    }

    protected override void Attached()
    {
        camera_ = Node.Get<Camera>()!;
        camera_.LayerMask |= 1 << (int)Qx.Layer.BG;
        camera_.FieldOfView = MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.BATTLE_CAMERA_FIELD_OF_VIEW];
        place_ = new Vector3(0, MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.BATTLE_CAMERA_POS_Y], MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.BATTLE_CAMERA_POS_Z]);
        away_ = -place_.Z;
        camera_.Far = MathF.Abs(place_.Z) + FAR;
        var turn = MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.BATTLE_CAMERA_ROT_X] * MathF.PI / 180;
        (Node.Position, Node.Rotation) = (place_, Quaternion.CreateFromAxisAngle(Vector3.UnitX, turn));
        forward_ = Vector3.Transform(Vector3.UnitZ, Node.Rotation);
    }
}
