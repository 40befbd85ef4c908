using System.Globalization;
using Network;
using Tests;

namespace Tour.Pages;

/// <summary>The way of a player through the quests, from the first day to the hard road.</summary>
internal sealed class QuestsPage : Page
{
    private const int FIRST = 1100101;
    private const int INK_MILL = 1201101;

    public override string Name => "quests";

    public override int Order => 4;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        game.EnterHome();
        ShootFirstDay(visit, game);
        ShootMastered(visit, game);
        ShootTired(visit, game);
        ShootHalls(visit, game);
        ShootLateGame(visit, game);
    }

    private static void ShootFirstDay(Visit visit, LiveGame game)
    {
        Go(game, "HomeFooter", "QuestButton");
        visit.Shoot("top-new");
        game.Tap("QuestTop", "ExploreButton");
        ShootToast(visit, game, "top-refused");
        Go(game, "QuestTop", "MainButton");
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("stages-story");
        game.Answer(0);
        game.Settle();
        visit.Shoot("stages-new");
        game.Tap("QuestMain", "HardButton");
        ShootToast(visit, game, "stages-hard-refused");
        Go(game, "QuestMainBottom", "CapterSelectButton");
        visit.Shoot("areas-new");
        game.TapEntry("MainAreaList", 6);
        ShootToast(visit, game, "areas-refused");
        Enter(game, "MainAreaList", 8);
        Enter(game, "MainStageList", 4);
        visit.Shoot("detail-new");
        Hold(visit, game, "QuestDitail", "IconEnemy1", "detail-foe");
        Hold(visit, game, "QuestDitail", "IconReward1", "detail-reward");
        Window(visit, game, "QuestDitailUpper", "StarBase", "detail-stars");
        game.StepUntil(() => Tapped(game, static () => !Popup.System.Active));
        game.Tap("QuestDitailBottom", "SkipButton");
        ShootToast(visit, game, "detail-skip-refused");
    }

    private static void ShootMastered(Visit visit, LiveGame game)
    {
        for (var stage = 0; stage < 5; stage++)
        {
            game.Win(FIRST + stage);
        }
        Open(game, Home.SubScene.Quest);
        if (Popup.System.Active)        // what has opened, as far as it is built
        {
            visit.Shoot("top-opened");
            game.CloseAll();
        }
        visit.Shoot("top-open");
        Go(game, "QuestTop", "MainButton");
        game.StepUntil(static () => Popup.System.Active);
        game.Host.Step(40);
        visit.Shoot("areas-celebration");
        game.StepUntil(() => Tapped(game, static () => Popup.System.Top is Popup.OneWindow));
        game.Settle();
        visit.Shoot("areas-opened");
        game.Answer(0);
        game.Settle();
        visit.Shoot("areas-second");
        Enter(game, "MainAreaList", 8);
        game.CloseAll();
        visit.Shoot("stages-won");
        Window(visit, game, "QuestMainUpper", "AchiveArea", "stages-reward");
        game.StepUntil(() => Tapped(game, static () => !Popup.System.Active));
        game.Settle();
        visit.Shoot("stages-reward-taken");
        Enter(game, "MainStageList", 0);
        visit.Shoot("detail-mastered");
        Hold(visit, game, "QuestDitail", "IconEnemy5", "detail-last-foe");
        game.Tap("QuestDitailBottom", "PlusButton");
        game.Tap("QuestDitailBottom", "PlusButton");
        Window(visit, game, "QuestDitailBottom", "BattleButton", "detail-reset");
        game.Answer(0);
        game.Settle();
        Window(visit, game, "QuestDitailBottom", "SkipButton", "skip-question");
        game.TapUntil("DialogOutgo2", "Button2", static () => Popup.System.Top is DialogSkipResult);
        game.StepUntil(static () => !Loader.System.Loading && !LoaderScreen.IsBusy);
        game.Host.Step(75);
        visit.Shoot("skip-experience");
        game.Host.Step(600);
        game.Settle();
        visit.Shoot("skip-result");
        game.CloseAll();
    }

    private static void ShootTired(Visit visit, LiveGame game)
    {
        game.Ask(new DebugApiChangeStamina(2));
        UserData.Player.SetStamina(new Api.CommonStaminaResultData { stamina = 2, recover = GameUtil.NowTime.AddMinutes(4).ToString("yyyy-M-d H:m:s", CultureInfo.InvariantCulture) });
        game.Settle();
        visit.Shoot("detail-tired");
        Window(visit, game, "QuestDitailBottom", "ReStaminaButton", "detail-refill");
        game.TapUntil("DialogOutgo1", "Button2", static () => Popup.System.Top is Popup.OneWindow);
        game.Settle();
        visit.Shoot("detail-refilled");
        game.Answer(0);
        game.Settle();
    }

    private static void ShootHalls(Visit visit, LiveGame game)
    {
        Open(game, Home.SubScene.Quest);
        Go(game, "QuestTop", "CollectButton");
        game.CloseAll();
        visit.Shoot("halls");
        game.TapEntry("CollectTopList", 0);
        game.Host.Step(60);
        game.Settle();
        visit.Shoot("hall");
        game.Ask(new DebugApiChangeStamina(100));
        for (var play = 0; play < 3; play++)
        {
            game.Win(INK_MILL);
        }
        Open(game, Home.SubScene.Quest);
        Go(game, "QuestTop", "CollectButton");
        visit.Shoot("halls-used-up");
        game.TapEntry("CollectTopList", 0);
        game.Host.Step(60);
        game.Settle();
        Enter(game, "CollectQuestList", 3);
        visit.Shoot("detail-used-up");
        Window(visit, game, "QuestDitailBottom", "ReCharengeButton", "detail-more-plays");
        game.TapUntil("DialogOutgo1", "Button2", static () => Popup.System.Top is Popup.OneWindow);
        game.Answer(0);
        game.Settle();
    }

    private static void ShootLateGame(Visit visit, LiveGame game)
    {
        game.Ask(new DebugApiAllQuestOpen());
        UserData.Quest.IsUpdate = true;
        Open(game, Home.SubScene.AreaSelect);
        game.StepUntil(() =>
        {
            game.CloseAll();
            return UserData.Flags.AreaTriggerCheck() < 0 && UserData.Flags.DifficultTriggerCheck() < 0;
        });
        visit.Shoot("areas-all");
        game.TapUntil("QuestCapterSelect", "HardButton", static () => !Home.HomeEnable);
        game.StepUntil(static () => Home.HomeEnable);
        game.Settle();
        visit.Shoot("areas-hard");
        UserData.Quest.QuestId = 1302101;
        Open(game, Home.SubScene.StageDetail);
        visit.Shoot("detail-ticket");
    }

    private static void ShootToast(Visit visit, LiveGame game, string name)
    {
        game.StepUntil(static () => !Loader.System.Loading);
        game.Host.Step(25);
        visit.Shoot(name);
        game.Host.Step(90);
    }

    private static void Open(LiveGame game, Home.SubScene screen)
    {
        game.StepUntil(static () => Home.HomeEnable);
        ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeSubScene((int)screen, -1);
        game.StepUntil(static () => Home.HomeEnable);
        game.Settle();
    }

    private static void Go(LiveGame game, string animation, string layer)
    {
        var from = Home.GetCurrentSubScene();
        game.TapUntil(animation, layer, () => Home.GetCurrentSubScene() != from);
        game.StepUntil(static () => Home.HomeEnable);
        game.Settle();
    }

    private static void Enter(LiveGame game, string list, int index)
    {
        var from = Home.GetCurrentSubScene();
        game.StepUntil(() =>
        {
            if (Home.GetCurrentSubScene() == from)
            {
                game.TapEntry(list, index);
            }
            return Home.GetCurrentSubScene() != from;
        }, $"after taps on {list}");
        game.StepUntil(static () => Home.HomeEnable);
        game.Settle();
    }

    private static void Window(Visit visit, LiveGame game, string animation, string layer, string name)
    {
        game.TapUntil(animation, layer, static () => Popup.System.Active);
        game.Settle();
        visit.Shoot(name);
    }

    private static bool Tapped(LiveGame game, Func<bool> holds)
    {
        if (!holds())
        {
            game.Host.Tap(0, -300);
        }
        return holds();
    }

    private static void Hold(Visit visit, LiveGame game, string animation, string layer, string name)
    {
        var place = Content.Layout.Screen.Find(animation).Layers.Find(one => one.Name == layer)!;
        game.Host.Touch(Engine.TouchPhase.BEGAN, place.X, place.Y);
        game.Host.Step(90);
        game.Settle();
        visit.Shoot(name);
        game.Host.Touch(Engine.TouchPhase.ENDED, place.X, place.Y);
        game.Host.Step(30);
    }
}
