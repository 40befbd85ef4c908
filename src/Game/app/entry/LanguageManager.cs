/// <summary>Marks whether texts of the player's language can be asked for; which language that is, the local save knows.</summary>
public static class LanguageManager
{
    public static bool Ready { get; private set; }

    public static void Init() => Ready = true;

    public static void OnDestroy() => Ready = false;
}
