using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using Engine;
using Play;
using QxUtil;
using Server;

namespace Tests;

/// <summary>Where in a purchase a game gets killed, from the first to the last.</summary>
public enum Moment
{
    /// <summary>The store asks whether to buy.</summary>
    ASKED,

    /// <summary>It is about to take the money.</summary>
    PAYING,

    /// <summary>The money is paid, the receipt not yet in the game's hands.</summary>
    PAID,

    /// <summary>The receipt is on its way to the server.</summary>
    SENT,

    /// <summary>The answer is there, and nobody has read it.</summary>
    ANSWERED,

    /// <summary>The game knows what it got, the store doesn't.</summary>
    CREDITED,

    /// <summary>The store knows it too.</summary>
    FINISHED,

    THANKED,

    /// <summary>It looks after what was paid for, and ends by itself.</summary>
    NEVER,
}

/// <summary>
/// A game in a process of its own, on a data folder that stays. It looks whether everything that was paid for is there, once; then it buys a
/// handful of gems by taps, until it dies.
/// </summary>
public sealed class Buyer : ITill
{
    public const string COMMAND = "buy";

    private const int HANDFUL = 1;
    private const int GEMS = 60;

    private readonly LiveGame game_;
    private readonly ITill till_;
    private readonly GameServer? server_;
    private readonly Moment end_;
    private readonly int delay_;        // milliseconds that it still lives then
    private volatile bool is_paid_;
    private volatile bool is_interrupted_;      // a purchase of the game before

    private Buyer(TestHost host, Life life, GameServer? server)
    {
        (end_, delay_) = (life.End, life.Delay);
        (server_, till_) = (server, server?.Till ?? (ITill)new FarTill());
        PurchaseService.Current = new PracticeStore(() => this);
        game_ = new LiveGame(host, life.Package, server?.Address ?? life.Server);
    }

    /// <summary>What the program has to know.</summary>
    /// <param name="Package">What ships with the game.</param>
    /// <param name="Content">What a server hands out.</param>
    /// <param name="Data">The game's data folder.</param>
    /// <param name="Server">The address of one that lives on; empty for one within the game, as players have it.</param>
    /// <param name="Ahead">Of the real clock.</param>
    /// <param name="End">When it dies.</param>
    /// <param name="Delay">Milliseconds from then on.</param>
    public sealed record Life(string Package, string Content, string Data, string Server, TimeSpan Ahead, Moment End, int Delay);

    public static void Run(string[] words)
    {
        var life = JsonSerializer.Deserialize<Life>(words[0])!;
        using var folder = new DataFolder(life.Data);
        using var host = TestHost.Open(320, 180);
        var server = life.Server == "" ? GameServer.Start(Options(life.Content, DataFolder.ServerFile, life.Ahead)).GetAwaiter().GetResult() : null;
        new Buyer(host, life, server).Play();
        server?.DisposeAsync().AsTask().GetAwaiter().GetResult();
    }

    public static ServerOptions Options(string content, string file, TimeSpan ahead) => new() { ContentFolder = content, DataFile = file, Now = () => DateTime.Now + ahead };

    /// <summary>What the server knows of a player: sales, how many of them are credited, how many finished, gems and yen.</summary>
    public static string Books(GameServer server, string player) => server.Store.Transact(() =>
    {
        var account = server.Players.FindByPublicId(player)!;
        var sales = server.Store.All<Sale>("sale").FindAll(sale => sale.player == account.uid);
        return $"{sales.Count} {sales.Count(static sale => sale.is_credited)} {sales.Count(static sale => sale.is_finished)} {account.pay_currency} {account.month_pay}";
    });

    string? ITill.Sell(string player, string product)
    {
        Console.WriteLine(FarTill.PAYS);
        Reach(Moment.PAYING);
        var receipt = till_.Sell(player, product);
        Console.WriteLine(FarTill.HAS_PAID);
        Reach(Moment.PAID);
        is_paid_ = true;
        return receipt;
    }

    string[] ITill.Unfinished(string player)
    {
        var receipts = till_.Unfinished(player);
        is_interrupted_ = receipts.Length > 0;
        return receipts;
    }

    void ITill.Finish(string receipt)
    {
        Reach(Moment.CREDITED);
        till_.Finish(receipt);
        Reach(Moment.FINISHED);
    }

    private void Play()
    {
        if (UserData.IsUserExist)
        {
            game_.EnterHome(again: true);
            game_.StepUntil(static () => !UserData.Notice.Purchase && (Home.HomeEnable || Popup.System.Top is Popup.OneWindow), "while the store is asked");
            if (is_interrupted_)
            {
                Expect(MasterData.TextSystem[Id.SYSTEM_TEXT.CURRENCY_SHOP_RESTORE_MSG], game_.Answer(0));
            }
            CheckBooks();
            if (end_ == Moment.NEVER)
            {
                return;
            }
            game_.Open(Home.SubScene.ShopExchange);
        }
        else
        {
            game_.EnterHome(Home.SubScene.ShopExchange);
            Preferences.Flush();
            game_.TapUntil("AgeDialig", "OkButton", static () => Popup.System.Top is Popup.TwoWindow);
            game_.Answer(1);
        }
        Buy();
        game_.StepUntil(static () => false, "after the purchase");      // somebody kills it
    }

    /// <summary>Everything that was paid for is there, once, and nothing is left to be done.</summary>
    private void CheckBooks()
    {
        game_.StepUntil(static () => Job.Running == 0);
        var books = server_ == null ? FarTill.Books(UserData.InquiryId!) : Books(server_, UserData.InquiryId!);
        var sales = int.Parse(books.Split(' ')[0], CultureInfo.InvariantCulture);
        var yen = sales * MasterData.PayShop[HANDFUL].price;
        Expect($"{sales} {sales} {sales} {sales * GEMS} {yen}", books);
        Expect($"{sales * GEMS} {yen}", $"{UserData.Player.PayCurrency} {UserData.Player.MonthPay}");
        Console.WriteLine($"{FarTill.KNOWS} {sales}");
    }

    private void Buy()
    {
        var wares = ScrollList.Get<AeScrollView>("PayShopProductList", "CanvasFit");
        game_.StepUntil(() =>
        {
            if (!Popup.System.Active && !Network.System.Active && wares.ElmList.ToList().FindIndex(static ware => ware is { MdId: HANDFUL, Ready: true }) is >= 0 and var place)
            {
                game_.TapEntry("PayShopProductList", place);        // again until it takes effect: the screen is still on its way in
            }
            return Popup.System.Top is Popup.TwoWindow;
        }, "before the store asks");
        Reach(Moment.ASKED);
        game_.Answer(1);
        game_.StepUntil(() => is_paid_ && Network.System.Active, "before the receipt is handed in");
        game_.Host.Step(2);
        Reach(Moment.SENT);
        while (Job.Running > 0)
        {
            Thread.Sleep(1);        // no frame passes: the answer waits
        }
        Reach(Moment.ANSWERED);
        game_.StepUntil(static () => Popup.System.Top is Popup.OneWindow, "before the shop says thanks");
        Reach(Moment.THANKED);
        game_.Answer(0);
    }

    private void Reach(Moment moment)
    {
        if (moment != end_)
        {
            return;
        }
        Console.WriteLine($"{FarTill.DIES} {moment}");
        if (delay_ == 0)
        {
            Process.GetCurrentProcess().Kill();
        }
        new Thread(() =>
        {
            Thread.Sleep(delay_);
            Process.GetCurrentProcess().Kill();
        }).Start();
    }

    private static void Expect(string expected, string found)
    {
        if (expected != found)
        {
            throw new InvalidOperationException($"{found} instead of {expected}");
        }
    }
}
