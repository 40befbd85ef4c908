using Network;

namespace Server;

/// <summary>The shops for the game's own currencies, and the list of what money buys.</summary>
public static class ShopController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetShopList.SendData, ApiGetShopList.ResultData>(ApiGetShopList.method, static (call, _) => new()
        {
            shop_tab = [.. call.Tables.ShopTab.Values.Where(static tab => tab.IsActive).OrderBy(static tab => tab.sort_id).Select(tab => Tab(call, tab))],
        });
        endpoints.On<ApiShopReload.SendData, ApiShopReload.ResultData>(ApiShopReload.method, Reload);
        endpoints.On<ApiBuyItem.SendData, ApiBuyItem.ResultData>(ApiBuyItem.method, static (call, send) =>
        {
            Receipt goods = call.Receipt(), price = call.Receipt();
            Buy(call, send.shop_id, send.count, goods, price);
            return new() { receive = goods.Data, reduce = price.Data };
        });
        endpoints.On<ApiBuyItemMulti.SendData, ApiBuyItemMulti.ResultData>(ApiBuyItemMulti.method, static (call, send) =>
        {
            Receipt goods = call.Receipt(), price = call.Receipt();
            Array.ForEach(send.buy_datas ?? [], line => Buy(call, line?.shop_id ?? 0, line?.count ?? 0, goods, price));
            return new() { receive = goods.Data, reduce = price.Data };
        });
        endpoints.On<ApiGetPayShopList.SendData, ApiGetPayShopList.ResultData>(ApiGetPayShopList.method, static (call, _) => new() { pay_shops = PaidShop.Offers(call), shop_mnt = call.Till.Closed });
        endpoints.On<ApiCheckPayShop.SendData, ApiCheckPayShop.ResultData>(ApiCheckPayShop.method,
            static (call, send) => new() { success = call.Tables.PayShop.Find(send.pay_shop_id) is { } row && PaidShop.IsFor(call, row), shop_mnt = call.Till.Closed });
        endpoints.On<ApiBuyPayItem.SendData, ApiBuyPayItem.ResultData>(ApiBuyPayItem.method, PaidShop.Credit);
    }

    private static Api.CommonResultShopTabData Tab(Call call, MasterShopTab.Items tab)
    {
        var reloads = Reloads(call, tab.id);
        return new()
        {
            id = tab.id,
            reload = reloads,
            cost = call.Tables.ShopReloadCost.Get(tab.id, reloads)?.id ?? 0,
            next = ShopLines.Next(call, tab.reset_type),
            shop =
            [
                .. Lines(call, tab).Select(row =>
                {
                    var bought = call.Account.purchases.Find(purchase => purchase.shop_id == row.id)?.count ?? 0;
                    return new Api.CommonResultShopData { id = row.id, buy = bought, next = row.count_limit > 0 && bought >= row.count_limit ? ShopLines.Next(call, row.reset_type) : null };
                }),
            ],
        };
    }

    // Lines of a group take turns: the tab's reset shuffles them, and each reload brings the next.
    private static IEnumerable<MasterShop.Items> Lines(Call call, MasterShopTab.Items tab)
    {
        var period = (Id.RESET_TYPE)tab.reset_type switch
        {
            Id.RESET_TYPE.DAY => call.Today,
            Id.RESET_TYPE.WEEK => call.Rules.WeekOf(call.Today),
            Id.RESET_TYPE.MONTH => call.Rules.MonthOf(call.Today),
            _ => default,
        };
        var rows = call.Tables.Shop.Values.Where(row => row.tab_id == tab.id && (ShopLines.IsOffered(call, row.schedule_id, row.limit_id) || IsShownShut(call, row))).ToList();
        var random = new Random(unchecked((int)call.Account.uid * 7919 + period.DayNumber * 31 + tab.id));
        var turn = Reloads(call, tab.id);
        var drawn = rows.Where(static row => row.random_group > 0).GroupBy(static row => row.random_group).Select(group =>
        {
            MasterShop.Items[] all = [.. group];
            random.Shuffle(all);
            return all[turn % all.Length];
        }).ToHashSet();
        return rows.Where(row => row.random_group < 1 || drawn.Contains(row)).OrderBy(static row => row.sort_id).ThenBy(static row => row.id);
    }

    /// <summary>Only the player's level is missing, and the game can tell so: of a ware that is counted it knows just the count.</summary>
    private static bool IsShownShut(Call call, MasterShop.Items row) => row is { count_limit: < 1, reset_type: > 0 } && call.Tables.EventSchedule.IsActive(row.schedule_id);

    private static int Reloads(Call call, int tab) => call.Account.shop_reloads.Find(reload => reload.tab_id == tab)?.count ?? 0;

    private static ApiShopReload.ResultData Reload(Call call, ApiShopReload.SendData send)
    {
        var reloads = Reloads(call, send.shop_tab_id);
        if (call.Tables.ShopTab.Find(send.shop_tab_id) is not { IsActive: true } tab
            || reloads >= tab.reload_max || call.Tables.ShopReloadCost.Get(tab.id, reloads) is not { } price)
        {
            throw new Forgery("RELOAD");
        }
        var receipt = call.Receipt();
        receipt.Pay(price.currency_type, price.cost);
        call.Account.shop_reloads.RemoveAll(reload => reload.tab_id == tab.id);
        call.Account.shop_reloads.Add(new() { tab_id = tab.id, count = reloads + 1 });
        return new() { shop_tab = Tab(call, tab), cost = receipt.Data };
    }

    private static void Buy(Call call, int shop_id, int count, Receipt goods, Receipt price)
    {
        if (call.Tables.Shop.Find(shop_id) is not { } row || call.Tables.ShopTab.Find(row.tab_id) is not { IsActive: true } tab
            || !ShopLines.IsOffered(call, row.schedule_id, row.limit_id) || !Lines(call, tab).Contains(row))
        {
            throw call.Refuse("SHOP", Id.SYSTEM_TEXT.SERVER_SHOP_ENDED);
        }
        var purchase = call.Account.purchases.Find(purchase => purchase.shop_id == shop_id) ?? new() { shop_id = shop_id };
        if (count < 1 || count > call.Rules[Id.CONSTANTS.ITEM_DISP_MAX] || (row.count_limit > 0 && purchase.count + count > row.count_limit))
        {
            throw new Forgery("LIMIT");
        }
        price.Pay(row.currency_type, (long)row.price * count);
        if ((Id.ITEM_TYPES)row.item_type_id == Id.ITEM_TYPES.RANDOM_ITEM)
        {
            for (var i = 0; i < row.quantity * count; i++)
            {
                var surprise = call.Rules.DrawItem(row.item_id);
                goods.Send(surprise.item_type_id, surprise.item_id, surprise.quantity, row.name);       // the game tells what goes to the presents
            }
        }
        else
        {
            goods.Give(row.item_type_id, row.item_id, row.quantity * count, row.name);
        }
        purchase.count += count;
        call.Missions.Count(MissionCondition.BUY, count);
        call.Account.purchases.Remove(purchase);
        call.Account.purchases.Add(purchase);
    }
}
