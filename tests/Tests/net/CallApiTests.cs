using Network;

namespace Tests;

[Collection("Host")]
public sealed class CallApiTests : IDisposable
{
    private readonly TemporaryFolder folder_ = new();
    private readonly OnlineGame game_ = new();

    public CallApiTests()
    {
        SaveLoad.Clear();
        SaveLoad.Load();
        PlayerRows.Start();
    }

    public void Dispose()
    {
        game_.Dispose();
        folder_.Dispose();
    }

    private string Paths => string.Join(' ', game_.Peer.Forms.Select(static form => form.Path));

    /// <summary>All that the home screen shows is there when the login is over; after it, an unchanged power is not reported again.</summary>
    [Fact]
    public void The_login_ends_after_everything_has_been_fetched()
    {
        const string LISTS = "/shop/get_list /club/get_club_data /kinomaru/get_datas /kinomaru/get_kinomaru_status";
        game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiLogin.ResultData { session_id = "s", time = "2026-03-04 10:00:00", level = 1, total_power = 5 })));
        for (var i = 0; i < 5; i++)
        {
            game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiMissionList.ResultData())));
        }
        game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiGetAllList.ResultData { cards = [PlayerRows.Card(1, 10)], present_count = 2, presents = [] })));
        var ends = 0;

        CallApi.Login(() => ends++);
        OnlineGame.StepUntil(() => ends > 0);

        Assert.Equal($"/user/login {LISTS} /event/get_mid_power_up_list /user/get_all_list /user/set_total_power", Paths);
        Assert.Equal((1, 1, 2026), (ends, UserData.Card.Count, GameUtil.NowTime.Year));
        Assert.Equal(UserData.Player.TotalCombatPower, Wire.Decode<ApiSetTotalPower.SendData>(game_.Peer.Forms[^1].Body())!.total_power);

        game_.Peer.Forms.Clear();
        CallApi.ApiMidPowerUpList(() => ends++);
        CallApi.ApiSetTotalPower(() => ends++);
        Assert.Equal((3, ""), (ends, Paths));
    }

    [Fact]
    public void A_story_that_is_read_to_its_end_is_a_milestone()
    {
        PlayerRows.Start(static datas => datas.AdjustTrack =
        [
            new() { id = 1, token = "story", type = Id.ADJUST_TYPE.SCENARIO, param1 = 7, param2 = 0, enable = 1 },
            new() { id = 2, token = "event", type = Id.ADJUST_TYPE.EVENT_CLEAR, param1 = 7, param2 = 0, enable = 1 },
        ]);
        AdjustUtil.Init();
        game_.Peer.Answers.Enqueue(static form => (200, Peer.Success(form, new ApiStoryComplete.ResultData())));
        var is_over = false;
        CallApi.ApiStoryComplete(7, () => is_over = true);
        OnlineGame.StepUntil(() => is_over);

        Assert.Equal(["story", "event"], AdjustUtil.Sent);
    }

    /// <summary>A list counts as fresh only once its answer is there.</summary>
    [Fact]
    public void A_list_that_failed_is_asked_for_again()
    {
        game_.Peer.Answers.Enqueue(_ => (200, Peer.Answer(1004)));
        var ends = 0;
        var failed = false;
        CallApi.ApiGetTopRanking(() => ends++, () => failed = true);
        game_.Windows.TapUntil(1, () => failed);

        CallApi.ApiGetTopRanking(() => ends++);
        OnlineGame.StepUntil(() => ends == 1);
        CallApi.ApiGetTopRanking(() => ends++);

        Assert.Equal((2, 2), (ends, game_.Peer.Forms.Count));
    }

    [Fact]
    public void Further_pages_of_past_seasons_are_always_fetched()
    {
        var ends = 0;
        CallApi.ApiGetOldRankings(0, true, () => ends++);
        OnlineGame.StepUntil(() => ends == 1);
        CallApi.ApiGetOldRankings(0, true, () => ends++);
        CallApi.ApiGetOldRankings(1, false, () => ends++);
        OnlineGame.StepUntil(() => ends == 3);

        Assert.Equal([0, 1], game_.Peer.Forms.Select(static form => Wire.Decode<ApiGetOldRankings.SendData>(form.Body())!.page));
    }

    /// <summary>From the frame in which a request is made nothing can be touched, and a moment after its answer everything can.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // it waits behind one that the player needn't wait for,
    public void A_request_holds_touch_back_at_once(bool queued)
    {
        Icon.Touch = false;
        var (first, asked) = (queued ? new ApiGetServerTime { IsAsync = true } : null, new List<ApiMissionList>());
        game_.Host.Step(queued ? 2 : 0);
        Assert.True(Qx.Touch.Enable);
        game_.Host.OnDraw = () =>
        {
            if (Qx.Touch.Enable)        // a screen that asks at every tap
            {
                asked.Add(new ApiMissionList());
                WebUtility.Connect(asked[^1]);
                Assert.False(Qx.Touch.Enable);
            }
        };
        game_.Host.Step(3);
        OnlineGame.StepUntil(() => asked[0].Done);
        Assert.Single(asked);
        Assert.True(first is null or { Done: true });
        game_.Host.OnDraw = null;
        OnlineGame.StepUntil(() => Qx.Touch.Enable);
        Icon.Touch = true;
    }

    /// <summary>An answer may ask for more: no tap comes in between.</summary>
    [Fact]
    public void Touch_stays_off_between_an_answer_and_the_request_that_it_leads_to()
    {
        Icon.Touch = false;
        var (is_over, is_asked, taps) = (false, false, 0);
        WebUtility.Connect(new ApiGetServerTime { IsAsync = true }, _ =>
        {
            is_asked = true;
            WebUtility.Connect(new ApiMissionList(), _ => is_over = true);
        });
        game_.Host.OnDraw = () => taps += is_asked && Qx.Touch.Enable ? 1 : 0;
        OnlineGame.StepUntil(() => is_over);
        Assert.Equal(0, taps);
        game_.Host.OnDraw = null;
        Icon.Touch = true;
    }
}
