using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>How materials and pieces of cards are come by.</summary>
[Collection("Host")]
public sealed class PieceRoadTests() : RoadTest(Item)
{
    private const int THREAD = 341;     // a shop sells it; most quests of the day's story drop it
    private const int FIRST = 1100101;

    [Fact]
    public void The_places_of_an_item_lead_there()
    {
        game_.Win(FIRST);
        game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
        var (left, stayed) = (0, 0);
        _ = new DialogItemShortcutDialog(MasterData.Items[THREAD], () => left++, () => stayed++, 12);
        game_.Settle();

        var places = ScrollList.Get<AeScrollView>("ItemShortcutList", "CanvasFit").ElmList;
        var quests = places.OfType<StageElementShortcut>().ToArray();
        Assert.Equal(2, Assert.IsType<StageOtherElement>(places[0]).TabId);
        Assert.Equal([FIRST, FIRST + 1], quests.Where(static quest => !quest.Lock).Select(static quest => quest.Quest.id));
        Assert.True(quests[^1].Lock);       // only one of them all, as a hint
        Assert.Equal(4, places.Count);

        game_.TapEntry("ItemShortcutList", 3);
        host_.Step(60);
        Assert.Equal((0, 0, Item), (left, stayed, Home.GetCurrentSubScene()));

        game_.TapEntry("ItemShortcutList", 1);
        game_.Arrive(StageDetail);
        game_.Settle();
        Assert.Equal((1, 0), (left, stayed));
        Assert.Equal((FIRST, (THREAD, 12)), (UserData.Quest.QuestId, UserData.Quest.LapItem));
    }
}
