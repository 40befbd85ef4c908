using System.Diagnostics;
using MessagePack;
using Network;

namespace Bench.Benchmarks;

/// <summary>The answer of "user/get_all_list" with 1,000 cards through our formatters and through those that the package generates for the same records.</summary>
internal sealed class CodecBench : Benchmark
{
    private const int ROUNDS = 40;
    private const int REPEATS = 10;

    public override IReadOnlyList<string> Names => ["net.codec.ratio"];

    public override IEnumerable<Figure> Run() => [new Figure("net.codec.ratio", Ratio(), "x")];

    /// <summary>Our time divided by the package's, encoding and decoding together: the best of many short runs that take turns.</summary>
    private static double Ratio()
    {
        var answer = Answer();
        var bytes = Wire.Encode(answer);
        var twin = MessagePackSerializer.Deserialize<AllList>(bytes);
        if (!MessagePackSerializer.Serialize(twin).AsSpan().SequenceEqual(bytes))
        {
            throw new InvalidOperationException("The two sides don't write the same bytes");
        }
        var (ours, theirs) = (double.MaxValue, double.MaxValue);
        for (var i = 0; i < ROUNDS; i++)
        {
            ours = Math.Min(ours, Time(() => Wire.Decode<ApiGetAllList.ResultData>(Wire.Encode(answer))));
            theirs = Math.Min(theirs, Time(() => MessagePackSerializer.Deserialize<AllList>(MessagePackSerializer.Serialize(twin))));
        }
        return ours / theirs;
    }

    private static double Time(Action action)
    {
        GC.Collect();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < REPEATS; i++)
        {
            action();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static ApiGetAllList.ResultData Answer() => new()
    {
        cards = [.. Enumerable.Range(1, 1000).Select(i => new Api.CommonCardResultData
        {
            uid = 5_000_000_000 + i,
            card_id = 1000 * (i % 25) + 1,
            lv = i % 100,
            exp = i * 997,
            rank = i % 6,
            trust_point = i * 13,
            is_new = i % 7 == 0,
            skills = [.. Enumerable.Range(1, 5).Select(slot => new Api.CommonSkillResultData { skill_id = i * 10 + slot, slot = slot, lv = slot })],
            status_up = i % 2 == 0 ? new() { card_id = i, hp = 300, atk = 20 } : null,
        })],
        items = [.. Enumerable.Range(1, 300).Select(i => new Api.CommonItemResultData { uid = 7_000_000_000 + i, item_id = i, quantity = i * 31 })],
        flag_ids = [.. Enumerable.Range(1000, 100)],
        present_count = 12,
        missions = [.. Enumerable.Range(1, 200).Select(i => new Api.CommonMissionResultData { mission_id = i, count = i, fin = i % 3 == 0 })],
    };
}

[MessagePackObject]
public sealed class AllList
{
    [Key("flag_ids")] public int[]? flag_ids;
    [Key("charas")] public int[]? charas;
    [Key("cards")] public Card[]? cards;
    [Key("equips")] public int[]? equips;
    [Key("presents")] public int[]? presents;
    [Key("present_count")] public int present_count;
    [Key("teams")] public int[]? teams;
    [Key("items")] public Item[]? items;
    [Key("subscs")] public int[]? subscs;
    [Key("seals")] public int[]? seals;
    [Key("titles")] public int[]? titles;
    [Key("quests")] public int[]? quests;
    [Key("limits")] public int[]? limits;
    [Key("areas")] public int[]? areas;
    [Key("gachas")] public int[]? gachas;
    [Key("story_ids")] public int[]? story_ids;
    [Key("story_datas")] public int[]? story_datas;
    [Key("follows")] public int[]? follows;
    [Key("treasure_hunts")] public int[]? treasure_hunts;
    [Key("tower_cards")] public int[]? tower_cards;
    [Key("towers")] public int[]? towers;
    [Key("tower_teams")] public int[]? tower_teams;
    [Key("pvp_teams")] public int[]? pvp_teams;
    [Key("stamps")] public int[]? stamps;
    [Key("missions")] public Mission[]? missions;
}

[MessagePackObject]
public sealed class Card
{
    [Key("uid")] public long uid;
    [Key("cid")] public int card_id;
    [Key("lv")] public int lv;
    [Key("exp")] public int exp;
    [Key("rnk")] public int rank;
    [Key("trs")] public int trust;
    [Key("trspt")] public int trust_point;
    [Key("dic")] public int dicipline;
    [Key("bls1")] public int blessing_1;
    [Key("bls2")] public int blessing_2;
    [Key("bls3")] public int blessing_3;
    [Key("bell")] public int bell;
    [Key("fav")] public bool is_favorite;
    [Key("new")] public bool is_new;
    [Key("skl")] public Skill[]? skills;
    [Key("stup")] public StatusUp? status_up;
}

[MessagePackObject]
public sealed class Skill
{
    [Key("sid")] public int skill_id;
    [Key("slot")] public int slot;
    [Key("lv")] public int lv;
}

[MessagePackObject]
public sealed class StatusUp
{
    [Key("card")] public int card_id;
    [Key("hp")] public int hp;
    [Key("atk")] public int atk;
    [Key("dff")] public int dff;
    [Key("satk")] public int skill_atk;
    [Key("sdff")] public int skill_dff;
}

[MessagePackObject]
public sealed class Item
{
    [Key("uid")] public long uid;
    [Key("iid")] public int item_id;
    [Key("qty")] public int quantity;
    [Key("new")] public bool is_new;
    [Key("add")] public int add;
}

[MessagePackObject]
public sealed class Mission
{
    [Key("mid")] public int mission_id;
    [Key("cnt")] public int count;
    [Key("fin")] public bool fin;
}
