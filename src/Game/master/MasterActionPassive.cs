/// <summary>A passive skill of a card or seal.</summary>
public sealed class MasterActionPassive : MasterBase<MasterActionPassive.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon, eff1, eff2, eff3;    // effects: 0 or below is none

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.ActionPassive;
}
