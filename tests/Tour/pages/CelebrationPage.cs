using Tests;

namespace Tour.Pages;

/// <summary>Something new has opened up; a new level brings confetti.</summary>
internal sealed class CelebrationPage : Page
{
    public override string Name => "celebration";

    public override void Run(Visit visit)
    {
        PlayerWorld.Enter();
        Qx.Touch.Enable = true;
        foreach (var type in Enum.GetValues<DialogPleasure.Type>())
        {
            var ended = false;
            _ = new DialogPleasure(type, () => ended = true);
            visit.Host.Step(2);
            TestHost.Await(static () => !Loader.System.Loading);
            visit.Host.Step(60);
            visit.Shoot(type.ToString());
            if (type == DialogPleasure.Type.UserLv)
            {
                visit.Host.Step(240);
                visit.Shoot(type + "-later");
            }
            visit.Host.Tap(0, 0);
            TestHost.Await(() => ended);
        }
    }
}
