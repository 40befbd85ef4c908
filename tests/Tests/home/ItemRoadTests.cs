using Engine;
using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Through the inventory, by taps, and what the server has at the end.</summary>
[Collection("Host")]
public sealed class ItemRoadTests() : RoadTest(Menu)
{
    private const int QUILL = 201, RICE = 202;

    private static AeScrollView Chest => ScrollList.Get<AeScrollView>("ItemList", "CanvasFit");

    [Fact]
    public void Stamina_is_restored_up_to_its_limit_and_never_with_nothing()
    {
        var limit = MasterData.Constants[Id.CONSTANTS.MAX_STAMINA_OVERFLOW];
        Hold(RICE, 5, limit - 70);
        Use();
        var dialog = (DialogItemCount)Popup.System.Top!;
        game_.Tap("ItemStaminaDialog", "MinusButton");
        Assert.Equal(1, dialog.Count);
        game_.Tap("ItemStaminaDialog", "MaxButton");
        game_.Tap("ItemStaminaDialog", "PlusButton");
        Assert.Equal(2, dialog.Count);      // of 30 each
        game_.Tap("ItemStaminaDialog", "SaleButton");
        game_.StepUntil(static () => Popup.System.Top is DialogConsume);
        game_.Settle();
        game_.Tap("DialogOutgo1", "Button2");
        game_.Answer(0);
        game_.StepUntil(static () => !Popup.System.Active);
        Assert.Equal((3, 3, limit - 10), (UserData.Item.GetQuantity(RICE), Held(RICE), UserData.Player.Stamina));

        game_.Settle();
        Use();      // there is no room for another one
        game_.Tap("ItemStaminaDialog", "PlusButton");
        Assert.Equal(1, ((DialogItemCount)Popup.System.Top!).Count);
        game_.Tap("ItemStaminaDialog", "SaleButton");
        game_.Settle();
        Assert.IsType<DialogItemUseStamina>(Popup.System.Top);
        Assert.Equal(3, Held(RICE));
    }

    [Fact]
    public void A_sold_stack_leaves_the_chest_and_pays()
    {
        Hold(QUILL, 12, 10);
        var coins = UserData.Player.Credit;
        Choose(QUILL);
        game_.Tap("ItemList", "SaleButton");
        game_.Settle();
        var dialog = (DialogItemCount)Popup.System.Top!;
        var (x, y) = TestHost.Find("ItemSaleDialog", "SliderBarArea");
        host_.Touch(TouchPhase.BEGAN, x, y);
        host_.Step();
        Assert.Equal(1, dialog.Count);      // the finger may come down anywhere
        host_.Touch(TouchPhase.MOVED, x + 150, y);
        host_.Step();
        host_.Touch(TouchPhase.ENDED, x + 150, y);
        host_.Step();
        Assert.Equal(4, dialog.Count);      // of twelve, 47 apart
        game_.Tap("ItemSaleDialog", "MaxButton");
        game_.Tap("ItemSaleDialog", "SaleButton");
        game_.StepUntil(static () => Popup.System.Top is DialogConsume);
        game_.Settle();
        game_.Tap("DialogOutgo1", "Button2");
        game_.StepUntil(static () => !Popup.System.Active);
        game_.Settle();
        Assert.Equal((0, coins + 12 * MasterData.Items[QUILL].sell_credit), (Held(QUILL), UserData.Player.Credit));
        Assert.DoesNotContain(Chest.ElmList, static entry => entry.MdId == QUILL);
    }

    private int Held(int item) => Kept.items.Find(held => held.item_id == item)!.quantity;

    private void Hold(int id, int quantity, int stamina)
    {
        game_.Change(account =>
        {
            (account.stamina, account.stamina_at) = (stamina, game_.Server.Now);
            if (account.items.Find(held => held.item_id == id) is not { } stack)
            {
                account.items.Add(stack = new() { uid = game_.Server.Store.Next("uid"), item_id = id });
            }
            stack.quantity = quantity;
        });
        game_.Await(static done => CallApi.Login(done));
        Open(Item);
    }

    private void Choose(int item)
    {
        game_.TapEntry("ItemList", Chest.ElmList.ToList().FindIndex(entry => entry.MdId == item));
        game_.Settle();
    }

    private void Use()
    {
        Choose(RICE);
        game_.Tap("ItemList", "SaleButton");
        game_.Settle();
    }
}
