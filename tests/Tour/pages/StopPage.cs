using Engine;
using Play;
using Tests;

namespace Tour.Pages;

/// <summary>Errors of the machine: before there is a game, and in it.</summary>
internal sealed class StopPage : Page
{
    private static readonly string FILE = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".local/share/mitsuzora/preferences.json");

    public override string Name => "trouble";

    public override int Order => 3;

    public override void Run(Visit visit)
    {
        foreach (var kind in (ReadOnlySpan<TroubleKind>)[TroubleKind.FULL, TroubleKind.REFUSED, TroubleKind.IN_USE])
        {
            StopScene.Prepare(visit.English, new Trouble(kind, FILE).Message);
            visit.Host.Step(5);
            visit.Shoot("start-" + kind);
        }

        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.StepUntilScene("Title");
        game.Settle();
        foreach (var kind in (ReadOnlySpan<TroubleKind>)[TroubleKind.FULL, TroubleKind.RESTORED, TroubleKind.RENEWED])
        {
            new Trouble(kind, FILE).Tell(null);
            game.Settle();
            visit.Shoot("game-" + kind);
            game.Answer(0);
        }
    }
}
