using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The inventory: its tabs, use, sale, and where to get more.</summary>
internal sealed class ItemsPage : Page
{
    public override string Name => "items";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        game.GrowUp(guided: true);
        game.Change(account =>
        {
            account.stamina = 60;
            foreach (var id in (int[])[201, 202, 203, 211, 212])
            {
                if (account.items.Find(item => item.item_id == id) is not { } stack)
                {
                    account.items.Add(stack = new() { uid = game.Server.Store.Next("uid"), item_id = id });
                }
                stack.quantity = id == 201 ? 12_345 : 8;
            }
        });
        game.Await(static done => CallApi.Login(done));
        game.Open(Item);
        game.Settle();
        game.TapEntry("ItemList", Find(202));
        Shoot("consumables");
        Tap("ItemList", "SaleButton", "use");
        game.Tap("ItemStaminaDialog", "PlusButton");
        Tap("ItemStaminaDialog", "PlusButton", "use-three");
        Tap("ItemStaminaDialog", "SaleButton", "use-question");
        Tap("DialogOutgo1", "Button2", "used");
        game.Answer(0);
        game.Settle();
        game.TapEntry("ItemList", Find(201));
        Shoot("many");
        Tap("ItemList", "SaleButton", "sale");
        Tap("ItemSaleDialog", "MaxButton", "sale-most");
        Tap("ItemSaleDialog", "SaleButton", "sale-question");
        game.Tap("DialogOutgo1", "Button2");
        game.Settle();
        Tap("ItemList", "ReinforceButton", "materials");
        Tap("ItemList", "GetButton", "where");
        game.Tap("DialogItem", "Button");
        game.Settle();
        Tap("ItemList", "KakeraButton", "fragments");
        game.Change(static account => account.items.ForEach(static item => item.quantity = item.item_id is > 100 and < 300 ? 0 : item.quantity));
        game.Launch("first");
        game.EnterHome(Item, again: true);
        Shoot("empty");
        _ = new DialogItemDetail(Id.ITEM_TYPES.ITEM, 301, 10, null);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("detail");

        static int Find(int item) => QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ItemList", "CanvasFit").ElmList.ToList().FindIndex(entry => entry.MdId == item);

        void Tap(string animation, string layer, string picture)
        {
            game.Tap(animation, layer);
            Shoot(picture);
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
