using Engine;
using Network;
using Qx;

/// <summary>
/// Turns the device into a logged-in client. Without an account on it the player starts a new game or takes one over first; each form opens when
/// the one before has closed.
/// </summary>
public sealed class Login : Component
{
    private readonly UISelectCreateMenu ui_select_ = new();
    private readonly UIUserCreate ui_user_create_ = new();
    private readonly UIInherit ui_inherit_ = new();

    private State state_;
    private string user_id_ = "";
    private string inherit_username_ = "";      // whose account the transfer would bring

    private enum State
    {
        None,           // a window, a closing form or an answer is awaited
        CheckNewUser,
        UserCreate,
        SignUp,
        Inherit,
        InheritError,
        InheritConfirm,
        Login,
        End,
    }

    /// <summary>Logged in, and all that the player owns is there.</summary>
    public bool Done { get; private set; }

    public static Login Create() => new Node("Login").Add<Login>();

    public void Open()
    {
        Done = false;
        user_id_ = Preferences.Get(Config.USER_ID_KEY);
        state_ = State.CheckNewUser;
    }

    public void UpdateMain()
    {
        switch (state_)
        {
            case State.CheckNewUser when user_id_ == "":
                ui_user_create_.Load();
                ui_inherit_.Load();
                ui_select_.Open(null);
                state_ = State.UserCreate;
                break;
            case State.CheckNewUser:
                state_ = State.Login;
                break;
            case State.UserCreate:
                UpdateSelect();
                break;
            case State.SignUp:
                UpdateSignUp();
                break;
            case State.Inherit:
                UpdateInherit();
                break;
            case State.InheritError:
                state_ = State.None;
                ShowError(Id.SYSTEM_TEXT.USER_CREATE_INHERIT_USER_NOTFOUND, () => Open(ui_inherit_, State.Inherit));
                break;
            case State.InheritConfirm:
                state_ = State.None;
                Confirm(GameUtil.Text(Id.SYSTEM_TEXT.USER_CREATE_INHERIT_CONFIRM, inherit_username_), () => Open(ui_inherit_, State.Inherit), Transfer);
                break;
            case State.Login:
                state_ = State.None;
                CallApi.Login(() => state_ = State.End);
                break;
            case State.End:
                Done = true;
                state_ = State.None;
                break;
        }
        using var layer = Graphic.On(Layer.FRONT);
        ui_user_create_.Disp();
        ui_select_.Disp();
        ui_inherit_.Disp();
    }

    protected override void Destroyed()
    {
        ui_user_create_.Delete();
        ui_select_.Delete();
        ui_inherit_.Delete();
    }

    private void UpdateSelect()
    {
        ui_select_.UpdateMain();
        if (ui_select_.TapNew)
        {
            Change(ui_select_, ui_user_create_, State.SignUp);
        }
        else if (ui_select_.TapInherit)
        {
            Change(ui_select_, ui_inherit_, State.Inherit);
        }
    }

    private void UpdateSignUp()
    {
        ui_user_create_.UpdateMain();
        if (ui_user_create_.TapDecide)
        {
            ui_user_create_.Close(() =>
            {
                state_ = State.None;
                Confirm(GameUtil.Text(Id.SYSTEM_TEXT.USER_CREATE_USERNAME_CONFIRM, ui_user_create_.UsernameStr), ReopenSignUp, CreateAccount);
            });
        }
        else if (ui_user_create_.TapBack)
        {
            Change(ui_user_create_, ui_select_, State.UserCreate);
        }
    }

    private void UpdateInherit()
    {
        ui_inherit_.UpdateMain();
        if (ui_inherit_.TapDecide)
        {
            ui_inherit_.Close(() =>
            {
                state_ = State.None;
                WebUtility.Connect(new ApiUserTransferCheck(ui_inherit_.InheritIdStr!, ui_inherit_.InheritPassStr!), OnTransferChecked);
            });
        }
        else if (ui_inherit_.TapBack)
        {
            Change(ui_inherit_, ui_select_, State.UserCreate);
        }
    }

    private void OnTransferChecked(ApiUserTransferCheck.ResultData result)
    {
        inherit_username_ = result.name ?? "";
        state_ = result.success ? State.InheritConfirm : State.InheritError;
    }

    private void Transfer()
        => WebUtility.Connect(new ApiUserTransfer(ui_inherit_.InheritIdStr!, ui_inherit_.InheritPassStr!), result => Keep(result.hash));

    private void CreateAccount() => WebUtility.Connect(new ApiCreate(ui_user_create_.UsernameStr ?? ""), result =>
    {
        if (!result.success)
        {
            ShowError(result.empty_check ? Id.SYSTEM_TEXT.COM_INPUT_TEXT_ERR : Id.SYSTEM_TEXT.COM_INPUT_EMPTY_ERROR, ReopenSignUp);
            return;
        }
        Preferences.Set(Config.INQUIRY_ID_KEY, result.inquiry_id ?? "");
        Keep(result.hash);
    });

    /// <summary>
    /// From here on the device knows the account, whatever happens to the login. Nobody plays one that could not be stored: it would be lost with
    /// the end of the program.
    /// </summary>
    private void Keep(string? user_id)
    {
        user_id_ = user_id ?? "";
        UserData.SetUserID(user_id_, null);
        Preferences.Flush(() => state_ = State.Login);
    }

    private void ReopenSignUp() => Open(ui_user_create_, State.SignUp);

    private void Open(UIBaseInOut form, State state)
    {
        form.Open(null);
        state_ = state;
    }

    /// <summary>The owner of the state goes on stepping the old form until it has closed.</summary>
    private void Change(UIBaseInOut from, UIBaseInOut to, State state) => from.Close(() => Open(to, state));

    private static void ShowError(Id.SYSTEM_TEXT text, Action on_end)
        => Popup.OkWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_ERROR_CAPTION], MasterData.TextSystem[text], on_end);

    private static void Confirm(string text, Action back, Action confirm)
        => Popup.TwoWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_CONFIRM_CAPTION], text,
            MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_BACK], MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_CONFIRM], back, confirm, "");
}
