/// <summary>Rewards that open into several.</summary>
public sealed class MasterItemSets : MasterBase<MasterItemSets.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon, frame;

        public int MasterId => id;

        /// <summary>
        /// The icon column isn't an atlas but a key of the icon table, whose row names the picture.
        /// </summary>
        public Id.Atlas Icon => Tables.Icon[icon].icon;
    }
}
