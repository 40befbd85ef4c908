/// <summary>Asks whether to free a card with its pieces.</summary>
public sealed class DialogUnlockOpenConfirm : DialogCardExchangeConfirm
{
    public DialogUnlockOpenConfirm(int card_id, Action? end_action, Action? no_action)
        : this(MasterData.Card[card_id], end_action, no_action) { }

    private DialogUnlockOpenConfirm(MasterCard.Items card, Action? end_action, Action? no_action)
        : base(
            MasterData.TextSystem[Id.SYSTEM_TEXT.CARD_UNLOCK_OPEN_DIALOG_CAPTION], GameUtil.Text(Id.SYSTEM_TEXT.CARD_UNLOCK_OPEN_DIALOG_MSG, MasterData.Items[card.piece].name), "",
            Id.ITEM_TYPES.ITEM, card.piece, card.piece_count, card.id, end_action, no_action)
    { }
}
