using Engine;
using Qx;
using QxUtil;

namespace Tests.Ui;

/// <summary>Pages in an area 800 wide.</summary>
[Collection("Host")]
public sealed class SwipePageTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly List<string> calls_ = [];
    private readonly AePlayer frame_ = Player(800);
    private readonly AePlayer now_ = Player(100);
    private readonly AePlayer next_ = Player(100);
    private readonly UISwipePage pages_;

    public SwipePageTests()
    {
        pages_ = new UISwipePage(now_, next_, frame_[0], null)
        {
            OnChange = side => calls_.Add($"change {side}"),
            OnEnd = side => calls_.Add($"end {side}"),
            OnReturn = () => calls_.Add("return"),
        };
        host_.OnDraw = () =>
        {
            frame_.Disp();
            pages_.Main();
            pages_.Disp();
        };
        host_.Step();
        pages_.Play();
    }

    public void Dispose() => host_.Dispose();

    [Theory]
    [InlineData(-199, 0, "change 1, return")]
    [InlineData(-201, 0, "change 1, end 1")]
    [InlineData(201, 0, "change 1, change -1, end -1")]
    [InlineData(-100, -16, "change 1, return")]
    [InlineData(-100, -17, "change 1, end 1")]      // a flick
    public void A_page_turns_when_it_was_dragged_far_or_flicked(int way, int last, string calls)
    {
        host_.Touch(TouchPhase.BEGAN, 0, 0);
        host_.Step(2);
        host_.Touch(TouchPhase.MOVED, way - last, 0);
        host_.Step(3);
        host_.Touch(TouchPhase.ENDED, way, 0);
        host_.Step(25);
        Assert.Equal(calls, string.Join(", ", calls_));
        Assert.Equal((0f, false, false), (now_.X, pages_.IsSlide, next_.Active));
    }

    [Fact]
    public void Arrows_turn_and_a_disabled_swiper_is_idle()
    {
        pages_.SwipeExec(UISwipePage.Direction.Left);
        host_.Step(9);
        Assert.InRange(now_.X, 300, 500);
        Assert.Equal(now_.X - 800, next_.X);
        var place = now_.X;
        pages_.Enable = false;
        host_.Step();
        Assert.Equal((place, false), (now_.X, pages_.IsSlide));
        pages_.SwipeExec(UISwipePage.Direction.Right);
        Assert.Equal(["change -1"], calls_);
    }

    private static AePlayer Player(float width)
    {
        var player = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.ATLAS, w: width, h: 300)).Write(), autoplay: false);
        player.Play();
        return player;
    }
}
