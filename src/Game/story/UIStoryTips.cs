/// <summary>Short tales about the world, all in one list.</summary>
public sealed class UIStoryTips : UIStoryList
{
    protected override Home.SubScene Screen => Home.SubScene.StoryTips;

    protected override string ListName => "StoryTipsList";

    public override void Load()
    {
        base.Load();
        ae_title_ = Part(Id.Ae.StoryTipsTitle);
    }

    public override void DispIn()
    {
        base.DispIn();
        chapter_ = -1;      // there are none here
        IconUtil.Hide(ae_, AeId.StoryMain.QuestButton, AeId.StoryMain.EventButton);
    }

    protected override IEnumerable<StoryListElement> GetCells()
        => GetStories(static story => (Id.STORY_TYPE)MasterData.NovelChapters[story.Md.chapter].story_type == Id.STORY_TYPE.TIPS);
}
