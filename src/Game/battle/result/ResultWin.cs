/// <summary>What follows a victory: a sun rises over the fight, and behind it the allies celebrate.</summary>
public abstract class ResultWin
{
    private const float JINGLE_SECONDS = 4;     // until it has almost died away

    protected const int MAX_UNITS = 6;      // and the reserve

    private readonly Qx.AePlayer ae_wipe_;
    private Action? on_fade_out_;

    protected ResultWin(Battle battle)
    {
        Battle = battle;
        ae_wipe_ = Load(Id.Ae.BattleFinishWipe, Id.Atlas.Battle);
        ae_wipe_.UnscaleTime = true;
    }

    protected enum STATE
    {
        IDLE,
        WIPE_IN,        // covers the fight
        WIPE_WAIT,      // uncovers the result
        COUNT,          // experience comes in, since the result began
        NONE,           // windows tell of a new level and of stories; they have the picture for themselves
        REPORT,
        MAIN1,
        TURN,           // the first page leaves before the second comes
        MAIN2,
        OUT,
        END,
    }

    public bool IsEnd => State == STATE.END;

    protected Battle Battle { get; }

    protected STATE State { get; set; }

    public virtual void Update()
    {
        switch (State)
        {
            case STATE.WIPE_IN when ae_wipe_.EndFrame && !Loader.System.Loading:
                on_fade_out_?.Invoke();
                on_fade_out_ = null;
                Sound.Se.Play(Id.Se.JINGLE_001);
                SoundUtil.BgmPlay(Id.Bgm.BGM_RESULT, vol: 0.7f, wait: JINGLE_SECONDS);
                Show();
                Play(ae_wipe_, AeId.BattleFinishWipe.Out);
                State = STATE.WIPE_WAIT;
                break;
            case STATE.WIPE_WAIT when ae_wipe_.EndFrame:
                ae_wipe_.Stop();
                State = STATE.COUNT;
                break;
        }
        if (State is not (STATE.IDLE or STATE.WIPE_IN or STATE.NONE))
        {
            using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
            Disp();
        }
        using (Qx.Graphic.On(Qx.Layer.FRONT))
        {
            ae_wipe_.Disp();
        }
    }

    public virtual void Delete() => ae_wipe_.Delete();

    protected static Qx.AePlayer Load(Id.Ae id, params Id.Atlas[] atlases) => Loader.AePlayer.LoadAsync(id, Array.ConvertAll(atlases, Loader.Atlas.LoadAsync));

    /// <summary>A section that stays at its end.</summary>
    protected static void Play(Qx.AePlayer ae, int marker)
    {
        ae.Play(marker, -1);
        ae.Loop = false;
    }

    protected static void PlayIn(Qx.AePlayer ae)
    {
        ae.Play("In", "Loop");
        ae.Loop = true;
    }

    protected static void PlayOut(Qx.AePlayer ae)
    {
        if (ae.Active)
        {
            Play(ae, ae.GetMarkerNo("Out"));
        }
    }

    /// <param name="on_fade_out">The fight is covered: all of it can go.</param>
    protected void Start(Action on_fade_out)
    {
        on_fade_out_ = on_fade_out;
        Sound.Se.Play(Id.Se.SE_020_BattleFinish);
        Play(ae_wipe_, AeId.BattleFinishWipe.In);
        State = STATE.WIPE_IN;
    }

    /// <summary>The result begins, still covered.</summary>
    protected abstract void Show();

    protected abstract void Disp();
}
