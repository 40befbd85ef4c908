using System.Globalization;
using QxUtil;

/// <summary>Where a price in stamina is shown: the time until there is one more, and a word when there is.</summary>
/// <param name="layer">Shows the time, as 4:05.</param>
/// <param name="on_change">What is affordable may be another now.</param>
public sealed class StaminaClock(Qx.AeLayer layer, Action on_change)
{
    private readonly ValueObserve<int> stamina_ = new(_ => on_change());
    private readonly ValueObserve<int> seconds_ = new(seconds => layer.String = string.Create(CultureInfo.InvariantCulture, $"{seconds / 60}:{seconds % 60:00}"));

    private static PlayerData Player => UserData.Player;

    public void Step()
    {
        stamina_.Value = Player.Stamina;
        seconds_.Value = Player.Stamina < Player.StaminaMax ? Math.Max(0, (int)(Player.StaminaRecoverTime - GameUtil.NowTime).TotalSeconds) : 0;
    }
}
