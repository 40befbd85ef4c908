/// <summary>The people that story scripts call by key.</summary>
public sealed class MasterNovelChara : MasterBase<MasterNovelChara.Items>
{
    public sealed class Items : IMasterItem
    {
        public string key = "";
        public int id;
        public string name = "";
        public Id.Prefab spine;

        public int MasterId => id;
    }

    public Items? GetItemByKey(string name) => First(name, static (row, key) => row.key == key);

    public bool IsChara(string name) => GetItemByKey(name) != null;
}
