/// <summary>
/// The one place that knows which stops of the road are still to be built: the lottery of the tutorial and the
/// introduction of a new lottery. Each is stepped over the way its end would be; a stop that exists loses its lines here.
/// </summary>
public static class ComingScenes
{
    /// <summary>New players begin with a lottery.</summary>
    public static bool HasLottery => false;

    /// <summary>Introduces the lottery that has begun since the last login.</summary>
    public static void ShowNewLottery(Action on_end) => on_end();

    /// <summary>All about a card or a seal, in a window.</summary>
    public static void ShowCard(Action on_end)
        => Popup.OkWindow.Create(SaveLoad.IsJapanese ? "札の詳細" : "Card", SaveLoad.IsJapanese ? "この場所は、いま支度をしているところです。" : "This place is still being prepared.", on_end);
}
