/// <summary>What each day of a login bonus gives.</summary>
public sealed class MasterLoginBonusDays : MasterBase<MasterLoginBonusDays.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, login_bonus_id, day;
        public string present_text = "";
        public int item1_type_id, item1_quantity, item1_id;    // kind below 0 is no reward
        public int item2_type_id, item2_quantity, item2_id;
        public Id.Prefab chara_spine;
        public Id.Voice chara_voice;
        public string chara_text = "";

        public int MasterId => id;
    }
}
