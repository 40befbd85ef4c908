namespace Tests;

public sealed class SmallHelpersTests
{
    [Theory]
    // points to add, in the gauge, its length, points a frame -> frames, points left in the gauge, level-ups
    [InlineData(5, 8, 10, 1, 5, 3, 1)]
    [InlineData(25, 8, 10, 4, 7, 3, 3)]
    [InlineData(2, 8, 10, 9, 1, 0, 1)]
    [InlineData(0, 8, 10, 1, 1, 8, 0)]     // nothing gained: no point, no level-up
    [InlineData(5, 0, 0, 1, 1, 0, 0)]
    public void A_gauge_fills_and_starts_afresh(int add, int now, int length, int frame, int frames, int left, int full)
    {
        var calls = new List<int>();
        var updates = 0;
        GaugeAdder Create() => new(add, now, length, frame) { OnGaugeFull = calls.Add, DispUpdate = () => updates++ };

        var gauge = Create();
        while (!gauge.Done)
        {
            var before = calls.Count;
            gauge.UpdateMain();
            Assert.Equal(calls.Count > before, gauge.IsLvUpTiming);
        }
        gauge.UpdateMain();

        Assert.Equal(frames, updates);
        Assert.Equal(Enumerable.Range(1, full), calls);
        Assert.Equal(length - left, gauge.RestNum);
        calls.Clear();
        var skipped = Create();
        skipped.Skip();
        Assert.Equal((gauge.Rate, full), (skipped.Rate, calls.Count));
    }

    [Fact]
    public void Only_numbered_places_are_filled()
    {
        Assert.Equal("a-{1}-c", StringFormat.Format("{0}-{1}-{2}", "a", null, "c"));
        Assert.Equal("{x}  {", StringFormat.Format("{x} {0} {", (string?)null));
        Assert.Equal("1 b {10}", StringFormat.Format("{0} {1} {10}", ["1", "b"]));
        Assert.Equal("k b", StringFormat.Format("{10} {1}", "a b c d e f g h i j k l".Split(' ')));
    }
}
