/// <summary>The skill of each seal.</summary>
public sealed class MasterSealSkill : MasterBase<MasterSealSkill.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, seal_id;
        public Id.CARD_SKILL_TYPE skill_type;
        public int lv_max, lv_up_type;
        public int skill_id;    // action row by skill_type

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.SealSkill;
}
