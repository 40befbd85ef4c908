using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Through the item shop and a market's stalls, by taps, and what the server has at the end.</summary>
[Collection("Host")]
public sealed class ShopRoadTests() : RoadTest(Menu)
{
    private const int MARKET = 621;
    private const int CANDY = 9, INK = 6, BOTTLES = 73, STARDUST = 28;      // wares
    private const int INK_VIAL = 301, CHIP = 413;

    private static int Coin => MasterData.Constants[Id.CONSTANTS.CREDIT_ITEM_ID];

    [Fact]
    public void A_ware_is_paid_once_and_its_drawer_shuts_when_it_is_sold_out()
    {
        Hold(Coin, 10_000);
        Open(Shop);
        var ink = Held(INK_VIAL);
        Choose("ShopProductList", INK);
        game_.Tap("ShopDialog", "MaxButton");
        game_.Tap("ShopDialog", "PlusButton");
        Assert.Equal(4, ((DialogShopConfirm)Popup.System.Top!).BuyNum);     // of 2,500 each
        game_.Tap("ShopDialog", "MinusButton");
        Pay();
        Assert.Equal((2_500, ink + 15), (Held(Coin), Held(INK_VIAL)));
        Assert.Equal((2_500, ink + 15), (UserData.Player.Credit, UserData.Item.GetQuantity(INK_VIAL)));

        Hold(Coin, 1_000_000);
        Open(Shop);
        Choose("ShopProductList", CANDY);
        game_.Tap("ShopDialog", "MaxButton");
        Assert.Equal(3, ((DialogShopConfirm)Popup.System.Top!).BuyNum);     // a day
        Pay();
        var shut = Wares("ShopProductList").OfType<ShopItemElement>().Single(static ware => ware.MdId == CANDY);
        Assert.Equal((true, GameUtil.DateUpdateTime), (shut.RefleshWait, shut.Data.NextBuyTime));       // its drawer says so at once
        Assert.Equal((991_000, 3), (Held(Coin), Kept.presents.Count(static present => present.txt == MasterData.Shop[CANDY].name)));
    }

    [Fact]
    public void The_knob_follows_the_fingers_way_from_wherever_it_touches_the_bar()
    {
        Hold(Coin, 10_000);
        Open(Shop);
        Choose("ShopProductList", INK);     // up to four
        var bar = TestHost.Find("ShopDialog", "SliderArea");
        Assert.Equal(1, Touch(Engine.TouchPhase.BEGAN, 0));
        Assert.Equal(3, Touch(Engine.TouchPhase.MOVED, 290));       // of 560
        Assert.Equal(1, Touch(Engine.TouchPhase.MOVED, -600));
        Touch(Engine.TouchPhase.ENDED, -600);

        int Touch(Engine.TouchPhase phase, float way)
        {
            host_.Touch(phase, bar.X + way, bar.Y);
            host_.Step(2);
            return ((DialogShopConfirm)Popup.System.Top!).BuyNum;
        }
    }

    /// <summary>What the question promises is what comes of it.</summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(50, true)]
    public void Who_has_no_room_is_told_before_the_purchase(int room, bool fits)
    {
        Hold(INK_VIAL, MasterData.Items[INK_VIAL].max_count - room);
        Hold(Coin, 10_000);
        Open(Shop);
        Choose("ShopProductList", INK);
        game_.Tap("ShopDialog", "BuyButton");
        game_.StepUntil(static () => Popup.System.Top is DialogConsume2);
        game_.Settle();
        Assert.Equal(!fits, LiveGame.Says(MasterData.TextSystem[Id.SYSTEM_TEXT.SPEND_SENT]));
        game_.Tap("DialogOutgo2", "Button2");
        game_.CloseAll();
        Assert.Equal(MasterData.Items[INK_VIAL].max_count - room + (fits ? 5 : 0), Held(INK_VIAL));
    }

    [Fact]
    public void A_new_line_up_costs_gems_each_time_more_until_there_is_none()
    {
        game_.Change(static account => account.free_currency = 16);
        game_.Await(static done => CallApi.Login(done));
        Open(Shop);
        var seen = Turns();
        foreach (var left in (int[])[11, 1])
        {
            game_.Tap("ShopOffice", "UpdateButton");
            game_.Settle();
            game_.Tap("DialogOutgo1", "Button2");
            game_.StepUntil(() => UserData.Player.Currency == left);
            game_.Settle();
            Assert.Empty(seen.Intersect(Turns()));      // nobody pays for what was there before
            seen.AddRange(Turns());
        }
        game_.Tap("ShopOffice", "UpdateButton");
        game_.Settle();
        Assert.False(Popup.System.Active);
        Assert.Equal(1, Kept.free_currency);

        static List<int> Turns() => [.. Wares("ShopProductList").Select(static ware => ware.MdId).Where(static id => MasterData.Shop[id].random_group > 0)];
    }

    [Fact]
    public void A_drawer_opens_with_the_players_level()
    {
        Hold(Coin, 100_000);
        Open(Shop);
        Tap("ShopProductList", BOTTLES);
        host_.Step(30);
        Assert.False(Popup.System.Active);
        WebUtility.Connect(new Network.ApiBuyItem(BOTTLES, 1), null, static () => { });
        Assert.Contains("終了", game_.Answer(1), StringComparison.Ordinal);        // whoever asks all the same

        game_.Change(static account => account.level = 30);
        Hold(Coin, 100_000);
        Open(Shop);
        Choose("ShopProductList", BOTTLES);
        Pay();
        Assert.Equal(85_000, Held(Coin));
    }

    [Fact]
    public void What_one_cannot_pay_is_told_and_only_gems_can_be_bought()
    {
        Hold(Coin, 0);
        Open(Shop);
        Tap("ShopProductList", INK);
        Assert.Contains(GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CREDIT), game_.Answer(0), StringComparison.Ordinal);
        game_.Settle();
        Assert.Equal(Shop, Home.GetCurrentSubScene());

        game_.Change(static account => (account.free_currency, account.pay_currency) = (0, 0));
        game_.Await(static done => CallApi.Login(done));
        Open(Menu);
        Open(Shop);
        game_.Tap("ShopOffice", "UpdateButton");
        game_.Answer(1);
        game_.Arrive(ShopExchange);
    }

    [Fact]
    public void A_market_sells_for_chips_as_long_as_its_stalls_stand()
    {
        game_.Wait(days: 5);
        Hold(CHIP, 100);
        UserData.Event.MidEventId = MARKET;
        Open(ShopEvent);
        Choose("ShopEventList", STARDUST);
        game_.Tap("ShopDialog", "PlusButton");
        Pay();
        Assert.Equal(70, Held(CHIP));

        game_.Wait(days: 20);
        UserData.Event.MidEventId = MARKET;
        Open(Menu);
        Open(ShopEvent);
        Assert.Empty(Wares("ShopEventList"));
    }

    private static IReadOnlyList<ElementBase> Wares(string list) => ScrollList.Get<AeScrollView>(list, "CanvasFit").ElmList;

    private int Held(int item) => Kept.items.Find(held => held.item_id == item)?.quantity ?? 0;

    private void Hold(int id, int quantity)
    {
        FullBox.Hold(game_.Server, UserData.UserID!, quantity, id);
        game_.Await(static done => CallApi.Login(done));
        Open(Menu);     // screens keep what they showed
    }

    private void Choose(string list, int ware)
    {
        Tap(list, ware);
        game_.StepUntil(static () => Popup.System.Top is DialogShopConfirm);
        game_.Settle();
    }

    private void Tap(string list, int ware)
    {
        var index = Wares(list).ToList().FindIndex(entry => entry.MdId == ware);
        ScrollList.Get<AeScrollView>(list, "CanvasFit").SetScrollPosition(index / 4, center: false);
        game_.Settle();
        game_.TapEntry(list, index);
    }

    private void Pay()
    {
        game_.Tap("ShopDialog", "BuyButton");
        game_.StepUntil(static () => Popup.System.Top is DialogConsume2);
        game_.Settle();
        game_.Tap("DialogOutgo2", "Button2");
        game_.StepUntil(static () => Popup.System.Top is not DialogConsume2 && !Network.System.Active);
        if (Popup.System.Top is DialogPresentSend)      // what was in it
        {
            game_.CloseAll();
        }
        game_.Settle();
    }
}
