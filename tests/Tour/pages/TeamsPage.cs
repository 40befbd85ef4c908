using Tests;

namespace Tour.Pages;

/// <summary>Ten teams: how they look, and how a player fills them.</summary>
internal sealed class TeamsPage : Page
{
    private LiveGame game_ = null!;
    private Visit visit_ = null!;

    public override string Name => "teams";

    public override int Order => 30;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (game_, visit_) = (game, visit);
        game.EnterHome();
        game.Settle();
        game.CloseAll();
        game.GrowUp();
        game.Open(Home.SubScene.Team);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("guide");
        game.StepUntil(() =>
        {
            game.Tap("Tutorial", "ArrowR");
            game.Tap("TutorialButtonSetting", "Button");
            return UserData.Flags[Id.FLAGS.TUTORIAL_TEAM];
        });
        Shoot("first");

        game.Tap("FormationButtom", "OsusumeButton");
        Window("recommend");
        game.Tap("FormDialogOsusume", "NightTypeButton");
        Shoot("recommend-night");
        game.TapUntil("FormDialogOsusume", "ButtonOk", static () => !Popup.System.Active);
        Shoot("recommended");

        game.TapTeam(0, "SubSlot2", frames: 25);
        Window("detail");
        game.StepUntil(() =>
        {
            visit.Host.Tap(-900, 0);
            return !Popup.System.Active;
        });

        Go(2, "MainSlot", Home.SubScene.TeamMainSelect);
        Shoot("main");
        game.Tap("FormMainSlot", "SortButton1");
        Window("main-sort");
        game.TapUntil("FormDialogSortMain", "CancelButton", static () => !Popup.System.Active);
        game.Tap("FormMainSlot", "SortButton2");
        Window("values");
        game.TapUntil("FormDialogSortState", "HpButton", static () => !Popup.System.Active);
        Shoot("main-hp");
        game.TapCell(4);
        Window("main-from-sub");
        game.Answer(0);
        game.TapUntil("FormMainSlotTitle", "BackButton", static () => Home.GetCurrentSubScene() == Home.SubScene.Team);
        game.Arrive(Home.SubScene.Team);

        Go(0, "SubSlot1", Home.SubScene.TeamSubSelect);
        Shoot("sub");
        game.Tap("FormMainSlot", "SortButton1");
        Window("sub-sort");
        game.Tap("FormDialogSortSub", "SealButton");
        game.TapUntil("FormDialogSortSub", "ButtonOk", static () => !Popup.System.Active);
        Shoot("sub-seals");
        game.TapUntil("FormSubSlotTitle", "BackButton", static () => Home.GetCurrentSubScene() == Home.SubScene.Team);
        game.Arrive(Home.SubScene.Team);

        game.Tap("FormationTitle", "BackButton");
        Window("unsaved");
        game.Answer(0);
        game.Tap("FormationButtom", "PartyNameButton");
        Window("name");
        game.TapUntil("DialogInput1", "Button1", static () => !Popup.System.Active);
        game.Tap("FormationButtom", "PartySelectButton");
        Window("list");
        game.TapUntil("FormDialogSelect", "ButtonR2", static () => !Popup.System.Active);
        Shoot("empty");
    }

    private void Go(int unit, string part, Home.SubScene screen)
    {
        game_.StepUntil(() =>
        {
            game_.TapTeam(unit, part);
            return Home.GetCurrentSubScene() == screen;
        });
        game_.Arrive(screen);
    }

    private void Window(string name)
    {
        game_.StepUntil(static () => Popup.System.Active);
        Shoot(name);
    }

    private void Shoot(string name) => visit_.Shoot(game_, name);
}
