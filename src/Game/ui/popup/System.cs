namespace Popup;

/// <summary>
/// The stack of modal windows. While one is open nothing else sees touch; of the windows only the topmost does.
/// </summary>
public static class System
{
    public const int MAX_INSTANCE = 8;

    private static readonly Queue<BaseWindow> waiting_ = [];      // more than the stack holds: shown as places come free
    private static BaseWindow?[] entrys_ = new BaseWindow?[MAX_INSTANCE];
    private static int active_target_ = -1;
    private static Qx.Task? task_;

    public static bool Active { get; private set; }

    /// <summary>Master switch of window touch.</summary>
    public static bool Enable { get; set; }

    /// <summary>The slot of the next window.</summary>
    public static int CreateTarget { get; set; }

    public static int ActiveTarget => active_target_;

    /// <summary>The window that the player deals with now.</summary>
    public static BaseWindow? Top => Active ? entrys_[active_target_] : null;

    public static void Init()
    {
        active_target_ = -1;
        Active = false;
        CreateTarget = 0;
        entrys_ = new BaseWindow?[MAX_INSTANCE];
        waiting_.Clear();
        OneWindow.Init();
        YesNoWindow.TextNo = UserText.NO;
        YesNoWindow.TextYes = UserText.YES;
        OkWindow.TextOk = UserText.OK;
    }

    public static void StartWindow(BaseWindow win)
    {
        if (CreateTarget >= MAX_INSTANCE)
        {
            waiting_.Enqueue(win);
            CreateTarget = 0;
            return;
        }
        entrys_[CreateTarget] = win;
        if (!Active)
        {
            active_target_ = CreateTarget;      // a cancelled stack may have left a higher place behind
            task_ = Qx.Task.Create(Update, Qx.Priority.USER_POPUP_UPDATE);
            Active = true;
            Qx.Touch.Enable = false;
        }
        Enable = true;
        active_target_ = Math.Max(active_target_, CreateTarget);
        CreateTarget = 0;
    }

    /// <summary>Drops every window without its callbacks. Owners that poll see them done.</summary>
    public static void Cancel()
    {
        DeleteAll();
        task_?.Clear();
        task_ = null;
        Qx.Touch.Enable |= Active;
        Active = false;
    }

    public static void OnDestroy()
    {
        OneWindow.OnDestroy();
        DeleteAll();
        Active = false;
    }

    private static void DeleteAll()
    {
        for (var i = 0; i < entrys_.Length; i++)
        {
            if (entrys_[i] is { } win)
            {
                entrys_[i] = null;
                win.Finish();
                win.Delete();
            }
        }
        while (waiting_.TryDequeue(out var win))
        {
            win.Finish();
            win.Delete();
        }
    }

    private static void Update()
    {
        for (var i = 0; i <= active_target_; i++)
        {
            if (entrys_[i] is not { } win)
            {
                continue;
            }
            Qx.Touch.Enable = Enable && i == active_target_ && !Network.System.HoldsTouch;
            Engine.Mistakes.Contain(win, static win => win.Update());       // windows above it must still answer
            if (!win.Done)
            {
                continue;
            }
            if (entrys_[i] == win)      // a cancel inside Update may have made room for another
            {
                entrys_[i] = null;
            }
            Engine.Mistakes.Answer(win.OnEnd);
            win.Delete();
            if (waiting_.TryDequeue(out var next))
            {
                CreateTarget = Array.FindLastIndex(entrys_, static entry => entry != null) + 1;
                StartWindow(next);
            }
            if (i != active_target_)
            {
                continue;
            }
            while (active_target_ >= 0 && entrys_[active_target_] == null)
            {
                active_target_--;
            }
            if (active_target_ < 0)
            {
                Active = false;
                task_?.Clear();     // Cancel may have done it already, so not "the task that runs now"
                task_ = null;
                Qx.Touch.Enable = !Network.System.HoldsTouch;       // the answer may have asked the server
                return;
            }
        }
        Qx.Touch.Enable = !Active && !Network.System.HoldsTouch;        // a callback may have cancelled everything
    }
}
