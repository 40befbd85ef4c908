using Network;

namespace Tests.Online;

public sealed class BattleTests() : ServerTest(debug: true)
{
    private const int FIRST = 1100101;
    private const int SECOND = 1100102;
    private const int HALL = 1201101;       // some plays a day
    private const int TOWER = 1701101;
    private const int TICKET = 201;
    private const int GEMS = -1;

    private ApiGetAllList.ResultData all_ = null!;

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        all_ = await device_.All();
    }

    [Fact]
    public async Task A_won_quest_pays_once_and_opens_the_next()
    {
        var tables = server_.Server.Rules.Tables;
        var quest = tables.Quest[FIRST];
        var stamina = (await device_.Login()).stamina!.stamina;
        var battle = await Start(FIRST);
        Assert.Equal(stamina - quest.StaminaCost, (await device_.Login()).stamina!.stamina);

        var end = Won(battle.log_id, stars: 2);
        var result = await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, end);
        var again = await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, end, again: true);
        var after = await device_.All();

        Assert.Equal(battle.drop_ids!.Select(id => tables.Drop[id].item_id), result.drop!.Select(static drop => drop.iid));
        Assert.Equal((quest.PlayerExp, result.player!.exp), (result.player.add_exp, again.player!.exp));
        Assert.Equal(5, result.charas!.Length);
        Assert.Equal(2, result.achievement!.Length);        // a reward for each new star
        Assert.Equal(result.achievement.Select(static star => star.iid), result.bonus!.Select(static bonus => bonus.iid));       // the player sees them
        Assert.Contains(after.quests!, static won => won is { id: FIRST, achievement: 2, clear_count: 1 });
        Assert.Contains(after.quests!, static next => next is { id: SECOND, achievement: 0 });
        Assert.DoesNotContain(all_.quests!, static next => next.id == SECOND);
        Assert.All(result.rewards!.items!, item => Assert.Equal(item.quantity, after.items!.First(held => held.uid == item.uid).quantity));

        Assert.Equal("BATTLE", await Code(ApiBattleFinish.method, end));     // a new wish for an old battle
    }

    [Fact]
    public async Task A_lost_quest_gives_nothing()
    {
        var battle = await Start(FIRST);
        var result = await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, new ApiBattleFinish.SendData { log_id = battle.log_id, battle_result = ApiBattleFinish.BattleResult.LOSE });

        Assert.Equal((0, 0, 0), (result.player!.add_exp, result.drop!.Length, result.story_ids!.Length));
        Assert.Null(result.rewards!.items);
        Assert.DoesNotContain((await device_.All()).quests!, static won => won.clear_count > 0);
    }

    [Fact]
    public async Task A_battle_begins_and_ends_by_right()
    {
        var other = await server_.Player();
        var theirs = await other.Send<ApiBattleStart.ResultData>(ApiBattleStart.method, Begin(FIRST, (await other.All()).teams![0].uid));
        (string Code, ApiBattleStart.SendData Send)[] starts =
        [
            ("TEAM", Begin(FIRST, (await other.All()).teams![0].uid)),
            ("TEAM", Begin(FIRST, all_.teams!.Single(static team => team.num == 1).uid)),      // nobody in it
            ("QUEST", Begin(SECOND)),
            ("QUEST", Begin(TOWER)),
            ("QUEST", Begin(1)),
            ("SUPPORT", Begin(FIRST, support: 99999990)),
        ];
        foreach (var (code, send) in starts)
        {
            Assert.Equal((code, send.quest_id), (await Code(ApiBattleStart.method, send), send.quest_id));
        }
        var supports = await device_.Send<ApiGetSupportList.ResultData>(ApiGetSupportList.method, new ApiGetSupportList.SendData());
        var friend = supports.users!.First(static user => user.supports!.Length > 0).supports![0].uid;
        var battle = await device_.Send<ApiBattleStart.ResultData>(ApiBattleStart.method, Begin(FIRST, support: friend));

        Assert.Equal("BATTLE", await Code(ApiBattleFinish.method, Won(theirs.log_id, 3)));
        Assert.Equal("BATTLE", await Code(ApiBattleFinish.method, Won(battle.log_id, 4)));
        Assert.Equal("BATTLE", await Code(ApiBattleFinish.method, Won(battle.log_id, 0)));
        Assert.Equal("", await Code(ApiBattleFinish.method, Won(battle.log_id, 3)));

        await device_.Send<DebugApiChangeStamina.ResultData>(DebugApiChangeStamina.method, new DebugApiChangeStamina.SendData { stamina = 1 });
        Assert.Equal("STAMINA", await Code(ApiBattleStart.method, Begin(FIRST)));
    }

    [Fact]
    public async Task Skipped_battles_cost_and_give_as_much_as_fought_ones()
    {
        var tables = server_.Server.Rules.Tables;
        var skip = new ApiBattleSkip.SendData { team_uid = all_.teams![0].uid, quest_id = FIRST, count = 3 };
        Assert.Equal("STARS", await Code(ApiBattleSkip.method, skip));
        await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, Won((await Start(FIRST)).log_id, 3));
        await device_.Send<DebugApiChangeUserLevel.ResultData>(DebugApiChangeUserLevel.method, new DebugApiChangeUserLevel.SendData { level = 40 });     // no new level fills it up
        var before = (await device_.Login()).stamina!.stamina;

        var result = await device_.Send<ApiBattleSkip.ResultData>(ApiBattleSkip.method, skip);

        Assert.Equal(7, result.use_items!.items!.Single(static item => item.item_id == TICKET).quantity);
        Assert.Equal(3 * tables.Quest[FIRST].PlayerExp, result.player!.add_exp);
        Assert.Equal(before - 3 * tables.Quest[FIRST].StaminaCost, result.use_items.stamina!.stamina);
        Assert.Contains((await device_.All()).quests!, static won => won is { id: FIRST, clear_count: 4 });

        await device_.Send<DebugApiChangeUserLevel.ResultData>(DebugApiChangeUserLevel.method, new DebugApiChangeUserLevel.SendData { level = tables.ExpPlayer.Count });
        Assert.Equal(0, (await device_.Send<ApiBattleSkip.ResultData>(ApiBattleSkip.method, skip)).player!.add_exp);        // nobody grows beyond the last level
        Assert.Equal("COUNT", await Code(ApiBattleSkip.method, new ApiBattleSkip.SendData { team_uid = skip.team_uid, quest_id = FIRST, count = -1 }));
        Assert.Equal("SHORT", await Code(ApiBattleSkip.method, new ApiBattleSkip.SendData { team_uid = skip.team_uid, quest_id = FIRST, count = 8 }));
    }

    [Fact]
    public async Task A_daily_limit_is_restored_for_a_price_and_by_the_next_day()
    {
        await device_.Send<DebugApiChangeStamina.ResultData>(DebugApiChangeStamina.method, new DebugApiChangeStamina.SendData { stamina = 900 });
        var recover = new ApiRecoverQuestLimit.SendData { quest_id = HALL, item_uid = GEMS };
        Assert.Equal("LIMIT", await Code(ApiRecoverQuestLimit.method, recover));       // nothing to restore
        var plays = Left(await device_.All());
        await Exhaust();
        Assert.Equal("LIMIT", await Code(ApiBattleStart.method, Begin(HALL)));

        var gems = (await device_.Login()).currency!.free;
        var result = await device_.Send<ApiRecoverQuestLimit.ResultData>(ApiRecoverQuestLimit.method, recover);
        Assert.Equal((plays, 1, gems - 20), (result.limit!.limit, result.limit.recover_count, result.currency!.free));
        await Exhaust();
        Assert.Equal("ITEM", await Code(ApiRecoverQuestLimit.method, new ApiRecoverQuestLimit.SendData { quest_id = HALL, item_uid = TICKET }));

        server_.Now = server_.Now.AddDays(1);
        Assert.True(Left(await device_.All()) > 0);

        int Left(ApiGetAllList.ResultData all) => all.limits!.Single(static limit => limit.limit_id == 1).limit;

        async Task Exhaust()
        {
            for (var i = 0; i < plays; i++)
            {
                var end = await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, Won((await Start(HALL)).log_id, 3));
                Assert.Equal(plays - 1 - i, end.limit!.limit);
            }
        }
    }

    /// <summary>Neither by winning others meanwhile, nor by a morning that comes too early.</summary>
    [Fact]
    public async Task A_battle_counts_for_the_day_on_which_it_began()
    {
        await device_.Send<DebugApiChangeStamina.ResultData>(DebugApiChangeStamina.method, new DebugApiChangeStamina.SendData { stamina = 900 });
        await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, Won((await Start(HALL)).log_id, 3));
        var open = await Start(HALL);
        await device_.Send<ApiBattleSkip.ResultData>(ApiBattleSkip.method, new ApiBattleSkip.SendData { team_uid = all_.teams![0].uid, quest_id = HALL, count = 1 });
        Assert.Equal("BATTLE", await Code(ApiBattleFinish.method, Won(open.log_id, 3)));

        server_.Now = server_.Now.Date.AddDays(1).AddHours(3);
        var late = await Start(HALL);
        server_.Now = server_.Now.AddHours(2);
        var left = (await device_.All()).limits!.Single(static limit => limit.limit_id == 1).limit;
        Assert.Equal(left, (await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, Won(late.log_id, 3))).limit!.limit);
    }

    /// <summary>Nobody is alone, however far they are above the others.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(90)]
    public async Task Strangers_help_at_every_level(int level)
    {
        await device_.Send<DebugApiChangeUserLevel.ResultData>(DebugApiChangeUserLevel.method, new DebugApiChangeUserLevel.SendData { level = level });
        var supports = await device_.Send<ApiGetSupportList.ResultData>(ApiGetSupportList.method, new ApiGetSupportList.SendData());
        Assert.InRange(supports.users!.Length, 5, 20);
        Assert.All(supports.users, user => Assert.InRange(Math.Abs(user.lv - level), 0, 40));
    }

    /// <summary>Each request of the shrine counts what a won quest is worth to its target, until it has enough.</summary>
    [Theory]
    [InlineData(1, "chara", 1)]
    [InlineData(1, "nobody", 0)]
    [InlineData(12, "mixed", 0)]            // cards of one sky only
    [InlineData(15, "DAYTIME", 3)]          // special moves
    [InlineData(15, "EVENING", 5)]          // of seven that count
    [InlineData(16, "EVENING", 7)]          // nor those of a card that stayed at home
    [InlineData(20, "1", 3, 1100105)]       // no more foes than stood there
    [InlineData(20, "1", 3, 1100205)]       // the same foes, stronger
    [InlineData(26, "1", 1)]
    [InlineData(28, "1100102", 0)]
    public async Task The_shrine_counts_won_quests(int mission, string target, int count, int quest = FIRST)
    {
        var server = server_.Server;
        var tables = server.Rules.Tables;
        var cards = all_.teams!.Single(static team => team.num == 0).slots!.Select(slot => tables.Card[all_.cards!.First(card => card.uid == slot.card_uid).card_id]).ToArray();
        var stranger = tables.Card.Values.First(row => row.time == Id.TIME.EVENING && !cards.Contains(row) && !tables.SupportNpcMain.Values.Any(npc => npc.card_id == row.id)).id;
        var (day, dusk) = (cards.First(static card => card.time == Id.TIME.DAYTIME), cards.First(static card => card.time == Id.TIME.EVENING));
        FullBox.Change(server, device_.Key, account =>
        {
            account.quests.AddRange(new[] { tables.Quest[quest].before_stage1, tables.Quest[quest].before_stage2 }.Where(static before => before > 0).Select(static before => new ApiGetOpenedQuest.ResultQuestsData { id = before }));
            account.shrine_missions =
            [
                new()
                {
                    mission_id = mission,
                    state = Api.KinomaruMissionState.STATE_SELECT,
                    random =
                    [
                        new()
                        {
                            condition_id = tables.MissionKinomaruRandomConditions.Values.Last(row => row.kinomaru == mission).id,
                            target_id = target switch { "chara" => day.chara, "nobody" => 0, "mixed" or "DAYTIME" => (int)Id.TIME.DAYTIME, "EVENING" => (int)Id.TIME.EVENING, _ => int.Parse(target) },
                        },
                    ],
                },
            ];
        });
        var end = Won((await Start(quest)).log_id, 3);
        end.battle_detail = new()
        {
            enemy_data = [new() { enemy_id = tables.QuestEnemy.GetEnemyList(quest)[0].enemy, count = 99 }],
            ls_datas = [new() { card_id = day.id, count = 3 }, new() { card_id = dusk.id, count = 7 }, new() { card_id = dusk.id, count = -50 }, new() { card_id = stranger, count = 9 }, new() { card_id = 1, count = 9 }],
        };

        var progress = (await device_.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method, end)).kinomaru_mission;

        Assert.Equal((count, count >= tables.MissionKinomaru[mission].goal), (progress?.count ?? 0, progress?.state == Api.KinomaruMissionState.STATE_CLEAR));
    }

    /// <summary>Only open places take something, and nothing stands in two of them.</summary>
    [Fact]
    public async Task A_party_keeps_to_its_places()
    {
        var cards = all_.cards!;
        var seal = all_.seals![0].uid;
        var neighbour = server_.Server.Players.All().First(static player => player.is_neighbour);
        Api.CommonTeamSlotData Slot(int slot, int card, params Api.CommonTeamSubData[] subs) => new() { slot = slot, card_uid = cards[card].uid, subs = subs };
        (string Code, Api.CommonTeamSlotData[] Slots)[] parties =
        [
            ("", [Slot(0, 0), Slot(4, 1)]),
            ("", []),
            ("TEAM", [Slot(0, 0), Slot(1, 0)]),
            ("TEAM", [Slot(0, 0), Slot(0, 1)]),
            ("TEAM", [Slot(5, 0)]),
            ("TEAM", [new() { slot = 0, card_uid = neighbour.cards[0].uid, subs = [] }]),       // somebody else's
            ("TEAM", [Slot(0, 0, new Api.CommonTeamSubData { type = Api.TeamSubType.SEAL, uid = seal, slot = 0 })]),     // opens with trust
        ];
        foreach (var (code, slots) in parties)
        {
            Assert.Equal(code, await Code(ApiUserTeamEdit.method, new ApiUserTeamEdit.SendData { team_num = 3, slot_datas = slots }));
        }
        Assert.Equal("TEAM", await Code(ApiUserTeamEdit.method, new ApiUserTeamEdit.SendData { team_num = 10, slot_datas = [] }));

        var times = Tables.Card;
        var night = Array.FindIndex(cards, card => times[card.card_id].time == Id.TIME.NIGHT);
        Assert.Equal("SUPPORT", await Code(ApiUserSupportEdit.method, new ApiUserSupportEdit.SendData { slot_datas = [Slot(0, night)] }));
        Assert.Equal("", await Code(ApiUserSupportEdit.method, new ApiUserSupportEdit.SendData { slot_datas = [Slot(2, night)] }));
    }

    private static ApiBattleFinish.SendData Won(long log_id, int stars) => new() { log_id = log_id, battle_result = ApiBattleFinish.BattleResult.WIN, achievement = stars };

    private ApiBattleStart.SendData Begin(int quest, long? team = null, long support = 0)
        => new() { team_uid = team ?? all_.teams!.Single(static team => team.num == 0).uid, quest_id = quest, support_uid = support };

    private Task<ApiBattleStart.ResultData> Start(int quest) => device_.Send<ApiBattleStart.ResultData>(ApiBattleStart.method, Begin(quest));
}
