/// <summary>Activity policies a club can choose.</summary>
public sealed class MasterClubPolicy : MasterBase<MasterClubPolicy.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string text = "";
        public int sort_id;

        public int MasterId => id;
    }
}
