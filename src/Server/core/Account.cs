using Network;

namespace Server;

/// <summary>A player as the server keeps them. Plain data; the lists hold the records that go over the wire.</summary>
public sealed class Account : RoundLists
{
    public const string KIND = "account";

    public long uid;

    /// <summary>What other players see and search for.</summary>
    public string public_id = "";
    public string session_id = "";
    public string name = "";
    public string text = "";
    public DateTime created;
    public DateTime last_login;

    /// <summary>When the server last had to do with the player. A time before it says that the clock was set back.</summary>
    public DateTime seen;

    /// <summary>The game day up to which daily counts are settled.</summary>
    public DateOnly day;

    /// <summary>Lived before the clock was set back: their dates come again, but give nothing twice.</summary>
    public HashSet<DateOnly> days_ahead = [];

    /// <summary>Made by the server so that nobody is alone; nobody can log in as them.</summary>
    public bool is_neighbour;

    public int level;
    public int exp;
    public int pay_currency;
    public int free_currency;

    /// <summary>Points at <see cref="stamina_at"/>; what has come back since then is counted when it is needed.</summary>
    public int stamina;
    public DateTime stamina_at;
    public int stamina_recoveries;      // paid for today

    public int home_card;
    public int[] title_ids = [0, 0, 0];
    public int total_power;
    public DateOnly? birthday;
    public int month_pay;

    public List<Api.CommonCardResultData> cards = [];
    public List<Api.CommonSealResultData> seals = [];
    public List<Api.CommonCharaResultData> charas = [];
    public List<Api.CommonItemResultData> items = [];
    public List<Api.CommonTitleResultData> titles = [];
    public List<Api.CommonStampResultData> stamps = [];
    public List<Api.CommonSubscriptionResultData> subscriptions = [];
    public List<Api.CommonCardStatusUpResultData> status_ups = [];
    public List<Api.CommonPresentBoxResultData> presents = [];
    public List<Api.CommonPresentBoxResultData> present_history = [];
    public List<Api.CommonPresentBoxResultData> lapsed_presents = [];      // the last whose time ran out, perhaps by a wrong clock
    public Attic? attic;                        // none before the first login

    public List<Api.CommonTeamData> teams = [];
    public long last_team;                      // that the player took along
    public List<ApiUserSupport.ResultSupportData> supports = [];
    public List<ApiPvpTeamList.PvpTeamData> pvp_teams = [];
    public PvpSeason pvp = new();
    public List<ApiGetOldRankings.PvpOldRankingData> pvp_past = [];     // the newest first
    public PvpNews? pvp_news;                   // told in the last request of its session: perhaps nobody read it
    public List<Api.CommonTowerTeamData> tower_teams = [];

    public HashSet<int> flags = [];
    public HashSet<Id.FLAGS> deeds = [];        // flags that missions pay for, once the server has seen it done
    public List<ApiPlayedStoryList.StoryResultData> stories = [];

    /// <summary>People tell their stories to those they trust. Missing in accounts from the time when a card was enough.</summary>
    public bool wins_trust;
    public List<QuestPlays> quest_plays = [];       // today's
    public Battle? battle;                          // the last one begun, until its end is told
    public List<Purchase> paid_purchases = [];      // for money
    public List<ShopReload> shop_reloads = [];
    public Dictionary<int, DateTime> rounds = [];       // when the ones that the player lives in end, by schedule
    public Dictionary<int, DateTime> round_starts = [];
    public List<PastRound> other_rounds = [];       // that the player has lived in, the last one at the end
    public Dictionary<int, PastRound>? past_rounds;         // by schedule, in accounts from the time when only one of each was kept
    public HashSet<int> gachas_seen = [];
    public Dictionary<int, DateTime> gacha_ends = [];   // of those whose points become something else then
    public HashSet<int> notices_read = [];

    public Hunt? hunt;                                  // until it is collected
    public int hunt_shortcuts;                          // today
    public Dictionary<int, ApiGetTreasureHuntList.TreasureHuntState> hunts = [];        // those begun at least once

    public Api.CommonResultKinomaruData shrine = new();
    public List<Api.CommonResultKinomaruMissionData> shrine_missions = [];
    public List<Api.CommonResultKinomaruStatusData> shrine_statuses = [];
    public DateOnly shrine_visit;

    public HashSet<long> follows = [];
    public Dictionary<long, DateTime> mutes = [];
    public long club_id;
    public string club_left = "";
    public DateTime club_left_at;
    public long last_post_id;       // read on the club's board
    public int gifts_bought, gifts_taken;       // today
}

/// <summary>A battle that is being fought: what it costs is paid, what it gives is drawn.</summary>
public sealed class Battle
{
    public long log_id;
    public int quest;
    public int[] cards = [];        // by their rows
    public int[] drops = [];
    public int lent;                // another player's card; 0 for none, or one that the computer leads
    public int tower;               // the event; 0 for an ordinary quest
    public DateOnly day;            // it began, and counts for
}

/// <summary>A treasure hunt that runs: its course as the player sees it, and what it will have brought.</summary>
public sealed class Hunt
{
    public Api.CommonResultTreasureHuntData course = new();
    public List<Api.CommonRewardItemResultData> clear = [];     // for reaching the end
    public List<Api.CommonRewardItemResultData> rare = [];
    public List<Api.CommonRewardItemResultData> drop = [];
}

/// <summary>What a player does in one season of matches. The rank stands in the <see cref="Ladder"/>.</summary>
public sealed class PvpSeason
{
    public int id;
    public int best;                // of all seasons; 0 before the first step up
    public int season_best;
    public int used;                // today's matches
    public DateTime last;           // match
    public bool is_rested;          // the wait after it was bought off
    public int defenses;            // today's
    public int untold;              // defences that the player has not heard of
    public int form;                // wins less defeats, within bounds: stays from season to season
    public Dictionary<int, long> offers = [];       // by rank; 0 where the computer plays
    public Match? match;            // the last one begun, until its end is told
}

/// <summary>What a player hears at the matches: how the last season ended, and how often others attacked.</summary>
public sealed class PvpNews
{
    public string session = "";
    public ApiGetPvpDatas.PvpLastSeasonResultData? season;
    public int defenses;
}

/// <summary>A ranked match that is being fought.</summary>
public sealed class Match
{
    public long log_id;
    public int rank;                // of the opponent
    public long opponent;           // 0 where the computer plays
    public Api.CommonResultPvpEnemyData enemy = new();      // as they were when it began
    public int seed;
}

/// <summary>Plays under a quest limit.</summary>
public sealed class QuestPlays
{
    public int limit;
    public int quest;               // 0: counted for all quests under the limit
    public int used;
    public int recoveries;
}

/// <summary>How far a player is in one login bonus.</summary>
public sealed class LoginRound
{
    public int id;
    public int day;
    public DateOnly last;
}

/// <summary>What ends with a round: of an event, a tower, a stall, an offer. What never ends stands in the same lists.</summary>
public abstract class RoundLists
{
    public List<ApiGetOpenedQuest.ResultQuestsData> quests = [];        // those won at least once
    public List<ApiGetOpenedQuest.ResultAreaData> areas = [];        // those with rewards taken
    public List<Api.CommonResultMidEventPowerUpData> power_ups = [];        // those bought at least once
    public List<Api.CommonTowerCardData> tower_cards = [];        // those that have fought there
    public List<Api.CommonResultTowerData> towers = [];        // those whose cards were recovered
    public List<Api.CommonResultEarlyEventSheetData> event_sheets = [];        // one set for each early-month event that was visited
    public List<Api.CommonMissionResultData> missions = [];
    public List<Purchase> purchases = [];
    public List<LoginRound> login_rounds = [];
    public List<ApiGetGachaList.GachaResultData> gachas = [];        // those drawn from
}

/// <summary>What a player did in a round that is over, or by a wrong clock had begun, as far as the next one forgets it. If it runs again, it goes on.</summary>
public sealed class PastRound : RoundLists
{
    public int schedule;
    public DateTime end;
}

/// <summary>How often a line of a shop was bought since its count began.</summary>
public sealed class Purchase
{
    public int shop_id;
    public int count;
}

public sealed class ShopReload
{
    public int tab_id;
    public int count;
}
