using Network;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The events of the month, while they are on and afterwards.</summary>
internal sealed class EventsPage : Page
{
    private const int FIREFLIES = 621;      // follows the kites

    public override string Name => "events";

    public override int Order => 5;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        game.EnterHome(Quest);
        game.Settle();
        UserData.Item.SetData(game.Ask(new DebugApiAllItemChange(3456)).Result.items);
        game.TapUntil("QuestTop", "ExtraButton", static () => Home.GetCurrentSubScene() == EventList);
        game.Arrive(EventList);
        game.Settle();
        visit.Shoot("list");

        Enter(game, 0, EarlyEventTop);
        visit.Shoot("early-story");
        game.Answer(0);
        game.Settle();
        visit.Shoot("early-guide");
        game.CloseAll();
        visit.Shoot("early");
        game.Tap("EventMonthly1", "CampaignIcon1");
        game.Settle();
        visit.Shoot("early-campaign");
        game.CloseAll();
        game.TapUntil("EventMonthly1", "QuestButton", static () => Home.GetCurrentSubScene() == EarlyEventQuest);
        game.Settle();
        visit.Shoot("early-quests");
        game.Win(1611101);
        game.Win(1611102);
        game.Win(1611103);
        game.Open(EarlyEventQuest);
        game.StepUntil(static () => Popup.System.Active && !Loader.System.Loading);
        game.Host.Step(40);
        visit.Shoot("early-celebration");
        game.CloseAll();
        visit.Shoot("early-quests-won");
        game.Tap("EventMonthlyQuest1", "BossButton");
        game.Settle();
        visit.Shoot("early-bosses");

        Board(visit, game);
        game.Wait(days: 5);
        Look(visit, game, EventList, "list-two");
        Look(visit, game, EarlyEventTop, "early-over");
        Look(visit, game, EarlyEventExchange, "board-over");
        UserData.Event.MidEventId = FIREFLIES;
        game.Open(MidEventTop);
        game.Answer(0);
        game.Settle();
        visit.Shoot("mid-guide");
        game.CloseAll();
        visit.Shoot("mid");
        Look(visit, game, MidEventQuest, "mid-quests");
        PowerUps(visit, game);
    }

    /// <summary>A whole set of the lucky board: a few lots under a finger, a sheet at once, the last one, and the set after it.</summary>
    private static void Board(Visit visit, LiveGame game)
    {
        game.Open(EarlyEventExchange);
        game.Settle();
        visit.Shoot("board");
        var (x, y) = TestHost.Find("EventExchange", "ItemIcon1");
        visit.Host.Touch(Engine.TouchPhase.BEGAN, x, y);
        for (var end = x + 250; x < end; x += 10)
        {
            visit.Host.Step();
            visit.Host.Touch(Engine.TouchPhase.MOVED, x, y);
        }
        visit.Host.Step(2);
        visit.Shoot("board-chosen");
        visit.Host.Touch(Engine.TouchPhase.ENDED, x, y);
        WaitForWindow(visit, game);
        visit.Shoot("board-presents");
        game.CloseAll();

        var (sheets, is_lucky) = (UserData.Event.EventEarly[UserData.Event.EarlyEventId], false);
        for (var sheet = 1; sheet <= 4; sheet++)
        {
            if (sheet == 4)
            {
                Look(visit, game, EarlyEventLineup, "prizes-taken");
                game.Open(EarlyEventExchange);
                game.Settle();
            }
            game.Tap("EventExchange", $"SheetButton{sheet}");
            visit.Host.Step(2);
            game.Tap("EventExchange", "AllRcvButton");
            game.StepUntil(static () => !Network.System.Active);
            for (var i = 0; sheet == 2 && i < 6; i++)
            {
                visit.Host.Step(24);
                visit.Film($"board-turning-{i + 1}");
            }
            if (!is_lucky && sheet is (1 or 3) && sheets.GetRewardList(sheet - 1).FindIndex(static cell => cell.IsRare) is >= 0 and var jackpot)
            {
                is_lucky = true;
                visit.Host.Step((sheet == 1 ? jackpot - 3 : jackpot) * 6 + 54);        // the finger has turned three
                visit.Shoot("board-jackpot");
                WaitForWindow(visit, game);
                visit.Host.Tap(0, -300);
                visit.Host.Step(30);
                visit.Host.Tap(0, -300);
                game.Settle();
                visit.Shoot("board-leave-early");
                game.CloseAll();
                continue;
            }
            WaitForWindow(visit, game);
            if (sheet < 4)
            {
                game.CloseAll();
                visit.Shoot($"board-sheet-{sheet}");
            }
        }
        game.StepUntil(() =>
        {
            visit.Host.Tap(0, -300);
            visit.Host.Step(20);
            return Popup.System.Top is Popup.OneWindow;
        });
        game.Settle();
        visit.Shoot("board-finished");
        game.CloseAll();
        visit.Shoot("board-second");
        game.TapUntil("EventExchange", "LineupButton", static () => Home.GetCurrentSubScene() == EarlyEventLineup);
        game.Arrive(EarlyEventLineup);
        game.Settle();
        visit.Shoot("prizes");
        game.Tap("EventLineupButton", "LineupListButton");
        game.Settle();
        visit.Shoot("prizes-sets");
        game.Tap("EventLineupList", "SheetButton4");
        game.Settle();
        visit.Shoot("prizes-last-set");
        Hold(game, MasterData.EventEarly[UserData.Event.EarlyEventId].item1, 4);
        Look(visit, game, EarlyEventExchange, "board-poor");
    }

    private static void PowerUps(Visit visit, LiveGame game)
    {
        Look(visit, game, MidEventStrength, "power-ups");
        foreach (var place in (int[])[1, 1, 1, 1, 1, 2, 2, 3])
        {
            game.Tap("EventReinforced", $"StrengthenButton{place}");
            game.Settle();
        }
        visit.Shoot("power-ups-highest");
        game.Tap("EventReinforced", "StrengthRecetButton");
        game.Settle();
        visit.Shoot("power-ups-reset");
        game.Answer(0);
        Hold(game, MasterData.EventMid[UserData.Event.MidEventId].power_up_item, 3);
        Look(visit, game, MidEventQuest, "mid-quests-campaign");
        Look(visit, game, MidEventStrength, "power-ups-poor");
    }

    private static void Hold(LiveGame game, int item, int quantity) => UserData.Item.SetData(game.Ask(new DebugApiItemChange(item, quantity)).Result.item);

    private static void WaitForWindow(Visit visit, LiveGame game)
    {
        game.StepUntil(static () => Popup.System.Active && !Loader.System.Loading);
        visit.Host.Step(40);
    }

    private static void Look(Visit visit, LiveGame game, Home.SubScene screen, string name)
    {
        game.Open(screen);
        game.Settle();
        game.CloseAll();
        visit.Shoot(name);
    }

    private static void Enter(LiveGame game, int index, Home.SubScene target)
    {
        game.TapEntry("EventQuestList", index);
        game.Arrive(target);
        game.Settle();
    }
}
