/// <summary>The card lotteries.</summary>
public sealed class MasterGacha : MasterBase<MasterGacha.Items>
{
    /// <summary>What the file holds for "no text".</summary>
    internal const string NO_TEXT = "なし";

    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, sort_id;
        public string name = "";
        public Id.GACHA_TYPE type;
        public int schedule_id;
        public string text = "";
        public int banner;
        public Id.Atlas bg, obj;
        public Id.GACHA_HEADER header;
        public int btn1, btn2, btn3, lmt_btn;    // MasterGachaBtn, -1 is none
        public string lmt_text = "";
        public int bonus;
        public int pt_item;    // below 1: no points
        public int pt, pt_need;
        public Id.ITEM_TYPES pt_item_type_id;
        public int pt_item_id, info_disp;
        public Id.GACHA_INFO_TYPE info_type;

        public int MasterId => id;

        public Id.Atlas Banner => Tables.Icon[banner].icon;

        /// <summary>MasterGachaBtn, in the order of the page; -1 is a place without a button.</summary>
        public int[] Buttons => type switch
        {
            Id.GACHA_TYPE.STEPUP => [.. Enumerable.Range(1, Tables.GachaStepUp.GetStepMax(id)).Select(step => Tables.GachaStepUp[id, step]!.btn)],
            Id.GACHA_TYPE.UNDEFINE or 0 => [],
            _ => [btn1, btn2, btn3, lmt_btn],
        };
    }

    protected override void Create(Items[] rows)
    {
        base.Create(rows);
        foreach (var row in Values)
        {
            row.lmt_text = row.lmt_text == NO_TEXT ? "" : row.lmt_text;
        }
    }
}
