using Engine;
using Tests.Assets;
using Touch = Qx.Touch;

namespace Tests.Ui;

[Collection("Host")]
public sealed class WindowTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly WindowKit windows_;

    public WindowTests() => windows_ = new WindowKit(host_);

    public void Dispose()
    {
        windows_.Dispose();
        host_.Dispose();
    }

    [Fact]
    public void The_tapped_button_answers_after_the_window_has_gone_and_touch_comes_back()
    {
        var answers = new List<string>();
        Popup.YesNoWindow.Create("", "", () => answers.Add("no"), () => answers.Add("yes"));
        host_.Step();
        Assert.False(Touch.Enable);

        windows_.TapUntil(1, () => answers.Count > 0);

        Assert.Equal(["yes"], answers);
        Assert.True(Touch.Enable);
        Assert.False(Popup.System.Active);
    }

    [Fact]
    public void Only_the_topmost_window_reacts_and_a_callback_may_open_the_next()
    {
        var answers = new List<string>();
        var opened = false;
        Popup.OkWindow.Create("", "", () => answers.Add("lower"));
        Popup.ThreeWindow.Create("", "", "a", "b", "c", null, null, OpenNext, "");
        void OpenNext()
        {
            opened = true;
            Popup.OkWindow.Create("", "", () => answers.Add("next"));
        }

        windows_.TapUntil(2, () => opened);
        Assert.False(Touch.Enable);     // no gap between the two
        windows_.TapUntil(0, () => answers.Count == 1);
        windows_.TapUntil(0, () => answers.Count == 2);
        Assert.Equal(["next", "lower"], answers);
    }

    [Fact]
    public void A_cancelled_stack_calls_nobody_and_works_again()
    {
        var answers = new List<string>();
        var dropped = Enumerable.Range(0, 10).Select(i => Popup.OkWindow.Create("", "", () => answers.Add("dropped"))).ToArray();
        host_.Step(5);
        Popup.System.Cancel();
        Assert.All(dropped, static window => Assert.True(window.Done));

        Popup.OkWindow.Create("", "", () => answers.Add("new"));
        windows_.TapUntil(0, () => answers.Count > 0);
        Assert.Equal(["new"], answers);
        Assert.True(Touch.Enable);
    }

    /// <summary>A restart begins in the step of the very window that asked for it.</summary>
    [Fact]
    public void A_window_that_cancels_the_stack_is_not_answered()
    {
        var answered = false;
        _ = new CancellingWindow(() => answered = true);
        host_.Step(2);
        Assert.Equal((false, false, true), (answered, Popup.System.Active, Touch.Enable));
    }

    [Fact]
    public void More_windows_than_places_are_shown_one_after_the_other()
    {
        var answers = 0;
        for (var i = 0; i < Popup.System.MAX_INSTANCE + 2; i++)
        {
            Popup.OkWindow.Create("", "", () => answers++);
        }
        windows_.TapUntil(0, () => !Popup.System.Active);
        Assert.Equal(Popup.System.MAX_INSTANCE + 2, answers);
    }

    [Theory]
    [InlineData("abc#1", QxUtil.TextType.None, "abc＃1")]
    [InlineData("Ab1", QxUtil.TextType.Alphabet | QxUtil.TextType.Digit, "Ab1")]
    [InlineData("a b", QxUtil.TextType.Alphabet, null)]
    [InlineData("ひらカナ", QxUtil.TextType.Hiragana, null)]
    [InlineData("123456789", QxUtil.TextType.Digit, "12345678")]
    public void Entered_text_is_checked_and_cut(string typed, QxUtil.TextType type, string? accepted)
    {
        var input = QxUtil.InputText.Instance;
        input.Open("", 8, type);
        host_.Step();
        Input.SendText(typed);
        host_.Step();
        Input.SendKey(Key.ENTER);
        TestHost.Await(() => !input.IsOpen);

        Assert.Equal(accepted != null, input.IsDone());
        Assert.Equal(accepted == null, input.IsError);
        Assert.Equal(accepted ?? "", input.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_that_waits_allocates_nothing(bool text)
    {
        if (text)
        {
            QxUtil.InputText.Instance.Open("old", 8);
        }
        else
        {
            Popup.YesNoWindow.Create("title", "text", null, null);
        }
        for (var i = 0; i < 100; i++)       // loads on a worker, then comes in
        {
            host_.Step();
            System.Threading.Thread.Sleep(1);
        }
        TestHost.Await(() =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            host_.Step(100);
            return GC.GetAllocatedBytesForCurrentThread() == before;
        });
    }

    [Fact]
    public void Leaving_the_entry_keeps_the_screen_from_taking_the_text()
    {
        var input = QxUtil.InputText.Instance;
        input.Open("old", 8);
        host_.Step();
        Input.SendText("new");
        Input.SendBack();
        TestHost.Await(() => !input.IsOpen);
        Assert.Equal((false, true, "old"), (input.IsDone(), input.IsCancel, input.Text));
    }

    private sealed class CancellingWindow(Action on_end) : Popup.BaseWindow(on_end)
    {
        public override void Update() => Popup.System.Cancel();
    }
}
