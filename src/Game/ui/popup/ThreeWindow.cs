namespace Popup;

public class ThreeWindow : OneWindow
{
    private ThreeWindow(string title, string text, string[] buttons, Action?[] on_buttons, string caution)
        : base(title, text, caution, null, buttons)
    {
        OnEnd = () => on_buttons[Result]?.Invoke();
    }

    public int Result => Button;

    public static ThreeWindow Create(
        string title, string text, string button1, string button2, string button3, Action? on1, Action? on2, Action? on3, string caution)
        => new(title, text, [button1, button2, button3], [on1, on2, on3], caution);
}
