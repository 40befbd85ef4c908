using QxUtil;
using static AeId.ItemSaleDialog;

/// <summary>Sells part of a stack for coins.</summary>
public sealed class DialogItemSell(ItemData data, Action? on_end) : DialogItemCount(data, Id.Ae.ItemSaleDialog, on_end)
{
    protected override int Max => Item.DispQuantity;

    private int Credit => Item.Md.sell_credit * Count;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.SHOP_CONFIRM_CAPTION];
        ae_[TextPossession].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_HAVE];
        ae_[TextPossessionNum].String = GameUtil.GetCurrencyNum(Id.CURRENCY_TYPE.CREDIT, true).ToComma();
        ae_[TextSaleNumTilte].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_SELL_NUM];
    }

    protected override void ShowEffect() => ae_[TextAcquisitionNum].String = Credit.ToComma();

    protected override void Decide()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogConsume(
            MasterData.TextSystem[Id.SYSTEM_TEXT.ITEM_SELL_TITLE], MasterData.TextSystem[Id.SYSTEM_TEXT.ITEM_SELL_QUESTION], "", Id.ITEM_TYPES.CREDIT, -1, -Credit, Sell, () => Close(false));
    }

    private void Sell() => WebUtility.Connect(new Network.ApiSellItem(Item.UID, Count), result =>
    {
        UserData.SetData(result.receive);
        UserData.Item.SetData(result.reduce);
        DialogPresentSend.Tell(result.receive?.add_present, () => Close(false));        // more coins than anybody can carry
    });
}
