using Network;

namespace Server;

public static class EventController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiMidPowerUpList.SendData, ApiMidPowerUpList.ResultData>(ApiMidPowerUpList.method, static (call, _) => new()
        {
            power_ups = [.. call.Tables.EventMidPowerUp.Values.Select(static row => new Api.CommonResultMidEventPowerUpData { event_id = row.event_id, power_up_id = row.id })],
        });
        endpoints.On<ApiGetEarlySheets.SendData, ApiGetEarlySheets.ResultData>(ApiGetEarlySheets.method, GetSheets);
        endpoints.Later(ApiEarlySheetExchange.method, ApiEarlySheetReset.method, ApiMidPowerUp.method, ApiMidPowerUpReset.method);
    }

    /// <summary>Each event's first sheet with every cell closed.</summary>
    private static ApiGetEarlySheets.ResultData GetSheets(Call call, ApiGetEarlySheets.SendData send)
    {
        return new()
        {
            sheets =
            [
                .. call.Tables.EventEarly.Values.Where(row => call.Tables.EventSchedule.IsActive(row.exchange_schedule_id)).Select(row => new Api.CommonResultEarlyEventSheetData
                {
                    eid = row.event_id,
                    num = 1,
                    datas =
                    [
                        .. Enumerable.Range(0, call.Tables.EventEarlyExchange.Values.Where(cell => cell.event_id == row.event_id && cell.set_no == 1).Sum(static cell => cell.box_cnt))
                            .Select(static num => new Api.CommonResultEarlyEventSheetDetailData { num = num }),
                    ],
                }),
            ],
        };
    }
}
