using Engine;

namespace Tests.Framework;

[Collection("Host")]
public sealed class HostTests
{
    private static readonly InvalidOperationException mistake_ = new("a mistake, made on purpose");

    /// <summary>Runs the host as the program does, but never for ever: what should end it may be what is broken.</summary>
    private static void Run(int most_frames)
    {
        var frames = 0;
        Qx.Task.Create(() =>
        {
            if (++frames > most_frames)
            {
                Host.Quit();
            }
        }, Qx.Priority.QX_FADE);
        Host.Run();
        Assert.InRange(frames, 1, most_frames);
    }

    private sealed class Clumsy : Component
    {
        protected override void Update() => throw mistake_;
    }

    private sealed class ClumsyCommand : Qx.DrawObject
    {
        public override void Draw() => throw mistake_;
    }

    [Fact]
    public void A_mistake_costs_its_own_step_and_is_told_when_it_does_not_end()
    {
        const int FRAMES = 70;
        using var host = TestHost.Open();
        var (frames, clean, hopeless) = (0, 0, 0);
        var mask = new Qx.Mask();
        Mistakes.Hopeless += () => hopeless++;
        new Node("clumsy").Add<Clumsy>();
        Qx.Task.Create(() =>
        {
            Qx.Graphic.SetLayer(Qx.Layer.BACK);
            mask.Start();
            throw mistake_;
        }, Qx.Priority.QX_SCENE_MAIN);
        Qx.Task.Create(() =>
        {
            if (++frames == FRAMES)
            {
                Host.Quit();
            }
            clean += (Qx.Graphic.TargetLayer, Qx.Graphic.AddPass) == (Qx.Graphic.GetLayer(Qx.Layer.MAIN), 0) ? 1 : 0;      // an assertion here would be one more mistake
            new ClumsyCommand().Disp();
            Qx.Sprite.Disp(Texture.White, 0, 0, 100, 100, 0x00FF00FF, Qx.Attribute.NORMAL);
        }, Qx.Priority.QX_FADE);

        Run(2 * FRAMES);
        Assert.Equal((FRAMES, FRAMES), (frames, clean));
        Assert.Equal(1, hopeless);
        Assert.Equal(SkiaSharp.SKColors.Lime, Screen.Read().GetPixel(480, 270));
    }

    [Fact]
    public void A_routine_that_fails_leaves_nobody_waiting_unheard()
    {
        using var host = TestHost.Open();
        Mistakes.Hopeless += Host.Quit;
        Routines.Start(Fail());

        Run(600);

        static System.Collections.IEnumerator Fail()
        {
            yield return null;
            throw mistake_;
        }
    }

    [Fact]
    public void Fingers_are_off_the_screen_once_the_window_loses_the_player()
    {
        using var host = TestHost.Open();
        host.Touch(TouchPhase.BEGAN, 100, 50);
        host.Step();
        Input.CancelTouches();
        host.Step();
        Assert.Equal((true, 100f), (Qx.Touch.End(0), MathF.Round(Qx.Touch.X(0))));
        Assert.False(Qx.Touch.CheckTap(100, 50, 20, 20, 0));        // a held button is not pressed by that
        host.Step();
        host.Touch(TouchPhase.BEGAN, -300, 0);
        host.Step();
        Assert.True(Qx.Touch.Edge(0));
    }
}
