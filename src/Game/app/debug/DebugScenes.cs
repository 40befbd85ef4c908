/// <summary>Scenes for developers. They exist only after <see cref="Enable"/>, which the start program calls on request.</summary>
public static class DebugScenes
{
    public const string MENU = "DebugMenu";

    /// <summary>The game begins, and begins again, in the debug menu.</summary>
    public static void Enable()
    {
        GameScenes.Add<DebugMenu>(MENU);
        GameScenes.Add<BattleCheck>("BattleCheck");
        GameScenes.Add<BattleTowerDebug>("BattleTowerDebug");
        GameScenes.Add<NovelTest>("NovelTest");
        GameScenes.Add<DebugPlayer>("DebugPlayer");
        GameScenes.Add<InputDialogTest>("InputDialogTest");
        GameScenes.Add<PackageAnimationTest>("PackageAnimationTest");
        GameStart.FirstScene = MENU;
    }
}
