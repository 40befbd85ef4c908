public sealed class ClubMemberDataList : HoldDataListBase<ClubMemberData, Network.Api.CommonClubOtherUserResultData>
{
    public override void SetData(Network.Api.CommonClubOtherUserResultData? res)
    {
        if (res != null)
        {
            AddOw(res.id, new ClubMemberData(res));
        }
    }
}
