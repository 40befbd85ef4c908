using Network;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The events of the month, while they are on and afterwards.</summary>
internal sealed class EventsPage() : GamePage(debug: true)
{
    private const int FIREFLIES = 621;      // follows the kites

    public override string Name => "events";

    public override int Order => 5;

    protected override void Play()
    {
        game_.EnterHome(Quest);
        game_.Settle();
        UserData.Item.SetData(game_.Ask(new DebugApiAllItemChange(3456)).Result.items);
        Go("QuestTop", "ExtraButton");
        Shoot("list");

        Enter(0, EarlyEventTop);
        visit_.Shoot("early-story");
        game_.Answer(0);
        Shoot("early-guide");
        game_.CloseAll();
        visit_.Shoot("early");
        Tap("EventMonthly1", "CampaignIcon1", "early-campaign");
        game_.CloseAll();
        game_.TapUntil("EventMonthly1", "QuestButton", static () => Home.GetCurrentSubScene() == EarlyEventQuest);
        Shoot("early-quests");
        game_.Win(1611101);
        game_.Win(1611102);
        game_.Win(1611103);
        game_.Open(EarlyEventQuest);
        game_.StepUntil(static () => Popup.System.Active && !Loader.System.Loading);
        game_.Host.Step(40);
        visit_.Shoot("early-celebration");
        game_.CloseAll();
        visit_.Shoot("early-quests-won");
        Tap("EventMonthlyQuest1", "BossButton", "early-bosses");

        Board();
        game_.Wait(days: 5);
        Look(EventList, "list-two");
        Look(EarlyEventTop, "early-over");
        Look(EarlyEventExchange, "board-over");
        UserData.Event.MidEventId = FIREFLIES;
        game_.Open(MidEventTop);
        game_.Answer(0);
        Shoot("mid-guide");
        game_.CloseAll();
        visit_.Shoot("mid");
        Look(MidEventQuest, "mid-quests");
        PowerUps();
    }

    /// <summary>A whole set of the lucky board: a few lots under a finger, a sheet at once, the last one, and the set after it.</summary>
    private void Board()
    {
        game_.Open(EarlyEventExchange);
        Shoot("board");
        var (x, y) = TestHost.Find("EventExchange", "ItemIcon1");
        visit_.Host.Touch(Engine.TouchPhase.BEGAN, x, y);
        for (var end = x + 250; x < end; x += 10)
        {
            visit_.Host.Step();
            visit_.Host.Touch(Engine.TouchPhase.MOVED, x, y);
        }
        visit_.Host.Step(2);
        visit_.Shoot("board-chosen");
        visit_.Host.Touch(Engine.TouchPhase.ENDED, x, y);
        WaitForWindow();
        visit_.Shoot("board-presents");
        game_.CloseAll();

        var (sheets, is_lucky) = (UserData.Event.EventEarly[UserData.Event.EarlyEventId], false);
        for (var sheet = 1; sheet <= 4; sheet++)
        {
            if (sheet == 4)
            {
                Look(EarlyEventLineup, "prizes-taken");
                game_.Open(EarlyEventExchange);
                game_.Settle();
            }
            game_.Tap("EventExchange", $"SheetButton{sheet}");
            visit_.Host.Step(2);
            game_.Tap("EventExchange", "AllRcvButton");
            game_.StepUntil(static () => !Network.System.Active);
            for (var i = 0; sheet == 2 && i < 6; i++)
            {
                visit_.Host.Step(24);
                visit_.Film($"board-turning-{i + 1}");
            }
            if (!is_lucky && sheet is (1 or 3) && sheets.GetRewardList(sheet - 1).FindIndex(static cell => cell.IsRare) is >= 0 and var jackpot)
            {
                is_lucky = true;
                visit_.Host.Step((sheet == 1 ? jackpot - 3 : jackpot) * 6 + 54);        // the finger has turned three
                visit_.Shoot("board-jackpot");
                WaitForWindow();
                visit_.Host.Tap(0, -300);
                visit_.Host.Step(30);
                visit_.Host.Tap(0, -300);
                Shoot("board-leave-early");
                game_.CloseAll();
                continue;
            }
            WaitForWindow();
            if (sheet < 4)
            {
                game_.CloseAll();
                visit_.Shoot($"board-sheet-{sheet}");
            }
        }
        game_.StepUntil(() =>
        {
            visit_.Host.Tap(0, -300);
            visit_.Host.Step(20);
            return Popup.System.Top is Popup.OneWindow;
        });
        Shoot("board-finished");
        game_.CloseAll();
        visit_.Shoot("board-second");
        Go("EventExchange", "LineupButton");
        Shoot("prizes");
        Tap("EventLineupButton", "LineupListButton", "prizes-sets");
        Tap("EventLineupList", "SheetButton4", "prizes-last-set");
        Hold(MasterData.EventEarly[UserData.Event.EarlyEventId].item1, 4);
        Look(EarlyEventExchange, "board-poor");
    }

    private void PowerUps()
    {
        Look(MidEventStrength, "power-ups");
        foreach (var place in (int[])[1, 1, 1, 1, 1, 2, 2, 3])
        {
            game_.Tap("EventReinforced", $"StrengthenButton{place}");
            game_.Settle();
        }
        visit_.Shoot("power-ups-highest");
        Tap("EventReinforced", "StrengthRecetButton", "power-ups-reset");
        game_.Answer(0);
        Hold(MasterData.EventMid[UserData.Event.MidEventId].power_up_item, 3);
        Look(MidEventQuest, "mid-quests-campaign");
        Look(MidEventStrength, "power-ups-poor");
    }

    private void Hold(int item, int quantity) => UserData.Item.SetData(game_.Ask(new DebugApiItemChange(item, quantity)).Result.item);

    private void WaitForWindow()
    {
        game_.StepUntil(static () => Popup.System.Active && !Loader.System.Loading);
        visit_.Host.Step(40);
    }

    private void Look(Home.SubScene screen, string name)
    {
        game_.Open(screen);
        game_.Settle();
        game_.CloseAll();
        visit_.Shoot(name);
    }

    private void Enter(int index, Home.SubScene target)
    {
        game_.TapEntry("EventQuestList", index);
        game_.Arrive(target);
        game_.Settle();
    }
}
