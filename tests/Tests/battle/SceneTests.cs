using System.Numerics;
using Engine;
using Tests.Hub;

namespace Tests.Battles;

/// <summary>Battles as players see them: the real scene against the stand-in server.</summary>
[Collection("Host")]
public sealed class SceneTests : RoadTest
{
    private const int QUEST = 1100101;
    private const int LAST = 1100105;       // of its area
    private const int LONGEST = 60 * 60 * 5;        // frames

    public enum Trouble
    {
        NONE,
        SPEED,      // the buttons are never left alone
        MENU,       // opened at any moment
        AWAY,       // the player looks at something else and comes back
        WINDOW,     // turned, made small and minimised, most of all during special moves
    }

    private static Battle Fight => LiveGame.Fight!;

    [Theory]
    [InlineData(Trouble.NONE)]
    [InlineData(Trouble.SPEED)]
    [InlineData(Trouble.MENU)]
    [InlineData(Trouble.AWAY)]
    [InlineData(Trouble.WINDOW)]
    public void A_quest_is_won_whatever_the_player_does_meanwhile(Trouble trouble)
    {
        game_.EnterBattle(QUEST);
        Fight.Rules.SetAuto(true);
        var (exp, count) = (UserData.Player.Exp, 0);
        Fight.Rules.Timer.SetSpeed(BattleTimer.SPEED.X2_0, slow: false);
        for (var frame = 0; !Fight.Rules.IsDecided; frame++)
        {
            Assert.True(frame < LONGEST, "The battle never ends");
            host_.Step();
            WaitForFiles();
            Assert.All(Fight.Stage.Figures, static figure => Assert.True(figure.IsFallen || !figure.Visible || !figure.Unit.IsDead || Fight.Rules.Special.DirectingMain, $"{figure.Unit.Name} stands without HP"));
            var is_time = frame % 173 == 0 || (trouble == Trouble.WINDOW && Fight.Rules.Special.DirectingMain && frame % 20 == 0);
            if (is_time && Fight.Rules.Phase is BattleRules.PHASE.MOVE_IN or BattleRules.PHASE.MAIN or BattleRules.PHASE.MOVE_OUT)
            {
                Disturb(trouble, count++);
            }
        }
        host_.Step();
        Host.Resize(320, 180);
        Assert.Equal(BattleRules.PHASE.FINISH, Fight.Rules.Phase);

        Assert.Equal(Home.SubScene.StageSelect, LeaveResult());
        Assert.True(trouble == Trouble.SPEED || SaveLoad.Data.Battle.Speed == BattleTimer.SPEED.X2_0);      // slow motion is not the player's
        Assert.Equal(3, UserData.Quest[QUEST] - QuestData.StageState.Enable);
        Assert.True(UserData.Player.Exp > exp);
        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void A_finished_area_leads_to_the_choice_of_the_next()
    {
        game_.EnterBattle(LAST, level: 40);
        game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));     // which a battle asks for at its end
        Fight.Rules.SetAuto(true);
        Decide(BattleRules.PHASE.FINISH);
        LeaveResult();
        game_.Arrive(Home.SubScene.AreaSelect);
    }

    /// <summary>Developers begin wherever they like, and the server counts what they win.</summary>
    [Fact]
    public void The_battle_check_fights_on_a_locked_stage_and_is_back_afterwards()
    {
        const string CHECK = "BattleCheck";
        game_.Train(level: 40);
        Scenes.Register(CHECK, static () => new Node(CHECK).Add<BattleCheck>());
        Qx.SceneManager.LoadScene(CHECK);
        game_.StepUntilScene(CHECK);
        game_.Settle();
        Assert.True(UserData.Quest.IsLock(LAST));
        var exp = Kept.exp;

        UserData.Battle.QuestId = LAST;
        host_.Tap(-240 * DebugCanvas.SpreadX, -470 * DebugCanvas.SpreadY);
        game_.StepUntil(static () => LiveGame.Fight != null);
        Fight.Rules.SetAuto(true);
        Decide(BattleRules.PHASE.FINISH);
        LeaveResult(CHECK);

        Battle.NextScene = "Home";      // for whoever fights next
        Assert.True(Kept.exp > exp);
    }

    [Fact]
    public void Who_wants_it_sees_a_special_move_once_a_day()
    {
        game_.EnterBattle(QUEST);
        Fight.Rules.SetSpecialSkip(BattleConfig.SKIP_TYPE.ONCE);
        Fight.Rules.SetAuto(true);
        var shown = 0;
        Fight.Rules.Events.SpecialStepped += special => shown = special.Step == BattleActionSpecial.STEP.FADE_IN ? ((BattleUnitCard)special.MainUnit).CardId : shown;
        game_.StepUntil(static () => Fight.Rules.Phase == BattleRules.PHASE.MAIN);
        Fight.Rules.FillGauge(0);
        game_.StepUntil(() => shown > 0);
        Assert.Equal([shown], BattleHandOver.Quest().Allies.Where(static card => card.SpecialViewed).Select(static card => card.CardId));
        game_.Wait(days: 1);
        Assert.DoesNotContain(BattleHandOver.Quest().Allies, static card => card.SpecialViewed);
    }

    [Fact]
    public void Who_gives_up_may_try_again_and_finds_his_settings()
    {
        game_.EnterBattle(QUEST);
        game_.StepUntil(static () => Fight.Rules.Phase == BattleRules.PHASE.MAIN);
        game_.TapUntil("BattleUIButton", "ButtonSpeed", static () => Fight.Rules.Config.Speed == BattleTimer.SPEED.X2_0);
        Fight.Rules.SetAuto(false);
        host_.Step(2);
        Host.SendPause(true);       // who fights by hand can't do it from another window
        host_.Step(2);
        var left = Fight.Rules.Steps;
        host_.Step(60);
        Assert.Equal(left, Fight.Rules.Steps);
        Host.SendPause(false);
        Return();
        Assert.True(Fight.Rules.Steps > left);

        game_.Tap("BattleUIRight", "ButtonMenu");
        var steps = Fight.Rules.Steps;
        host_.Step(60);
        Assert.Equal(steps, Fight.Rules.Steps);

        game_.Tap("BattleMenu", "Button2");
        host_.Step(60);
        game_.Tap("BattleMenuOption", "LimitCheckArea2");
        game_.Tap("BattleMenuOption", "CloseButton");
        host_.Step(60);
        Retire();

        SaveLoad.Load();
        Assert.Equal((BattleTimer.SPEED.X2_0, BattleConfig.SKIP_TYPE.EVERY), (SaveLoad.Data.Battle.Speed, SaveLoad.Data.Battle.SpecialSkip));
        game_.TapUntil("SettingFailedButton2", "RetryButton", static () => Home.StartSubScene == Home.SubScene.StageDetail);
        game_.StepUntilScene("Home");
    }

    [Fact]
    public void A_won_match_moves_the_rank_and_leaves_its_reward_for_the_menu()
    {
        game_.EnterDuel(practice: false, level: 40);
        var rank = UserData.Pvp.SelectEnemy!.Ranking;
        Assert.True(Fight.Rules.Config is { Auto: true, LockAuto: true, Kind: BattleConfig.KIND.PVP });
        Assert.Equal(Id.TIME.EVENING, Fight.Rules.Wave.Time);
        Decide(BattleRules.PHASE.FINISH);
        game_.TapUntil("PvPResultButton2", "NextButton", static () => LoaderScreen.IsBusy);
        game_.StepUntilScene("Home");
        game_.Arrive(Home.SubScene.PvpTop);

        Assert.Equal((1, true), (UserData.Pvp.WinReward!.Length, UserData.Pvp.IsHistoryUpdate));
        Assert.Equal((rank, 99999), (UserData.Pvp.Ranking, UserData.Pvp.LastRanking));
        game_.CloseAll();
        Assert.Null(UserData.Pvp.WinReward);
    }

    [Fact]
    public void A_practice_that_is_given_up_costs_nothing()
    {
        game_.EnterDuel(practice: true, level: 1);
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.BATTLE_RETIRE_TEXT], GiveUp());
        game_.TapUntil("SettingFailedButton2", "PvPButton", static () => Home.StartSubScene == Home.SubScene.PvpTop);
        game_.StepUntilScene("Home");
        Assert.Null(UserData.Pvp.WinReward);
        game_.Await(static done => CallApi.ApiGetPvpDatas(done));
        Assert.Equal((99999, 5), (UserData.Pvp.Ranking, UserData.Pvp.ChallengeCnt));
    }

    [Fact]
    public void A_blow_on_its_way_still_bursts_on_who_has_fallen_meanwhile()
    {
        game_.EnterBattle(QUEST, level: 20);
        Fight.Rules.SetAuto(true);
        BattleAction? blow = null;
        Fight.Rules.Events.ActStarted += act => blow = act is { Type: Id.ACTION.ATTACK, MainUnit.IsEnemy: false } ? act : blow;
        game_.StepUntil(() => blow != null && Target().IsFallen);

        Fight.Rules.Events.StrikeHit!(blow!, 0);

        var (effect, place) = (blow!.ActData.EffectList[0].HitEffect, Target().Center);
        var bursts = Scenes.Active.Roots.First(static node => node.Name == "Effect").Children;
        Assert.Contains(bursts, burst => burst.ActiveSelf && burst.Position == place + new Vector3(effect.X, effect.Y, effect.Z));

        BattleFigure Target() => Fight.Stage.Find(blow!.Targets[0].Searcher!.Targets[0]);
    }

    /// <summary>One floor won, the next one given up: nobody comes back.</summary>
    [Fact]
    public void A_tower_wears_the_party_out()
    {
        const int FLOOR = 1701101;
        game_.EnterTower(FLOOR, practice: false, level: 30);
        var party = Fight.Rules.UnitMgr.Allies;
        Fight.Rules.SetAuto(true);
        Decide(BattleRules.PHASE.FINISH);
        game_.StepUntil(static () => !Network.System.Active);
        var worn = party.Select(static unit => (Uid: ((BattleUnitCard)unit).CardUID, unit.CarriedDamage, unit.NowSp, unit.IsDead)).ToArray();
        Assert.Contains(worn, static card => card.CarriedDamage > 0);
        LeaveResult();
        game_.Arrive(Home.SubScene.TowerTop);

        UserData.Quest.QuestId = FLOOR + 1;
        BattleTower.Begin(static () => Qx.SceneManager.LoadScene("BattleTower"));
        game_.StepUntil(static () => LiveGame.Fight is { Rules.Steps: > 0 });
        var standing = worn.Where(static card => !card.IsDead).ToArray();
        Assert.Equal(standing.Select(static card => (card.Uid, card.CarriedDamage)), Fight.Rules.UnitMgr.Allies.Select(static unit => (((BattleUnitCard)unit).CardUID, unit.CarriedDamage)));
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.BATTLE_RETIRE_TEXT], GiveUp());
        Assert.All(worn, static card => Assert.True(UserData.Tower.Cards![card.Uid].IsDead));
        Assert.True(UserData.Tower.Team![TowerData.PARTY].IsEmpty);
        game_.TapUntil("SettingFailedButton2", "RetryButton", static () => Home.StartSubScene == Home.SubScene.TowerDetail);
        game_.StepUntilScene("Home");
    }

    /// <summary>Explanations, each at its moment; the special move waits for the player in a world that stands still.</summary>
    [Fact]
    public void The_first_battle_explains_itself()
    {
        IsKeptChanged = true;       // its card is lent
        game_.EnterTutorialBattle();
        var (windows, touches, is_asked) = (0, 0, false);
        for (var frame = 0; LiveGame.Fight is { } fight && !fight.Rules.IsDecided; frame++)
        {
            Assert.True(frame < LONGEST, $"Nothing more happens after {windows} windows");
            host_.Step(draw: fight.UI.IsCrossing);      // the screen breaks as it was last seen
            WaitForFiles();
            if (!is_asked && fight.Rules.UnitMgr.Boss is { IsTragedy: true } && !Popup.System.Active)
            {
                is_asked = true;
                host_.Step(10);         // between what happens and its explanation
                fight.OnButtonMenu();
                host_.Step(120);
                game_.Answer(0);
            }
            if (Popup.System.Active)
            {
                Assert.False(fight.UI.IsCrossing, "A banner lies over the guide");
                windows++;
                game_.StepUntil(() =>
                {
                    game_.Tap("Tutorial", "ArrowR");
                    game_.Tap("TutorialButtonSetting", "Button");
                    return !Popup.System.Active;
                });
            }
            else if (fight.Rules.Timer.IsPause && frame % 30 == 0)
            {
                touches++;
                game_.Tap("BattleUICenter", "UnitIcon1");
            }
        }
        Assert.True(windows >= 4, $"{windows} windows");
        Assert.True(touches > 0, "The special move came by itself");
        game_.StepUntilScene("Home");
    }

    private void Decide(BattleRules.PHASE expected)
    {
        for (var frame = 0; !Fight.Rules.IsDecided; frame++)
        {
            Assert.True(frame < LONGEST, "The battle never ends");
            host_.Step();
            WaitForFiles();
        }
        Assert.Equal(expected, Fight.Rules.Phase);
    }

    /// <summary>When all are healed at once, "300" and "0" beside each other would read as 3000.</summary>
    [Fact]
    public void Neighbours_numbers_never_read_as_one()
    {
        const float DIGIT = 42, NEAR = 110;     // as it is drawn; between the two who are healed
        game_.EnterBattle(QUEST);
        game_.StepUntil(static () => Fight.Rules.Phase == BattleRules.PHASE.MAIN);
        var (first, next) = (Fight.Stage.Find(Fight.Rules.UnitMgr.Allies[0]), Fight.Stage.Find(Fight.Rules.UnitMgr.Allies[2]));
        next.ActOffset = new Vector3((X(first.Foot) - NEAR - X(next.Foot)) / (X(next.Foot + Vector3.UnitX) - X(next.Foot)), 0, 0);
        host_.Step();

        Fight.Rules.Events.Healed!(first.Unit, 300, false);
        Fight.Rules.Events.Healed(next.Unit, 0, false);
        host_.Step();

        var numbers = WayOut.Parts<BattleUINumber>(Fight.UI).SelectMany(WayOut.Parts<Array>).SelectMany(static numbers => numbers.Cast<object>());
        var shown = numbers.SelectMany(WayOut.Parts<Qx.AePlayer>).Where(static player => player.Active).ToList();
        Assert.Equal(2, shown.Count);
        Assert.True(MathF.Abs(shown[0].Y - shown[1].Y) > DIGIT || MathF.Abs(shown[0].X - shown[1].X) > 3 * DIGIT, $"{shown[0].X},{shown[0].Y} and {shown[1].X},{shown[1].Y}");

        static float X(Vector3 place) => Fight.Stage.Camera.ToScreen(place).X;
    }

    /// <summary>By the open menu.</summary>
    private string Retire()
    {
        game_.Tap("BattleMenu", "Button3");
        host_.Step(60);
        foreach (var foe in Fight.Rules.UnitMgr.Enemies.Where(static unit => !unit.IsDead))
        {
            Fight.Rules.Events.EffectPlayed!(foe, BattleUnitEffectManager.EFFECT.POISON);
        }
        var question = game_.Answer(1);
        game_.StepUntil(static () => LoaderScreen.IsBusy);
        Assert.Equal(1, Clock.TimeScale);       // whatever the battle's speed was
        Assert.DoesNotContain(Fight.Stage.Figures, static figure => figure.Visible && figure.Unit.IsEnemy);
        Assert.DoesNotContain(WayOut.Parts<List<BattleEffect>>(Fight.Stage.PrefabMgr).Single(), static effect => effect is { IsActive: true, Target.Visible: false });
        game_.StepUntilScene("ResultLose");
        game_.Settle();
        return question;
    }

    private string GiveUp()
    {
        game_.StepUntil(static () => Fight.Rules.Phase == BattleRules.PHASE.MAIN);
        game_.Tap("BattleUIRight", "ButtonMenu");
        host_.Step(60);
        return Retire();
    }

    private void Disturb(Trouble trouble, int count)
    {
        switch (trouble)
        {
            case Trouble.SPEED:
                game_.Tap("BattleUIButton", count % 3 == 0 ? "ButtonAuto" : "ButtonSpeed");
                break;
            case Trouble.MENU:
                game_.Tap("BattleUIRight", "ButtonMenu");
                Return();
                break;
            case Trouble.AWAY:
                Host.SendPause(true);
                host_.Step(5);
                Host.SendPause(false);
                Return();
                break;
            case Trouble.WINDOW:
                var (width, height) = (count % 4) switch { 0 => (180, 320), 1 => (0, 0), 2 => (640, 270), _ => (320, 180) };
                Host.Resize(width, height);
                host_.Step(3, draw: true);
                break;
        }
    }

    /// <summary>Out of the menu, if it opened.</summary>
    private void Return()
    {
        host_.Step(40);
        game_.Tap("BattleMenu", "Button1");
        host_.Step(40);
    }

    /// <returns>The screen with which the hub will begin.</returns>
    private Home.SubScene LeaveResult(string to = "Home")
    {
        game_.StepUntil(static () => !Network.System.Active && !Loader.System.Loading);
        var screen = Home.StartSubScene;
        for (var tries = 0; LiveGame.Fight != null && !LoaderScreen.IsBusy; tries++)
        {
            Assert.True(tries < 500, "There is no way out of the result");
            host_.Step(20);
            WaitForFiles();
            screen = Home.StartSubScene == Home.SubScene.None ? screen : Home.StartSubScene;        // the hub takes it
            if (Popup.System.Top is Popup.OneWindow)
            {
                game_.Answer(0);
            }
            else if (Popup.System.Active)
            {
                host_.Tap(0, 0);
            }
            else if (LiveGame.Fight != null)        // otherwise the next scene has a button there, too
            {
                game_.Tap("ResultWin1Button2", "NextButton");
                game_.Tap("ResultWin2Button", "NextButton");
            }
        }
        game_.StepUntilScene(to);
        return screen;
    }

    private static void WaitForFiles()
    {
        if (Loader.System.Loading || Network.System.Active)
        {
            Thread.Sleep(1);
        }
    }
}
