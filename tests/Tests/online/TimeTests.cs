using Network;
using Server;

namespace Tests.Online;

/// <summary>The server's clock moves under a player: a new day, a journey westward, a wrong date that is put right.</summary>
public sealed class TimeTests : ServerTest
{
    private const int WELCOME_BACK = 5;

    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    [InlineData(24 * 3)]
    public async Task A_clock_that_is_set_back_stops_nothing_and_brings_no_day_twice(int hours)
    {
        HuntGround.Open(server_.Server, device_.Key);
        await device_.Send<ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, new ApiGetPvpDatas.SendData());
        FullBox.Change(server_.Server, device_.Key, account =>
        {
            (account.stamina, account.stamina_at, account.hunt_shortcuts, account.pvp.last) = (5, server_.Now, 2, server_.Now);
            account.supports.ForEach(slot => slot.receive_at = Rules.Text(server_.Now));
        });
        var leader = (await device_.All()).cards![0].uid;
        await device_.Send<ApiTreasureHuntStart.ResultData>(ApiTreasureHuntStart.method, new ApiTreasureHuntStart.SendData { treasure_hunt_id = HuntGround.CORNER, leader_uids = [leader] });
        var presents = (await device_.All()).present_count;

        server_.Now = server_.Now.AddHours(-hours);
        var (started, hunt) = (server_.Now, (await Login()).treasure_hunt!);
        Assert.Equal(started.AddMinutes(1), Rules.Time(hunt.finish_at));
        server_.Now = started.AddMinutes(1);
        await device_.Send<ApiTreasureHuntFinish.ResultData>(ApiTreasureHuntFinish.method, new ApiTreasureHuntFinish.SendData { log_id = hunt.log_id });
        server_.Now = started.AddHours(1);
        Assert.True((await Login()).stamina!.stamina > 5);
        Assert.NotEmpty((await device_.Send<ApiReceiveAllSupportReward.ResultData>(ApiReceiveAllSupportReward.method, new ApiReceiveAllSupportReward.SendData())).slots!);
        var enemy = (await device_.Send<ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, new ApiGetPvpDatas.SendData())).enemy![0];
        await device_.Send<ApiPvpStart.ResultData>(ApiPvpStart.method, new ApiPvpStart.SendData { rank = enemy.rank });

        server_.Now = server_.Now.AddHours(hours);
        await Login();
        server_.Now = server_.Now.AddDays(1);
        Assert.Equal(0, (await device_.Login()).treasure_shortcut_count);
        Assert.True((await device_.All()).present_count > presents);

        // Still the same day: what was counted stays, and no bonus comes again.
        async Task<ApiLogin.ResultData> Login()
        {
            var result = await device_.Login();
            Assert.Equal(2, result.treasure_shortcut_count);
            Assert.DoesNotContain(result.login_bonus!, static bonus => bonus.is_disp);
            Assert.Equal(presents, (await device_.All()).present_count);
            return result;
        }
    }

    /// <summary>Their time runs out, but it wasn't that late.</summary>
    [Fact]
    public async Task A_wrong_date_that_is_put_right_costs_no_present()
    {
        var presents = await Presents();
        Assert.NotEmpty(presents);
        server_.Now = server_.Now.AddDays(40);
        await device_.Login();
        Assert.Empty(presents.Intersect(await Presents()));
        server_.Now = server_.Now.AddDays(-40);
        await device_.Login();
        Assert.Subset((await Presents()).ToHashSet(), presents.ToHashSet());

        async Task<int[]> Presents() => Array.ConvertAll((await device_.All()).presents!, static present => present.uid);
    }

    [Fact]
    public async Task A_date_that_comes_again_brings_no_login_bonus()
    {
        await Bonuses(11);      // in the next festival
        await Bonuses(0);
        await Bonuses(2);
        Assert.Empty(await Bonuses(11));
        await Bonuses(-30);
        Assert.Empty(await Bonuses(11));
        await Bonuses(-30);
        var next = await Bonuses(12);
        Assert.NotEmpty(next);
        Assert.DoesNotContain(WELCOME_BACK, next);
        Assert.Contains(WELCOME_BACK, await Bonuses(30));
        Assert.Empty(await Bonuses(10));    // of a festival that had ended by then, too
    }

    /// <summary>The clock was days ahead for a moment, then the player stayed away.</summary>
    [Theory]
    [InlineData(1, 14)]
    [InlineData(10, 16)]
    public async Task A_day_that_came_too_early_hides_no_absence(int early, int back)
    {
        await Bonuses(early);
        await Bonuses(0);
        Assert.Contains(WELCOME_BACK, await Bonuses(back));
    }

    [Fact]
    public async Task A_month_that_ends_twice_pays_once()
    {
        server_.Now = new(2026, 4, 30, 12, 0, 0);
        await Fight();
        server_.Now = server_.Now.AddDays(1);
        Assert.Equal(202604, (await Fight()).last_season!.pvp_id);
        var presents = (await device_.All()).present_count;
        for (var i = 0; i < 2; i++)
        {
            server_.Now = server_.Now.AddDays(-1).AddHours(1);
            Assert.Equal((202604, null), await Look());
            server_.Now = server_.Now.AddDays(1);
            Assert.Equal((202605, null), await Look());
        }
        Assert.Equal(presents, (await device_.All()).present_count);
        server_.Now = server_.Now.AddMonths(1);
        Assert.Equal((202606, 202605), await Look());

        async Task<(int Now, int? Last)> Look()
        {
            await device_.Login();
            var open = await device_.Send<ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, new ApiGetPvpDatas.SendData());
            return (open.pvp_id, open.last_season?.pvp_id);
        }

        async Task<ApiGetPvpDatas.ResultData> Fight()
        {
            await device_.Login();
            var open = await device_.Send<ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, new ApiGetPvpDatas.SendData());
            await device_.Send<ApiPvpStart.ResultData>(ApiPvpStart.method, new ApiPvpStart.SendData { rank = open.enemy![0].rank });
            return open;
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    public async Task Clubs_answer_by_a_clock_that_was_set_back_and_bring_no_gift_twice(int hours)
    {
        var clubs = (await Club()).clubs!;
        var club = clubs.search!.First(club => club.condition == (int)Id.CLUB_ENTRY_CONDITION.APPLICATION && clubs.invitations!.All(invitation => invitation.id != club.id));
        await device_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = club.id });
        server_.Now = server_.Now.AddHours(-hours).AddMinutes(5);
        Assert.Equal(club.id, (await Club()).club?.id);
        server_.Now = server_.Now.AddHours(hours);
        var gifts = (await Club()).gifts!.Length;
        server_.Now = server_.Now.AddHours(-hours);
        Assert.Equal(gifts, (await Club()).gifts!.Length);

        Task<ApiUserClubData.ResultData> Club() => device_.Send<ApiUserClubData.ResultData>(ApiUserClubData.method, new ApiUserClubData.SendData());
    }

    /// <summary>The game shows a day's missions until the next login. What doesn't hang on the day goes on.</summary>
    [Fact]
    public async Task Who_asks_for_yesterdays_things_hears_of_the_new_day()
    {
        var tables = server_.Server.Rules.Tables;
        var daily = tables.Mission.Values.First(row => row.conditions == (int)MissionCondition.WIN_QUEST && tables.MissionTab[row.tab] is { type: (int)Id.MISSION_TYPE.DAILY, schedule: 0 });
        FullBox.Change(server_.Server, device_.Key, account => account.missions.Add(new() { mission_id = daily.id, count = daily.goal }));
        server_.Now = server_.Now.AddDays(1);

        var collect = new ApiGetMissionReward.SendData { mission_id = daily.id };
        Assert.Equal(("MISSION", ResultCode.DATE_CHANGE_ERROR), (await Code(ApiGetMissionReward.method, collect), device_.Result));
        Assert.Equal(("MISSION", ResultCode.DATE_CHANGE_ERROR), (await Code(ApiGetMissionRewardAll.method, new ApiGetMissionRewardAll.SendData { tab_id = daily.tab }), device_.Result));
        Assert.Equal("", await Code(ApiStaminaRecover.method, new ApiStaminaRecover.SendData { item_uid = -1 }));
        await device_.Login();
        Assert.Equal(("MISSION", ResultCode.ERROR_API), (await Code(ApiGetMissionReward.method, collect), device_.Result));
    }

    /// <summary>The login bonuses that a day brings, counted from the first.</summary>
    private async Task<int[]> Bonuses(int day)
    {
        server_.Now = PlayDay.Noon.AddDays(day);
        return [.. (await device_.Login()).login_bonus!.Where(static bonus => bonus.is_disp).Select(static bonus => bonus.login_bonus_id)];
    }
}
