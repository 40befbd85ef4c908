using System.Numerics;
using Engine;
using QxUtil;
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

    /// <summary>Time runs out while the player reads something else.</summary>
    [Fact]
    public void A_lower_window_that_cancels_everything_gives_touch_back()
    {
        var ends = false;
        var lower = new WaitingWindow(() => ends, Popup.System.Cancel);
        Popup.OkWindow.Create("", "", null);
        host_.Step(2);
        ends = true;
        host_.Step(2);
        Assert.Equal((true, false, true), (lower.Done, Popup.System.Active, Touch.Enable));
    }

    /// <summary>The window that tells of a breakdown stands over the one that broke, and a broken answer gives touch back.</summary>
    [Fact]
    public void A_broken_window_leaves_the_others_alive()
    {
        Mistakes.Contained = true;
        try
        {
            var (answers, hopeless) = (0, 0);
            Mistakes.Hopeless += () => hopeless++;
            Popup.OkWindow.Create("", "", static () => throw new InvalidOperationException("broken on purpose"));
            windows_.TapUntil(0, () => hopeless == 1);
            new DialogBase(static () => throw new InvalidOperationException("broken on purpose"), null).Close(false);
            host_.Step(2);
            Assert.Equal((false, true), (Popup.System.Active, Touch.Enable));

            _ = new WaitingWindow(static () => throw new InvalidOperationException("broken on purpose"), static () => { });
            Popup.OkWindow.Create("", "", () => answers++);
            windows_.TapUntil(0, () => answers == 1);
        }
        finally
        {
            Mistakes.Contained = false;
        }
    }

    [Fact]
    public void A_dialog_closed_before_it_has_loaded_ends_once()
    {
        var answers = new List<string>();
        var dialog = new DialogBase(() => answers.Add("end"), () => answers.Add("cancel"));
        dialog.Close(true);
        host_.Step(2);
        Assert.Equal(["cancel"], answers);
        Assert.Equal((false, true), (Popup.System.Active, Touch.Enable));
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
    [InlineData(" Ａb１", QxUtil.TextType.Alphabet | QxUtil.TextType.Digit, "Ab1")]       // wide letters, and a space that came with them
    [InlineData("a b", QxUtil.TextType.Alphabet, null)]
    [InlineData("ひらカナ", QxUtil.TextType.Hiragana, null)]
    [InlineData("123456789", QxUtil.TextType.Digit, "12345678")]
    [InlineData("1234567⑩", QxUtil.TextType.Digit, "12345671")]
    [InlineData("1234567😀", QxUtil.TextType.None, "1234567")]     // half of it would fit
    [InlineData("Hana😀", QxUtil.TextType.None, null)]
    [InlineData("A\tB\aC", QxUtil.TextType.None, "A BC")]      // a paste brings anything
    [InlineData("\tTaro\n", QxUtil.TextType.None, "Taro")]
    [InlineData("\uFEFFI\u00A0am\u200B\u00AD!", QxUtil.TextType.None, "I am!")]
    [InlineData("Zoe\u0308 か\u3099", QxUtil.TextType.None, "Zoë が")]
    [InlineData("禰\uDB40\uDD00", QxUtil.TextType.None, "禰")]
    [InlineData("한국어", QxUtil.TextType.None, null)]
    public void Entered_text_is_checked_and_cut(string typed, QxUtil.TextType type, string? accepted)
    {
        string? taken = null;
        QxUtil.InputText.Open("", 8, text => taken = text, type: type);
        host_.Step();
        Input.SendText(typed);
        host_.Step();
        Input.SendKey(Key.ENTER);
        if (accepted == null)
        {
            TestHost.Await(() => WindowKit.Texts == "ERROR_CAPTION|INPUT_REFUSED|OK");
            windows_.TapUntil(0, () => Popup.System.Top is QxUtil.InputTextWindow);
            Input.SendBack();
        }
        TestHost.Await(() => !QxUtil.InputText.IsOpen);
        Assert.Equal(accepted, taken);
    }

    [Fact]
    public void No_letter_that_is_taken_shows_as_a_box()
        => Assert.DoesNotContain(Enumerable.Range(0, char.MaxValue).Select(static letter => (char)letter),
            static letter => letter.ToString() is var text && QxUtil.TextCheck.IsReadable(text) && text == QxUtil.TextCheck.Clean(text) && !Font.BuiltIn.Has(letter));

    [Theory]
    [InlineData(true, "Mika")]
    [InlineData(false, "MikaHana")]
    public void Typing_replaces_what_is_selected_and_begins_where_one_tapped(bool select, string accepted)
    {
        string? taken = null;
        QxUtil.InputText.Open("Hana", 15, text => taken = text);
        host_.Step();
        if (select)
        {
            Input.SendKey(Key.SELECT_ALL);
        }
        else
        {
            var start = new Vector2(-336, 24).QxToScreenPos();
            Input.Send(0, TouchPhase.BEGAN, start.X, start.Y);
            host_.Step();
            Input.Send(0, TouchPhase.ENDED, start.X, start.Y);
        }
        host_.Step();
        Input.SendText("Mika");
        host_.Step();
        Input.SendKey(Key.ENTER);
        TestHost.Await(() => taken != null);
        Assert.Equal(accepted, taken);
    }

    [Fact]
    public void A_refused_text_is_still_there_to_be_mended()
    {
        string? taken = null, refused = null;
        QxUtil.InputText.Open("Hana", 15, text => taken = text, text => refused = text);
        host_.Step();
        Input.SendText("😀");
        host_.Step();
        Input.SendKey(Key.ENTER);
        TestHost.Await(() => refused == "Hana😀");
        Input.SendKey(Key.BACKSPACE);       // both halves
        host_.Step();
        Input.SendKey(Key.ENTER);
        TestHost.Await(() => taken == "Hana");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_that_waits_allocates_nothing(bool text)
    {
        if (text)
        {
            QxUtil.InputText.Open("old", 8, static _ => { });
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
        string? taken = null;
        QxUtil.InputText.Open("old", 8, text => taken = text);
        host_.Step();
        Input.SendText("new");
        Input.SendBack();
        TestHost.Await(() => !QxUtil.InputText.IsOpen);
        Assert.Null(taken);
    }

    private sealed class WaitingWindow(Func<bool> ends, Action on_end) : Popup.BaseWindow(on_end)
    {
        public override void Update() => Done = ends();
    }

    private sealed class CancellingWindow(Action on_end) : Popup.BaseWindow(on_end)
    {
        public override void Update() => Popup.System.Cancel();
    }
}
