using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The inventory: its tabs, use, sale, and where to get more.</summary>
internal sealed class ItemsPage : GamePage
{
    public override string Name => "items";

    protected override void Play()
    {
        EnterGrown(guided: true);
        game_.Change(account =>
        {
            account.stamina = 60;
            foreach (var id in (int[])[201, 202, 203, 211, 212])
            {
                if (account.items.Find(item => item.item_id == id) is not { } stack)
                {
                    account.items.Add(stack = new() { uid = game_.Server.Store.Next("uid"), item_id = id });
                }
                stack.quantity = id == 201 ? 12_345 : 8;
            }
        });
        game_.Await(static done => CallApi.Login(done));
        game_.Open(Item);
        game_.Settle();
        game_.TapEntry("ItemList", Find(202));
        Shoot("consumables");
        Tap("ItemList", "SaleButton", "use");
        game_.Tap("ItemStaminaDialog", "PlusButton");
        Tap("ItemStaminaDialog", "PlusButton", "use-three");
        Tap("ItemStaminaDialog", "SaleButton", "use-question");
        Tap("DialogOutgo1", "Button2", "used");
        game_.Answer(0);
        game_.Settle();
        game_.TapEntry("ItemList", Find(201));
        Shoot("many");
        Tap("ItemList", "SaleButton", "sale");
        Tap("ItemSaleDialog", "MaxButton", "sale-most");
        Tap("ItemSaleDialog", "SaleButton", "sale-question");
        game_.Tap("DialogOutgo1", "Button2");
        game_.Settle();
        Tap("ItemList", "ReinforceButton", "materials");
        Tap("ItemList", "GetButton", "where");
        game_.Tap("DialogItem", "Button");
        game_.Settle();
        Tap("ItemList", "KakeraButton", "fragments");
        game_.Change(static account => account.items.ForEach(static item => item.quantity = item.item_id is > 100 and < 300 ? 0 : item.quantity));
        game_.Launch("first");
        game_.EnterHome(Item, again: true);
        Shoot("empty");
        _ = new DialogItemDetail(Id.ITEM_TYPES.ITEM, 301, 10, null);
        Window("detail");

        static int Find(int item) => QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ItemList", "CanvasFit").ElmList.ToList().FindIndex(entry => entry.MdId == item);
    }
}
