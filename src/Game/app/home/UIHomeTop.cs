using QxUtil;
using Left = AeId.HomeUILeft;
using Name = AeId.HomeUserName;
using Right = AeId.HomeUIRight;

/// <summary>The hub's main screen: the home card speaks when touched; around it lie the ways to everything that is not in the footer.</summary>
public sealed class UIHomeTop : UITitled
{
    private const float VOICE_W = 1536;     // where a touch reaches the home card
    private const float VOICE_H = 756;

    private Qx.AePlayer ae_left_ = null!;
    private ValueObserve<string>? name_;
    private ValueObserve<string>? title_;
    private Sound.Player? voice_;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Home);
        ae_ = Part(Id.Ae.HomeUIRight);
        ae_title_ = Part(Id.Ae.HomeUserName);
        ae_left_ = BarPart(Id.Ae.HomeUILeft);
    }

    public override void Delete()
    {
        base.Delete();
        StopVoice();
    }

    public override void Init()
    {
        name_ = new ValueObserve<string>(text => ae_title_[Name.TextUserName].String = text);
        title_ = new ValueObserve<string>(text => ae_title_[Name.TextTitle].String = text);
        foreach (var layer in (ReadOnlySpan<int>)[Left.BannerArrowL, Left.BannerArrowR, Left.BannerPageArea, Left.BannerArea, Left.BannerFrame, Left.BannerBack])
        {
            ae_left_[layer].Visible = false;       // the carousel draws them
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        if (Home.BanneInstance is { } banner)
        {
            banner.Reload(false);
            banner.Open(null);
        }
        UserData.Treasure.CheckFinish();
        CallApi.RefreshShrine(UpdateBadge);
        Setup();
    }

    public override void DispOut()
    {
        base.DispOut();
        Home.BanneInstance?.Close(null);
        StopVoice();
    }

    public void Setup()
    {
        ae_left_[Left.BadgeArea1].Visible = MasterData.Campaign.GetEnableCampaign();
        UpdateBadge();
        name_!.Value = UserData.Player.UserName;
        title_!.Value = UserData.Player.UserTitle;
        ae_[Right.KinomaruButtonHold].Visible = !UserData.Flags[Id.FLAGS.OPEN_KINOMAR];
    }

    /// <summary>Also called when an answer changed what is unread, which may be after the hub is gone.</summary>
    public void UpdateBadge()
    {
        if (ae_ is not { Ready: true } ae)
        {
            return;
        }
        var kinomaru = UserData.Kinomaru;
        var club = UserData.Club;
        ae[Right.BadgeInfo].Visible = UserData.Notice.NormalUnReadCount > 0;
        ae[Right.BadgeKinomaru].Visible = UserData.Flags[Id.FLAGS.OPEN_KINOMAR] && (kinomaru.IsOrderEnable || kinomaru.IsClear);
        ae[Right.BadgeClub].Visible = club.IsCanRaid || club.IsCanRead || club.IsCanReceiveGift;
        ae[Right.BadgeMission].Visible = UserData.Mission.CountNoReceive() >= 1 || UserData.Mission.CheckNewEventId();
        ae[Right.BadgePresent].Visible = UserData.Present.CheckNoRecv();
    }

    protected override void UpdateUI()
    {
        if (ae_[Right.InfoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogWebView(
                MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_INFO], MasterData.TextSystem[Id.SYSTEM_TEXT.URL_INFORMATION], () => CallApi.ApiUnreadInfoCount(UpdateBadge));
        }
        else if (ae_[Right.MissionButton].Tap)
        {
            Go(Home.SubScene.Mission);
        }
        else if (ae_[Right.PresentButton].Tap)
        {
            Go(Home.SubScene.Present);
        }
        else if (ae_[Right.MenuButton].Tap)
        {
            Go(Home.SubScene.Menu);
        }
        else if (ae_[Right.KinomaruButton].Tap)
        {
            GoToShrine();
        }
        else if (ae_[Right.ClubButton].Tap)
        {
            Go(UserData.Club.ClubTop);
        }
        else if (ae_left_[Left.BadgeArea1].Tap)
        {
            Go(Home.SubScene.Campaign);
        }
        else if (ae_title_[Name.NameFrame].Tap)
        {
            Go(Home.SubScene.Profile);
        }
        else if (Qx.Touch.CheckTap(0, 0, VOICE_W, VOICE_H, 0) && Home.BanneInstance?.BannerArea is not { Tap: true })
        {
            if (voice_ is not { Playing: true })
            {
                voice_ = SoundUtil.VoicePlay(UserData.Player.HomeCard, OutGameVoice.Home);
            }
            Home.CardReply(voice_);
        }
    }

    private static void GoToShrine()
    {
        if (UserData.Flags[Id.FLAGS.OPEN_KINOMAR])
        {
            Go(Home.SubScene.Kinomaru);
            return;
        }
        Refuse(Id.SYSTEM_TEXT.QUEST_TOP_UNLOCK_CONTENTS_ERROR);
    }

    private void StopVoice()
    {
        voice_?.Stop(0);
        voice_ = null;
    }
}
