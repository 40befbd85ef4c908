using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The item shop and a market's stalls: each tab, a purchase, what is sold out, and what one can't pay.</summary>
internal sealed class ShopsPage : GamePage
{
    private const int MARKET = 621;
    private const int INK = 301;        // vials

    public override string Name => "shops";

    protected override void Play()
    {
        EnterGrown(guided: true);
        game_.Await(static done => UserData.Flags.Complete((int)Id.FLAGS.OPEN_PVP, done));
        Pay(4_000);
        game_.Open(Shop);
        Shoot("coins");
        TapWare("ShopProductList", 5);
        Shoot("choose");
        Tap("ShopDialog", "MaxButton", "most");
        Tap("ShopDialog", "BuyButton", "question");
        game_.Tap("DialogOutgo2", "Button2");
        game_.StepUntil(static () => !Popup.System.Active && !Network.System.Active);
        Shoot("bought");
        ShowEnd("ShopProductList");
        Shoot("sold-out");
        Tap("ShopOffice", "UpdateButton", "reload-question");
        game_.Tap("DialogOutgo1", "Button2");
        game_.StepUntil(static () => UserData.Shop[(int)Id.SHOP_TAB.CREDIT].Reload == 1);
        for (var i = 0; i < 6; i++)
        {
            visit_.Film($"reload{i}");
            visit_.Host.Step(5);
        }
        Shoot("reloaded");
        Tap("ShopOffice", "SortPvPMedal", "duels");
        Tap("ShopOffice", "SortTresureMedal", "treasure");
        Tap("ShopOffice", "SortMiyoruMedal", "shrine");
        Pay(0);
        game_.Open(Menu);
        game_.Open(Shop);
        game_.Settle();
        TapWare("ShopProductList", 3);
        Shoot("too-dear");
        game_.Answer(0);

        game_.Change(static account => account.level = 12);
        FullBox.Hold(game_.Server, UserData.UserID!, MasterData.Items[INK].max_count, INK);
        Pay(4_000);
        game_.Open(Menu);
        game_.Open(Shop);
        ShowEnd("ShopProductList");
        Shoot("from-a-level");
        game_.Open(Menu);
        game_.Open(Shop);
        game_.Settle();
        TapWare("ShopProductList", 3);
        game_.Settle();
        game_.Tap("ShopDialog", "BuyButton");
        game_.Settle();
        game_.Tap("DialogOutgo2", "Button2");
        game_.StepUntil(static () => Popup.System.Top is DialogPresentSend);
        Shoot("no-room");
        game_.CloseAll();

        game_.Wait(days: 5);
        Pay(2_500);
        UserData.Event.MidEventId = MARKET;
        game_.Open(ShopEvent);
        Shoot("market");
        TapWare("ShopEventList", 0);
        Shoot("market-choose");
        game_.Tap("ShopDialog", "CancelButton");
        game_.Settle();
        game_.Wait(days: 20);
        UserData.Event.MidEventId = MARKET;
        game_.Open(Menu);
        game_.Open(ShopEvent);
        Shoot("market-over");

        void Pay(int medals)
        {
            FullBox.Hold(game_.Server, UserData.UserID!, medals, 401, 402, 403, 413);
            FullBox.Hold(game_.Server, UserData.UserID!, medals * 30, MasterData.Constants[Id.CONSTANTS.CREDIT_ITEM_ID]);
            game_.Await(static done => CallApi.Login(done));
        }

        void TapWare(string list, int index)
        {
            game_.StepUntil(() => QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ElmList[index].Ready);
            game_.TapEntry(list, index);
        }

        void ShowEnd(string list) => QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ScrollPos = 0;
    }
}
