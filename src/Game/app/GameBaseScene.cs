/// <summary>Scenes that can be named where only the home hub and its like are reached.</summary>
public enum GameScene
{
    Home,
}

/// <summary>
/// A scene that other screens navigate without knowing it. A change of scene covers the screen first and waits until nothing is under way;
/// the old scene is drawn until then, but takes no taps.
/// </summary>
public abstract class GameBaseScene : Qx.BaseScene
{
    private BaseState base_state_ = BaseState.Main;
    private string next_scene_ = "";

    private enum BaseState
    {
        None,
        Main,
        FadeOut,
    }

    /// <summary>The next scene has been asked for.</summary>
    protected bool IsLeaving => base_state_ != BaseState.Main;

    public override void UpdateMain()
    {
        switch (base_state_)
        {
            case BaseState.Main:
                UpdateScene();
                break;
            case BaseState.FadeOut when !Network.System.Active && !Loader.System.Loading && !LoaderScreen.IsBusy:
                Qx.SceneManager.LoadScene(next_scene_);
                base_state_ = BaseState.None;
                break;
        }
        if (base_state_ == BaseState.Main)
        {
            DispScene();
            return;
        }
        var is_touch_enabled = Qx.Touch.Enable;
        Qx.Touch.Enable = false;
        DispScene();
        Qx.Touch.Enable = is_touch_enabled;
    }

    public void ChangeScene(GameScene scene, LoaderScreen.Mode mode) => ChangeScene(scene.ToString(), mode);

    public void ChangeScene(string scene, LoaderScreen.Mode mode)
    {
        Network.Outbox.Send();
        next_scene_ = scene;
        Engine.Clock.TimeScale = 1;     // a stopped clock would also stop the cover
        LoaderScreen.Out(mode);
        base_state_ = BaseState.FadeOut;
    }

    /// <summary>On the home hub: the screen <paramref name="param1"/>.</summary>
    public virtual void ChangeSubScene(int param1, int param2) { }

    public virtual void Back() { }

    /// <summary>The screen that <see cref="Back"/> would show.</summary>
    public virtual int GetBack(bool delete) => 0;

    protected virtual void UpdateScene() { }

    protected virtual void DispScene() { }
}
