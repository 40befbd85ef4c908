using Network;

namespace Server;

/// <summary>What winning a quest gives, once or several times in a row.</summary>
public sealed class Win
{
    private readonly Call call_;
    private readonly MasterQuest.Items row_;
    private readonly HashSet<int> stories_;

    public Win(Call call, MasterQuest.Items row)
    {
        (call_, row_) = (call, row);
        Receipt = call.Receipt();
        stories_ = [.. Progress.Stories(call)];
    }

    public Receipt Receipt { get; }

    public List<Api.CommonRewardItemResultData> Drops { get; } = [];

    /// <summary>From cards that are special in the quest's event.</summary>
    public List<Api.CommonRewardItemResultData> Bonus { get; } = [];

    /// <summary>For stars earned for the first time.</summary>
    public List<Api.CommonRewardItemResultData> StarRewards { get; } = [];

    /// <param name="day">On which the battle began: it takes from that day's plays.</param>
    public void Count(int[] cards, int[] drops, int stars, DateOnly day)
    {
        var (account, tables) = (call_.Account, call_.Tables);
        var won = account.quests.Find(won => won.id == row_.id);
        if (won == null)
        {
            account.quests.Add(won = new() { id = row_.id, state = ApiGetOpenedQuest.QuestState.COMPLETED });
        }
        for (var star = won.achievement + 1; star <= stars; star++)
        {
            var (type, id, quantity) = star switch
            {
                1 => (row_.type1, row_.item_id1, row_.qty1),
                2 => (row_.type2, row_.item_id2, row_.qty2),
                _ => (row_.type3, row_.item_id3, row_.qty3),
            };
            Give(StarRewards, type, id, quantity);
        }
        (won.achievement, won.clear_count) = (Math.Max(won.achievement, stars), won.clear_count + 1);
        if (day == call_.Today && row_.Limit is { IsLimit: true })
        {
            Progress.Plays(account, row_).used++;
        }

        foreach (var drop in drops.Select(id => tables.Drop[id]))
        {
            Give(Drops, drop.item_type_id, drop.item_id, drop.Amount);
        }
        var event_id = tables.QuestArea[row_.area].EventId;
        foreach (var special in cards.Select(card => tables.EventSpecialCard.GetSpecialId(event_id, card)))
        {
            foreach (var effect in tables.EventSpecialEffect.Values.Where(effect => effect.special_card_id == special))
            {
                Give(Bonus, (Id.ITEM_TYPES)effect.item_type_id, effect.item_id, effect.quantity);
            }
        }
        foreach (var chara in cards.Select(card => tables.Card[card].chara).Distinct())
        {
            Receipt.Give((int)Id.ITEM_TYPES.CHARA_EXP, chara, row_.CardExp);
        }
        Receipt.Give((int)Id.ITEM_TYPES.PLAYER_EXP, 0, row_.PlayerExp);
        call_.Missions.Count(MissionCondition.WIN_QUEST, 1, row_.area);
    }

    /// <summary>Stories that were closed before.</summary>
    public int[] NewStories() => [.. Progress.Stories(call_).Where(story => !stories_.Contains(story))];

    private void Give(List<Api.CommonRewardItemResultData> list, Id.ITEM_TYPES type, int id, int quantity)
    {
        if (type <= 0 || quantity < 1)
        {
            return;
        }
        Receipt.Give((int)type, id, quantity, row_.mission_title);
        list.Add(new() { type = (int)type, iid = id, qty = quantity });
    }
}
