using Engine;

namespace Tests.Ui;

[Collection("Host")]
public sealed class PanelTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();

    public void Dispose()
    {
        Mistakes.Contained = false;
        host_.Dispose();
    }

    /// <summary>It had already stopped listening when it failed: it begins anew. Failing again at once ends in the error window.</summary>
    [Fact]
    public void A_panel_that_fails_once_takes_taps_again()
    {
        Mistakes.Contained = true;
        var (panel, is_hopeless) = (new Panel(), false);
        Mistakes.Hopeless += () => is_hopeless = true;
        host_.OnDraw = panel.UpdateMain;
        panel.Open(null);
        host_.Step(3);

        panel.Fails = true;
        host_.Step(3);
        Assert.True(panel.IsListening);
        Assert.False(is_hopeless);

        panel.Fails = true;
        host_.Step(3);
        Assert.True(is_hopeless);
    }

    /// <summary>The next screen opens when the one before it has gone out, and is asked only once: nobody may stand before an empty screen.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_panel_that_cannot_open_leads_to_the_error_window(bool fails_in_init)
    {
        Mistakes.Contained = true;
        var (panel, next, is_hopeless) = (new Panel(), new Stillborn(fails_in_init), false);
        Mistakes.Hopeless += () => is_hopeless = true;
        host_.OnDraw = panel.UpdateMain;
        panel.Open(null);
        host_.Step(3);

        panel.Close(() => next.Open(null));
        host_.Step(3);

        Assert.True(is_hopeless);
    }

    private sealed class Stillborn(bool fails_in_init) : UIBaseInOut
    {
        public override bool Ready => true;

        public override void Init() => Fail(fails_in_init);

        public override void DispIn() => Fail(!fails_in_init);

        private static void Fail(bool fails)
        {
            if (fails)
            {
                throw new InvalidOperationException("another mistake, made on purpose");
            }
        }
    }

    private sealed class Panel : UIBaseInOut
    {
        public bool IsListening { get; private set; }

        public bool Fails { get; set; }

        public override bool Ready => true;

        public override void DispIn() => IsListening = true;

        protected override void UpdateUI()
        {
            if (Fails && IsListening)
            {
                Fails = IsListening = false;
                throw new InvalidOperationException("a mistake, made on purpose");
            }
        }
    }
}
