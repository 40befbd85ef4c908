using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>Missions of every kind: on the way, done, taken one by one and all at once; then those of two festivals.</summary>
internal sealed class MissionsPage : Page
{
    public override string Name => "missions";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        game.EnterHome();
        game.Settle();
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game.Settle();
        game.TapUntil("HomeUIRight", "MissionButton", static () => Home.GetCurrentSubScene() == Mission);
        game.Arrive(Mission);
        game.Settle();
        visit.Shoot("guide");
        game.CloseAll();
        visit.Shoot("new-player");

        game.GrowUp();
        Count(game, (102, 3), (103, 7), (104, 1), (108, 4), (202, 18), (206, 4), (403, 20), (404, 30), (405, 12), (1101, 3), (1102, 5), (1201, 12));
        Look(visit, game, Mission, "daily");
        Take(visit, game, "MissionList", "take");
        game.CloseAll();
        visit.Shoot("taken");
        foreach (var tab in new[] { "Weekly", "Paformance", "Name", "Special" })
        {
            game.Tap("Mission", tab + "Button");
            game.Settle();
            visit.Shoot(tab.ToLowerInvariant());
            if (tab is "Weekly")
            {
                var (x, y) = TestHost.Find("Mission", "SheetSpase");
                var (dx, dy) = TestHost.Find("MissionList", "Icon1");
                visit.Host.Touch(Engine.TouchPhase.BEGAN, x + dx, y + dy);
                visit.Host.Step(30);
                game.Settle();
                visit.Shoot("reward");
                visit.Host.Touch(Engine.TouchPhase.ENDED, x + dx, y + dy);
                game.Settle();
                game.CloseAll();
            }
            else if (tab is "Name")
            {
                game.Tap("Mission", "AllRcvButton");
                game.StepUntil(static () => Popup.System.Active);
                game.Settle();
                visit.Shoot("titles-won");
                game.CloseAll();
                visit.Shoot("titles-taken");
            }
        }

        game.TapUntil("Mission", "EventButton", static () => Home.GetCurrentSubScene() == MissionEvent);
        game.Arrive(MissionEvent);
        game.Settle();
        visit.Shoot("event");
        game.Tap("EventMission", "EventPaformanceButton");
        game.Settle();
        visit.Shoot("event-festival");
        game.Tap("EventMission", "NameButon");
        game.Settle();
        visit.Shoot("event-titles");
        game.Wait(days: 5);
        Look(visit, game, MissionEvent, "events-two");
        game.Wait(days: 11);
        Look(visit, game, MissionEvent, "event-last-days");
        game.Wait(days: 5);
        Look(visit, game, Mission, "no-event");
    }

    /// <summary>From the tap until the slip has its stamp.</summary>
    private static void Take(Visit visit, LiveGame game, string list, string name)
    {
        var cell = QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ElmList[0].AeElement!;
        var (x, y) = TestHost.Find("MissionList", "RcvButton");
        game.Host.Tap(cell.X + x, cell.Y + y);
        game.StepUntil(static () => UserData.Mission.CountNoReceiveOfTab(1) < 2);
        for (var i = 1; i <= 4; i++)
        {
            visit.Host.Step(4);
            visit.Film($"{name}-{i}");
        }
        game.Settle();
    }

    private static void Count(LiveGame game, params (int Mission, int Count)[] counts) => game.Change(account =>
    {
        foreach (var (mission, count) in counts)
        {
            account.missions.RemoveAll(held => held.mission_id == mission);
            account.missions.Add(new() { mission_id = mission, count = count });
        }
    });

    private static void Look(Visit visit, LiveGame game, Home.SubScene screen, string name)
    {
        game.Open(Home.SubScene.Home);
        game.Open(screen);
        game.Settle();
        game.CloseAll();
        visit.Shoot(name);
    }
}
