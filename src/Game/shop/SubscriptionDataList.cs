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
        SubscriptionData[] found = [.. dic_.Values.Where(static subscription => !subscription.IsFinish && subscription.Md.AddsPlays)];
        return found.Length == 0 ? null : found;
    }
}
