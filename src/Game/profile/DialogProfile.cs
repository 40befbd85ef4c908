/*
 * Shows the data of another player and leads on to following them or to the cards they lend. The
 * constructor makes the parts, DispIn fills in the texts and the card, and UpdateUI answers one
 * button at a time. ShowFollow decides whether the follow button is seen, once on opening and
 * again when DialogFollow has closed.
 */
using Engine;
using QxUtil;
using static AeId.OtherProf;

/// <summary>Another player's pass.</summary>
public sealed class DialogProfile : TitledDialog
{
    private readonly Network.Api.CommonOtherUserResultData user_;
    private readonly bool follow_;

    /// <param name="user">Who is shown.</param>
    /// <param name="on_end">When it has closed, in whatever way.</param>
    /// <param name="follow">The player may be followed from here.</param>
    public DialogProfile(Network.Api.CommonOtherUserResultData user, Action? on_end, bool follow)
        : base(on_end)
    {
        (user_, follow_) = (user, follow);
        atlas_ = Borrow(Id.Atlas.Profile);
        ae_ = Part(Id.Ae.OtherProf);
        // Has to be called before the dialog is shown, since TitledDialog plays and draws the bar
        // without asking whether there is one.
        TitlePart(Id.Ae.ProfileTitle, AeId.ProfileTitle.BackButton);
    }

    /// <summary>
    /// Tells the base which taps hit the window itself, as against those beside it, which close it.
    /// </summary>
    protected override bool DialogTap => ae_[FrmNaka].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextUserName].String = user_.name ?? "";
        ae_[TextName].String = MasterData.Titles[user_.title_id1, user_.title_id2, user_.title_id3];
        ae_[TextUserLv].String = user_.lv.ToComma();
        ae_[TextClub].String = string.IsNullOrEmpty(user_.club) ? MasterData.TextSystem[Id.SYSTEM_TEXT.PROFILE_CLUB_NONE] : user_.club;
        ae_[TextFollowNum].String = (user_.follow_count, user_.follow_max).ToFraction();
        ae_[TextComment].String = user_.text ?? "";
        ae_[TextUserID].String = user_.inquiry_id ?? "";
        IconUtil.IconTaskSet(ae_[Charapos], Loader.Atlas.LoadAsync(MasterData.Card[user_.card].card), false);
        ShowFollow();
    }

    protected override void UpdateUI()
    {
        if (ae_[CopyButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            CommonErrorMsg.Open(MasterData.TextSystem[Id.SYSTEM_TEXT.PROFILE_USER_ID_COPY]);
            // The same id as in TextUserID; a player without one leaves the clipboard with an
            // empty text.
            Host.Clipboard = user_.inquiry_id ?? "";
        }
        else if (ae_[FollowButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            // ShowFollow reads UserData.Follow anew, so the button goes after a follow and stays
            // if the player declined.
            _ = new DialogFollow(user_, ShowFollow);
        }
        else if (ae_[Sppor__Button].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogProfileSupport(user_.supports, null);
        }
    }

    /// <summary>
    /// Needs all three: the caller allows it, the pass isn't the player's own, which the inquiry id
    /// tells, and the player isn't followed yet, which the user id tells.
    /// </summary>
    private void ShowFollow() => ae_[FollowButton].Visible = follow_ && user_.inquiry_id != UserData.InquiryId && !UserData.Follow.ContainsKey(user_.id);
}
