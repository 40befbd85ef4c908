using QxUtil;

/// <summary>Asks for two lines at once; both start empty.</summary>
public sealed class DialogInput2 : DialogBase
{
    private static readonly int[] AREA = [AeId.DialogInput2.ImputArea1, AeId.DialogInput2.ImputArea2];
    private static readonly int[] TEXT = [AeId.DialogInput2.TextInput1, AeId.DialogInput2.TextInput2];

    private readonly string title_;
    private readonly string text1_;
    private readonly string text2_;
    private readonly int max_;
    private readonly Action<string, string> text_action_;

    public DialogInput2(string title, string text1, string text2, int max, Action<string, string> on_end, Action? on_cancel)
        : base(null, on_cancel)
    {
        (title_, text1_, text2_, max_, text_action_) = (title, text1, text2, max, on_end);
        atlas_ = Borrow(Id.Atlas.Dialog);
        ae_ = Part(Id.Ae.DialogInput2);
    }

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.DialogInput2.TextTitle].String = title_;
        ae_[AeId.DialogInput2.TextSub1].String = text1_;
        ae_[AeId.DialogInput2.TextSub2].String = text2_;
        ae_[AeId.DialogInput2.TextButton1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CANCEL];
        ae_[AeId.DialogInput2.TextButton2].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_OK];
        ae_[TEXT[0]].String = ae_[TEXT[1]].String = "";
    }

    protected override void UpdateUI()
    {
        if (ae_[AeId.DialogInput2.Button1].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (ae_[AeId.DialogInput2.Button2].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            text_action_(ae_[TEXT[0]].String, ae_[TEXT[1]].String);
            Close(false);
        }
        else if (ae_[AREA[0]].Tap)
        {
            Open(TEXT[0]);
        }
        else if (ae_[AREA[1]].Tap)
        {
            Open(TEXT[1]);
        }
    }

    private void Open(int text)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        var layer = ae_[text];
        InputText.Open(layer.String, max_, typed => layer.String = typed, asked: text == TEXT[0] ? text1_ : text2_);
    }
}
