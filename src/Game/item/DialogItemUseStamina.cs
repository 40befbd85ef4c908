using System.Globalization;
using static AeId.ItemStaminaDialog;
using static Id.SYSTEM_TEXT;

/// <summary>Restores stamina with what the player holds, up to the limit and never beyond.</summary>
public sealed class DialogItemUseStamina(ItemData data, Action? on_end) : DialogItemCount(data, Id.Ae.ItemStaminaDialog, on_end)
{
    protected override int Max => Item.Md.param1 > 0 ? Math.Min(Item.DispQuantity, (Limit - Player.Stamina) / Item.Md.param1) : 1;

    protected override int Situation => Player.Stamina;

    private static PlayerData Player => UserData.Player;

    private static int Limit => MasterData.Constants[Id.CONSTANTS.MAX_STAMINA_OVERFLOW];

    private int Recover => Item.Md.param1 * Count;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[ITEM_LIST_USE_STAMINA_TITLE];
        ae_[TextBefore].String = MasterData.TextSystem[ITEM_LIST_USE_STAMINA_BEFORE];
        ae_[TextCaution].String = MasterData.TextSystem[ITEM_LIST_USE_STAMINA_CAUTION];
        ae_[TextCostNumTilte].String = MasterData.TextSystem[COM_USE_NUM];
    }

    protected override void ShowEffect()
    {
        var is_over = Player.IsStaminaOverflow(Recover);
        ae_[SaleButtonHold].Visible = is_over;
        ae_[TextBeforeNum].String = Player.Stamina.ToString(CultureInfo.InvariantCulture);
        ae_[TextRecoverNum].String = is_over
            ? GameUtil.TextRed(Limit.ToString(CultureInfo.InvariantCulture)) : (Player.Stamina + Recover).ToString(CultureInfo.InvariantCulture);
    }

    protected override void Decide()
    {
        if (Player.IsStaminaOverflow(Recover))
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            CommonErrorMsg.Open(MasterData.TextSystem[COM_STAMINA_OVER_ERROR]);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogConsume(
            MasterData.TextSystem[ITEM_LIST_USE_STAMINA_TITLE], GameUtil.Text(ITEM_LIST_USE_STAMINA_CONFIRM_MSG, Item.Md.name, Count, Recover), "",
            Id.ITEM_TYPES.ITEM, Item.ItemId, Count, Use, null);
    }

    private void Use() => WebUtility.Connect(new Network.ApiStaminaRecover(Item.UID, Count), result =>
    {
        UserData.Item.SetData(result.item);
        Player.SetStamina(result.stamina);
        Popup.OkWindow.Create(MasterData.TextSystem[COM_STAMINA_COMPLETE_CAPTION], MasterData.TextSystem[COM_STAMINA_COMPLETE_MSG], () => Close(false));
    });
}
