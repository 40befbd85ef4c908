public sealed class FollowDataList : HoldDataListBase<FollowData, Network.Api.CommonOtherUserResultData>
{
    /// <summary>The whole list came from the server in this run.</summary>
    public bool IsRecv { get; set; }

    public bool IsMax => Count >= UserData.Player.FollowMax;

    public override void SetData(Network.Api.CommonOtherUserResultData? res)
    {
        if (res != null)
        {
            AddOw(res.id, new FollowData(res));
        }
    }
}
