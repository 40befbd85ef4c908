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
}
