namespace Popup;

/// <summary>A message with the OK word on its button.</summary>
public class OkWindow : OneWindow
{
    private OkWindow(string title, string text, string caution, Action? on_end)
        : base(title, text, caution, on_end, TextOk) { }

    public static string TextOk { get; internal set; } = "OK";

    public static OkWindow Create(string title, string text, Action? on_end) => new(title, text, "", on_end);

    /// <param name="picture">Of what the text speaks of.</param>
    public static OkWindow Create(string title, string text, Qx.Atlas picture, Action? on_end) => new(title, text, "", on_end) { Picture = picture };

    public static OkWindow Create(string title, string text, string caution, Action? on_end) => new(title, text, caution, on_end);
}
