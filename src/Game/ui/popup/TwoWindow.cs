namespace Popup;

public class TwoWindow : OneWindow
{
    protected TwoWindow(string title, string text, string button1, string button2, Action? on1, Action? on2, string caution)
        : base(title, text, caution, null, button1, button2)
    {
        OnEnd = () => (Result ? on2 : on1)?.Invoke();
    }

    /// <summary>The second button ended the window.</summary>
    public bool Result => Button == 1;

    public static TwoWindow Create(string title, string text, string button1, string button2, Action? on1, Action? on2, string caution)
        => new(title, text, button1, button2, on1, on2, caution);
}
