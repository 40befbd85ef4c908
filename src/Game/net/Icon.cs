using Engine;
using Qx;

namespace Network;

/// <summary>
/// The busy indicator: drawn in front of everything while somebody waits for the network, and a moment longer. Meanwhile the player can touch
/// nothing, unless <see cref="Touch"/> says so.
/// </summary>
public static class Icon
{
    private const float LINGER_SECONDS = 0.2f;

    private static Qx.Atlas? atlas_;
    private static AePlayer? ae_;
    private static bool disp_;
    private static bool touch_ = true;
    private static float time_;

    /// <summary>Somebody waits; set and cleared by whoever does.</summary>
    public static bool Active { get; set; }

    public static bool Touch
    {
        get => touch_;
        set
        {
            if (value)
            {
                Qx.Touch.Enable = true;
            }
            touch_ = value;
        }
    }

    public static void Init()
    {
        (Active, disp_) = (false, false);
        atlas_ = Loader.PkgAtlas.Load(Id.PkgAtlas.Connection);
        ae_ = Loader.PkgAePlayer.Load(Id.PkgAe.Connection, atlas_);
        ae_.Play();
    }

    public static void OnDestroy()
    {
        ae_?.Delete();
        ae_ = null;
        atlas_?.Delete();
        atlas_ = null;
    }

    /// <summary>Takes touch if somebody waits: at once when a request is made, so that no tap comes before the next step.</summary>
    internal static void Hold()
    {
        if (Active || System.HoldsTouch)
        {
            (disp_, time_) = (true, LINGER_SECONDS);
            Qx.Touch.Enable &= touch_;
        }
    }

    internal static void Update()
    {
        Hold();
        if (!disp_)
        {
            return;
        }
        using var layer = Graphic.On(Layer.FRONT);
        ae_!.Disp();
        time_ -= Clock.UnscaledDeltaTime;       // touch comes back in a pause too
        if (time_ < 0)
        {
            disp_ = false;
            Qx.Touch.Enable |= !touch_ && !Popup.System.Active;     // an open window gives touch back itself
        }
    }
}
