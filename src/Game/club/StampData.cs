/// <summary>A sticker that the player can post.</summary>
public sealed class StampData(Network.Api.CommonStampResultData res) : HoldDataBase
{
    public int Id => Md.id;

    public MasterStamp.Items Md { get; } = MasterData.Stamp[res.stamp_id];
}

public sealed class StampDataList : HoldDataListBase<StampData>
{
    /// <summary>A sticker that this master data does not know yet is left out.</summary>
    public void SetData(Network.Api.CommonStampResultData[]? res)
    {
        foreach (var record in res ?? [])
        {
            if (MasterData.Stamp.ContainsKey(record.stamp_id))
            {
                AddOw(record.stamp_id, new StampData(record));
            }
        }
    }
}
