/// <summary>Draw buttons with their prices and limits.</summary>
public sealed class MasterGachaBtn : MasterBase<MasterGachaBtn.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";
        public Id.GACHA_BTN_COLOR color;
        public Id.CURRENCY_TYPE currency1;
        public int num1, item1;
        public Id.CURRENCY_TYPE currency2;    // taken when the player cannot pay the first; UNDEFINE is none
        public int num2, item2;
        public int count, rule;
        public int limit, day_limit;    // 0 or below is none
        public string caption = "", notice = "";
        public int notice_tag;
        public string inactive = "";

        public int MasterId => id;

        public Id.CURRENCY_TYPE CurType(int index) => index == 0 ? currency1 : currency2;

        public int Num(int index) => index == 0 ? num1 : num2;

        /// <summary>The item that a price is paid with, -1 when it is no item.</summary>
        public int ItemId(int index) =>
            CurType(index) > 0 && Tables.CurrencyType[CurType(index)] is { item_type_id: Id.ITEM_TYPES.ITEM } row ? row.item_id : -1;
    }

    protected override void Create(Items[] rows)
    {
        base.Create(rows);
        foreach (var row in Values)
        {
            row.notice = row.notice == MasterGacha.NO_TEXT ? "" : row.notice;
            row.inactive = row.inactive == MasterGacha.NO_TEXT ? "" : row.inactive;
        }
    }
}
