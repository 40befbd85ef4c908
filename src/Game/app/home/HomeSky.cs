/// <summary>The sky over the home screen follows the clock: its light and its music.</summary>
public static class HomeSky
{
    private const int DAWN = 5;
    private const int DUSK = 16;
    private const int NIGHTFALL = 19;

    public static Id.TIME Now => GameUtil.NowTime.Hour switch
    {
        < DAWN or >= NIGHTFALL => Id.TIME.NIGHT,
        >= DUSK => Id.TIME.EVENING,
        _ => Id.TIME.DAYTIME,
    };

    /// <summary>The home screen's row in the table of scene music at this hour.</summary>
    public static string MusicKey => Now switch
    {
        Id.TIME.EVENING => "HomeEvening",
        Id.TIME.NIGHT => "HomeNight",
        _ => "Home",
    };
}
