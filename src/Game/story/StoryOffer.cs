/// <summary>A story has opened: does the player want to read it now?</summary>
public static class StoryOffer
{
    public static void Ask(int story, Action? on_later, Action? on_read) => Popup.TwoWindow.Create(
        MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_TITLE],
        GameUtil.Text(Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_MSG, MasterData.NovelStories[story].name),
        MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_NO], MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_YES],
        on_later, on_read, "");

    /// <summary>Leaves the home screens for it; it leads back to one of them.</summary>
    public static void Read(int story, Home.SubScene screen)
    {
        (UserData.Novel.StoryId, UserData.Novel.NextScene) = (story, "Home");
        Home.StartSubScene = screen;
        ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeScene("Novel", LoaderScreen.Mode.Screen);
    }
}
