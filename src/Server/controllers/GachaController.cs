using Network;

namespace Server;

public static class GachaController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetGachaList.SendData, ApiGetGachaList.ResultData>(ApiGetGachaList.method, static (call, _) => new() { gachas = List(call) });
        endpoints.On<ApiGachaPointCheck.SendData, ApiGachaPointCheck.ResultData>(ApiGachaPointCheck.method, static (_, _) => new() { gacha_ids = [] });        // nobody has points before the first draw
        endpoints.Later(ApiGachaLottery.method, ApiGachaPointExchange.method);
    }

    public static ApiGetGachaList.GachaResultData[] List(Call call) =>
    [
        .. call.Tables.Gacha.Values.Where(row => call.Tables.EventSchedule.IsActive(row.schedule_id))
            .Select(row => call.Account.gachas.Find(drawn => drawn.gacha_id == row.id) ?? new() { gacha_id = row.id, step = 1, buttons = [] }),
    ];
}
