using Network;

namespace Server;

/// <summary>The lucky boards of early-month events and the power-ups of mid-month events.</summary>
public static class EventController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetEarlySheets.SendData, ApiGetEarlySheets.ResultData>(ApiGetEarlySheets.method, static (call, _) => new()
        {
            sheets = [.. call.Tables.EventEarly.Values.Where(row => call.Tables.EventSchedule.IsActive(row.exchange_schedule_id)).Select(row => FindSheets(call, row.event_id))],
        });
        endpoints.On<ApiEarlySheetExchange.SendData, ApiEarlySheetExchange.ResultData>(ApiEarlySheetExchange.method, OpenCells);
        endpoints.On<ApiEarlySheetReset.SendData, ApiEarlySheetReset.ResultData>(ApiEarlySheetReset.method, DealNext);
        endpoints.On<ApiMidPowerUpList.SendData, ApiMidPowerUpList.ResultData>(ApiMidPowerUpList.method, static (call, _) => new()
        {
            power_ups = [.. call.Tables.EventMidPowerUp.Values.Select(row => FindPowerUp(call, row))],
        });
        endpoints.On<ApiMidPowerUp.SendData, ApiMidPowerUp.ResultData>(ApiMidPowerUp.method, Raise);
        endpoints.On<ApiMidPowerUpReset.SendData, ApiMidPowerUpReset.ResultData>(ApiMidPowerUpReset.method, ResetPowerUps);
    }

    /// <summary>What the player's power-ups add to the chance of rare drops in an event's quests, in percent.</summary>
    public static float GetRareDrop(Call call, int event_id)
        => call.Account.power_ups.Where(held => held.event_id == event_id).Sum(held => call.Tables.EventMidPowerUpStatus.GetRareDrop(held.power_up_id, held.lv));

    /// <summary>What lies behind a cell is drawn when it is opened, from what the set still holds. Rewards wait in the present box, equal ones as one.</summary>
    private static ApiEarlySheetExchange.ResultData OpenCells(Call call, ApiEarlySheetExchange.SendData send)
    {
        var row = FindBoard(call, send.event_id);
        var sheets = FindSheets(call, row.event_id);
        var cells = (send.exchange_nums ?? []).Distinct().Select(num => Array.Find(sheets.datas!, cell => cell.num == num && cell.item == null)).ToArray();
        if (cells.Length == 0 || cells.Length != send.exchange_nums!.Length || cells.Contains(null) || row.exchange_cost < 1)
        {
            throw new Forgery("CELL");
        }
        Receipt price = call.Receipt(), receipt = call.Receipt();
        price.TakeItem(row.item1, row.exchange_cost * cells.Length);
        foreach (var cell in cells)
        {
            var rest = new EventEarlySheets(sheets, call.Tables);
            var reward = Draw.One(rest.Rewards, reward => rest.GetRewardRemainNum(reward.id), call.Random);
            (cell!.id, cell.item) = (reward.id, call.Rules.Reward((int)reward.item_type_id, reward.item_id, reward.quantity));
        }
        foreach (var same in cells.GroupBy(static cell => (cell!.item!.type, cell.item.iid)))
        {
            receipt.Send(same.Key.type, same.Key.iid, same.Sum(static cell => cell!.item!.qty), call.Tables.Event[row.event_id].name);
        }
        return new() { receive = receipt.Data, use_item = price.Item(row.item1), sheet_datas = cells! };
    }

    private static ApiEarlySheetReset.ResultData DealNext(Call call, ApiEarlySheetReset.SendData send)
    {
        var old = FindSheets(call, FindBoard(call, send.event_id).event_id);
        var state = new EventEarlySheets(old, call.Tables);
        if (!state.IsOpenAll() && !state.IsRareEnough)
        {
            throw new Forgery("SET");
        }
        call.Account.event_sheets.Remove(old);
        return new() { sheet = Deal(call, old.eid, old.num + 1) };
    }

    private static MasterEventEarly.Items FindBoard(Call call, int event_id)
        => call.Tables.EventEarly.Find(event_id) is { } row && call.Tables.EventSchedule.IsActive(row.exchange_schedule_id) ? row : throw call.Over("EVENT");

    private static Api.CommonResultEarlyEventSheetData FindSheets(Call call, int event_id)
        => call.Account.event_sheets.Find(sheets => sheets.eid == event_id) ?? Deal(call, event_id, 1);

    private static Api.CommonResultEarlyEventSheetData Deal(Call call, int event_id, int num)
    {
        var sheets = new Api.CommonResultEarlyEventSheetData { eid = event_id, num = num, datas = [] };
        var cells = new EventEarlySheets(sheets, call.Tables).Rewards.Sum(static reward => reward.box_cnt);
        sheets.datas = [.. Enumerable.Range(0, cells).Select(static num => new Api.CommonResultEarlyEventSheetDetailData { num = num })];
        call.Account.event_sheets.Add(sheets);
        return sheets;
    }

    private static ApiMidPowerUp.ResultData Raise(Call call, ApiMidPowerUp.SendData send)
    {
        var row = call.Tables.EventMidPowerUp.Find(send.power_up_id) ?? throw new Forgery("POWER_UP");
        var market = FindMarket(call, row.event_id);
        var held = FindPowerUp(call, row);
        if (held.lv >= row.max_lv)
        {
            throw new Forgery("MAX");
        }
        var price = call.Receipt();
        price.TakeItem(market.power_up_item, call.Tables.EventMidPowerUpCost.GetCost(row.event_id, CountLevels(call, row.event_id) + 1));
        held.lv++;
        if (held.lv == 1)
        {
            call.Account.power_ups.Add(held);
        }
        return new() { power_up = held, use_item = price.Item(market.power_up_item) };
    }

    /// <summary>What the levels have cost comes back, so that it can be spent otherwise.</summary>
    private static ApiMidPowerUpReset.ResultData ResetPowerUps(Call call, ApiMidPowerUpReset.SendData send)
    {
        var market = FindMarket(call, send.event_id);
        var levels = CountLevels(call, send.event_id);
        if (levels == 0)
        {
            throw new Forgery("LEVEL");
        }
        Receipt price = call.Receipt(), back = call.Receipt();
        price.TakeItem(market.power_up_item, market.reset_cost);
        back.Give((int)Id.ITEM_TYPES.ITEM, market.power_up_item, Enumerable.Range(1, levels).Sum(lv => call.Tables.EventMidPowerUpCost.GetCost(send.event_id, lv)), call.Tables.Event[send.event_id].name);
        call.Account.power_ups.RemoveAll(held => held.event_id == send.event_id);
        return new()
        {
            power_ups = [.. call.Tables.EventMidPowerUp.GetPowerUpList(send.event_id).Select(row => FindPowerUp(call, row))],
            receive = back.Data,
            reduce = price.Data,
        };
    }

    private static MasterEventMid.Items FindMarket(Call call, int event_id)
        => call.Tables.EventMid.Find(event_id) is { } row && call.Tables.Event[event_id].IsActive ? row : throw call.Over("EVENT");

    private static Api.CommonResultMidEventPowerUpData FindPowerUp(Call call, MasterEventMidPowerUp.Items row)
        => call.Account.power_ups.Find(held => held.power_up_id == row.id) ?? new() { event_id = row.event_id, power_up_id = row.id };

    private static int CountLevels(Call call, int event_id) => call.Account.power_ups.Where(held => held.event_id == event_id).Sum(static held => held.lv);
}
