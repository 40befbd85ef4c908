using QxUtil;

/// <summary>Asks for a comment. It is shown in lines of even length, which are not part of it.</summary>
public sealed class DialogInput3(string title, string text, string default_text, int max, Action<string> on_end, Action? on_cancel)
    : DialogInput1(Id.Ae.DialogInput3, title, text, default_text.Replace("\n", ""), max, on_end, on_cancel)
{
    private const int LINE_FORMAT = 15;

    protected override bool Multiline => true;

    protected override string Format(string text) => GameUtil.BreakLines(text, LINE_FORMAT);
}
