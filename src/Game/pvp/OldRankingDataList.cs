/// <summary>The player's results of past seasons, loaded page by page.</summary>
public sealed class OldRankingDataList
{
    /// <summary>Rows on a page of the server.</summary>
    public const int MAX = 100;

    private readonly Dictionary<int, Network.ApiGetOldRankings.PvpOldRankingData> list_ = [];

    /// <summary>The first page has still to be fetched.</summary>
    public bool IsUpdate { get; set; } = true;

    public int RankingCount { get; set; }

    public int RankingPage { get; set; }

    public bool AddLoadEnable => (RankingPage + 1) * MAX < RankingCount;

    public List<Network.ApiGetOldRankings.PvpOldRankingData> List => [.. list_.Values];

    public void SetDataFirst(Network.ApiGetOldRankings.PvpOldRankingData[]? res, int count)
    {
        if (res != null)
        {
            list_.Clear();
            RankingCount = count;
            RankingPage = 0;
            SetData(res);
        }
    }

    public void SetData(Network.ApiGetOldRankings.PvpOldRankingData[]? res)
    {
        foreach (var row in res ?? [])
        {
            list_[row.pvp_id] = row;
        }
    }
}
