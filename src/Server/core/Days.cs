namespace Server;

/// <summary>What time alone changes in an account.</summary>
public static class Days
{
    public static void Settle(Account account, Rules rules, DateTime now)
    {
        if (now < account.seen)
        {
            TurnBack(account, now - account.seen);
            Move(account.lapsed_presents, account.presents, present => Rules.Time(present.time) >= now);     // it was only the clock that said so
        }
        account.seen = now;
        Move(account.presents, account.lapsed_presents, present => Rules.Time(present.time) < now);
        account.lapsed_presents.RemoveRange(0, Math.Max(0, account.lapsed_presents.Count - rules[Id.CONSTANTS.PRESENT_HISTORY_COUNT]));
        Rounds.Settle(account, rules);
        var today = rules.Day(now);
        if (account.day == today)
        {
            return;
        }
        var was_lived = account.days_ahead.Remove(today);
        if (was_lived || today < account.day)
        {
            Redate(account, rules, today, was_lived);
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

    /// <summary>
    /// The server's clock was set back, by hand or by a journey westward: whatever counts from a noted time goes on as if it had been noted by the new
    /// clock. Ends of presents and passes stay, so that nobody loses a day of them.
    /// </summary>
    private static void TurnBack(Account account, TimeSpan by)
    {
        account.last_login = Move(account.last_login);
        account.stamina_at = Move(account.stamina_at);
        account.pvp.last = Move(account.pvp.last);
        account.club_left_at = Move(account.club_left_at);
        account.supports.ForEach(slot => slot.receive_at = MoveText(slot.receive_at));
        if (account.hunt?.course is { } course)
        {
            course.finish_at = MoveText(course.finish_at);
            Array.ForEach(course.card_results ?? [], step => step.finish_at = MoveText(step.finish_at));
        }

        DateTime Move(DateTime time) => time.Ticks + by.Ticks <= 0 ? default : time + by;     // never, or before a clock that was thousands of years ahead

        string MoveText(string? time) => Rules.Text(Move(Rules.Time(time)));
    }

    public static void Move<T>(List<T> from, List<T> to, Predicate<T> which)
    {
        to.AddRange(from.FindAll(which));
        from.RemoveAll(which);
    }

    /// <summary>The day that the player lives in goes by another date now, and is not a new one: what was done on it stays done.</summary>
    private static void Redate(Account account, Rules rules, DateOnly today, bool was_lived)
    {
        var day = account.day;
        account.day = today;
        if (day > today)
        {
            account.days_ahead.Add(day);
        }
        account.created = rules.Day(account.created) == day ? rules.StartOf(today) : account.created;
        account.login_rounds.FindAll(round => was_lived || round.last > today).ForEach(round => round.last = today);
        account.shrine_visit = account.shrine_visit == day ? today : account.shrine_visit;
        account.shrine.next_reset = Rules.Text(rules.StartOf(today.AddDays(1)));
        account.towers.FindAll(tower => Rules.Time(tower.time) >= rules.StartOf(day)).ForEach(tower => tower.time = Rules.Text(rules.StartOf(today)));
    }
}
