/// <summary>How one joins a club.</summary>
public sealed class MasterClubEntryCondition : MasterBase<MasterClubEntryCondition.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";

        public int MasterId => id;
    }

    public Items this[Id.CLUB_ENTRY_CONDITION id] => this[(int)id];
}
