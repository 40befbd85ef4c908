/// <summary>Who keeps a shop or stall, mostly Kotori: she comes up between the place and her wares, greets, thanks, and says goodbye.</summary>
/// <param name="pose">Held at this counter.</param>
/// <param name="figure">Who it is.</param>
/// <param name="appear">Seconds that it takes to appear, as fades count them: one on the clock.</param>
/// <param name="leave">Seconds that it takes to vanish, counted alike: half a one.</param>
public sealed class ShopKeeper(string pose, Id.Prefab figure = Id.Prefab.Spine_Adv_c18_001, float appear = 1.2f, float leave = 0.6f) : IPart
{
    private const float THANKS_SECONDS = 2;
    private const float COUNTER_X = 250;        // from the left edge
    private const float COUNTER_Y = -200;       // from the lower edge

    private readonly HostFigure figure_ = new(figure, appear) { Gives = true };

    /// <summary>Who still speaks falls silent before her greeting.</summary>
    public bool Interrupts { get; set; }

    /// <inheritdoc cref="HostFigure.Ready"/>
    public bool Ready => figure_.Ready;

    /// <inheritdoc cref="HostFigure.IsSettled"/>
    public bool IsSettled => figure_.IsSettled;

    /// <summary>Behind a counter at the left, which hides what the footer doesn't.</summary>
    /// <inheritdoc cref="Come(float, float, float, bool, string)"/>
    public void Come(bool greets, string motion = "smile_loop")
        => Come((Qx.Graphic.OverW - Qx.Define.DISP_W) / 2 + COUNTER_X, (Qx.Graphic.OverH - Qx.Define.DISP_H) / 2 + COUNTER_Y, 1, greets, motion);

    /// <param name="x">The middle of her feet on the virtual screen.</param>
    /// <param name="y">The same.</param>
    /// <param name="size">Of the usual size of figures in menus.</param>
    /// <param name="greets">Not who was only next door.</param>
    /// <param name="motion">What she does all the time.</param>
    public void Come(float x, float y, float size, bool greets = true, string motion = "smile_loop") => figure_.Come(x, y, size, motion, pose, () =>
    {
        if (greets)
        {
            if (Interrupts)
            {
                Sound.Voice.Stop(0.5f);
            }
            Speak(Id.SYSTEM_VOICE.SHOP_VISIT_1 + Qx.Rand.Get() % 3);
        }
    });

    /// <summary>For what was just paid.</summary>
    public void Thank()
    {
        figure_.Feel("l5_loop", POSE.GIVES, THANKS_SECONDS);
        Speak((Qx.Rand.Get() & 1) == 0 ? Id.SYSTEM_VOICE.SHOP_BUY_1 : Id.SYSTEM_VOICE.SHOP_BUY_2);
    }

    public void Leave(bool speaks = true)
    {
        if (speaks)
        {
            Speak(Id.SYSTEM_VOICE.SHOP_LEAVE_1);
        }
        figure_.Leave(leave);
    }

    public void Delete() => figure_.Delete();

    private static void Speak(Id.SYSTEM_VOICE voice) => MasterData.SystemVoice.PlayVoice(voice, 0);
}
