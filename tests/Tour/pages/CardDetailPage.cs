using Tests;

namespace Tour.Pages;

/// <summary>All about a card: as a screen, as a dialog over another, its picture alone, and how a new one is presented.</summary>
internal sealed class CardDetailPage : GamePage
{
    private const int HOLD = 60;        // frames

    public override string Name => "card-detail";

    public override int Order => 39;

    protected override void Play()
    {
        EnterGrown(guided: true);
        (UICardDetail.CardList, UICardDetail.SelectCard) = ([.. UserData.Card.Values], UserData.Card.GetByCardId(GrownAccount.FINISHED));
        game_.Open(Home.SubScene.CardDetail);
        Shoot("values");
        Tap("CardInfo", "ParaButton", "parameters");
        Tap("CardInfo", "ProfileButton", "profile");
        game_.Tap("CardlInfoBase", "LoupeButton");
        Window("picture");
        game_.StepUntil(() =>
        {
            visit_.Host.Tap(0, 0);
            return !Popup.System.Active;
        });
        game_.Settle();
        game_.Tap("CardInfo", "InfoButton");
        game_.TapEntry("CardDetailIconList", UICardDetail.CardList.IndexOf(UICardDetail.SelectCard!) - 1);
        Shoot("fresh");
        game_.Open(Home.SubScene.Team);
        game_.StepUntil(() =>
        {
            game_.TapTeam(2, "MainSlot");
            return Home.GetCurrentSubScene() == Home.SubScene.TeamMainSelect;
        });
        game_.Arrive(Home.SubScene.TeamMainSelect);
        game_.Settle();
        game_.TapCell(2, HOLD);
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
}
