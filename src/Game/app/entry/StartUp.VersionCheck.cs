using Network;

public static partial class StartUp
{
    /// <summary>Asks where the server is, and whether this program may play now.</summary>
    public sealed class VersionCheck
    {
        private State state_;
        private Popup.OneWindow? win_;      // the program is too old
        private Popup.TwoWindow? win2_;     // maintenance

        private enum State
        {
            GET_PROJECT_URL,
            CHECK_VERSION,
            PACKAGE,
            MAINTENANCE,
            END,
            NONE,
        }

        public bool Active { get; private set; } = true;

        /// <summary>The check ended because the game is closed; <see cref="Init"/> lets it ask again.</summary>
        public bool IsMaintenance { get; private set; }

        public void Init() => (Active, IsMaintenance, state_) = (true, false, State.GET_PROJECT_URL);

        public void Update()
        {
            switch (state_)
            {
                case State.GET_PROJECT_URL when ServerSetting.ServerEnv != Id.Server.RELEASE:
                    state_ = State.CHECK_VERSION;       // its addresses are built in
                    break;
                case State.GET_PROJECT_URL when Network.System.Ready:
                    state_ = State.NONE;
                    WebUtility.Connect(new ApiGetProjectUrl(), OnProjectUrl);
                    break;
                case State.CHECK_VERSION when Network.System.Ready:
                    state_ = State.NONE;
                    WebUtility.Connect(new ApiCheckVersion(UserData.UserID ?? ""), OnVersion);
                    break;
                case State.PACKAGE when win_!.Done:
                    win_ = null;
                    GameUtil.OpenAddress(UserText.SHARE_URL, null);
                    state_ = State.NONE;        // for good: a newer program is needed
                    break;
                case State.MAINTENANCE when win2_!.Done:
                    if (!win2_.Result)
                    {
                        GameUtil.OpenAddress(UserText.Get(Id.USER_TEXT.OFFICIAL_URL), null);
                    }
                    win2_ = null;
                    IsMaintenance = true;
                    state_ = State.END;
                    break;
                case State.END:
                    Active = false;
                    state_ = State.NONE;
                    break;
            }
        }

        private void OnProjectUrl(ApiGetProjectUrl.ResultData result)
        {
            if (result.result != 0)
            {
                ShowMaintenance("");
                return;
            }
            ServerSetting.ProjectManagerSet(result.api_url ?? "", result.web_url ?? "", result.resource_url ?? "");
            state_ = State.CHECK_VERSION;
        }

        private void OnVersion(ApiCheckVersion.ResultData result)
        {
            SaveLoad.Data.ResVer = Qx.Define.RES_VERSION = result.resver ?? "";
            SaveLoad.Save();
            if (result.versions != null && !result.versions.Contains(Qx.Define.VERSION))
            {
                win_ = Popup.OkWindow.Create(UserText.PKG_ERROR_CAPTION, UserText.START_UP_PACKAGE, null);
                state_ = State.PACKAGE;
                return;
            }
            if (result.check != 0)
            {
                ShowMaintenance((result.maintenance_msg ?? "").Replace("\r", ""));
                return;
            }
            ServerSetting.MasterVersion = result.master_version ?? "";
            state_ = State.END;
        }

        private void ShowMaintenance(string message)
        {
            win2_ = Popup.TwoWindow.Create(UserText.MAINTENACE_CAPTION, message == "" ? UserText.START_UP_MAINTENANCE : message,
                UserText.Get(Id.USER_TEXT.OFFICIAL_URL_BTN), UserText.OK, null, null, "");
            state_ = State.MAINTENANCE;
        }
    }
}
