using static Home.SubScene;

/// <summary>What happened at the events. An event's own screen opens its chapter here, and a button leads back there.</summary>
public sealed class UIStoryEvent : UIStoryGeneral
{
    protected override Home.SubScene Screen => StoryEvent;

    protected override string ListName => "StoryEventList";

    protected override Id.STORY_TYPE StoryType => Id.STORY_TYPE.EVENT;

    protected override Id.Ae AeIdTitle => Id.Ae.StoryEventTitle;

    protected override void TapMore()
    {
        if (ae_[AeId.StoryMain.EventButton].Tap)
        {
            Go(QuestPlace.Choose(chapter_ < 1 ? null : MasterData.Event.Find(MasterData.NovelChapters[chapter_].param1)), Id.Se.SE_004_Tap);
        }
    }
}
