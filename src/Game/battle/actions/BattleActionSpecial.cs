/*
 * Plays a special move as a state machine that Update carries on by one timer step while the
 * action runs. After START and CUTIN it reaches ACT_START, where UpdateStateActStart either ends
 * the move or calls PlayAct, which leads on through FADE_IN, ACT and FADE_OUT. The constructor
 * picks the timelines that give the lengths of the steps and the times of the hits. Battle.Special
 * and the timer's scale are shared with the whole battle, so EndShow resets them when the move
 * ends or is stopped.
 */
using static BattleTimer;

/// <summary>
/// A unit's special move: a cut-in, and an act in which its hits land while the rest of the battle stands still. <see cref="Step"/> and
/// <see cref="StepTime"/> say what is to be seen.
/// </summary>
public class BattleActionSpecial : BattleAction
{
    private readonly BattleTimeLineData cutin_ = new(), act_ = new(), fade_in_ = new(), fade_out_ = new();
    private int hit_;       // the next one of the act

    internal BattleActionSpecial(BattleUnit unit)
        : base(unit)
    {
        if (unit.DataSpecial.Id <= 0)
        {
            return;
        }
        Data = Battle.Tables.ActionSpecial[unit.DataSpecial.Id];
        (Name, Attribute) = (Data.name, Data.attribute);
        if (Data.tl_act < 0 || Data.tl_cutin < 0 || Data.cutin_image < 0)
        {
            return;
        }
        var times = Battle.Times;
        (cutin_, act_) = (times.TimeLine(Data.tl_cutin), times.TimeLine(Data.tl_act));
        (fade_in_, fade_out_) = (times.TimeLine(Id.Prefab.TimeLine_SkillFadeIn00), times.TimeLine(Id.Prefab.TimeLine_SkillFadeOut00));
        SetEffects(Math.Max(1, act_.Hits.Length), unit.DataSpecial, unit.DataSpecial.MaxLv, Data.eff1, Data.eff2, Data.eff3);
    }

    public enum STEP
    {
        START,
        CUTIN,
        FADE_IN,
        FADE_OUT,
        ACT,
        ACT_START,
    }

    public override Id.ACTION Type => Id.ACTION.SPECIAL;

    public MasterActionSpecial.Items? Data { get; }

    public STEP Step { get; private set; }

    /// <summary>Seconds since the step began: where its timeline stands.</summary>
    public float StepTime { get; private set; }

    /// <summary>Its act follows the cut-in: nobody has chosen to skip it.</summary>
    public virtual bool HasAct => MainUnit is not BattleUnitCard card || Battle.Config.SpecialSkip switch
    {
        BattleConfig.SKIP_TYPE.EVERY => false,
        BattleConfig.SKIP_TYPE.ONCE => !card.IsSpecialViewed,
        _ => true,
    };

    internal override void Update()
    {
        if (!IsRunning)
        {
            return;
        }
        // The class name is needed: STEP alone means the enum above.
        StepTime += BattleTimer.STEP;
        switch (Step)
        {
            case STEP.START:
                Battle.Timer.SetTimeScaleType(TIMESCALE_TYPE.SPECIAL_CUTIN);
                Battle.Special.DirectingMain = true;
                MainUnit.Speak(BattleVoice.SP_CUTIN);
                SetStep(STEP.CUTIN);
                break;
            case STEP.CUTIN when StepTime >= cutin_.Seconds:
                Battle.Timer.SetTimeScaleType(TIMESCALE_TYPE.NORMAL);
                SetStep(STEP.ACT_START);
                UpdateStateActStart();
                break;
            // The base method leaves this step on its first call. The override in
            // BattleActionTragedy does nothing until its own state is ACT, so it is asked again at
            // each update.
            case STEP.ACT_START:
                UpdateStateActStart();
                break;
            case STEP.FADE_IN when StepTime >= fade_in_.Seconds:
                (Battle.Special.Name, Battle.Special.DirectingAct, hit_) = (Name, true, 0);
                SetStep(STEP.ACT);
                break;
            case STEP.ACT:
                UpdateAct();
                break;
            case STEP.FADE_OUT when StepTime >= fade_out_.Seconds:
                EndShow();
                ActEnd();
                break;
        }
    }

    internal override void Stop()
    {
        // A move that is not running must not touch the shared flags: they may belong to another
        // unit's show.
        if (IsRunning)
        {
            EndShow();
        }
        base.Stop();
    }

    /// <summary>The cut-in is over.</summary>
    protected virtual void UpdateStateActStart()
    {
        // Read before the card joins SeenSpecials, so that this showing cannot count as its own
        // earlier one.
        var has_act = HasAct;
        if (MainUnit is BattleUnitCard card)
        {
            Battle.SeenSpecials.Add(card.CardId);
        }
        if (has_act)
        {
            PlayAct();
            return;
        }
        CheckNonHit();
        EndShow();
        // EndShow has put the step back to START: were the action still running at the next
        // Update, the cut-in would begin again.
        ActEnd();
    }

    protected void PlayAct()
    {
        // Still set after an ordinary cut-in, but a tragedy clears it while the boss gathers
        // itself.
        Battle.Special.DirectingMain = true;
        Battle.Timer.SetTimeScaleType(TIMESCALE_TYPE.SPECIAL_ACT);
        SetStep(STEP.FADE_IN);
    }

    /// <summary>Gives the battle back to everybody, from whatever step.</summary>
    protected void EndShow()
    {
        (Battle.Special.DirectingMain, Battle.Special.DirectingAct, Battle.Special.AllowFinish) = (false, false, true);
        Battle.Timer.SetTimeScaleType(TIMESCALE_TYPE.NORMAL);
        SetStep(STEP.START);
    }

    private void UpdateAct()
    {
        Battle.Special.AllowFinish = StepTime >= act_.Finish;
        // Hits must be in ascending order, since the first that is not yet due ends the loop. Two
        // that fall due within one update both land in it.
        for (; hit_ < act_.Hits.Length && StepTime >= act_.Hits[hit_]; hit_++)
        {
            Act(0);
        }
        if (StepTime >= act_.Seconds)
        {
            CheckNonHit();
            (Battle.Special.DirectingAct, Battle.Special.AllowFinish) = (false, true);
            SetStep(STEP.FADE_OUT);
        }
    }

    /// <summary>
    /// Time beyond the end of the last step is dropped, not carried over. Listeners are told after
    /// both values have changed.
    /// </summary>
    private void SetStep(STEP step)
    {
        (Step, StepTime) = (step, 0);
        Battle.Events.SpecialStepped?.Invoke(this);
    }
}
