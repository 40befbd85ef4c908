using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>Missions of every kind: on the way, done, taken one by one and all at once; then those of two festivals.</summary>
internal sealed class MissionsPage() : GamePage(debug: true)
{
    public override string Name => "missions";

    protected override void Play()
    {
        game_.EnterHome();
        game_.Settle();
        game_.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game_.Settle();
        Go("HomeUIRight", "MissionButton");
        Shoot("guide");
        game_.CloseAll();
        visit_.Shoot("new-player");

        game_.GrowUp();
        Count((102, 3), (103, 7), (104, 1), (108, 4), (202, 18), (206, 4), (403, 20), (404, 30), (405, 12), (1101, 3), (1102, 5), (1201, 12));
        Look(Mission, "daily");
        Take("MissionList", "take");
        game_.CloseAll();
        visit_.Shoot("taken");
        foreach (var tab in new[] { "Weekly", "Paformance", "Name", "Special" })
        {
            game_.Tap("Mission", tab + "Button");
            Shoot(tab.ToLowerInvariant());
            if (tab is "Weekly")
            {
                var (x, y) = TestHost.Find("Mission", "SheetSpase");
                var (dx, dy) = TestHost.Find("MissionList", "Icon1");
                visit_.Host.Touch(Engine.TouchPhase.BEGAN, x + dx, y + dy);
                visit_.Host.Step(30);
                Shoot("reward");
                visit_.Host.Touch(Engine.TouchPhase.ENDED, x + dx, y + dy);
                game_.Settle();
                game_.CloseAll();
            }
            else if (tab is "Name")
            {
                game_.Tap("Mission", "AllRcvButton");
                Window("titles-won");
                game_.CloseAll();
                visit_.Shoot("titles-taken");
            }
        }

        Go("Mission", "EventButton");
        Shoot("event");
        Tap("EventMission", "EventPaformanceButton", "event-festival");
        Tap("EventMission", "NameButon", "event-titles");
        game_.Wait(days: 5);
        Look(MissionEvent, "events-two");
        game_.Wait(days: 11);
        Look(MissionEvent, "event-last-days");
        game_.Wait(days: 5);
        Look(Mission, "no-event");
    }

    /// <summary>From the tap until the slip has its stamp.</summary>
    private void Take(string list, string name)
    {
        var cell = QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ElmList[0].AeElement!;
        var (x, y) = TestHost.Find("MissionList", "RcvButton");
        game_.Host.Tap(cell.X + x, cell.Y + y);
        game_.StepUntil(static () => UserData.Mission.CountNoReceiveOfTab(1) < 2);
        for (var i = 1; i <= 4; i++)
        {
            visit_.Host.Step(4);
            visit_.Film($"{name}-{i}");
        }
        game_.Settle();
    }

    private void Count(params (int Mission, int Count)[] counts) => game_.Change(account =>
    {
        foreach (var (mission, count) in counts)
        {
            account.missions.RemoveAll(held => held.mission_id == mission);
            account.missions.Add(new() { mission_id = mission, count = count });
        }
    });

    private void Look(Home.SubScene screen, string name)
    {
        game_.Open(Home.SubScene.Home);
        game_.Open(screen);
        game_.Settle();
        game_.CloseAll();
        visit_.Shoot(name);
    }
}
