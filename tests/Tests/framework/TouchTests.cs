using Engine;
using Touch = Qx.Touch;

namespace Tests.Framework;

[Collection("Host")]
public class TouchTests
{
    /// <summary>A finger goes down at (0, 0), moves over the given places frame by frame and is released at the last one.</summary>
    [Theory]
    [InlineData(3, new float[] { 0 }, "push edge", "tap")]
    [InlineData(30, new float[] { 0 }, "push edge long", "tap long")]                   // held long it is still a tap
    [InlineData(3, new float[] { 20, 0 }, "push edge", "tap")]
    [InlineData(3, new float[] { 80 }, "push edge drag", "flick")]
    [InlineData(3, new float[] { 40, 0 }, "push edge drag", "flick")]                   // back again, but too far in all
    public void A_finger_taps_holds_drags_or_flicks(int frames, float[] way, string held, string released)
    {
        using var host = TestHost.Open();
        var seen = new HashSet<string>();
        host.Touch(TouchPhase.BEGAN, 0, 0);
        for (var i = 0; i < frames; i++)
        {
            host.Step();
            seen.UnionWith(Answers());
        }
        foreach (var x in way)
        {
            host.Touch(TouchPhase.MOVED, x, 0);
            host.Step();
            seen.UnionWith(Answers());
        }
        Assert.Equal(held.Split(' ').Order(), seen.Order());

        host.Touch(TouchPhase.ENDED, way[^1], 0);
        host.Step();
        Assert.Equal(released.Split(' ').Order(), Answers().Where(answer => answer is not ("push" or "drag")).Order());
        host.Step();
        Assert.Empty(Answers());
    }

    [Fact]
    public void The_switch_silences_answers_but_not_the_fingers()
    {
        using var host = TestHost.Open();
        Touch.Enable = false;
        host.Touch(TouchPhase.BEGAN, 100, -50);
        host.Step();
        Assert.Empty(Answers());
        Assert.InRange(Touch.X(0), 99, 101);
        Assert.Equal(1, Touch.Count());
        Touch.Enable = true;
        host.Touch(TouchPhase.ENDED, 100, -50);
        host.Step();
        Assert.True(Touch.CheckTap(100, -50, 10, 10, 0));
    }

    private static IEnumerable<string> Answers()
    {
        var box = new Qx.Rect(-50, -50, 100, 100);
        var quad = new Qx.Position4(-50, -50, 100, 100);
        Assert.Equal(Touch.CheckTap(0, 0, 100, 100, 0), Touch.CheckTap(ref quad, 0));
        Assert.Equal(Touch.CheckDrag(0, 0, 50, 0), Touch.CheckDrag(box, 0));
        (string Name, bool Yes)[] answers =
        [
            ("push", Touch.CheckTapPush(box, 0)), ("edge", Touch.CheckEdge(box, 0)), ("tap", Touch.CheckTap(box, 0)),
            ("long", Touch.CheckLongTap(box, 0)), ("flick", Touch.CheckFlick(box, 0)), ("drag", Touch.CheckDrag(box, 0)),
        ];
        return answers.Where(answer => answer.Yes).Select(answer => answer.Name);
    }
}
