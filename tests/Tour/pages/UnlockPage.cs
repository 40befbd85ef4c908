using Network;
using Tests;

namespace Tour.Pages;

/// <summary>A card that the player does not own yet, until it is freed.</summary>
internal sealed class UnlockPage : Page
{
    private LiveGame game_ = null!;
    private Visit visit_ = null!;

    public override string Name => "unlock";

    public override int Order => 39;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (game_, visit_) = (game, visit);
        game.EnterHome(Home.SubScene.Menu);
        game.CloseAll();
        game.GrowUp();

        UICardDetailUnlock.SelectCard = GrownAccount.BOUND;
        game.Open(Home.SubScene.CardDetailUnlock);
        Shoot("short");
        game.Tap("CardRelease", "PickButton");
        Shoot("nowhere-to-get");
        game.Tap("CardRelease", "ParaButton");
        Shoot("short-parameters");
        game.Tap("CardRelease", "ProfileButton");
        Shoot("short-profile");
        UICardDetailUnlock.SelectCard = Lose();
        game.Open(Home.SubScene.Menu);
        game.Open(Home.SubScene.CardDetailUnlock);
        game.Settle();
        game.Tap("CardRelease", "PickButton");
        Shoot("where-to-get");
        game.TapUntil("DialogItem", "Button", static () => !Popup.System.Active);
        Shoot("back");

        UICardDetailUnlock.SelectCard = GrownAccount.FREEABLE;
        game.Open(Home.SubScene.Menu);
        game.Open(Home.SubScene.CardDetailUnlock);
        game.Tap("CardRelease", "InfoButton");
        Shoot("enough");
        game.Tap("CardRelease", "ReleaseButton");
        Shoot("question");
        game.Tap("DialogOutgo2", "Button2");
        game.StepUntil(static () => Popup.System.Top is DialogCardGet, "for the card");
        Shoot("freed");
        visit.Host.Tap(0, 0);
        game.Arrive(Home.SubScene.CardDetail);
        Shoot("owned");
    }

    /// <summary>A card whose pieces fall on the hardest road, which the player has gone to its end.</summary>
    private int Lose()
    {
        var lost = MasterData.Card.Values.Last(static card => MasterData.Drop.Values.Any(drop => drop.item_id == card.piece)).id;
        game_.Change(account =>
        {
            account.quests = [.. MasterData.Quest.Keys.Select(static quest => new ApiGetOpenedQuest.ResultQuestsData { id = quest, state = ApiGetOpenedQuest.QuestState.COMPLETED, achievement = 3 })];
            account.cards.RemoveAll(card => card.card_id == lost);
            account.items.Find(item => item.item_id == MasterData.Card[lost].piece)!.quantity = 0;
        });
        game_.Await(static done => CallApi.Login(done));
        UserData.Card.Remove(UserData.Card.GetByCardId(lost)!.UID);
        return lost;
    }

    private void Shoot(string name) => visit_.Shoot(game_, name);
}
