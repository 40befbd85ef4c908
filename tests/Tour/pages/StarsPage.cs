using Network;
using Tests;

namespace Tour.Pages;

/// <summary>Cards gain stars, blessings and discipline; where the materials come from, and how they become pieces.</summary>
internal sealed class StarsPage() : GamePage(debug: true)
{
    private const int THREAD = 341;
    private const int BALLOON = 411;
    private const int COIN = 1;

    public override string Name => "stars";

    public override int Order => 44;

    protected override void Play()
    {
        game_.EnterHome(Home.SubScene.Item);
        game_.CloseAll();
        game_.Win(1100101);
        game_.GrowUp();
        game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));

        Show(GrownAccount.ALMOST, UICardStrength.Mode.StarUp);
        visit_.Shoot("star-guide");
        game_.CloseAll();
        visit_.Shoot("star");
        ShowWindows();
        game_.TapPanel("ReinforceCardStar", "InfoArea", "DitailStarUp", "ReinforceButton");
        Film("star-gained");
        game_.StepUntil(static () => Popup.System.Active, "for blessings");
        Shoot("blessing-guide");
        game_.CloseAll();
        visit_.Shoot("blessing");
        game_.TapPanel("ReinforceCardStar", "InfoArea", "DitailStateUp", "PowerUpButton");
        Film("blessed", 4);
        Show(GrownAccount.POOR, UICardStrength.Mode.StarUp);
        visit_.Shoot("blessing-poor");
        Show(GrownAccount.FINISHED, UICardStrength.Mode.StarUp);
        visit_.Shoot("blessing-all");
        Show(GrownAccount.FRESH, UICardStrength.Mode.StarUp);
        visit_.Shoot("star-fresh");

        Show(GrownAccount.FRESH, UICardStrength.Mode.Discipline);
        visit_.Shoot("train-guide");
        game_.CloseAll();
        visit_.Shoot("train-fresh");
        Show(GrownAccount.FINISHED, UICardStrength.Mode.Discipline);
        visit_.Shoot("train-all");
        Show(GrownAccount.ALMOST, UICardStrength.Mode.Discipline);
        visit_.Shoot("train");
        game_.Tap("ReinforceCardTrain", "TrainButton");
        Film("trained");
        game_.StepUntil(static () => Popup.System.Top is DialogPleasure && !Loader.System.Loading);
        visit_.Host.Step(40);
        visit_.Shoot("skill-learned");
        game_.CloseAll();
        UserData.Item.SetData(game_.Ask(new DebugApiItemChange(THREAD, 2)).Result.item);
        Show(GrownAccount.ALMOST, UICardStrength.Mode.Discipline);
        visit_.Shoot("train-short");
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
        Tap("DialgoFragConvert", "SliderBarArea1", "pieces");
        game_.TapUntil("DialgoFragConvert", "CancelButton", static () => !Popup.System.Active);
    }

    private void ShowPlaces(int item, int needed, string name)
    {
        _ = new DialogItemShortcutDialog(MasterData.Items[item], null, null, needed);
        Shoot(name);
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
