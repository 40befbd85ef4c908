/*
 * Requests on the player's titles: listing them, choosing the three shown and clearing new marks.
 * A title has two numbers, the title_id of its kind and the uid of the owned record; choosing
 * takes the first and clearing takes the second, so they must not be mixed.
 */
namespace Network;

public sealed class ApiUserTitleList()
    : Api<ApiUserTitleList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_title/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonTitleResultData[]? titles;
    }
}

/// <summary>Sets the three titles shown; 0 leaves a place empty.</summary>
public sealed class ApiTitleChange(int title_id1, int title_id2, int title_id3)
    : Api<ApiTitleChange.ResultData>(method, Pack(new SendData { title_id1 = title_id1, title_id2 = title_id2, title_id3 = title_id3 }))
{
    public const string method = "user_title/change_title";

    public sealed class SendData
    {
        /// <summary>
        /// The three places are sent together, so unchanged ones must be repeated: 7, 0, 0 shows
        /// title 7 alone.
        /// </summary>
        public int title_id1;
        public int title_id2;
        public int title_id3;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiTitleNewFlagDown(long[] title_uids)
    : Api<ApiTitleNewFlagDown.ResultData>(method, Pack(new SendData { title_uids = title_uids }), tolerant: true)
{
    public const string method = "user_title/new_flag_down";

    public sealed class SendData
    {
        public long[]? title_uids;
    }

    public sealed class ResultData : ResultBodyBase;
}
