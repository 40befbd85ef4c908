/// <summary>Club gifts.</summary>
public sealed class MasterGift : MasterBase<MasterGift.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, icon, type, limit_hour;
        public int distribution;    // members that each purchase is shared out to

        public int MasterId => id;

        public Id.Atlas Icon => MasterData.Icon[icon].icon;
    }

    protected override Items[] Master => MasterData.Datas!.Gift;
}
