/// <summary>What the next level of a card skill costs.</summary>
public sealed class MasterCardSkillLvUpItem : MasterBase<MasterCardSkillLvUpItem.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, lv_up_type, lv, credit, item_id1, quantity1, item_id2, quantity2, item_id3, quantity3;

        public int MasterId => id;

        public int ItemId(int index) => index switch { 0 => item_id1, 1 => item_id2, 2 => item_id3, _ => 0 };

        public int Quantity(int index) => index switch { 0 => quantity1, 1 => quantity2, 2 => quantity3, _ => 0 };
    }

    /// <summary>The cost of reaching a level, none past the last one.</summary>
    public Items? this[int type, int lv] => First((type, lv), static (row, key) => row.lv_up_type == key.type && row.lv == key.lv);
}
