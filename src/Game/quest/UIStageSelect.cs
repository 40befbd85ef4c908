using System.Globalization;
using QxUtil;
using static Home.SubScene;
using Bottom = AeId.QuestMainBottom;
using Main = AeId.QuestMain;
using Stars = AeId.QuestManiAchive;
using Upper = AeId.QuestMainUpper;

/// <summary>The stages of one area at one difficulty, and what its stars have earned.</summary>
public sealed class UIStageSelect : UIMainQuest
{
    private const int ROWS = 7;

    private static readonly int[] CAMPAIGN_LAYER = [Upper.IconCampaign1, Upper.IconCampaign2, Upper.IconCampaign3];

    private static readonly Reward[] REWARDS =
    [
        new(Stars.AchiveTap1, Stars.Gauge1, Stars.TextStar1, Stars.Item1Get, Stars.Item1Lock, [Stars.Item1Ready, Stars.Item1EfA, Stars.Item1EfB]),
        new(Stars.AchiveTap2, Stars.Gauge2, Stars.TextStar2, Stars.Item2Get, Stars.Item2Lock, [Stars.Item2Ready, Stars.Item2EfA, Stars.Item2EfB]),
        new(Stars.AchiveTap3, Stars.Gauge3, Stars.TextStar3, Stars.Item3Get, Stars.Item3Lock, [Stars.Item3Ready, Stars.Item3EfA, Stars.Item3EfB]),
    ];

    private Qx.AePlayer ae_achive_ = null!;
    private Qx.AePlayer ae_bottom_ = null!;
    private Qx.AePlayer ae_upper_ = null!;
    private Qx.AePlayer ae_synopsis_ = null!;
    private int area_idx_;
    private bool is_arriving_;      // the area's story is still to be offered

    /// <summary>Layers of a star reward.</summary>
    private sealed record Reward(int Tap, int Gauge, int Text, int Get, int Lock, int[] Ready);

    protected override (int Tab, int Lock)[] Tabs { get; } = [(Main.NormalButton, -1), (Main.HardButton, Main.HardLock), (Main.VeryHardButton, Main.VeryHardLock)];

    protected override Home.SubScene Screen => StageSelect;

    protected override Id.FLAGS? Guide => !is_arriving_ && difficulty_ == Id.DIFFICULTY_TYPE.HARD ? Id.FLAGS.TUTORIAL_HARD : null;

    /// <summary>All that lies over the area's painting and what it is about.</summary>
    private Qx.AePlayer[] Panels => [ae_, ae_title_, ae_bottom_, ae_upper_];

    private int AreaId => Progress.AreaTable[area_idx_];

    /// <summary>The one that the area begins with, until the player has read or declined it; -1 for none.</summary>
    private int AreaStory => MasterData.NovelStories.GetStoryIdByArea(AreaId, Id.STORY_CONDITION.AREA_START);

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.QuestMain);
        ae_title_ = Part(Id.Ae.QuestMainTitle);
        ae_bottom_ = BarPart(Id.Ae.QuestMainBottom);
        ae_upper_ = BarPart(Id.Ae.QuestMainUpper);
        ae_synopsis_ = BarPart(Id.Ae.QuestBgSynopsis);
        ae_achive_ = Part(Id.Ae.QuestManiAchive);
        scroll_ = List<AeScrollView>("MainStageList");
    }

    public override void Init()
    {
        ae_upper_[Upper.AchiveArea].AePlayer = ae_achive_;
        ae_achive_.Play();
        foreach (var reward in REWARDS)
        {
            ae_achive_[reward.Gauge] = new AeLayerGauge(ae_achive_[reward.Gauge]);
        }
        ae_.UpdatePos();
        var size = ae_[Main.ListSize];
        scroll_.Init(
            ae_, Main.QuestListArea, Id.Ae.QuestMainListClear, atlas_, size.W, size.H, ROWS, 1,
            ae_child_id: [Id.Ae.IconItem128, Id.Ae.QuestMainListNext], atlas_child: [Loader.Atlas.LoadAsync(Id.Atlas.Icon), atlas_]);       // the arrows lie over it
    }

    public override void DispIn()
    {
        base.DispIn();
        is_arriving_ = true;
        Setup();
        if (AreaStory >= 0)
        {
            DispStop();     // nothing of the area is seen before the question
        }
        else
        {
            Array.ForEach(Panels, static ae => ae.Stop());      // its stages come in once the server has told which are open
        }
        CallApi.ApiGetOpenedQuest(false);
    }

    public override void DispLoop()
    {
        if (Active)
        {
            base.DispLoop();
        }
    }

    protected override void UpdateUI()
    {
        if (scroll_.Visible)
        {
            scroll_.ShowArrows(ae_[Main.ArrowU], ae_[Main.ArrowD]);
        }
        if (is_arriving_)
        {
            if (!LoaderScreen.IsDisp && !Network.System.Active)
            {
                is_arriving_ = false;
                OfferStory();
            }
        }
        else if (ae_title_[AeId.QuestMainTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (ae_upper_[Upper.MissionButton].Tap)
        {
            Go(Mission);
        }
        else if (ae_upper_[Upper.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_bottom_[Bottom.CapterSelectButton].Tap)
        {
            Go(AreaSelect);
        }
        else if (ae_bottom_[Bottom.CapterForwardButton].Tap)
        {
            Turn(-1);
        }
        else if (ae_bottom_[Bottom.CapterNextButton].Tap)
        {
            Turn(1);
        }
        else if (ae_achive_.FindTap(REWARDS, static reward => reward.Tap) is >= 0 and var taken && ae_achive_[REWARDS[taken].Ready[0]].Visible)
        {
            TakeReward(taken);
        }
        else if (campaign_icons_.Tap)
        {
            campaign_icons_.OpenPop(is_lit: true);
        }
        else if (!TapTabs() && scroll_.FindTap() is StageElement cell)
        {
            OpenStage(cell);
        }
    }

    /// <summary>To the area before or behind: the screen opens anew with it.</summary>
    private void Turn(int step)
    {
        Progress.NowAreaIndex[(int)difficulty_] = area_idx_ + step;
        Go(StageSelect);
    }

    /// <summary>Before the stages are seen.</summary>
    private void OfferStory()
    {
        if (AreaStory is >= 0 and var story)
        {
            StoryOffer.AskOnce(story, ShowStages, () => StoryOffer.Read(story, StageSelect));
        }
        else
        {
            ShowStages();
        }
    }

    private void ShowStages()
    {
        if (!ae_synopsis_.Active)
        {
            ae_bg_.Play();
            PlayIn(ae_synopsis_);
        }
        Array.ForEach(Panels, PlayIn);
        Setup();
        FillStages(MasterData.Quest.Values.Where(quest => quest.area == AreaId && quest.difficulty == difficulty_), static quest => new StageElement(quest));
    }

    private void Setup()
    {
        ShowChoice();
        area_idx_ = AreaIndex;
        campaign_icons_.Set(ae_upper_, CAMPAIGN_LAYER, MasterData.Campaign.GetEnableCampaignList(Id.QUEST_TYPE.MAIN, difficulty_, AreaId, -1));
        ae_[Main.ArrowD].Visible = ae_[Main.ArrowU].Visible = false;
        ae_bottom_[Bottom.CapterForwardButton].Visible = area_idx_ > 0;
        ae_bottom_[Bottom.CapterNextButton].Visible = area_idx_ < Progress.GetLastAreaIndex(difficulty_);
        IconUtil.IconTaskSet(ae_synopsis_[AeId.QuestBgSynopsis.Picture], Loader.Atlas.LoadAsync(GetArea(area_idx_).synopsis), true);
        ReloadAreaMission();
    }

    /// <summary>The bar of the star rewards: each part fills between the threshold before and its own.</summary>
    private void ReloadAreaMission()
    {
        var area = GetArea(area_idx_);
        var stars = Progress.GetStarNum(AreaId, difficulty_);
        var from = 0;
        for (var i = 0; i < REWARDS.Length; i++)
        {
            var (reward, to, ae) = (REWARDS[i], i switch { 0 => area.cnt1, 1 => area.cnt2, _ => area.cnt3 }, ae_achive_);
            var (is_taken, is_earned) = (Progress.CheckAreaMissionRecv(AreaId, difficulty_, i), stars >= to);
            ((AeLayerGauge)ae[reward.Gauge]).Rate = to > from ? (float)(stars - from) / (to - from) : is_earned ? 1 : 0;
            ae[reward.Text].String = to.ToString(CultureInfo.InvariantCulture);
            ae[reward.Get].Visible = is_taken;
            ae[reward.Lock].Visible = !is_earned;
            Array.ForEach(reward.Ready, layer => ae[layer].Visible = is_earned && !is_taken);
            from = to;
        }
        ae_achive_[Stars.AchiveComp].Visible = Array.TrueForAll(REWARDS, reward => ae_achive_[reward.Get].Visible);
    }

    private void TakeReward(int number)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        WebUtility.Connect(new Network.ApiReceiveAreaRewards(GetArea(area_idx_).id, [number + 1]), result =>
        {
            var reward = result.reward;
            UserData.SetData(reward);
            Progress.SetAreaMissionRecv(AreaId, difficulty_, number);
            ReloadAreaMission();
            _ = new DialogPresentSend(reward?.add_present, null);
        });
    }
}
