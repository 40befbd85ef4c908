/// <summary>Rewards that open into several.</summary>
public sealed class MasterItemSets : MasterBase<MasterItemSets.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon, frame;

        public int MasterId => id;

        public Id.Atlas Icon => MasterData.Icon[icon].icon;
    }

    protected override Items[] Master => MasterData.Datas!.ItemSets;
}
