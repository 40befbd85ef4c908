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

    /// <summary>Named once: it waits for each, however late it comes, and leaves none behind.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Owners_wait_for_every_part_and_take_all_of_them_along(int late)
    {
        var (deleted, parts) = (new List<int>(), new Parts());
        var own = Enumerable.Range(0, 3).Select(i => parts.Own(new Part(() => deleted.Add(i)) { Ready = i != late })).ToArray();
        Assert.False(parts.Ready);
        own[late].Ready = true;
        Assert.True(parts.Ready);

        parts.Delete();
        parts.Delete();
        Assert.Equal([2, 1, 0], deleted);       // the last may stand in the first
    }

    /// <summary>Waiting for it would be waiting for ever.</summary>
    [Fact]
    public void A_part_that_cannot_be_loaded_is_no_part_that_is_late()
    {
        var parts = new Parts();
        parts.Own(new Part(null) { Ready = true });
        parts.Own(Qx.AePlayer.Create([], Fixture.Atlas(), autoplay: true));
        Assert.Throws<InvalidOperationException>(() => parts.Ready);
    }

    /// <summary>The window takes care of them in the same way.</summary>
    [Fact]
    public void A_window_comes_in_with_its_last_part_and_goes_with_all()
    {
        using var windows = new WindowKit(host_);
        var deleted = 0;
        var parts = new Part[] { new(() => deleted++) { Ready = true }, new(() => deleted++) };
        var window = new Window(parts);
        host_.Step(5);
        Assert.False(window.IsListening);
        parts[1].Ready = true;
        host_.Step(5);
        Assert.True(window.IsListening);
        window.Close(false);
        host_.Step(5);
        Assert.Equal((true, 2), (window.Done, deleted));
    }

    private sealed class Part(Action? on_delete) : IPart
    {
        public bool Ready { get; set; }

        public void Delete() => on_delete?.Invoke();
    }

    private sealed class Window : DialogBase
    {
        public Window(Part[] parts) : base(null, null) => Array.ForEach(parts, part => Own(part));

        public bool IsListening { get; private set; }

        protected override void UpdateUI() => IsListening = true;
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
