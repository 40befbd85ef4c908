using Tests;

namespace Tour.Pages;

/// <summary>All about a card: as a screen, as a dialog over another, its picture alone, and how a new one is presented.</summary>
internal sealed class CardDetailPage : Page
{
    private const int HOLD = 60;        // frames

    private LiveGame game_ = null!;
    private Visit visit_ = null!;

    public override string Name => "card-detail";

    public override int Order => 39;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (game_, visit_) = (game, visit);
        game.EnterHome();
        game.Settle();
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game.GrowUp(guided: true);
        (UICardDetail.CardList, UICardDetail.SelectCard) = ([.. UserData.Card.Values], UserData.Card.GetByCardId(GrownAccount.FINISHED));
        game.Open(Home.SubScene.CardDetail);
        Shoot("values");
        game.Tap("CardInfo", "ParaButton");
        Shoot("parameters");
        game.Tap("CardInfo", "ProfileButton");
        Shoot("profile");
        game.Tap("CardlInfoBase", "LoupeButton");
        game.StepUntil(static () => Popup.System.Active);
        Shoot("picture");
        game.StepUntil(() =>
        {
            visit.Host.Tap(0, 0);
            return !Popup.System.Active;
        });
        game.Settle();
        game.Tap("CardInfo", "InfoButton");
        game.TapEntry("CardDetailIconList", UICardDetail.CardList.IndexOf(UICardDetail.SelectCard!) - 1);
        Shoot("fresh");
        game.Open(Home.SubScene.Team);
        game.StepUntil(() =>
        {
            game.TapTeam(2, "MainSlot");
            return Home.GetCurrentSubScene() == Home.SubScene.TeamMainSelect;
        });
        game.Arrive(Home.SubScene.TeamMainSelect);
        game.Settle();
        game.TapCell(2, HOLD);
        Look("window", (DialogBase)Popup.System.Top!);
        Look("new", new DialogCardGet(GrownAccount.FINISHED, null, fade: true, fade_end: true));
    }

    private void Look(string name, DialogBase dialog)
    {
        Shoot(name);
        game_.StepUntil(() =>
        {
            visit_.Host.Tap(-900, 400);
            return dialog.Done;
        });
        game_.Settle();
    }

    private void Shoot(string name) => visit_.Shoot(game_, name);
}
