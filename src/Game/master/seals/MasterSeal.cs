/// <summary>What a seal is before anybody owns it.</summary>
public sealed class MasterSeal : MasterBase<MasterSeal.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";
        public string hira = "";    // reading, sorts by name
        public int icon;    // MasterIcon
        public int icon_status, icon_big;    // atlases themselves
        public int rank, max_rank, rank_up_type;
        public int max_lv;    // unused: the cap is that of the star rank
        public int hp_min, hp_max, attack_min, attack_max, defence_min, defence_max;
        public int skill_atk_min, skill_atk_max, skill_def_min, skill_def_max;
        public int resist_hit, resist_slash, resist_thrust, resist_special;

        public int MasterId => id;

        public Id.Atlas Icon => Tables.Icon[icon].icon;
    }
}
