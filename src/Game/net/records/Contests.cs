using MessagePack;

namespace Network;

// Records of player-versus-player battles and the tower.
public abstract partial class Api
{
    /// <summary>The player's standing in the current season.</summary>
    public sealed class CommonResultPvpData
    {
        public int group;
        [Key("last")] public string? last_battle_at;
        [Key("reset")] public bool reset_cool_time;
        public int rank;
        [Key("season")] public int season_best;
        public int best;
        [Key("remain")] public int remaining_count;
    }

    /// <summary>An opponent: another player, or one led by the computer.</summary>
    public sealed class CommonResultPvpEnemyData
    {
        [Key("isnpc")] public bool is_npc;
        public int rank;
        public CommonResultPvpOtherUserData? user;
        public CommonResultPvpNpcData? npc;
    }

    public sealed class CommonResultPvpOtherUserData : CommonOtherUserResultData
    {
        public CommonResultSupportData[]? team;
    }

    public sealed class CommonResultPvpNpcData
    {
        public int id;
        public int npc_id;
        public string? name;
        public int rank;
        public int card;
        [Key("ttl1")] public int title_id1;
        [Key("ttl2")] public int title_id2;
        [Key("ttl3")] public int title_id3;
        public CommonResultPvpNpcTeamData[]? team;    // the client takes the team from the master data
    }

    public sealed class CommonResultPvpNpcTeamData
    {
        public int id;
        public int slot;
        public CommonResultPvpNpcTeamSubData[]? subs;
    }

    public sealed class CommonResultPvpNpcTeamSubData
    {
        public int id;
        public int slot;
    }

    public sealed class CommonResultTowerData
    {
        [Key("eid")] public int event_id;
        public string? time;    // last recovery of the cards
    }

    /// <summary>The parties of one tower event; each slot names its party.</summary>
    public sealed class CommonTowerTeamData
    {
        public long uid;
        [Key("eid")] public int event_id;
        public CommonTowerTeamSlotData[]? slots;
    }

    public sealed class CommonTowerTeamSlotData
    {
        [Key("uid")] public long card_uid;
        public int slot;
        [Key("num")] public int battle_num;    // the party
        public CommonTeamSubData[]? subs;
    }

    /// <summary>What one card carries from floor to floor.</summary>
    public sealed class CommonTowerCardData
    {
        [Key("eid")] public int event_id;
        [Key("uid")] public long card_uid;    // or a seal
        [Key("dmg")] public int damage;    // hit points lost so far
        [Key("chrg")] public int charge;    // 0 to 100
        [Key("dead")] public bool is_dead;
    }
}
