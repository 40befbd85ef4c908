using Engine;
using QxUtil;
using static AeId.BattleUISangeki;
using static BattleActionTragedy;

/// <summary>A boss gathers itself: what it fears, how much of its gauge is left, and the time. The end breaks the screen or covers it.</summary>
public sealed class BattleUIChildTragedy : BattleUIChild
{
    private const int COUNTS = 3;
    private const float FADE_SECONDS = 0.25f;

    private readonly Qx.AePlayer ae_active_ = Load(Id.Ae.BattleSangekiActive);
    private readonly Qx.AePlayer ae_pass_ = Load(Id.Ae.BattleSangekiPass);
    private readonly Qx.AePlayer ae_cd_ = Load(Id.Ae.BattleSangekiCount);
    private readonly ShatteredDisplayEffect shatter_ = new();
    private AeLayerGauge tragedy_gauge_ = null!;
    private BattleActionTragedy? action_;
    private int count_;     // seconds left that were called
    private STATE state_ = STATE.NORMAL;

    public BattleUIChildTragedy(Battle battle)
        : base(battle) => Ae = Load(Id.Ae.BattleUISangeki);

    private enum STATE
    {
        NONE,           // the screen is being caught
        NORMAL,
        IN,
        STARTING,
        COUNT_DOWN,
        PASS,
        ACTIVE,
        OUT,
    }

    public override bool IsCrossing => state_ is STATE.NONE or STATE.PASS or STATE.ACTIVE;

    private float Remaining => Rules.Timer.TragedyTimeRemining(action_!.TragedyTimeLength);

    private bool IsFallen => Rules.UnitMgr.Boss is not { IsDead: false };

    private bool IsPassed => action_!.TragedyState is TRAGEDY_STATE.PASS or TRAGEDY_STATE.PASS_WAIT;

    public override void Init()
    {
        tragedy_gauge_ = new AeLayerGauge(Ae[SngkBarGauge]) { Rate = 1 };
        Ae[SngkBarGauge] = tragedy_gauge_;
    }

    public override void StartWave() => action_ = Rules.UnitMgr.Boss?.ProcMgr.Action.Tragedy;

    public override void Update()
    {
        shatter_.Update();
        if (action_ is not { Enable: true })
        {
            return;
        }
        Ae.Pause = state_ == STATE.COUNT_DOWN && Rules.Special.DirectingMain;
        switch (state_)
        {
            case STATE.NORMAL when action_.TragedyState == TRAGEDY_STATE.MAIN:
                Ae[TextInfo].String = action_.Weak?.weak_text ?? "";
                Ae[Noise].Visible = true;
                PlayTo(Ae, In);
                Sound.Se.Play(Id.Se.SE_017_TragedyStart);
                ShowTime();
                state_ = STATE.IN;
                break;
            case STATE.IN when Ae.EndFrame:
                Ae.Play(Loop, -1);
                Ae.Loop = true;
                state_ = STATE.STARTING;
                break;
            case STATE.STARTING or STATE.COUNT_DOWN:
                UpdateMain(action_);
                break;
            case STATE.PASS when ae_pass_.Active:
                if (IsFallen)
                {
                    FadePass();
                }
                break;
            case STATE.PASS or STATE.ACTIVE when !ae_active_.Active:
                PlayTo(Ae, Out);
                state_ = STATE.OUT;
                break;
            case STATE.OUT when Ae.EndFrame:
                Ae.Stop();
                state_ = STATE.NORMAL;
                break;
        }
    }

    public override void Disp()
    {
        using (Qx.Graphic.On(Qx.Layer.MAIN))
        {
            Ae.Disp();
        }
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        shatter_.Disp();
        ae_pass_.Disp();
        ae_active_.Disp();
        if (!Rules.Special.DirectingMain)
        {
            ae_cd_.Disp();      // waits otherwise
        }
    }

    public override void Delete()
    {
        base.Delete();
        ae_active_.Delete();
        ae_pass_.Delete();
        ae_cd_.Delete();
        shatter_.Delete();
    }

    private void UpdateMain(BattleActionTragedy action)
    {
        tragedy_gauge_.Rate = action.TragedyRate;
        ShowTime();
        if (state_ == STATE.COUNT_DOWN && (int)Remaining < count_)
        {
            count_ = (int)Remaining;
            Battle.UI.Center.Call();
        }
        if (IsFallen)
        {
            Leave();
        }
        else if (IsPassed && !Rules.Special.DirectingMain)
        {
            tragedy_gauge_.Rate = 0;
            state_ = STATE.NONE;
            shatter_.StartCapture(OnCaught);
        }
        else if (action.TragedyState is TRAGEDY_STATE.ACT or TRAGEDY_STATE.ACT_WAIT)
        {
            ae_cd_.Stop();
            PlayOnce(ae_active_);
            Sound.Se.Play(Id.Se.SE_021_TragedyActive);
            state_ = STATE.ACTIVE;
        }
        else if (state_ == STATE.STARTING && !IsPassed && (int)Remaining <= COUNTS)
        {
            PlayOnce(ae_cd_);
            Ae.Play(Cownt, -1);
            Sound.Se.Play(Id.Se.SE_019_TragedyCountDown);
            (state_, count_) = (STATE.COUNT_DOWN, COUNTS + 1);
        }
    }

    /// <summary>Nothing hides the last blow, under which time is slow.</summary>
    private void FadePass()
    {
        ae_pass_.Alpha = shatter_.Alpha = MathF.Max(0, ae_pass_.Alpha - Clock.UnscaledDeltaTime / FADE_SECONDS);
        if (ae_pass_.Alpha == 0)
        {
            ae_pass_.Stop();
        }
    }

    /// <summary>The last blow needs no second scene, and nothing before it.</summary>
    private void Leave()
    {
        ae_cd_.Stop();
        PlayTo(Ae, Out);
        Ae.UnscaleTime = true;      // time may be slow
        state_ = STATE.OUT;
    }

    private void OnCaught()
    {
        if (IsFallen)
        {
            Leave();
            return;
        }
        ae_cd_.Stop();
        Ae[Noise].Visible = false;
        shatter_.StartEffect(null);
        ae_pass_.Alpha = shatter_.Alpha = 1;
        PlayOnce(ae_pass_);
        Battle.PlayVoiceRandom(static lines => lines.esp_success);
        Sound.Se.Play(Id.Se.SE_018_TragedyPass);
        state_ = STATE.PASS;
    }

    private void ShowTime()
    {
        Ae[SangekiTimeS].Number = (int)Remaining % 60;
        Ae[SangekiTimeD].Number = (int)(Remaining * 100) % 100;
    }

    private static void PlayOnce(Qx.AePlayer ae)
    {
        ae.Play();
        ae.LoopCount = 1;
    }
}
