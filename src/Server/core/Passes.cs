namespace Server;

/// <summary>
/// What a pass brings each day waits in the present box, for days on which nobody looked too: they are paid for. A pass counts down the days that
/// it hasn't delivered yet.
/// </summary>
public static class Passes
{
    public static void Deliver(Call call, Receipt receipt)
    {
        foreach (var held in call.Account.subscriptions)
        {
            var row = call.Tables.Subscription[held.subscription_id];
            var to_come = Math.Max(0, (Rules.Time(held.finish_at) - call.Rules.StartOf(call.Today)).Days - 1);
            for (; held.day > to_come; held.day--)
            {
                if (row.type == (int)Id.SUBSCRIPTION_TYPE.ADD_ITEM)
                {
                    receipt.Send(row.param_1, row.param_2, row.quantity, row.present_text, row.present_limit);
                }
            }
        }
    }
}
