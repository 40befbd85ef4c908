/// <summary>The choice of a device without an account: a new game, or one from another device.</summary>
public sealed class UISelectCreateMenu : UIBaseInOut
{
    /// <summary>For one frame, like <see cref="TapInherit"/>.</summary>
    public bool TapNew { get; private set; }

    public bool TapInherit { get; private set; }

    public override void Load()
    {
        atlas_ = Loader.PkgAtlas.LoadAsync(Id.PkgAtlas.UserCreate);
        ae_ = Loader.PkgAePlayer.LoadAsync(Id.PkgAe.UserSetting, atlas_);
        base.Load();
    }

    public override void Init()
    {
        ae_[AeId.UserSetting.CaptionText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_NEWGAME_CAPTION];
        ae_[AeId.UserSetting.GuideText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_NEWGAME];
        ae_[AeId.UserSetting.SignUpText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_SELECT_SIGNUP];
        ae_[AeId.UserSetting.TakeOverText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.USER_CREATE_SELECT_INHERIT];
    }

    protected override void PreUpdate() => TapNew = TapInherit = false;

    protected override void UpdateUI()
    {
        TapNew = ae_[AeId.UserSetting.SignUpButton].Tap;
        TapInherit = !TapNew && ae_[AeId.UserSetting.TakeOverButton].Tap;
        if (TapNew || TapInherit)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
        }
    }
}
