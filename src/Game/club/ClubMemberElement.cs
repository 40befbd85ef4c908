using QxUtil;
using static AeId.UserSheet1;
using static Id.CLUB_POSITION;

/// <summary>A member's name tag. What the player may do about the member hangs beside it.</summary>
public sealed class ClubMemberElement(ClubMemberData data) : ElementBase
{
    private const int PAIR = 2;     // members who can't do without each other
    private const float BUTTONS_X = 242, BUTTONS_APART = 39;

    public static ClubMemberData? Deputy => UserData.Club.MemberList?.Values.FirstOrDefault(static member => member.Position == (int)SUB_LEADER);

    public ClubMemberData Data => data;

    public bool TapIcon => Ready && Ae[Icon128].Tap;

    public bool TapLeaving => Ready && Ae[LeavingButton].Tap;

    public bool TapDismissal => Ready && Ae[DismissalButton].Tap;

    public bool TapLeaderTakeOver => Ready && Ae[LeaderTakeoverButton].Tap;

    public bool TapSubLeaderTakeOver => Ready && Ae[SubLeaderTakeoverButton].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        ClubSheet.Fill(ae_elm, ClubSheet.LARGE, data.Res);
        var club = UserData.Club;
        var (mine, own, position, count) = ((Id.CLUB_POSITION)club.Position, data.Id == club.UserID, (Id.CLUB_POSITION)data.Position, club.MemberList!.Count);
        Show(PlateLeader, position == LEADER);
        Show(PlateSubLeader, position == SUB_LEADER);
        Show(PlateMember, position == MEMBER);
        Show(LeaderTakeoverButton, own && mine == LEADER);
        Show(SubLeaderTakeoverButton, own && count > 1 && (mine == SUB_LEADER || (mine == LEADER && Deputy == null)));
        Show(LeavingButton, !own && (mine is LEADER or SUB_LEADER) && (position == MEMBER || count <= PAIR));
        Show(DismissalButton, !own && mine == LEADER && position == SUB_LEADER && count > PAIR);
        var up = Ae[LeaderTakeoverButton].Visible && Ae[SubLeaderTakeoverButton].Visible ? BUTTONS_APART : 0;      // one alone stands in the middle, as on all other tags
        Ae[LeaderTakeoverButton].StandAt(BUTTONS_X, up);
        Ae[SubLeaderTakeoverButton].StandAt(BUTTONS_X, -up);
        foreach (var button in (ReadOnlySpan<int>)[ApprovalButton, RejectButton, InvitationCancelButton])
        {
            Show(button, false);
        }

        void Show(int layer, bool is_shown) => Ae[layer].Visible = is_shown;
    }
}
