using Network;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The present box from full to empty, its history, and the windows that tell what was sent there.</summary>
internal sealed class PresentsPage : GamePage
{
    private const int NEW_CARD = 5002;

    public override string Name => "presents";

    protected override void Play()
    {
        game_.EnterHome(Menu);
        var (server, key) = (game_.Server, UserData.UserID!);
        FullBox.Change(server, key, static account => account.presents.Clear());
        FullBox.Fill(server, key, 318);
        FullBox.Add(server, key, Id.ITEM_TYPES.ITEM, 102, 99_999);      // nobody has room for so many
        FullBox.Add(server, key, Id.ITEM_TYPES.CARD, NEW_CARD, 1);
        game_.Open(Present);
        Shoot("box");
        game_.TapEntry("PresentList", 1);
        game_.TapEntry("PresentList", 2);
        game_.TapEntry("PresentList", 3);
        Shoot("chosen");
        Tap("PresentList", "NarrowDownButton", "sort");
        game_.Tap("NarrowDown", "SealButton");
        Tap("NarrowDown", "DecisionButton", "none-of-that-kind");
        game_.Tap("PresentList", "NarrowDownButton");
        game_.Settle();
        game_.Tap("NarrowDown", "InitializationButton");
        game_.Tap("NarrowDown", "DecisionButton");
        game_.Settle();

        Tap("PresentList", "LumpButton", "question");
        FullBox.Change(server, key, static account => account.presents.RemoveAt(account.presents.Count - 3));      // its time runs out meanwhile
        Tap("DialogPresentBunch2", "Button2", "no-room");
        Tap("DialogPresentBunch1", "Button1", "too-late");
        Tap("DialogPresentBunch1", "Button1", "received");
        game_.Tap("DialogPresentBunch1", "Button1");
        game_.StepUntil(static () => Popup.System.Top is DialogCardGet, "for the card");
        Shoot("new-card");
        visit_.Host.Tap(0, 0);
        game_.StepUntil(static () => !Popup.System.Active, "after the card");
        Shoot("box-later");
        Tap("PresentList", "HistoryButton", "history");
        game_.Tap("ReceiptHistory", "ListButton");
        game_.Settle();

        FullBox.Change(server, key, static account => account.presents.Clear());
        FullBox.Fill(server, key, 2);
        game_.Open(Menu);
        game_.Open(Present);
        game_.Settle();
        game_.Tap("PresentList", "LumpButton");
        game_.Settle();
        game_.Tap("DialogPresentBunch2", "Button2");
        game_.StepUntil(static () => Popup.System.Top is UIPresentComplete);
        game_.Settle();
        game_.Tap("DialogPresentBunch1", "Button1");
        game_.StepUntil(static () => UserData.Present.Count == 0 && !Network.System.Active);
        for (var i = 0; i < 8; i++)
        {
            visit_.Film($"ties{i}");
            visit_.Host.Step(5);
        }
        Shoot("empty");

        Api.CommonRewardItemResultData[] sent = [.. Enumerable.Range(0, 7).Select(static i => new Api.CommonRewardItemResultData { type = (int)Id.ITEM_TYPES.ITEM, iid = 301 + i % 3, qty = 5 + i })];
        _ = new DialogPresentSend(sent, null);
        Window("sent");
        visit_.Host.Tap(0, 0);
        Shoot("sent-last");
        visit_.Host.Tap(0, 0);
        game_.Settle();
        _ = new DialogTitle([.. MasterData.Titles.Keys.Take(3).Select(static id => new Api.CommonTitleResultData { title_id = id })], null);
        Window("titles");
    }
}
