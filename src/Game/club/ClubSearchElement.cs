using QxUtil;
using static AeId.ClubSheet;
using static Id.SYSTEM_TEXT;

/// <summary>A club's sign in the street.</summary>
public sealed class ClubSearchElement(Network.Api.CommonClubResultData data) : ElementBase
{
    public Network.Api.CommonClubResultData Data => data;

    /// <summary>The player has applied, and waits for an answer.</summary>
    public bool IsApplication { get; private set; }

    /// <summary>The club would like to have the player.</summary>
    public bool IsInvitation { get; private set; }

    public override bool Tap => Ready && Ae[FrmNaka].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        IsApplication = UserData.Club.IsApplicationClub(data.id);
        IsInvitation = UserData.Club.IsInvitationsClub(data.id);
        ClubSign.Write(Ae[TextClubName], data.name ?? "");
        Ae[TextMember].String = MasterData.TextSystem[CLUB_MEMBER];
        Ae[TextMemberNum].String = GameUtil.Text(CLUB_MEMBER_NUM, data.member_count, data.member_max);
        Ae[TextCondition].String = MasterData.TextSystem[CLUB_CONDITION];
        Ae[TextConditionDetail].String = MasterData.ClubEntryCondition[data.condition].name;
        Ae[TextPolicy].String = MasterData.TextSystem[CLUB_POLICY];
        Ae[TextPlicyDetail].String = MasterData.ClubPolicy[data.policy].text;
        Ae[MarkApplying].Visible = IsApplication;
        Ae[MarkInvitation].Visible = IsInvitation;
        foreach (var layer in (ReadOnlySpan<int>)[MarkBeenApplied, IndexClubRank, TextClubRank, TextClubRankDetail])
        {
            Ae[layer].Visible = false;
        }
    }
}
