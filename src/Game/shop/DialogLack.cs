using QxUtil;
using static AeId.DialogLack2;

/// <summary>Tells that a currency doesn't suffice; its right button leads to where one gets more, as the caller decides.</summary>
public sealed class DialogLack : DialogSpend
{
    private static readonly Layers LAYERS = new(AeId.DialogLack2.Black, FrmNaka, Button1, Button2, [new(Icon, TextOwn, TextOwnNum, TextNeedNum)]);

    private readonly string title_;
    private readonly string text1_;
    private readonly string text2_;
    private readonly int need_;

    public DialogLack(string title, string text1, string text2, Id.CURRENCY_TYPE type, int need, Action? end_action, Action? no_action)
        : base(Id.Ae.DialogLack2, LAYERS, [(MasterData.CurrencyType[(int)type].item_type_id, MasterData.CurrencyType[(int)type].item_id, need)], end_action, no_action)
        => (title_, text1_, text2_, need_) = (title, text1, text2, need);

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = title_;
        ae_[TextMain].String = text1_;
        ae_[TextCaution].String = text2_;
        ae_[TextNeed].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_NEED];
        ae_[TextNeedNum].String = need_.ToComma();
        ae_[TextOwn].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_HAVE2];
        ae_[TextButton1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CANCEL];
        ae_[TextButton2].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_BUY];
    }
}
