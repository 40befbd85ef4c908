namespace Tour.Pages;

/// <summary>Levels for a card: one drop of ink after the other, and as much as a chosen level needs.</summary>
internal sealed class GrowthLevelPage : GrowthPage
{
    protected override string PageName => "level";

    protected override UICardStrength.Mode Mode => UICardStrength.Mode.Lvup;

    protected override void Play()
    {
        if (!UserData.Flags[Id.FLAGS.TUTORIAL_CARD_LV])
        {
            Game.StepUntil(static () => Popup.System.Active);
            Shoot("guide");
            Game.CloseAll();
        }
        Shoot("highest");
        Game.TapEntry("CardStrengthIconList", 2);
        Shoot("first");
        Game.TapEntry("ExpItemList", 0);
        Film("one", 5, 6);
        Shoot("fed");
        TapPanel("DitailLvUp", "AutoButton");
        Shoot("auto");
        TapPanel("DitailLvUpAuto", "PlusButton");
        Shoot("auto-one");
        TapPanel("DitailLvUpAuto", "OkButton");
        Film("gain", 10, 10);
        TapPanel("DitailLvUpAuto", "MaxButton");
        Shoot("auto-max");
    }
}
