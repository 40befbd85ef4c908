/// <summary>Draw buttons with their prices and limits.</summary>
public sealed class MasterGachaBtn : MasterBase<MasterGachaBtn.Items>
{
    public sealed class Items : IMasterItem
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
    }

    protected override Items[] Master => MasterData.Datas!.GachaBtn;
}
