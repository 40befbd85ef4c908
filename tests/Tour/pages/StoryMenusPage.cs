using Network;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The archive's shelf and the lists behind its books, by the way that a player takes: into a story and back to its list.</summary>
internal sealed class StoryMenusPage : Page
{
    public override string Name => "stories-menu";

    public override void Run(Visit visit)
    {
        if (StoriesPage.Only != null)
        {
            return;
        }
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        game.EnterHome(Story);
        game.Settle();
        visit.Shoot("new-player");
        Enter(visit, game, "TipsButton", StoryTips, "tips-none");
        game.Open(Story);

        game.GrowUp();
        UserData.Story.SetEnable(game.Ask(new DebugApiAllStoryOpen()).Result.story_ids);
        UserData.Story.RemoveLock(300001);
        game.Open(StoryTips);
        game.Open(Story);
        game.Settle();
        visit.Shoot("shelf");
        Enter(visit, game, "TipsButton", StoryTips, "tips");
        game.Open(Story);
        Enter(visit, game, "EventButton", StoryEvent, "events");
        game.TapEntry("StoryEventList", 0);
        game.Settle();
        visit.Shoot("event");
        game.Open(Story);
        Enter(visit, game, "CharaButton", StoryChara, "people");
        game.Tap("StoryChara", "SortButton");
        game.Settle();
        visit.Shoot("people-sorting");
        game.TapUntil("StorySort", "CancelButton", static () => !Popup.System.Active);
        game.TapEntry("StoryCharaList", 0);
        game.Settle();
        visit.Shoot("person");
        game.Open(Story);
        Enter(visit, game, "MainButton", StoryMain, "main");
        game.TapEntry("StoryMainList", 0);
        game.Settle();
        visit.Shoot("chapter-locked");
        game.Tap("StoryChapterTitle", "BackButton");
        game.Settle();
        game.TapEntry("StoryMainList", 1);
        game.Settle();
        visit.Shoot("chapter");
    }

    private static void Enter(Visit visit, LiveGame game, string button, Home.SubScene list, string picture)
    {
        game.TapUntil("StoryTop", button, () => Home.GetCurrentSubScene() == list);
        game.Arrive(list);
        game.Settle();
        visit.Shoot(picture);
    }
}
