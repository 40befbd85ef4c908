using Engine;

namespace Tour.Pages;

/// <summary>The framework's demo: shapes of screen with their bars, touches, and a fade half way.</summary>
internal sealed class DemoPage : Page
{
    public override string Name => "demo";

    public override int Order => 0;

    public override void Run(Visit visit)
    {
        ScreenUtil.Init();
        DemoScene.Register();
        Qx.SceneManager.LoadScene(DemoScene.NAME);
        visit.Host.Step(60);
        visit.Shoot("16x9");
        foreach (var (width, height) in ((int, int)[])[(1440, 1080), (2520, 1080), (1080, 1080)])
        {
            Host.Resize(width, height);
            visit.Shoot($"{width}x{height}");
        }
        Host.Resize(1920, 1080);
        visit.Host.Touch(TouchPhase.BEGAN, -300, 250);
        visit.Host.Touch(TouchPhase.BEGAN, 250, 100, finger: 1);
        visit.Shoot("touches");
        visit.Host.Touch(TouchPhase.ENDED, -300, 250);
        visit.Host.Touch(TouchPhase.ENDED, 250, 100, finger: 1);
        visit.Host.Step(2);
        visit.Host.Tap(545, -360);
        visit.Host.Step(13);
        visit.Shoot("curtain");
    }
}
