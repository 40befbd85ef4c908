using Engine;

/// <summary>The word over a lost field, before the next scene says what may help.</summary>
public sealed class BattleUIChildDefeat : BattleUIChild
{
    private const float BEGIN = 0.5f;           // of the night that falls
    private const float READ_SECONDS = 1.3f;

    private float time_;

    public BattleUIChildDefeat(Battle battle)
        : base(battle)
    {
        Ae = Loader.AePlayer.LoadAsync(Id.Ae.ResultFailed, [Loader.Atlas.LoadAsync(Id.Atlas.ResultFailed), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
        Ae.UnscaleTime = true;
    }

    /// <summary>It was read, or there is nothing to say: who gives up knows.</summary>
    public bool IsOver => Battle.Stage.Defeat == 0 || time_ > READ_SECONDS;

    protected override Qx.Layer TargetLayer => Qx.Layer.FRONT;

    public override void Update()
    {
        if (Rules.Phase == BattleRules.PHASE.FINISH)
        {
            Ae.Stop();
        }
        else if (Ae.Active)
        {
            time_ += Clock.UnscaledDeltaTime;
        }
        else if (Battle.Stage.Defeat > BEGIN)
        {
            ResultLose.ShowWord(Ae);
        }
    }
}
