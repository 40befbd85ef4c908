using QxUtil;
using Frame = AeId.ReinforceCard;
using Tabs = AeId.ReinforceRightButton;
using static AtlasId.CardInfo;

/// <summary>Where one card at a time grows: six pages, each for another kind of step, and a strip of cards to choose from.</summary>
public sealed class UICardStrength : UITitled
{
    private const float FIGURE_DEPTH = 1;       // between the place and the page

    private static readonly Tab[] TABS =        // by mode
    [
        new(Tabs.LvButton, Tabs.LvBadge, BtnLvUp, BtnLvUpAct, Id.Ae.CardLvTitle, static card => card.IsLvUpEnable),
        new(Tabs.TrainButton, Tabs.TrainBadge, BtnTrainUp, BtnTrainUpAct, Id.Ae.CardTrainTitle, static card => card.IsDiciplineUpEnable),
        new(Tabs.SkillButton, Tabs.SkillBadge, BtnSkillUp, BtnSkillUpAct, Id.Ae.CardSkillTitle, static card => card.IsSkillUpEnable),
        new(Tabs.StarButton, Tabs.StarBadge, BtnStarUp, BtnStarUpAct, Id.Ae.CardStarTitle, static card => card.IsStarUpEnable),
        new(Tabs.TrustButton, Tabs.TrustBadge, BtnTrustUp, BtnTrustUpAct, Id.Ae.CardTrustTitle, static card => card.IsTrustEnable),
        new(Tabs.BellButton, Tabs.BellBadge, BtnBellUp, BtnBellUpAct, Id.Ae.CardBellTitle, static card => card.IsBellEnable),
    ];

    private readonly ReplaceableObject r_spine_ = new();
    private readonly CardFoil foil_ = new();
    private readonly Dictionary<Mode, CardStrengthBase> ui_list_ = [];
    private IconStrip? strip_;
    private AeScrollArea? btn_area_;
    private Qx.AePlayer? ae_btn_;
    private Qx.AePlayer[] ae_titles_ = [];      // by mode
    private Qx.Atlas? atlas_icon_;
    private StatusUpText? stats_text_;
    private CardStrengthBase? ui_now_;
    private Engine.Node? camera_;
    private State state_;
    private Mode mode_;     // stays between visits
    private Id.Atlas last_atlas_id_ = (Id.Atlas)(-1);
    private Id.Prefab last_prefab_id_ = (Id.Prefab)(-1);

    /// <summary>The pages of the growth screen.</summary>
    public enum Mode
    {
        Lvup,
        Discipline,
        Skill,
        StarUp,
        Trust,
        Bell,
        Max,
    }

    private enum State
    {
        None,       // another screen comes, or a window is open
        Start,      // figure and icons are on their way
        Main,
    }

    private readonly record struct Tab(int Button, int Badge, int Plain, int Active, Id.Ae Title, Func<CardData, bool> CanGrow);

    /// <summary>The page with which the screen opens next time; -1 leaves it to the screen.</summary>
    public static Mode StartMode
    {
        get => UserData.Card.StartMode;
        set => UserData.Card.StartMode = value;
    }

    public override bool Ready
        => AllReady(atlas_icon_, ae_btn_) && AllReady(ae_titles_) && stats_text_ is { Ready: true } && ui_list_.Values.All(static page => page.Ready) && base.Ready;

    private static CardData Card => UICardDetail.SelectCard!;

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        Qx.Atlas[] atlases = [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.ReinforceCard, atlases);
        ae_bg_ = Loader.AePlayer.LoadAsync(Id.Ae.ReinforceBg, atlases);
        ae_btn_ = Loader.AePlayer.LoadAsync(Id.Ae.ReinforceRightButton, atlases);
        ae_titles_ = Array.ConvertAll(TABS, tab => Loader.AePlayer.LoadAsync(tab.Title, atlases));
        ae_title_ = ae_titles_[(int)mode_];
        strip_ = new IconStrip("CardStrengthIconList");
        btn_area_ = ScrollList.Get<AeScrollArea>("CardStrengthBtnArea", "CanvasFit");
        stats_text_ = new StatusUpText();
        ui_list_.Add(Mode.Lvup, new CardStrengthLv(r_spine_, stats_text_, this));
        ui_list_.Add(Mode.Trust, new CardStrengthTrust(r_spine_, stats_text_, this));
        ui_list_.Add(Mode.Discipline, new CardStrengthDiscipline(r_spine_, stats_text_, this));
        ui_list_.Add(Mode.StarUp, new CardStrengthStar(r_spine_, stats_text_, this));
        ui_list_.Add(Mode.Skill, new CardStrengthSkill(r_spine_, stats_text_, this));
        ui_list_.Add(Mode.Bell, new CardStrengthBell(r_spine_, stats_text_, this));
    }

    public override void Delete()
    {
        base.Delete();
        ae_btn_?.Delete();
        ae_titles_.SafeDelete();
        stats_text_?.Delete();
        foreach (var page in ui_list_.Values)
        {
            page.Delete();
        }
        ui_list_.Clear();
        (strip_, btn_area_, ae_btn_, ae_titles_, atlas_icon_, stats_text_, ui_now_) = (null, null, null, [], null, null, null);
        foil_.Delete();
        ClearFigure();
    }

    public override void Init()
    {
        strip_!.Init(ae_!, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
        btn_area_!.Init(ae_!, Frame.ButtonScrollArea);
        ae_btn_!.UpdatePos();
        btn_area_.Clear();
        btn_area_.Add(ae_btn_, ae_btn_[Tabs.ListSize].W, ae_btn_[Tabs.ListSize].H);
        btn_area_.ScrollBarVisible(false);
        foreach (var page in ui_list_.Values)
        {
            page.Init();
        }
    }

    public override void DispIn()
    {
        camera_ = SpineCamera.Create(Qx.Layer.MAIN2_SPINE, FIGURE_DEPTH).Node;
        ae_btn_!.Play("In", "Loop");
        btn_area_!.Node.SetActive(true);
        btn_area_.Visible = false;
        btn_area_.ResetScrollPosition();
        if (UICardDetail.CardList is not { Count: > 0 })
        {
            var cards = SortUtil.CardSort(SortUtil.GetData(SortUtil.eList.CardList));
            UICardDetail.CardList = cards.Count > 0 ? cards : [.. UserData.Card.Values];        // the filter of the list may let none pass
            UICardDetail.SelectCard = UICardDetail.CardList[0];
        }
        if (StartMode >= 0)
        {
            (mode_, StartMode) = (StartMode, (Mode)(-1));
        }
        else if (Home.LastSubScene == Home.SubScene.CardDetail)
        {
            mode_ = Mode.Lvup;
        }
        Reload();
        base.DispIn();
    }

    public override void DispOut()
    {
        base.DispOut();
        stats_text_!.Reset();
        PlayOut(ae_btn_!);
        strip_!.Hide();
        btn_area_!.Node.SetActive(false);
        r_spine_.FadeOut(ReplaceableObject.FADE_TIME);
        ui_now_!.End();
        var is_out = CheckFunc;
        CheckFunc = () => (is_out == null || is_out()) && !Network.System.Active;       // the page may have sent what was still to be sent
    }

    public override void DispStop()
    {
        base.DispStop();
        ui_now_!.Ae.Stop();
        ClearFigure();
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            ui_now_?.Disp();
            stats_text_!.Disp();
        }
    }

    /// <summary>Begins anew with the selected card, which a page has changed so far that tabs and strip look different.</summary>
    public void Reload()
    {
        strip_!.Fill(UICardDetail.CardList.Select(static card => new CardIconElement(card)), Math.Max(0, UICardDetail.CardList.IndexOf(Card)));
        Setup();
    }

    /// <summary>After each step: other steps may have become possible, or none.</summary>
    public void UpdateBadge()
    {
        UserData.Card.UpdateStrengthBadge();
        strip_!.Refresh();
        ShowBadges();
    }

    /// <summary>Makes the picture of the selected card glitter if it can.</summary>
    public void SetKiraCard(AeLayerKiraCard layer) => foil_.Set(layer, Card, Card.Md.kira_card);

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Start when r_spine_.Idle && strip_!.Ready:
                strip_.Show();
                btn_area_!.Visible = true;
                state_ = State.Main;
                break;
            case State.Start:
                return;
            case State.Main:
                UpdateTaps();
                break;
        }
        if (state_ != State.Start)
        {
            ui_now_!.UpdateMain();
        }
    }

    private void UpdateTaps()
    {
        btn_area_!.ShowArrows(ae_![Frame.Arrow2U], ae_[Frame.Arrow2B]);
        if (ae_title_![AeId.CardLvTitle.BackButton].Tap)
        {
            state_ = State.None;
            GoBack();
        }
        else if (ae_[Frame.InfoButton].Tap)
        {
            state_ = State.None;
            Go(Home.SubScene.CardDetail);
        }
        else if (ae_[Frame.HelpButton].Tap)
        {
            state_ = State.None;
            OpenHelp(() => state_ = State.Main, GetUrlOption());
        }
        else if (strip_!.Step())
        {
            UICardDetail.SelectCard = UICardDetail.CardList[strip_.Selected];
            Setup();
        }
        else if (Array.FindIndex(TABS, tab => btn_area_.FindTap(tab.Button) != null) is >= 0 and var tapped)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            if ((Mode)tapped != mode_)
            {
                mode_ = (Mode)tapped;
                Setup();
            }
        }
    }

    private int GetUrlOption() => mode_ switch
    {
        Mode.StarUp when Card.IsStarMax => 4,
        Mode.Trust or Mode.Bell => (int)mode_ + 1,
        _ => (int)mode_,
    };

    /// <summary>Shows the selected card on the page of the mode.</summary>
    private void Setup()
    {
        var is_bell_open = UserData.Flags[Id.FLAGS.OPEN_BELL];
        if (!is_bell_open || MasterData.EventSchedule.IsActive(MasterData.Flags[(int)Id.FLAGS.OPEN_BELL].param1))
        {
            ae_btn_![Tabs.BellButton].Visible = is_bell_open;
        }
        ui_now_?.End();
        ui_now_?.Ae.Stop();
        stats_text_!.Reset();
        ShowTabs();
        ShowBadges();
        BringFigure();
        ui_now_ = ui_list_[mode_];
        ae_![Frame.InfoArea].AePlayer = ui_now_.Ae;
        ui_now_.Start(Card);
        ae_title_!.Stop();
        ae_title_ = ae_titles_[(int)mode_];
        ae_title_.Play("Loop", null);
        state_ = State.Start;
    }

    private void ShowTabs()
    {
        for (var i = 0; i < TABS.Length; i++)
        {
            ae_btn_![TABS[i].Button].Texture = atlas_![(Mode)i == mode_ ? TABS[i].Active : TABS[i].Plain];
        }
        var star = (Qx.AeLayerButton)ae_btn_![Tabs.StarButton];
        star.TexTap = atlas_![Card.IsStarMax ? BtnProtectUpOn : BtnStarUpOn];
        if (Card.IsStarMax)
        {
            star.Texture = atlas_[mode_ == Mode.StarUp ? BtnProtectUpAct : BtnProtectUp];
        }
    }

    private void ShowBadges()
    {
        foreach (var tab in TABS)
        {
            ae_btn_![tab.Badge].Visible = ae_btn_[tab.Button].Visible && tab.CanGrow(Card);
        }
    }

    /// <summary>Lets go of what only the last card needed.</summary>
    private void BringFigure()
    {
        if (last_atlas_id_ >= 0 && last_atlas_id_ != Card.Md.card)
        {
            Loader.Atlas.Clear(last_atlas_id_);
        }
        if (last_prefab_id_ >= 0 && last_prefab_id_ != Card.Md.battle_spine)
        {
            r_spine_.ClearSpine(true);
        }
        (last_atlas_id_, last_prefab_id_) = (Card.Md.card, Card.Md.battle_spine);
        r_spine_.LoadChara<SpineObject>(last_prefab_id_);
    }

    private void ClearFigure()
    {
        r_spine_.ClearSpine(false);
        camera_?.Destroy();
        camera_ = null;
    }
}
