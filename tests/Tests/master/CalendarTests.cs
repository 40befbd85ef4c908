using Content.Master;

namespace Tests;

/// <summary>Festivals and offers that come again, as one sees them on some days.</summary>
public sealed class CalendarTests
{
    [Theory]
    [InlineData(2, "2026-07-01", "2026-07-01", "2026-07-10")]       // kites
    [InlineData(2, "2026-07-17", "2026-07-01", "2026-07-10")]       // over, and their board is still open
    [InlineData(3, "2026-07-17", "2026-07-01", "2026-07-17")]
    [InlineData(2, "2026-07-18", "2026-09-01", "2026-09-10")]
    [InlineData(14, "2026-12-18", "2027-02-01", "2027-02-10")]
    [InlineData(6, "2028-02-29", "2028-02-01", "2028-02-29")]       // the tower, all month
    [InlineData(28, "2026-04-15", "2026-04-16", "2026-04-30")]
    [InlineData(13, "2026-07-06", "2026-07-11", "2026-07-12")]      // weekends
    [InlineData(13, "2026-07-12", "2026-07-11", "2026-07-12")]
    public void A_line_shows_the_round_that_runs_or_comes_next(int schedule, string day, string first, string last)
    {
        var round = Calendar.Ours.On(DateOnly.Parse(day)).Single(entry => entry.Line.Int("id") == schedule).Round;

        Assert.Equal((DateOnly.Parse(first), DateOnly.Parse(last)), (round.First, round.Last));
    }
}
