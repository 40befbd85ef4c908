using static Id.SYSTEM_TEXT;

/// <summary>On a new device: the id and the password that bring an account here. Both stay in the fields until the player cancels.</summary>
public sealed class UIInherit : UITransferForm
{
    public string? InheritIdStr
    {
        get => Get(0);
        set => Set(0, value);
    }

    public string? InheritPassStr
    {
        get => Get(1);
        set => Set(1, value);
    }

    protected override Id.PkgAe Animation => Id.PkgAe.TakeOver;

    protected override (Id.SYSTEM_TEXT Caption, Id.SYSTEM_TEXT First, Id.SYSTEM_TEXT Second) Labels
        => (USER_CREATE_INHERIT_CAPTION, USER_CREATE_INHERIT_ID, USER_CREATE_INHERIT_PASS);

    protected override Id.SYSTEM_TEXT InputError => COM_ALPHANUMERIC_ERROR;

    protected override bool IsSecret(int field) => field == 1;

    protected override Id.SYSTEM_TEXT? Check(string first, string second) => first == "" || second == "" ? USER_CREATE_INPUT_EMPTY : null;
}
