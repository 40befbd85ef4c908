using Network;
using Tests;

namespace Tour.Pages;

/// <summary>Cards gain stars, blessings and discipline; where the materials come from, and how they become pieces.</summary>
internal sealed class StarsPage : Page
{
    private const int THREAD = 341;
    private const int BALLOON = 411;
    private const int COIN = 1;

    private LiveGame game_ = null!;
    private Visit visit_ = null!;

    public override string Name => "stars";

    public override int Order => 44;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        (game_, visit_) = (game, visit);
        game.EnterHome(Home.SubScene.Item);
        game.CloseAll();
        game.Win(1100101);
        game.GrowUp();
        game.Await(static done => CallApi.ApiGetOpenedQuest(false, done));

        Show(GrownAccount.ALMOST, UICardStrength.Mode.StarUp);
        visit.Shoot("star-guide");
        game.CloseAll();
        visit.Shoot("star");
        ShowWindows();
        game.TapPanel("ReinforceCardStar", "InfoArea", "DitailStarUp", "ReinforceButton");
        Film("star-gained");
        game.StepUntil(static () => Popup.System.Active, "for blessings");
        game.Settle();
        visit.Shoot("blessing-guide");
        game.CloseAll();
        visit.Shoot("blessing");
        game.TapPanel("ReinforceCardStar", "InfoArea", "DitailStateUp", "PowerUpButton");
        Film("blessed", 4);
        Show(GrownAccount.POOR, UICardStrength.Mode.StarUp);
        visit.Shoot("blessing-poor");
        Show(GrownAccount.FINISHED, UICardStrength.Mode.StarUp);
        visit.Shoot("blessing-all");
        Show(GrownAccount.FRESH, UICardStrength.Mode.StarUp);
        visit.Shoot("star-fresh");

        Show(GrownAccount.FRESH, UICardStrength.Mode.Discipline);
        visit.Shoot("train-guide");
        game.CloseAll();
        visit.Shoot("train-fresh");
        Show(GrownAccount.FINISHED, UICardStrength.Mode.Discipline);
        visit.Shoot("train-all");
        Show(GrownAccount.ALMOST, UICardStrength.Mode.Discipline);
        visit.Shoot("train");
        game.Tap("ReinforceCardTrain", "TrainButton");
        Film("trained");
        game.StepUntil(static () => Popup.System.Top is DialogPleasure && !Loader.System.Loading);
        visit.Host.Step(40);
        visit.Shoot("skill-learned");
        game.CloseAll();
        UserData.Item.SetData(game.Ask(new DebugApiItemChange(THREAD, 2)).Result.item);
        Show(GrownAccount.ALMOST, UICardStrength.Mode.Discipline);
        visit.Shoot("train-short");
    }

    private void Show(int card, UICardStrength.Mode mode)
    {
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = UserData.Card.GetByCardId(card);
        UICardStrength.StartMode = mode;
        game_.Open(Home.SubScene.Menu);
        game_.Open(Home.SubScene.CardStrength);
        game_.Settle();
    }

    private void ShowWindows()
    {
        ShowPlaces(THREAD, 12, "places");
        ShowPlaces(BALLOON, 0, "places-event");
        ShowPlaces(COIN, 0, "places-none");
        game_.TapPanel("ReinforceCardStar", "InfoArea", "DitailStarUp", "ConvertButton");
        game_.Settle();
        game_.Tap("DialgoFragConvert", "SliderBarArea1");
        game_.Settle();
        visit_.Shoot("pieces");
        game_.TapUntil("DialgoFragConvert", "CancelButton", static () => !Popup.System.Active);
    }

    private void ShowPlaces(int item, int needed, string name)
    {
        _ = new DialogItemShortcutDialog(MasterData.Items[item], null, null, needed);
        game_.Settle();
        visit_.Shoot(name);
        game_.TapUntil("DialogItem", "Button", static () => !Popup.System.Active);
    }

    private void Film(string name, int pictures = 8)
    {
        game_.StepUntil(static () => !Network.System.Active);
        for (var i = 0; i < pictures; i++)
        {
            visit_.Film($"{name}-{i + 1}");
            visit_.Host.Step(9);
        }
    }
}
