using Play;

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
    }
}
