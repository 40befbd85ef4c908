/// <summary>A foe of a quest.</summary>
public class BattleUnitEnemy : BattleUnit
{
    private readonly List<int> drop_items_ = [];

    public BattleUnitEnemy(BattleRules battle, int form_idx, MasterQuestEnemy.Items quest_enemy)
        : base(battle, form_idx, enemy: true, battle.Tables.Enemy[quest_enemy.enemy].spine)
    {
        var (row, lv) = (battle.Tables.Enemy[quest_enemy.enemy], quest_enemy.lv);
        (QuestEnemyId, EnemyId, Name) = (quest_enemy.id, row.id, row.name);
        Placement = battle.Constants.FieldScale * quest_enemy.pos;
        (Lv, MaxLv, TimeType, IdIcon, SpineWidth) = (lv, row.max_lv, row.time, row.card_icon, row.width);
        ActionData Of(int id) => new(id, lv, battle.Tables.LvMax);
        (DataAttack, DataSpecial) = (Of(row.action_attack), Of(row.action_special));
        DataSkill = [Of(row.action_skill), Of(row.action_skill2)];
        DataPassive = [Of(row.action_passive1), Of(row.action_passive2), Of(row.action_passive3), Of(row.action_passive4), Of(row.action_passive5), Of(row.action_passive6)];
        Base = new Status
        {
            Hp = row.Hp(lv),
            Atk = row.Atk(lv),
            Def = row.Def(lv),
            SkillAtk = row.SkillAtk(lv),
            SkillDef = row.SkillDef(lv),
            ResistHit = row.resist_hit,
            ResistSlash = row.resist_slash,
            ResistThrust = row.resist_thrust,
            ResistSpecial = row.resist_special,
            CriticalRate = row.normal_critical,
            SkillCriticalRate = row.skill_critical,
            CriticalScale = row.normal_critical_scale,
            SkillCriticalScale = row.skill_critical_scale,
        };
    }

    public override TYPE Type => TYPE.ENEMY;

    public int QuestEnemyId { get; }

    public int EnemyId { get; }

    /// <summary>Rows of the drop table that it leaves behind.</summary>
    public IReadOnlyList<int> DropItems => drop_items_;

    internal void AddDrop(int id) => drop_items_.Add(id);
}
