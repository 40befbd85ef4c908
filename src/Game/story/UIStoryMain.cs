/// <summary>The main story, area by area.</summary>
public sealed class UIStoryMain : UIStoryGeneral
{
    protected override Home.SubScene Screen => Home.SubScene.StoryMain;

    protected override string ListName => "StoryMainList";

    protected override Id.STORY_TYPE StoryType => Id.STORY_TYPE.MAIN;

    protected override Id.Ae AeIdTitle => Id.Ae.StoryMainTitle;

    protected override void TapMore()
    {
        if (ae_[AeId.StoryMain.QuestButton].Tap)
        {
            Go(Home.SubScene.StageSelect, Id.Se.SE_004_Tap);
        }
    }
}
