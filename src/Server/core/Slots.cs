using Network;

namespace Server;

/// <summary>Parties that clients send: only the player's own cards and seals, each in one place that exists and is open.</summary>
public static class Slots
{
    public static Api.CommonTeamSlotData[] Check(Call call, Api.CommonTeamSlotData[]? slots, int count)
    {
        slots ??= [];
        var is_fit = slots.All(slot => slot != null && slot.slot >= 0 && slot.slot < count)
            && slots.Select(static slot => slot.slot).Distinct().Count() == slots.Length
            && AreOwned(call, [.. slots.Select(static slot => (slot.card_uid, slot.subs))]);
        return is_fit ? slots : throw new Forgery("TEAM");
    }

    public static bool AreOwned(Call call, (long Card, Api.CommonTeamSubData[]? Subs)[] slots)
    {
        var account = call.Account;
        var used = new HashSet<(Api.TeamSubType, long)>();
        return slots.All(slot => account.cards.Find(card => card.uid == slot.Card) is { } main && used.Add((Api.TeamSubType.CARD, slot.Card))
            && (slot.Subs ?? []).All(sub => sub != null && sub.slot >= 0 && sub.slot < call.Tables.TrustLv[main.trust].subslot && used.Add((sub.type, sub.uid)) && sub.type switch
            {
                Api.TeamSubType.CARD => account.cards.Exists(card => card.uid == sub.uid),
                Api.TeamSubType.SEAL => account.seals.Exists(seal => seal.uid == sub.uid),
                _ => false,
            })
            && (slot.Subs ?? []).Select(static sub => sub.slot).Distinct().Count() == (slot.Subs ?? []).Length);
    }

    /// <summary>Old enough for the tower, and of a time that the floor's rule names.</summary>
    public static bool Admits(Call call, int quest, Api.CommonCardResultData card)
        => card.lv >= call.Rules[Id.CONSTANTS.TOWER_LV_LIMIT]
            && call.Tables.TowerRules.Admits(quest, call.Tables.Card[card.card_id].time);

    /// <summary>Cards and seals that the player no longer has leave their places; the others stay.</summary>
    public static void Mend(Account account)
    {
        var (cards, seals) = (account.cards.Select(static card => card.uid).ToHashSet(), account.seals.Select(static seal => seal.uid).ToHashSet());
        account.teams.ForEach(team => team.slots = Rest(team.slots));
        account.pvp_teams.ForEach(team => team.slots = Rest(team.slots));
        account.supports = [.. Rest([.. account.supports])];
        foreach (var team in account.tower_teams)
        {
            team.slots = [.. (team.slots ?? []).Where(slot => cards.Contains(slot.card_uid))];
            Array.ForEach(team.slots, slot => slot.subs = Subs(slot.subs));
        }

        T[] Rest<T>(T[]? slots)
            where T : Api.CommonTeamSlotData
        {
            slots = [.. (slots ?? []).Where(slot => cards.Contains(slot.card_uid))];
            Array.ForEach(slots, slot => slot.subs = Subs(slot.subs));
            return slots;
        }

        Api.CommonTeamSubData[]? Subs(Api.CommonTeamSubData[]? subs)
            => subs == null ? null : Array.FindAll(subs, sub => (sub.type == Api.TeamSubType.CARD ? cards : seals).Contains(sub.uid));
    }

    /// <summary>The seals that sit in any party, or are lent.</summary>
    public static HashSet<long> Seals(Account account) =>
    [
        .. account.teams.SelectMany(static team => team.slots ?? []).Concat(account.supports).Concat(account.pvp_teams.SelectMany(static team => team.slots ?? [])).Select(static slot => slot.subs)
            .Concat(account.tower_teams.SelectMany(static team => team.slots ?? []).Select(static slot => slot.subs))
            .SelectMany(static subs => subs ?? []).Where(static sub => sub.type == Api.TeamSubType.SEAL).Select(static sub => sub.uid),
    ];
}
