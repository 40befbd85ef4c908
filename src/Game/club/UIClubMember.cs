using QxUtil;
using static AeId.ClubMember;
using static Id.CLUB_POSITION;
using static SortUtil;
using Bar = AeId.ClubMemberButton;

/// <summary>The rules of the club and the name tags of its members. Whoever holds a position finds what it allows beside them.</summary>
public sealed class UIClubMember : UITitledList
{
    private static readonly ClubRules.Layers RULES = new(
        TextClubName, ClubNameEditButton, TextMemberNum, TextPolicy, TextPolicyDetail, PolicyEditButton, TextConditions, TextConditionsDitail, ConditionsEditButton,
        TextComment, TextComentDitail, CommentEditButton);

    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_button_ = null!;
    private ClubRules rules_ = null!;

    private static ClubData Club => UserData.Club;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Club);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ClubMember);
        ae_title_ = TitlePart(Id.Ae.ClubMemberTitle, AeId.ClubMemberTitle.BackButton);
        ae_button_ = BarPart(Id.Ae.ClubMemberButton);
        scroll_ = List<AeScrollView>("ClubMemberList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, UserSheet, Id.Ae.UserSheet1, [atlas_], (Id.Ae.IconChara128, atlas_icon_));
        rules_ = new ClubRules(ae_, RULES, Id.Se.SE_002_Decision, () => scroll_.Refill(ShowClub()));
    }

    public override void DispIn()
    {
        base.DispIn();
        ClubDesk.Enter(Show);
    }

    protected override void UpdateUI()
    {
        if (ae_button_[Bar.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_button_[Bar.DissolutionButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            AskToDissolve();
        }
        else if (ae_button_[Bar.LeavingButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Popup.ClubWindow.CreateLeave(null, LeaveClub);
        }
        else if (ae_[RequestButton].Tap)
        {
            Go(Home.SubScene.ClubRequest);
        }
        else if (!rules_.Update())
        {
            UpdateList();
        }
    }

    private void UpdateList()
    {
        if (scroll_.Find<ClubMemberElement>(static entry => entry.TapIcon) is { } known)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            _ = new DialogProfile(known.Data.Res, null, true);
        }
        else if (scroll_.Find<ClubMemberElement>(static entry => entry.TapLeaving) is { } unwanted)
        {
            AskToRemove(unwanted.Data);
        }
        else if (scroll_.Find<ClubMemberElement>(static entry => entry.TapLeaderTakeOver) is { } leader)
        {
            HandOver(LEADER, leader.Data.Id);
        }
        else if (scroll_.Find<ClubMemberElement>(static entry => entry.TapDismissal || entry.TapSubLeaderTakeOver) != null)
        {
            HandOver(SUB_LEADER, ClubMemberElement.Deputy?.Id ?? 0);
        }
    }

    private void Show() => Fill(ShowClub());

    /// <summary>The club as it is now, with what the player's position allows.</summary>
    /// <returns>Its members.</returns>
    private IEnumerable<ClubMemberElement> ShowClub()
    {
        if (Club.BelongClubData is not { } club)
        {
            return [];
        }
        rules_.Show();
        ae_[RequestButton].Visible = Club.IsEditEnable;
        ae_button_[Bar.LeavingButton].Visible = club.member_count > 1;
        ae_button_[Bar.DissolutionButton].Visible = club.member_count == 1;
        return ClubMemberSort(GetData(eList.ClubMember)).Select(static member => new ClubMemberElement(member));
    }

    private void AskToRemove(ClubMemberData member)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Popup.ClubWindow.CreateClubMemberRegect(member.Name, null, () => Remove(member));
    }

    private void Remove(ClubMemberData member) => ClubDesk.Ask(new Network.ApiClubMemberReject(member.Id), _ =>
    {
        Club.MemberList!.Remove(member.Id);
        Club.BelongClubData!.member_count--;
        Club.IsUpdate = true;       // whoever removes the leader becomes it
        Popup.ClubWindow.CreateClubMemberRegectComplete(member.Name, Show);
    }, Show);

    /// <param name="position">What is handed over.</param>
    /// <param name="from">Who has it; 0 for nobody.</param>
    private void HandOver(Id.CLUB_POSITION position, long from)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogClubPositionTakeOver(position, id =>
        {
            var name = Club.MemberList![id].Name;
            Popup.ClubWindow.CreatePositionTakeOverConfirm((int)position, name, null, () =>
            {
                if (position == LEADER)
                {
                    ClubDesk.Ask(new Network.ApiClubLeaderChange(id), _ => Tell(Club.ChangeLeader), Show);
                }
                else
                {
                    ClubDesk.Ask(new Network.ApiClubSubLeaderChange(id), _ => Tell(Club.ChangeSubLeader), Show);
                }
            });

            void Tell(Action<long, long> change)
            {
                change(from, id);
                Popup.ClubWindow.CreatePositionTakeOverComplete((int)position, name, Show);
            }
        }, null);
    }

    private void LeaveClub() => ClubDesk.Ask(new Network.ApiClubLeave(), _ =>
    {
        Club.LeaveClub();
        Popup.ClubWindow.CreateLeaveComplete(GoHome);
    }, () =>
    {
        Show();
        if (Club.BelongClubData!.member_count == 1)     // everybody else has left meanwhile
        {
            AskToDissolve();
        }
    });

    private void AskToDissolve() => Popup.ClubWindow.CreateDissolution(null, Dissolve);

    private void Dissolve() => ClubDesk.Ask(new Network.ApiClubDissolution(), _ =>
    {
        var name = Club.BelongClubData?.name ?? "";
        Club.LeaveClub();
        Popup.ClubWindow.CreateDissolutionComplete(name, GoHome);
    }, Show);
}
