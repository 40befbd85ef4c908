using System.Globalization;
using Network;

namespace Tour.Pages;

/// <summary>The way of a player through the quests, from the first day to the hard road.</summary>
internal sealed class QuestsPage() : GamePage(debug: true)
{
    private const int FIRST = 1100101;
    private const int INK_MILL = 1201101;

    public override string Name => "quests";

    public override int Order => 4;

    protected override void Play()
    {
        game_.EnterHome();
        ShootFirstDay();
        ShootMastered();
        ShootTired();
        ShootHalls();
        ShootLateGame();
    }

    private void ShootFirstDay()
    {
        Go("HomeFooter", "QuestButton");
        visit_.Shoot("top-new");
        game_.Tap("QuestTop", "ExploreButton");
        Toast("top-refused");
        Go("QuestTop", "MainButton");
        Window("stages-story");
        game_.Answer(0);
        Shoot("stages-new");
        game_.Tap("QuestMain", "HardButton");
        Toast("stages-hard-refused");
        Go("QuestMainBottom", "CapterSelectButton");
        visit_.Shoot("areas-new");
        game_.TapEntry("MainAreaList", 6);
        Toast("areas-refused");
        Enter("MainAreaList", 8);
        Enter("MainStageList", 4);
        visit_.Shoot("detail-new");
        Hold("QuestDitail", "IconEnemy1", "detail-foe");
        Hold("QuestDitail", "IconReward1", "detail-reward");
        Window("QuestDitailUpper", "StarBase", "detail-stars");
        game_.StepUntil(() => Tapped(static () => !Popup.System.Active));
        game_.Tap("QuestDitailBottom", "SkipButton");
        Toast("detail-skip-refused");
    }

    private void ShootMastered()
    {
        for (var stage = 0; stage < 5; stage++)
        {
            game_.Win(FIRST + stage);
        }
        Open(Home.SubScene.Quest);
        if (Popup.System.Active)        // what has opened, as far as it is built
        {
            visit_.Shoot("top-opened");
            game_.CloseAll();
        }
        visit_.Shoot("top-open");
        Go("QuestTop", "MainButton");
        game_.StepUntil(static () => Popup.System.Active);
        game_.Host.Step(40);
        visit_.Shoot("areas-celebration");
        game_.StepUntil(() => Tapped(static () => Popup.System.Top is Popup.OneWindow));
        Shoot("areas-opened");
        game_.Answer(0);
        Shoot("areas-second");
        Enter("MainAreaList", 8);
        game_.CloseAll();
        visit_.Shoot("stages-won");
        Window("QuestMainUpper", "AchiveArea", "stages-reward");
        game_.StepUntil(() => Tapped(static () => !Popup.System.Active));
        Shoot("stages-reward-taken");
        Enter("MainStageList", 0);
        visit_.Shoot("detail-mastered");
        Hold("QuestDitail", "IconEnemy5", "detail-last-foe");
        game_.Tap("QuestDitailBottom", "PlusButton");
        game_.Tap("QuestDitailBottom", "PlusButton");
        Window("QuestDitailBottom", "BattleButton", "detail-reset");
        game_.Answer(0);
        game_.Settle();
        Window("QuestDitailBottom", "SkipButton", "skip-question");
        game_.TapUntil("DialogOutgo2", "Button2", static () => Popup.System.Top is DialogSkipResult);
        game_.StepUntil(static () => !Loader.System.Loading && !LoaderScreen.IsBusy);
        game_.Host.Step(75);
        visit_.Shoot("skip-experience");
        game_.Host.Step(600);
        Shoot("skip-result");
        game_.CloseAll();
    }

    private void ShootTired()
    {
        game_.Ask(new DebugApiChangeStamina(2));
        UserData.Player.SetStamina(new Api.CommonStaminaResultData { stamina = 2, recover = GameUtil.NowTime.AddMinutes(4).ToString("yyyy-M-d H:m:s", CultureInfo.InvariantCulture) });
        Shoot("detail-tired");
        Window("QuestDitailBottom", "ReStaminaButton", "detail-refill");
        game_.TapUntil("DialogOutgo1", "Button2", static () => Popup.System.Top is Popup.OneWindow);
        Shoot("detail-refilled");
        game_.Answer(0);
        game_.Settle();
    }

    private void ShootHalls()
    {
        Open(Home.SubScene.Quest);
        Go("QuestTop", "CollectButton");
        game_.CloseAll();
        visit_.Shoot("halls");
        game_.TapEntry("CollectTopList", 0);
        game_.Host.Step(60);
        Shoot("hall");
        game_.Ask(new DebugApiChangeStamina(100));
        for (var play = 0; play < 3; play++)
        {
            game_.Win(INK_MILL);
        }
        Open(Home.SubScene.Quest);
        Go("QuestTop", "CollectButton");
        visit_.Shoot("halls-used-up");
        game_.TapEntry("CollectTopList", 0);
        game_.Host.Step(60);
        game_.Settle();
        Enter("CollectQuestList", 3);
        visit_.Shoot("detail-used-up");
        Window("QuestDitailBottom", "ReCharengeButton", "detail-more-plays");
        game_.TapUntil("DialogOutgo1", "Button2", static () => Popup.System.Top is Popup.OneWindow);
        game_.Answer(0);
        game_.Settle();
    }

    private void ShootLateGame()
    {
        game_.Ask(new DebugApiAllQuestOpen());
        UserData.Quest.IsUpdate = true;
        Open(Home.SubScene.AreaSelect);
        game_.StepUntil(() =>
        {
            game_.CloseAll();
            return UserData.Flags.AreaTriggerCheck() < 0 && UserData.Flags.DifficultTriggerCheck() < 0;
        });
        visit_.Shoot("areas-all");
        game_.TapUntil("QuestCapterSelect", "HardButton", static () => !Home.HomeEnable);
        game_.StepUntil(static () => Home.HomeEnable);
        Shoot("areas-hard");
        UserData.Quest.QuestId = 1302101;
        Open(Home.SubScene.StageDetail);
        visit_.Shoot("detail-ticket");
    }

    private void Enter(string list, int index)
    {
        var from = Home.GetCurrentSubScene();
        game_.StepUntil(() =>
        {
            if (Home.GetCurrentSubScene() == from)
            {
                game_.TapEntry(list, index);
            }
            return Home.GetCurrentSubScene() != from;
        }, $"after taps on {list}");
        game_.StepUntil(static () => Home.HomeEnable);
        game_.Settle();
    }

    private bool Tapped(Func<bool> holds)
    {
        if (!holds())
        {
            game_.Host.Tap(0, -300);
        }
        return holds();
    }

    private void Hold(string animation, string layer, string name)
    {
        var place = Content.Layout.Screen.Find(animation).Layers.Find(one => one.Name == layer)!;
        game_.Host.Touch(Engine.TouchPhase.BEGAN, place.X, place.Y);
        game_.Host.Step(90);
        Shoot(name);
        game_.Host.Touch(Engine.TouchPhase.ENDED, place.X, place.Y);
        game_.Host.Step(30);
    }
}
