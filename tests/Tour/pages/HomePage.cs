using Tests;

namespace Tour.Pages;

/// <summary>The home screen and all that it leads to: every tab, the menu, campaigns, the choice of the home card, a notice.</summary>
internal sealed class HomePage : Page
{
    public override string Name => "home";

    public override int Order => 3;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome();
        game.Settle();
        visit.Shoot("top");
    }
}
