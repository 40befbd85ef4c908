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

    protected void Shoot(string name)
    {
        Game.Settle();
        visit_.Shoot(name);
    }
}
