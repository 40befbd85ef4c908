using System.Globalization;

public static partial class StartUp
{
    /// <summary>Reads which account the device holds, and the player's settings.</summary>
    public sealed class SaveDataLoad
    {
        private State state_;
        private Popup.OneWindow? win_;

        private enum State
        {
            START,
            SAVELOAD,
            SAVELOAD_ERR,
            END,
            NONE,
        }

        public bool Active { get; private set; } = true;

        /// <summary>What the developers' menu chose; null leaves it to the program's start.</summary>
        public static int? ChosenLanguage { get; set; }

        public void Update()
        {
            switch (state_)
            {
                case State.START:
                    state_ = State.NONE;
                    UserData.GetUserID(OnUser);
                    break;
                case State.SAVELOAD when SaveLoad.IsBroken:
                    win_ = Popup.OneWindow.Create("", UserText.START_SAVEDATA_BROKEN, UserText.OK, null, "");
                    state_ = State.SAVELOAD_ERR;
                    break;
                case State.SAVELOAD when !SaveLoad.IsBusy:
                case State.SAVELOAD_ERR when win_!.Done:
                    win_ = null;
                    state_ = State.END;
                    break;
                case State.END:
                    Active = false;
                    state_ = State.NONE;
                    break;
            }
        }

        private void OnUser()
        {
            SaveLoad.Load();
            SaveLoad.Data.Language = ChosenLanguage ?? Network.DeviceLanguage.Number(CultureInfo.CurrentUICulture);
            state_ = State.SAVELOAD;
        }
    }
}
