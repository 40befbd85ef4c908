using static AeId.DialogOutgo2;

/// <summary>Asks whether to spend two things, or one for the other: less than nothing is a gain.</summary>
public sealed class DialogConsume2 : DialogSpend
{
    private static readonly Layers LAYERS = new(
        AeId.DialogOutgo2.Black, FrmNaka, Button1, Button2, [new(Icon1, TextItem1, TextNow1, TextDone1), new(Icon2, TextItem2, TextNow2, TextDone2)]);

    private readonly string title_;
    private readonly string text_;
    private readonly string caution_;

    public DialogConsume2(
        string title, string text, string caution, Id.ITEM_TYPES type1, int iid1, int consume1, Id.ITEM_TYPES type2, int iid2, int consume2,
        Action? end_action, Action? no_action)
        : base(Id.Ae.DialogOutgo2, LAYERS, [(type1, iid1, consume1), (type2, iid2, consume2)], end_action, no_action)
        => (title_, text_, caution_) = (title, text, caution);

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = title_;
        ae_[TextMain].String = text_;
        ae_[TextCaution].String = caution_;
        ae_[TextButton1].String = UserText.Get(Id.USER_TEXT.NO);
        ae_[TextButton2].String = UserText.Get(Id.USER_TEXT.YES);
    }
}
