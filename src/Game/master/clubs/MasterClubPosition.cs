/// <summary>Ranks within a club.</summary>
public sealed class MasterClubPosition : MasterBase<MasterClubPosition.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id, count;

        public int MasterId => id;
    }

    public Items this[Id.CLUB_POSITION id] => this[(int)id];
}
