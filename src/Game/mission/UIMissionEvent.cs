using QxUtil;
using static AtlasId.Mission;
using static Id.MISSION_TYPE;
using Main = AeId.EventMission;

/// <summary>The missions of the events that are on, or whose rewards still wait.</summary>
public sealed class UIMissionEvent : UIMissionTabs
{
    private const int NONE = -1;

    private AeScrollView scroll_banner_ = null!;
    private int schedule_ = NONE;

    /// <summary>Those that have a banner: the event is on or its rewards can still be taken.</summary>
    private static IEnumerable<MasterMissionSchedule.Items> Running
        => MasterData.MissionSchedule.Values.Where(static row => MasterData.EventSchedule.IsRunning(row.schedule_id) || IsPaying(row));

    protected override int Schedule => schedule_;

    protected override bool IsOver => MasterData.MissionSchedule.Find(schedule_) is { } row && !IsPaying(row);

    protected override Home.SubScene Other => Home.SubScene.Mission;

    private protected override Layers Common { get; } = new(
        Main.ScrollSpase, Main.ScrollBarSpase, Main.SheetSpase, Main.EventButton, Main.AllRcvButton, Main.AllRcvHoldButton, Main.TextAchieve, Main.TextAchieveNum,
        [
            new(new(Main.DailyButton, (int)DAILY, nameof(SortDaily)), Main.Badge1),
            new(new(Main.EventPaformanceButton, (int)ACHIVE, nameof(SortEventPaformance)), Main.Badge2),
            new(new(Main.NameButon, (int)TITLE, nameof(SortName)), Main.Badge3),
        ]);

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.EventMission);
        ae_title_ = TitlePart(Id.Ae.EventMissionTitle, AeId.EventMissionTitle.BackButton);
        scroll_ = List<AeScrollView>("MissionEventList");
        scroll_banner_ = List<AeScrollView>("MissionEventBannerList");
    }

    public override void Init()
    {
        base.Init();
        scroll_banner_.Init(ae_, Main.BannarScrollSpase, -1, Main.BannarSheet, Id.Ae.BannarSheet, [atlas_]);
    }

    public override void DispIn()
    {
        schedule_ = NONE;
        base.DispIn();
    }

    protected override void ShowAll()
    {
        scroll_banner_.Fill(Running.Select(static row => new MissionEventBannerListElement(row)));
        base.ShowAll();
    }

    /// <summary>Begins with the first event whose rewards can be taken, as soon as there is one.</summary>
    protected override void ShowMissions()
    {
        if (schedule_ == NONE)
        {
            schedule_ = MasterData.MissionSchedule.Values.FirstOrDefault(IsPaying)?.id ?? NONE;
        }
        base.ShowMissions();
    }

    protected override void Renew() => ShowMissions();

    protected override bool TapMore()
    {
        if (scroll_banner_.FindTap() is not { Select: false } banner)
        {
            return false;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        schedule_ = banner.MdId;
        ShowMissions();
        return true;
    }

    protected override void ShowTexts(MasterMissionTab.Items? tab)
    {
        var row = MasterData.MissionSchedule.Find(schedule_);
        ae_[Main.TextEventName].String = row?.title ?? "";
        ae_[Main.TextEvent].String = row == null || tab == null ? "" : StringFormat.Format(tab.text1, MasterData.EventSchedule[row.schedule_id].TermText(0));
        ae_[Main.TextRcv].String = row == null || tab == null ? "" : StringFormat.Format(tab.text2, MasterData.EventSchedule[row.schedule_id_reward].TermText(0));
        foreach (var banner in scroll_banner_.ElmList)
        {
            banner.Select = banner.MdId == schedule_;
        }
        if (row == null || IsOver)
        {
            CommonErrorMsg.Open(MasterData.TextSystem[row == null ? Id.SYSTEM_TEXT.MISSION_EVENT_NO_EXIST : Id.SYSTEM_TEXT.MISSION_EVENT_FINISH]);
        }
    }

    private static bool IsPaying(MasterMissionSchedule.Items row) => MasterData.EventSchedule.IsRunning(row.schedule_id_reward);
}
