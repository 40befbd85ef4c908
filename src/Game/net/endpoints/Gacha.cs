using MessagePack;

namespace Network;

public sealed class ApiGetGachaList()
    : Api<ApiGetGachaList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "gacha/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public GachaResultData[]? gachas;
    }

    public sealed class GachaResultData
    {
        [Key("id")] public int gacha_id;
        public int step;    // of the next draw, from 1
        [Key("fin")] public string? finish_at;    // none: the lottery's schedule holds
        [Key("btn")] public GachaButtonResultData[]? buttons;
    }

    public sealed class GachaButtonResultData
    {
        [Key("id")] public int button_id;
        [Key("cnt")] public int count;
        [Key("day")] public int day_count;
    }
}

/// <summary>Draws once with one button.</summary>
public sealed class ApiGachaLottery(int gacha_id, int button_id, int currency_num)
    : Api<ApiGachaLottery.ResultData>(method, Pack(new SendData { gacha_id = gacha_id, button_id = button_id, currency_num = currency_num }))
{
    public const string method = "gacha/lottery";

    public sealed class SendData
    {
        public int gacha_id;
        public int button_id;
        public int currency_num;    // which of the button's prices: 1 or 2
    }

    public sealed class ResultData : ResultBodyBase
    {
        [Key("cards")] public int[]? card_ids;    // in the order in which they are revealed
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
        public CommonRewardItemResultData[]? bonus;    // went to the present box
    }
}

/// <summary>Settles the points left over from lotteries that have ended.</summary>
public sealed class ApiGachaPointCheck()
    : Api<ApiGachaPointCheck.ResultData>(method, Pack(new SendData()))
{
    public const string method = "gacha/point_check";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public int[]? gacha_ids;
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
    }
}

public sealed class ApiGachaPointExchange(int exchange_id)
    : Api<ApiGachaPointExchange.ResultData>(method, Pack(new SendData { exchange_id = exchange_id }))
{
    public const string method = "gacha/exchange";

    public sealed class SendData
    {
        public int exchange_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
    }
}
