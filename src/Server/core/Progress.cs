using Network;

namespace Server;

/// <summary>Which quests, stories and hunts a player has opened: all of it follows from what they have won.</summary>
public static class Progress
{
    public static bool IsCleared(Account account, int quest) => account.quests.Exists(won => won.id == quest);

    public static bool IsOpen(Call call, MasterQuest.Items row)
        => (int)call.Tables.QuestArea[row.area].type >= 0 && row.IsActive
            && (row.before_stage1 < 1 || IsCleared(call.Account, row.before_stage1)) && (row.before_stage2 < 1 || IsCleared(call.Account, row.before_stage2));

    public static ApiGetOpenedQuest.ResultQuestsData[] Quests(Call call) =>
    [
        .. call.Tables.Quest.Values.Where(row => IsOpen(call, row)).Select(row => call.Account.quests.Find(won => won.id == row.id)
            ?? new() { id = row.id, state = ApiGetOpenedQuest.QuestState.IS_NEW }),
    ];

    /// <summary>Today's plays left of every open quest that has a limit.</summary>
    public static Api.CommonResultQuestLimitData[] Limits(Call call) =>
        [.. call.Tables.Quest.Values.Where(row => IsOpen(call, row)).Select(row => Limit(call, row)).OfType<Api.CommonResultQuestLimitData>().DistinctBy(static limit => (limit.limit_id, limit.quest_id))];

    /// <summary>Today's plays left of a quest, null when it has no limit.</summary>
    public static Api.CommonResultQuestLimitData? Limit(Call call, MasterQuest.Items row)
    {
        if (row.Limit is not { IsLimit: true } limit)
        {
            return null;
        }
        var plays = Plays(call.Account, row);
        return new()
        {
            limit_id = plays.limit,
            quest_id = plays.quest,
            limit = Math.Max(0, row.DayLimit + MasterSubscription.PlaysFor(limit.id, Passes(call)) - plays.used),
            recover_count = plays.recoveries,
        };
    }

    /// <summary>Today's count for a quest that has a limit.</summary>
    public static QuestPlays Plays(Account account, MasterQuest.Items row)
    {
        var quest = row.Limit!.com_flag == 1 ? 0 : row.id;
        var plays = account.quest_plays.Find(plays => plays.limit == row.challenge && plays.quest == quest);
        if (plays == null)
        {
            account.quest_plays.Add(plays = new() { limit = row.challenge, quest = quest });
        }
        return plays;
    }

    public static int Stars(Account account, Rules rules, MasterQuestAreaDifficulty.Items row)
        => account.quests.Where(won => rules.Tables.Quest.Find(won.id) is { } quest && quest.area == row.area && quest.difficulty == row.difficulty).Sum(static won => won.achievement);

    public static ApiGetOpenedQuest.ResultAreaData[] Areas(Call call) =>
    [
        .. call.Account.areas.Select(area => new ApiGetOpenedQuest.ResultAreaData
        {
            area = area.area,
            difficulty = area.difficulty,
            received_reward_nums = area.received_reward_nums,
            total_achievement = call.Tables.QuestAreaDifficulty[area.area, (Id.DIFFICULTY_TYPE)area.difficulty] is { } row
                ? Stars(call.Account, call.Rules, row)
                : 0,
        }),
    ];

    public static bool IsOpen(Call call, MasterNovelStories.Items row)
    {
        var account = call.Account;
        var param = row.cond_param1;
        bool IsQuestOpen() => param == 0 || (call.Tables.Quest.Find(param) is { } quest && IsOpen(call, quest));
        return (Id.STORY_CONDITION)row.cond switch
        {
            Id.STORY_CONDITION.AREA_START => call.Tables.Quest.Values.Any(quest => quest.area == param && IsOpen(call, quest)),
            Id.STORY_CONDITION.QUEST_START or Id.STORY_CONDITION.BOSS_START => IsQuestOpen(),
            Id.STORY_CONDITION.QUEST_END => IsCleared(account, param),
            Id.STORY_CONDITION.PLAYER_LEVEL => account.level >= param,
            Id.STORY_CONDITION.CHARA_RELIABILITY => Cards().Any(card => card.trust >= param || !account.wins_trust),
            Id.STORY_CONDITION.STAR => Cards().Any(card => card.rank >= param),
            Id.STORY_CONDITION.EVENT_START => call.Tables.Event.Find(param) is { IsEventDisp: true },       // whoever looks in offers it
            _ => false,
        };

        IEnumerable<Api.CommonCardResultData> Cards() => account.cards.Where(card => call.Tables.NovelChapters.GetCardChapter(card.card_id) == row.chapter);
    }

    /// <summary>
    /// Levels and trust open their stories by an announcement that no request answers. From the next login on the player knows them.
    /// </summary>
    public static void NoteAnnounced(Call call)
    {
        var account = call.Account;
        account.stories.AddRange(call.Tables.NovelStories.Values
            .Where(row => (Id.STORY_CONDITION)row.cond is Id.STORY_CONDITION.PLAYER_LEVEL or Id.STORY_CONDITION.CHARA_RELIABILITY
                && IsOpen(call, row) && !account.stories.Exists(story => story.id == row.id))
            .Select(static row => new ApiPlayedStoryList.StoryResultData { id = row.id }).ToList());
        account.wins_trust = true;      // what the cards had opened is noted now
    }

    public static int[] Stories(Call call)
        => [.. call.Tables.NovelStories.Values.Where(row => IsOpen(call, row) || call.Account.stories.Exists(story => story.id == row.id)).Select(static row => row.id)];

    public static ApiGetTreasureHuntList.ResultTreasureHuntsData[] Hunts(Call call) =>
    [
        .. call.Tables.TreasureHunt.Values.Select(row => new ApiGetTreasureHuntList.ResultTreasureHuntsData
        {
            id = row.id,
            state = IsOpen(call, row)
                ? call.Account.hunts.GetValueOrDefault(row.id, ApiGetTreasureHuntList.TreasureHuntState.IS_NEW)
                : ApiGetTreasureHuntList.TreasureHuntState.DISABLED,
        }),
    ];

    public static bool IsOpen(Call call, MasterTreasureHunt.Items? row)
        => row != null && call.Tables.EventSchedule.IsActive(row.schedule_id) && (row.before_quest < 1 || IsCleared(call.Account, row.before_quest))
            && (row.before_treasure < 1 || call.Account.hunts.GetValueOrDefault(row.before_treasure) == ApiGetTreasureHuntList.TreasureHuntState.COMPLETED);

    private static IEnumerable<MasterSubscription.Items> Passes(Call call)
        => call.Account.subscriptions.Where(held => Rules.Time(held.finish_at) >= call.Now).Select(held => call.Tables.Subscription[held.subscription_id]);
}
