using System.Text.RegularExpressions;
using QxUtil;

/// <summary>Asks for one line, such as a name.</summary>
public partial class DialogInput1 : DialogBase
{
    private readonly string title_;
    private readonly string text_;
    private readonly int max_;
    private readonly Action<string> text_action_;
    private string default_;        // what the player accepted last

    public DialogInput1(string title, string text, string default_text, int max, Action<string> on_end, Action? on_cancel)
        : this(Id.Ae.DialogInput1, title, text, default_text, max, on_end, on_cancel)
    {
    }

    /// <param name="animation">Its layers are numbered like those of this dialog.</param>
    protected DialogInput1(Id.Ae animation, string title, string text, string default_text, int max, Action<string> on_end, Action? on_cancel)
        : base(null, on_cancel)
    {
        (title_, text_, default_, max_, text_action_) = (title, text, default_text, max, on_end);
        atlas_ = Borrow(Id.Atlas.Dialog);
        ae_ = Part(animation);
    }

    protected override bool Black => true;

    protected virtual bool Multiline => false;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.DialogInput1.TextTitle].String = title_;
        ae_[AeId.DialogInput1.TextSub].String = text_;
        ae_[AeId.DialogInput1.TextButton1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CANCEL];
        ae_[AeId.DialogInput1.TextButton2].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_OK];
        ae_[AeId.DialogInput1.TextInput].String = default_;
    }

    protected override void UpdateUI()
    {
        if (ae_[AeId.DialogInput1.Button1].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (ae_[AeId.DialogInput1.Button2].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            text_action_(default_);
            Close(false);
        }
        else if (ae_[AeId.DialogInput1.ImputArea].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            InputText.Open(default_, max_, OnTyped, multiline: Multiline, asked: title_);
        }
    }

    private void OnTyped(string text)
    {
        default_ = LineFeed().Replace(text, " ").Replace("\n", "");
        ae_[AeId.DialogInput1.TextInput].String = default_;
    }

    /// <summary>Between words that would grow together without it.</summary>
    [GeneratedRegex(@"(?<=[!-~])\n+(?=[!-~])")]
    private static partial Regex LineFeed();
}
