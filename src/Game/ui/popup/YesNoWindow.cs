namespace Popup;

/// <summary>A question: NO on the first button, YES on the second.</summary>
public class YesNoWindow : TwoWindow
{
    private YesNoWindow(string title, string text, Action? on_no, Action? on_yes)
        : base(title, text, TextNo, TextYes, on_no, on_yes, "") { }

    public static string TextYes { get; internal set; } = "YES";

    public static string TextNo { get; internal set; } = "NO";

    public static YesNoWindow Create(string title, string text, Action? on_no, Action? on_yes) => new(title, text, on_no, on_yes);
}
