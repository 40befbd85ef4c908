using static Id.SYSTEM_TEXT;

/// <summary>Sets the password under which the account can be taken to another device, typed twice.</summary>
public sealed class UIInheritCreate : UITransferForm
{
    public string? InheritPass1Str
    {
        get => Get(0);
        set => Set(0, value);
    }

    public string? InheritPass2Str
    {
        get => Get(1);
        set => Set(1, value);
    }

    protected override Id.PkgAe Animation => Id.PkgAe.Output;

    protected override (Id.SYSTEM_TEXT Caption, Id.SYSTEM_TEXT First, Id.SYSTEM_TEXT Second) Labels
        => (INHERIT_CREATE_PASS_CAPTION, INHERIT_CREATE_PASS1, INHERIT_CREATE_PASS2);

    protected override Id.SYSTEM_TEXT InputError => USER_CREATE_PASSWARD_ERROR;

    public override void DispIn()
    {
        base.DispIn();
        Empty();
    }

    protected override bool IsSecret(int field) => true;

    protected override Id.SYSTEM_TEXT? Check(string first, string second)
        => first == "" ? USER_CREATE_INPUT_EMPTY
            : first.Length < Network.ApiMakeTransferCode.PASS_MIN ? USER_CREATE_PASSWARD_ERROR
            : first != second ? INHERIT_CREATE_ID_CHECK_ERROR
            : null;
}
