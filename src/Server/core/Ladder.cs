using Network;

namespace Server;

/// <summary>
/// The ranks of one season. Players hold some of them, parties of the computer all others; whoever beats somebody above takes their place.
/// </summary>
public sealed class Ladder
{
    private const string KIND = "ladder";
    private const int GROUP = 1;            // everybody plays in the same one
    private const int SPREAD = 7919;        // neighbours of a level stand far from each other
    private const int TRIES = 20;           // to offer three who differ

    public Dictionary<long, int> ranks = [];        // by player; the others have not stepped up yet

    /// <summary>The neighbours are there first, each among parties of their own strength.</summary>
    public static Ladder Of(Call call, int season) => call.Store.Get(KIND, Key(season), () => Begin(call));

    public int RankOf(Call call, long player) => ranks.GetValueOrDefault(player, call.Rules[Id.CONSTANTS.PVP_RANKING_MAX]);

    /// <summary>0 where the computer plays.</summary>
    public long HolderOf(int rank) => ranks.FirstOrDefault(holder => holder.Value == rank).Key;

    /// <summary>
    /// Winner and loser change places, as they stand now: either may have moved during the match, and nobody else gives way. Beating somebody
    /// below changes nothing.
    /// </summary>
    /// <param name="rank">Where the loser stood when the match began.</param>
    public void Win(Call call, long winner, int rank, long loser)
    {
        var own = RankOf(call, winner);
        rank = loser == 0 ? rank : RankOf(call, loser);
        if (rank >= own || (loser == 0 && HolderOf(rank) != 0))
        {
            return;
        }
        if (loser != 0)
        {
            ranks[loser] = own;
        }
        ranks[winner] = rank;
    }

    /// <summary>
    /// A bold one, an even one and an easy one, each at their own place. Whoever wins meets stronger ones next time, so that everybody wins about half of the matches.
    /// </summary>
    public Dictionary<int, long> Offer(Call call)
    {
        var (account, parties, count) = (call.Account, call.Tables.PvpNpc.Spans, call.Rules[Id.CONSTANTS.PVP_ENEMY_DISP_COUNT]);
        var level = Profiles.Team(account, is_defense: false).Sum(static slot => slot.card?.lv ?? 0) / TeamData.MAX_SLOT;
        var even = parties.Count(party => party.level <= level) - 1 + account.pvp.form;
        var spared = ranks.Where(holder => !CanDefend(holder.Key)).Select(static holder => holder.Value).Append(RankOf(call, account.uid)).Append(call.Rules[Id.CONSTANTS.PVP_RANKING_MAX]).ToHashSet();
        var offers = new Dictionary<int, long>();
        for (var i = 0; i < count; i++)
        {
            var party = parties[Math.Clamp(even + count / 2 - i, 0, parties.Length - 1)];
            var free = Enumerable.Range(party.rank_top, party.rank_bottom - party.rank_top + 1).Where(rank => !spared.Contains(rank)).ToArray();
            var people = free.Intersect(ranks.Values).ToArray();
            var rank = 0;
            for (var tries = 0; tries < TRIES && (rank == 0 || offers.Keys.Any(other => IsAlike(call.Tables, other, rank))); tries++)
            {
                rank = Draw.One(people.Length > 0 && call.Random.Next(2) == 0 ? people : free, call.Random);
            }
            offers.Add(rank, HolderOf(rank));
            spared.Add(rank);
        }
        return offers;

        bool CanDefend(long holder) => call.Player(holder) is not { } player
            || (Profiles.Team(player, is_defense: true).Length > 0 && (player.day != call.Today || player.pvp.defenses < call.Rules[Id.CONSTANTS.PVP_DEFENSE_DAY_LIMIT]));
    }

    /// <summary>Whom one meets at a rank.</summary>
    public static Api.CommonResultPvpEnemyData Opponent(Call call, int rank, long holder)
        => holder != 0 && call.Player(holder) is { } player ? Opponent(call, rank, player, is_defense: true) : Computer(call, rank);

    public static Api.CommonResultPvpEnemyData Opponent(Call call, int rank, Account player, bool is_defense)
        => new() { rank = rank, user = Profiles.Fill(call, player, new Api.CommonResultPvpOtherUserData { team = Profiles.Team(player, is_defense) }, with_supports: false) };

    public Api.CommonResultPvpData Standing(Call call)
    {
        var season = call.Account.pvp;
        return new()
        {
            group = GROUP,
            rank = RankOf(call, call.Account.uid),
            best = season.best,
            season_best = season.season_best,
            last_battle_at = season.last == default ? "" : Rules.Text(season.last),
            reset_cool_time = season.is_rested,
            remaining_count = Math.Max(0, call.Rules[Id.CONSTANTS.PVP_CHALLENGE_COUNT] - season.used),
        };
    }

    private static Ladder Begin(Call call)
    {
        var ladder = new Ladder();
        foreach (var player in call.Players.All().Where(static player => player.is_neighbour))
        {
            var band = call.Tables.PvpNpc.Values.MinBy(npc => Math.Abs(npc.level - player.level))!;
            ladder.ranks[player.uid] = band.rank_top + (int)(player.uid * SPREAD % (band.rank_bottom - band.rank_top + 1));
        }
        return ladder;
    }

    private static string Key(int season) => season.ToString(System.Globalization.CultureInfo.InvariantCulture);

    private static bool IsAlike(MasterTables tables, int rank, int other)
        => NameOf(tables, rank) == NameOf(tables, other) || LeaderOf(tables, tables.PvpNpc.At(rank)) == LeaderOf(tables, tables.PvpNpc.At(other));

    private static string NameOf(MasterTables tables, int rank) => tables.RandomNameList.Values[rank % tables.RandomNameList.Count].name;

    private static int LeaderOf(MasterTables tables, MasterPvpNpc.Items npc) => tables.PvpNpcMain.GetMainSlot(npc.team, 0)!.card_id;

    // The same party at the same rank, always.
    private static Api.CommonResultPvpEnemyData Computer(Call call, int rank)
    {
        var tables = call.Tables;
        var npc = tables.PvpNpc.At(rank);
        var titles = tables.PvpNpcTitles.Values.First(row => row.npc_id == npc.id);
        return new()
        {
            is_npc = true,
            rank = rank,
            npc = new()
            {
                id = rank,
                npc_id = npc.id,
                name = NameOf(tables, rank),
                rank = rank,
                card = LeaderOf(tables, npc),
                title_id1 = titles.title_id1,
                title_id2 = titles.title_id2,
                title_id3 = titles.title_id3,
                team = [],
            },
        };
    }
}
