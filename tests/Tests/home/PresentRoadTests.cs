using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Through the present box, by taps, and what the server has at the end.</summary>
[Collection("Host")]
public sealed class PresentRoadTests() : RoadTest(Menu)
{
    private const int INK = 301, BUNDLE = 102, CARD = 5002;

    private static AeScrollView Box => ScrollList.Get<AeScrollView>("PresentList", "CanvasFit");

    private static PresentData[] Shown => [.. Box.ElmList.Cast<PresentBoxElement>().Select(static entry => entry.Present)];

    [Fact]
    public void One_some_and_all_are_taken_and_the_rest_comes_page_by_page()
    {
        Fill(320);
        Assert.Equal(300, Shown.Length);
        Assert.Equal(Kept.presents[^1].uid, Shown[0].UID);      // the newest first

        Box.ScrollPos = 0;
        game_.StepUntil(static () => Shown.Length == 320, "for the second page");
        Assert.InRange(Box.ScrollPos, 0.01f, 0.1f);             // the player stays where the first one ended

        game_.Settle();
        var place = Box.Scroll.Offset;
        var entry = Box.ElmList.Cast<PresentBoxElement>().First(static entry => entry.Ready && entry.AeElement!.Y < 100);
        host_.Tap(entry.AeElement!.X + 564, entry.AeElement.Y);     // its own button asks nothing
        Confirm<UIPresentComplete>();
        Assert.DoesNotContain(Kept.presents, present => present.uid == entry.Present.UID);
        Assert.Equal((319, place), (Shown.Length, Box.Scroll.Offset));

        Box.ScrollPos = 1;
        game_.Settle();
        var chosen = Shown[1..3];
        game_.TapEntry("PresentList", 1);
        game_.TapEntry("PresentList", 2);
        game_.Tap("PresentList", "SelectiveReceiptButton");
        Confirm<UIPresentConfirm>();
        Confirm<UIPresentComplete>();
        Assert.DoesNotContain(Kept.presents, present => chosen.Any(taken => taken.UID == present.uid));

        game_.Tap("PresentList", "LumpButton");
        Confirm<UIPresentConfirm>();
        Confirm<UIPresentComplete>();
        Assert.Equal(320 - 1 - 2 - 50, Kept.presents.Count);

        game_.Tap("PresentList", "HistoryButton");
        game_.Settle();
        var history = ScrollList.Get<AeScrollView>("PresentHistoryList", "CanvasFit").ElmList.Cast<HistoryElement>().Select(static entry => entry.Present).ToArray();
        Assert.Equal(53, history.Length);
        Assert.All(history, static present => Assert.NotNull(present.RcvdDate));
    }

    /// <summary>What lies deepest in the box comes first: all of it is needed.</summary>
    [Fact]
    public void The_oldest_first_are_the_oldest_of_the_whole_box()
    {
        Fill(620);
        game_.Tap("PresentList", "NarrowDownButton");
        game_.Settle();
        game_.Tap("NarrowDown", "AscendingButton");
        game_.Tap("NarrowDown", "DecisionButton");
        game_.StepUntil(static () => Shown.Length == 620, "for the whole box");
        Assert.Equal(Kept.presents[0].uid, Shown[0].UID);
    }

    [Fact]
    public void What_has_no_room_or_came_too_late_stays_and_says_why()
    {
        game_.Change(static account => account.presents.Clear());
        FullBox.Add(game_.Server, UserData.UserID!, Id.ITEM_TYPES.ITEM, BUNDLE, 99_999);
        FullBox.Add(game_.Server, UserData.UserID!, Id.ITEM_TYPES.ITEM, INK, 7);
        FullBox.Add(game_.Server, UserData.UserID!, Id.ITEM_TYPES.CARD, CARD, 1);
        FullBox.Add(game_.Server, UserData.UserID!, Id.ITEM_TYPES.CARD, CARD, 1);
        FullBox.Add(game_.Server, UserData.UserID!, Id.ITEM_TYPES.ITEM, INK, 5);
        Open(Present);
        game_.Change(static account => account.presents.RemoveAt(4));
        var (ink, piece) = (UserData.Item.GetQuantity(INK), MasterData.Card[CARD].duplicate_item_id);

        game_.Tap("PresentList", "LumpButton");
        Confirm<UIPresentConfirm>();
        Confirm<UIPresentError>();      // no room
        Confirm<UIPresentError>();      // too late
        Confirm<UIPresentComplete>();
        game_.StepUntil(static () => Popup.System.Top is DialogCardGet, "for the new card");
        game_.Settle();
        host_.Tap(0, 0);
        game_.StepUntil(static () => !Popup.System.Active, "after the only entrance");
        game_.Settle();
        Assert.False(Popup.System.Active);
        Assert.Equal(ink + 7, UserData.Item.GetQuantity(INK));
        Assert.NotNull(UserData.Card.GetByCardId(CARD));
        Assert.Equal(MasterData.Card[CARD].duplicate_quantity, UserData.Item.GetQuantity(piece));       // the second one
        Assert.Equal(BUNDLE, Assert.Single(Shown).Items!.iid);
    }

    [Fact]
    public void A_lost_answer_gives_once()
    {
        Fill(3);
        var gems = UserData.Player.FreeCurrency;
        game_.Server.Faults.Next(Server.Fault.CUT_AFTER);
        game_.Tap("PresentList", "LumpButton");
        Confirm<UIPresentConfirm>();
        game_.Answer(0);
        Confirm<UIPresentComplete>();
        game_.StepUntil(static () => Shown.Length == 0);
        Assert.Empty(Kept.presents);
        Assert.Equal(gems + 50, UserData.Player.FreeCurrency);
    }

    /// <summary>Its buttons are there whether or not something lies in the box, or is ticked.</summary>
    [Fact]
    public void For_nothing_nobody_is_asked()
    {
        Fill(2);
        game_.Tap("PresentList", "SelectiveReceiptButton");
        game_.Settle();
        Assert.False(Popup.System.Active);

        Fill(0);
        game_.Tap("PresentList", "LumpButton");
        game_.Settle();
        Assert.False(Popup.System.Active);
    }

    private void Fill(int count)
    {
        game_.Change(static account => account.presents.Clear());
        FullBox.Fill(game_.Server, UserData.UserID!, count);
        Open(Present);
    }

    /// <summary>Presses the button that goes on.</summary>
    private void Confirm<T>() where T : PresentListDialog
    {
        game_.StepUntil(static () => Popup.System.Top is T, $"for {typeof(T).Name}");
        game_.Settle();
        game_.Tap(typeof(T) == typeof(UIPresentConfirm) ? "DialogPresentBunch2" : "DialogPresentBunch1", typeof(T) == typeof(UIPresentConfirm) ? "Button2" : "Button1");
        game_.Settle();
    }
}
