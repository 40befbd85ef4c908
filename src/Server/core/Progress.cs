using Network;

namespace Server;

/// <summary>Which quests, stories and hunts a player has opened: all of it follows from what they have won.</summary>
public static class Progress
{
    public static bool IsCleared(Account account, int quest) => account.quests.Exists(won => won.id == quest);

    public static bool IsOpen(Call call, MasterQuest.Items row)
        => (int)call.Rules.Areas[row.area].type >= 0 && call.Rules.IsOn(row.schedule_id, call.Now)
            && (row.before_stage1 < 1 || IsCleared(call.Account, row.before_stage1)) && (row.before_stage2 < 1 || IsCleared(call.Account, row.before_stage2));

    public static ApiGetOpenedQuest.ResultQuestsData[] Quests(Call call) =>
    [
        .. call.Rules.Data.Quest.Where(row => IsOpen(call, row)).Select(row => call.Account.quests.Find(won => won.id == row.id)
            ?? new() { id = row.id, state = ApiGetOpenedQuest.QuestState.IS_NEW }),
    ];

    /// <summary>Today's plays left. No quest can be played yet, so nothing has been used.</summary>
    public static Api.CommonResultQuestLimitData[] Limits(Call call) =>
    [
        .. from row in call.Rules.Data.Quest
           where row.challenge > 0 && IsOpen(call, row)
           let limit = Array.Find(call.Rules.Data.QuestLimit, limit => limit.id == row.challenge)
           where limit != null && limit.day_limit > 0
           select (limit.id, Quest: limit.com_flag == 1 ? 0 : row.id, Plays: call.Rules.PlaysADay(limit, call.Now) + Passes(call, limit.id)) into limit
           group limit by (limit.id, limit.Quest) into same
           select new Api.CommonResultQuestLimitData { limit_id = same.Key.id, quest_id = same.Key.Quest, limit = same.First().Plays },
    ];

    public static int Stars(Account account, Rules rules, MasterQuestAreaDifficulty.Items row)
        => account.quests.Where(won => rules.Quests[won.id] is var quest && quest.area == row.area && quest.difficulty == row.difficulty).Sum(static won => won.achievement);

    public static ApiGetOpenedQuest.ResultAreaData[] Areas(Call call) =>
    [
        .. call.Account.areas.Select(area => new ApiGetOpenedQuest.ResultAreaData
        {
            area = area.area,
            difficulty = area.difficulty,
            received_reward_nums = area.received_reward_nums,
            total_achievement = Array.Find(call.Rules.Data.QuestAreaDifficulty, row => row.area == area.area && (int)row.difficulty == area.difficulty) is { } row
                ? Stars(call.Account, call.Rules, row)
                : 0,
        }),
    ];

    public static bool IsOpen(Call call, MasterNovelStories.Items row)
    {
        var account = call.Account;
        var param = row.cond_param1;
        bool IsQuestOpen() => param == 0 || (call.Rules.Quests.TryGetValue(param, out var quest) && IsOpen(call, quest));
        return (Id.STORY_CONDITION)row.cond switch
        {
            Id.STORY_CONDITION.AREA_START => call.Rules.Data.Quest.Any(quest => quest.area == param && IsOpen(call, quest)),
            Id.STORY_CONDITION.QUEST_START or Id.STORY_CONDITION.BOSS_START => IsQuestOpen(),
            Id.STORY_CONDITION.QUEST_END => IsCleared(account, param),
            Id.STORY_CONDITION.PLAYER_LEVEL => account.level >= param,
            Id.STORY_CONDITION.CHARA_RELIABILITY => CardOf() is { } card && card.trust >= param,
            Id.STORY_CONDITION.STAR => CardOf() is { } card && card.rank >= param,
            Id.STORY_CONDITION.EVENT_START => Array.Find(call.Rules.Data.Event, happening => happening.id == param) is { } happening && call.Rules.IsOn(happening.schedule_id, call.Now),
            _ => false,
        };

        Api.CommonCardResultData? CardOf() => account.cards.Find(card => card.card_id == call.Rules.Chapters[row.chapter].param1);
    }

    public static int[] Stories(Call call)
        => [.. call.Rules.Data.NovelStories.Where(row => IsOpen(call, row) || call.Account.stories.Exists(story => story.id == row.id)).Select(static row => row.id)];

    public static ApiGetTreasureHuntList.ResultTreasureHuntsData[] Hunts(Call call) =>
    [
        .. call.Rules.Data.TreasureHunt.Select(row => new ApiGetTreasureHuntList.ResultTreasureHuntsData
        {
            id = row.id,
            state = row.before_treasure < 1 && call.Rules.IsOn(row.schedule_id, call.Now) && (row.before_quest < 1 || IsCleared(call.Account, row.before_quest))
                ? ApiGetTreasureHuntList.TreasureHuntState.IS_NEW
                : ApiGetTreasureHuntList.TreasureHuntState.DISABLED,
        }),
    ];

    private static int Passes(Call call, int limit)
        => call.Rules.Data.Subscription
            .Where(row => row.type == (int)Id.SUBSCRIPTION_TYPE.ADD_LIMIT && row.param_1 == limit
                && call.Account.subscriptions.Exists(held => held.subscription_id == row.id && Rules.Time(held.finish_at) > call.Now))
            .Sum(static row => row.quantity);
}
