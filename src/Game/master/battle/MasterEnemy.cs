/*
 * Describes enemies and turns a level into their battle numbers. Each statistic hands its min and
 * max columns with CURVE_LEVELS to BattleCalc.CalcParam, and CombatPower adds up three of the
 * results. Nothing is stored between calls, so a changed level needs a new call.
 */
using QxUtil;

/// <summary>What players fight. The curves always run to level 100; max_lv serves the actions only.</summary>
public sealed class MasterEnemy : MasterBase<MasterEnemy.Items>
{
    /// <summary>
    /// Stands where a level cap would go, so an enemy with max_lv 50 still reaches attack_max at
    /// level 100, not at 50.
    /// </summary>
    private const int CURVE_LEVELS = 100;
    private const int MAX_LINES = 4;

    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public Id.Prefab spine;
        public Id.Atlas card_icon;    // the atlas itself, no MasterIcon
        public Id.TIME time;
        public float width;
        public int tragedy, max_lv;
        public int hp_min, hp_max, attack_min, attack_max, defence_min, defence_max;
        public int skill_atk_min, skill_atk_max, skill_def_min, skill_def_max;
        public int resist_hit, resist_slash, resist_thrust, resist_special;
        public float normal_critical, skill_critical, normal_critical_scale, skill_critical_scale;
        public int action_attack, action_skill, action_skill2, action_special;
        public int action_passive1, action_passive2, action_passive3, action_passive4, action_passive5;
        public int action_passive6;

        public int MasterId => id;

        public Id.Atlas Icon => card_icon;

        /// <summary>Whether the description needs the large pop-up.</summary>
        public bool IsBig => text.LineCount() > MAX_LINES;

        public int Atk(float lv) => BattleCalc.CalcParam(attack_min, attack_max, CURVE_LEVELS, lv);

        public int Def(float lv) => BattleCalc.CalcParam(defence_min, defence_max, CURVE_LEVELS, lv);

        public int Hp(float lv) => BattleCalc.CalcParam(hp_min, hp_max, CURVE_LEVELS, lv);

        public int SkillAtk(float lv) => BattleCalc.CalcParam(skill_atk_min, skill_atk_max, CURVE_LEVELS, lv);

        public int SkillDef(float lv) => BattleCalc.CalcParam(skill_def_min, skill_def_max, CURVE_LEVELS, lv);

        /// <summary>
        /// Adds values already computed for the level and leaves out the skill statistics: attack
        /// 300, defence 200 and 5000 hit points make 5500.
        /// </summary>
        public int CombatPower(float lv) => Atk(lv) + Def(lv) + Hp(lv);
    }
}
