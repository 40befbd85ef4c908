using Play;
using Tests;

namespace Tour.Pages;

internal sealed class PreparationPage : Page
{
    public override string Name => "preparation";

    public override int Order => 1;

    public override void Run(Visit visit)
    {
        Preparation.Prepare(visit.English, 0.4f);
        visit.Host.Step(90);
        visit.Shoot("bar");

        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.StepUntilScene("Title");
        Remainder.Prepare(visit.English, 0.4f);
        game.Settle();
        ServerSetting.PROJECT_MANAGER = "";     // there is no server yet
        game.Host.Tap(0, -200);
        game.Host.Step(90);
        visit.Shoot("title");
    }
}
