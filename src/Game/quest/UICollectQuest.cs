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
    private const int TOP_ROWS = 5;

    private static readonly int[] CAMPAIGN_LAYER = [Upper.IconCampaign1, Upper.IconCampaign2, Upper.IconCampaign3];

    private AeScrollView? scroll_top_;
    private Qx.AePlayer? ae_stage_;
    private Qx.AePlayer? ae_select_;
    private SubscriptionData[]? subsc_;
    private Qx.AePlayer ae_bottom_ = null!;
    private Qx.AePlayer ae_upper_ = null!;
    private State state_;

    private enum State
    {
        None,       // a window is open, a page leaves, or another screen comes
        StartTop,
        StartQuest,
        Top,
        Quest,
    }

    /// <summary>What was chosen last; -1 is the page of the banners. It outlives the screen: a battle leads back to the stages.</summary>
    public static int SelectCollect { get; set; } = -1;

    public override bool Ready => AllReady(ae_stage_, ae_select_) && base.Ready;

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.QuestTop);
        ae_ = Part(Id.Ae.QuestCollect);
        ae_title_ = Part(Id.Ae.QuestCollectTitle);
        ae_bottom_ = BarPart(Id.Ae.QuestCollectBottom);
        ae_upper_ = BarPart(Id.Ae.QuestCollectUpper);
        ae_stage_ = Part(Id.Ae.QuestCollectStage);
        ae_select_ = Part(Id.Ae.QuestCollectList);
        scroll_ = List<AeScrollView>("CollectQuestList");
        scroll_top_ = List<AeScrollView>("CollectTopList");
    }

    public override void Delete()
    {
        base.Delete();
        ae_stage_.SafeDelete();
        ae_select_.SafeDelete();
        (ae_stage_, ae_select_, scroll_top_) = (null, null, null);
    }

    public override void Init()
    {
        ae_.UpdatePos();
        var size = ae_[Main.ListSize];
        scroll_top_!.Init(ae_, Main.ListArea, Id.Ae.QuestCollectList, atlas_, size.W, size.H, TOP_ROWS, 1, Main.ScrollBarArea);
        ae_stage_!.UpdatePos();
        size = ae_stage_[Stage.ListSize];
        scroll_.Init(
            ae_stage_, Stage.StageListArea, Id.Ae.QuestCollectStageClear, atlas_, size.W, size.H, ROWS, 1, Stage.ScrollBarArea,
            [Id.Ae.IconItem128, Id.Ae.QuestCollectStageNext], [Loader.Atlas.LoadAsync(Id.Atlas.Icon), atlas_], Stage.StageListMask);
        scroll_.IsAeAnimation = scroll_top_.IsAeAnimation = true;
        ae_stage_[Stage.SelectList].AePlayer = ae_select_;
        ae_select_!.Play();
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_.Stop();        // each page comes in by itself, once its cells are there
        ae_.LoopCount = 0;
        subsc_ = UserData.Subscription.GetDailyQuestSubscription();
        if (Home.LastSubScene == Home.SubScene.Quest || IsUsedUp)
        {
            SelectCollect = -1;
        }
        state_ = State.None;
        CallApi.ApiGetOpenedQuest(false, () =>
        {
            if (SelectCollect == -1)
            {
                ToTop();
            }
            else
            {
                ToQuest();
            }
        });
    }

    public override void DispLoop() { }

    public override void DispOut()
    {
        base.DispOut();
        if (ae_stage_!.Active)
        {
            PlayOut(ae_stage_);
        }
        Hide(scroll_top_!);
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_stage_!.Stop();
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            ae_stage_!.Disp();
        }
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.StartTop when scroll_top_!.Ready:
                ae_.Play("In", "Loop");
                scroll_top_.Show();
                state_ = State.Top;
                break;
            case State.StartQuest when scroll_.Ready:
                ae_stage_!.Play("In", "Loop");
                ScrollToNext(false);
                scroll_.Show();
                state_ = State.Quest;
                break;
            case State.Top when !UserData.Flags[Id.FLAGS.TUTORIAL_DAILY]:
                Wait();
                _ = new TutorialDialogFlow(Id.FLAGS.TUTORIAL_DAILY, () => GoOn(State.Top));
                break;
            case State.Top when ae_title_[AeId.QuestCollectTitle.BtnBackTop].Tap:
                GoBack();
                break;
            case State.Quest when ae_title_[AeId.QuestCollectTitle.BtnBackTop].Tap || ae_stage_![Stage.SelectList].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                state_ = State.None;
                SelectCollect = -1;
                ae_stage_!.Play("Out", () =>
                {
                    ae_stage_!.Stop();
                    ToTop();
                });
                break;
            case State.Top or State.Quest when TapUpper():
                break;
            case State.Top when scroll_top_!.FindTap() is CollectNode { Collect: var collect }:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                SelectCollect = collect.id;
                state_ = State.None;
                ae_.Play("Out", () =>
                {
                    ae_.Stop();
                    ToQuest();
                });
                break;
            case State.Quest when scroll_.FindTap() is StageElementCollect cell && OpenStage(cell):
                state_ = State.None;
                break;
        }
        campaign_icons_!.UpdateMain();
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

    private static void Hide(AeScrollView list)
    {
        list.Visible = false;
        list.Node.SetActive(false);
    }

    private bool TapUpper()
    {
        var now = state_;
        if (campaign_icons_!.Tap)
        {
            Wait();
            campaign_icons_.OpenPop(() => GoOn(now));
        }
        else if (ae_upper_[Upper.MissionButton].Tap)
        {
            state_ = State.None;
            Go(Home.SubScene.Mission);
        }
        else if (ae_upper_[Upper.HelpButton].Tap)
        {
            Wait();
            OpenHelp(() => GoOn(now));
        }
        else
        {
            return false;
        }
        return true;
    }

    private void Wait()
    {
        state_ = State.None;
        (scroll_.Pause, scroll_top_!.Pause) = (true, true);
    }

    private void GoOn(State state)
    {
        state_ = state;
        (scroll_.Pause, scroll_top_!.Pause) = (false, false);
    }

    private void ToTop()
    {
        Turn(scroll_, scroll_top_!, subsc_ != null);
        var campaigns = MasterData.Campaign;
        campaign_icons_!.Set(ae_upper_, CAMPAIGN_LAYER,
        [
            .. campaigns.GetEnableCampaignList(Id.QUEST_TYPE.DAILY, Id.DIFFICULTY_TYPE.UNDEFINE, -1, -1),
            .. campaigns.GetEnableCampaignList(Id.QUEST_TYPE.EXTRA, Id.DIFFICULTY_TYPE.UNDEFINE, -1, -1),
        ]);
        foreach (var collect in MasterData.Collect.GetEnableList())
        {
            scroll_top_!.Add(new CollectNode(collect));
        }
        scroll_top_!.ResetScrollPosition();
        state_ = State.StartTop;
    }

    private void ToQuest()
    {
        var collect = MasterData.Collect[SelectCollect];
        var type = MasterData.QuestArea[collect.area].type;
        Turn(scroll_top_!, scroll_, subsc_ != null && type == Id.QUEST_TYPE.DAILY);
        SetCollectTopNode(ae_select_!, collect);
        campaign_icons_!.Set(ae_upper_, CAMPAIGN_LAYER, MasterData.Campaign.GetEnableCampaignList(type, Id.DIFFICULTY_TYPE.UNDEFINE, collect.area, -1));
        foreach (var quest in MasterData.Quest.Values.Where(quest => quest.area == collect.area && quest.IsActive).OrderByDescending(static quest => quest.id))
        {
            scroll_.Add(new StageElementCollect(quest));
        }
        state_ = State.StartQuest;
    }

    private void Turn(AeScrollView from, AeScrollView to, bool has_extra_plays)
    {
        Hide(from);
        to.Node.SetActive(true);
        FindUtil.AsFirstSibling(to.Node);
        to.Clear();
        ae_bottom_[AeId.QuestCollectBottom.TextInfo].String = has_extra_plays
            ? GameUtil.Text(QUEST_COLLECT_SUBSCRIPTION, GameUtil.GetRemainTime(subsc_![0].FinishAt - GameUtil.NowTime))
            : "";
    }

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
