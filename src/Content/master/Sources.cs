using System.Reflection;

namespace Content.Master;

/// <summary>What a player can get somewhere: by fighting, buying, drawing, trading or growing.</summary>
public sealed class Sources
{
    /// <summary>Tables with pairs of kind and id that give nothing by themselves.</summary>
    private static readonly HashSet<string> SILENT = ["CurrencyType", "ItemSetContents", "RandomItemTable", "Card"];

    private readonly MasterData.MasterDatas datas_;
    private readonly HashSet<(Id.ITEM_TYPES Type, int Id)> given_ = [];

    /// <param name="datas">All rows.</param>
    /// <param name="except">A table that shall not count.</param>
    public Sources(MasterData.MasterDatas datas, string except = "")
    {
        datas_ = datas;
        foreach (var table in typeof(MasterData.MasterDatas).GetFields().Where(table => !SILENT.Contains(table.Name) && table.Name != except))
        {
            var rows = (IMasterItem[])table.GetValue(datas)!;
            foreach (var (type, item) in MasterCheck.REWARDS)
            {
                if (rows[0].GetType().GetField(type) is { } type_field && rows[0].GetType().GetField(item) is { } item_field)
                {
                    AddAll(rows, type_field, item_field);
                }
            }
        }
        foreach (var title in datas.Titles.Where(static row => row.initial_get > 0))
        {
            Add(Id.ITEM_TYPES.TITLE, title.id);
        }
        if (Array.Exists(datas.MissionKinomaru, static row => row.medal > 0))
        {
            Add(Id.ITEM_TYPES.ITEM, Array.Find(datas.Constants, static row => row.id == (int)Id.CONSTANTS.KINOMARU_COIN_ITEM_ID)!.value);
        }
        Array.ForEach(datas.Gacha, row => Add(row.pt_item > 0 ? Id.ITEM_TYPES.ITEM : Id.ITEM_TYPES.UNDEFINE, row.pt_item));
        // the everyday lottery holds every card without a time of its own
        foreach (var card in datas.Card.Where(card => card.schedule_id == 0 || Array.Exists(datas.GachaPickUp, row => row.card == card.id) || Array.Exists(datas.GachaExchange, row => row.card == card.id)))
        {
            Add(Id.ITEM_TYPES.CARD, card.id);
            Add((Id.ITEM_TYPES)card.duplicate_item_type, card.duplicate_item_id);
        }
    }

    public bool Has(Id.ITEM_TYPES type, int id) => given_.Contains((type, id));

    /// <summary>Sentences about what nothing gives.</summary>
    public IEnumerable<string> Missing() =>
    [
        .. from row in datas_.Items where !Has(Id.ITEM_TYPES.ITEM, row.id) select $"Nothing gives item {row.id}",
        .. from row in datas_.Card where !Has(Id.ITEM_TYPES.CARD, row.id) select $"Nothing gives card {row.id}",
        .. from row in datas_.Seal where !Has(Id.ITEM_TYPES.SEAL, row.id) select $"Nothing gives seal {row.id}",
        .. from row in datas_.Titles where !Has(Id.ITEM_TYPES.TITLE, row.id) select $"Nothing gives title {row.id}",
    ];

    private void AddAll(IMasterItem[] rows, FieldInfo type, FieldInfo item)
    {
        foreach (var row in rows)
        {
            Add((Id.ITEM_TYPES)Convert.ToInt32(type.GetValue(row), System.Globalization.CultureInfo.InvariantCulture), (int)item.GetValue(row)!);
        }
    }

    private void Add(Id.ITEM_TYPES type, int id)
    {
        if (type == Id.ITEM_TYPES.CREDIT)
        {
            (type, id) = (Id.ITEM_TYPES.ITEM, 1);       // coins are an item too
        }
        if (type <= Id.ITEM_TYPES.UNDEFINE || !given_.Add((type, id)))
        {
            return;
        }
        foreach (var row in datas_.ItemSetContents.Where(row => type == Id.ITEM_TYPES.ITEM_SET && row.item_set_id == id))
        {
            Add((Id.ITEM_TYPES)row.item_type_id, row.item_id);
        }
        foreach (var row in datas_.RandomItemTable.Where(row => type == Id.ITEM_TYPES.RANDOM_ITEM && row.random_item_id == id))
        {
            Add((Id.ITEM_TYPES)row.item_type_id, row.item_id);
        }
        // scrolls of one grade are traded for the next
        foreach (var row in datas_.Items.Where(row => type == Id.ITEM_TYPES.ITEM && row.effect_type == Id.ITEM_EFFECT_TYPE.SKILL && row.param1 == id))
        {
            Add(Id.ITEM_TYPES.ITEM, row.id);
        }
    }
}
