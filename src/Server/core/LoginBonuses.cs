using Network;

namespace Server;

/// <summary>One day further in every running login bonus; the rewards go to the present box.</summary>
public static class LoginBonuses
{
    private const int AWAY_DAYS = 14;       // after which a player counts as returning

    public static void Give(Call call, out ApiLogin.ResultLoginBonusData[] shown)
    {
        var (account, rules, today) = (call.Account, call.Rules, call.Today);
        var results = new List<ApiLogin.ResultLoginBonusData>();
        var is_first_today = account.login_rounds.TrueForAll(round => round.last != today);
        // nobody was away by a clock that had been set far back; one that had been a few days ahead hides no absence
        var last_login = rules.Day(account.last_login);
        var last_day = account.days_ahead.Where(day => last_login.AddDays(AWAY_DAYS) <= day && day < today).Append(last_login).Max();
        foreach (var bonus in rules.Tables.LoginBonus.Values.Where(row => rules.Tables.EventSchedule.IsActive(row.schedule_id)).OrderBy(static row => row.sort_id))
        {
            var type = (Id.LOGIN_BONUS_TYPE)bonus.type;
            var days = rules.Tables.LoginBonusDays.Values.Where(row => row.login_bonus_id == bonus.id).ToDictionary(static row => row.day);
            var round = account.login_rounds.Find(round => round.id == bonus.id);
            if (type == Id.LOGIN_BONUS_TYPE.RETURN && is_first_today && last_day.AddDays(AWAY_DAYS) <= today)
            {
                account.login_rounds.Remove(round!);
                account.login_rounds.Add(round = new() { id = bonus.id });
            }
            if (round == null)
            {
                if (type == Id.LOGIN_BONUS_TYPE.RETURN)
                {
                    continue;
                }
                account.login_rounds.Add(round = new() { id = bonus.id });
            }
            var is_next = round.last != today;
            if (is_next && round.day >= days.Count && type != Id.LOGIN_BONUS_TYPE.DAILY)
            {
                continue;       // all days were given
            }
            if (is_next)
            {
                (round.day, round.last) = (round.day + 1, today);
                var row = days[(round.day - 1) % days.Count + 1];       // the daily one begins again, but keeps counting
                var receipt = call.Receipt();
                foreach (var (kind, id, quantity) in new[] { (row.item1_type_id, row.item1_id, row.item1_quantity), (row.item2_type_id, row.item2_id, row.item2_quantity) })
                {
                    if (kind > 0 && quantity > 0)
                    {
                        receipt.Send(kind, id, quantity, row.present_text);
                    }
                }
            }
            results.Add(new() { login_bonus_id = bonus.id, day = round.day, is_disp = is_next });
        }
        if (is_first_today)
        {
            call.Missions.Count(MissionCondition.LOGIN_DAYS);
        }
        shown = [.. results];
    }
}
