using QxUtil;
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
            Sound.Se.Play(Id.Se.SE_004_Tap);
            state_ = State.NONE;
            Qx.SceneManager.BaseScene.ChangeSubScene((int)ChooseEvent(), -1);
        }
    }

    private Home.SubScene ChooseEvent()
    {
        var id = chapter_ < 1 ? 0 : MasterData.NovelChapters[chapter_].param1;
        switch (MasterData.Event.Find(id)?.type)
        {
            case Id.EVENT_TYPE.TOWER:
                return TowerTop;
            case Id.EVENT_TYPE.MID_MONTH:
                UserData.Event.MidEventId = id;
                return MidEventTop;
            case Id.EVENT_TYPE.EARLY_MONTH:
                UserData.Event.EarlyEventId = id;
                return EarlyEventTop;
            default:
                return EventList;
        }
    }
}
