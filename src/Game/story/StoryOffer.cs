using QxUtil;

/// <summary>A story has opened: does the player want to read it now?</summary>
public static class StoryOffer
{
    public static void Ask(int story, Action? on_later, Action? on_read) => Popup.TwoWindow.Create(
        MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_TITLE],
        GameUtil.Text(Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_MSG, MasterData.NovelStories[story].name),
        MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_NO], MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_YES],
        on_later, on_read, "");

    /// <summary>Asks once: declined, the story waits in its list.</summary>
    public static void AskOnce(int story, Action? on_later, Action? on_read) => Ask(story, () => CallApi.ApiStoryAfterRead(story, on_later), on_read);

    /// <summary>Leaves the home screens for it; it leads back to one of them.</summary>
    public static void Read(int story, Home.SubScene screen)
    {
        Home.StartSubScene = screen;
        Read(story, "Home");
    }

    public static void Read(int story, string next_scene) => Qx.SceneManager.BaseScene.ChangeScene(Prepare(story, next_scene));

    /// <summary>Gives the scene that plays the story, for who changes scenes in another way.</summary>
    public static string Prepare(int story, string next_scene)
    {
        (UserData.Novel.StoryId, UserData.Novel.NextScene) = (story, next_scene);
        return "Novel";
    }
}
