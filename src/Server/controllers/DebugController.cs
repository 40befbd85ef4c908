using Network;

namespace Server;

/// <summary>The debug menu, which gives anything to anybody: only a server that was started for it answers.</summary>
public static class DebugController
{
    public static void Register(Endpoints endpoints, bool is_enabled)
    {
        if (!is_enabled)
        {
            endpoints.Close(
                DebugApiAllCardCreate.method, DebugApiCardCreate.method, DebugApiAllItemChange.method, DebugApiItemChange.method, DebugApiAllQuestOpen.method,
                DebugApiAllStoryOpen.method, DebugApiChangeCredit.method, DebugApiChangeCurrency.method, DebugApiChangeStamina.method, DebugApiChangeUserLevel.method);
            return;
        }
        endpoints.On<DebugApiAllCardCreate.SendData, DebugApiAllCardCreate.ResultData>(DebugApiAllCardCreate.method,
            static (call, _) => new() { cards = Give(call, call.Tables.Card.Values.Select(static row => row.id)) });
        endpoints.On<DebugApiCardCreate.SendData, DebugApiCardCreate.ResultData>(DebugApiCardCreate.method,
            static (call, send) => new() { card = Give(call, [send.card_id]).FirstOrDefault() });
        endpoints.On<DebugApiAllItemChange.SendData, DebugApiAllItemChange.ResultData>(DebugApiAllItemChange.method,
            static (call, send) => new() { items = [.. call.Tables.Items.Values.Select(row => Set(call, row.id, send.quantity))] });
        endpoints.On<DebugApiItemChange.SendData, DebugApiItemChange.ResultData>(DebugApiItemChange.method,
            static (call, send) => new() { item = Set(call, send.item_id, send.quantity) });
        endpoints.On<DebugApiChangeCredit.SendData, DebugApiChangeCredit.ResultData>(DebugApiChangeCredit.method,
            static (call, send) => new() { credit = Set(call, call.Rules[Id.CONSTANTS.CREDIT_ITEM_ID], send.credit).quantity });
        endpoints.On<DebugApiChangeCurrency.SendData, DebugApiChangeCurrency.ResultData>(DebugApiChangeCurrency.method, static (call, send) =>
        {
            (call.Account.pay_currency, call.Account.free_currency) = (Math.Max(0, send.pay), Math.Max(0, send.free));
            return new() { currency = new() { pay = call.Account.pay_currency, free = call.Account.free_currency } };
        });
        endpoints.On<DebugApiChangeStamina.SendData, DebugApiChangeStamina.ResultData>(DebugApiChangeStamina.method, static (call, send) =>
        {
            (call.Account.stamina, call.Account.stamina_at) = (Math.Max(0, send.stamina), call.Now);
            return new() { stamina = Stamina.Now(call.Account, call.Rules, call.Now) };
        });
        endpoints.On<DebugApiChangeUserLevel.SendData, DebugApiChangeUserLevel.ResultData>(DebugApiChangeUserLevel.method, static (call, send) =>
        {
            var row = call.Tables.ExpPlayer[send.level];
            (call.Account.level, call.Account.exp) = (row.id, row.exp);
            return new() { exp = row.exp };
        });
        // A quest opens when those before it are won, so they are.
        endpoints.On<DebugApiAllQuestOpen.SendData, DebugApiAllQuestOpen.ResultData>(DebugApiAllQuestOpen.method, static (call, _) =>
        {
            foreach (var quest in call.Tables.Quest.Values.SelectMany(static row => new[] { row.before_stage1, row.before_stage2 }).Where(quest => quest > 0 && !Progress.IsCleared(call.Account, quest)).Distinct().ToList())
            {
                call.Account.quests.Add(new() { id = quest, state = ApiGetOpenedQuest.QuestState.COMPLETED, achievement = 3, clear_count = 1 });
            }
            return new() { quest_ids = [.. Progress.Quests(call).Select(static quest => quest.id)] };
        });
        endpoints.On<DebugApiAllStoryOpen.SendData, DebugApiAllStoryOpen.ResultData>(DebugApiAllStoryOpen.method, static (call, _) =>
        {
            call.Account.stories.AddRange(call.Tables.NovelStories.Keys.Where(id => !call.Account.stories.Exists(story => story.id == id)).Select(static id => new ApiPlayedStoryList.StoryResultData { id = id }));
            return new() { story_ids = Progress.Stories(call) };
        });
    }

    private static Api.CommonCardResultData[] Give(Call call, IEnumerable<int> cards)
    {
        var receipt = call.Receipt();
        foreach (var card in cards.Where(id => !call.Account.cards.Exists(card => card.card_id == id)))
        {
            receipt.Give((int)Id.ITEM_TYPES.CARD, card, 1);
        }
        return receipt.Data.cards ?? [];
    }

    private static Api.CommonItemResultData Set(Call call, int id, int quantity)
    {
        var receipt = call.Receipt();
        receipt.Set(id, Math.Max(0, quantity));
        return receipt.Item(id)!;
    }
}
