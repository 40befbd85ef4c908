using Network;

namespace Server;

/// <summary>Parties that clients send: only the player's own cards and seals, each in one place that exists.</summary>
public static class Slots
{
    private const int SUBS = 4;

    public static Api.CommonTeamSlotData[] Check(Account account, Api.CommonTeamSlotData[]? slots, int count)
    {
        slots ??= [];
        var is_fit = slots.All(slot => slot != null && slot.slot >= 0 && slot.slot < count)
            && slots.Select(static slot => slot.slot).Distinct().Count() == slots.Length
            && AreOwned(account, [.. slots.Select(static slot => (slot.card_uid, slot.subs))]);
        return is_fit ? slots : throw new Refusal("TEAM");
    }

    public static bool AreOwned(Account account, (long Card, Api.CommonTeamSubData[]? Subs)[] slots)
    {
        var used = new HashSet<(Api.TeamSubType, long)>();
        return slots.All(slot => account.cards.Exists(card => card.uid == slot.Card) && used.Add((Api.TeamSubType.CARD, slot.Card))
            && (slot.Subs ?? []).All(sub => sub != null && sub.slot is >= 0 and < SUBS && used.Add((sub.type, sub.uid)) && sub.type switch
            {
                Api.TeamSubType.CARD => account.cards.Exists(card => card.uid == sub.uid),
                Api.TeamSubType.SEAL => account.seals.Exists(seal => seal.uid == sub.uid),
                _ => false,
            })
            && (slot.Subs ?? []).Select(static sub => sub.slot).Distinct().Count() == (slot.Subs ?? []).Length);
    }
}
