/// <summary>The posts held of the board.</summary>
public sealed class BbsDataList : HoldDataListBase<BbsData, Network.Api.CommonBbsPostResultData>
{
    public override void SetData(Network.Api.CommonBbsPostResultData? res)
    {
        if (res != null)
        {
            AddOw(res.id, new BbsData(res));
        }
    }
}
