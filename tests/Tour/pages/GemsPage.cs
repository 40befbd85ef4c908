using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The gem shop: the birthday, both tabs, a purchase, what is refused, and the receipt of all of it.</summary>
internal sealed class GemsPage : Page
{
    public override string Name => "gems";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        game.GrowUp(guided: true);
        game.Open(PurchaseInfo);
        Shoot("receipt-without");
        game.Open(ShopExchange);
        Shoot("birthday");
        game.Tap("AgeDialig", "OkButton");
        Shoot("birthday-question");
        game.Answer(1);
        game.StepUntil(static () => UserData.PayShop.Count > 0);
        Shoot("gems");
        Buy(3, "gems");
        Tap("ShopExchange", "SpecialButton", "special");
        Buy(0, "set");
        game.Tap("ShopExchange", "SpecialButton");
        game.Settle();
        Buy(0, "pass");
        Tap("ShopExchange", "SpecialButton", "special-none");
        Tap("ShopExchange", "CommercialButton", "seller");
        game.Tap("WebViewTitle", "BackButton");
        game.Settle();
        Tap("ShopExchange", "settlementBUtton", "about-gems");
        game.Tap("WebViewTitle", "BackButton");
        game.Settle();
        game.Tap("ShopExchange", "StoneExchangeButton");
        game.Settle();
        UserData.Player.SetData(new Network.ApiSetBirthday.ResultData { age = 12 });
        game.TapEntry("PayShopProductList", 5);
        Shoot("limit");
        game.Answer(0);
        UserData.Player.SetCurrency(new() { pay = 1_000_000 });
        game.TapEntry("PayShopProductList", 5);
        Shoot("too-many");
        game.Answer(0);
        game.Await(static done => CallApi.Login(done));
        game.Open(PurchaseInfo);
        Shoot("receipt");
        game.Open(CollectQuest);
        Shoot("pass-in-the-halls");
        game.Server.Faults.ShopMaintenance = visit.English ? "The scales are being adjusted.\nWe open again at 15:00." : "ただいま天秤の調整中です。\n15時に再開します。";
        ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeSubScene((int)ShopExchange, -1);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("closed");

        void Buy(int ware, string picture)
        {
            game.TapEntry("PayShopProductList", ware);
            Shoot($"buy-{picture}");
            game.Answer(1);
            game.StepUntil(static () => Popup.System.Top is Popup.OkWindow);
            Shoot($"bought-{picture}");
            game.Answer(0);
            game.Settle();
            if (Popup.System.Top is DialogPresentSend)
            {
                Shoot($"sent-{picture}");
                game.CloseAll();
            }
        }

        void Tap(string animation, string layer, string picture)
        {
            game.Tap(animation, layer);
            Shoot(picture);
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
