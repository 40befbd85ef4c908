using Network;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The archive's shelf and the lists behind its books, by the way that a player takes: into a story and back to its list.</summary>
internal sealed class StoryMenusPage() : GamePage(debug: true)
{
    public override string Name => "stories-menu";

    public override void Run(Visit visit)
    {
        if (StoriesPage.Only == null)
        {
            base.Run(visit);
        }
    }

    protected override void Play()
    {
        game_.EnterHome(Story);
        Shoot("new-player");
        Enter("TipsButton", "tips-none");
        game_.Open(Story);

        game_.GrowUp();
        UserData.Story.SetEnable(game_.Ask(new DebugApiAllStoryOpen()).Result.story_ids);
        UserData.Story.RemoveLock(300001);
        game_.Open(StoryTips);
        game_.Open(Story);
        Shoot("shelf");
        Enter("TipsButton", "tips");
        game_.Open(Story);
        Enter("EventButton", "events");
        game_.TapEntry("StoryEventList", 0);
        Shoot("event");
        game_.Open(Story);
        Enter("CharaButton", "people");
        Tap("StoryChara", "SortButton", "people-sorting");
        game_.TapUntil("StorySort", "CancelButton", static () => !Popup.System.Active);
        game_.TapEntry("StoryCharaList", 0);
        Shoot("person");
        game_.Open(Story);
        Enter("MainButton", "main");
        game_.TapEntry("StoryMainList", 0);
        Shoot("chapter-locked");
        game_.Tap("StoryChapterTitle", "BackButton");
        game_.Settle();
        game_.TapEntry("StoryMainList", 1);
        Shoot("chapter");
    }

    private void Enter(string button, string picture)
    {
        Go("StoryTop", button);
        Shoot(picture);
    }
}
