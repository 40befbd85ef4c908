using System.Globalization;
using static AeId.DialogOutgo2;

/// <summary>Asks whether to give something for a card.</summary>
public class DialogCardExchangeConfirm : DialogSpend
{
    private static readonly Layers LAYERS = new(AeId.DialogOutgo2.Black, FrmNaka, Button1, Button2, [new(Icon1, TextItem1, TextNow1, TextDone1)]);

    private readonly string title_;
    private readonly string text_;
    private readonly string caution_;
    private readonly int card_id_;
    private readonly Qx.AePlayer ae_card_;

    public DialogCardExchangeConfirm(
        string title, string text, string caution, Id.ITEM_TYPES type, int iid, int consume, int card_id, Action? end_action, Action? no_action)
        : base(Id.Ae.DialogOutgo2, LAYERS, [(type, iid, consume)], end_action, no_action)
    {
        (title_, text_, caution_, card_id_) = (title, text, caution, card_id);
        ae_card_ = Part(Id.Ae.IconChara128, Loader.Atlas.LoadAsync(Id.Atlas.Icon));
    }

    protected override bool BlackTap => false;

    protected override string Write(int quantity) => quantity.ToString(CultureInfo.InvariantCulture);

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = title_;
        ae_[TextMain].String = text_;
        ae_[TextCaution].String = caution_;
        ae_[TextButton1].String = UserText.Get(Id.USER_TEXT.NO);
        ae_[TextButton2].String = UserText.Get(Id.USER_TEXT.YES);
        ae_[Icon2].AePlayer = ae_card_;
        ae_card_.Play();
        IconUtil.SetCardMdIcon(ae_card_, Loader.Atlas.LoadAsync(Id.Atlas.Icon), card_id_);
        ae_[TextItem2].String = MasterData.Card[card_id_].name;
        ae_[Arrow2].Visible = false;
    }
}
