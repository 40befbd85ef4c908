/// <summary>Club gifts.</summary>
public sealed class MasterGift : MasterBase<MasterGift.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, icon, type, limit_hour;
        public int distribution;    // members that each purchase is shared out to

        public int MasterId => id;

        public Id.Atlas Icon => Tables.Icon[icon].icon;
    }
}
