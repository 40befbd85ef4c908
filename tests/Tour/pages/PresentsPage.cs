using Network;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The present box from full to empty, its history, and the windows that tell what was sent there.</summary>
internal sealed class PresentsPage : Page
{
    private const int NEW_CARD = 5002;

    public override string Name => "presents";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        var (server, key) = (game.Server, UserData.UserID!);
        FullBox.Change(server, key, static account => account.presents.Clear());
        FullBox.Fill(server, key, 318);
        FullBox.Add(server, key, Id.ITEM_TYPES.ITEM, 102, 99_999);      // nobody has room for so many
        FullBox.Add(server, key, Id.ITEM_TYPES.CARD, NEW_CARD, 1);
        game.Open(Present);
        Shoot("box");
        game.TapEntry("PresentList", 1);
        game.TapEntry("PresentList", 2);
        game.TapEntry("PresentList", 3);
        Shoot("chosen");
        Tap("PresentList", "NarrowDownButton", "sort");
        game.Tap("NarrowDown", "SealButton");
        Tap("NarrowDown", "DecisionButton", "none-of-that-kind");
        game.Tap("PresentList", "NarrowDownButton");
        game.Settle();
        game.Tap("NarrowDown", "InitializationButton");
        game.Tap("NarrowDown", "DecisionButton");
        game.Settle();

        Tap("PresentList", "LumpButton", "question");
        FullBox.Change(server, key, static account => account.presents.RemoveAt(account.presents.Count - 3));      // its time runs out meanwhile
        Tap("DialogPresentBunch2", "Button2", "no-room");
        Tap("DialogPresentBunch1", "Button1", "too-late");
        Tap("DialogPresentBunch1", "Button1", "received");
        game.Tap("DialogPresentBunch1", "Button1");
        game.StepUntil(static () => Popup.System.Top is DialogCardGet, "for the card");
        Shoot("new-card");
        visit.Host.Tap(0, 0);
        game.StepUntil(static () => !Popup.System.Active, "after the card");
        Shoot("box-later");
        Tap("PresentList", "HistoryButton", "history");
        game.Tap("ReceiptHistory", "ListButton");
        game.Settle();

        FullBox.Change(server, key, static account => account.presents.Clear());
        FullBox.Fill(server, key, 2);
        game.Open(Menu);
        game.Open(Present);
        game.Settle();
        game.Tap("PresentList", "LumpButton");
        game.Settle();
        game.Tap("DialogPresentBunch2", "Button2");
        game.StepUntil(static () => Popup.System.Top is UIPresentComplete);
        game.Settle();
        game.Tap("DialogPresentBunch1", "Button1");
        game.StepUntil(static () => UserData.Present.Count == 0 && !Network.System.Active);
        for (var i = 0; i < 8; i++)
        {
            visit.Film($"ties{i}");
            visit.Host.Step(5);
        }
        Shoot("empty");

        Api.CommonRewardItemResultData[] sent = [.. Enumerable.Range(0, 7).Select(static i => new Api.CommonRewardItemResultData { type = (int)Id.ITEM_TYPES.ITEM, iid = 301 + i % 3, qty = 5 + i })];
        _ = new DialogPresentSend(sent, null);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("sent");
        visit.Host.Tap(0, 0);
        Shoot("sent-last");
        visit.Host.Tap(0, 0);
        game.Settle();
        _ = new DialogTitle([.. MasterData.Titles.Keys.Take(3).Select(static id => new Api.CommonTitleResultData { title_id = id })], null);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("titles");

        void Tap(string animation, string layer, string picture)
        {
            game.Tap(animation, layer);
            Shoot(picture);
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
