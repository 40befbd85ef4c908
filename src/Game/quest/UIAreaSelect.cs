using System.Globalization;
using QxUtil;
using Cell = AeId.QuestChapterListClear;
using Main = AeId.QuestCapterSelect;
using Upper = AeId.QuestChapterUpper;

/// <summary>The road through the story: its areas, the newest one on top. What has just opened is celebrated here before anything else.</summary>
public sealed class UIAreaSelect : UIMainQuest
{
    private static readonly int[] CAMPAIGN_LAYER = [Upper.IconCampaign1, Upper.IconCampaign2, Upper.IconCampaign3];

    private Qx.AePlayer ae_upper_ = null!;
    private bool is_checking_;      // what has opened is still to be celebrated

    protected override (int Tab, int Lock)[] Tabs { get; } = [(Main.NormalButton, -1), (Main.HardButton, Main.HardLock), (Main.VeryHardButton, Main.VeryHardLock)];

    protected override Home.SubScene Screen => Home.SubScene.AreaSelect;

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.QuestCapterSelect);
        ae_title_ = TitlePart(Id.Ae.QuestChapterTitle, AeId.QuestChapterTitle.BackButton);
        ae_upper_ = BarPart(Id.Ae.QuestChapterUpper);
        scroll_ = List<AeScrollView>("MainAreaList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, Main.CapterListArea, Main.ScrollBarArea, Main.ListSize, Id.Ae.QuestChapterListClear, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
    }

    public override void DispIn()
    {
        base.DispIn();
        ShowChoice();
        is_checking_ = true;
        CallApi.ApiGetOpenedQuest(false, Setup);
    }

    protected override void UpdateUI()
    {
        if (is_checking_ && scroll_.Visible)
        {
            is_checking_ = false;
            Celebrate();
        }
        else if (ae_upper_[Upper.MissionButton].Tap)
        {
            Go(Home.SubScene.Mission);
        }
        else if (campaign_icons_.Tap)
        {
            campaign_icons_.OpenPop(is_lit: true);
        }
        else if (!TapTabs() && scroll_.FindTap() is AreaElement cell)
        {
            Enter(cell.Area.id, cell.Lock);
        }
    }

    private void Enter(int area, bool is_locked)
    {
        if (is_locked)
        {
            Refuse(FirstQuest(quest => quest.area == area && quest.difficulty == difficulty_).GetUnLockText);
            return;
        }
        Progress.NowAreaIndex[(int)difficulty_] = Progress.GetAreaIndex(area);
        Go(Home.SubScene.StageSelect);
    }

    private void Setup()
    {
        ShowChoice();
        campaign_icons_.Set(ae_upper_, CAMPAIGN_LAYER, MasterData.Campaign.GetEnableCampaignList(Id.QUEST_TYPE.MAIN, Id.DIFFICULTY_TYPE.UNDEFINE, -1, -1));
        if (UserData.Flags.DifficultTriggerCheck() is > 0 and var opening)
        {
            ae_[Tabs[MasterData.Flags[opening].param2].Lock].Visible = true;       // until its celebration lifts it
        }
        var areas = Progress.AreaTable.Reverse().Select(area => new AreaElement(MasterData.QuestArea[area], difficulty_)).ToList();
        Fill(areas, areas.FindIndex(static area => !area.Lock), center: true);
    }

    /// <summary>One thing that has opened after the other, areas first.</summary>
    private void Celebrate()
    {
        if (UserData.Flags.AreaTriggerCheck() is > 0 and var area)
        {
            var number = MasterData.Flags[area].param2;
            var picture = Loader.Atlas.LoadAsync(MasterData.QuestAreaDifficulty[number, Id.DIFFICULTY_TYPE.NORMAL]!.synopsis);
            _ = new DialogPleasure(DialogPleasure.Type.Area, () => Popup.OkWindow.Create(
                MasterData.TextSystem[Id.SYSTEM_TEXT.MAIN_QUEST_AREA_OPEN_TITLE],
                GameUtil.Text(Id.SYSTEM_TEXT.MAIN_QUEST_AREA_OPEN, number), picture, () => Complete(area)));
        }
        else if (UserData.Flags.DifficultTriggerCheck() is > 0 and var difficulty)
        {
            _ = new DialogPleasure(DialogPleasure.Type.Difficulty, () =>
            {
                ae_[Tabs[MasterData.Flags[difficulty].param2].Lock].Visible = false;
                Complete(difficulty);
            });
        }
    }

    private void Complete(int flag) => UserData.Flags.Complete(flag, () => is_checking_ = true);

    private sealed class AreaElement(MasterQuestArea.Items area, Id.DIFFICULTY_TYPE difficulty) : ElementBase
    {
        private static readonly int[] CLEAR = [Cell.ChaptListClearL, Cell.ChaptListClearN, Cell.ChaptListClearR];

        private static readonly int[] NEXT =
            [Cell.TagNext, Cell.ChaptListNextB, Cell.ChaptListNextG, Cell.ChaptListNextL, Cell.ChaptListNextR, Cell.ChaptListNextN];

        public MasterQuestArea.Items Area => area;

        public bool Lock { get; } = Progress.IsLockArea(area.id, difficulty);

        public override bool Tap => Ready && Ae[Cell.TapArea].Tap;

        private bool Next { get; } = Progress.IsNext(area.id, difficulty);

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            var (stars, max) = (Progress.GetStarNum(area.id, difficulty), Progress.GetStarMax(area.id, difficulty));
            Ae[Cell.TextChapterTitle].String = area.title;
            Ae[Cell.TextChaptertNum].String = area.name;
            Ae[Cell.TextStar].String = string.Create(CultureInfo.InvariantCulture, $"{stars}/{max}");
            Ae[Cell.ChapterComp].Visible = stars >= max;
            if (MasterData.QuestAreaDifficulty[area.id, difficulty] is { cell_chapter: >= 0 and var picture })
            {
                IconUtil.IconTaskSet(Ae[Cell.ChapterChara], Loader.Atlas.LoadAsync(picture), false);
            }
            Ae[Cell.Lock].Visible = Lock;
            Ae[Cell.TagClear].Visible = !Next && !Lock;
            Array.ForEach(CLEAR, layer => Ae[layer].Visible = !Next);
            Array.ForEach(NEXT, layer => Ae[layer].Visible = Next);
        }
    }
}
