using Network;
using Tests;

namespace Tour.Pages;

/// <summary>A card that the player does not own yet, until it is freed.</summary>
internal sealed class UnlockPage : GamePage
{
    public override string Name => "unlock";

    public override int Order => 39;

    protected override void Play()
    {
        EnterGrown();

        UICardDetailUnlock.SelectCard = GrownAccount.BOUND;
        game_.Open(Home.SubScene.CardDetailUnlock);
        Shoot("short");
        Tap("CardRelease", "PickButton", "nowhere-to-get");
        Tap("CardRelease", "ParaButton", "short-parameters");
        Tap("CardRelease", "ProfileButton", "short-profile");
        UICardDetailUnlock.SelectCard = Lose();
        game_.Open(Home.SubScene.Menu);
        game_.Open(Home.SubScene.CardDetailUnlock);
        game_.Settle();
        Tap("CardRelease", "PickButton", "where-to-get");
        game_.TapUntil("DialogItem", "Button", static () => !Popup.System.Active);
        Shoot("back");

        UICardDetailUnlock.SelectCard = GrownAccount.FREEABLE;
        game_.Open(Home.SubScene.Menu);
        game_.Open(Home.SubScene.CardDetailUnlock);
        Tap("CardRelease", "InfoButton", "enough");
        Tap("CardRelease", "ReleaseButton", "question");
        game_.Tap("DialogOutgo2", "Button2");
        game_.StepUntil(static () => Popup.System.Top is DialogCardGet, "for the card");
        Shoot("freed");
        visit_.Host.Tap(0, 0);
        game_.Arrive(Home.SubScene.CardDetail);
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
}
