using QxUtil;

/// <summary>Asks for the player's name; it starts empty each time.</summary>
public sealed class UIUserCreate : UIBaseInOut
{
    /// <summary>For one frame: a name is there and accepted.</summary>
    public bool TapDecide { get; private set; }

    public bool TapBack { get; private set; }

    public string? UsernameStr
    {
        get => Ready ? ae_[AeId.SignUp.UserNameText].String : null;
        set
        {
            if (Ready)
            {
                ae_[AeId.SignUp.UserNameText].String = value ?? "";
            }
        }
    }

    public override void Load()
    {
        atlas_ = Loader.PkgAtlas.LoadAsync(Id.PkgAtlas.UserCreate);
        ae_ = Loader.PkgAePlayer.LoadAsync(Id.PkgAe.SignUp, atlas_);
        base.Load();
    }

    public override void Init()
    {
        ae_[AeId.SignUp.CaptionText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_USERNAME_CAPTION];
        ae_[AeId.SignUp.UserNameTextLabel].String = MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_USERNAME_LABEL];
        ae_[AeId.SignUp.YesText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_OK];
        ae_[AeId.SignUp.NoText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CANCEL];
        ae_[AeId.SignUp.RandomText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.RANDOM];
    }

    public override void DispIn()
    {
        base.DispIn();
        UsernameStr = "";
    }

    protected override void PreUpdate() => TapDecide = TapBack = false;

    protected override void UpdateUI()
    {
        if (ae_[AeId.SignUp.YesButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            if (string.IsNullOrEmpty(UsernameStr))
            {
                Popup.OkWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_ERROR_CAPTION], MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_INPUT_EMPTY], null);
                return;
            }
            TapDecide = true;
        }
        else if (ae_[AeId.SignUp.NoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            TapBack = true;
        }
        else if (ae_[AeId.SignUp.UserName].Tap)
        {
            InputText.Open(UsernameStr!, MasterData.Constants[Id.CONSTANTS.NAME_MAX], name => UsernameStr = name,
                asked: MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_USERNAME_LABEL]);
        }
        else if (ae_[AeId.SignUp.RandomButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            UsernameStr = MasterData.RandomNameList.GetName();
        }
    }
}
