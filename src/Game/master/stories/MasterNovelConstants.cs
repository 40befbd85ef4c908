/// <summary>Numbers that story scripts call by name.</summary>
public sealed class MasterNovelConstants : MasterBase<MasterNovelConstants.Items>
{
    public sealed class Items : IMasterItem
    {
        public string name = "";
        public int id, value;

        public int MasterId => id;
    }

    private Dictionary<string, int> values_ = [];

    public int this[string key] => values_[key];

    public bool ContainsKey(string key) => values_.ContainsKey(key);

    protected override void Create(Items[] rows)
    {
        Keep(rows);
        values_ = Values.ToDictionary(row => row.name, row => row.value);
    }
}
