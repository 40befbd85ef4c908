/// <summary>The present box as far as its pages are loaded, or the history of what was taken from it.</summary>
public sealed class PresentDataList : HoldDataListBase<PresentData>
{
    /// <summary>Presents on a page of the server.</summary>
    public const int PRESENT_MAX = 300;

    /// <summary>The history has still to be fetched.</summary>
    public bool IsUpdate { get; set; } = true;

    /// <summary>Arrived since the last page was loaded.</summary>
    public int PresentCountLocal { get; private set; }

    /// <summary>In the box on the server.</summary>
    public int PresentCount { get; set; }

    public int PresentPage { get; set; }

    public bool AddLoadEnable => (PresentPage + 1) * PRESENT_MAX < PresentCount;

    public int CountNonRcvd => PresentCountLocal + dic_.Values.Count(static present => !present.IsLimit);

    public bool CheckNoRecv() => CountNonRcvd > 0;

    public void LocalAdd(int count) => PresentCountLocal += count;

    public void SetDataFirst(Network.Api.CommonPresentBoxResultData[]? res, int count)
    {
        if (res == null)
        {
            return;
        }
        Clear();
        PresentCount = count;
        PresentPage = 0;
        SetData(res);
    }

    public void SetData(Network.Api.CommonPresentBoxResultData[]? res)
    {
        if (res == null)
        {
            return;
        }
        foreach (var record in res)
        {
            AddOw(record.uid, new PresentData(record));
        }
        PresentCountLocal = 0;
    }
}
