using Engine;
using QxUtil;
using static AeId.MyProfile;
using static Id.SYSTEM_TEXT;

/// <summary>The player's own pass: name, titles and comment, and the card that stands for the player.</summary>
public sealed class UIProfile : UITitled
{
    private readonly CardFoil foil_ = new();
    private AeLayerKiraCard picture_ = null!;

    private static PlayerData Player => UserData.Player;

    /// <summary>In stars; 1 should the card not be the player's.</summary>
    private static int Rank => UserData.Card.GetByCardId(Player.HomeCard)?.Rank ?? 1;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Profile);
        ae_ = Part(Id.Ae.MyProfile);
        ae_title_ = TitlePart(Id.Ae.ProfileTitle, AeId.ProfileTitle.BackButton);
        Own(foil_);
    }

    public override void Init() => ae_[Charapos] = picture_ = new AeLayerKiraCard();

    public override void DispIn()
    {
        base.DispIn();
        ae_[TextUserName].String = Player.UserName;
        ae_[TextName].String = Player.UserTitle;
        ae_[TextUserLv].String = Player.Lv.ToComma();
        ae_[TextClub].String = UserData.Club.Belong ? UserData.Club.BelongClubData!.name ?? "" : MasterData.TextSystem[PROFILE_CLUB_NONE];
        ae_[TextFollowNum].String = (UserData.Follow.Count, Player.FollowMax).ToFraction();
        ae_[TextUserID].String = UserData.InquiryId ?? "";
        ShowComment();
        var card = MasterData.Card[Player.HomeCard];
        IconUtil.IconTaskSet(picture_, Loader.Atlas.LoadAsync(card.card), false);
        foil_.Set(picture_, Rank, card.kira_card);
    }

    protected override void UpdateUI()
    {
        if (ae_[UserNameEditButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogInput1(
                MasterData.TextSystem[PROFILE_USE_NAME_CHANGE_CAPTION], MasterData.TextSystem[PROFILE_USE_NAME_CHANGE_MSG], Player.UserName,
                MasterData.Constants[Id.CONSTANTS.NAME_MAX], ChangeName, null);
        }
        else if (ae_[CommentEditButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogInput3(
                MasterData.TextSystem[PROFILE_COMMENT_CHANGE_CAPTION], MasterData.TextSystem[PROFILE_COMMENT_CHANGE_MSG], Player.IntroText,
                MasterData.Constants[Id.CONSTANTS.USER_COMMENT_MAX], ChangeComment, null);
        }
        else if (ae_[CopyButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            CommonErrorMsg.Open(MasterData.TextSystem[PROFILE_USER_ID_COPY]);
            Host.Clipboard = UserData.InquiryId ?? "";
        }
        else if (ae_[LoupeButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogCardViewer(Player.HomeCard, Rank, null, Qx.Layer.CARD);
        }
        else if (ae_[VoiceButton].Tap)
        {
            SoundUtil.VoicePlay(Player.HomeCard, OutGameVoice.Home);
        }
        else if (FindScreen() is not Home.SubScene.None and var screen)
        {
            Go(screen);
        }
    }

    private Home.SubScene FindScreen()
        => ae_[NameEditButton].Tap ? Home.SubScene.UserTitle
            : ae_[CharaChangeButton].Tap ? Home.SubScene.HomeCardSelect
            : ae_[SupportButton].Tap ? Home.SubScene.SupportSetting
            : ae_[FollowListButton].Tap ? Home.SubScene.Follow
            : Home.SubScene.None;

    private void ShowComment()
    {
        ae_[TextComment].String = Player.IntroText;
        ae_[Invitation].Visible = string.IsNullOrEmpty(Player.IntroText);
    }

    private void ChangeName(string typed)
    {
        var name = typed.Trim();
        WebUtility.Connect(new Network.ApiUserNameChange(name), result =>
        {
            if (!result.success)
            {
                TellRefusal(result.empty_check ? COM_INPUT_TEXT_ERR : COM_INPUT_EMPTY_ERROR);
                return;
            }
            ae_[TextUserName].String = Player.UserName = name;
            Preferences.Set(Config.USER_NAME_KEY, name);
            Preferences.Flush();
        });
    }

    private void ChangeComment(string typed)
    {
        var comment = typed.Replace("\n", "");
        WebUtility.Connect(new Network.ApiUserTextChange(comment), result =>
        {
            if (!result.success)
            {
                TellRefusal(COM_INPUT_TEXT_ERR);
                return;
            }
            CallApi.CompleteOnce(Id.FLAGS.TUTORIAL_MISSION_PROFILE);
            Player.IntroText = comment;
            ShowComment();
        });
    }

    private static void TellRefusal(Id.SYSTEM_TEXT reason)
        => Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[reason], null);
}
