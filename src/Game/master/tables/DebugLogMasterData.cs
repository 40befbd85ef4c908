/// <summary>The debug menu's switch for logging master data; this build logs none.</summary>
public static class DebugLogMasterData
{
    public static void DebugOn() { }
}
