namespace Tests;

/// <summary>The game day starts at four o'clock.</summary>
[Collection("Host")]
public sealed class ClockTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();

    public ClockTests() => GameRows.Build();

    public void Dispose()
    {
        host_.Dispose();
        SaveLoad.Data.Language = SaveLoad.JAPANESE;
    }

    private static DateTime At(string time) => GameUtil.ToDateTime(time);

    [Theory]
    [InlineData("2026-03-04 03:59:59", "2026-03-04 04:00:00")]
    [InlineData("2026-03-04 04:00:00", "2026-03-04 04:00:00")]
    [InlineData("2026-03-04 04:00:01", "2026-03-05 04:00:00")]
    public void The_next_day_begins(string now, string boundary)
    {
        GameUtil.UpdateNowTime(At(now));
        Assert.Equal(At(boundary), GameUtil.DateUpdateTime);
    }

    [Theory]
    [InlineData("2026-03-04 03:00:00", "2026-03-04 04:00:00", false)]
    [InlineData("2026-03-04 03:00:00", "2026-03-04 04:00:01", true)]
    [InlineData("2026-03-04 05:00:00", "2026-03-05 03:00:00", false)]
    [InlineData("2026-03-04 05:00:00", "2026-03-05 04:00:01", true)]
    public void A_game_day_has_begun_since(string last, string now, bool begun)
    {
        GameUtil.UpdateNowTime(At(now));
        Assert.Equal(begun, GameUtil.CheckDayOnce(At(last)));
    }

    [Fact]
    public void Server_time_goes_on_with_the_frames()
    {
        GameUtil.UpdateNowTime(At("2026-03-04 10:00:00"));
        host_.Step(90, seconds: 1f / 30);
        Assert.Equal(3, (GameUtil.NowTime - At("2026-03-04 10:00:00")).TotalSeconds, 0.01);
        Assert.True(GameUtil.CheckHour(At("2026-03-04 08:59:59")));
        Assert.False(GameUtil.CheckHour(At("2026-03-04 09:30:00").AddHours(1)));
    }

    [Theory]
    [InlineData("0000-00-00 00:00:00", 0)]
    [InlineData("", 0)]
    [InlineData(null, 0)]
    [InlineData("tomorrow", 0)]
    [InlineData("2020-09-10 15:00:00", 637353468000000000)]
    [InlineData("2020-9-10 15:0:0", 637353468000000000)]
    public void Dates_of_the_server_are_read(string? text, long ticks) => Assert.Equal(ticks, GameUtil.ToDateTime(text).Ticks);

    [Theory]
    //          seconds  remaining                    last login
    [InlineData(0, "COMMON_REMAIN_MINUTE 1", "COM_LOGIN_JUST {0}")]
    [InlineData(90, "COMMON_REMAIN_MINUTE 1", "COM_LOGIN_JUST {0}")]
    [InlineData(120, "COMMON_REMAIN_MINUTE 2", "COM_LOGIN_TIME_MINUTES 2")]
    [InlineData(3599, "COMMON_REMAIN_MINUTE 59", "COM_LOGIN_TIME_MINUTES 59")]
    [InlineData(3600, "COMMON_REMAIN_HOUR 1", "COM_LOGIN_TIME_HOUR 1")]
    [InlineData(86400, "COMMON_REMAIN_DAY 1", "COM_LOGIN_TIME_DAY 1")]
    [InlineData(86400 + 5 * 3600, "COMMON_REMAIN_DAY 1", "COM_LOGIN_TIME_DAY 1")]
    public void Spans_are_written_in_their_largest_unit(int seconds, string remaining, string login)
    {
        var span = TimeSpan.FromSeconds(seconds);
        Assert.Equal(remaining, GameUtil.GetRemainTime(span));
        Assert.Equal(login, GameUtil.GetLoginDateText(span));
    }

    [Fact]
    public void A_countdown_reports_each_second_once()
    {
        var texts = new List<string>();
        GameUtil.UpdateNowTime(At("2026-03-04 10:00:00"));
        var countdown = new GameUtil.RemainTime(At("2026-03-04 10:01:01"), texts.Add);
        host_.OnDraw = countdown.Update;
        host_.Step(3, seconds: 0.25f);
        host_.Step(70, seconds: 1);

        Assert.Equal("COM_REMAIN_MINUTE_SEC 1 0", texts[0]);
        Assert.Equal("COM_REMAIN_MINUTE_SEC 0 0", texts[^1]);
        Assert.Equal(texts.Distinct(), texts);
    }

    [Fact]
    public void Texts_are_shortened_and_numbers_scaled()
    {
        Assert.Equal("1234567…", GameUtil.GetCharacterLimitText("1234567890", 8));
        Assert.Equal("1234567890", GameUtil.GetCharacterLimitText("1234567890", 10));
        Assert.Equal(110, GameUtil.PercentCalc(100, 10));
        Assert.Equal(103, GameUtil.PercentCalc(99, 5));      // 103.95
    }
}
