using QxUtil;
using Layer = AeId.ReinforceCard;
using Tabs = AeId.ReinforceRightButton;
using static AtlasId.CardInfo;

/// <summary>Where one card at a time grows: six pages, whose tabs scroll. The card's living figure stands between the place and the page.</summary>
public sealed class UICardStrength() : UIStrength<CardData>(FRAME, TABS)
{
    private const float FIGURE_DEPTH = 1;       // between the place and the page
    private const float FIGURE_FLOOR = -330;    // behind the plate with the name, below which no feet show

    private static readonly Frame FRAME = new(
        Id.Ae.ReinforceCard, "CardStrengthIconList", Layer.CharaScrollArea, Layer.CharaSize, Layer.ArrowU, Layer.ArrowB, Layer.InfoButton, Layer.HelpButton, Layer.InfoArea,
        Home.SubScene.CardDetail);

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
    private AeScrollArea btn_area_ = null!;
    private Qx.AePlayer ae_btn_ = null!;
    private Engine.Node? camera_;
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

    /// <summary>The page with which the screen opens next time; -1 leaves it to the screen.</summary>
    public static Mode StartMode
    {
        get => UserData.Card.StartMode;
        set => UserData.Card.StartMode = value;
    }

    protected override CardData Selected
    {
        get => UICardDetail.SelectCard!;
        set => UICardDetail.SelectCard = value;
    }

    protected override List<CardData> All => UICardDetail.CardList;

    protected override Qx.AePlayer ae_tabs_ => ae_btn_;

    protected override Id.TIME Time => Selected.Md.time;

    protected override bool IsComplete => r_spine_.Idle;

    protected override int HelpOption => (Mode)Page switch
    {
        Mode.StarUp when Selected.IsStarMax => 4,
        Mode.Trust or Mode.Bell => Page + 1,
        _ => Page,
    };

    public override void Load()
    {
        base.Load();
        ae_btn_ = Part(Id.Ae.ReinforceRightButton);
        btn_area_ = List<AeScrollArea>("CardStrengthBtnArea");
        Own(foil_);
    }

    public override void Delete()
    {
        base.Delete();
        ClearFigure();
    }

    public override void Init()
    {
        base.Init();
        btn_area_.Init(ae_, Layer.ButtonScrollArea);
        ae_btn_.UpdatePos();
        btn_area_.Clear();
        btn_area_.Add(ae_btn_, ae_btn_[Tabs.ListSize].W, ae_btn_[Tabs.ListSize].H);
        btn_area_.ScrollBarVisible(false);
    }

    public override void DispIn()
    {
        if (camera_ == null)
        {
            var camera = SpineCamera.Create(Qx.Layer.MAIN2_SPINE, FIGURE_DEPTH);
            (camera.Openings, camera_) = ([new(Bottom: FIGURE_FLOOR)], camera.Node);
        }
        ae_btn_.Play("In", "Loop");
        ae_btn_.LoopCount = 0;      // it may have left before its way out was over
        btn_area_.ResetScrollPosition();
        UICardDetail.NeedCards();
        if (StartMode >= 0)
        {
            (Page, StartMode) = ((int)StartMode, (Mode)(-1));
        }
        else if (Home.LastSubScene == Home.SubScene.CardDetail)
        {
            Page = (int)Mode.Lvup;
        }
        base.DispIn();
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(ae_btn_);
        r_spine_.FadeOut(ReplaceableObject.FADE_TIME);
    }

    public override void DispStop()
    {
        base.DispStop();
        ClearFigure();
    }

    public override void UpdateBadge()
    {
        UserData.Card.UpdateStrengthBadge();
        base.UpdateBadge();
    }

    /// <summary>Makes the picture of the selected card glitter if it can.</summary>
    public void SetKiraCard(AeLayerKiraCard layer) => foil_.Set(layer, Selected.Rank, Selected.Md.kira_card);

    protected override StrengthBase<CardData>[] MakePages(StatusUpText stats_text) =>
    [
        new CardStrengthLv(r_spine_, stats_text, this),
        new CardStrengthDiscipline(r_spine_, stats_text, this),
        new CardStrengthSkill(r_spine_, stats_text, this),
        new CardStrengthStar(r_spine_, stats_text, this),
        new CardStrengthTrust(r_spine_, stats_text, this),
        new CardStrengthBell(r_spine_, stats_text, this),
    ];

    protected override ElementBase MakeIcon(CardData record) => new CardIconElement(record);

    protected override void UpdateUI()
    {
        btn_area_.ShowArrows(ae_[Layer.Arrow2U], ae_[Layer.Arrow2B]);
        base.UpdateUI();
    }

    protected override bool IsTabTapped(int button) => btn_area_.FindTap(button) != null;

    protected override void ShowPage()
    {
        var is_bell_open = UserData.Flags[Id.FLAGS.OPEN_BELL];
        if (!is_bell_open || MasterData.EventSchedule.IsActive(MasterData.Flags[(int)Id.FLAGS.OPEN_BELL].param1))
        {
            ae_btn_[Tabs.BellButton].Visible = is_bell_open;
        }
        BringFigure();
        base.ShowPage();
        var star = (Qx.AeLayerButton)ae_btn_[Tabs.StarButton];
        star.TexTap = atlas_[Selected.IsStarMax ? BtnProtectUpOn : BtnStarUpOn];
        if (Selected.IsStarMax)
        {
            star.Texture = atlas_[Page == (int)Mode.StarUp ? BtnProtectUpAct : BtnProtectUp];
        }
    }

    /// <summary>Lets go of what only the last card needed.</summary>
    private void BringFigure()
    {
        if (last_atlas_id_ >= 0 && last_atlas_id_ != Selected.Md.card)
        {
            Loader.Atlas.Clear(last_atlas_id_);
        }
        if (last_prefab_id_ >= 0 && last_prefab_id_ != Selected.Md.battle_spine)
        {
            r_spine_.ClearSpine(true);
        }
        (last_atlas_id_, last_prefab_id_) = (Selected.Md.card, Selected.Md.battle_spine);
        r_spine_.LoadChara<SpineObject>(last_prefab_id_);
    }

    private void ClearFigure()
    {
        r_spine_.ClearSpine(false);
        camera_?.Destroy();
        camera_ = null;
    }
}
