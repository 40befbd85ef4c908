/// <summary>All texts of the running game, by Id.SYSTEM_TEXT; keeps one language only.</summary>
public sealed class MasterTextSystem : MasterBase<MasterTextSystem.Items>
{
    public sealed class Items : IMasterItem
    {
        public Id.SYSTEM_TEXT id;
        public string ja = "", en = "";

        public int MasterId => (int)id;
    }

    private Dictionary<int, string> list_ = [];

    public override int Count => list_.Count;

    public string this[Id.SYSTEM_TEXT id] =>
        list_.TryGetValue((int)id, out var text) ? text : throw new KeyNotFoundException($"There is no text {id}");

    public override bool ContainsKey(int id) => list_.ContainsKey(id);

    protected override void Create(Items[] rows)
    {
        list_ = new Dictionary<int, string>(rows.Length);
        foreach (var row in rows)
        {
            list_.Add((int)row.id, Tables.IsJapanese ? row.ja : row.en);
        }
    }
}
