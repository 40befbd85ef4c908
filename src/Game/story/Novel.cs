using QxUtil;

/// <summary>
/// Plays the story that <see cref="NovelData"/> names, tells the server when it was read for the first time, shows what that gave, and goes on to
/// the next scene.
/// </summary>
public class Novel : Qx.BaseScene
{
    private NovelScriptManager? novel_script_manager_;
    private string next_scene_ = "Home";
    private Network.Api.CommonRewardItemResultData[]? present_list_;
    private int status_up_id_ = -1;
    private bool is_missing_;       // there was nothing to read
    private STATE state_ = STATE.LOAD;

    private enum STATE
    {
        NONE,       // an answer is awaited
        LOAD,
        FADE_IN,
        FADE_OUT,
        NOVEL,
        SCENE_CHANGE,
        DIALOG,
        END,
    }

    /// <summary>The player of the story.</summary>
    public NovelScriptManager? Player => novel_script_manager_;

    public override void UpdateMain()
    {
        switch (state_)
        {
            case STATE.LOAD when !Loader.System.Loading:
                LoaderScreen.In(LoaderScreen.Mode.Screen);
                state_ = STATE.FADE_IN;
                break;
            case STATE.FADE_IN when !LoaderScreen.IsBusy:
                state_ = STATE.NOVEL;
                break;
            case STATE.END:
                LoaderScreen.Out(LoaderScreen.Mode.Fade);
                state_ = STATE.FADE_OUT;
                break;
            case STATE.FADE_OUT when !LoaderScreen.IsBusy:
                Complete();
                break;
            case STATE.DIALOG:
                ShowReward();
                break;
            case STATE.SCENE_CHANGE:
                state_ = STATE.NONE;
                Qx.Fade.In(0);
                LoaderScreen.Out(LoaderScreen.Mode.Screen, 0);
                Qx.SceneManager.LoadScene(next_scene_);
                break;
        }
    }

    protected override void Start() => Play((Id.Bytes)MasterData.NovelStories[UserData.Novel.StoryId].bytes, UserData.Novel.NextScene);

    protected override void Destroyed()
    {
        novel_script_manager_?.Delete();
        novel_script_manager_ = null;
    }

    protected void Play(Id.Bytes script, string next_scene)
    {
        next_scene_ = next_scene;
        novel_script_manager_ = new NovelScriptManager(script, false, () =>
        {
            is_missing_ = novel_script_manager_ is { Length: 0 };
            novel_script_manager_ = null;
            state_ = STATE.END;
        });
    }

    private void Complete()
    {
        var id = UserData.Novel.StoryId;
        state_ = STATE.NONE;
        if (is_missing_)
        {
            Popup.OkWindow.Create(UserText.Get(Id.USER_TEXT.ERROR_CAPTION), MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_MISSING], () => state_ = STATE.SCENE_CHANGE);
        }
        else if (!UserData.Story.ContainsKey(id) || UserData.Story[id].IsRcvd)
        {
            state_ = STATE.SCENE_CHANGE;
        }
        else
        {
            CallApi.ApiStoryComplete(id, reward =>
            {
                (present_list_, status_up_id_) = (reward?.add_present, UserData.Story[id].FindReward(Id.ITEM_TYPES.STATUS_UP) ?? -1);
                state_ = STATE.DIALOG;
            });
        }
    }

    private void ShowReward()
    {
        var (status_up_id, present_list) = (status_up_id_, present_list_);
        state_ = STATE.NONE;
        if (status_up_id >= 1)
        {
            status_up_id_ = -1;
            Popup.OkWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_STATUS_UP_TITLE], GetText(MasterData.StatusUp[status_up_id]), () => state_ = STATE.DIALOG);
            return;
        }
        present_list_ = null;
        if (present_list is { Length: > 0 })
        {
            _ = new DialogPresentSend(present_list, () => state_ = STATE.DIALOG);
        }
        else
        {
            state_ = STATE.SCENE_CHANGE;
        }
    }

    private static string GetText(MasterStatusUp.Items row)
    {
        var text = GameUtil.Text(Id.SYSTEM_TEXT.STORY_STATUS_UP_CHARA, MasterData.Card[row.card_id].name) + "\n";
        foreach (var (gain, line) in (ReadOnlySpan<(int, Id.SYSTEM_TEXT)>)
        [
            (row.hp, Id.SYSTEM_TEXT.STORY_STATUS_UP_HP), (row.attack, Id.SYSTEM_TEXT.STORY_STATUS_UP_ATK), (row.defence, Id.SYSTEM_TEXT.STORY_STATUS_UP_DEF),
            (row.skill_atk, Id.SYSTEM_TEXT.STORY_STATUS_UP_SATK), (row.skill_def, Id.SYSTEM_TEXT.STORY_STATUS_UP_SDEF),
        ])
        {
            text += gain > 0 ? GameUtil.Text(line, gain.ToComma()) + "\n" : "";
        }
        return text;
    }
}
