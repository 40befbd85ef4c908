using Network;

namespace Server;

/// <summary>The parties that have cleared a tower's floor, for others to learn from: players first, then neighbours who are up to it.</summary>
public static class TowerWinners
{
    private const string KIND = "floor";

    public static ApiTowerClearTeams.TowerClearTeamResultData[] Of(Call call, int quest)
    {
        var foes = call.Tables.QuestEnemy.GetEnemyList(quest);
        var level = foes.Count == 0 ? int.MaxValue : foes.Max(static foe => foe.lv);
        var neighbours = call.Players.All().Where(player => player.is_neighbour && player.level > level).OrderBy(static player => player.level)
            .Select(player => Team(player, [.. player.cards.Where(card => Slots.Admits(call, quest, card)).Take(TeamData.MAX_SLOT).Select((card, slot) => Profiles.Slot(player, card.uid, slot, card.uid, []))]))
            .Where(static team => team.team!.Length > 0);
        return [.. Kept(call, quest).Where(team => team.user_id != call.Account.uid).Concat(neighbours).Take(call.Rules[Id.CONSTANTS.TOWER_CLEAR_TEAM_COUNT])];
    }

    /// <summary>Of each player the last party.</summary>
    public static void Add(Call call, int quest, Api.CommonTowerTeamSlotData[] party)
    {
        var account = call.Account;
        var team = Team(account, [.. party.Select(slot => Profiles.Slot(account, slot.card_uid, slot.slot, slot.card_uid, slot.subs))]);
        call.Store.Put(KIND, Key(quest), Kept(call, quest).Where(old => old.user_id != account.uid).Prepend(team).Take(call.Rules[Id.CONSTANTS.TOWER_CLEAR_TEAM_COUNT]).ToArray());
    }

    private static ApiTowerClearTeams.TowerClearTeamResultData Team(Account player, Api.CommonResultSupportData[] slots) => new()
    {
        user_id = player.uid,
        name = player.name,
        level = player.level,
        title_id1 = player.title_ids[0],
        title_id2 = player.title_ids[1],
        title_id3 = player.title_ids[2],
        team = [.. slots.Select(static slot => new ApiTowerClearTeams.TowerOtherUserSlotData { uid = slot.uid, slot = slot.slot, battle_num = 1, card = slot.card, subs = slot.subs })],
    };

    private static ApiTowerClearTeams.TowerClearTeamResultData[] Kept(Call call, int quest)
        => [.. (call.Store.Get<ApiTowerClearTeams.TowerClearTeamResultData[]>(KIND, Key(quest)) ?? []).Where(team => team.team!.All(slot => Profiles.IsKnown(call, slot.card, slot.subs)))];

    private static string Key(int quest) => quest.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
