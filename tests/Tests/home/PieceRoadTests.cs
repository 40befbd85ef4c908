using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>How materials and pieces of cards are come by.</summary>
[Collection("Host")]
public sealed class PieceRoadTests() : RoadTest(Item)
{
    private const int THREAD = 341;     // a shop sells it; most quests of the day's story drop it
    private const int CANDY = 321;      // no shop sells it; halls of trust give it
    private const int RARE = 431;
    private const int GENERAL = 432;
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

    [Fact]
    public void What_only_halls_give_leads_to_the_halls()
    {
        var candy = MasterData.Items[CANDY];
        Assert.False(candy.IsGetEnable());
        UserData.Quest.SetOpenData([.. candy.FindQuests().Take(1).Select(static quest => quest.id)]);
        Assert.True(candy.IsGetEnable());
        _ = new DialogItemShortcutDialog(candy, null, null, 0);
        game_.Settle();

        var places = ScrollList.Get<AeScrollView>("ItemShortcutList", "CanvasFit").ElmList.Cast<StageElementShortcut>().ToArray();
        Assert.Equal([false, true], places.Select(static place => place.Lock));
        game_.TapEntry("ItemShortcutList", 0);
        game_.Arrive(StageDetail);
        Assert.Equal(places[0].Quest.id, UserData.Quest.QuestId);
    }

    /// <summary>None drops anything today; the page of ordinary quests would begin a battle that the server refuses.</summary>
    [Fact]
    public void What_falls_on_a_floor_leads_to_the_tower()
    {
        var floor = MasterData.Quest.Values.First(static quest => quest.IsActive && QuestPlace.IsFloor(quest));
        var drop = MasterData.Drop.Values.First(static row => row is { item_type_id: Id.ITEM_TYPES.ITEM, item_id: CANDY });
        var hall = drop.quest_id;
        drop.quest_id = floor.id;
        try
        {
            UserData.Quest.SetOpenData([floor.id]);
            _ = new DialogItemShortcutDialog(MasterData.Items[CANDY], null, null, 0);
            game_.Settle();
            game_.TapEntry("ItemShortcutList", 0);
            game_.Arrive(TowerTop);
        }
        finally
        {
            drop.quest_id = hall;
        }
    }

    [Fact]
    public void Materials_become_pieces_as_chosen()
    {
        Hold(RARE, 7);
        Hold(GENERAL, 14);      // five for one piece
        var card = MasterData.Card[1001];
        var before = UserData.Item.GetQuantity(card.piece);
        var (done, cancelled) = (0, 0);
        Open(() => new DialogPieceExchange(card.id, () => done++, () => cancelled++));
        game_.Tap("DialgoFragConvert", "PlusButton1");
        game_.Tap("DialgoFragConvert", "PlusButton1");
        var (x, y) = TestHost.Find("DialgoFragConvert", "SliderBarArea2");
        host_.Touch(Engine.TouchPhase.BEGAN, x - 180, y);
        host_.Step();
        host_.Touch(Engine.TouchPhase.MOVED, x + 10, y + 200);      // a drag goes on beside the bar
        host_.Step();
        host_.Touch(Engine.TouchPhase.ENDED, x + 10, y + 200);
        host_.Step();
        game_.TapUntil("DialgoFragConvert", "ConvertButton", () => done > 0);

        Assert.Equal((before + 3, 5, 9), (Kept.items.Single(item => item.item_id == card.piece).quantity, UserData.Item.GetQuantity(RARE), UserData.Item.GetQuantity(GENERAL)));
        Assert.Equal(before + 3, UserData.Item.GetQuantity(card.piece));

        Open(() => new DialogPieceExchange(card.id, () => done++, () => cancelled++));
        game_.Tap("DialgoFragConvert", "MaxButton1");
        game_.TapUntil("DialgoFragConvert", "CancelButton", () => cancelled > 0);
        Assert.Equal((1, 5), (done, UserData.Item.GetQuantity(RARE)));
    }

    /// <summary>Both materials at their most: the second one gets what room the first has left.</summary>
    [Fact]
    public void Pieces_fill_up_to_what_can_be_held()
    {
        var card = MasterData.Card[1001];
        var most = MasterData.Items[card.piece].max_count;
        Hold(RARE, 3);
        Hold(GENERAL, 50);
        Hold(card.piece, most - 5);
        var done = false;
        Open(() => new DialogPieceExchange(card.id, () => done = true, null));
        game_.Tap("DialgoFragConvert", "MaxButton1");
        game_.Tap("DialgoFragConvert", "MaxButton2");
        game_.TapUntil("DialgoFragConvert", "ConvertButton", () => done);
        Assert.Equal((most, 0, 40), (UserData.Item.GetQuantity(card.piece), UserData.Item.GetQuantity(RARE), UserData.Item.GetQuantity(GENERAL)));
    }

    private void Open(Func<DialogBase> dialog)
    {
        dialog();
        game_.Settle();
    }

    private void Hold(int item, int quantity) => UserData.Item.SetData(game_.Ask(new Network.DebugApiItemChange(item, quantity)).Result.item);
}
