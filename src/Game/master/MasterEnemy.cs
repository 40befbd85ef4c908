/// <summary>What players fight. The curves always run to level 100; max_lv serves the actions only.</summary>
public sealed class MasterEnemy : MasterBase<MasterEnemy.Items>
{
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
    }

    protected override Items[] Master => MasterData.Datas!.Enemy;
}
