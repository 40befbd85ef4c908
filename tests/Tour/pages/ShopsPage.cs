using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The item shop and a market's stalls: each tab, a purchase, what is sold out, and what one can't pay.</summary>
internal sealed class ShopsPage : Page
{
    private const int MARKET = 621;
    private const int INK = 301;        // vials

    public override string Name => "shops";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        game.GrowUp(guided: true);
        game.Await(static done => UserData.Flags.Complete((int)Id.FLAGS.OPEN_PVP, done));
        Pay(4_000);
        game.Open(Shop);
        Shoot("coins");
        TapWare("ShopProductList", 5);
        Shoot("choose");
        Tap("ShopDialog", "MaxButton", "most");
        Tap("ShopDialog", "BuyButton", "question");
        game.Tap("DialogOutgo2", "Button2");
        game.StepUntil(static () => !Popup.System.Active && !Network.System.Active);
        Shoot("bought");
        ShowEnd("ShopProductList");
        Shoot("sold-out");
        Tap("ShopOffice", "UpdateButton", "reload-question");
        game.Tap("DialogOutgo1", "Button2");
        game.StepUntil(static () => UserData.Shop[(int)Id.SHOP_TAB.CREDIT].Reload == 1);
        for (var i = 0; i < 6; i++)
        {
            visit.Film($"reload{i}");
            visit.Host.Step(5);
        }
        Shoot("reloaded");
        Tap("ShopOffice", "SortPvPMedal", "duels");
        Tap("ShopOffice", "SortTresureMedal", "treasure");
        Tap("ShopOffice", "SortMiyoruMedal", "shrine");
        Pay(0);
        game.Open(Menu);
        game.Open(Shop);
        game.Settle();
        TapWare("ShopProductList", 3);
        Shoot("too-dear");
        game.Answer(0);

        game.Change(static account => account.level = 12);
        FullBox.Hold(game.Server, UserData.UserID!, MasterData.Items[INK].max_count, INK);
        Pay(4_000);
        game.Open(Menu);
        game.Open(Shop);
        ShowEnd("ShopProductList");
        Shoot("from-a-level");
        game.Open(Menu);
        game.Open(Shop);
        game.Settle();
        TapWare("ShopProductList", 3);
        game.Settle();
        game.Tap("ShopDialog", "BuyButton");
        game.Settle();
        game.Tap("DialogOutgo2", "Button2");
        game.StepUntil(static () => Popup.System.Top is DialogPresentSend);
        Shoot("no-room");
        game.CloseAll();

        game.Wait(days: 5);
        Pay(2_500);
        UserData.Event.MidEventId = MARKET;
        game.Open(ShopEvent);
        Shoot("market");
        TapWare("ShopEventList", 0);
        Shoot("market-choose");
        game.Tap("ShopDialog", "CancelButton");
        game.Settle();
        game.Wait(days: 20);
        UserData.Event.MidEventId = MARKET;
        game.Open(Menu);
        game.Open(ShopEvent);
        Shoot("market-over");

        void Pay(int medals)
        {
            FullBox.Hold(game.Server, UserData.UserID!, medals, 401, 402, 403, 413);
            FullBox.Hold(game.Server, UserData.UserID!, medals * 30, MasterData.Constants[Id.CONSTANTS.CREDIT_ITEM_ID]);
            game.Await(static done => CallApi.Login(done));
        }

        void TapWare(string list, int index)
        {
            game.StepUntil(() => QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ElmList[index].Ready);
            game.TapEntry(list, index);
        }

        void ShowEnd(string list) => QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ScrollPos = 0;

        void Tap(string animation, string layer, string picture)
        {
            game.Tap(animation, layer);
            Shoot(picture);
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
