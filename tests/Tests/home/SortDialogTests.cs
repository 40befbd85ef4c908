using static SortUtil;

namespace Tests.Hub;

/// <summary>The panels that order lists, under a finger.</summary>
[Collection("Host")]
public sealed class SortDialogTests : RoadTest
{
    private const int FRONT = 1 << (int)eFilterType.Front;
    private const int NIGHT = 1 << (int)eFilterType.Night;
    private const int UNREAD = 1 << (int)eFilterType.UnRead;

    private string ending_ = "";

    public SortDialogTests()
        : base(Home.SubScene.Home) => game_.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);

    [Fact]
    public void Only_a_confirmed_choice_is_stored()
    {
        // the list's own order first
        DialogSortMainSlot.SortKind = eList.MainSlotList;
        Assert.Equal("done", Use("FormDialogSortMain", (end, no) => new DialogSortMainSlot(end, no), "ButtonOk"));
        AssertStored(eList.MainSlotList, eSortType.Combat, eOrderType.Descending, 0);

        Assert.Equal("done", Use("FormDialogSortMain", (end, no) => new DialogSortMainSlot(end, no), "FowardButton", "DayButton", "NightButton", "DayButton", "HpButton", "NameButton", "AscendButton", "ButtonOk"));
        AssertStored(eList.MainSlotList, eSortType.Name, eOrderType.Ascending, FRONT | NIGHT);

        // changed and reset, but given up; then by a tap beside the panel
        Assert.Equal("cancelled", Use("FormDialogSortMain", (end, no) => new DialogSortMainSlot(end, no), "RearButton", "ResetButton", "CancelButton"));
        Assert.Equal("cancelled", Use("FormDialogSortMain", (end, no) => new DialogSortMainSlot(end, no), "LvButton", "FrmNaka", ""));
        AssertStored(eList.MainSlotList, eSortType.Name, eOrderType.Ascending, FRONT | NIGHT);

        Assert.Equal("done", Use("FormDialogSortMain", (end, no) => new DialogSortMainSlot(end, no), "ResetButton", "ButtonOk"));
        AssertStored(eList.MainSlotList, eSortType.Combat, eOrderType.Descending, 0);
    }

    [Fact]
    public void A_list_takes_only_what_it_can_use()
    {
        Assert.Equal("done", Use("CardListSort", (end, no) => new DialogSortCard(eList.SealList, DialogSortCard.Mode.Seal, end, no), "HpButton", "TrustButton", "RareButton", "DayButton", "ButtonOk"));
        AssertStored(eList.SealList, eSortType.Hp, eOrderType.Descending, 0);

        // the story list's own switch outlives the dialog, even its reset
        var stories = GetData(eList.CharaStoryList);
        stories.Filter = UNREAD | 1 << (int)eFilterType.Other;
        SortUtil.Update(stories);
        Assert.Equal("done", Use("StorySort", (end, no) => new DialogSortCharaStory(eList.CharaStoryList, end, no), "ResetButton", "FowardButton", "ButtonOk"));
        AssertStored(eList.CharaStoryList, eSortType.Name, eOrderType.Descending, FRONT | UNREAD);
    }

    private static void AssertStored(eList list, eSortType type, eOrderType order, int filter)
    {
        var data = GetData(list);
        Assert.Equal((type, order, filter), (data.SortType, data.OrderType, data.Filter));
        Assert.Contains(SaveLoad.Data.SortData, saved => saved.Key == list.ToString() && saved.SortType == type && saved.Filter == filter);
    }

    /// <summary>Opens a dialog, taps its layers ("" is the corner of the screen) and tells how it ended.</summary>
    private string Use(string panel, Func<Action, Action, DialogSort> open, params string[] taps)
    {
        ending_ = "";
        _ = open(() => ending_ = "done", () => ending_ = "cancelled");
        game_.Settle();
        foreach (var layer in taps)
        {
            Assert.Equal("", ending_);
            if (layer == "")
            {
                host_.Tap(-940, -520);
            }
            else
            {
                host_.Tap(panel, layer);
            }
        }
        game_.StepUntil(() => ending_ != "", "for the dialog's end");
        return ending_;
    }
}
