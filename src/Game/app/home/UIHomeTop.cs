using QxUtil;
using Left = AeId.HomeUILeft;
using Name = AeId.HomeUserName;
using Right = AeId.HomeUIRight;

/// <summary>The hub's main screen: the home card speaks when touched; around it lie the ways to everything that is not in the footer.</summary>
public sealed class UIHomeTop : UIBaseInOut
{
    private const float VOICE_W = 1536;     // where a touch reaches the home card
    private const float VOICE_H = 756;

    private Qx.AePlayer? ae_left_;
    private Qx.AePlayer? ae_name_;
    private ValueObserve<string>? name_;
    private ValueObserve<string>? title_;
    private Sound.Player? voice_;
    private State state_;

    private enum State
    {
        None,       // a page is open, or the next screen is on its way
        Main,
    }

    public override bool Ready => AllReady(ae_left_, ae_name_) && base.Ready;

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Home);
        ae_ = Part(Id.Ae.HomeUIRight);
        ae_left_ = Part(Id.Ae.HomeUILeft);
        ae_name_ = Part(Id.Ae.HomeUserName);
    }

    public override void Delete()
    {
        base.Delete();
        ae_left_.SafeDelete();
        ae_name_.SafeDelete();
        (ae_left_, ae_name_) = (null, null);
        StopVoice();
    }

    public override void Init()
    {
        name_ = new ValueObserve<string>(text => ae_name_![Name.TextUserName].String = text);
        title_ = new ValueObserve<string>(text => ae_name_![Name.TextTitle].String = text);
        foreach (var layer in (ReadOnlySpan<int>)[Left.BannerArrowL, Left.BannerArrowR, Left.BannerPageArea, Left.BannerArea, Left.BannerFrame, Left.BannerBack])
        {
            ae_left_![layer].Visible = false;       // the carousel draws them
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_left_!.Play("In", "Loop");
        ae_name_!.Play("In", "Loop");
        if (Home.BanneInstance is { } banner)
        {
            banner.Reload(false);
            banner.Open(null);
        }
        UserData.Treasure.CheckFinish();
        Setup();
        state_ = State.Main;
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(ae_left_!);
        PlayOut(ae_name_!);
        Home.BanneInstance?.Close(null);
        StopVoice();
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            ae_left_!.Disp();
            ae_name_!.Disp();
        }
    }

    public void Setup()
    {
        ae_left_![Left.BadgeArea1].Visible = MasterData.Campaign.GetEnableCampaign();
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
        ae[Right.BadgeKinomaru].Visible = Home.Has(Home.SubScene.Kinomaru) && UserData.Flags[Id.FLAGS.OPEN_KINOMAR] && (kinomaru.IsOrderEnable || kinomaru.IsClear);
        ae[Right.BadgeClub].Visible = Home.Has(club.ClubTop) && (club.IsCanRaid || club.IsCanRead || club.IsCanReceiveGift);
        ae[Right.BadgeMission].Visible = Home.Has(Home.SubScene.Mission) && (UserData.Mission.CountNoReceive() >= 1 || UserData.Mission.CheckNewEventId());
        ae[Right.BadgePresent].Visible = Home.Has(Home.SubScene.Present) && UserData.Present.CheckNoRecv();
    }

    protected override void UpdateUI()
    {
        if (state_ != State.Main)
        {
            return;
        }
        if (ae_[Right.InfoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            state_ = State.None;
            _ = new DialogWebView(MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_INFO], MasterData.TextSystem[Id.SYSTEM_TEXT.URL_INFORMATION], () =>
            {
                CallApi.ApiUnreadInfoCount(UpdateBadge);
                state_ = State.Main;
            });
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
        else if (ae_left_![Left.BadgeArea1].Tap)
        {
            Go(Home.SubScene.Campaign);
        }
        else if (ae_name_![Name.NameFrame].Tap)
        {
            Go(Home.SubScene.Profile);
        }
        else if (Qx.Touch.CheckTap(0, 0, VOICE_W, VOICE_H, 0) && Home.BanneInstance?.BannerArea is not { Tap: true } && voice_ is not { Playing: true })
        {
            voice_ = SoundUtil.VoicePlay(UserData.Player.HomeCard, OutGameVoice.Home);
        }
    }

    private static void Go(Home.SubScene screen)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
    }

    private static void GoToShrine()
    {
        if (UserData.Flags[Id.FLAGS.OPEN_KINOMAR])
        {
            Go(Home.SubScene.Kinomaru);
            return;
        }
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        CommonErrorMsg.Open(MasterData.TextSystem[Id.SYSTEM_TEXT.QUEST_TOP_UNLOCK_CONTENTS_ERROR]);
    }

    private void StopVoice()
    {
        voice_?.Stop(0);
        voice_ = null;
    }
}
