/// <summary>Plays any story on its own, as soon as it is chosen.</summary>
public sealed class NovelTest : Qx.BaseScene
{
    private DebugCanvas canvas_ = null!;
    private NovelScriptManager? player_;
    private STATE state_ = STATE.LOAD;

    private enum STATE
    {
        NONE,
        LOAD,
        FADE_IN,
        FADE_OUT,
        MAIN,
        NOVEL,
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case STATE.LOAD when !Loader.System.Loading:
                LoaderScreen.In(LoaderScreen.Mode.Screen);
                state_ = STATE.FADE_IN;
                break;
            case STATE.FADE_IN when !LoaderScreen.IsBusy:
                state_ = STATE.MAIN;
                break;
            case STATE.FADE_OUT when !LoaderScreen.IsBusy:
                Qx.SceneManager.LoadScene(DebugScenes.MENU);
                state_ = STATE.NONE;
                break;
        }
    }

    protected override void Start()
    {
        int[] scripts = [.. MasterData.NovelStories.Values.OrderBy(static story => story.id).Select(static story => story.bytes)];
        var assets = Qxam.Loader.GetBytesItems();
        canvas_ = DebugCanvas.Create("Stories");
        canvas_.Dropdown(0, 100, 900, [.. scripts.Select(script => assets[script].name)], choice => Play((Id.Bytes)scripts[choice]));
        canvas_.Button("Back", 0, -470, 480, OnButtonBack);
    }

    /// <summary>The game may begin anew in the middle of a story.</summary>
    protected override void Destroyed() => player_?.Delete();

    private void Play(Id.Bytes script)
    {
        if (state_ == STATE.MAIN)
        {
            state_ = STATE.NOVEL;
            canvas_.Shown = false;
            player_ = new NovelScriptManager(script, false, OnEnd);
        }
    }

    private void OnEnd()
    {
        player_ = null;
        state_ = STATE.MAIN;
        canvas_.Shown = true;
    }

    private void OnButtonBack()
    {
        if (state_ == STATE.MAIN)
        {
            LoaderScreen.Out(LoaderScreen.Mode.Screen);
            state_ = STATE.FADE_OUT;
        }
    }
}
