namespace Tour.Pages;

/// <summary>Ten teams: how they look, and how a player fills them.</summary>
internal sealed class TeamsPage : GamePage
{
    public override string Name => "teams";

    public override int Order => 30;

    protected override void Play()
    {
        EnterGrown();
        game_.Open(Home.SubScene.Team);
        Window("guide");
        game_.StepUntil(() =>
        {
            game_.Tap("Tutorial", "ArrowR");
            game_.Tap("TutorialButtonSetting", "Button");
            return UserData.Flags[Id.FLAGS.TUTORIAL_TEAM];
        });
        Shoot("first");

        game_.Tap("FormationButtom", "OsusumeButton");
        Window("recommend");
        Tap("FormDialogOsusume", "NightTypeButton", "recommend-night");
        game_.TapUntil("FormDialogOsusume", "ButtonOk", static () => !Popup.System.Active);
        Shoot("recommended");

        game_.TapTeam(0, "SubSlot2", frames: 25);
        Window("detail");
        game_.StepUntil(() =>
        {
            visit_.Host.Tap(-900, 0);
            return !Popup.System.Active;
        });

        Go(2, "MainSlot", Home.SubScene.TeamMainSelect);
        Shoot("main");
        game_.Tap("FormMainSlot", "SortButton1");
        Window("main-sort");
        game_.TapUntil("FormDialogSortMain", "CancelButton", static () => !Popup.System.Active);
        game_.Tap("FormMainSlot", "SortButton2");
        Window("values");
        game_.TapUntil("FormDialogSortState", "HpButton", static () => !Popup.System.Active);
        Shoot("main-hp");
        game_.TapCell(4);
        Window("main-from-sub");
        game_.Answer(0);
        Go("FormMainSlotTitle", "BackButton");

        Go(0, "SubSlot1", Home.SubScene.TeamSubSelect);
        Shoot("sub");
        game_.Tap("FormMainSlot", "SortButton1");
        Window("sub-sort");
        game_.Tap("FormDialogSortSub", "SealButton");
        game_.TapUntil("FormDialogSortSub", "ButtonOk", static () => !Popup.System.Active);
        Shoot("sub-seals");
        Go("FormSubSlotTitle", "BackButton");

        game_.Tap("FormationTitle", "BackButton");
        Window("unsaved");
        game_.Answer(0);
        game_.Tap("FormationButtom", "PartyNameButton");
        Window("name");
        game_.TapUntil("DialogInput1", "Button1", static () => !Popup.System.Active);
        game_.Tap("FormationButtom", "PartySelectButton");
        Window("list");
        game_.TapUntil("FormDialogSelect", "ButtonR2", static () => !Popup.System.Active);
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
}
