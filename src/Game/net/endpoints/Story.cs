namespace Network;

public sealed class ApiStoryList()
    : Api<ApiStoryList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "story/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public int[]? story_ids;
    }
}

public sealed class ApiPlayedStoryList()
    : Api<ApiPlayedStoryList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "story/get_played_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public StoryResultData[]? story_datas;
    }

    public sealed class StoryResultData
    {
        public int id;
        public bool played;
    }
}

/// <summary>The player declined to read a newly opened story now.</summary>
public sealed class ApiStoryAfterRead(int story_id)
    : Api<ApiStoryAfterRead.ResultData>(method, Pack(new SendData { story_id = story_id }), tolerant: true)
{
    public const string method = "story/after_read";

    public sealed class SendData
    {
        public int story_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiStoryComplete(int story_id)
    : Api<ApiStoryComplete.ResultData>(method, Pack(new SendData { story_id = story_id }))
{
    public const string method = "story/complete";

    public sealed class SendData
    {
        public int story_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reward;
    }
}
