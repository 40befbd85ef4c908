namespace Tests;

[Collection("Host")]
public sealed class ScheduleTests : IDisposable
{
    private const int NO_SCHEDULE = 9;
    private const int WEEKEND = 0b100_0001;

    private readonly TestHost host_ = TestHost.Open();      // its clock stands still between frames

    public void Dispose() => host_.Dispose();

    [Theory]
    [InlineData("2026-06-10 10:00:00", 0, false)]       // both ends are outside
    [InlineData("2026-06-10 10:00:01", 0, true)]
    [InlineData("2026-06-20 11:59:59", 0, true)]
    [InlineData("2026-06-20 12:00:00", 0, false)]
    [InlineData("2026-06-13 12:00:00", WEEKEND, true)]      // a Saturday
    [InlineData("2026-06-15 04:00:00", WEEKEND, true)]      // Monday, but the game's Sunday has not ended
    [InlineData("2026-06-15 04:00:01", WEEKEND, false)]
    [InlineData("2026-06-13 04:00:00", WEEKEND, false)]     // still the game's Friday
    [InlineData("2026-06-15 12:00:00", -1, true)]
    public void A_schedule_runs_between_its_ends_on_its_weekdays(string now, int weekdays, bool runs)
    {
        MasterRows.Build(datas => datas.EventSchedule =
            [new() { id = 1, start_at = "2026-06-10 10:00:00", finish_at = "2026-06-20 12:00:00", day_of_week = weekdays }]);
        GameUtil.UpdateNowTime(GameUtil.ToDateTime(now));

        Assert.Equal(runs, MasterData.EventSchedule[1].IsActive);
    }

    [Fact]
    public void No_schedule_is_always_except_for_campaigns_and_a_missing_one_is_never()
    {
        MasterRows.Build(datas =>
        {
            datas.EventSchedule = MasterRows.Schedules;
            datas.Quest = [.. new[] { 0, 1, 2, 3, NO_SCHEDULE }.Select(id => new MasterQuest.Items { id = id + 1, schedule_id = id })];
            datas.Card = [.. datas.Quest.Select(row => new MasterCard.Items { id = row.id, schedule_id = row.schedule_id })];
            datas.Campaign = [.. datas.Quest.Select(row => new MasterCampaign.Items { id = row.id, schedule_id = row.schedule_id })];
        });
        GameUtil.UpdateNowTime(new DateTime(2026, 6, 10));

        Assert.Equal([0, 1], MasterData.Quest.Values.Where(row => row.IsActive).Select(row => row.schedule_id));
        Assert.Equal([0, 1, 3], MasterData.Card.Values.Where(row => row.IsActive).Select(row => row.schedule_id));     // released once
        Assert.Equal([1], MasterData.Campaign.GetEnableCampaignList().Select(row => row.schedule_id));
    }

    [Fact]
    public void Events_stay_listed_while_their_rewards_can_be_exchanged()
    {
        MasterRows.Build(datas =>
        {
            datas.EventSchedule = MasterRows.Schedules;
            datas.Event =
            [
                new() { id = 1, sort_id = 5, type = Id.EVENT_TYPE.EARLY_MONTH, schedule_id = 3 },
                new() { id = 2, sort_id = 4, type = Id.EVENT_TYPE.MID_MONTH, schedule_id = 3 },
                new() { id = 3, sort_id = 3, type = Id.EVENT_TYPE.EARLY_MONTH, schedule_id = 3 },
                new() { id = 4, sort_id = 2, type = Id.EVENT_TYPE.TOWER, schedule_id = 3 },
                new() { id = 5, sort_id = 4, type = Id.EVENT_TYPE.TOWER, schedule_id = 0 },
            ];
            datas.EventEarly = [new() { event_id = 1, exchange_schedule_id = 1 }, new() { event_id = 3, exchange_schedule_id = NO_SCHEDULE }];
            datas.EventMid = [new() { event_id = 2, shop_schedule_id = 1 }];
        });
        GameUtil.UpdateNowTime(new DateTime(2026, 6, 10));

        Assert.Equal([2, 5, 1], MasterData.Event.GetEventList().Select(row => row.id));
        Assert.Equal(DateTime.MaxValue, MasterData.Event[5].Finish);        // always on: no schedule to ask
    }

    [Theory]
    [InlineData("12月31日", "2026-12-31 12:00:00", true)]
    [InlineData("12月31日", "2026-01-31 12:00:00", false)]
    [InlineData("4月5日", "2026-04-05 00:00:00", true)]
    [InlineData("5 April", "2026-04-05 00:00:00", true)]
    [InlineData("不明", "2026-04-05 00:00:00", false)]
    [InlineData("日4月", "2026-04-05 00:00:00", false)]
    [InlineData("春月5日", "2026-04-05 00:00:00", false)]
    public void Birthdays_are_read_from_their_text(string birth, string now, bool is_today)
    {
        MasterRows.Build(datas => datas.Chara = [new() { id = 1, birth = birth }]);
        GameUtil.UpdateNowTime(GameUtil.ToDateTime(now));

        Assert.Equal(is_today, MasterData.Chara[1].IsBirthDay);
    }

    [Theory]
    [InlineData(Id.CAMPAIGN_TYPES.STAMINA_CONSUME, 101, 0.5f)]      // main quests of any difficulty; the first campaign counts
    [InlineData(Id.CAMPAIGN_TYPES.STAMINA_CONSUME, 102, 0.5f)]
    [InlineData(Id.CAMPAIGN_TYPES.STAMINA_CONSUME, 201, 1)]
    [InlineData(Id.CAMPAIGN_TYPES.CARD_EXP, 101, 1)]                // very hard ones only
    [InlineData(Id.CAMPAIGN_TYPES.CARD_EXP, 102, 2)]
    [InlineData(Id.CAMPAIGN_TYPES.QUEST_CNT, 101, 1)]
    [InlineData(Id.CAMPAIGN_TYPES.QUEST_CNT, 201, 3)]               // by the shared limit
    [InlineData(Id.CAMPAIGN_TYPES.RARE_DROP, 101, 1)]               // over
    public void Campaigns_reach_their_quests(Id.CAMPAIGN_TYPES type, int quest, float factor)
    {
        BuildCampaigns();

        Assert.Equal(factor, MasterData.Campaign.GetMagQuest(type, quest));
    }

    [Fact]
    public void Campaign_lists_narrow_only_by_what_is_asked()
    {
        BuildCampaigns();
        const Id.DIFFICULTY_TYPE ANY = Id.DIFFICULTY_TYPE.UNDEFINE;
        int[] Listed(Id.QUEST_TYPE type, Id.DIFFICULTY_TYPE difficulty, int quest) =>
            [.. MasterData.Campaign.GetEnableCampaignList(type, difficulty, -1, quest).Select(row => row.id)];

        Assert.Equal([3, 2, 1], Listed(Id.QUEST_TYPE.MAIN, ANY, -1));
        Assert.Equal([2, 1], Listed(Id.QUEST_TYPE.MAIN, Id.DIFFICULTY_TYPE.NORMAL, -1));
        Assert.Equal([4], Listed(Id.QUEST_TYPE.DAILY, ANY, 201));
        Assert.Empty(Listed(Id.QUEST_TYPE.DAILY, ANY, 101));
        Assert.Equal([3, 2, 1, 4, 5], MasterData.Campaign.GetEnableCampaignList().Select(row => row.id));
        Assert.Equal(0.25f, MasterData.Campaign.GetMagStaminaRecoverCost());
        Assert.Equal(3, MasterData.Campaign.GetMagArea(Id.CAMPAIGN_TYPES.QUEST_CNT, 20));
    }

    private static void BuildCampaigns()
    {
        MasterRows.Build(datas =>
        {
            datas.EventSchedule = MasterRows.Schedules;
            datas.QuestArea = [new() { id = 10, type = Id.QUEST_TYPE.MAIN }, new() { id = 20, type = Id.QUEST_TYPE.DAILY }];
            datas.Quest =
            [
                new() { id = 101, area = 10, difficulty = Id.DIFFICULTY_TYPE.NORMAL, challenge = 4 },
                new() { id = 102, area = 10, difficulty = Id.DIFFICULTY_TYPE.VERY_HARD },
                new() { id = 201, area = 20, difficulty = Id.DIFFICULTY_TYPE.NORMAL, challenge = 7 },
            ];
            datas.Campaign =
            [
                new() { id = 1, sort_id = 2, schedule_id = 1, type = Id.CAMPAIGN_TYPES.STAMINA_CONSUME, mag = 0.5f },
                new() { id = 2, sort_id = 1, schedule_id = 1, type = Id.CAMPAIGN_TYPES.STAMINA_CONSUME, mag = 0.1f },
                new() { id = 3, sort_id = 0, schedule_id = 1, type = Id.CAMPAIGN_TYPES.CARD_EXP, mag = 2 },
                new() { id = 4, sort_id = 3, schedule_id = 1, type = Id.CAMPAIGN_TYPES.QUEST_CNT, mag = 3 },
                new() { id = 5, sort_id = 3, schedule_id = 1, type = Id.CAMPAIGN_TYPES.STAMINA_RECOVER, mag = 0.25f },
                new() { id = 6, sort_id = 9, schedule_id = 3, type = Id.CAMPAIGN_TYPES.RARE_DROP, mag = 5 },
            ];
            datas.CampaignTarget =
            [
                new() { id = 1, campaign_id = 1, param1 = (int)Id.QUEST_TYPE.MAIN },
                new() { id = 2, campaign_id = 2, param1 = (int)Id.QUEST_TYPE.MAIN, param3 = 10 },
                new() { id = 3, campaign_id = 3, param1 = (int)Id.QUEST_TYPE.MAIN, param2 = (int)Id.DIFFICULTY_TYPE.VERY_HARD },
                new() { id = 4, campaign_id = 4, param1 = 7 },
                new() { id = 6, campaign_id = 6, param1 = (int)Id.QUEST_TYPE.MAIN },
            ];
        });
        GameUtil.UpdateNowTime(new DateTime(2026, 6, 10));
    }
}
