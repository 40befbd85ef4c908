namespace Popup;

public class FourWindow : OneWindow
{
    private FourWindow(string title, string text, string[] buttons, Action?[] on_buttons, string caution)
        : base(title, text, caution, null, buttons)
    {
        OnEnd = () => on_buttons[Result]?.Invoke();
    }

    public int Result => Button;

    public static FourWindow Create(
        string title, string text, string button1, string button2, string button3, string button4,
        Action? on1, Action? on2, Action? on3, Action? on4, string caution)
        => new(title, text, [button1, button2, button3, button4], [on1, on2, on3, on4], caution);
}
