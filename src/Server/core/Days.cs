namespace Server;

/// <summary>What time alone changes in an account.</summary>
public static class Days
{
    public static void Settle(Account account, Rules rules, DateTime now)
    {
        account.presents.RemoveAll(present => Rules.Time(present.time) < now);
        Rounds.Settle(account, rules);
        var today = rules.Day(now);
        if (account.day == today)
        {
            return;
        }
        var is_new_week = rules.WeekOf(today) != rules.WeekOf(account.day);
        var is_new_month = rules.MonthOf(today) != rules.MonthOf(account.day);
        account.day = today;
        bool IsOver(int reset) => (Id.RESET_TYPE)reset switch
        {
            Id.RESET_TYPE.DAY => true,
            Id.RESET_TYPE.WEEK => is_new_week,
            Id.RESET_TYPE.MONTH => is_new_month,
            _ => false,
        };

        (account.stamina_recoveries, account.hunt_shortcuts) = (0, 0);
        account.quest_plays.Clear();
        (account.pvp.used, account.pvp.defenses) = (0, 0);
        (account.gifts_bought, account.gifts_taken) = (0, 0);
        account.gachas.ForEach(static drawn => Array.ForEach(drawn.buttons ?? [], static button => button.day_count = 0));
        account.month_pay = is_new_month ? 0 : account.month_pay;
        account.purchases.RemoveAll(purchase => rules.Tables.Shop.Find(purchase.shop_id) is { } row && IsOver(row.reset_type));
        account.paid_purchases.RemoveAll(purchase => rules.Tables.PayShop.Find(purchase.shop_id) is { } row && IsOver(row.reset_type));
        account.shop_reloads.RemoveAll(reload => rules.Tables.ShopTab.Find(reload.tab_id) is { } tab && IsOver(tab.reset_type));
        account.missions.RemoveAll(mission => rules.Tables.Mission.Find(mission.mission_id) is { } row && (Id.MISSION_TYPE)rules.Tables.MissionTab[row.tab].type switch
        {
            // those of a festival's last day can be collected as long as all others of it
            Id.MISSION_TYPE.DAILY => rules.Tables.MissionSchedule.Find(rules.Tables.MissionTab[row.tab].schedule) is not { } festival
                || rules.Tables.EventSchedule.IsActive(festival.schedule_id),
            Id.MISSION_TYPE.WEEKLY => is_new_week,
            _ => false,
        });
        Shrine.Renew(account, rules, now);
    }
}
