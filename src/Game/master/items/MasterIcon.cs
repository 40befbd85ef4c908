/// <summary>Pictures by icon id.</summary>
public sealed class MasterIcon : MasterBase<MasterIcon.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public Id.Atlas icon;

        public int MasterId => id;
    }
}
