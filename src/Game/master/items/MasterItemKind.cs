/// <summary>Kinds of item.</summary>
public sealed class MasterItemKind : MasterBase<MasterItemKind.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int visible_flag;

        public int MasterId => id;
    }
}
