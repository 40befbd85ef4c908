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
            bool IsNow(DateTime end) => row.Start < end && end <= row.Finish;
            var past = account.past_rounds.GetValueOrDefault(row.id);
            var returns = past != null && IsNow(past.end);      // a clock was wrong, or is right again
            if (account.rounds.TryGetValue(row.id, out var end))
            {
                if (IsNow(end) || (row.Start < end && !returns))
                {
                    continue;       // still the same, also when its end was moved
                }
                account.past_rounds[row.id] = Forget(account, rules.Tables, row.id);
                account.past_rounds[row.id].end = end;
            }
            if (returns)
            {
                Return(account, past!);
            }
            account.rounds[row.id] = row.Finish;
        }
    }

    private static PastRound Forget(Account account, MasterTables tables, int schedule)
    {
        var past = new PastRound();
        bool IsOver(int event_id) => tables.Event.Find(event_id)?.schedule_id == schedule;
        bool IsAreaOver(int area) => tables.QuestArea.Find(area) is { } row && IsOver(row.EventId);

        var won = account.quests.Where(won => tables.Quest.Find(won.id) is { } quest && IsAreaOver(quest.area)).Select(static won => won.id).ToHashSet();
        // a story that was earned stays
        account.stories.AddRange(tables.NovelStories.Values
            .Where(row => (Id.STORY_CONDITION)row.cond == Id.STORY_CONDITION.QUEST_END && won.Contains(row.cond_param1) && !account.stories.Exists(story => story.id == row.id))
            .Select(static row => new ApiPlayedStoryList.StoryResultData { id = row.id }).ToList());
        Days.Move(account.quests, past.quests, quest => won.Contains(quest.id));
        Days.Move(account.areas, past.areas, area => IsAreaOver(area.area));
        Days.Move(account.power_ups, past.power_ups, held => IsOver(held.event_id));
        Days.Move(account.tower_cards, past.tower_cards, card => IsOver(card.event_id));
        Days.Move(account.towers, past.towers, tower => IsOver(tower.event_id));
        Days.Move(account.event_sheets, past.event_sheets, sheets => tables.EventEarly.Find(sheets.eid)?.exchange_schedule_id == schedule);
        Days.Move(account.missions, past.missions, mission => tables.Mission.Find(mission.mission_id) is { } row
            && tables.MissionSchedule.Find(tables.MissionTab[row.tab].schedule)?.schedule_id_reward == schedule);
        Days.Move(account.purchases, past.purchases, purchase => tables.Shop.Find(purchase.shop_id) is { } row && (row.schedule_id == schedule || tables.ShopTab.Find(row.tab_id)?.schedule_id == schedule));
        Days.Move(account.login_rounds, past.login_rounds, round => tables.LoginBonus.Find(round.id)?.schedule_id == schedule);
        Days.Move(account.gachas, past.gachas, drawn => tables.Gacha.Find(drawn.gacha_id)?.schedule_id == schedule);
        account.gachas_seen.RemoveWhere(id => tables.Gacha.Find(id)?.schedule_id == schedule);
        return past;
    }

    private static void Return(Account account, PastRound past)
    {
        account.quests.AddRange(past.quests);
        account.areas.AddRange(past.areas);
        account.power_ups.AddRange(past.power_ups);
        account.tower_cards.AddRange(past.tower_cards);
        account.towers.AddRange(past.towers);
        account.event_sheets.AddRange(past.event_sheets);
        account.missions.AddRange(past.missions);
        account.purchases.AddRange(past.purchases);
        account.login_rounds.AddRange(past.login_rounds);
        account.gachas.AddRange(past.gachas);
    }
}
