/// <summary>
/// A boss's special move. When its HP fall into one of its bands it gathers itself for some seconds; if the allies empty its gauge in time, the
/// move fails.
/// </summary>
public sealed class BattleActionTragedy : BattleActionSpecial
{
    private const int TRRIGER_MAX = 5;
    private const float ACTIVE_WAIT_TIME = 1;
    private const float PASS_WAIT_TIME = 2;

    private readonly BattleUnitBoss boss_;
    private readonly List<Trriger> trrigers_ = [];
    private readonly MasterActionTragedyWeak.Items?[] weaks_ = new MasterActionTragedyWeak.Items?[TRRIGER_MAX];
    private float wait_time_;

    internal BattleActionTragedy(BattleUnitBoss boss)
        : base(boss)
    {
        boss_ = boss;
        if (!Enable || boss.TragedyMd is not { } row)
        {
            Disable();
            return;
        }
        TragedyState = TRAGEDY_STATE.WAIT;
        TragedyTimeLength = row.Time(boss.Lv);
        for (var idx = 0; idx < TRRIGER_MAX; idx++)
        {
            if (row.TriggerHpMin(idx) >= 0 && row.TriggerHpMax(idx) > 0)
            {
                trrigers_.Add(new Trriger(idx, row.TriggerHpMin(idx), row.TriggerHpMax(idx)));
                weaks_[idx] = row.Weak(idx) >= 1 ? Battle.Tables.ActionTragedyWeak[row.Weak(idx)] : null;
            }
        }
    }

    public enum TRAGEDY_STATE
    {
        NONE,
        WAIT,           // for the next band
        CUTIN,
        MAIN,           // it gathers itself
        ACT,
        PASS,
        ACT_WAIT,       // the time is up
        PASS_WAIT,      // the gauge is empty
    }

    /// <summary>A band of the boss's HP in percent, from and including the lower end.</summary>
    public readonly record struct Trriger(int Idx, int MinHpRate, int MaxHpRate);

    public TRAGEDY_STATE TragedyState { get; private set; }

    /// <summary>What is left of the gauge, 1 to 0.</summary>
    public float TragedyRate { get; private set; } = 1;

    public float TragedyTimeLength { get; }

    public MasterActionTragedy.Items? TragedyData => boss_.TragedyMd;

    /// <summary>Bands that can still come.</summary>
    public IReadOnlyList<Trriger> Trrigers => trrigers_;

    /// <summary>The band that came last; it decides the weakness.</summary>
    public int TrrigerIdx { get; private set; }

    public MasterActionTragedyWeak.Items? Weak => weaks_[TrrigerIdx];

    public override bool HasAct => TragedyState == TRAGEDY_STATE.ACT;

    /// <summary>Goes on while others show their special moves.</summary>
    internal void UpdateTragedy()
    {
        if (!Enable)
        {
            return;
        }
        wait_time_ += Battle.Timer.WaveStep;
        switch (TragedyState)
        {
            case TRAGEDY_STATE.WAIT:
                FindTrriger();
                break;
            case TRAGEDY_STATE.CUTIN when Step == STEP.ACT_START:
                Battle.Events.Spoken?.Invoke(null, BattleVoice.ESP_CUT_END);
                Battle.Special.DirectingMain = false;
                Battle.Timer.ResetTargedy();
                Battle.Timer.IsTragedy = true;
                boss_.ResetTragedy();
                SetState(TRAGEDY_STATE.MAIN);
                break;
            case TRAGEDY_STATE.MAIN:
                TragedyRate = (float)boss_.TragedyHpNow / boss_.TragedyHpMax;
                if (Battle.Special.DirectingMain)
                {
                    break;
                }
                if (boss_.TragedyHpNow < 1)
                {
                    boss_.TragedyAvoidCount++;
                    Wait(TRAGEDY_STATE.PASS_WAIT);
                }
                else if (Battle.Timer.TragedyTimeRemining(TragedyTimeLength) <= 0)
                {
                    Wait(TRAGEDY_STATE.ACT_WAIT);
                }
                break;
            case TRAGEDY_STATE.ACT_WAIT when wait_time_ > ACTIVE_WAIT_TIME:
                SetState(TRAGEDY_STATE.ACT);
                break;
            case TRAGEDY_STATE.ACT when Step is STEP.FADE_OUT or STEP.START:
                SetState(TRAGEDY_STATE.WAIT);
                break;
            case TRAGEDY_STATE.PASS_WAIT when wait_time_ > PASS_WAIT_TIME:
                SetState(TRAGEDY_STATE.PASS);
                break;
            case TRAGEDY_STATE.PASS:
                Stop();
                SetState(TRAGEDY_STATE.WAIT);
                break;
        }
    }

    /// <summary>The boss has fallen: nothing of its tragedy may stay behind.</summary>
    internal void End()
    {
        Battle.Timer.IsTragedy = false;
        SetState(TRAGEDY_STATE.NONE);
    }

    protected override void UpdateStateActStart()
    {
        if (HasAct)
        {
            PlayAct();
        }
    }

    /// <summary>A band that one blow jumps over never comes.</summary>
    private void FindTrriger()
    {
        for (var i = 0; i < trrigers_.Count; i++)
        {
            if (boss_.NowHp < HpAt(trrigers_[i].MinHpRate))
            {
                trrigers_.RemoveAt(i);
                break;
            }
        }
        for (var i = 0; i < trrigers_.Count && !Battle.Special.DirectingAct; i++)
        {
            if (HpAt(trrigers_[i].MinHpRate) <= boss_.NowHp && boss_.NowHp < HpAt(trrigers_[i].MaxHpRate))
            {
                TrrigerIdx = trrigers_[i].Idx;
                trrigers_.RemoveAt(i);
                SetState(TRAGEDY_STATE.CUTIN);
                break;
            }
        }
    }

    private long HpAt(int percent) => (long)boss_.MaxHp * percent / 100;

    private void Wait(TRAGEDY_STATE state)
    {
        wait_time_ = 0;
        Battle.Timer.IsTragedy = false;
        SetState(state);
    }

    private void SetState(TRAGEDY_STATE state)
    {
        TragedyState = state;
        Battle.Special.DirectingTragedy = state is TRAGEDY_STATE.CUTIN or TRAGEDY_STATE.ACT or TRAGEDY_STATE.ACT_WAIT or TRAGEDY_STATE.PASS_WAIT;
        Battle.Events.TragedyStepped?.Invoke(this);
    }
}
