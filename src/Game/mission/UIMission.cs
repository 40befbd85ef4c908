using QxUtil;
using static AtlasId.Mission;
using static Id.MISSION_TYPE;
using Main = AeId.Mission;

/// <summary>The missions that are always there, by the day, the week and the road that was travelled.</summary>
public sealed class UIMission : UIMissionTabs
{
    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_MISSION;

    protected override int Schedule => 0;

    protected override Home.SubScene Other => Home.SubScene.MissionEvent;

    private protected override Layers Common { get; } = new(
        Main.ScrollSpase, Main.ScrollBarSpase, Main.SheetSpase, Main.EventButton, Main.AllRcvButton, Main.AllRcvHoldButton, Main.TextAchieve, Main.TextAchieveNum,
        [
            new(DAILY, Main.DailyButton, Main.Badge1, SortDaily, SortDailyAct),
            new(WEEKLY, Main.WeeklyButton, Main.Badge2, SortWeekly, SortWeeklyAct),
            new(ACHIVE, Main.PaformanceButton, Main.Badge3, SortPaformance, SortPaformanceAct),
            new(TITLE, Main.NameButton, Main.Badge4, SortName, SortNameAct),
            new(SPECIAL, Main.SpecialButton, Main.Badge5, SortSpecial, SortSpecialAct),
        ]);

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.Mission);
        ae_title_ = TitlePart(Id.Ae.MissionTitle, AeId.MissionTitle.BackButton);
        scroll_ = List<AeScrollView>("MissionList");
    }

    protected override void ShowTexts(MasterMissionTab.Items? tab)
    {
        ae_[Main.TextEvent].String = tab?.text1 ?? "";
        ae_[Main.EventButton].Visible = UIMissionEvent.Running.Any();
        ae_[Main.EventBadge].Visible = UIMissionEvent.Running.Any(static row => UserData.Mission.CountNoReceiveOfEvent(row.id) > 0);
    }
}
