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
    private static long purge_frame_;       // 0: none to come

    public static BaseScene? BaseScene => base_scene_;

    /// <summary>The scene that runs or is being loaded.</summary>
    public static string SceneName => name_;

    public static string OldSceneName => old_name_;

    public static string ActiveSceneName => Scenes.Active.Name;

    public static void Init()
    {
        Scenes.ActiveSceneChanged += OnActiveSceneChanged;
        Task.Create(Update, Priority.QX_SCENE_MAIN);
        (active_, run_, old_name_, name_, purge_frame_) = (true, true, "", ActiveSceneName, 0);
        base_scene_ = FindBehaviour(Scenes.Active);
    }

    /// <summary>The next scene begins with the game's clock at its own speed, whatever the old one did with it.</summary>
    public static void LoadScene(string name)
    {
        Scenes.LoadAsync(name);
        Clock.TimeScale = 1;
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
        if (purge_frame_ > 0 && Clock.FrameCount >= purge_frame_)
        {
            purge_frame_ = 0;
            Graphic.Clear();
            Memory.Clear();
        }
        if (run_ && active_ && base_scene_ is { Running: true, Alive: true } scene)
        {
            scene.UpdateMain();
        }
    }

    private static void OnActiveSceneChanged(Scene old_scene, Scene scene)
    {
        Graphic.Clear();
        purge_frame_ = Clock.FrameCount + 1;        // the old scene's nodes live until this frame ends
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
