using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The tower: its floors, the party before a battle, and what is left of it afterwards.</summary>
internal sealed class TowerPage : Page
{
    private LiveGame game_ = null!;
    private Visit visit_ = null!;

    public override string Name => "tower";

    public override int Order => 5;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (game_, visit_) = (game, visit);
        game.EnterHome(Menu);
        game.Settle();
        game.GrowUp();
        game.Open(TowerTop);
        Shoot("guide");
        game.CloseAll();
        Shoot("floors");
        game.TapEntry("TowerStageList", 12);
        Shoot("closed");
        game.Tap("TowerTop", "NextFloorButton");
        game.Settle();
        game.TapUntil("TowerTop", "ClearPartyButton", static () => Home.GetCurrentSubScene() == TowerClearParty);
        game.Arrive(TowerClearParty);
        Shoot("winners");
        game.TapUntil("TowerClearPartyTitle", "BackButton", static () => Home.GetCurrentSubScene() == TowerTop);
        game.Arrive(TowerTop);

        game.TapUntil("TowerTop", "MainBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game.Arrive(TowerDetail);
        Shoot("empty");
        game.TapUntil("TowerBattle", "FormationButton", static () => Popup.System.Active);
        game.TapUntil("FormDialogOsusume", "ButtonOk", static () => !Popup.System.Active);
        Shoot("party");
        Pick();
        Shoot("cards");
        game.TapUntil("FormMainSlotTitle", "BackButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game.Arrive(TowerDetail);

        game.TapUntil("TowerBattle", "BattleButton", static () => LiveGame.Scene == "BattleTower");
        game.StepUntil(static () => LiveGame.Fight is { Rules.Steps: > 0 }, "on the way up");
        LiveGame.Fight!.Rules.SetAuto(true);
        game.StepUntil(static () => LiveGame.Fight!.Rules.IsDecided, "towards the end");
        game.StepUntil(() =>
        {
            game.Tap("ResultWin1Button2", "NextButton");
            game.Tap("ResultWin2Button", "NextButton");
            return LiveGame.Scene != "BattleTower";
        });
        game.StepUntilScene("Home");
        game.Settle();
        game.CloseAll();
        Shoot("next");
        game.TapEntry("TowerStageList", 14);
        Shoot("beaten");
        game.Tap("TowerTop", "NextFloorButton");
        game.Settle();

        Hurt();
        game.TapUntil("TowerTop", "MainBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game.Arrive(TowerDetail);
        Shoot("wounds");
        Pick();
        Shoot("wounded-cards");
        game.TapUntil("FormMainSlotTitle", "BackButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game.Arrive(TowerDetail);
        game.TapUntil("TowerBattle", "MainFullRecoveryButton", static () => Popup.System.Active);
        Shoot("heal");
        game.Answer(1);
        game.Settle();
        Shoot("healed");
        game.CloseAll();
        Shoot("after-healing");
        game.TapUntil("TowerMainBattleTitle", "BackButton", static () => Home.GetCurrentSubScene() == TowerTop);
        game.Arrive(TowerTop);
        game.TapUntil("TowerTop", "MockBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game.Arrive(TowerDetail);
        Shoot("practice");
    }

    /// <summary>As after some floors more.</summary>
    private static void Hurt()
    {
        foreach (var (i, slot) in UserData.Tower.Team![TowerData.PARTY].Slot.Index())
        {
            if (slot.Main is { } card)
            {
                var state = UserData.Tower.Cards![card.UID];
                (state.Damage, state.Charge, state.IsDead) = (card.Hp * i / 4, 100 - i * 25, i == 4);
            }
        }
    }

    private void Pick()
    {
        game_.StepUntil(() =>
        {
            game_.TapPanel("TowerBattle", "Partypos1", "TowerPartySheet", "MainIcon");
            return Home.GetCurrentSubScene() == TowerTeamMainSelect;
        });
        game_.Arrive(TowerTeamMainSelect);
    }

    private void Shoot(string name) => visit_.Shoot(game_, name);
}
