namespace Server;

/// <summary>What the lines of all shops have in common.</summary>
public static class ShopLines
{
    /// <summary>It is on sale now, for somebody of the player's level.</summary>
    public static bool IsOffered(Call call, int schedule, int limit)
        => call.Tables.EventSchedule.IsActive(schedule) && (limit < 1 || (call.Tables.EventLimit.Find(limit) is { } row
            && call.Account.level >= row.lv_min && (row.lv_max < 1 || call.Account.level <= row.lv_max)));

    /// <summary>When what was bought is counted anew; null where that never happens.</summary>
    public static string? Next(Call call, int reset) => (Id.RESET_TYPE)reset switch
    {
        Id.RESET_TYPE.DAY => Rules.Text(call.Rules.StartOf(call.Today.AddDays(1))),
        Id.RESET_TYPE.WEEK => Rules.Text(call.Rules.StartOf(call.Rules.WeekOf(call.Today).AddDays(7))),
        Id.RESET_TYPE.MONTH => Rules.Text(call.Rules.StartOf(call.Rules.MonthOf(call.Today).AddMonths(1))),
        _ => null,
    };
}
