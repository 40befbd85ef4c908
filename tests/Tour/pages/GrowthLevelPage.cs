namespace Tour.Pages;

/// <summary>Levels for a card: one drop of ink after the other, and as much as a chosen level needs.</summary>
internal sealed class GrowthLevelPage : GamePage
{
    public override string Name => "growth-level";

    public override int Order => 40;

    protected override void Play()
    {
        EnterGrown();
        UICardStrength.StartMode = UICardStrength.Mode.Lvup;
        game_.Open(Home.SubScene.CardStrength);
        Window("guide");
        game_.CloseAll();
        Shoot("highest");
        game_.TapEntry("CardStrengthIconList", 2);
        Shoot("first");
        game_.TapEntry("ExpItemList", 0);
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

    private void TapPanel(string panel, string layer)
    {
        game_.TapPanel("ReinforceCardLv", "InfoArea", panel, layer);
        game_.StepUntil(static () => !Network.System.Active);
    }

    private void Film(string name, int pictures, int frames)
    {
        for (var i = 0; i < pictures; i++)
        {
            game_.Host.Step(frames);
            visit_.Film($"{name}-{i}");
        }
    }
}
