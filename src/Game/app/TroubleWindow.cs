/// <summary>Errors of the machine in the game's own window.</summary>
public static class TroubleWindow
{
    private static Popup.OneWindow? win_;
    private static Action? retry_;

    public static void Init() => Engine.Trouble.Window = Show;

    public static void OnDestroy() => (Engine.Trouble.Window, win_, retry_) = (Engine.Trouble.Write, null, null);

    private static void Show(string message, Action? retry)
    {
        if (retry != null && retry == retry_ && win_ is { Done: false })
        {
            return;     // the window that is open tries the same again
        }
        retry_ = retry;
        win_ = Popup.OneWindow.Create(UserText.ERROR_CAPTION, message, retry == null ? UserText.OK : UserText.WEB_NORMAL_ERROR_BTN, retry, "");
    }
}
