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
