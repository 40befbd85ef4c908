using System.Diagnostics;
using Engine;
using QxUtil;
using static Home.SubScene;

namespace Tests;

/// <summary>
/// Taps like somebody who sees the game for the first time: answers what is asked, reads on, and then touches what looks newest. It knows where
/// things are, never what comes next.
/// </summary>
/// <param name="game">Freshly launched.</param>
/// <param name="look">Called wherever the player comes, with a name for the place, once all has come in.</param>
public sealed class NewPlayer(LiveGame game, Action<string>? look = null)
{
    private const int PATIENCE = 60 * 60 * 4;       // frames: the longest battle
    private const int PATIENCE_SECONDS = 20;
    private const int GLANCE = 10;      // frames between two taps

    private readonly HashSet<string> seen_ = [];
    private readonly Stopwatch watch_ = Stopwatch.StartNew();       // as here_, in real time: workers and sockets need theirs
    private string place_ = "";
    private int won_;       // quests
    private int here_;      // frames without anything new
    private bool is_named_;

    /// <summary>Plays until something is so; throws when there is no way on.</summary>
    public void Play(Func<bool> until)
    {
        while (!until())
        {
            Look();
            Act();
            game.Host.Step(GLANCE);
            here_ += GLANCE;
            if (CountWon() is var won && won != won_)
            {
                won_ = won;
                Rest();
            }
            if (here_ > PATIENCE && watch_.Elapsed.TotalSeconds > PATIENCE_SECONDS)
            {
                throw new InvalidOperationException($"A new player gets no further at {place_}; window: {LiveGame.Message}");
            }
        }
    }

    private void Rest()
    {
        here_ = 0;
        watch_.Restart();
    }

    /// <summary>Nobody taps while the game is busy, or looks at what is still coming in.</summary>
    private void Look()
    {
        game.StepUntil(static () => !IsBusy);
        string[] parts = [LiveGame.Scene, Home.GetCurrentSubScene() is var screen and not None ? screen.ToString() : "", Popup.System.Top?.GetType().Name ?? ""];
        var name = string.Join('-', parts.Where(static part => part.Length > 0));
        place_ = name + LiveGame.Message;
        if (seen_.Add(place_))
        {
            Rest();
            if (look != null)
            {
                game.Settle();
                look(name);
            }
        }
    }

    private static bool IsBusy => LiveGame.Scene == "FullInstall" || !(UserEntry.Ready || UserEntry.PkgReady) || Loader.System.Loading || LoaderScreen.IsBusy || (Network.System.Active && !Popup.System.Active) || Network.Icon.Active || Qx.Fade.Check();

    private void Act()
    {
        if (Popup.System.Active)
        {
            Answer();
            return;
        }
        switch (LiveGame.Scene)
        {
            case "Title" when MasterData.Ready:
                game.Tap("SysWindow_Terms", "CheckBox");
                game.Tap("SysWindow_Terms", "Button3");
                break;
            case "Terms" or "Title" or "Novel" or "TutorialAdv" or "Gacha":
                game.Host.Tap(0, -200);
                break;
            case "UserCreate":
                game.Tap(is_named_ ? "SignUp" : "UserSetting", is_named_ ? "YesButton" : "SignUpButton");     // where the name is asked for afterwards
                break;
            case "Battle" or "TutorialBattle" or "BattlePvp" or "BattleTower":
                Fight();
                break;
            case "ResultLose":
                game.Tap("SettingFailedButton2", "RetryButton");
                game.Tap("SettingFailedButton2", "PvPButton");
                break;
            case "Home":
                GoOn();
                break;
        }
    }

    private void Answer()
    {
        switch (Popup.System.Top)
        {
            case InputTextWindow:
                if (!is_named_)
                {
                    Input.SendText("つづり");
                    game.Host.Step();
                }
                game.Tap("SysWindow_02", "Button2");
                is_named_ = true;
                break;
            default:
                game.WayOut.Touch(agree: true);
                break;
        }
    }

    /// <summary>Touches whoever glows; after the battle, what leads on.</summary>
    private void Fight()
    {
        if (LiveGame.Fight is not { Rules.IsDecided: false } fight)
        {
            game.Tap("ResultWin1Button2", "NextButton");
            game.Tap("ResultWin2Button", "NextButton");
            game.Tap("PvPResultButton2", "NextButton");
            return;
        }
        if (fight.Rules is { Config: { LockSpeed: false, Speed: BattleTimer.SPEED.X1_0 }, Phase: BattleRules.PHASE.MAIN })
        {
            game.Tap("BattleUIButton", "ButtonSpeed");
        }
        for (var i = 0; i < Math.Min(TeamData.MAX_SLOT, fight.Rules.UnitMgr.Allies.Count); i++)
        {
            if (fight.Rules.UnitMgr.Allies[i].ProcMgr.Action.Special.Enable)
            {
                game.Tap("BattleUICenter", $"UnitIcon{i + 1}");
            }
        }
    }

    private static int CountWon() => LiveGame.Scene is "Battle" or "Home" ? MasterData.Quest.Keys.Count(UserData.Quest.IsClear) : 0;

    /// <summary>Somebody of the party who could have a new level now, as the badges say.</summary>
    private static CardData? FindEager() => UserData.Team.Current.Slot.Select(static slot => slot.Main).FirstOrDefault(static card => card is { IsLvUpEnable: true });

    private void GoOn()
    {
        switch (Home.GetCurrentSubScene())
        {
            case Card:
                TapFirst("CardList", static cell => FindEager() == ((CardListElement)cell).Card);
                break;
            case CardDetail:
                game.Tap("CardInfo", "ReinforceButton");
                break;
            case CardStrength when UICardDetail.SelectCard is { IsLvUpEnable: true } card:
                Feed(card);
                break;
            case CardStrength when FindEager() is { } eager:
                TapFirst("CardStrengthIconList", cell => ((CardIconElement)cell).Card == eager);
                break;
            case Quest or AreaSelect or StageSelect when FindEager() != null:
                game.Tap("HomeFooter", "CharaButton");
                break;
            case Quest:
                game.Tap("QuestTop", "MainButton");
                break;
            case AreaSelect:
                TapFirst("MainAreaList", static area => area.AeElement != null && !area.Ae[AeId.QuestChapterListClear.Lock].Visible);
                break;
            case StageSelect:
                TapFirst("MainStageList", static stage => stage.AeElement != null && ((StageElement)stage).Next);
                break;
            case StageDetail:
                game.Tap("QuestDitailBottom", "BattleButton");
                break;
            case SupportSelect:
                game.Tap("SupportSelect", "DecisionButton");
                break;
            case LoginBonus:
                game.Host.Tap(0, -300);
                break;
            case Home.SubScene.Gacha:
                game.Tap("GachaTop", "Button1");
                break;
            case GachaResult:
                game.Tap("GachaResult", "HomeButton");
                break;
            default:
                game.Tap("HomeFooter", "QuestButton");
                break;
        }
    }

    /// <summary>What was learnt in battles first, then ink.</summary>
    private void Feed(CardData card)
    {
        if (!ScrollList.Get<AeScrollView>("ExpItemList", "CanvasFit").Node.ActiveSelf)      // a guide that closed has let a tap through to another page
        {
            var ((x, y), (dx, dy)) = (TestHost.Find("ReinforceCard", "ButtonScrollArea"), TestHost.Find("ReinforceRightButton", "LvButton"));
            game.Host.Tap(x + dx, y + dy);
        }
        else if (UserData.Chara[card.CharaId].Exp >= 10)
        {
            game.TapPanel("ReinforceCardLv", "InfoArea", "DitailLvUp", "PoolButton");
        }
        else
        {
            game.TapEntry("ExpItemList", 0);
        }
    }

    /// <summary>Scrolls there first where it must.</summary>
    private void TapFirst(string list, Predicate<ElementBase> is_right)
    {
        var scroll = ScrollList.Get<AeScrollView>(list, "CanvasFit");
        var (box, cells) = (scroll.Scroll, scroll.ElmList.ToList());
        if (cells.FindIndex(is_right) is not (>= 0 and var index))
        {
            return;
        }
        if (cells[index].AeElement is { } cell && Math.Abs(cell.Y - box.Y) < box.H / 2)
        {
            game.TapEntry(list, index);
        }
        else
        {
            game.Host.Wheel(index > cells.FindIndex(static cell => cell.AeElement != null) ? -1 : 1, box.X, box.Y);
        }
    }
}
