using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The tower: its floors, the party before a battle, and what is left of it afterwards.</summary>
internal sealed class TowerPage : GamePage
{
    public override string Name => "tower";

    public override int Order => 5;

    protected override void Play()
    {
        EnterGrown();
        game_.Open(TowerTop);
        Shoot("guide");
        game_.CloseAll();
        Shoot("floors");
        game_.TapEntry("TowerStageList", 12);
        Shoot("closed");
        game_.Tap("TowerTop", "NextFloorButton");
        game_.Settle();
        Go("TowerTop", "ClearPartyButton");
        Shoot("winners");
        Go("TowerClearPartyTitle", "BackButton");

        Go("TowerTop", "MainBattleButton");
        Shoot("empty");
        game_.TapUntil("TowerBattle", "FormationButton", static () => Popup.System.Active);
        game_.TapUntil("FormDialogOsusume", "ButtonOk", static () => !Popup.System.Active);
        Shoot("party");
        Pick();
        Shoot("cards");
        Go("FormMainSlotTitle", "BackButton");

        game_.TapUntil("TowerBattle", "BattleButton", static () => LiveGame.Scene == "BattleTower");
        game_.StepUntil(static () => LiveGame.Fight is { Rules.Steps: > 0 }, "on the way up");
        LiveGame.Fight!.Rules.SetAuto(true);
        game_.StepUntil(static () => LiveGame.Fight!.Rules.IsDecided, "towards the end");
        game_.StepUntil(() =>
        {
            game_.Tap("ResultWin1Button2", "NextButton");
            game_.Tap("ResultWin2Button", "NextButton");
            return LiveGame.Scene != "BattleTower";
        });
        game_.StepUntilScene("Home");
        game_.Settle();
        game_.CloseAll();
        Shoot("next");
        game_.TapEntry("TowerStageList", 14);
        Shoot("beaten");
        game_.Tap("TowerTop", "NextFloorButton");
        game_.Settle();

        Hurt();
        Go("TowerTop", "MainBattleButton");
        Shoot("wounds");
        Pick();
        Shoot("wounded-cards");
        Go("FormMainSlotTitle", "BackButton");
        Window("TowerBattle", "MainFullRecoveryButton", "heal");
        game_.Answer(1);
        game_.Settle();
        Shoot("healed");
        game_.CloseAll();
        Shoot("after-healing");
        Go("TowerMainBattleTitle", "BackButton");
        Go("TowerTop", "MockBattleButton");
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
}
