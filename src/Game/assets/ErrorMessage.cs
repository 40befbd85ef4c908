/// <summary>The asset manager's errors, shown: one window for however many there are, and a retry for all when it closes.</summary>
public static class ErrorMessage
{
    private static Qx.Task? task_;
    private static Popup.OneWindow? win_;

    public static void Init() => task_ = Qx.Task.Create(Update, Qx.Priority.QX_SCENE_MAIN);

    public static void OnDestroy()
    {
        task_?.Clear();
        task_ = null;
        win_ = null;
    }

    /// <summary>Given to <see cref="Qxam.Loader.Create"/>.</summary>
    public static void Callback()
        => win_ ??= Popup.OneWindow.Create("", Qxam.Loader.Trouble?.Message ?? UserText.WEB_NORMAL_ERROR_TEXT, UserText.WEB_NORMAL_ERROR_BTN, null, "");

    private static void Update()
    {
        if (win_ is { Done: true })
        {
            win_ = null;        // first: the retry may fail at once and open the next one
            Qxam.Loader.RetryError();
        }
    }
}
