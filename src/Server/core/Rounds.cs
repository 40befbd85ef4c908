using Network;

namespace Server;

/// <summary>
/// Events, towers, stalls and offers come again under the same ids, with other dates. What a player did in a round hangs on the schedule under
/// which it was open, and is forgotten when that one has begun anew: boards, power-ups, counts, missions, wins with their first rewards.
/// </summary>
public static class Rounds
{
    public static void Settle(Account account, Rules rules)
    {
        foreach (var row in rules.Tables.EventSchedule.Values.Where(static row => row.IsStart))
        {
            var is_known = account.rounds.TryGetValue(row.id, out var end);
            if (is_known && row.Start < end)
            {
                continue;       // still the same, also when its end was moved
            }
            if (is_known)
            {
                Forget(account, rules.Tables, row.id);
            }
            account.rounds[row.id] = row.Finish;
        }
    }

    private static void Forget(Account account, MasterTables tables, int schedule)
    {
        bool IsOver(int event_id) => tables.Event.Find(event_id)?.schedule_id == schedule;
        bool IsAreaOver(int area) => tables.QuestArea.Find(area) is { } row && IsOver(row.EventId);

        var won = account.quests.Where(won => tables.Quest.Find(won.id) is { } quest && IsAreaOver(quest.area)).Select(static won => won.id).ToHashSet();
        // a story that was earned stays
        account.stories.AddRange(tables.NovelStories.Values
            .Where(row => (Id.STORY_CONDITION)row.cond == Id.STORY_CONDITION.QUEST_END && won.Contains(row.cond_param1) && !account.stories.Exists(story => story.id == row.id))
            .Select(static row => new ApiPlayedStoryList.StoryResultData { id = row.id }).ToList());
        account.quests.RemoveAll(quest => won.Contains(quest.id));
        account.areas.RemoveAll(area => IsAreaOver(area.area));
        account.power_ups.RemoveAll(held => IsOver(held.event_id));
        account.tower_cards.RemoveAll(card => IsOver(card.event_id));
        account.towers.RemoveAll(tower => IsOver(tower.event_id));
        account.event_sheets.RemoveAll(sheets => tables.EventEarly.Find(sheets.eid)?.exchange_schedule_id == schedule);
        account.missions.RemoveAll(mission => tables.Mission.Find(mission.mission_id) is { } row
            && tables.MissionSchedule.Find(tables.MissionTab[row.tab].schedule)?.schedule_id_reward == schedule);
        account.purchases.RemoveAll(purchase => tables.Shop.Find(purchase.shop_id) is { } row && (row.schedule_id == schedule || tables.ShopTab.Find(row.tab_id)?.schedule_id == schedule));
        account.login_rounds.RemoveAll(round => tables.LoginBonus.Find(round.id)?.schedule_id == schedule);
        account.gachas.RemoveAll(drawn => tables.Gacha.Find(drawn.gacha_id)?.schedule_id == schedule);
        account.gachas_seen.RemoveWhere(id => tables.Gacha.Find(id)?.schedule_id == schedule);
    }
}
