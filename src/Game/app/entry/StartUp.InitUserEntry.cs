public static partial class StartUp
{
    /// <summary>Exchanges the assets that ship with the program for the server's, and brings up what needs them.</summary>
    private sealed class InitUserEntry
    {
        private State state_;

        private enum State
        {
            DELETE_PKG_MODE,
            INIT_USER_ENTRY,
            INIT_USER_ENTRY_WAIT,
            END,
            NONE,
        }

        public bool Active { get; private set; } = true;

        public void Update()
        {
            switch (state_)
            {
                case State.DELETE_PKG_MODE when Supplies.Has(Scope.ALL):
                    UserEntry.OnDestroyPkg();       // gone at the end of this frame
                    state_ = State.INIT_USER_ENTRY;
                    break;
                case State.INIT_USER_ENTRY:
                    ServerSetting.SetupUrl();
                    UserEntry.InitRestart();
                    state_ = State.INIT_USER_ENTRY_WAIT;
                    break;
                case State.INIT_USER_ENTRY_WAIT when UserEntry.Ready:
                    state_ = State.END;
                    break;
                case State.END:
                    Active = false;
                    state_ = State.NONE;
                    break;
            }
        }
    }
}
