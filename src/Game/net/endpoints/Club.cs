using MessagePack;

namespace Network;

/// <summary>The player's club, or what a player without one may join.</summary>
public sealed class ApiUserClubData()
    : Api<ApiUserClubData.ResultData>(method, Pack(new SendData()))
{
    public const string method = "club/get_club_data";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public long user_id;
        [Key("report")] public int report_count;
        public string? name;
        [Key("leave")] public string? leave_at;    // last time the player left a club
        public IndependentClubResultData? clubs;
        public CommonClubResultData? club;    // none: the player belongs to no club
        public CommonClubOtherUserResultData[]? members;
        [Key("entry")] public string? entry_at;
        [Key("pos")] public int position;
        [Key("lastbbs")] public long last_bbs_id;
        public CommonBbsPostResultData[]? bbs;
        [Key("bbscnt")] public int bbs_total_count;
        [Key("mute_uids")] public long[]? mute_user_ids;
        public CommonResultGiftData[]? gifts;
        public CommonResultGiftCountData? gift_count;
        public CommonOtherUserResultData[]? applications;
        public CommonOtherUserResultData[]? invitations;
    }

    public sealed class IndependentClubResultData
    {
        [Key("apl")] public CommonClubResultData[]? applications;
        [Key("inv")] public CommonClubResultData[]? invitations;
        [Key("src")] public CommonClubResultData[]? search;
    }
}

public sealed class ApiClubSearch(string name, int policy, int condition)
    : Api<ApiClubSearch.ResultData>(method, Pack(new SendData { name = name, policy = policy, condition = condition }))
{
    public const string method = "club/search";

    public sealed class SendData
    {
        public string? name;
        public int policy;
        public int condition;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonClubResultData[]? clubs;
    }
}

public sealed class ApiClubDetail(long club_id)
    : Api<ApiClubDetail.ResultData>(method, Pack(new SendData { club_id = club_id }))
{
    public const string method = "club/get_detail";

    public sealed class SendData
    {
        public long club_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonClubResultData? club;
        public CommonClubOtherUserResultData[]? members;
    }
}

/// <summary>Founds a club. Each flag of the answer is true when its test passed; the club exists only when all four are.</summary>
public sealed class ApiClubCreate(string name, string comment, int policy, int condition)
    : Api<ApiClubCreate.ResultData>(method, Pack(new SendData { name = name, comment = comment, policy = policy, condition = condition }))
{
    public const string method = "club/create";

    public sealed class SendData
    {
        public string? name;
        public string? comment;
        public int policy;
        public int condition;
    }

    public sealed class ResultData : ResultBodyBase
    {
        [Key("name_ng")] public bool name_ng_check;
        public bool empty_check;
        [Key("comment_ng")] public bool comment_ng_check;
        public bool name_check;    // no other club has the name
        public long club_id;
    }
}

/// <summary>Changes the player's club; all four values always travel.</summary>
public sealed class ApiClubEdit(string name, string comment, int policy, int condition)
    : Api<ApiClubEdit.ResultData>(method, Pack(new SendData { name = name, comment = comment, policy = policy, condition = condition }))
{
    public const string method = "club/edit";

    public sealed class SendData
    {
        public string? name;
        public string? comment;
        public int policy;
        public int condition;
    }

    public sealed class ResultData : ResultBodyBase
    {
        [Key("name_ng")] public bool name_ng_check;
        public bool empty_check;
        [Key("comment_ng")] public bool comment_ng_check;
        public bool name_check;    // no other club has the name
    }
}

public sealed class ApiClubDissolution()
    : Api<ApiClubDissolution.ResultData>(method, Pack(new SendData()), tolerant: true)
{
    public const string method = "club/dissolution";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase;
}

/// <summary>Joins a club, or applies where its staff decide.</summary>
public sealed class ApiClubEntry(long club_id)
    : Api<ApiClubEntry.ResultData>(method, Pack(new SendData { club_id = club_id }))
{
    public const string method = "club/entry";

    public sealed class SendData
    {
        public long club_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonClubOtherUserResultData[]? members;
        public int position;    // 0: not a member yet, the application is under way
    }
}

public sealed class ApiClubApplicationCancel(long club_id)
    : Api<ApiClubApplicationCancel.ResultData>(method, Pack(new SendData { club_id = club_id }), tolerant: true)
{
    public const string method = "club/application_cancel";

    public sealed class SendData
    {
        public long club_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubApproval(long user_id)
    : Api<ApiClubApproval.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/approval";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubApplicationReject(long user_id)
    : Api<ApiClubApplicationReject.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/application_reject";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubInvitation(long user_id)
    : Api<ApiClubInvitation.ResultData>(method, Pack(new SendData { user_id = user_id }))
{
    public const string method = "club/invitation";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public long club_id;
    }
}

public sealed class ApiClubInvitationCancel(long user_id)
    : Api<ApiClubInvitationCancel.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/invitation_cancel";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubInvitationReject(long club_id)
    : Api<ApiClubInvitationReject.ResultData>(method, Pack(new SendData { club_id = club_id }), tolerant: true)
{
    public const string method = "club/invitation_reject";

    public sealed class SendData
    {
        public long club_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubLeave()
    : Api<ApiClubLeave.ResultData>(method, Pack(new SendData()), tolerant: true)
{
    public const string method = "club/leave";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubMemberReject(long user_id)
    : Api<ApiClubMemberReject.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/member_reject";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubLeaderChange(long user_id)
    : Api<ApiClubLeaderChange.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/leader_change";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubSubLeaderChange(long user_id)
    : Api<ApiClubSubLeaderChange.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/sub_leader_change";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiClubGifts()
    : Api<ApiClubGifts.ResultData>(method, Pack(new SendData()))
{
    public const string method = "club/get_gift_datas";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultGiftData[]? gifts;
    }
}

/// <summary>Takes one gift of the club.</summary>
public sealed class ApiClubReceiveGift(long gift_uid)
    : Api<ApiClubReceiveGift.ResultData>(method, Pack(new SendData { gift_uid = gift_uid }))
{
    public const string method = "club/gift_receive";

    public sealed class SendData
    {
        public long gift_uid;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public bool success;
        public CommonResultGiftData? gift;
        public CommonReceiveResultData? rewards;
        public CommonResultGiftCountData? gift_count;
    }
}
