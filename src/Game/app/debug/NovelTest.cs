/// <summary>Plays any story on its own.</summary>
public sealed class NovelTest : Qx.BaseScene
{
    private const float FADE_SECONDS = 0.5f;

    private DebugCanvas canvas_ = null!;
    private DebugDropdown scripts_ = null!;
    private Id.Bytes[] bytes_ = [];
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
                LoaderScreen.In(LoaderScreen.Mode.Screen, FADE_SECONDS);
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
        bytes_ = [.. MasterData.NovelStories.Values.OrderBy(static story => story.id).Select(static story => (Id.Bytes)story.bytes)];
        canvas_ = DebugCanvas.Create("Stories");
        scripts_ = canvas_.Dropdown(0, 100, 900, [.. bytes_.Select(static bytes => $"{(int)bytes} {bytes}")]);
        canvas_.Button("Play", 0, -20, 480, Play);
        canvas_.Button("Back", 0, -470, 480, OnButtonBack);
    }

    private void Play()
    {
        if (state_ != STATE.MAIN || bytes_.Length == 0)
        {
            return;
        }
        state_ = STATE.NOVEL;
        canvas_.Shown = false;
        _ = new NovelScriptManager(bytes_[scripts_.Value], false, OnEnd);
    }

    private void OnEnd()
    {
        state_ = STATE.MAIN;
        canvas_.Shown = true;
    }

    private void OnButtonBack()
    {
        if (state_ == STATE.MAIN)
        {
            LoaderScreen.Out(LoaderScreen.Mode.Screen, FADE_SECONDS);
            state_ = STATE.FADE_OUT;
        }
    }
}
