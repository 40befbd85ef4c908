/// <summary>What the next level of a card skill costs.</summary>
public sealed class MasterCardSkillLvUpItem : MasterBase<MasterCardSkillLvUpItem.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, lv_up_type, lv, credit, item_id1, quantity1, item_id2, quantity2, item_id3, quantity3;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.CardSkillLvUpItem;
}
