using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The gem shop: the birthday, both tabs, a purchase, what is refused, and the receipt of all of it.</summary>
internal sealed class GemsPage : GamePage
{
    public override string Name => "gems";

    protected override void Play()
    {
        EnterGrown(guided: true);
        game_.Open(PurchaseInfo);
        Shoot("receipt-without");
        game_.Open(ShopExchange);
        Shoot("birthday");
        Tap("AgeDialig", "OkButton", "birthday-question");
        game_.Answer(1);
        game_.StepUntil(static () => UserData.PayShop.Count > 0);
        Shoot("gems");
        Buy(3, "gems");
        Tap("ShopExchange", "SpecialButton", "special");
        Buy(0, "set");
        game_.Tap("ShopExchange", "SpecialButton");
        game_.Settle();
        Buy(0, "pass");
        Tap("ShopExchange", "SpecialButton", "special-none");
        Tap("ShopExchange", "CommercialButton", "seller");
        game_.Tap("WebViewTitle", "BackButton");
        game_.Settle();
        Tap("ShopExchange", "settlementBUtton", "about-gems");
        game_.Tap("WebViewTitle", "BackButton");
        game_.Settle();
        game_.Tap("ShopExchange", "StoneExchangeButton");
        game_.Settle();
        UserData.Player.SetData(new Network.ApiSetBirthday.ResultData { age = 12 });
        game_.TapEntry("PayShopProductList", 5);
        Shoot("limit");
        game_.Answer(0);
        UserData.Player.SetCurrency(new() { pay = 1_000_000 });
        game_.TapEntry("PayShopProductList", 5);
        Shoot("too-many");
        game_.Answer(0);
        game_.Await(static done => CallApi.Login(done));
        game_.Open(PurchaseInfo);
        Shoot("receipt");
        game_.Open(CollectQuest);
        Shoot("pass-in-the-halls");
        game_.Server.Faults.ShopMaintenance = visit_.English ? "The scales are being adjusted.\nWe open again at 15:00." : "ただいま天秤の調整中です。\n15時に再開します。";
        ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeSubScene((int)ShopExchange, -1);
        Window("closed");

        void Buy(int ware, string picture)
        {
            game_.TapEntry("PayShopProductList", ware);
            Shoot($"buy-{picture}");
            game_.Answer(1);
            game_.StepUntil(static () => Popup.System.Top is Popup.OkWindow);
            Shoot($"bought-{picture}");
            game_.Answer(0);
            game_.Settle();
            if (Popup.System.Top is DialogPresentSend)
            {
                Shoot($"sent-{picture}");
                game_.CloseAll();
            }
        }
    }
}
