using QxUtil;
using static AeId.ClubTop;
using static Id.SYSTEM_TEXT;

/// <summary>The club's room: its signboard, the ways to members and gifts, and the wall with what everybody wrote, the newest at the lower end.</summary>
public sealed class UIClubTop : UITitled
{
    private const float UP_RANGE = 100;         // that a finger pulls the wall down for older posts
    private const int FEW = 6;                  // slips that leave room for a note below them

    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_button_ = null!;
    private Qx.AePlayer ae_note_ = null!;       // never shown: posts ask it how much room they take
    private AeScrollRoll scroll_ = null!;
    private string send_text_ = "";

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Club);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ClubTop);
        ae_title_ = TitlePart(Id.Ae.ClubTitle, AeId.ClubTitle.BackButton);
        ae_button_ = BarPart(Id.Ae.ClubTopButton);
        ae_note_ = Part(Id.Ae.OtherChat);
        scroll_ = List<AeScrollRoll>("ClubBbsArea");
    }

    public override void Init()
    {
        ae_[TextComment].String = MasterData.TextSystem[CLUB_COMMENT];
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, ClubBbsElement.LOWEST, atlas_, [.. ClubBbsElement.ROWS.Select(row => (row, GetChild(row)))]);

        (Id.Ae, Qx.Atlas)? GetChild(Id.Ae row) => row is Id.Ae.ChatSystemMessage or Id.Ae.ChatUnread ? null : (Id.Ae.IconChara128, atlas_icon_);
    }

    public override void DispIn()
    {
        base.DispIn();
        scroll_.Fill([]);
        ClubDesk.Enter(() =>
        {
            ShowClub();
            ShowText(send_text_);
            Reload();
        });
    }

    protected override void UpdateUI()
    {
        if (ae_[ClubNameEditButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            ClubDesk.EditName(() => Reload());
        }
        else if (ae_[CommentEditButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            ClubDesk.EditComment(() => Reload(marks_new: false));
        }
        else if (ae_[MemberButton].Tap)
        {
            Go(Home.SubScene.ClubMember);
        }
        else if (ae_[GiftButton].Tap)
        {
            Go(Home.SubScene.ClubGift);
        }
        else if (ae_[Input].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            InputText.Open(send_text_, Network.ApiBbsPost.TEXT_MAX, ShowText);
        }
        else if (ae_[StampButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            _ = new DialogStamp(stamp => ClubDesk.Ask(new Network.ApiBbsStamp(stamp), _ => Reload(marks_new: false), ShowClub), null);
        }
        else if (ae_[SendButton].Tap)
        {
            Send();
        }
        else if (ae_button_[AeId.ClubTopButton.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_button_[AeId.ClubTopButton.MuteButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            _ = new DialogClubMuteList(Reset);
        }
        else if (scroll_.Find<ClubBbsNote>(static note => note.TapStar) is { } liked)
        {
            GiveStar(liked);
        }
        else if (scroll_.Find<ClubBbsNote>(static note => note.TapIcon) is { } note)
        {
            OpenMenu(note);
        }
        else if (scroll_.IsPulled(UP_RANGE))
        {
            LoadOlder();
        }
    }

    /// <summary>What the player's position allows is offered, no more.</summary>
    private void ShowClub()
    {
        var club = UserData.Club;
        if (club.BelongClubData is not { } own)
        {
            return;
        }
        ClubSign.Write(ae_[TextClubName], own.name ?? "");
        ae_[TextComentDitail].String = own.comment ?? "";
        ae_[TextMemberNum].String = GameUtil.Text(CLUB_MEMBER_NUM, own.member_count, own.member_max);
        ae_[ClubNameEditButton].Visible = ae_[CommentEditButton].Visible = club.IsEditEnable;
        ae_[Badge].Visible = club.IsCanReceiveGift;
    }

    private void ShowText(string text)
    {
        send_text_ = text;
        ae_[TextInput].String = text;
    }

    // --- the wall ---

    /// <summary>Fetches what was written since, and shows the newest.</summary>
    /// <param name="marks_new">Not after the player has written something himself.</param>
    private void Reload(bool marks_new = true)
    {
        var club = UserData.Club;
        var seen = marks_new ? club.LastBbsId : 0;
        CallApi.ApiBbsReload(club.MaxBbsId, () =>
        {
            if (club.IsUpdate)
            {
                CallApi.ApiUserClubData(Show);
            }
            else
            {
                Show();
            }
        }, () => ClubDesk.LookAgain(Show));

        void Show()
        {
            ShowClub();
            ShowPosts(seen);
        }
    }

    /// <summary>Begins anew with the newest page: the player has chosen whose posts he sees.</summary>
    private void Reset()
    {
        var club = UserData.Club;
        var seen = club.LastBbsId;
        club.BbsList!.Clear();
        CallApi.ApiBbsPageLoad(0, () => ShowPosts(seen), () => ClubDesk.LookAgain(() => Reload()));
    }

    /// <param name="seen">The last post that the player had seen.</param>
    /// <param name="kept">The one that stays where it is; without it the newest are shown.</param>
    /// <param name="top">Where it lay until now: the oldest at the upper end.</param>
    private void ShowPosts(long seen, long kept = long.MaxValue, float top = 0)
    {
        var club = UserData.Club;
        var rows = new List<ClubBbsElement>();
        foreach (var post in club.Posts)
        {
            if (ClubBbsElement.Make(post, club.BelongClubData?.name ?? "", ae_note_) is not { } row)
            {
                continue;
            }
            rows.Add(row);
            if (post.Id == seen && seen != club.MaxBbsId)
            {
                rows.Add(new ClubBbsUnRead(post));
            }
        }
        club.Read();
        scroll_.Fill(rows, rows.FindIndex(row => row.Data.Id >= kept), top);
        ae_[Vacancy].Visible = rows.Count <= FEW && !rows.Exists(static row => row is ClubBbsNote);
    }

    /// <summary>Pages count from the newest post: what was written since is fetched first. The reader keeps the place.</summary>
    private void LoadOlder()
    {
        var club = UserData.Club;
        if (club.BbsList!.Count >= club.BbsTotalCount)
        {
            return;
        }
        var (seen, oldest) = (club.LastBbsId, club.BbsList.Keys.Min());
        CallApi.ApiBbsReload(
            club.MaxBbsId, () => CallApi.ApiBbsPageLoad(club.BbsList.Count / MasterData.Constants[Id.CONSTANTS.BBS_PAGE_COUNT], () => ShowPosts(seen, oldest), LookAgain), LookAgain);

        void LookAgain() => ClubDesk.LookAgain(() => Reload());
    }

    private void Send()
    {
        if (send_text_ == "")
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            return;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        ClubDesk.Ask(new Network.ApiBbsPost(send_text_), _ =>
        {
            ShowText("");
            Reload(marks_new: false);
        }, ShowClub);
    }

    private void GiveStar(ClubBbsNote note)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        ClubDesk.Ask(new Network.ApiBbsStar(note.Data.Id), result =>
        {
            note.Data.CheckStar(result.star);
            ShowPosts(UserData.Club.LastBbsId, note.Data.Id, scroll_.TopOf(note));
        }, ShowClub);
    }

    private void OpenMenu(ClubBbsNote note)
    {
        if (UserData.Club.MemberList?.Find(note.Data.UserId) is not { } author)
        {
            CommonErrorMsg.Open(MasterData.TextSystem[CLUB_BBS_MENU_ERROR]);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogClubChatMenu(note.AeElement!.X - note.AeElement.Width / 2, note.AeElement.Y, () => _ = new DialogProfile(author.Res, null, true), Mute, Report);

        void Mute() => Popup.ClubWindow.CreateMute(author.Name, null, () => ClubDesk.Ask(new Network.ApiBbsMute(author.Id), _ =>
        {
            UserData.Club.AddMute(author.Id);
            Popup.ClubWindow.CreateMuteComplete(author.Name, Reset);
        }, ShowClub));

        void Report() => Popup.ClubWindow.CreateReport(author.Name, null, () => ClubDesk.Ask(new Network.ApiBbsPostReport(note.Data.Id), _ =>
            Popup.ClubWindow.CreateReportComplete(author.Name, null), ShowClub));
    }
}
