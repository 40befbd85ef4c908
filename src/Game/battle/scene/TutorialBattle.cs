using Engine;

/// <summary>
/// A new player's first battle: one strong card, a great foe, and a guide who says what happens when it happens, over the darkened fight. The server
/// hears nothing of it, and however it ends, it was a victory.
/// </summary>
public sealed class TutorialBattle : Battle
{
    private const float HALF_HP = 0.6f;
    private const float HALF_TIME = 0.5f;
    private const float LOW_GAUGE = 0.3f;
    private const float PAUSE_SECONDS = 1;      // between what happens and its explanation

    private static readonly Qx.ColorEx SHADE = new(0, 0, 0, 191);

    private Qx.AePlayer ae_wipe_ = null!;
    private TUTORIAL_STATE tutorial_state_ = TUTORIAL_STATE.BATTLE_START;
    private float wait_;        // real seconds until the next explanation
    private Action? after_wait_;
    private bool is_dark_;
    private int taps_;

    private enum TUTORIAL_STATE
    {
        WAIT,               // an explanation is open or to come
        BATTLE_START,
        BOSS_HP_HALF,
        TRAGEDY_START,
        TRAGEDY_HELP,
        SPECIAL,            // the world stands still until the player lets the special move loose
        TRAGEDY_SUCCESS,
        END,
    }

    /// <summary>Nothing shines through the dark while the guide speaks.</summary>
    protected override bool HasHud => base.HasHud && !(is_dark_ && State == STATE.ADV);

    private BattleUnit Hero => Rules.UnitMgr.Allies[0];

    public override void UpdateMain()
    {
        base.UpdateMain();
        if (is_dark_)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
            Qx.Fig.Square.Disp(0, 0, Qx.Graphic.ScreenW, Qx.Graphic.ScreenH, SHADE);
            if (tutorial_state_ == TUTORIAL_STATE.SPECIAL)
            {
                UI.Center.Redisp();     // whom to tap
            }
        }
        if (wait_ > 0 && State != STATE.MENU && (wait_ -= Clock.UnscaledDeltaTime) <= 0)
        {
            after_wait_!();
        }
        if (ae_wipe_ is { Ready: true })
        {
            using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
            ae_wipe_.Disp();
        }
        if (State == STATE.WAIT && ae_wipe_.EndFrame)
        {
            FadeOut(FADE_SECONDS);
        }
    }

    public override void OnButtonMenu()
    {
        var (state, was_paused) = (State, Rules.Timer.IsPause);
        State = STATE.MENU;
        Pause(true);
        Popup.YesNoWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_CONFIRM_CAPTION], SaveLoad.IsJapanese ? "スキップしますか？" : "Skip the battle?", () =>
        {
            Pause(false);
            Rules.Timer.Pause(was_paused);
            State = state;
        }, () =>
        {
            Pause(false);
            FadeOut(FADE_SECONDS);
        });
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        ae_wipe_?.Delete();
    }

    protected override BattleHandOver CreateHandOver()
    {
        var hand_over = base.CreateHandOver();
        hand_over.Seed = MasterData.Constants[Id.CONSTANTS.BATTLE_TUTORIAL_SEED];
        return hand_over;
    }

    protected override void LoadConfig(BattleHandOver hand_over)
    {
    }

    protected override void Created()
    {
        Rules.Config.LockAuto = Rules.Config.LockSpeed = true;
        ae_wipe_ = Loader.AePlayer.LoadAsync(Id.Ae.BattleFinishWipe, Loader.Atlas.LoadAsync(Id.Atlas.Battle));
        ae_wipe_.UnscaleTime = true;
    }

    protected override ResultWin? CreateResult() => null;

    protected override void UpdateFight()
    {
        if (Rules.UnitMgr.Boss is { ProcMgr.Action.Tragedy: { } tragedy } boss && !Rules.IsDecided)
        {
            UpdateLesson(boss, tragedy);
        }
        if (State == STATE.MAIN)
        {
            base.UpdateFight();
        }
    }

    protected override void Win()
    {
        Decide();
        Stage.Bgm.End();
        ae_wipe_.Play(AeId.BattleFinishWipe.In, -1);
        ae_wipe_.Loop = false;
    }

    protected override void Lose() => Win();

    private void UpdateLesson(BattleUnitBoss boss, BattleActionTragedy tragedy)
    {
        switch (tutorial_state_)
        {
            case TUTORIAL_STATE.BATTLE_START when !Rules.UnitMgr.IsFirstMove && !Rules.Waits && !UI.IsCrossing && UI.Boss.IsThere:
                Explain(Id.TUTORIAL_ID.TUTORIAL_BATTE_START, TUTORIAL_STATE.BOSS_HP_HALF);
                break;
            case TUTORIAL_STATE.BOSS_HP_HALF when (float)boss.NowHp / boss.DefaultMaxHp < HALF_HP:
                Explain(Id.TUTORIAL_ID.TUTORIAL_BOSS_HP_HALF, TUTORIAL_STATE.TRAGEDY_START);
                break;
            case TUTORIAL_STATE.TRAGEDY_START when boss.IsTragedy:
                tutorial_state_ = TUTORIAL_STATE.WAIT;
                Later(() => Explain(Id.TUTORIAL_ID.TUTORIAL_SANGEKI_CUTIN, TUTORIAL_STATE.TRAGEDY_HELP));
                break;
            case TUTORIAL_STATE.TRAGEDY_HELP when Rules.Special.DirectingMain:
                tutorial_state_ = TUTORIAL_STATE.TRAGEDY_SUCCESS;      // the player has found out alone
                break;
            case TUTORIAL_STATE.TRAGEDY_HELP when Rules.Timer.TragedyTimeRemining(tragedy.TragedyTimeLength) / tragedy.TragedyTimeLength < HALF_TIME || tragedy.TragedyRate < LOW_GAUGE:
                Explain(Id.TUTORIAL_ID.TUTORIAL_LS, TUTORIAL_STATE.SPECIAL);
                break;
            case TUTORIAL_STATE.SPECIAL when !Hero.ProcMgr.Action.Special.Enable || Rules.Inputs.Count > taps_:
                tutorial_state_ = TUTORIAL_STATE.TRAGEDY_SUCCESS;
                is_dark_ = false;
                Rules.Timer.Pause(false);
                break;
            case TUTORIAL_STATE.TRAGEDY_SUCCESS when tragedy.TragedyState == BattleActionTragedy.TRAGEDY_STATE.WAIT && !UI.IsCrossing:
                tutorial_state_ = TUTORIAL_STATE.WAIT;
                Later(() => Explain(Id.TUTORIAL_ID.TUTORIAL_SANGEKI_KAIHI, TUTORIAL_STATE.END));
                break;
        }
    }

    private void Later(Action act) => (wait_, after_wait_) = (PAUSE_SECONDS, act);

    private void Explain(Id.TUTORIAL_ID id, TUTORIAL_STATE next)
    {
        if (State != STATE.MAIN)
        {
            tutorial_state_ = next;     // it was decided meanwhile
            return;
        }
        (tutorial_state_, State, is_dark_) = (TUTORIAL_STATE.WAIT, STATE.ADV, next != TUTORIAL_STATE.END);
        Rules.Timer.Pause(true);
        UI.SetActiveButton(false);
        _ = new TutorialDialogFlow(id, () =>
        {
            UI.SetActiveButton(true);
            (tutorial_state_, State, is_dark_) = (next, STATE.MAIN, next == TUTORIAL_STATE.SPECIAL);
            if (is_dark_)
            {
                Rules.FillGauge(0);
                taps_ = Rules.Inputs.Count;
            }
            else
            {
                Rules.Timer.Pause(false);
            }
        });
    }
}
