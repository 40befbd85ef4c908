using Network;

namespace Server;

/// <summary>Players as others see them.</summary>
public static class Profiles
{
    public const int SUPPORTS = 3;

    /// <summary>Each slot lends a card of its own time of day.</summary>
    public static bool IsFor(int slot, Api.CommonCardResultData card, Rules rules) => (int)rules.Tables.Card[card.card_id].time == slot + 1;

    /// <summary>No two players' lent supports share a number.</summary>
    public static long SupportUid(Account owner, int slot) => owner.uid * 10 + slot;

    /// <summary>The card that another player lends under this number, null for none.</summary>
    public static Api.CommonCardResultData? Lent(Call call, long uid)
        => uid / 10 != call.Account.uid && call.Player(uid / 10) is { } owner ? Array.Find(Supports(owner), support => support.uid == uid)?.card : null;

    public static T Fill<T>(Call call, Account player, T profile, bool with_supports = true)
        where T : Api.CommonOtherUserResultData
    {
        profile.id = player.uid;
        profile.inquiry_id = player.public_id;
        profile.name = player.name;
        // neighbours look in every day, each at an hour of their own
        profile.login_at = Rules.Text(player.is_neighbour ? call.Now.AddMinutes(-(player.uid * 37 % 1440)) : player.last_login);
        profile.lv = player.level;
        profile.text = player.text;
        profile.card = player.home_card;
        (profile.title_id1, profile.title_id2, profile.title_id3) = (player.title_ids[0], player.title_ids[1], player.title_ids[2]);
        profile.total_power = player.total_power;
        profile.follow_count = player.follows.Count;
        profile.follow_max = call.Tables.ExpPlayer[player.level].follow_max;
        profile.follow = player.is_neighbour ? player.uid % 2 == 0 && call.Account.follows.Contains(player.uid) : player.follows.Contains(call.Account.uid);      // every other neighbour returns the favour
        profile.club = player.club_id == 0 ? "" : Club.Find(call.Store, player.club_id)?.info.name ?? "";
        profile.supports = with_supports ? Supports(player) : [];
        return profile;
    }

    public static Api.CommonOtherUserResultData Of(Call call, Account player) => Fill(call, player, new Api.CommonOtherUserResultData());

    public static Api.CommonOtherUserResultData[] Of(Call call, IEnumerable<long> players)
        => [.. players.Select(call.Player).OfType<Account>().Select(player => Of(call, player))];

    public static Api.CommonResultSupportData[] Supports(Account player)
        => [.. player.supports.Select(slot => Slot(player, SupportUid(player, slot.slot), slot.slot, slot.card_uid, slot.subs)).Where(static support => support.card != null)];

    /// <summary>The party that others meet: the one saved for it, else the team that the player plays with, else the first that has anybody in it.</summary>
    public static Api.CommonResultSupportData[] Team(Account player, bool is_defense)
    {
        var slots = player.pvp_teams.Find(team => team.is_defense == is_defense)?.slots is { Length: > 0 } saved
            ? saved
            : player.teams.Where(static team => team.slots is { Length: > 0 }).OrderBy(team => team.uid != player.last_team).FirstOrDefault()?.slots ?? [];
        return [.. slots.Select(slot => Slot(player, slot.card_uid, slot.slot, slot.card_uid, slot.subs))];
    }

    /// <summary>Parties are kept as they fought. The game cannot show one in which somebody is that its tables have let go of since.</summary>
    public static bool IsKnown(Call call, Api.CommonCardResultData? card, Api.CommonResultSupportSubData[]? subs)
        => (card == null || call.Tables.Card.ContainsKey(card.card_id))
            && (subs ?? []).All(sub => IsKnown(call, sub.card, null) && (sub.seal == null || call.Tables.Seal.ContainsKey(sub.seal.seal_id)));

    /// <summary>A card with what sits in its sub slots, as others need it to fight with or against it.</summary>
    public static Api.CommonResultSupportData Slot(Account player, long uid, int slot, long card_uid, Api.CommonTeamSubData[]? subs) => new()
    {
        uid = uid,
        slot = slot,
        card = player.cards.Find(card => card.uid == card_uid),
        subs = [.. (subs ?? []).Select(sub => new Api.CommonResultSupportSubData
        {
            type = sub.type,
            slot = sub.slot,
            card = sub.type == Api.TeamSubType.CARD ? player.cards.Find(card => card.uid == sub.uid) : null,
            seal = sub.type == Api.TeamSubType.SEAL ? player.seals.Find(seal => seal.uid == sub.uid) : null,
        })],
    };
}
