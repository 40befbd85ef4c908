public sealed class SubscriptionDataList : HoldDataListBase<SubscriptionData>
{
    public void SetData(Network.Api.CommonSubscriptionResultData? res)
    {
        if (res != null)
        {
            AddOw(res.subscription_id, new SubscriptionData(res));
        }
    }

    /// <summary>Any list, even an empty one, may have changed the daily limits of quests.</summary>
    public void SetData(Network.Api.CommonSubscriptionResultData[]? res)
    {
        if (res == null)
        {
            return;
        }
        foreach (var record in res)
        {
            SetData(record);
        }
        UserData.Quest.IsUpdate = true;
    }

    public bool IsAvtive(int subsc_id) => dic_.TryGetValue(subsc_id, out var subscription) && !subscription.IsFinish;

    /// <summary>Those that raise the limits of the daily quests; null when there is none.</summary>
    public SubscriptionData[]? GetDailyQuestSubscription()
    {
        var coin = MasterData.Constants[Id.CONSTANTS.COLLECT_COIN_LIMIT_ID];
        var exp = MasterData.Constants[Id.CONSTANTS.COLLECT_EXP_LIMIT_ID];
        SubscriptionData[] found = [.. dic_.Values.Where(subscription
            => !subscription.IsFinish && (int)subscription.Md.type == (int)Id.SUBSCRIPTION_TYPE.ADD_LIMIT
                && (subscription.Md.param_1 == coin || subscription.Md.param_1 == exp))];
        return found.Length == 0 ? null : found;
    }
}
