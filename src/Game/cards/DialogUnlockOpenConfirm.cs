using static AeId.DialogOutgo2;

/// <summary>Asks whether to free a card with its pieces.</summary>
public sealed class DialogUnlockOpenConfirm : DialogSpend
{
    private static readonly Layers LAYERS = new(AeId.DialogOutgo2.Black, FrmNaka, Button1, Button2, [new(Icon1, TextItem1, TextNow1, TextDone1)]);

    private const int NAME_WIDTH = 13;      // Japanese characters before the numbers

    private readonly MasterCard.Items card_;
    private readonly Qx.AePlayer ae_card_;

    public DialogUnlockOpenConfirm(int card_id, Action? end_action, Action? no_action)
        : this(MasterData.Card[card_id], end_action, no_action) { }

    private DialogUnlockOpenConfirm(MasterCard.Items card, Action? end_action, Action? no_action)
        : base(Id.Ae.DialogOutgo2, LAYERS, [(Id.ITEM_TYPES.ITEM, card.piece, card.piece_count)], end_action, no_action)
        => (card_, ae_card_) = (card, Part(Id.Ae.IconChara128, Loader.Atlas.LoadAsync(Id.Atlas.Icon)));

    protected override bool BlackTap => false;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CARD_UNLOCK_OPEN_DIALOG_CAPTION];
        ae_[TextMain].String = GameUtil.Text(Id.SYSTEM_TEXT.CARD_UNLOCK_OPEN_DIALOG_MSG, MasterData.Items[card_.piece].name);
        ae_[TextItem1].String = GameUtil.BreakLines(MasterData.Items[card_.piece].name, NAME_WIDTH);
        ae_[TextButton1].String = UserText.Get(Id.USER_TEXT.NO);
        ae_[TextButton2].String = UserText.Get(Id.USER_TEXT.YES);
        ae_[Icon2].AePlayer = ae_card_;
        ae_card_.Play();
        IconUtil.SetCardMdIcon(ae_card_, Loader.Atlas.LoadAsync(Id.Atlas.Icon), card_.id);
        ae_[TextItem2].String = card_.name;
        ae_[Arrow2].Visible = false;
    }
}
