using Qx;

namespace QxUtil;

/// <summary>Ways to other screens for code that doesn't know the current scene. Outside the game's own scenes nothing happens.</summary>
public static partial class ExtensionMethod
{
    private static GameBaseScene? CurrentScene => SceneManager.BaseScene as GameBaseScene;

    /// <summary>Whatever <paramref name="scene"/> is, the current one changes; so too below.</summary>
    public static void ChangeScene(this BaseScene? scene, GameScene next) => scene.ChangeScene(next.ToString());

    public static void ChangeScene(this BaseScene? scene, string name, LoaderScreen.Mode mode = LoaderScreen.Mode.Screen) => CurrentScene?.ChangeScene(name, mode);

    public static void ChangeSubScene(this BaseScene? scene, int param1, int param2) => CurrentScene?.ChangeSubScene(param1, param2);

    public static void Back(this BaseScene? scene) => CurrentScene?.Back();
}
