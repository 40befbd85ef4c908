/// <summary>Asks for a comment.</summary>
public sealed class DialogInput3(string title, string text, string default_text, int max, Action<string> on_end, Action? on_cancel)
    : DialogInput1(Id.Ae.DialogInput3, title, text, default_text.Replace("\n", ""), max, on_end, on_cancel)
{
    protected override bool Multiline => true;
}
