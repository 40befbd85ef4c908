using Engine;
using Server;
using Tests;

namespace Tour.Pages;

/// <summary>The supports: who comes along into a battle, what the player lends to others, and what sits in a sub slot.</summary>
internal sealed class SupportsPage : GamePage
{
    private const int LONG = 30;        // frames that make a long tap

    public override string Name => "supports";

    public override int Order => 31;

    protected override void Play()
    {
        Prepare();
        ShootSettings();
        ShootPick();
    }

    /// <summary>Friends, and supports that have worked for hours.</summary>
    private void Prepare()
    {
        EnterGrown();
        var server = game_.Server;
        game_.Change(account =>
        {
            account.cards.ForEach(static card => card.trust = 8);
            account.follows.UnionWith(server.Players.All().Where(static player => player.is_neighbour).Take(4).Select(static player => player.uid));
            foreach (var support in account.supports.Take(2))
            {
                support.receive_at = Rules.Text(server.Now.AddHours(-3 - 9 * support.slot));
            }
        });
        game_.Await(static done => CallApi.Login(done));
    }

    private void ShootPick()
    {
        UserData.Quest.QuestId = MasterData.Quest.Keys.First();
        Open(Home.SubScene.SupportSelect);
        visit_.Shoot("pick");
        TapRow(0);
        visit_.Shoot("pick-chosen");
        Hold("SupportSheet", "SubIcon1", Row(1));
        Window("pick-sub-detail");
        Close();
        Tap("SupportSelect", "UnitElmNightButton", "pick-night");
        TapAt("SupportSheet", "SupportButton", Row(0));
        Window("pick-profile");
        Close();
        Drag("Icon1", "SupportIcon");
        visit_.Shoot("pick-reserve");
        game_.Tap("SupportSelect", "UpdateButton");
        game_.Settle();
        game_.Tap("SupportSelect", "UpdateButton");
        Toast("pick-refreshed");
    }

    private void ShootSettings()
    {
        Open(Home.SubScene.SupportSetting);
        visit_.Shoot("settings");
        TapAt("SupportUnit", "MainSlot", Unit(2));
        Arrive(Home.SubScene.SupportMainSelect);
        visit_.Shoot("main");
        game_.Tap("FormMainSlotTitle", "BackButton");
        Arrive(Home.SubScene.SupportSetting);
        TapAt("SupportUnit", "SubSlot1", Unit(0));
        Arrive(Home.SubScene.SupportSubSelect);
        visit_.Shoot("sub");
        game_.TapCell(1);
        Arrive(Home.SubScene.SupportSetting);
        visit_.Shoot("settings-changed");
        Hold("SupportUnit", "SubSlot1", Unit(0));
        Window("sub-detail");
        Close();
        Tap("SupportSet", "RcvButton1", "collected-one");
        Tap("SupportSetButton", "AllRcvButton", "collected-all");
        game_.Tap("SupportSetButton", "AllRcvButton");
        Toast("nothing-left");
    }

    private void Close()
    {
        game_.StepUntil(() =>
        {
            visit_.Host.Tap(0, -520);
            return !Popup.System.Active;
        }, "while a window closes");
        game_.Settle();
    }

    private void Arrive(Home.SubScene screen)
    {
        game_.Arrive(screen);
        game_.Settle();
    }

    private void TapRow(int row)
    {
        TapAt("SupportSheet", "TextUserName", Row(row));
        game_.Settle();
    }

    private static (float X, float Y) Row(int row)
    {
        const int height = 244, list = 728;
        var (x, y) = TestHost.Find("SupportSelect", "ScrollSpace");
        return (x, y + (list - height) / 2 - row * height);
    }

    private static (float X, float Y) Unit(int slot) => TestHost.Find("SupportSet", $"UnitArea{slot + 1}");

    private void TapAt(string animation, string layer, (float X, float Y) cell)
    {
        var (x, y) = TestHost.Find(animation, layer);
        visit_.Host.Tap(cell.X + x, cell.Y + y);
    }

    private void Hold(string animation, string layer, (float X, float Y) cell)
    {
        var (x, y) = TestHost.Find(animation, layer);
        visit_.Host.Tap(cell.X + x, cell.Y + y, LONG);
    }

    private void Drag(string from, string to)
    {
        var ((x, y), (to_x, to_y)) = (TestHost.Find("SupportSelect", from), TestHost.Find("SupportSelect", to));
        visit_.Host.Touch(TouchPhase.BEGAN, x, y);
        visit_.Host.Step(LONG);
        visit_.Host.Touch(TouchPhase.MOVED, (x + to_x) / 2, (y + to_y) / 2);
        visit_.Host.Step(2);
        visit_.Shoot("pick-drag");
        visit_.Host.Touch(TouchPhase.MOVED, to_x, to_y);
        visit_.Host.Step(2);
        visit_.Host.Touch(TouchPhase.ENDED, to_x, to_y);
        visit_.Host.Step(3);
    }
}
