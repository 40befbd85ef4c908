using Network;

namespace Server;

/// <summary>What money buys: who may have which offer, and what a receipt is good for.</summary>
public static class PaidShop
{
    public static Api.CommonResultShopData[] Offers(Call call) =>
    [
        .. call.Tables.PayShop.Values.Where(row => ShopLines.IsOffered(call, row.schedule_id, row.limit_id)).Select(row => new Api.CommonResultShopData
        {
            id = row.id,
            buy = Bought(call, row),
            next = row.count_limit > 0 && Bought(call, row) >= row.count_limit ? ShopLines.Next(call, row.reset_type) : null,
            finish_at = row.schedule_id > 0 ? Rules.Text(call.Tables.EventSchedule[row.schedule_id].Finish) : null,
        }),
    ];

    /// <summary>The player may buy it now: it is on sale, within its own limit, that of the month for their age, and that of what they hold.</summary>
    /// <param name="call">Of the player.</param>
    /// <param name="row">The offer.</param>
    /// <param name="under_way">Paid for, but not theirs yet.</param>
    public static bool IsFor(Call call, MasterPayShop.Items row, params Sale[] under_way)
    {
        var (account, age) = (call.Account, AgeOf(call.Account, call.Now));
        return age > 0 && ShopLines.IsOffered(call, row.schedule_id, row.limit_id)
            && (row.count_limit < 1 || Bought(call, row) + under_way.Count(sale => sale.product == row.id) < row.count_limit)
            && call.Tables.PayLimit.CheckPay(age, account.month_pay + under_way.Sum(static sale => sale.price) + row.price)
            && (account.pay_currency <= call.Rules[Id.CONSTANTS.CURRENCY_DISP_MAX] || !Contents(call, row.id).Any(static item => IsGems(item.item_type_id)));
    }

    /// <summary>0 while nobody has told it.</summary>
    public static int AgeOf(Account account, DateTime now)
    {
        if (account.birthday is not { } birthday)
        {
            return 0;
        }
        var today = DateOnly.FromDateTime(now);
        var age = today.Year - birthday.Year;
        return Math.Max(1, birthday.AddYears(age) > today ? age - 1 : age);     // 0 would ask again
    }

    private static void CountPurchase(Account account, int product)
    {
        var purchase = account.paid_purchases.Find(purchase => purchase.shop_id == product);
        if (purchase == null)
        {
            account.paid_purchases.Add(purchase = new() { shop_id = product });
        }
        purchase.count++;
    }

    /// <summary>Gives what was paid for, once; whoever asks again is told the same. Nothing that a receipt stands for is refused any more.</summary>
    public static ApiBuyPayItem.ResultData Credit(Call call, ApiBuyPayItem.SendData send)
    {
        var (account, goods) = (call.Account, call.Receipt());
        if (call.Till.Find(send.receipt) is not { } sale || sale.player != account.uid)
        {
            throw call.Refuse("RECEIPT", Id.SYSTEM_TEXT.SERVER_RECEIPT);
        }
        if (!sale.is_credited)
        {
            sale.is_credited = true;
            var is_this_month = call.Rules.MonthOf(sale.day) == call.Rules.MonthOf(call.Today);
            if (is_this_month)
            {
                account.month_pay += sale.price;
            }
            if (is_this_month || call.Tables.PayShop.Find(sale.product)?.reset_type != (int)Id.RESET_TYPE.MONTH)
            {
                CountPurchase(account, sale.product);
            }
            foreach (var item in Contents(call, sale.product))
            {
                Give(goods, item);
            }
            Passes.Deliver(call, goods);
        }
        var receive = goods.Data;
        receive.currency ??= goods.Currency;
        receive.subscriptions = [.. account.subscriptions];
        return new() { receive = receive, month_pay = account.month_pay };
    }

    private static void Give(Receipt goods, MasterPayShopItem.Items item)
    {
        switch ((Id.ITEM_TYPES)item.item_type_id)
        {
            case var _ when item.is_present > 0:
                goods.Send(item.item_type_id, item.item_id, item.quantity, item.present_text, item.present_limit);
                break;
            case Id.ITEM_TYPES.PAY_CURRENCY:
                goods.AddGems(item.quantity, 0);        // however many there are: what is paid for never waits in a box
                break;
            case Id.ITEM_TYPES.FREE_CURRENCY:
                goods.AddGems(0, item.quantity);
                break;
            default:
                goods.Give(item.item_type_id, item.item_id, item.quantity, item.present_text);
                break;
        }
    }

    private static bool IsGems(int type) => (Id.ITEM_TYPES)type is Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY;

    private static IEnumerable<MasterPayShopItem.Items> Contents(Call call, int product) => call.Tables.PayShopItem.Values.Where(item => item.pay_shop_id == product);

    private static int Bought(Call call, MasterPayShop.Items row) => call.Account.paid_purchases.Find(purchase => purchase.shop_id == row.id)?.count ?? 0;
}
