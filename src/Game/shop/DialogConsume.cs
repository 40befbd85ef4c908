using static AeId.DialogOutgo1;

/// <summary>Asks whether to spend an amount of one thing.</summary>
public sealed class DialogConsume : DialogSpend
{
    private static readonly Layers LAYERS = new(AeId.DialogOutgo1.Black, FrmNaka, Button1, Button2, [new(Icon, TextItem, TextNow, TextDone)]);

    private readonly string title_;
    private readonly string text1_;
    private readonly string text2_;

    public DialogConsume(string title, string text1, string text2, Id.CURRENCY_TYPE type, int consume, Action? end_action, Action? no_action)
        : this(title, text1, text2, MasterData.CurrencyType[(int)type].item_type_id, MasterData.CurrencyType[(int)type].item_id, consume, end_action, no_action) { }

    public DialogConsume(string title, string text1, string text2, Id.ITEM_TYPES type, int iid, int consume, Action? end_action, Action? no_action)
        : base(Id.Ae.DialogOutgo1, LAYERS, [(type, iid, consume)], end_action, no_action)
        => (title_, text1_, text2_) = (title, text1, text2);

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = title_;
        ae_[TextMain].String = text1_;
        ae_[TextCaution].String = text2_;
        ae_[TextButton1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CANCEL];
        ae_[TextButton2].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_OK];
    }
}
