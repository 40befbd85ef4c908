using Engine;

/// <summary>When a mistake of ours keeps the game from going on, the player is told and taken back to the title.</summary>
public static class Breakdown
{
    private static Popup.OneWindow? window_;

    public static void Init()
    {
        window_ = null;
        Mistakes.Hopeless += Tell;
    }

    private static void Tell()
    {
        if (window_ is null or { Done: true })
        {
            window_ = Popup.OneWindow.Create(UserText.ERROR_CAPTION, UserText.WEB_API_ERROR_TEXT, UserText.WEB_API_ERROR_BTN2, Restart, "");
        }
    }

    private static void Restart()
    {
        Qx.Fade.Out(0);
        Qx.SceneManager.LoadScene("Restart");
    }
}
