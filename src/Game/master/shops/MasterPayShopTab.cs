/// <summary>Tabs of the paid shop.</summary>
public sealed class MasterPayShopTab : MasterBase<MasterPayShopTab.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id;

        public int MasterId => id;
    }
}
