/// <summary>A boss: from time to time it gathers itself for its tragedy, and hits then wear down a gauge of their own.</summary>
public sealed class BattleUnitBoss : BattleUnitEnemy
{
    public BattleUnitBoss(BattleRules battle, int form_idx, MasterQuestEnemy.Items quest_enemy)
        : base(battle, form_idx, quest_enemy)
    {
        var tragedy = battle.Tables.Enemy[EnemyId].tragedy;
        TragedyMd = tragedy > 0 ? battle.Tables.ActionTragedy[tragedy] : null;
    }

    public override bool IsBoss => true;

    public override bool IsTragedy
        => ProcMgr.Action.Tragedy?.TragedyState is BattleActionTragedy.TRAGEDY_STATE.MAIN or BattleActionTragedy.TRAGEDY_STATE.ACT or BattleActionTragedy.TRAGEDY_STATE.ACT_WAIT;

    public MasterActionTragedy.Items? TragedyMd { get; }

    public int TragedyHpMax { get; private set; }

    public int TragedyHpNow { get; private set; }

    /// <summary>Tragedies that were broken in time.</summary>
    public int TragedyAvoidCount { get; internal set; }

    internal void ResetTragedy() => TragedyHpNow = TragedyHpMax = Math.Max(1, TragedyMd!.MaxHp(Lv));

    internal override void Damage(int damage, bool critical)
    {
        if (!IsTragedy)
        {
            base.Damage(damage, critical);
            return;
        }
        TragedyHpNow -= Math.Min(damage, TragedyHpNow);
        Battle.Events.Damaged?.Invoke(this, damage, critical);
    }
}
