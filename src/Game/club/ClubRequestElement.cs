using QxUtil;
using static AeId.UserSheet1;

/// <summary>The letter of somebody who would like to join the club, or one that the club has sent.</summary>
public sealed class ClubRequestElement(Network.Api.CommonOtherUserResultData data, bool application, bool invitation) : ElementBase
{
    public Network.Api.CommonOtherUserResultData Data => data;

    public bool IsApplication => application;

    public bool IsInvitation => invitation;

    public bool TapApprove => Ready && Ae[ApprovalButton].Tap;

    public bool TapRegect => Ready && Ae[RejectButton].Tap;

    public bool TapCancel => Ready && Ae[InvitationCancelButton].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        ClubSheet.Fill(ae_elm, ClubSheet.LARGE, data);
        Ae[Sheet].Texture = Atlas![AtlasId.Club.Letter];
        Ae[ApprovalButton].Visible = Ae[RejectButton].Visible = application;
        Ae[InvitationCancelButton].Visible = invitation;
        foreach (var layer in (ReadOnlySpan<int>)[LeaderTakeoverButton, SubLeaderTakeoverButton, LeavingButton, DismissalButton, PlateLeader, PlateSubLeader, PlateMember])
        {
            Ae[layer].Visible = false;
        }
    }
}
