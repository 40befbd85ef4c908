namespace Network;

public sealed class ApiBbsPageLoad(int page)
    : Api<ApiBbsPageLoad.ResultData>(method, Pack(new SendData { page = page }))
{
    public const string method = "club/bbs_page_load";

    public sealed class SendData
    {
        public int page;    // 0: the newest posts
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonBbsPostResultData[]? bbs;
    }
}

/// <summary>The posts that came after the newest one held.</summary>
public sealed class ApiBbsReload(long last_id)
    : Api<ApiBbsReload.ResultData>(method, Pack(new SendData { last_id = last_id }))
{
    public const string method = "club/bbs_reload";

    public sealed class SendData
    {
        public long last_id;    // 0: none held
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int count;
        public CommonBbsPostResultData[]? bbs;
    }
}

public sealed class ApiBbsPost(string text)
    : Api<ApiBbsPost.ResultData>(method, Pack(new SendData { text = text }), tolerant: true)
{
    public const string method = "club/bbs_post";

    /// <summary>Characters that a post has at most.</summary>
    public const int TEXT_MAX = 45;

    public sealed class SendData
    {
        public string? text;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiBbsStamp(int stamp_id)
    : Api<ApiBbsStamp.ResultData>(method, Pack(new SendData { stamp_id = stamp_id }), tolerant: true)
{
    public const string method = "club/bbs_stamp";

    public sealed class SendData
    {
        public int stamp_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiBbsStar(long post_id)
    : Api<ApiBbsStar.ResultData>(method, Pack(new SendData { post_id = post_id }))
{
    public const string method = "club/bbs_star";

    public sealed class SendData
    {
        public long post_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int star;    // the new count
    }
}

public sealed class ApiBbsPostReport(long post_id)
    : Api<ApiBbsPostReport.ResultData>(method, Pack(new SendData { post_id = post_id }), tolerant: true)
{
    public const string method = "club/report";

    public sealed class SendData
    {
        public long post_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiBbsMute(long user_id)
    : Api<ApiBbsMute.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/user_mute";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiBbsMuteCancel(long user_id)
    : Api<ApiBbsMuteCancel.ResultData>(method, Pack(new SendData { user_id = user_id }), tolerant: true)
{
    public const string method = "club/mute_cancel";

    public sealed class SendData
    {
        public long user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiBbsMuteDetailList()
    : Api<ApiBbsMuteDetailList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "club/mute_detail";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public MuteOtherUserResultData[]? mutes;
    }

    public sealed class MuteOtherUserResultData : CommonOtherUserResultData
    {
        public string? mute_at;
    }
}
