using Engine;

/// <summary>
/// One battle on the screen: it loads what is seen, steps the rules, tells the server how it ended and leads on. The rules decide, the
/// <see cref="BattleStage"/> and the <see cref="BattleUI"/> show. Other kinds of battle differ in who fights and in what their end means.
/// </summary>
public class Battle : Qx.BaseScene
{
    protected const float FADE_SECONDS = LoaderScreen.FADE_SECONDS;
    private const int TRACKS = 8;       // of sound effects
    private const int VOICE_DRAWS = 10;

    private readonly List<Sound.Player> paused_ = new(TRACKS);
    private Qx.BinaryReader times_ = null!;
    private bool is_shown_;         // the stage
    private bool is_fight_;         // its clock is ours, and the HUD lies over it
    private bool is_won_;

    protected enum STATE
    {
        NONE,
        LOAD,                   // how long everything takes
        LOADING,
        FADE_IN,
        WAVE_LOAD,
        WAVE_TIME_ELAPSED,      // place and time of day are shown
        WAVE_IN,
        MAIN,
        WAVE_OUT,
        ADV,                    // an explanation; the fight stands still
        MENU,
        WAIT,                   // for the server
        WIN,
        LOSE,
        FADE_OUT,
    }

    /// <summary>Where the battle leads when it is over. Whoever wants to have it back sets its name first.</summary>
    public static string NextScene { get; set; } = "Home";

    public BattleRules Rules { get; private set; } = null!;

    public BattleStage Stage { get; private set; } = null!;

    public BattleUI UI { get; private set; } = null!;

    protected STATE State { get; set; }

    /// <summary>Shown after a victory; null where there is none.</summary>
    protected ResultWin? Result { get; private set; }

    /// <summary>Each wave begins with its place and time of day.</summary>
    protected virtual bool HasPlace => true;

    /// <summary>A lost field is seen alone.</summary>
    protected virtual bool HasHud => State is not (STATE.NONE or STATE.WAIT or STATE.LOSE or STATE.FADE_OUT);

    protected static BattleOptionData Options => SaveLoad.Data.Battle;

    /// <summary>The chosen quest's end can open a story.</summary>
    private int NewStory => is_won_ && Scenes.Exists("Novel") ? MasterData.NovelStories.GetStoryIdByQuest(UserData.Quest.QuestId, Id.STORY_CONDITION.QUEST_END) : 0;

    /// <summary>A quest, with the party and the helper that the user data have chosen.</summary>
    /// <param name="on_begun">Loads the scene "Battle".</param>
    public static void BeginQuest(Action on_begun)
    {
        var battle = UserData.Battle;
        WebUtility.Connect(new Network.ApiBattleStart(UserData.Team[battle.SelectTeam].UID, battle.QuestId, battle.SupportId), result =>
        {
            (battle.DropIds, battle.LogId) = (result.drop_ids ?? [], result.log_id);
            UserData.Item.SetData(result.reduce_item);
            on_begun();
        });
    }

    public override void UpdateMain()
    {
        UpdateState();
        if (is_fight_)
        {
            if (State != STATE.WAVE_IN || Rules.Phase == BattleRules.PHASE.MOVE_IN)
            {
                Rules.Advance(Clock.DeltaTime);     // behind the curtain they run in, but nobody strikes
            }
            Stage.Update();
            UI.Update();
            if (Stage.Finish.IsActive || HasHud)
            {
                UI.Disp();
            }
            Clock.TimeScale = State is STATE.LOSE or STATE.FADE_OUT or STATE.NONE ? 1 : Rules.Timer.EngineTimeScale;        // a lost field is left at the usual pace
        }
        else if (is_shown_)
        {
            Stage.UpdateWinners();
        }
        if (is_shown_)
        {
            Result?.Update();
        }
    }

    /// <summary>The player opened the menu, or returns to the game in the middle of a fight.</summary>
    public virtual void OnButtonMenu()
    {
        Pause(true);
        State = STATE.MENU;
        UI.Menu.Open(OnMenuClosed);
    }

    /// <summary>Any ally says it. Who has no such line leaves it to another.</summary>
    public void PlayVoiceRandom(Func<MasterCharaVoice.Items, Id.Voice> line)
    {
        var allies = Rules.UnitMgr.Allies;
        for (var draw = 0; draw < VOICE_DRAWS; draw++)
        {
            if (MasterData.CharaVoice[((BattleUnitCard)allies[Random.Shared.Next(allies.Count)]).CardId] is { } lines && line(lines) >= 0)
            {
                Sound.Voice.Play(line(lines));
                return;
            }
        }
    }

    protected override void Start()
    {
        Sound.Bgm.Stop(FADE_SECONDS);
        times_ = Loader.Bytes.LoadAsync(Id.Bytes.Battle_Times);
        Host.Paused += OnPaused;
        State = STATE.LOAD;
    }

    protected override void Destroyed()
    {
        Host.Paused -= OnPaused;
        Clock.TimeScale = 1;
        UI?.Delete();
        Stage?.Delete();
        Result?.Delete();
    }

    protected virtual BattleHandOver CreateHandOver() => BattleHandOver.Quest();

    protected virtual void LoadConfig(BattleHandOver hand_over) => (hand_over.Auto, hand_over.SpecialSkip) = (Options.Auto, Options.SpecialSkip);

    /// <summary>All exists and begins to load.</summary>
    protected virtual void Created() => Rules.Timer.SetSpeed(Options.Speed, slow: false);

    protected virtual ResultWin? CreateResult() => new BattleResultWin(this);

    /// <summary>For battles that are won like quests. The user data must still say what was before.</summary>
    protected void ShowResult(Network.ApiBattleFinish.ResultData? result)
    {
        Settle(STATE.WIN);
        Rules.UnitMgr.InitResult();
        SetReport();
        ((BattleResultWin)Result!).Start(Rules.UnitMgr.GetStarCount(), result, Rules.UnitMgr.Allies, EndFight);
    }

    protected virtual void UpdateFight()
    {
        switch (Rules.Phase)
        {
            case BattleRules.PHASE.LOSE:
                Lose();
                break;
            case BattleRules.PHASE.FINISH:
                Win();
                Stage.Finish.Start(Stage.LastFallen, Rules.Config.Speed);
                break;
            case BattleRules.PHASE.WAVE_END:
                UI.SetActiveButton(false);
                UI.WaveFade.Out();
                Sound.Se.Stop(FADE_SECONDS);
                State = STATE.WAVE_OUT;
                break;
            default:
                if (UI.TapButtonMenu || Engine.Input.Back)      // nothing goes on behind the question whether to quit
                {
                    OnButtonMenu();
                }
                break;
        }
    }

    protected virtual void Win()
    {
        is_won_ = true;
        Decide();
        SaveConfig();
        WebUtility.Connect(new Network.ApiBattleFinish(UserData.Battle.LogId, Network.ApiBattleFinish.BattleResult.WIN, Rules.UnitMgr.GetStarCount(), CreateDetail()), OnWon);
    }

    protected virtual void Lose()
    {
        Decide();
        if (NextScene == "BattleCheck")
        {
            Settle(STATE.LOSE);
            return;
        }
        SaveConfig();
        PlayVoiceRandom(static lines => lines.battle_lose);
        WebUtility.Connect(new Network.ApiBattleFinish(UserData.Battle.LogId, Network.ApiBattleFinish.BattleResult.LOSE, 0, CreateDetail()), OnLost);
    }

    /// <summary>Nothing that the player does now reaches the battle.</summary>
    protected void Decide()
    {
        UI.SetActiveButton(false);
        State = STATE.WAIT;
    }

    /// <summary>All is told: nothing of the fight is heard any more.</summary>
    protected void Settle(STATE state)
    {
        Stage.Bgm.End();
        if (state == STATE.LOSE)
        {
            Stage.HideEnemies();
        }
        State = state;
    }

    protected void SetReport()
    {
        UserData.DamageReport.SetAllies(Rules.UnitMgr.Allies);
        UserData.DamageReport.SetEnemies(Rules.UnitMgr.Enemies);
    }

    /// <summary>The result lies over the stage: what belonged to the fight goes.</summary>
    protected void EndFight()
    {
        is_fight_ = false;
        Clock.TimeScale = 1;
        Stage.Finish.Clear();
        Stage.PrefabMgr.SetActive(false);
        PlayVoiceRandom(static lines => lines.battle_win);
    }

    protected void Pause(bool pause)
    {
        Rules.Timer.Pause(pause);
        UI.SetActiveButton(!pause);
        if (!pause)
        {
            paused_.ForEach(static track => track.Pause = false);
            paused_.Clear();
            return;
        }
        for (var i = 0; i < TRACKS; i++)
        {
            if (Sound.Se.GetPlayer(i) is { Playing: true, Pause: false } track)
            {
                track.Pause = true;
                paused_.Add(track);
            }
        }
    }

    protected void FadeOut(float seconds)
    {
        UserData.Club.IsUpdate = true;
        Sound.Se.Stop(FADE_SECONDS);
        if (NextScene != "Novel" && NewStory is > 0 and var story)
        {
            State = STATE.NONE;
            OfferStory(story);
            return;
        }
        Sound.Bgm.Stop(FADE_SECONDS);
        LoaderScreen.Out(LoaderScreen.Mode.Screen, seconds);
        State = STATE.FADE_OUT;
    }

    /// <summary>What the player chose in a quest holds for the next battle.</summary>
    private void SaveConfig()
    {
        var config = Rules.Config;
        Options.Speed = config.LockSpeed ? Options.Speed : config.Speed;
        Options.Auto = config.LockAuto ? Options.Auto : config.Auto;        // the settings window writes the rest itself
        SaveLoad.Save();
    }

    private void UpdateState()
    {
        switch (State)
        {
            case STATE.LOAD when times_.Error != null:      // the program came without battles, as a new player's does before the first download
                FadeOut(0);
                break;
            case STATE.LOAD when times_.Ready:
                Create();
                State = STATE.LOADING;
                break;
            case STATE.LOADING when !Loader.System.Loading && Stage.Ready:
                Stage.Init();
                UI.Init();
                UI.WaveFade.TimeElapsed(pause: true);
                is_fight_ = is_shown_ = true;
                LoaderScreen.In(LoaderScreen.Mode.Screen);
                State = STATE.FADE_IN;
                break;
            case STATE.FADE_IN when !LoaderScreen.IsBusy:
                LoadWave();
                break;
            case STATE.WAVE_LOAD when !HasPlace && !Loader.System.Loading && Stage.Ready:
                StartWave();
                State = STATE.WAVE_IN;
                break;
            case STATE.WAVE_LOAD when !Loader.System.Loading && Stage.Ready:
                ShowPlace();
                State = STATE.WAVE_TIME_ELAPSED;
                break;
            case STATE.WAVE_TIME_ELAPSED when !UI.WaveFade.IsFading:
                StartWave();
                State = STATE.WAVE_IN;
                break;
            case STATE.WAVE_IN when !UI.WaveFade.IsFading:
                UI.SetActiveButton(true);
                State = STATE.MAIN;
                break;
            case STATE.MAIN:
                UpdateFight();
                break;
            case STATE.WAVE_OUT when !UI.WaveFade.IsFading:
                Rules.NextWave();
                LoadWave();
                break;
            case STATE.WIN when Result is not { IsEnd: false }:
                State = STATE.NONE;
                UserData.Quest.IsUpdate = true;
                CallApi.ApiGetOpenedQuest(false, () => FadeOut(FADE_SECONDS));
                break;
            case STATE.LOSE:
                FadeOut(FADE_SECONDS);
                break;
            case STATE.FADE_OUT when !LoaderScreen.IsBusy:
                State = STATE.NONE;
                Qx.SceneManager.LoadScene(NextScene);
                NextScene = "Home";     // whoever wants another one says so before each battle
                break;
        }
    }

    private void Create()
    {
        var hand_over = CreateHandOver();
        LoadConfig(hand_over);
        Rules = new BattleRules(hand_over, Json.FromText<BattleTimes>(System.Text.Encoding.UTF8.GetString(times_.Data)), MasterData.Tables);
        Stage = new BattleStage(Rules);
        Stage.Load();
        UI = new BattleUI(this);
        Rules.Events.PhaseChanged += OnPhaseChanged;
        Rules.Events.Spoken += OnSpoken;
        Rules.Events.SpecialStepped += OnSpecialStepped;
        Created();
        Result = CreateResult();
    }

    private void LoadWave()
    {
        UI.LoadWave();
        State = STATE.WAVE_LOAD;
    }

    private void ShowPlace()
    {
        UI.WaveFade.TimeElapsed(pause: false);
        PlayVoiceRandom(Rules.Wave.Wave switch { 2 => static lines => lines.wmove_evening, 3 => static lines => lines.wmove_night, _ => static lines => lines.wmove_day });
    }

    private void StartWave()
    {
        Rules.StartWave();
        Stage.StartWave();
        UI.StartWave();
        UI.WaveFade.In();
        if (Rules.Wave.Wave == 1)
        {
            Sound.Se.Play(Id.Se.SE_013_BattleStart);
            Sound.Se.Play(Id.Se.SE_026_Move, loop: true);
            PlayVoiceRandom(static lines => lines.start);
        }
    }

    private void OnPhaseChanged(BattleRules.PHASE phase)
    {
        if (phase == BattleRules.PHASE.MAIN)
        {
            Sound.Se.Stop(FADE_SECONDS);
        }
        else if (phase == BattleRules.PHASE.MOVE_OUT)
        {
            Sound.Se.Play(Id.Se.SE_026_Move, loop: true);
        }
    }

    private void OnSpoken(BattleUnit? unit, BattleVoice voice)
    {
        if (unit == null)
        {
            PlayVoiceRandom(static lines => lines.esp_cut_end);
        }
    }

    /// <summary>Whoever wants to see each special move once a day has seen this one now.</summary>
    private void OnSpecialStepped(BattleActionSpecial special)
    {
        if (special is { Step: BattleActionSpecial.STEP.FADE_IN, MainUnit: BattleUnitCard card } && Rules.Config.SpecialSkip == BattleConfig.SKIP_TYPE.ONCE)
        {
            SpecialCountDataList.AddSpecialViewCount(card.CardId, 1);
        }
    }

    /// <summary>From "never" to "once a day": what was left out in this battle has not been seen.</summary>
    private void SetSpecialSkip()
    {
        Rules.SetSpecialSkip(Options.SpecialSkip);
        foreach (var unit in Rules.UnitMgr.Everybody)
        {
            if (unit is BattleUnitCard { IsSpecialViewed: true } card && SpecialCountDataList.GetSpecialViewCount(card.CardId) == 0)
            {
                Rules.ForgetSpecial(card.CardId);
            }
        }
    }

    private void OnPaused(bool paused)
    {
        if (State == STATE.MAIN && (!paused || !Rules.Config.Auto))       // who fights by hand can't do it from another window
        {
            OnButtonMenu();
        }
    }

    private void OnMenuClosed()
    {
        switch (UI.Menu.Result)
        {
            case BattleUIChildMenu.RESULT.BACK:
                Continue();
                break;
            case BattleUIChildMenu.RESULT.OPTION:
                UI.Option.Open(() =>
                {
                    SetSpecialSkip();
                    UI.Menu.Open(OnMenuClosed);
                });
                break;
            case BattleUIChildMenu.RESULT.RETIRE:
                Popup.YesNoWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.BATTLE_RETIRE_TITLE], MasterData.TextSystem[Id.SYSTEM_TEXT.BATTLE_RETIRE_TEXT], () => UI.Menu.Open(OnMenuClosed), () =>
                {
                    Continue();
                    Rules.Retire();
                });
                break;
        }
    }

    private void Continue()
    {
        Pause(false);
        State = STATE.MAIN;
    }

    private Network.ApiBattleFinish.BattleDetailSendData CreateDetail() => new()
    {
        use_support = UserData.Battle.SupportId >= 1 || UserData.Battle.NpcId > 0,
        ls_datas = Rules.UnitMgr.GetSendLSData(),
        enemy_data = Rules.UnitMgr.GetSendEnemyData(),
        tragedy_avoid = Rules.UnitMgr.GetSendTragedyAvoidCount(),
    };

    private void OnWon(Network.ApiBattleFinish.ResultData result)
    {
        NextScene = NextScene == "BattleCheck" ? NextScene : "Home";
        ShowResult(result);
        Take(result, wins: 1);
    }

    private void OnLost(Network.ApiBattleFinish.ResultData result)
    {
        Take(result, wins: 0);
        SetReport();
        NextScene = "ResultLose";
        Settle(STATE.LOSE);
    }

    protected static void Take(Network.ApiBattleFinish.ResultData result, int wins)
    {
        Victory.Take(UserData.Quest.QuestId, wins, result.player, result.rewards, result.story_ids, result.limit);
        UserData.Chara.SetData(result.charas);
        UserData.Kinomaru.SetData(result.kinomaru_mission);
    }

    /// <summary>Asked while the place of the victory is still seen.</summary>
    private void OfferStory(int story) => StoryOffer.AskOnce(story, () => FadeOut(FADE_SECONDS), () =>
    {
        NextScene = StoryOffer.Prepare(story, NextScene);
        FadeOut(FADE_SECONDS);
    });
}
