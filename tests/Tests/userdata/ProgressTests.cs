using Network;
using Tests.Ui;
using static Id.DIFFICULTY_TYPE;

namespace Tests;

/// <summary>Quests, stories, missions, flags, lotteries and the modes, as the server reports them.</summary>
[Collection("Host")]
public sealed class ProgressTests : IDisposable
{
    private const int COINS = 12;       // the limit of the daily quests for them

    private readonly TemporaryFolder folder_ = new();

    public ProgressTests()
    {
        SaveLoad.Clear();
        SaveLoad.Load();
        PlayerRows.Start(datas =>
        {
            datas.Card = [.. datas.Card, new() { id = 12002, chara = 1 }];
            datas.CardSkill = [new() { id = 120021, card_id = 12002, slot = 1 }, new() { id = 120023, card_id = 12002, slot = 3 }];
            datas.QuestArea = [new() { id = 300 }, new() { id = 100 }, new() { id = 200 }, new() { id = 50, type = Id.QUEST_TYPE.DAILY }];
            datas.Quest =
            [
                new() { id = 1, area = 300 }, new() { id = 2, area = 300 }, new() { id = 3, area = 100 }, new() { id = 4, area = 200 },
                new() { id = 5, area = 300, difficulty = HARD }, new() { id = 900, area = 50 },
            ];
            datas.Drop = [new() { id = 1, quest_id = 900 }, new() { id = 2, quest_id = 1 }, new() { id = 3, quest_id = 900 }];
            datas.Flags =
            [
                new() { id = 7, type = Id.FLAG_TYPES.AREA_OPEN, param1 = 3 }, new() { id = 5, type = Id.FLAG_TYPES.AREA_OPEN, param1 = 1 },
                new() { id = 6, type = Id.FLAG_TYPES.CONTENTS_OPEN, param1 = 1 }, new() { id = 8, type = Id.FLAG_TYPES.CONTENTS_OPEN, param1 = 2, param2 = 2 },
                new() { id = (int)Id.FLAGS.STORE_REVIEW, type = Id.FLAG_TYPES.STORE_REVIEW },
            ];
            datas.MissionTab = [new() { id = 1 }, new() { id = 2, schedule = 4 }];
            datas.Mission = [new() { id = 1, tab = 1, goal = 3 }, new() { id = 2, tab = 2, goal = 1 }];
            datas.MissionSchedule = [new() { id = 4 }];
            datas.NovelChapters = [new() { id = 1 }];
            datas.NovelStories =
            [
                new() { id = 1, chapter = 1, cond = (int)Id.STORY_CONDITION.STAR }, new() { id = 2, chapter = 1, cond = (int)Id.STORY_CONDITION.QUEST_START },
            ];
            datas.CurrencyType = [new() { id = 1, item_type_id = Id.ITEM_TYPES.PAY_CURRENCY }, new() { id = 2, item_type_id = Id.ITEM_TYPES.FREE_CURRENCY }, new() { id = 4, item_type_id = Id.ITEM_TYPES.ITEM, item_id = PlayerRows.MATERIAL }];
            datas.Gacha = [new() { id = 1, type = Id.GACHA_TYPE.TWO_BTN, btn1 = 1, btn2 = 2, btn3 = -1, lmt_btn = -1 }, new() { id = 2, type = Id.GACHA_TYPE.STEPUP }];
            datas.GachaBtn =
            [
                new() { id = 1, currency1 = Id.CURRENCY_TYPE.ITEM_GACHA, num1 = 1, currency2 = Id.CURRENCY_TYPE.CURRENCY, num2 = 300 },
                new() { id = 2, currency1 = Id.CURRENCY_TYPE.CURRENCY, num1 = 300, currency2 = Id.CURRENCY_TYPE.UNDEFINE, limit = 5, day_limit = 2 },
            ];
            datas.GachaStepUp = [new() { id = 1, gacha = 2, cnt = 1, btn = 2 }, new() { id = 2, gacha = 2, cnt = 2, btn = 2 }];
            datas.MissionKinomaru = [new() { id = 1, goal = 5, type = Id.KINOMARU_TYPE.ITEM_DELIVERY }, new() { id = 2, type = Id.KINOMARU_TYPE.CHARA }];
            datas.KinomaruLevel = [new() { id = 1 }, new() { id = 2, point = 100 }];
            datas.Event = [new() { id = 60, type = Id.EVENT_TYPE.TOWER }];
            datas.Tower = [new() { id = 1, event_id = 60, area = 9 }];
            datas.EventLimit = [new() { id = 1, lv_min = 10, lv_max = 20 }];
            datas.ShopTab = [new() { id = 2 }];
            datas.Subscription =
            [
                new() { id = 1, type = (int)Id.SUBSCRIPTION_TYPE.ADD_ITEM, param_1 = COINS, quantity = 50 }, new() { id = 2, type = (int)Id.SUBSCRIPTION_TYPE.ADD_LIMIT, param_1 = COINS, quantity = 1 },
                new() { id = 3, type = (int)Id.SUBSCRIPTION_TYPE.ADD_LIMIT, param_1 = COINS, quantity = 2 }, new() { id = 4, type = (int)Id.SUBSCRIPTION_TYPE.ADD_LIMIT, param_1 = COINS + 1, quantity = 9 },
            ];
            datas.Shop = [new() { id = 1, count_limit = 3, reset_type = 1, price = 100, currency_type = 2 }, new() { id = 2, limit_id = 1 }];
        });
    }

    public void Dispose() => folder_.Dispose();

    private static void Quests(params (int Id, int Stars)[] quests)
        => UserData.Quest.SetData([.. quests.Select(quest => new ApiGetOpenedQuest.ResultQuestsData { id = quest.Id, achievement = quest.Stars })], null, null, first: true);

    [Fact]
    public void Quests_open_and_are_cleared()
    {
        var quest = UserData.Quest;
        Assert.Equal([100, 200, 300], quest.AreaTable);
        Assert.Equal(-1, quest.NowAreaIndex[0]);
        Quests((1, 3), (2, 0), (3, 7), (12345, 1));
        Assert.Equal((QuestData.StageState.Star3, QuestData.StageState.Enable, QuestData.StageState.Enable), (quest[1], quest[2], quest[3]));
        Assert.Equal((0, 3, 6, true, false), (quest.NowAreaIndex[0], quest.GetStarNum(300, NORMAL), quest.GetStarMax(300, NORMAL), quest.IsNext(300, NORMAL), quest.ContainsKey(12345)));
        Assert.Equal((true, true, false), (quest.IsHardLock, quest.IsLockArea(100, HARD), quest.IsLockArea(100, NORMAL)));
        Quests((1, 1), (2, 1), (3, 1));
        Assert.Equal(1, quest.NowAreaIndex[0]);     // nothing is open: the last area before the locked one
        Quests((3, 1), (900, 0));
        Assert.False(quest.CheckEnableQuest);       // a hall is no stage of the main story

        quest.SetData(new Api.CommonResultQuestLimitData { limit_id = 12, limit = 4 });
        Assert.Equal((4, -1), (quest.GetRemainCount(12, 1), quest.GetRemainCount(13, 1)));
        quest.SetData(new Api.CommonResultQuestLimitData { limit_id = 12, quest_id = 1, limit = 2 });
        Assert.Equal((2, 4), (quest.GetRemainCount(12, 1), quest.GetRemainCount(12, 2)));
        quest.SetData(null, null, [new() { area = 100, difficulty = 1, received_reward_nums = [1, 3] }], false);
        Assert.Equal([true, false, true], Enumerable.Range(0, 3).Select(number => quest.CheckAreaMissionRecv(100, HARD, number)));
        quest.ClearCountAdd(1, int.MaxValue);
        quest.ClearCountAdd(1, 1);
        Assert.Equal(int.MaxValue, quest.GetBossAreaClearCount(300));
    }

    /// <summary>As on the server, which counts the plays down.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4, 2)]              // a play more
    [InlineData(5, 3, 2)]           // of two for the same quests, the first counts
    [InlineData(3, 1, 4)]           // rice balls, and a pass for something else
    public void A_pass_adds_daily_plays(int plays, params int[] held)
    {
        UserData.Subscription.SetData([.. held.Select(static id => new Api.CommonSubscriptionResultData { subscription_id = id, finish_at = "2099-01-01 00:00:00" })]);

        Assert.Equal((plays, plays), UserData.Quest.GetPlays(COINS, -1, 3));
    }

    [Fact]
    public void Areas_open_with_a_playable_quest_and_contents_with_a_cleared_one()
    {
        Assert.Equal((-1, -1), (UserData.Flags.AreaTriggerCheck(), UserData.Flags.ContentTriggerCheck()));
        Quests((1, 0), (2, 3), (3, 0));
        Assert.Equal((7, -1), (UserData.Flags.AreaTriggerCheck(), UserData.Flags.ContentTriggerCheck()));
        UserData.Flags.SetData([7, 99]);
        Quests((1, 1));
        Assert.Equal((5, 6), (UserData.Flags.AreaTriggerCheck(), UserData.Flags.ContentTriggerCheck()));
        UserData.Flags.SetData([6]);
        Assert.Equal(-1, UserData.Flags.ContentTriggerCheck());     // the other one waits for its schedule
    }

    [Fact]
    public void Missions_follow_the_server()
    {
        var missions = UserData.Mission;
        missions.SetData([new() { mission_id = 1, count = 3 }, new() { mission_id = 2 }, new() { mission_id = 99 }]);
        Assert.Equal((2, 1, 1, true), (missions.Count, missions.CountNoReceive(), missions.CountNoAchieveOfEvent(4), missions.CheckNewEventId()));
        missions.SetRcvd([1, 99]);
        missions.EventNewFlagDown();
        Assert.Equal((0, 1, false), (missions.CountNoReceive(), missions.CountAchieveOfTab(1), missions.CheckNewEventId()));
        missions.SetData(new Api.CommonMissionResultData { mission_id = 1, count = 3 });
        Assert.Equal(1, missions.CountNoReceive());
    }

    [Fact]
    public void Stories_are_read_once_and_some_wait_for_their_announcement()
    {
        UserData.Story.SetEnable([1, 2, 99]);
        Assert.Equal(1, UserData.Story.GetUnReadCount());
        UserData.Story.RemoveLock(2);
        UserData.Story.SetData(1, true);
        UserData.Story.SetData(99, true);
        Assert.Equal((1, false), (UserData.Story.GetUnReadCount(1), UserData.Story.ContainsKey(99)));
    }

    [Fact]
    public void A_lottery_takes_the_second_price_when_the_first_cannot_be_paid()
    {
        UserData.Player.SetCurrency(0, 300);
        UserData.Gacha.SetData([new() { gacha_id = 1, step = 1, buttons = [new() { button_id = 2, count = 4, day_count = 1 }, new() { button_id = 9 }] }, new() { gacha_id = 2, step = 2 }, new() { gacha_id = 99 }]);
        var gacha = UserData.Gacha[1];
        Assert.Equal((2, 4, 2, 2), (UserData.Gacha.Count, gacha.Btns.Length, gacha.BtnCnt, UserData.Gacha[2].BtnCnt));
        var (ticket, currency) = (gacha.Btns[0], gacha.Btns[1]);
        Assert.Equal((Id.CURRENCY_TYPE.CURRENCY, 300, 1), (ticket.CurType, ticket.Num, currency.CanBuyNum));
        UserData.Item.SetData(PlayerRows.Item(PlayerRows.MATERIAL, 1));
        Assert.Equal((1, PlayerRows.MATERIAL), (ticket.Num, ticket.ItemId));

        UserData.GachaResult.Clear();
        UserData.Card.SetData(PlayerRows.Card(1, 10));
        UserData.GachaResult.SetData(1, 2, 1, new ApiGachaLottery.ResultData { card_ids = [10, 11, 11], receive = new() { cards = [PlayerRows.Card(2, 11)] } });
        Assert.Equal([false, true, false, true], UserData.GachaResult.Card.Take(4).Select(card => card.IsNew));
        Assert.Equal((true, false, true, 0), (currency.IsDisable, UserData.GachaResult.IsSingle, UserData.IsStoreReview, gacha.StepCnt));      // two today
        UserData.IsStoreReview = false;
    }

    [Fact]
    public void Shops_lock_what_is_sold_out()
    {
        UserData.Shop.SetData([new() { id = 2, shop = [new() { id = 1, buy = 2 }, new() { id = 2 }] }]);
        var (limited, levelled) = (UserData.Shop.GetShopItem(1)!, UserData.Shop.GetShopItem(2)!);
        Assert.Equal((false, true), (limited.IsOverLimit, levelled.IsOverLimit));
        limited.AddBuyCount(1);
        PlayerRows.PlayerLevel(30);
        Assert.Equal((true, true, false), (limited.IsOverLimit, limited.IsVisible, levelled.IsOverLimit));      // a lowest level hides the highest
    }

    [Fact]
    public void The_shrine_wants_every_item()
    {
        var shrine = UserData.Kinomaru;
        Assert.Equal((false, true), (shrine.IsClear, shrine.IsOrderEnable));
        shrine.SetData(new() { level = 1, select_count = 3, next_reset = "" }, [new() { mission_id = 2 }, new() { mission_id = 1, state = Api.KinomaruMissionState.STATE_SELECT, random = [new() { target_id = PlayerRows.BELL }, new() { target_id = PlayerRows.MATERIAL }] }]);
        UserData.Item.SetData([PlayerRows.Item(PlayerRows.BELL, 5), PlayerRows.Item(PlayerRows.MATERIAL, 4)]);
        Assert.Equal((1, false, true), (shrine.ActiveMissionIdx, shrine.IsClear, shrine.IsOrderMax));
        UserData.Item.SetData(PlayerRows.Item(PlayerRows.MATERIAL, 5));
        Assert.True(shrine.IsClear);
        shrine.Point = 90;
        Assert.Equal((10, 100), (shrine.AddLocal(30), shrine.Point));
    }

    [Fact]
    public void The_tower_remembers_its_wounded()
    {
        Assert.Null(UserData.Tower.Cards);
        UserData.Card.SetData(PlayerRows.Card(1, 10));
        UserData.Tower.SetData([new() { event_id = 60, card_uid = 5, is_dead = true }], [new() { event_id = 60, time = "0000-00-00 00:00:00" }], [new() { event_id = 60, slots = [new() { battle_num = 1, slot = 4, card_uid = 1 }, new() { battle_num = 7 }] }]);
        UserData.Tower.CheckEventId();
        Assert.Equal((60, 9, true, false), (UserData.Tower.EventId, UserData.Tower.AreaId, UserData.Tower.RecoverEnable(60), UserData.Tower.RecoverEnable(61)));
        Assert.Equal((true, false, 2), (UserData.Tower.Cards![5].IsDead, UserData.Tower.Cards[1].IsDead, UserData.Tower.Cards.Count));
        var slot = Assert.Single(UserData.Tower.Team!.SendData());
        Assert.Equal((1, 4), (slot.battle_num, slot.slot));
        UserData.Card.UpdateTeamIn();
        Assert.Equal(eUsed.Tower, UserData.Card[1].TeamUsed);
    }

    [Fact]
    public void Ranks_are_compared_with_the_last_one()
    {
        void Rank(int rank, int season_best) => UserData.Pvp.SetData(new ApiGetPvpDatas.ResultData { pvp_data = new() { rank = rank, season_best = season_best } });
        Rank(100, 100);
        Assert.Equal(100, UserData.Pvp.LastRanking);
        Rank(120, 100);
        Assert.Equal((100, false), (UserData.Pvp.LastRanking, UserData.Pvp.IsNewRecord));
        var enemy = new Api.CommonResultPvpEnemyData { rank = 100, user = new() { id = 3, name = "a", team = [new() { slot = 2, card = PlayerRows.Card(1, 10) }, new() { slot = 9 }] } };
        var opponent = new PvpTeamData(enemy, false);
        Assert.Equal((2, 1), (opponent.Slot.Index().Single(slot => !slot.Item.IsEmpty).Index, opponent.Hide.Count(static hide => hide)));
        var json = Engine.Json.ToText(new PvpBattleDatas { Enemy = enemy });
        Assert.StartsWith("""{"Enemy":{"is_npc":false,"rank":100,"user":{"id":3,"inquiry_id":""", json);
        Assert.EndsWith(""","npc":{"id":0,"npc_id":0,"name":"","rank":0,"card":0,"title_id1":0,"title_id2":0,"title_id3":0,"team":[]}}}""", json);
        Assert.Equal(10, new PvpHistoryData(new() { battle_datas = json }).Enemy.Slot[2].Main!.CardId);
        Assert.True(new PvpHistoryData(new() { battle_datas = "{" }).Enemy.Slot.All(slot => slot.IsEmpty));
    }

    [Fact]
    public void A_party_that_was_never_saved_is_the_team_of_today()
    {
        var (pvp, team) = (UserData.Pvp, UserData.Team.Current);
        team.SetTutorialData(1);
        pvp.SetData([new ApiPvpTeamList.PvpTeamData { is_defense = true, slots = [new() { card_uid = 2 }] }]);
        team.SetTutorialData(3);
        pvp.SetDefaultTeam();
        Assert.Equal((2, 3), (pvp.DefTeam!.Slot[0].MainUID, pvp.AtkTeam!.Slot[0].MainUID));
    }

    [Fact]
    public void Clubs_swap_positions_and_make_leavers_wait()
    {
        var club = UserData.Club;
        GameUtil.UpdateNowTime(GameUtil.ToDateTime("2026-03-04 10:00:00"));
        club.SetData(new ApiUserClubData.ResultData { user_id = 1, position = 1, club = new() { name = "c" }, members = [new() { id = 1, position = 1 }, new() { id = 2, position = 2 }], bbs = [new() { id = 8 }], last_bbs_id = 7 });
        Assert.Equal((true, true, Home.SubScene.Club), (club.IsCanRead, club.IsEntryableTime(), club.ClubTop));
        club.ChangeLeader(1, 2);
        Assert.Equal((2, 2, 1), (club.Position, club.MemberList![1].Position, club.MemberList[2].Position));
        club.LeaveClub();
        GameUtil.UpdateNowTime(GameUtil.ToDateTime("2026-03-05 10:00:00"));
        Assert.Equal((false, Home.SubScene.ClubSearch), (club.IsEntryableTime(), club.ClubTop));
        GameUtil.UpdateNowTime(GameUtil.ToDateTime("2026-03-05 10:00:01"));
        Assert.True(club.IsEntryableTime());
    }

    [Fact]
    public void The_tutorial_brings_its_own_team()
    {
        UserData.SetTutorialData();

        Assert.Equal((900, 900), (UserData.Battle.QuestId, UserData.Quest.QuestId));
        Assert.Equal([1, 3], UserData.Battle.DropIds);
        var card = UserData.Team.Current.Slot[0].Main!;
        Assert.Equal((0, 99, 80, 10), (card.UID, card.Lv, card.GetSkillLv(1), card.GetSkillLv(3)));
        Assert.Null(UserData.Card.GetAllowNull(0));
    }

    [Theory]
    [InlineData(Home.SubScene.CardStrength, 3, 7)]
    [InlineData(Home.SubScene.CardStrength, -1, 4)]
    [InlineData(Home.SubScene.SealStrength, 0, 47)]
    [InlineData(Home.SubScene.SealStrength, 5, 4)]
    [InlineData(Home.SubScene.PurchaseInfo, 17, 17)]
    [InlineData(Home.SubScene.StageDetail, -1, 64)]     // a daily quest
    [InlineData(Home.SubScene.Menu, -1, null)]
    [InlineData(Home.SubScene.None, -1, null)]
    public void Each_screen_has_its_help_page(Home.SubScene screen, int tab, int? page)
    {
        UserData.Quest.QuestId = 900;
        Assert.Equal(page, (int?)GameUtil.GetHelpPage(screen, tab));
    }

    [Fact]
    public void Jumps_preselect_what_their_screen_shows()
    {
        using var host = TestHost.Open();
        using var windows = new WindowKit(host);        // an address that may not be opened is told
        var backs = 0;
        GameUtil.ExecuteFunc(Id.FUNCTION_TYPE.JUMP_SUBSCENE, "Gacha", 12, () => backs++, "");
        GameUtil.ExecuteFunc(Id.FUNCTION_TYPE.JUMP_SUBSCENE, "MidEventTop", 60, () => backs++, "");
        GameUtil.ExecuteFunc(Id.FUNCTION_TYPE.OPEN_URL, "file:///etc/passwd", 0, () => backs++, "");
        Assert.Equal((12, 60, 0), (UserData.Gacha.JumpGachaId, UserData.Event.MidEventId, backs));
        Assert.Contains("file:///etc/passwd", WindowKit.Texts, StringComparison.Ordinal);
        GameUtil.ExecuteFunc(Id.FUNCTION_TYPE.JUMP_SUBSCENE, "gacha", 1, () => backs++, "");
        GameUtil.ExecuteFunc(Id.FUNCTION_TYPE.JUMP_SCENE, "7", 1, () => backs++, "");
        Assert.Equal((12, 2), (UserData.Gacha.JumpGachaId, backs));
    }
}
