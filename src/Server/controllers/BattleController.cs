using Network;

namespace Server;

/// <summary>Quest battles. The client fights them; what they cost and give is decided here.</summary>
public static class BattleController
{
    private const int STARS = 3;
    private const int STRANGERS = 5;        // at least, on the list of supports
    private const int SPECIALS = 10;        // of one card: more than a battle leaves time for

    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetOpenedQuest.SendData, ApiGetOpenedQuest.ResultData>(ApiGetOpenedQuest.method,
            static (call, _) => new() { quests = Progress.Quests(call), limits = Progress.Limits(call), areas = Progress.Areas(call) });
        endpoints.On<ApiGetSupportList.SendData, ApiGetSupportList.ResultData>(ApiGetSupportList.method, GetSupports);
        endpoints.On<ApiBattleStart.SendData, ApiBattleStart.ResultData>(ApiBattleStart.method, Start);
        endpoints.On<ApiBattleFinish.SendData, ApiBattleFinish.ResultData>(ApiBattleFinish.method, Finish);
        endpoints.On<ApiBattleSkip.SendData, ApiBattleSkip.ResultData>(ApiBattleSkip.method, Skip);
        endpoints.On<ApiRecoverQuestLimit.SendData, ApiRecoverQuestLimit.ResultData>(ApiRecoverQuestLimit.method, RecoverLimit);
        endpoints.On<ApiReceiveAreaRewards.SendData, ApiReceiveAreaRewards.ResultData>(ApiReceiveAreaRewards.method, TakeAreaRewards);
    }

    /// <summary>Friends first, then the club, then others of about the player's level; where few are, the nearest.</summary>
    private static ApiGetSupportList.ResultData GetSupports(Call call, ApiGetSupportList.SendData send)
    {
        var (account, rules) = (call.Account, call.Rules);
        var friends = account.follows.OrderBy(_ => call.Random.Next()).Take(rules[Id.CONSTANTS.SUPPORT_FOLLOW_MAX]);
        var club = account.club_id == 0 ? [] : Club.Find(call.Store, account.club_id)!.members.Select(static member => member.uid)
            .OrderBy(_ => call.Random.Next()).Take(rules[Id.CONSTANTS.SUPPORT_CLUB_MAX]);
        var known = friends.Concat(club).Where(uid => uid != account.uid).Distinct().ToList();
        var others = call.Players.All()
            .Where(player => player.uid != account.uid && !known.Contains(player.uid) && (player.is_neighbour || player.session_id != "")     // who never logged in is nobody yet
                && (player.is_neighbour || player.last_login.AddDays(rules[Id.CONSTANTS.RANDOM_SUPPORT_LOGIN]) > call.Now))
            .Select(player => (player.uid, Gap: Math.Max(0, Math.Max(player.level - account.level - rules[Id.CONSTANTS.RANDOM_SUPPORT_LEVEL_PLUS], account.level - rules[Id.CONSTANTS.RANDOM_SUPPORT_LEVEL_MINUS] - player.level))))
            .OrderBy(static other => other.Gap).ThenBy(_ => call.Random.Next()).Where(static (other, i) => other.Gap == 0 || i < STRANGERS).Select(static other => other.uid);
        return new()
        {
            users = Profiles.Of(call, known.Concat(others).Take(rules[Id.CONSTANTS.SUPPORT_LIST_COUNT])),
            npc_ids = [.. rules.Tables.SupportNpc.Values.Where(static npc => npc.quest < 1).Select(static npc => npc.id)],
        };
    }

    /// <summary>A new battle takes the place of one whose end was never told.</summary>
    private static ApiBattleStart.ResultData Start(Call call, ApiBattleStart.SendData send)
    {
        var row = FindQuest(call, send.quest_id, plays: 1);
        var cards = FindTeam(call, send.team_uid);
        var lent = send.support_uid == 0 ? 0 : Profiles.Lent(call, send.support_uid)?.card_id ?? throw call.Refuse("SUPPORT", Id.SYSTEM_TEXT.SERVER_HELPER_GONE);
        var result = Begin(call, row, cards);
        (call.Account.battle!.lent, call.Account.last_team) = (lent, send.team_uid);
        return result;
    }

    /// <summary>Pays for a quest or a floor of a tower and draws what its foes carry.</summary>
    public static ApiBattleStart.ResultData Begin(Call call, MasterQuest.Items row, int[] cards, int tower = 0)
    {
        var price = call.Receipt();
        Pay(call, row, plays: 1, price);
        call.Account.battle = new() { log_id = call.Store.Next("battle"), quest = row.id, cards = cards, drops = DrawDrops(call, row), tower = tower, day = call.Today };
        return new() { log_id = call.Account.battle.log_id, drop_ids = call.Account.battle.drops, reduce_item = price.Data.items?[0] };
    }

    private static ApiBattleFinish.ResultData Finish(Call call, ApiBattleFinish.SendData send)
    {
        var battle = End(call, send.log_id, send.battle_result, send.achievement, is_tower: false);
        var result = Reward(call, battle, send.achievement);
        if (send.battle_result == ApiBattleFinish.BattleResult.WIN)
        {
            result.kinomaru_mission = CountDeeds(call, battle, send.battle_detail);
        }
        return result;
    }

    /// <summary>The battle that such an end belongs to; nobody tells it twice.</summary>
    public static Battle End(Call call, long log_id, ApiBattleFinish.BattleResult result, int stars, bool is_tower)
    {
        if (call.Account.battle is not { } battle || battle.log_id != log_id || battle.tower != 0 != is_tower || (result == ApiBattleFinish.BattleResult.WIN
            ? stars is < 1 or > STARS
            : result != ApiBattleFinish.BattleResult.LOSE || stars != 0))
        {
            throw new Forgery("BATTLE");
        }
        call.Account.battle = null;
        return battle;
    }

    /// <summary>A loss, which has no stars, gives nothing and uses up no play of the day; what it cost is gone.</summary>
    public static ApiBattleFinish.ResultData Reward(Call call, Battle battle, int stars)
    {
        var row = call.Tables.Quest[battle.quest];
        var win = new Win(call, row);
        if (stars > 0)
        {
            win.Count(battle.cards, battle.drops, stars, battle.day);
        }
        return new()
        {
            player = win.Receipt.Player,
            rewards = win.Receipt.Data,
            charas = win.Receipt.Data.charas ?? [],
            story_ids = win.NewStories(),
            drop = [.. win.Drops],
            bonus = [.. win.StarRewards, .. win.Bonus],       // shown with what was found
            achievement = [.. win.StarRewards],
            limit = Progress.Limit(call, row),
        };
    }

    /// <summary>Quests that the player has mastered are won without a fight, for a ticket each.</summary>
    private static ApiBattleSkip.ResultData Skip(Call call, ApiBattleSkip.SendData send)
    {
        if (send.count < 1 || send.count > call.Rules[Id.CONSTANTS.QUEST_SKIP_MAX])
        {
            throw new Forgery("COUNT");
        }
        var row = FindQuest(call, send.quest_id, send.count);
        if (call.Account.quests.Find(won => won.id == row.id)?.achievement != STARS)
        {
            throw new Forgery("STARS");
        }
        var cards = FindTeam(call, send.team_uid);
        var price = call.Receipt();
        price.TakeItem(call.Rules[Id.CONSTANTS.QUEST_SKIP_ITEM_ID], send.count);
        Pay(call, row, send.count, price);
        (call.Account.battle, call.Account.last_team) = (null, send.team_uid);      // nobody is in one: it would take a play beyond the day's last
        var (win, battle) = (new Win(call, row), new Battle { quest = row.id, cards = cards });
        var all_foes = call.Tables.QuestEnemy.GetEnemyList(row.id).Select(static foe => new ApiBattleFinish.BattleDetailEnemyData { enemy_id = foe.enemy, count = 1 });
        for (var i = 0; i < send.count; i++)
        {
            win.Count(cards, DrawDrops(call, row), STARS, call.Today);
            CountDeeds(call, battle, new() { enemy_data = [.. all_foes] });
        }
        return new()
        {
            player = win.Receipt.Player,
            rewards = win.Receipt.Data,
            use_items = price.Data,
            drop = [.. win.Drops],
            bonus = [.. win.Bonus],
            limit = Progress.Limit(call, row),
            story_ids = win.NewStories(),
        };
    }

    private static ApiRecoverQuestLimit.ResultData RecoverLimit(Call call, ApiRecoverQuestLimit.SendData send)
    {
        var row = call.Tables.Quest.Find(send.quest_id);
        if (row == null || !Progress.IsOpen(call, row) || Progress.Limit(call, row) is not { limit: 0 } left || left.recover_count >= row.Limit!.recover_count)
        {
            throw new Forgery("LIMIT");
        }
        var (limit, price) = (row.Limit, call.Receipt());
        if (send.item_uid == -1)
        {
            price.Pay((int)Id.CURRENCY_TYPE.CURRENCY, limit.recover_currency);
        }
        else if (limit.recover_item > 0 && send.item_uid == limit.recover_item)
        {
            price.TakeItem(limit.recover_item, 1);
        }
        else
        {
            throw new Forgery("ITEM");
        }
        var plays = Progress.Plays(call.Account, row);
        (plays.used, plays.recoveries) = (0, plays.recoveries + 1);
        return new() { limit = Progress.Limit(call, row), currency = price.Currency, item = price.Item(limit.recover_item) };
    }

    private static ApiReceiveAreaRewards.ResultData TakeAreaRewards(Call call, ApiReceiveAreaRewards.SendData send)
    {
        var account = call.Account;
        var row = call.Tables.QuestAreaDifficulty.Find(send.area_difficulty_id) ?? throw new Forgery("AREA");
        var area = account.areas.Find(area => area.area == row.area && area.difficulty == (int)row.difficulty);
        if (area == null)
        {
            account.areas.Add(area = new() { area = row.area, difficulty = (int)row.difficulty, received_reward_nums = [] });
        }
        var stars = Progress.Stars(account, call.Rules, row);
        var receipt = call.Receipt();
        foreach (var num in send.reward_nums ?? [])
        {
            var (needed, type, id, quantity) = num switch
            {
                1 => (row.cnt1, row.type1, row.item_id1, row.qty1),
                2 => (row.cnt2, row.type2, row.item_id2, row.qty2),
                3 => (row.cnt3, row.type3, row.item_id3, row.qty3),
                _ => throw new Forgery("AREA"),
            };
            if (stars < needed || area.received_reward_nums!.Contains(num))
            {
                throw new Forgery("AREA");
            }
            area.received_reward_nums = [.. area.received_reward_nums!, num];
            receipt.Send((int)type, id, quantity, call.Tables.QuestArea[row.area].name);
        }
        return new() { reward = receipt.Data };
    }

    /// <summary>An open quest with plays left today. The tower's floors are begun by its own requests.</summary>
    public static MasterQuest.Items FindQuest(Call call, int id, int plays, bool is_tower = false)
    {
        var row = call.Tables.Quest.Find(id);
        if (row == null || call.Tables.QuestArea[row.area].type == Id.QUEST_TYPE.TOWER != is_tower || !Progress.IsOpen(call, row))
        {
            throw row is { IsActive: false } ? call.Over("QUEST") : new Forgery("QUEST");
        }
        return Progress.Limit(call, row) is { } left && left.limit < plays ? throw new Forgery("LIMIT") : row;
    }

    private static int[] FindTeam(Call call, long uid)
    {
        var team = call.Account.teams.Find(team => team.uid == uid);
        return team is { slots.Length: > 0 }
            ? [.. team.slots.Select(slot => call.Account.cards.Find(card => card.uid == slot.card_uid)!.card_id)]
            : throw new Forgery("TEAM");
    }

    private static void Pay(Call call, MasterQuest.Items row, int plays, Receipt price)
    {
        if (row.Limit is { IsTicket: true } limit)
        {
            price.TakeItem(limit.key_item, limit.count * plays);
        }
        else
        {
            Stamina.Spend(call, row.StaminaCost * plays);
        }
        if (call.Tables.QuestArea[row.area].type == Id.QUEST_TYPE.DAILY)
        {
            call.Missions.Count(MissionCondition.ENTER_HALL, plays);
        }
    }

    private static int[] DrawDrops(Call call, MasterQuest.Items row)
    {
        var luck = EventController.GetRareDrop(call, call.Tables.QuestArea[row.area].EventId);
        return [.. call.Tables.Drop.GetDropList(row.id).Where(drop => call.Random.NextSingle() * 100 < drop.Chance + (drop.is_rare == 1 ? luck : 0)).Select(static drop => drop.id)];
    }

    private static bool HasFought(Call call, MasterQuest.Items row, Battle battle, int card)
        => battle.cards.Contains(card) || (battle.lent != 0 ? battle.lent == card : call.Tables.SupportNpc.Values
            .Where(npc => npc.quest < 1 || npc.quest == row.id).Any(npc => call.Tables.SupportNpcMain.GetMainSlot(npc.id)?.card_id == card));

    /// <summary>What missions and the shrine count of a won quest. Returns the request that it moved.</summary>
    private static Api.CommonResultKinomaruMissionData? CountDeeds(Call call, Battle battle, ApiBattleFinish.BattleDetailSendData? detail)
    {
        var row = call.Tables.Quest[battle.quest];
        foreach (var foe in call.Tables.QuestEnemy.GetEnemyList(row.id).Select(static foe => foe.enemy).Distinct())
        {
            call.Missions.Count(MissionCondition.FELL_ENEMY, Felled(call, row, detail?.enemy_data ?? [], foe), foe);
        }
        return Shrine.Count(call, (type, target) => Worth(call, row, battle, detail, type, target));
    }

    // No more than stood there.
    private static int Felled(Call call, MasterQuest.Items row, ApiBattleFinish.BattleDetailEnemyData[] felled, int foe)
    {
        var sum = felled.Where(entry => entry != null && entry.enemy_id == foe).Sum(static entry => (long)entry.count);
        return (int)Math.Clamp(sum, 0, call.Tables.QuestEnemy.GetEnemyList(row.id).Count(other => other.enemy == foe));
    }

    /// <summary>What a won quest is worth to a request of the shrine.</summary>
    private static long Worth(Call call, MasterQuest.Items row, Battle battle, ApiBattleFinish.BattleDetailSendData? detail, Id.KINOMARU_RANDOM_TYPE type, int target)
    {
        var (table, cards) = (call.Tables.Card, battle.cards);
        return type switch
        {
            Id.KINOMARU_RANDOM_TYPE.CHARA => cards.Any(card => table[card].chara == target) ? 1 : 0,
            Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE => cards.All(card => (int)table[card].time == target) ? 1 : 0,
            Id.KINOMARU_RANDOM_TYPE.CHAPTER => row.area == target ? 1 : 0,
            Id.KINOMARU_RANDOM_TYPE.DIFFICULTY => (int)row.difficulty == target ? 1 : 0,
            Id.KINOMARU_RANDOM_TYPE.BOSS_QUEST => row.id == target ? 1 : 0,
            Id.KINOMARU_RANDOM_TYPE.ENEMY or Id.KINOMARU_RANDOM_TYPE.BOSS => Felled(call, row, detail?.enemy_data ?? [], target),
            Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS => (detail?.ls_datas ?? []).Where(ally => ally != null && (int?)table.Find(ally.card_id)?.time == target && HasFought(call, row, battle, ally.card_id))
                .DistinctBy(static ally => ally.card_id).Sum(static ally => Math.Clamp(ally.count, 0, SPECIALS)),
            _ => 0,
        };
    }
}
