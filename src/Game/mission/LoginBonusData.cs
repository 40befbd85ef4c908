/// <summary>The login bonuses that the last login brought.</summary>
public sealed class LoginBonusData
{
    /// <summary>Something of <see cref="ResultList"/> has still to be shown.</summary>
    public bool On { get; set; }

    public List<Network.ApiLogin.ResultLoginBonusData> ResultList { get; } = [];

    public void SetData(Network.ApiLogin.ResultLoginBonusData[]? data)
    {
        ResultList.Clear();
        ResultList.AddRange(data ?? []);
        On = ResultList.Exists(static result => result.is_disp);
    }
}
