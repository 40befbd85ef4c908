using Network;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The events of the month, while they are on and afterwards.</summary>
internal sealed class EventsPage : Page
{
    private const int LANTERNS = 631;       // over, with its board still open
    private const int FIREFLIES = 621;
    private const int MAPLES = 641;     // over, with its stalls still open

    public override string Name => "events";

    public override int Order => 5;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        game.EnterHome(Quest);
        game.Settle();
        UserData.Item.SetData(game.Ask(new DebugApiAllItemChange(1234)).Result.items);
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
        game.TapUntil("EventMonthly1", "QuestButton", static () => Home.GetCurrentSubScene() == EarlyEventQuest);
        game.Settle();
        visit.Shoot("early-quests");
        game.Win(1611101);
        game.Win(1611102);
        game.Open(EarlyEventQuest);
        game.StepUntil(static () => Popup.System.Active && !Loader.System.Loading);
        game.Host.Step(40);
        visit.Shoot("early-celebration");
        game.CloseAll();
        visit.Shoot("early-quests-won");
        game.Tap("EventMonthlyQuest1", "BossButton");
        game.Settle();
        visit.Shoot("early-bosses");

        UserData.Event.EarlyEventId = LANTERNS;
        Look(visit, game, EarlyEventTop, "early-over");
        UserData.Event.MidEventId = FIREFLIES;
        Look(visit, game, MidEventTop, "mid");
        Look(visit, game, MidEventQuest, "mid-quests");
        UserData.Event.MidEventId = MAPLES;
        Look(visit, game, MidEventTop, "mid-over");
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
