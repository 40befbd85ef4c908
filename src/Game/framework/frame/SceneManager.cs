using Engine;

namespace Qx;

/// <summary>Loads scenes by name and steps the behaviour of the current one.</summary>
public static class SceneManager
{
    private static bool active_ = true;     // off while the debug tools pause the scene
    private static bool run_ = true;        // off from a load's request until the new scene is there
    private static string old_name_ = "";
    private static string name_ = "";
    private static BaseScene? base_scene_;

    public static BaseScene? BaseScene => base_scene_;

    /// <summary>The scene that runs or is being loaded.</summary>
    public static string SceneName => name_;

    public static string OldSceneName => old_name_;

    public static string ActiveSceneName => Scenes.Active.Name;

    public static void Init()
    {
        Scenes.ActiveSceneChanged += OnActiveSceneChanged;
        Task.Create(Update, Priority.QX_SCENE_MAIN);
        (active_, run_, old_name_, name_) = (true, true, "", ActiveSceneName);
        base_scene_ = FindBehaviour(Scenes.Active);
    }

    public static void LoadScene(string name)
    {
        Scenes.LoadAsync(name);
        (old_name_, name_) = (name_, name);
        run_ = false;
    }

    public static void SetActive(bool flag)
    {
        active_ = flag;
        base_scene_?.Node.SetActive(flag);
    }

    private static void Update()
    {
        if (run_ && active_ && base_scene_ is { Running: true, Alive: true } scene)
        {
            scene.UpdateMain();
        }
    }

    private static void OnActiveSceneChanged(Scene old_scene, Scene scene)
    {
        Graphic.Clear();
        Memory.Clear();
        run_ = true;
        base_scene_ = FindBehaviour(scene);
    }

    private static BaseScene? FindBehaviour(Scene scene)
    {
        foreach (var root in scene.Roots)
        {
            if (root.Get<BaseScene>() is { } found)
            {
                return found;
            }
        }
        return null;
    }
}
