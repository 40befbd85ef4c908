using Network;

namespace Server;

/// <summary>Stamina comes back point by point up to the level's maximum; more than that is kept but does not grow.</summary>
public static class Stamina
{
    public static int Max(Account account, Rules rules) => rules.Tables.ExpPlayer[account.level].stamina;

    public static Api.CommonStaminaResultData Now(Account account, Rules rules, DateTime now, int add = 0)
    {
        var minutes = rules[Id.CONSTANTS.STAMINA_RECOVER_MINUTE];
        var max = Max(account, rules);
        if (account.stamina < max)
        {
            var points = Math.Min(max - account.stamina, (int)Math.Max(0, (now - account.stamina_at).TotalMinutes / minutes));
            account.stamina += points;
            account.stamina_at = account.stamina_at.AddMinutes(points * minutes);
        }
        if (account.stamina >= max)
        {
            account.stamina_at = now;
        }
        return new()
        {
            stamina = account.stamina,
            recover = Rules.Text(account.stamina_at.AddMinutes(minutes)),
            recover_count = account.stamina_recoveries,
            add = add,
        };
    }

    public static void Spend(Call call, int points)
    {
        if (Now(call.Account, call.Rules, call.Now).stamina < points)
        {
            throw call.Early("STAMINA");
        }
        call.Account.stamina -= points;
    }

    public static Api.CommonStaminaResultData Add(Account account, Rules rules, DateTime now, int add)
    {
        Now(account, rules, now);
        account.stamina = Math.Min(account.stamina + add, rules[Id.CONSTANTS.MAX_STAMINA_OVERFLOW]);
        return Now(account, rules, now, add);
    }
}
