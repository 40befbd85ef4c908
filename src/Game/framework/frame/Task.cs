using Engine;

namespace Qx;

/// <summary>When in the frame a task runs, lowest first.</summary>
public enum Priority
{
    DEBUG_UPDATE,
    DEBUG_UPDATE_SRD,
    USER_SPINE_LOAD,
    QX_SCENE_MAIN,
    QX_AE_DISP,
    SYSTEM_SAVELOAD,
    USER_SAVELOAD,
    USER_SCENE_MAIN,
    USER_WEB_UPDATE,
    USER_CONNECT_UPDATE,
    USER_SCREEN_UPDATE,
    QX_FADE,
    USER_POPUP_UPDATE,
    USER_TAP_EFFECT,
    DEBUG_METER,
    USER_LOADER_UPDATE,
}

/// <summary>
/// A callback that runs once a frame until it is cleared. Tasks form a ring sorted by priority, first come first run within one;
/// a callback may add and remove any task, itself included, while the ring is walked.
/// </summary>
public sealed class Task
{
    private const int SENTINEL_PRIORITY = 0xFFFF;

    private static readonly Task entry_ = new();
    private static Task? now_;

    private Task prev_;
    private Task next_;
    private Func? func_;

    public delegate void Func();

    /// <summary>A task that doesn't run until <see cref="Set(Func, Priority)"/>.</summary>
    public Task()
    {
        prev_ = next_ = this;
        Priority = (Priority)SENTINEL_PRIORITY;
    }

    public Task(Func func, Priority prio) : this() => Set(func, prio);

    public Priority Priority { get; private set; }

    public static Task Create(Func func, Priority prio) => new(func, prio);

    /// <summary>Runs the task from now on; one that already runs is filed anew, behind those of its priority.</summary>
    public void Set(Func func, Priority pri)
    {
        Clear();
        var next = entry_.next_;
        while (next.Priority <= pri)
        {
            next = next.next_;
        }
        (prev_, next_) = (next.prev_, next);
        prev_.next_ = next_.prev_ = this;
        (func_, Priority) = (func, pri);
    }

    /// <summary>Another callback at the same place of the ring.</summary>
    public void Set(Func func)
    {
        if (func_ == null)
        {
            throw new InvalidOperationException("Set without a priority on a task that does not run");
        }
        func_ = func;
    }

    public void Clear()
    {
        if (func_ == null)
        {
            return;
        }
        if (now_ == this)
        {
            now_ = prev_;       // the walk goes on with what followed
        }
        prev_.next_ = next_;
        next_.prev_ = prev_;
        prev_ = next_ = this;
        func_ = null;
    }

    /// <summary>Ends the task whose callback is running.</summary>
    public static void ClearSelf() => (now_ ?? throw new InvalidOperationException("ClearSelf outside of a task")).Clear();

    internal static void Update()
    {
        now_ = entry_.next_;
        while (now_ != entry_)
        {
            if (!Mistakes.Contain(now_, static task => task.func_!()))
            {
                Graphic.ResetTarget();
            }
            now_ = now_.next_;
        }
        now_ = null;
    }

    internal static void Reset()
    {
        now_ = null;
        while (entry_.next_ != entry_)
        {
            entry_.next_.Clear();
        }
    }
}
