using Engine;
using Qx;
using QxUtil;

namespace Tests.Ui;

/// <summary>Two buttons that count up and down.</summary>
[Collection("Host")]
public sealed class HoldRepeatTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly HoldRepeat hold_ = new();
    private int count_;

    public HoldRepeatTests()
    {
        var buttons = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.BUTTON, x: -200), Fixture.Layer(AeKind.BUTTON, x: 100)).Write(), Fixture.Atlas(), autoplay: false);
        buttons.Play();
        host_.OnDraw = () =>
        {
            buttons.Disp();
            count_ += hold_.Step(buttons[1], buttons[0]);
        };
        host_.Step();
    }

    public void Dispose() => host_.Dispose();

    [Fact]
    public void A_tap_counts_one_and_a_held_button_counts_until_it_is_let_go()
    {
        host_.Tap(150, 0);
        host_.Tap(150, 0);
        host_.Tap(-150, 0);
        Assert.Equal(1, count_);

        host_.Touch(TouchPhase.BEGAN, 150, 0);
        host_.Step(60);
        var held = count_;
        Assert.InRange(held, 3, 20);
        host_.Touch(TouchPhase.ENDED, 150, 0);
        host_.Step(3);
        Assert.Equal(held, count_);
    }
}
