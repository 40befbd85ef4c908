using QxUtil;
using static AtlasId.Mission;
using static Id.MISSION_TYPE;
using Main = AeId.Mission;

/// <summary>The missions that are always there, by the day, the week and the road that was travelled.</summary>
public sealed class UIMission : UIMissionTabs
{
    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_MISSION;

    protected override int Schedule => 0;

    protected override Id.Se TakeSe => Id.Se.SE_004_Tap;

    protected override Home.SubScene Other => Home.SubScene.MissionEvent;

    private protected override Layers Common { get; } = new(
        Main.ScrollSpase, Main.ScrollBarSpase, Main.SheetSpase, Main.EventButton, Main.AllRcvButton, Main.AllRcvHoldButton, Main.TextAchieve, Main.TextAchieveNum,
        [
            new(new(Main.DailyButton, (int)DAILY, nameof(SortDaily)), Main.Badge1),
            new(new(Main.WeeklyButton, (int)WEEKLY, nameof(SortWeekly)), Main.Badge2),
            new(new(Main.PaformanceButton, (int)ACHIVE, nameof(SortPaformance)), Main.Badge3),
            new(new(Main.NameButton, (int)TITLE, nameof(SortName)), Main.Badge4),
            new(new(Main.SpecialButton, (int)SPECIAL, nameof(SortSpecial)), Main.Badge5),
        ]);

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.Mission);
        ae_title_ = TitlePart(Id.Ae.MissionTitle, AeId.MissionTitle.BackButton);
        scroll_ = List<AeScrollView>("MissionList");
    }

    protected override void ShowTexts(MasterMissionTab.Items? tab) => ae_[Main.TextEvent].String = tab?.text1 ?? "";
}
