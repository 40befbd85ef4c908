using MessagePack;

namespace Network;

// Records of other players, clubs, their board and gifts.
public abstract partial class Api
{
    /// <summary>Another player's public profile.</summary>
    public class CommonOtherUserResultData
    {
        public long id;
        [Key("inq")] public string? inquiry_id;    // the public id by which players find each other
        public string? name;
        [Key("login")] public string? login_at;
        public int lv;
        public string? text;
        public int card;    // id of the home card, shown as the icon
        [Key("ttl1")] public int title_id1;
        [Key("ttl2")] public int title_id2;
        [Key("ttl3")] public int title_id3;
        [Key("pow")] public int total_power;
        [Key("fcnt")] public int follow_count;
        [Key("fmax")] public int follow_max;
        public bool follow;    // the local player follows this one
        public string? club;    // its name
        public CommonResultSupportData[]? supports;
    }

    /// <summary>A member of a club.</summary>
    public sealed class CommonClubOtherUserResultData : CommonOtherUserResultData
    {
        [Key("pos")] public int position;    // Id.CLUB_POSITION
        [Key("entry")] public string? entry_at;
    }

    /// <summary>A club as lists show it.</summary>
    public sealed class CommonClubResultData
    {
        public long id;
        public string? name;
        [Key("cmnt")] public string? comment;
        [Key("plc")] public int policy;
        [Key("cond")] public int condition;    // Id.CLUB_ENTRY_CONDITION
        [Key("max")] public int member_max;
        [Key("cnt")] public int member_count;
        [Key("card")] public int leader_card;
    }

    /// <summary>One post on a club's board.</summary>
    public sealed class CommonBbsPostResultData
    {
        public long id;    // grows with time
        [Key("uid")] public long user_id;
        public BbsPostType type;
        public string? text;
        public int param;    // the sticker, or the text of a system post
        public string? name;
        public int card;
        public string? time;
        public int star;
        [Key("check")] public bool star_checked;
    }

    public enum BbsPostType
    {
        TEXT = 0,
        STAMP = 1,
        SYSTEM = 2,
    }

    /// <summary>A gift that a member bought for the whole club.</summary>
    public sealed class CommonResultGiftData
    {
        public long uid;
        [Key("user")] public long user_id;
        [Key("gift")] public int gift_id;
        [Key("limit")] public string? receive_limit_at;
        [Key("name")] public string? user_name;
        [Key("cnt")] public int receive_count;
        [Key("rcv")] public bool is_received;
    }

    public sealed class CommonResultGiftCountData
    {
        [Key("buy")] public int buy_count;
        [Key("receive")] public int receive_count;
    }
}
