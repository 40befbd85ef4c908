using Network;

/// <summary>Welcome, or welcome back: one sun a day, painted on a long sheet.</summary>
public sealed class DialogLoginBonusCeremony(ApiLogin.ResultLoginBonusData data, Action on_end) : DialogLoginBonusCard(data, on_end)
{
    protected override int RewardNum => 7;

    protected override Id.Ae AeIdMain => Id.Ae.LoginBonusCeremony;

    protected override Id.Ae AeIdBg => Id.Ae.LoginBonusCeremonyBg;

    protected override Id.Ae AeIdLogo => Id.Ae.LoginBonusCeremonyLogo;
}
