using MessagePack;

namespace Network;

// Records of cards, seals, characters, teams and lent supports.
public abstract partial class Api
{
    /// <summary>One owned card with its whole growth.</summary>
    public sealed class CommonCardResultData
    {
        public long uid;
        [Key("cid")] public int card_id;
        public int lv;
        public int exp;
        [Key("rnk")] public int rank;
        [Key("trs")] public int trust;    // level; its points follow
        [Key("trspt")] public int trust_point;
        [Key("dic")] public int dicipline;
        [Key("bls1")] public int blessing_1;
        [Key("bls2")] public int blessing_2;
        [Key("bls3")] public int blessing_3;
        public int bell;
        [Key("fav")] public bool is_favorite;
        [Key("new")] public bool is_new;
        [Key("skl")] public CommonSkillResultData[]? skills;
        [Key("stup")] public CommonCardStatusUpResultData? status_up;
    }

    public sealed class CommonSkillResultData
    {
        [Key("sid")] public int skill_id;
        public int slot;
        public int lv;
    }

    /// <summary>Extra statistics shared by all copies of a card.</summary>
    public sealed class CommonCardStatusUpResultData
    {
        [Key("card")] public int card_id;
        public int hp;
        public int atk;
        public int dff;
        [Key("satk")] public int skill_atk;
        [Key("sdff")] public int skill_dff;
    }

    public sealed class CommonCardEquipmentResultData
    {
        [Key("eid")] public int equipment_id;
        public int slot;
        public int lv;
    }

    public sealed class CommonSealResultData
    {
        public long uid;
        [Key("sid")] public int seal_id;
        public int lv;
        public int exp;
        [Key("rnk")] public int rank;
        [Key("new")] public bool is_new;
        [Key("fav")] public bool is_favorite;    // locked
        [Key("skl")] public CommonSkillResultData[]? skills;
    }

    public sealed class CommonCharaResultData
    {
        [Key("cid")] public int chara_id;
        public int exp;
    }

    /// <summary>One saved party; only its filled slots travel.</summary>
    public sealed class CommonTeamData
    {
        public long uid;
        public string? name;
        public int num;
        public CommonTeamSlotData[]? slots;
    }

    /// <summary>One filled slot of a party or of the lent supports.</summary>
    public class CommonTeamSlotData
    {
        [Key("uid")] public long card_uid;
        public int slot;    // 0 to 4 in a party, 0 to 2 of the lent supports
        public CommonTeamSubData[]? subs;
    }

    public sealed class CommonTeamSubData
    {
        public TeamSubType type;
        public long uid;
        public int slot;    // 0 to 3
    }

    public enum TeamSubType
    {
        CARD = 0,
        SEAL = 1,
    }

    /// <summary>One slot of another player's supports or team, with that player's complete cards and seals.</summary>
    public sealed class CommonResultSupportData
    {
        public long uid;
        public int slot;
        public CommonCardResultData? card;
        public CommonResultSupportSubData[]? subs;
    }

    public sealed class CommonResultSupportSubData
    {
        public TeamSubType type;
        public int slot;
        public CommonCardResultData? card;
        public CommonSealResultData? seal;
    }
}
