using Popup;
using QxUtil;
using static AeId.ClubRequest;
using static Id.SYSTEM_TEXT;

/// <summary>The club's door from inside: who would like to join has pushed a letter under it.</summary>
public sealed class UIClubRequest : UITitledList
{
    private static readonly ClubRules.Layers RULES = new(
        TextClubName, ClubNameEditButton, TextMemberNum, TextPolicy, TextPolicyDetail, PolicyEditButton, TextConditions, TextConditionsDitail, ConditionsEditButton,
        TextComment, TextComentDitail, CommentEditButton);

    private Qx.Atlas atlas_icon_ = null!;
    private ClubRules rules_ = null!;

    private static ClubData Club => UserData.Club;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Club);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ClubRequest);
        ae_title_ = TitlePart(Id.Ae.ClubRequestTitle, AeId.ClubRequestTitle.BackButton);
        scroll_ = List<AeScrollView>("ClubRequestList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, UserSheet, Id.Ae.UserSheet1, [atlas_], (Id.Ae.IconChara128, atlas_icon_));
        rules_ = new ClubRules(ae_, RULES, Id.Se.SE_004_Tap, () => scroll_.Refill(ShowClub()));
        ae_[AeId.ClubRequest.Input].Visible = false;
    }

    public override void DispIn()
    {
        base.DispIn();
        ClubDesk.Enter(Show);
    }

    protected override void UpdateUI()
    {
        if (ae_[TopButton].Tap)
        {
            Go(Home.SubScene.Club, Id.Se.SE_004_Tap);
        }
        else if (ae_[SearchButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            DialogClubInvitation.Open(Show);
        }
        else if (rules_.Update())
        {
            return;
        }
        else if (Take(static letter => letter.TapApprove) is { } guest)
        {
            Approve(guest);
        }
        else if (Take(static letter => letter.TapRegect) is { } stranger)
        {
            AskToReject(stranger);
        }
        else if (Take(static letter => letter.TapCancel) is { } invited)
        {
            Withdraw(invited);
        }
    }

    /// <summary>Whose letter was tapped there.</summary>
    private Network.Api.CommonOtherUserResultData? Take(Func<ClubRequestElement, bool> place)
    {
        var letter = scroll_.Find(place);
        if (letter != null)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
        }
        return letter?.Data;
    }

    private void Show() => Fill(ShowClub());

    /// <returns>The letters.</returns>
    private ClubRequestElement[] ShowClub()
    {
        rules_.Show();
        ae_[SearchButton].Visible = Club.IsEditEnable;
        ClubRequestElement[] letters =
        [
            .. Club.UserApplicationList?.Select(static user => new ClubRequestElement(user, application: true, invitation: false)) ?? [],
            .. Club.UserInvitationList?.Select(static user => new ClubRequestElement(user, application: false, invitation: true)) ?? [],
        ];
        ae_[TextcrollExplanation].String = MasterData.TextSystem[Club.IsEditEnable ? CLUB_APPLICATION_USER_NONE : CLUB_APPLICATION_STAFF];
        ae_[TextcrollExplanation].Visible = ae_[Vacancy].Visible = letters.Length == 0;
        return letters;
    }

    private void Approve(Network.Api.CommonOtherUserResultData guest)
    {
        if (Club.BelongClubData is not { } club || club.member_count >= club.member_max)
        {
            ClubWindow.CreateUserApplicationMemberMax(null);
            return;
        }
        ClubWindow.CreateUserApplicationApprove(guest.name ?? "", null, () => ClubDesk.Ask(new Network.ApiClubApproval(guest.id), _ =>
        {
            Club.AddMember(guest);
            Club.UserApplicationList?.Remove(guest);
            ClubWindow.CreateUserApplicationApproveComplete(guest.name ?? "", Show);
        }, Show));
    }

    private void Withdraw(Network.Api.CommonOtherUserResultData invited) => ClubDesk.Ask(new Network.ApiClubInvitationCancel(invited.id), _ =>
    {
        Club.UserInvitationList?.Remove(invited);
        Show();
    }, Show);

    private void AskToReject(Network.Api.CommonOtherUserResultData stranger)
        => ClubWindow.CreateUserApplicationRegect(stranger.name ?? "", null, () => Reject(stranger));

    private void Reject(Network.Api.CommonOtherUserResultData stranger) => ClubDesk.Ask(new Network.ApiClubApplicationReject(stranger.id), _ =>
    {
        Club.UserApplicationList?.Remove(stranger);
        ClubWindow.CreateUserApplicationRegectComplete(stranger.name ?? "", Show);
    }, Show);
}
