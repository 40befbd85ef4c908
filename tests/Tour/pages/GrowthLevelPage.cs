namespace Tour.Pages;

/// <summary>Levels for a card.</summary>
internal sealed class GrowthLevelPage : GrowthPage
{
    protected override string PageName => "level";

    protected override UICardStrength.Mode Mode => UICardStrength.Mode.Lvup;

    protected override void Play()
    {
        Shoot("first");
    }
}
