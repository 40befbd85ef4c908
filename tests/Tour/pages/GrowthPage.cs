using Tests;

namespace Tour.Pages;

/// <summary>A page of the card growth screen, with somebody who owns much. Each page is a class of its own; "growth" takes all of them.</summary>
internal abstract class GrowthPage : Page
{
    private Visit visit_ = null!;

    public sealed override string Name => $"growth-{PageName}";

    public override int Order => 40;

    protected abstract string PageName { get; }

    protected abstract UICardStrength.Mode Mode { get; }

    protected LiveGame Game { get; private set; } = null!;

    public sealed override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (Game, visit_) = (game, visit);
        game.EnterHome();
        game.Settle();
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game.GrowUp();
        UICardStrength.StartMode = Mode;
        game.Open(Home.SubScene.CardStrength);
        Play();
    }

    /// <summary>Begins with the first card of the player's list, and with the page's guide if it has one.</summary>
    protected abstract void Play();

    /// <summary>Taps a layer of the panel in which the page shows what can be done.</summary>
    protected void TapPanel(string panel, string layer)
    {
        Game.TapPanel("ReinforceCardLv", "InfoArea", panel, layer);
        Game.StepUntil(static () => !Network.System.Active);
    }

    /// <summary>A series of pictures, from now on.</summary>
    protected void Film(string name, int pictures, int frames)
    {
        for (var i = 0; i < pictures; i++)
        {
            Game.Host.Step(frames);
            visit_.Film($"{name}-{i}");
        }
    }

    protected void Shoot(string name) => visit_.Shoot(Game, name);
}
