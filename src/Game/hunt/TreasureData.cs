/// <summary>The player's treasure hunts: what is open, and the one that runs.</summary>
public sealed class TreasureData
{
    private readonly Dictionary<int, Network.ApiGetTreasureHuntList.TreasureHuntState> stages = [];

    public TreasureData()
    {
        foreach (var id in MasterData.TreasureHunt.Keys)
        {
            stages.Add(id, Network.ApiGetTreasureHuntList.TreasureHuntState.DISABLED);
        }
    }

    public bool IsUpdate { get; set; } = true;

    /// <summary>The home screen has still to look whether the hunt has ended.</summary>
    public bool Check { get; set; } = true;

    public int SelectStageId { get; set; }

    /// <summary>None while no hunt runs.</summary>
    public Network.Api.CommonResultTreasureHuntData? HuntData { get; private set; }

    // what the hunt just collected brought

    public Network.Api.CommonRewardItemResultData[]? ClearItem { get; private set; }

    public Network.Api.CommonRewardItemResultData[]? RareItem { get; private set; }

    public Network.Api.CommonRewardItemResultData[]? DropItem { get; private set; }

    /// <summary>Of all that: what there was no room for, and waits in the present box.</summary>
    public Network.Api.CommonRewardItemResultData[] SentItem { get; set; } = [];

    public Network.ApiGetTreasureHuntList.TreasureHuntState this[int id] => stages[id];

    /// <summary>Takes the running hunt and sets the reminder of its end.</summary>
    public void SetData(Network.Api.CommonResultTreasureHuntData? hunt)
    {
        LocalPushManager.CancelTreasure();
        HuntData = hunt;
        if (hunt == null)
        {
            return;
        }
        var end = GameUtil.ToDateTime(hunt.finish_at);
        UserData.Notice.Treasure = GameUtil.NowTime >= end;
        Check = !UserData.Notice.Treasure;
        LocalPushManager.SendAt(end, Id.SYSTEM_TEXT.PUSH_TREASURE_TITLE, Id.SYSTEM_TEXT.PUSH_TREASURE_TEXT, LocalPushManager.LocalPush.Treasure);
    }

    public void SetData(Network.ApiGetTreasureHuntList.ResultTreasureHuntsData[]? res)
    {
        foreach (var stage in res ?? [])
        {
            stages[stage.id] = stage.state;
        }
    }

    public void SetData(
        Network.Api.CommonRewardItemResultData[]? clear, Network.Api.CommonRewardItemResultData[]? rare, Network.Api.CommonRewardItemResultData[]? drop)
        => (ClearItem, RareItem, DropItem) = (clear, rare, drop);

    public void Clear()
    {
        LocalPushManager.CancelTreasure();
        Check = false;
        HuntData = null;
        SetData(null, null, null);
    }

    /// <summary>Each time the home screen is shown.</summary>
    public void CheckFinish()
    {
        if (Check && HuntData != null)
        {
            UserData.Notice.Treasure = GameUtil.NowTime >= GameUtil.ToDateTime(HuntData.finish_at);
            Check = false;
        }
    }
}
