/// <summary>Stickers of the club's bulletin board.</summary>
public sealed class MasterStamp : MasterBase<MasterStamp.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, icon;
        public string name = "";

        public int MasterId => id;

        public Id.Atlas Icon => Tables.Icon[icon].icon;
    }
}
