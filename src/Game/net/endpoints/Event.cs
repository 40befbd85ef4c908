using MessagePack;

namespace Network;

public sealed class ApiGetEarlySheets()
    : Api<ApiGetEarlySheets.ResultData>(method, Pack(new SendData()))
{
    public const string method = "event/get_early_sheet_data";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultEarlyEventSheetData[]? sheets;
    }
}

/// <summary>Opens cells of an exchange sheet, each for one exchange item.</summary>
public sealed class ApiEarlySheetExchange(int event_id, int[] exchange_nums)
    : Api<ApiEarlySheetExchange.ResultData>(method, Pack(new SendData { event_id = event_id, exchange_nums = exchange_nums }))
{
    public const string method = "event/early_exchange";

    public sealed class SendData
    {
        public int event_id;
        public int[]? exchange_nums;    // ascending, counted over all pages of the sheet
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? receive;
        public CommonItemResultData? use_item;
        [Key("sheet")] public CommonResultEarlyEventSheetDetailData[]? sheet_datas;
    }
}

public sealed class ApiEarlySheetReset(int event_id)
    : Api<ApiEarlySheetReset.ResultData>(method, Pack(new SendData { event_id = event_id }))
{
    public const string method = "event/early_sheet_reset";

    public sealed class SendData
    {
        public int event_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultEarlyEventSheetData? sheet;
    }
}

public sealed class ApiMidPowerUpList()
    : Api<ApiMidPowerUpList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "event/get_mid_power_up_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultMidEventPowerUpData[]? power_ups;
    }
}

public sealed class ApiMidPowerUp(int power_up_id)
    : Api<ApiMidPowerUp.ResultData>(method, Pack(new SendData { power_up_id = power_up_id }))
{
    public const string method = "event/mid_power_up";

    public sealed class SendData
    {
        public int power_up_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultMidEventPowerUpData? power_up;
        public CommonItemResultData? use_item;
    }
}

public sealed class ApiMidPowerUpReset(int event_id)
    : Api<ApiMidPowerUpReset.ResultData>(method, Pack(new SendData { event_id = event_id }))
{
    public const string method = "event/get_mid_power_up_reset";

    public sealed class SendData
    {
        public int event_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultMidEventPowerUpData[]? power_ups;
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
    }
}
