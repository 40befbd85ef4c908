using Play;
using Tests;

namespace Tour.Pages;

internal sealed class PreparationPage : Page
{
    public override string Name => "preparation";

    public override int Order => 1;

    public override void Run(Visit visit)
    {
        Preparation.Prepare(visit.English, static () => 0.4f);
        visit.Host.Step(90);
        visit.Shoot("bar");

        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.StepUntilScene("Title");
        Plate.Create(visit.English, static () => 0.4f);
        Supplies.There = Scope.TITLE;
        Qx.SceneManager.LoadScene("Tutorial");
        game.StepUntilScene("Tutorial");
        game.Host.Step(90);
        visit.Shoot("wait");
        Supplies.There = Scope.ALL;
    }
}
