using Engine;

namespace Util;

/// <summary>The device's back key, which is Escape here. A desktop has no system bars to hide.</summary>
public static class AndroidSupport
{
    private static Popup.TwoWindow? quit_;

    /// <summary>Asks whether to quit; a second press takes the question back.</summary>
    public static void Update()
    {
        if (quit_ is { Done: true })
        {
            quit_ = null;
        }
        if (!Input.Back || Host.TextInput)      // text entry has its own use for the key
        {
            return;
        }
        if (quit_ != null)
        {
            quit_.Close = true;
            return;
        }
        quit_ = Popup.TwoWindow.Create("", UserText.QUIT_TEXT, UserText.QUIT_YES, UserText.QUIT_NO, null, Host.Quit, "");
    }
}
