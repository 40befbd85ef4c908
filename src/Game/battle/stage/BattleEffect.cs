using System.Numerics;
using Engine;

/// <summary>One effect on the stage. It is played again and again; whoever plays it says where, how large and in which colour.</summary>
public sealed class BattleEffect
{
    private readonly ParticleSystem ps_;
    private readonly Vector3 default_scale_;
    private BattleFlight flight_;
    private bool center_;

    internal BattleEffect(Node gobj)
    {
        Gobj = gobj;
        ps_ = gobj.Get<ParticleSystem>() ?? throw new ArgumentException($"{gobj.Name} is no effect");
        default_scale_ = gobj.Scale;
        gobj.SetLayer((int)Qx.Layer.MAIN2_SPINE);
        gobj.SetActive(false);
    }

    public Node Gobj { get; }

    /// <summary>Belongs to a staged scene, and goes on while the battle stands still.</summary>
    public bool IsScene { get; set; }

    /// <summary>Gone for good when a staged scene begins; others are only hidden.</summary>
    public bool ClearOnSp { get; set; }

    /// <summary>Slow motion leaves it alone.</summary>
    public bool UnscaledTime
    {
        set => ps_.UnscaledTime = value;
    }

    public bool IsActive => Gobj.ActiveSelf;

    public float Time => ps_.Time;

    /// <summary>Mirrored: everything but the turn.</summary>
    public void Start(Vector3 pos, bool flip, float scale = 1, float rotate = 0, uint tint = uint.MaxValue)
    {
        Stop(clear: true);
        Gobj.Position = pos;
        Gobj.Scale = default_scale_ * new Vector3(flip ? -scale : scale, scale, scale);
        Gobj.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, rotate * MathF.PI / 180);
        (ps_.Tint, ps_.UnscaledTime) = (tint, false);
        ps_.Order = BattleFigure.OrderOf(pos.Z) + 5;
        Gobj.SetActive(true);
        ps_.Play();
    }

    /// <summary>The figure with which it goes along.</summary>
    public BattleFigure? Target { get; private set; }

    public void Follow(BattleFigure target, bool center) => (Target, center_) = (target, center);

    public void Fly(in BattleFlight flight) => flight_ = flight;

    /// <summary>Takes it away at once, or sends out no more and lets the rest run out.</summary>
    public void Stop(bool clear)
    {
        (Target, flight_) = (null, default);
        ps_.Stop(clear);
        if (clear)
        {
            Gobj.SetActive(false);
        }
    }

    internal void Update(float seconds, bool is_scene)
    {
        if (!IsActive)
        {
            return;
        }
        if (is_scene && !IsScene && ClearOnSp)
        {
            Stop(clear: true);
            return;
        }
        ps_.Visible = IsScene || !is_scene;
        if (!ps_.Visible || (seconds == 0 && !IsScene))
        {
            ps_.Pause();
            return;
        }
        if (ps_.IsPaused)
        {
            ps_.Play();
        }
        if (flight_.Seconds > 0)
        {
            flight_.Time += seconds;
            Gobj.Position = flight_.Place;
            if (flight_.Time >= flight_.Seconds)
            {
                flight_ = default;
                ps_.Stop(clear: true);      // what flew has hit: nothing hangs in the air
            }
        }
        else if (Target != null)
        {
            Gobj.Position = center_ ? Target.Center : Target.Foot;
        }
        if (!ps_.IsPlaying && ps_.Time > 0)
        {
            Gobj.SetActive(false);
        }
    }
}
