using Network;

namespace Server;

/// <summary>
/// Events, towers, stalls and offers come again under the same ids, with other dates. What a player did in a round hangs on the schedule under
/// which it was open, and is forgotten when that one has begun anew: boards, power-ups, counts, missions, wins with their first rewards.
/// </summary>
public static class Rounds
{
    private const int KEPT = 6;     // of each schedule: so many wrong dates in a row harm no festival

    public static void Settle(Account account, Rules rules)
    {
        TakeOver(account, rules);
        foreach (var row in rules.Tables.EventSchedule.Values.Where(static row => row.IsStart))
        {
            bool IsNow(DateTime end) => row.Start < end && end <= row.Finish;
            if (account.rounds.TryGetValue(row.id, out var end) && !IsNow(end))
            {
                var back = account.other_rounds.Find(other => other.schedule == row.id && IsNow(other.end));     // a clock was wrong, or is right again
                if (back == null && row.Start < end && account.round_starts[row.id] < row.Finish)
                {
                    continue;       // still the same: its end was moved
                }
                Forget(account, rules.Tables, row.id, end);
                if (back != null)
                {
                    Move(back, account, rules.Tables);
                    account.other_rounds.Remove(back);
                }
            }
            (account.round_starts[row.id], account.rounds[row.id]) = (row.Start, row.Finish);
        }
    }

    /// <summary>Older accounts kept one other round of each schedule, and of those that the player lives in only the end.</summary>
    private static void TakeOver(Account account, Rules rules)
    {
        foreach (var (schedule, past) in account.past_rounds ?? [])
        {
            past.schedule = schedule;
            account.other_rounds.Add(past);
        }
        account.past_rounds = null;
        var last = rules.StartOf(account.day);
        foreach (var id in account.rounds.Keys.Except(account.round_starts.Keys).ToList())
        {
            // a clock ahead may have noted the end: it stands for a round to come, unless the player's last day lies in the one that is shown
            if (last < account.rounds[id] && rules.Tables.EventSchedule.Find(id) is { } row && row.Start <= last && last < row.Finish)
            {
                account.rounds[id] = row.Finish;
            }
            account.round_starts[id] = account.rounds[id];
        }
    }

    private static void Forget(Account account, MasterTables tables, int schedule, DateTime end)
    {
        var past = new PastRound { schedule = schedule, end = end };
        Move(account, past, tables, schedule);
        account.gachas_seen.RemoveWhere(id => tables.Gacha.Find(id)?.schedule_id == schedule);
        // a story that was earned stays
        account.stories.AddRange(tables.NovelStories.Values
            .Where(row => (Id.STORY_CONDITION)row.cond == Id.STORY_CONDITION.QUEST_END && past.quests.Exists(won => won.id == row.cond_param1) && !account.stories.Exists(story => story.id == row.id))
            .Select(static row => new ApiPlayedStoryList.StoryResultData { id = row.id }).ToList());
        account.other_rounds.Add(past);
        if (account.other_rounds.FindAll(other => other.schedule == schedule) is { Count: > KEPT } all)
        {
            account.other_rounds.Remove(all[0]);
        }
    }

    /// <summary>Moves what belongs to a schedule, or all.</summary>
    private static void Move(RoundLists from, RoundLists to, MasterTables tables, int? schedule = null)
    {
        Days.Move(from.quests, to.quests, quest => Belongs(tables.Quest.Find(quest.id) is { } row ? OfArea(row.area) : null));
        Days.Move(from.areas, to.areas, area => Belongs(OfArea(area.area)));
        Days.Move(from.power_ups, to.power_ups, held => Belongs(OfEvent(held.event_id)));
        Days.Move(from.tower_cards, to.tower_cards, card => Belongs(OfEvent(card.event_id)));
        Days.Move(from.towers, to.towers, tower => Belongs(OfEvent(tower.event_id)));
        Days.Move(from.event_sheets, to.event_sheets, sheets => Belongs(tables.EventEarly.Find(sheets.eid)?.exchange_schedule_id));
        Days.Move(from.missions, to.missions, mission => Belongs(tables.Mission.Find(mission.mission_id) is { } row
            ? tables.MissionSchedule.Find(tables.MissionTab[row.tab].schedule)?.schedule_id_reward : null));
        Days.Move(from.purchases, to.purchases, purchase => tables.Shop.Find(purchase.shop_id) is var row
            && (Belongs(row?.schedule_id) || (row != null && Belongs(tables.ShopTab.Find(row.tab_id)?.schedule_id))));
        Days.Move(from.login_rounds, to.login_rounds, round => Belongs(tables.LoginBonus.Find(round.id)?.schedule_id));
        Days.Move(from.gachas, to.gachas, drawn => Belongs(tables.Gacha.Find(drawn.gacha_id)?.schedule_id));

        bool Belongs(int? to) => schedule == null || to == schedule;

        int? OfEvent(int id) => tables.Event.Find(id)?.schedule_id;

        int? OfArea(int id) => tables.QuestArea.Find(id) is { } row ? OfEvent(row.EventId) : null;
    }
}
