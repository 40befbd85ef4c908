using Engine;
using Network;

namespace Server;

/// <summary>The matches of one player, the newest first. Kept apart from the account: each entry holds two whole parties.</summary>
public sealed class MatchLog
{
    private const string KIND = "matches";

    public List<Entry> offense = [];
    public List<Entry> defense = [];
    public List<Entry> mock = [];

    public sealed class Entry
    {
        public DateTime time;
        public ApiGetPvpLogs.PvpLogData data = new();
    }

    public static MatchLog Of(Call call, long player) => call.Store.Get(KIND, Key(player), static () => new MatchLog());

    /// <summary>Adds a match and lets the old ones go. The opponent is told as the server knows them.</summary>
    public static void Add(Call call, long player, Func<MatchLog, List<Entry>> list, Api.CommonResultPvpEnemyData opponent, ApiGetPvpLogs.PvpLogData data)
    {
        (data.is_npc, data.rank, data.battle_datas) = (opponent.is_npc, opponent.rank, Json.ToText(new PvpBattleDatas { Enemy = opponent }));
        (data.id, data.name, data.lv, data.card, data.title_id1, data.title_id2, data.title_id3) = opponent is { is_npc: true, npc: { } npc }
            ? (npc.npc_id, npc.name, call.Tables.PvpNpc[npc.npc_id].level, npc.card, npc.title_id1, npc.title_id2, npc.title_id3)
            : opponent.user is { } user ? (user.id, user.name, user.lv, user.card, user.title_id1, user.title_id2, user.title_id3) : default;
        var entries = list(Of(call, player));
        entries.Insert(0, new() { time = call.Now, data = data });
        entries.RemoveAll(entry => !IsFresh(call, entry));
        entries.RemoveRange(Math.Min(entries.Count, call.Rules[Id.CONSTANTS.PVP_LOG_COUNT]), Math.Max(0, entries.Count - call.Rules[Id.CONSTANTS.PVP_LOG_COUNT]));
    }

    /// <summary>What the game can still show.</summary>
    public static ApiGetPvpLogs.PvpLogData[] Fresh(Call call, List<Entry> entries)
        => [.. entries.Where(entry => IsFresh(call, entry) && IsKnown(call, PvpBattleDatas.Read(entry.data.battle_datas))).Select(static entry => entry.data)];

    private static bool IsKnown(Call call, Api.CommonResultPvpEnemyData opponent) => opponent.is_npc
        ? call.Tables.PvpNpc.ContainsKey(opponent.npc!.npc_id)
        : (opponent.user?.team ?? []).All(slot => Profiles.IsKnown(call, slot.card, slot.subs));

    private static bool IsFresh(Call call, Entry entry) => entry.time.AddDays(call.Rules[Id.CONSTANTS.PVP_LOG_DAY]) > call.Now;

    private static string Key(long player) => player.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
