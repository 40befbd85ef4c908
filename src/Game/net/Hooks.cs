namespace Network;

/// <summary>A window that a request has opened; polled.</summary>
public interface IWindow
{
    bool Done { get; }

    /// <summary>The second button was chosen.</summary>
    bool Result { get; }
}

/// <summary>What requests need of the parts built on top of them; the start of the program fills it in.</summary>
public static class Hooks
{
    public delegate IWindow OpenWindowFunc(string caption, string text, string button1, string? button2);

    public static OpenWindowFunc OpenWindow { get; set; } = (caption, text, _, _) => throw new InvalidOperationException($"No window kit to show \"{caption}: {text}\"");

    /// <summary>A built-in text by its number.</summary>
    public static Func<int, string> Text { get; set; } = number => $"#{number}";

    /// <summary>Assets are being loaded.</summary>
    public static Func<bool> Loading { get; set; } = () => false;

    public static Action<float> StopMusic { get; set; } = _ => { };

    public static Action DrawBusyIcon { get; set; } = () => { };
}

/// <summary>The built-in texts of requests.</summary>
internal static class UserText
{
    public static string BACK => Hooks.Text(2);
    public static string OK => Hooks.Text(5);
    public static string START_UP_MAINTENANCE => Hooks.Text(17);
    public static string WEB_NORMAL_ERROR_TEXT => Hooks.Text(26);
    public static string WEB_NORMAL_ERROR_BTN => Hooks.Text(27);
    public static string WEB_API_ERROR_TEXT => Hooks.Text(28);
    public static string WEB_API_ERROR_BTN1 => Hooks.Text(29);
    public static string WEB_API_ERROR_BTN2 => Hooks.Text(30);
    public static string WEB_RESTART_TEXT => Hooks.Text(31);
    public static string WEB_USER_ERROR_TEXT => Hooks.Text(32);
    public static string WEB_RETRY_ERROR_TEXT => Hooks.Text(34);
    public static string WEB_OTHER_DEVICE_ERROR_TEXT => Hooks.Text(35);
    public static string WEB_DATE_CHANGE_ERROR_TEXT => Hooks.Text(36);
    public static string WEB_PURCHASE_ERROR_TEXT => Hooks.Text(37);
    public static string WEB_UESR_BAN_TEXT => Hooks.Text(39);
    public static string ERROR_CAPTION => Hooks.Text(40);
    public static string MAINTENACE_CAPTION => Hooks.Text(41);
    public static string PKG_ERROR_CAPTION => Hooks.Text(42);
}
