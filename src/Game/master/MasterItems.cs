/// <summary>The items.</summary>
public sealed class MasterItems : MasterBase<MasterItems.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id;
        public string text = "";
        public Id.ITEM_EFFECT_TYPE effect_type;
        public int max_count, icon, visible_flag, item_kind, sell_credit;
        /// <summary>
        /// Which number means what depends on effect_type, so change them together with it.
        /// </summary>
        public int param1, param2, param3;    // numbers of the effect
        /// <summary>
        /// A row that leaves this unset holds 0, which is outside the range.
        /// </summary>
        public int frame;    // from 1

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Items;
}
