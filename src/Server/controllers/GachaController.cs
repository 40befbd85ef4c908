using Network;

namespace Server;

public static class GachaController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetGachaList.SendData, ApiGetGachaList.ResultData>(ApiGetGachaList.method, static (call, _) => new() { gachas = List(call) });
        endpoints.On<ApiGachaLottery.SendData, ApiGachaLottery.ResultData>(ApiGachaLottery.method, Draw);
        endpoints.On<ApiGachaPointExchange.SendData, ApiGachaPointExchange.ResultData>(ApiGachaPointExchange.method, Exchange);
        endpoints.On<ApiGachaPointCheck.SendData, ApiGachaPointCheck.ResultData>(ApiGachaPointCheck.method, static (call, _) =>
        {
            Receipt goods = call.Receipt(), price = call.Receipt();
            return new() { gacha_ids = Settle(call, goods, price), receive = goods.Data, reduce = price.Data };
        });
    }

    public static ApiGetGachaList.GachaResultData[] List(Call call) =>
    [
        .. call.Tables.Gacha.Values.Where(row => call.Tables.EventSchedule.IsActive(row.schedule_id)).Select(row => Drawn(call, row.id)),
    ];

    private static ApiGetGachaList.GachaResultData Drawn(Call call, int gacha)
        => call.Account.gachas.Find(drawn => drawn.gacha_id == gacha) ?? new() { gacha_id = gacha, step = 1, buttons = [] };

    private static MasterGacha.Items Offered(Call call, int id)
        => call.Tables.Gacha.Find(id) is { } row && call.Tables.EventSchedule.IsActive(row.schedule_id) ? row : throw call.Over("GACHA");

    private static ApiGachaLottery.ResultData Draw(Call call, ApiGachaLottery.SendData send)
    {
        var (gacha, option) = (Offered(call, send.gacha_id), send.currency_num - 1);
        var drawn = Drawn(call, gacha.id);
        if (call.Tables.GachaBtn.Find(send.button_id) is not { } button || !gacha.Buttons.Contains(button.id) || option is not (0 or 1) || button.CurType(option) < 0
            || (gacha.type == Id.GACHA_TYPE.STEPUP && gacha.Buttons[drawn.step - 1] != button.id))
        {
            throw new Forgery("BUTTON");
        }
        var used = Array.Find(drawn.buttons!, used => used.button_id == button.id) ?? new() { button_id = button.id };
        if ((button.limit > 0 && used.count >= button.limit) || (button.day_limit > 0 && used.day_count >= button.day_limit))
        {
            throw new Forgery("LIMIT");
        }

        Receipt goods = call.Receipt(), price = call.Receipt();
        Settle(call, goods, price);     // what ended must not pay for cards of the next one
        price.Pay((int)button.CurType(option), button.Num(option));
        var cards = gacha.type == Id.GACHA_TYPE.TUTORIAL_GACHA ? Starter.Draw(call, gacha, button, goods) : Lottery.Give(call, gacha, button, goods);
        if (gacha.pt_item > 0)
        {
            goods.Give((int)Id.ITEM_TYPES.ITEM, gacha.pt_item, gacha.pt * cards.Length, gacha.name);
            if (gacha.pt_item != gacha.pt_item_id)
            {
                call.Account.gacha_ends[gacha.id] = call.Tables.EventSchedule[gacha.schedule_id].Finish;
            }
        }

        (used.count, used.day_count) = (used.count + 1, used.day_count + 1);
        drawn.buttons = [.. drawn.buttons!.Where(other => other != used), used];
        drawn.step = gacha.type == Id.GACHA_TYPE.STEPUP ? drawn.step % gacha.Buttons.Length + 1 : 1;
        call.Account.gachas.Remove(drawn);
        call.Account.gachas.Add(drawn);
        call.Missions.Count(MissionCondition.DRAW_CARD, cards.Length);
        var received = goods.Data;
        return new() { card_ids = cards, receive = received, reduce = price.Data, bonus = received.add_present };
    }

    private static ApiGachaPointExchange.ResultData Exchange(Call call, ApiGachaPointExchange.SendData send)
    {
        var row = call.Tables.GachaExchange.Find(send.exchange_id) ?? throw new Forgery("EXCHANGE");
        var gacha = Offered(call, row.gacha);
        Receipt goods = call.Receipt(), price = call.Receipt();
        Settle(call, goods, price);
        price.TakeItem(gacha.pt_item, gacha.pt_need);
        goods.Give((int)Id.ITEM_TYPES.CARD, row.card, 1, gacha.name);
        return new() { receive = goods.Data, reduce = price.Data };
    }

    /// <summary>What is left of the points of ended lotteries goes to the present box as something that lasts.</summary>
    private static int[] Settle(Call call, Receipt goods, Receipt price)
    {
        var ends = call.Account.gacha_ends;
        var settled = new List<int>();
        foreach (var id in ends.Keys.Where(id => ends[id] <= call.Now).ToList())
        {
            ends.Remove(id);
            if (call.Tables.Gacha.Find(id) is { } gacha && call.Account.items.Find(item => item.item_id == gacha.pt_item) is { quantity: > 0 and var left })
            {
                price.TakeItem(gacha.pt_item, left);
                goods.Send((int)gacha.pt_item_type_id, gacha.pt_item_id, left, gacha.name);
                settled.Add(id);
            }
        }
        return [.. settled];
    }
}
