using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Content.Master;

/// <summary>
/// Collects the rows of all tables, in one language. Rows start with "none" in every field that names an asset or a kind, so that what
/// nobody fills in doesn't point at the first one.
/// </summary>
public sealed class World(bool english, DateTime today)
{
    public const int DAY_START = 4;                 // o'clock
    private const int FIRST_FREE_NUMBER = 4000;     // above all that Id and the gallery number

    /// <summary>Columns of whole numbers in which a source may name a member.</summary>
    private static readonly Dictionary<string, Type> NAMED = new()
    {
        ["CurrencyType.id"] = typeof(Id.CURRENCY_TYPE),
        ["ResetTypes.id"] = typeof(Id.RESET_TYPE),
        ["ClubEntryCondition.id"] = typeof(Id.CLUB_ENTRY_CONDITION),
        ["ClubPosition.id"] = typeof(Id.CLUB_POSITION),
        ["EfficacyType.id"] = typeof(Id.EFFICACY_TYPE),
        ["item_type_id"] = typeof(Id.ITEM_TYPES),
    };

    /// <summary>The game day around which schedules run.</summary>
    public DateOnly Today => DateOnly.FromDateTime(today);

    private readonly Dictionary<Type, IList> rows_ = [];
    private readonly Dictionary<(string Group, string Name), int> assets_ = [];
    private readonly Dictionary<string, int> icons_ = [];

    /// <summary>Assets that the rows name and that nobody else numbers: what still has to be made.</summary>
    public IEnumerable<(string Group, int Number, string Name)> Assets => assets_.Select(asset => (asset.Key.Group, asset.Value, asset.Key.Name));

    public List<T> Rows<T>() where T : class, IMasterItem, new()
    {
        if (!rows_.TryGetValue(typeof(T), out var list))
        {
            rows_.Add(typeof(T), list = new List<T>());
        }
        return (List<T>)list;
    }

    /// <summary>A new row. One without an id of its own gets the next free one at the end.</summary>
    public T Add<T>(Action<T>? fill = null) where T : class, IMasterItem, new()
    {
        var row = (T)Blank(typeof(T));
        fill?.Invoke(row);
        Rows<T>().Add(row);
        return row;
    }

    public T Find<T>(int id) where T : class, IMasterItem, new() => Rows<T>().Find(row => row.MasterId == id) ?? throw new ArgumentException($"{typeof(T).DeclaringType!.Name} has no row {id}");

    /// <summary>The part of "日本語 / English" that this data is made for; a text of one part is good for both.</summary>
    public string Say(string text)
    {
        var parts = text.Split(" / ", 2);
        parts = parts.Length == 1 ? text.Split("/ ", 2) : parts;
        if (parts.Length == 1 && text.Any(static sign => sign is (>= 'ァ' and <= 'ヺ') or (>= '一' and <= '鿿')))       // readings are in hiragana
        {
            throw new ArgumentException($"\"{text}\" has no English: write 日本語 / English");
        }
        return (parts.Length == 1 ? text : parts[english ? 1 : 0]).Trim().Replace("\\n", "\n");
    }

    public string Say(Figures.Title title) => english ? title.en : title.ja;

    /// <summary>By what a name is sorted: only Japanese has readings.</summary>
    public string Reading(string name, string kana) => english ? name : kana;

    /// <summary>The number of an asset: one that code names, a picture of the gallery, or the next free one.</summary>
    public T Asset<T>(string name) where T : struct, Enum => (T)(object)Number(typeof(T).Name, name);

    public int Asset(string group, string name) => Number(group, name);

    /// <summary>The icon row that shows a picture.</summary>
    public int Icon(string picture)
    {
        if (!icons_.TryGetValue(picture, out var id))
        {
            icons_.Add(picture, id = 2001 + icons_.Count);
            Add<MasterIcon.Items>(row => (row.id, row.icon) = (id, Asset<Id.Atlas>(picture)));
        }
        return id;
    }

    /// <summary>A schedule of whole game days.</summary>
    public void AddSchedule(int id, string name, DateOnly first, DateOnly last)
        => Add<MasterEventSchedule.Items>(row => (row.id, row.name, row.start_at, row.finish_at, row.day_of_week) = (id, name, Start(first), Start(last.AddDays(1)), 0));

    /// <summary>Takes over the blocks that are tables.</summary>
    public void Add(Source source)
    {
        foreach (var table in typeof(MasterData.MasterDatas).GetFields())
        {
            if (source.Names.Contains(table.Name))
            {
                var type = table.FieldType.GetElementType()!;
                var list = (IList)GetType().GetMethod(nameof(Rows))!.MakeGenericMethod(type).Invoke(this, null)!;
                foreach (var line in source[table.Name])
                {
                    list.Add(Fill(Blank(type), line, table.Name));
                }
            }
        }
    }

    public MasterData.MasterDatas Finish()
    {
        var datas = new MasterData.MasterDatas();
        foreach (var table in typeof(MasterData.MasterDatas).GetFields())
        {
            var type = table.FieldType.GetElementType()!;
            if (rows_.TryGetValue(type, out var list))
            {
                Number(type, list);
                var rows = Array.CreateInstance(type, list.Count);
                list.CopyTo(rows, 0);
                table.SetValue(datas, rows);
            }
        }
        return datas;
    }

    private static void Number(Type type, IList rows)
    {
        var id = type.GetField("id")!;
        if (id.FieldType != typeof(int))
        {
            return;
        }
        var last = rows.Cast<object>().Max(row => (int)id.GetValue(row)!);
        foreach (var row in rows)
        {
            if ((int)id.GetValue(row)! == 0)
            {
                id.SetValue(row, ++last);
            }
        }
    }

    private static object Blank(Type type)
    {
        var row = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields().Where(field => field.FieldType.IsEnum))
        {
            field.SetValue(row, Enum.ToObject(field.FieldType, -1));
        }
        return row;
    }

    private object Fill(object row, Line line, string table)
    {
        foreach (var column in line.Columns)
        {
            var field = row.GetType().GetField(column) ?? throw new FormatException($"{line.Place}: {table} has no field {column}");
            try
            {
                field.SetValue(row, Value(field, line, table));
            }
            catch (ArgumentException error)
            {
                throw new FormatException($"{line.Place}: {error.Message}", error);
            }
        }
        return row;
    }

    private object Value(FieldInfo field, Line line, string table)
    {
        var cell = line[field.Name];
        var type = field.FieldType;
        if (type == typeof(string))
        {
            return cell.StartsWith('@') ? Start(Today.AddDays(int.Parse(cell[1..], CultureInfo.InvariantCulture))) : Say(cell);
        }
        if (type == typeof(float))
        {
            return float.Parse(cell, CultureInfo.InvariantCulture);
        }
        if (type == typeof(bool))
        {
            return bool.Parse(cell);
        }
        if (type.IsEnum)
        {
            return IsAsset(type) ? Enum.ToObject(type, Number(type.Name, cell)) : Enum.TryParse(type, cell, out var value) ? value : throw line.Wrong(field.Name, $"one of {type.Name}");
        }
        if (int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
        {
            return number;
        }
        if (cell.Split(':') is [var group, var name])
        {
            return group == "icon" ? Icon(name) : Number(char.ToUpperInvariant(group[0]) + group[1..], name);
        }
        var members = NAMED.GetValueOrDefault($"{table}.{field.Name}") ?? NAMED.GetValueOrDefault(field.Name);
        return members != null && Enum.TryParse(members, cell, out var member) ? Convert.ToInt32(member, CultureInfo.InvariantCulture) : throw line.Wrong(field.Name, "a number");
    }

    private static bool IsAsset(Type type) => type.Name is "Atlas" or "Prefab" or "Voice" or "Bgm" or "Texture" or "Bytes";

    private int Number(string group, string name)
    {
        if (name is "" or "-1")
        {
            return -1;
        }
        var known = typeof(Id).GetNestedType(group);
        if (known != null && Enum.TryParse(known, name, out var member))
        {
            return Convert.ToInt32(member, CultureInfo.InvariantCulture);
        }
        if (group == "Atlas")
        {
            return Gallery.NumberOf(name);
        }
        if (!assets_.TryGetValue((group, name), out var number))
        {
            assets_.Add((group, name), number = FIRST_FREE_NUMBER + assets_.Keys.Count(asset => asset.Group == group));
        }
        return number;
    }

    private static string Start(DateOnly day) => day.ToDateTime(new(DAY_START, 0)).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
