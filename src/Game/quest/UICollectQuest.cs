using QxUtil;
using static Id.SYSTEM_TEXT;
using Banner = AeId.QuestCollectList;
using Main = AeId.QuestCollect;
using Stage = AeId.QuestCollectStage;
using Upper = AeId.QuestCollectUpper;

/// <summary>The quests for materials: first their banners, then the stages of the chosen one under its banner.</summary>
public sealed class UICollectQuest : UIQuestList
{
    private const int ROWS = 7;

    private static readonly int[] CAMPAIGN_LAYER = [Upper.IconCampaign1, Upper.IconCampaign2, Upper.IconCampaign3];

    private AeScrollView scroll_top_ = null!;
    private Qx.AePlayer ae_stage_ = null!;
    private Qx.AePlayer ae_select_ = null!;
    private Qx.AePlayer ae_bottom_ = null!;
    private Qx.AePlayer ae_upper_ = null!;
    private Qx.AePlayer? page_;         // none while one makes room for the other
    private SubscriptionData[]? subsc_;

    /// <summary>What was chosen last; -1 is the page of the banners. It outlives the screen: a battle leads back to the stages.</summary>
    public static int SelectCollect { get; set; } = -1;

    protected override Id.FLAGS? Guide => page_ == ae_ && Active ? Id.FLAGS.TUTORIAL_DAILY : null;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.QuestTop);
        ae_ = Part(Id.Ae.QuestCollect);
        ae_title_ = Part(Id.Ae.QuestCollectTitle);
        ae_bottom_ = BarPart(Id.Ae.QuestCollectBottom);
        ae_upper_ = BarPart(Id.Ae.QuestCollectUpper);
        ae_stage_ = Part(Id.Ae.QuestCollectStage);
        ae_select_ = Part(Id.Ae.QuestCollectList);
        scroll_ = List<AeScrollView>("CollectQuestList");
        scroll_top_ = List<AeScrollView>("CollectTopList");
    }

    public override void Init()
    {
        scroll_top_.Init(ae_, Main.ListArea, Main.ScrollBarArea, Main.ListSize, Id.Ae.QuestCollectList, [atlas_]);
        ae_stage_.UpdatePos();
        var size = ae_stage_[Stage.ListSize];
        scroll_.Init(
            ae_stage_, Stage.StageListArea, Id.Ae.QuestCollectStageClear, atlas_, size.W, size.H, ROWS, 1, Stage.ScrollBarArea,
            [Id.Ae.IconItem128, Id.Ae.QuestCollectStageNext], [Loader.Atlas.LoadAsync(Id.Atlas.Icon), atlas_], Stage.StageListMask);
        scroll_.IsAeAnimation = scroll_top_.IsAeAnimation = scroll_top_.HasPlaces = true;
        ae_stage_[Stage.SelectList].AePlayer = ae_select_;
        ae_select_.Play();
    }

    public override void DispIn()
    {
        page_ = null;
        subsc_ = UserData.Subscription.GetDailyQuestSubscription();
        if (Home.LastSubScene == Home.SubScene.Quest || IsUsedUp)
        {
            SelectCollect = -1;
        }
        CallApi.ApiGetOpenedQuest(false, ShowPage);
    }

    public override void DispLoop() { }

    public override void DispOut()
    {
        base.DispOut();
        if (ae_stage_.Active)
        {
            PlayOut(ae_stage_);
        }
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_stage_.Stop();
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            ae_stage_.Disp();
        }
    }

    protected override void UpdateUI()
    {
        if (page_ == null)
        {
            return;
        }
        if (!page_.Active)
        {
            if (scroll_.Visible || scroll_top_.Visible)
            {
                Array.ForEach([page_, ae_bottom_, ae_upper_, ae_title_], PlayIn);       // with each page anew, and with its list
            }
            return;
        }
        if (ae_title_[AeId.QuestCollectTitle.BtnBackTop].Tap || (page_ == ae_stage_ && ae_stage_[Stage.SelectList].Tap))
        {
            if (page_ == ae_)
            {
                GoBack();
                return;
            }
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Turn(-1);
        }
        else if (campaign_icons_.Tap)
        {
            campaign_icons_.OpenPop();
        }
        else if (ae_upper_[Upper.MissionButton].Tap)
        {
            Go(Home.SubScene.Mission);
        }
        else if (ae_upper_[Upper.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (scroll_top_.FindTap() is CollectNode { Collect: var collect })
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Turn(collect.id);
        }
        else if (scroll_.FindTap() is StageElementCollect cell)
        {
            OpenStage(cell);
        }
    }

    /// <summary>Fills a banner, in the list or over the stages.</summary>
    public static void SetCollectTopNode(Qx.AePlayer ae, MasterCollect.Items md)
    {
        var type = MasterData.QuestArea[md.area].type;
        ae[Banner.TextTitle].String = md.text;
        IconUtil.IconTaskSet(ae[Banner.Banner], Loader.Atlas.LoadAsync(md.BannerAtlas), false);
        ae[Banner.TagCollect].Visible = type == Id.QUEST_TYPE.DAILY;
        ae[Banner.TagExtra].Visible = type == Id.QUEST_TYPE.EXTRA;
        ae[Banner.TextInfo].String = GetPlays(md) is var (left, max) ? GameUtil.Text(QUEST_COLLECT_CHALLENGE_NUM, left, max) : md.condition;
    }

    private static bool IsUsedUp => MasterData.Collect.Find(SelectCollect) is { } collect && GetPlays(collect) is { Left: 0 };

    private static (int Left, int Max)? GetPlays(MasterCollect.Items md)
    {
        if (md.challenge < 1)
        {
            return null;
        }
        var limit = MasterData.QuestLimit[md.challenge];
        return UserData.Quest.GetPlays(limit.id, -1, (int)(MasterData.Campaign.GetMagArea(Id.CAMPAIGN_TYPES.QUEST_CNT, md.area) * limit.day_limit));
    }

    private void Turn(int collect)
    {
        SelectCollect = collect;
        var before = page_!;
        page_ = null;
        before.Play("Out", () =>
        {
            before.Stop();
            ShowPage();
        });
    }

    private void ShowPage()
    {
        (scroll_.Visible, scroll_top_.Visible) = (false, false);
        var collect = MasterData.Collect.Find(SelectCollect);
        page_ = collect == null ? ae_ : ae_stage_;
        if (collect == null)
        {
            ShowTop();
        }
        else
        {
            ShowStages(collect);
        }
    }

    private void ShowTop()
    {
        ShowExtraPlays(subsc_ != null);
        var campaigns = MasterData.Campaign;
        campaign_icons_.Set(ae_upper_, CAMPAIGN_LAYER,
        [
            .. campaigns.GetEnableCampaignList(Id.QUEST_TYPE.DAILY, Id.DIFFICULTY_TYPE.UNDEFINE, -1, -1),
            .. campaigns.GetEnableCampaignList(Id.QUEST_TYPE.EXTRA, Id.DIFFICULTY_TYPE.UNDEFINE, -1, -1),
        ]);
        scroll_top_.Fill(MasterData.Collect.GetEnableList().Select(static collect => new CollectNode(collect)));
    }

    private void ShowStages(MasterCollect.Items collect)
    {
        var type = MasterData.QuestArea[collect.area].type;
        ShowExtraPlays(subsc_ != null && type == Id.QUEST_TYPE.DAILY);
        SetCollectTopNode(ae_select_, collect);
        ae_select_[Banner.ListCollect].Visible = false;     // it leads back
        campaign_icons_.Set(ae_upper_, CAMPAIGN_LAYER, MasterData.Campaign.GetEnableCampaignList(type, Id.DIFFICULTY_TYPE.UNDEFINE, collect.area, -1));
        FillStages(MasterData.Quest.Values.Where(quest => quest.area == collect.area && quest.IsActive), static quest => new StageElementCollect(quest), center: false);
    }

    private void ShowExtraPlays(bool has_extra_plays) => ae_bottom_[AeId.QuestCollectBottom.TextInfo].String = has_extra_plays
        ? GameUtil.Text(QUEST_COLLECT_SUBSCRIPTION, GameUtil.GetRemainTime(subsc_![0].FinishAt - GameUtil.NowTime))
        : "";

    /// <summary>The banner of one kind of quests.</summary>
    public sealed class CollectNode(MasterCollect.Items data) : ElementBase
    {
        public MasterCollect.Items Collect { get; } = data;

        public override bool Tap => Ready && Ae[Banner.ListSize].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            SetCollectTopNode(Ae, Collect);
        }
    }
}
