using System.Globalization;
using QxUtil;
using Server;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Through the gem shop by taps, and what becomes of a purchase when the game ends in the middle of it.</summary>
[Collection("Host")]
public sealed class GemShopRoadTests() : RoadTest(Menu)
{
    private const int HANDFUL = 1, POUCH = 2, CHEST = 4, PASS = 12;        // offers

    private static PurchaseService Store => PurchaseService.Current!;

    private static IReadOnlyList<ElementBase> Wares => ScrollList.Get<AeScrollView>("PayShopProductList", "CanvasFit").ElmList;

    private List<Sale> Sales => game_.Server.Store.All<Sale>("sale").FindAll(sale => sale.player == Kept.uid);

    [Fact]
    public void The_first_purchase_asks_for_the_birthday_and_gives_what_it_says()
    {
        Open(Home.SubScene.Home);
        game_.CloseAll();
        game_.Tap("HomeHeader", "CashPlusButton");
        game_.Answer(1);
        game_.Arrive(ShopExchange);
        game_.StepUntil(static () => Popup.System.Top is DialogBirthday);
        game_.Settle();
        game_.Tap("AgeDialig", "CancelButton");
        game_.Arrive(Home.SubScene.Home);

        Open(ShopExchange);
        game_.Tap("AgeDialig", "InputRange2");
        game_.Tap("AgeDialig", "OkButton");     // not while the list of months is open
        host_.Step(5);
        Assert.IsType<DialogBirthday>(Popup.System.Top);
        game_.Tap("AgeDialig", "InputRange2");
        game_.Tap("AgeDialig", "OkButton");
        game_.Answer(1);
        game_.StepUntil(static () => UserData.Player.Age > 0 && Wares.Count == 6);
        game_.Settle();
        var (free, name) = (UserData.Player.FreeCurrency, MasterData.PayShop[POUCH].name);
        Tap(POUCH);
        game_.Answer(0);
        Assert.Contains(name, game_.Answer(0), StringComparison.Ordinal);       // not bought
        Assert.Equal(0, Kept.month_pay);

        game_.Settle();
        Tap(POUCH);
        Assert.Contains("490", game_.Answer(1), StringComparison.Ordinal);
        Assert.Contains(name, game_.Answer(0), StringComparison.Ordinal);
        game_.Settle();
        Assert.Equal((250, free + 30, 490), (UserData.Player.PayCurrency, UserData.Player.FreeCurrency, UserData.Player.MonthPay));
        Assert.Equal((250, free + 30, 490), (Kept.pay_currency, Kept.free_currency, Kept.month_pay));
        Assert.Empty(game_.Server.Till.Unfinished(Kept.public_id));
    }

    /// <summary>The lists end with today, whatever was picked before.</summary>
    [Fact]
    public void Nobody_is_born_tomorrow()
    {
        var picker = new InputBirthday { Rows = 200, Height = 4 };
        var task = Qx.Task.Create(picker.Update, Qx.Priority.USER_POPUP_UPDATE);
        Pick(picker.OpenMonth, 11);
        Assert.Equal(12, picker.Month);
        Pick(picker.OpenYear, 0);
        Assert.Equal(GameUtil.NowTime.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture), picker.BirthdayStr);
        task.Clear();

        void Pick(Action<float, float> open, int row)
        {
            open(0, 300);
            host_.Tap(0, 300 - (row + 0.5f) * picker.Height);
        }
    }

    [Fact]
    public void A_month_has_its_limit_and_half_of_it_is_told()
    {
        TellBirthday("2008-01-02");
        Open(ShopExchange);
        foreach (var (offer, is_warned) in new[] { (3, false), (3, false), (3, true) })     // 1,960 yen each of 10,000
        {
            Tap(offer);
            game_.Answer(1);
            game_.Answer(0);
            game_.Settle();
            Assert.Equal(is_warned, Popup.System.Active);
            if (is_warned)
            {
                Assert.Contains("5880", game_.Answer(0), StringComparison.Ordinal);
                game_.Settle();
            }
        }
        Tap(CHEST);
        Assert.Contains("10000", game_.Answer(0), StringComparison.Ordinal);
        Assert.Equal(5880, Kept.month_pay);
    }

    [Fact]
    public void A_pass_is_sold_out_and_stands_on_the_receipt()
    {
        TellBirthday("1990-01-02");
        Open(ShopExchange);
        game_.Tap("ShopExchange", "SpecialButton");
        game_.Settle();
        Tap(PASS);
        game_.Answer(1);
        game_.Answer(0);
        game_.CloseAll();       // its first rice ball is in the present box
        Assert.DoesNotContain(Wares, static ware => ware.MdId == PASS);
        Assert.NotEmpty(UserData.Subscription.GetDailyQuestSubscription()!);
        Open(PurchaseInfo);
        game_.Tap("PurchaselTitle", "BackButton");
        game_.Arrive(ShopExchange);
    }

    [Fact]
    public void The_next_start_brings_what_was_paid_for_and_says_so()
    {
        TellBirthday("1990-01-02");
        Assert.NotNull(game_.Server.Till.Sell(Kept.public_id, MasterData.PayShop[POUCH].product_id));
        game_.Launch();
        game_.EnterHome(again: true);
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.CURRENCY_SHOP_RESTORE_MSG], game_.Answer(0));
        Assert.Equal((250, 490), (UserData.Player.PayCurrency, UserData.Player.MonthPay));
        game_.CloseAll();
    }

    [Fact]
    public void The_shop_first_brings_what_is_still_under_way()
    {
        TellBirthday("1990-01-02");
        Assert.NotNull(game_.Server.Till.Sell(Kept.public_id, MasterData.PayShop[PASS].product_id));      // once a month
        game_.Open(ShopExchange);
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.CURRENCY_SHOP_RESTORE_MSG], game_.Answer(0));
        game_.Settle();
        game_.Tap("ShopExchange", "SpecialButton");
        game_.Settle();
        Assert.DoesNotContain(Wares, static ware => ware.MdId == PASS);
    }

    /// <summary>Whatever was paid is there when the next program has looked after it, whenever the one before was killed and with any line.</summary>
    [Fact]
    public void However_a_purchase_is_cut_off_what_is_paid_for_comes_once()
    {
        TellBirthday("1990-01-02");
        game_.Leave();
        var random = new Random(5);
        var ends = new HashSet<string>();
        for (var kills = 0; kills < 200; kills++)
        {
            var step = "asked";
            Store.Buy(MasterData.PayShop[HANDFUL].product_id, receipt =>
            {
                step = "paid";
                game_.Server.Faults.Next((Fault)random.Next((int)Fault.SILENCE));
                Store.HandIn(receipt!, _ => step = "credited");
            });
            for (var frames = random.Next(90); frames > 0; frames--)
            {
                if (Popup.System.Top is Popup.OneWindow { Done: false, Buttons.Count: var buttons })
                {
                    game_.Tap($"SysWindow_0{buttons}", step == "asked" ? "Button2" : "Button1");      // buy; send again
                }
                host_.Step();
                if (Network.System.Active || Engine.Job.Running > 0)
                {
                    Thread.Sleep(random.Next(2));
                }
            }
            ends.Add(step);
            game_.Kill();
            var (is_done, open) = (false, Sales.Exists(static sale => !sale.is_finished));
            Store.Restore(() => is_done = true);
            if (open)
            {
                game_.Answer(0);
            }
            game_.StepUntil(() => is_done && Sales.TrueForAll(static sale => sale.is_finished));
            Assert.Equal((60 * Sales.Count, 60 * Sales.Count), (Kept.pay_currency, UserData.Player.PayCurrency));
        }
        Assert.Equal(["asked", "credited", "paid"], ends.Order());
        Assert.InRange(Sales.Count, 50, 199);
    }

    private void TellBirthday(string date) => UserData.Player.SetData(game_.Ask(new Network.ApiSetBirthday(date)).Result);

    private void Tap(int offer)
    {
        game_.StepUntil(() => Wares.Any(ware => ware.MdId == offer && ware.Ready));
        game_.TapEntry("PayShopProductList", Wares.ToList().FindIndex(ware => ware.MdId == offer));
    }
}
