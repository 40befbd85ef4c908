using QxUtil;
using static Home.SubScene;
using Footer = AeId.HomeFooter;

/// <summary>The tabs at the bottom. Each leads to the top screen of a part of the game and starts a fresh back history.</summary>
public sealed class UIFooter : UIBaseInOut
{
    private Home.SubScene sub_;
    private State state_;

    private enum State
    {
        None,
        Main,       // from the first time that it has come in
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Home);
        ae_ = Part(Id.Ae.HomeFooter);
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_.Loop = false;      // it stays where it is until a tab is lit
        UpdateBadge();
    }

    public override void DispLoop()
    {
        SelectBtn(sub_, true);
        state_ = State.Main;
    }

    /// <summary>Lights a tab; None keeps the one that is lit. <paramref name="init"/>: also when it is lit already.</summary>
    public void SelectBtn(Home.SubScene sub, bool init)
    {
        var old = sub_;
        sub_ = sub == None ? sub_ : sub;
        if (!init && (!Active || sub_ == old))
        {
            return;
        }
        var (section, next) = sub switch
        {
            Home.SubScene.Home => (Footer.HomeIn, Footer.HomeLoop),
            Card => (Footer.CharaIn, Footer.CharaLoop),
            Story => (Footer.StoryIn, Footer.StoryLoop),
            Quest => (Footer.QuestIn, Footer.QuestLoop),
            Home.SubScene.Gacha => (Footer.GachaIn, Footer.GachaLoop),
            Shop => (Footer.ShopIn, Footer.ShopLoop),
            _ => (-1, -1),
        };
        if (section >= 0)
        {
            ae_.Play(section, next);
            ae_.LoopCount = 0;
        }
    }

    public void UpdateBadge()
    {
        ae_[Footer.BadgeGacha].Visible = UserData.Gacha.GachaEnableExist();
        ae_[Footer.BadgeQuest].Visible = UserData.Quest.CheckEnableQuest;
        ae_[Footer.BadgeStory].Visible = UserData.Story.GetUnReadCount() > 0;
        ae_[Footer.BadgeChara].Visible = MasterData.Card.CheckUnlockExist();
    }

    /// <summary>The tab that was tapped in this frame.</summary>
    public Home.SubScene GetTap()
        => ae_[Footer.HomeButton].Tap ? Home.SubScene.Home
            : ae_[Footer.CharaButton].Tap ? Card
            : ae_[Footer.StoryButton].Tap ? Story
            : ae_[Footer.QuestButton].Tap ? Quest
            : ae_[Footer.GachaButton].Tap ? Home.SubScene.Gacha
            : ae_[Footer.ShopButton].Tap ? Shop
            : None;

    protected override void UpdateUI()
    {
        if (Home.HomeEnable && state_ == State.Main && GetTap() is var tab and not None)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Qx.SceneManager.BaseScene.ChangeSubScene((int)tab, -1);
            Home.HistoryClear();
        }
    }
}
