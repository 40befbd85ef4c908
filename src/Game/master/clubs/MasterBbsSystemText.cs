/// <summary>System messages of the club's bulletin board: {0} the club, {1} a member.</summary>
public sealed class MasterBbsSystemText : MasterBase<MasterBbsSystemText.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string text = "";

        public int MasterId => id;
    }
}
