using QxUtil;

/// <summary>
/// A form with two fields for letters and digits. It collects and checks; its owner steps it and reads the choice in the same frame. The
/// animations of the derived forms number their layers alike.
/// </summary>
public abstract class UITransferForm : UIBaseInOut
{
    private const char MASK = '•';

    private static readonly int[] AREA = [AeId.TakeOver.UserId, AeId.TakeOver.Password];
    private static readonly int[] TEXT = [AeId.TakeOver.UserIdText, AeId.TakeOver.PasswordText];

    private readonly string[] text_ = ["", ""];

    /// <summary>For one frame: OK, and nothing is wrong with the fields.</summary>
    public bool TapDecide { get; private set; }

    /// <summary>For one frame.</summary>
    public bool TapBack { get; private set; }

    protected abstract Id.PkgAe Animation { get; }

    /// <summary>Title, then the labels of the two fields.</summary>
    protected abstract (Id.SYSTEM_TEXT Caption, Id.SYSTEM_TEXT First, Id.SYSTEM_TEXT Second) Labels { get; }

    /// <summary>Said when something else than letters and digits was typed.</summary>
    protected abstract Id.SYSTEM_TEXT InputError { get; }

    protected abstract bool IsSecret(int field);

    /// <summary>What is wrong with the fields; null when nothing is.</summary>
    protected abstract Id.SYSTEM_TEXT? Check(string first, string second);

    public override void Load()
    {
        atlas_ = Loader.PkgAtlas.LoadAsync(Id.PkgAtlas.UserCreate);
        ae_ = Loader.PkgAePlayer.LoadAsync(Animation, atlas_);
        base.Load();
    }

    public override void Init()
    {
        ae_[AeId.TakeOver.CaptionText].String = MasterData.TextSystem[Labels.Caption];
        ae_[AeId.TakeOver.UserIdTextLabel].String = MasterData.TextSystem[Labels.First];
        ae_[AeId.TakeOver.PasswordTextLabel].String = MasterData.TextSystem[Labels.Second];
        ae_[AeId.TakeOver.NoText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CANCEL];
        ae_[AeId.TakeOver.YesText].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_OK];
        Empty();
    }

    protected string? Get(int field) => Ready ? text_[field] : null;

    protected void Set(int field, string? text)
    {
        if (Ready)
        {
            text_[field] = text ?? "";
            ae_[TEXT[field]].String = IsSecret(field) ? new string(MASK, text_[field].Length) : text_[field];
        }
    }

    protected void Empty()
    {
        Set(0, "");
        Set(1, "");
    }

    protected override void PreUpdate() => TapDecide = TapBack = false;

    protected override void UpdateUI()
    {
        if (ae_[AeId.TakeOver.YesButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            if (Check(text_[0], text_[1]) is { } problem)
            {
                Complain(problem);
                return;
            }
            TapDecide = true;
        }
        else if (ae_[AeId.TakeOver.NoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Empty();
            TapBack = true;
        }
        else if (ae_[AREA[0]].Tap)
        {
            OpenInput(0, Config.INHERIT_ID_LENGTH);
        }
        else if (ae_[AREA[1]].Tap)
        {
            OpenInput(1, Config.INHERIT_PASS_LENGTH);
        }
    }

    private void OpenInput(int field, int max_length)
    {
        InputText.Open(
            text_[field], max_length, text => Set(field, text), _ => Complain(InputError), TextType.Alphabet | TextType.Digit, secure: IsSecret(field),
            asked: MasterData.TextSystem[field == 0 ? Labels.First : Labels.Second]);
    }

    private static void Complain(Id.SYSTEM_TEXT text) => Popup.OkWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_ERROR_CAPTION], MasterData.TextSystem[text], null);
}
