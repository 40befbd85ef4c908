/// <summary>All texts of the running game, by Id.SYSTEM_TEXT; keeps one language only.</summary>
public sealed class MasterTextSystem : MasterBase<MasterTextSystem.Items>
{
    public sealed class Items : IMasterItem
    {
        public Id.SYSTEM_TEXT id;
        public string ja = "", en = "";

        public int MasterId => (int)id;
    }

    protected override Items[] Master => MasterData.Datas!.TextSystem;

    private Dictionary<int, string>? list_;

    public override int Count => List.Count;

    public string this[Id.SYSTEM_TEXT id] =>
        List.TryGetValue((int)id, out var text) ? text : throw new KeyNotFoundException($"There is no text {id}");

    private Dictionary<int, string> List => list_ ?? throw new InvalidOperationException("Texts are read before they are loaded");

    public override bool ContainsKey(int id) => List.ContainsKey(id);

    public override void Create()
    {
        var is_japanese = SaveLoad.Data.Language == SaveLoad.JAPANESE;
        list_ = new Dictionary<int, string>(Master.Length);
        foreach (var row in Master)
        {
            list_.Add((int)row.id, is_japanese ? row.ja : row.en);
        }
    }

    public override void Destroy()
    {
        base.Destroy();
        list_?.Clear();
        list_ = null;
    }
}
