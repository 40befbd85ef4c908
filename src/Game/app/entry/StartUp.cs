using Engine;

/// <summary>
/// The steps between the icon and the login: local save, version check, services. Scenes may run a step by themselves; one that has
/// finished stays so until <see cref="Init"/>, and the whole sequence passes it at once.
/// </summary>
public static partial class StartUp
{
    private static InitUserEntry user_entry_ = new();
    private static Implement? impl_;
    private static Qx.Task? task_;

    /// <summary>The sequence is over: with <see cref="VersionCheck.IsMaintenance"/>, or with everything up.</summary>
    public static bool Ready { get; private set; }

    public static SaveDataLoad SDLoad { get; private set; } = new();

    public static VersionCheck Version { get; private set; } = new();

    public static void Init()
    {
        Stop();
        (SDLoad, Version, user_entry_) = (new(), new(), new());
        Ready = false;
    }

    public static void Start()
    {
        Stop();
        Ready = false;
        impl_ = new Implement();
        task_ = Qx.Task.Create(Update, Qx.Priority.QX_SCENE_MAIN);
        Host.KeepAwake = true;
    }

    private static void Update()
    {
        impl_!.Update();
        if (!impl_.Active)
        {
            Stop();
            Ready = true;
        }
    }

    /// <summary>Also in the middle: a restart begins all steps anew.</summary>
    private static void Stop()
    {
        if (impl_ != null)
        {
            Host.KeepAwake = false;
        }
        task_?.Clear();
        (task_, impl_) = (null, null);
    }

    private sealed class Implement
    {
        private State state_ = State.SAVELOAD;

        private enum State
        {
            SAVELOAD,
            VERSION_CHECK,
            INIT_USER_ENTRY,
            END,
            NONE,
        }

        public bool Active { get; private set; } = true;

        public void Update()
        {
            switch (state_)
            {
                case State.SAVELOAD:
                    SDLoad.Update();
                    state_ = SDLoad.Active ? state_ : State.VERSION_CHECK;
                    break;
                case State.VERSION_CHECK:
                    Version.Update();
                    state_ = Version.Active ? state_ : Version.IsMaintenance ? State.END : State.INIT_USER_ENTRY;
                    break;
                case State.INIT_USER_ENTRY:
                    user_entry_.Update();
                    state_ = user_entry_.Active ? state_ : State.END;
                    break;
                case State.END:
                    Active = false;
                    state_ = State.NONE;
                    break;
            }
        }
    }
}
