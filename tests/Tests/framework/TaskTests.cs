using Qx;

namespace Tests.Framework;

[Collection("Host")]
public sealed class TaskTests
{
    private readonly List<string> log_ = [];

    private Qx.Task.Func Log(string name, Action? then = null) => () =>
    {
        log_.Add(name);
        then?.Invoke();
    };

    private string Frame(TestHost host)
    {
        log_.Clear();
        host.Step();
        return string.Join(' ', log_);
    }

    [Fact]
    public void Tasks_run_by_priority_then_in_the_order_they_came()
    {
        using var host = TestHost.Open();
        Qx.Task.Create(Log("web"), Priority.USER_WEB_UPDATE);
        Qx.Task.Create(Log("popup"), Priority.USER_POPUP_UPDATE);
        var moved = Qx.Task.Create(Log("web2"), Priority.USER_WEB_UPDATE);
        Qx.Task.Create(Log("scene"), Priority.QX_SCENE_MAIN);
        Assert.Equal("scene web web2 popup", Frame(host));

        moved.Set(Log("moved"), Priority.QX_SCENE_MAIN);
        Assert.Equal("scene moved web popup", Frame(host));
        moved.Clear();
        moved.Clear();
        Assert.Equal("scene web popup", Frame(host));
    }

    [Fact]
    public void The_ring_may_change_while_it_is_walked()
    {
        using var host = TestHost.Open();
        Qx.Task? victim = null;
        Qx.Task.Create(Log("once", Qx.Task.ClearSelf), Priority.USER_WEB_UPDATE);
        Qx.Task.Create(Log("killer", () => victim!.Clear()), Priority.USER_WEB_UPDATE);
        victim = Qx.Task.Create(Log("victim"), Priority.USER_WEB_UPDATE);
        Qx.Task.Create(Log("adder", () =>
        {
            Qx.Task.ClearSelf();
            Qx.Task.Create(Log("early"), Priority.QX_SCENE_MAIN);
            Qx.Task.Create(Log("late"), Priority.USER_POPUP_UPDATE);
        }), Priority.USER_WEB_UPDATE);

        Assert.Equal("once killer adder late", Frame(host));
        Assert.Equal("early killer late", Frame(host));
    }

    [Fact]
    public void A_task_that_files_itself_anew_runs_again_behind_its_equals()
    {
        using var host = TestHost.Open();
        var task = new Qx.Task();
        task.Set(Log("first", () => task.Set(Log("again"), Priority.QX_FADE)), Priority.QX_FADE);
        Qx.Task.Create(Log("other"), Priority.QX_FADE);
        Assert.Equal("first other again", Frame(host));
        Assert.Equal("other again", Frame(host));
    }

    [Fact]
    public void Frames_are_counted_from_game_time_with_carry_and_from_real_time_without()
    {
        using var host = TestHost.Open();
        List<(int, int)> counted = [];
        foreach (var seconds in (float[])[0.012f, 0.012f, 0.012f, 1f / 30, 0.008f])
        {
            host.Step(seconds: seconds);
            counted.Add((Sys.DeltaFrame, Sys.UnscaledDeltaFrame));
        }
        Assert.Equal([(1, 1), (0, 1), (1, 1), (2, 2), (1, 0)], counted);

        Engine.Clock.TimeScale = 0;
        host.Step(2);
        Assert.Equal((0, 1), (Sys.DeltaFrame, Sys.UnscaledDeltaFrame));
    }
}
