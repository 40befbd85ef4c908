using Content.Master;
using Network;

namespace Tests.Hub;

/// <summary>
/// Somebody who looks in as often as <see cref="Habits"/> say, pays nothing and leaves nothing out. Battles end as the levels of both sides suggest. All
/// that is earned grows five common cards, so that a month of it can be held against what the tables promise.
/// </summary>
internal sealed class Regular(LiveGame game, Habits habits)
{
    private const int BRAVERY = 2;          // levels that the party dares above its own
    private const int MONEY = 60_000;       // coins that luxuries leave alone
    private const int SCROLLS = 10;         // that are enough for a while
    private const int SPECIALS = 3;         // that each card uses in a battle
    private const int BOARD_DAY = 12, STALLS_DAY = 22, CLIMB_DAY = 25;

    private static readonly int[] PURSE = [1, 101, 102, 103, 104, 401, 402, 403];       // and gems, which are 0

    private readonly Dictionary<int, long> earned_ = [];
    private readonly Dictionary<int, int> held_ = [];
    private CardData[] party_ = [];
    private int day_, fights_, duels_;

    public int Hunts { get; private set; }

    public int Requests { get; private set; }

    public int Floors { get; private set; }

    public int Tales { get; private set; }

    public int Gifts { get; private set; }

    public int Power => (int)party_.Average(static card => card.CombatPower);

    private int PartyLevel => (int)party_.Average(static card => card.Lv);

    private static QuestData Progress => UserData.Quest;

    /// <summary>All that came in, spent or not: an item, or 0 for gems.</summary>
    public long Earned(int item) => earned_.GetValueOrDefault(item);

    /// <summary>The first of the day's visits begins it.</summary>
    public void Visit(int day, bool is_last)
    {
        if (day != day_)
        {
            (day_, fights_, duels_) = (day, day == 1 ? habits.Fights * 3 / 2 : habits.Fights, habits.Duels);
            Gather();
        }
        Count();
        game.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
        Unload();
        Serve();
        Fight();
        Duel();
        Read();
        if (is_last)
        {
            TakeRewards();
            Celebrate();
            Trade();
            Draw();
            Meet();
            TakeRewards();
        }
        Grow();
        Serve();
        SetOff();
    }

    /// <summary>Who has had a month of fun for nothing may pay for a handful of gems.</summary>
    public void Pay()
    {
        UserData.Player.SetData(Ask(new ApiSetBirthday("1990-01-02")));
        var (store, is_done) = (PurchaseService.Current!, false);
        store.Buy(MasterData.PayShop.Values.MinBy(static row => row.price)!.product_id, receipt => store.HandIn(receipt!, _ => is_done = true));
        game.Answer(1);
        game.StepUntil(() => is_done, "after a purchase");
    }

    // --- what is counted ---

    private T Ask<T>(Api<T> api) where T : Api.ResultBodyBase, new() => game.Ask(api).Result;

    /// <summary>After each step in which something may have come in.</summary>
    private void Count()
    {
        foreach (var item in (ReadOnlySpan<int>)[0, .. PURSE])
        {
            var now = item == 0 ? UserData.Player.FreeCurrency : UserData.Item.GetQuantity(item);
            earned_[item] = Earned(item) + Math.Max(0, now - held_.GetValueOrDefault(item));
            held_[item] = now;
        }
    }

    private void Take(Api.CommonReceiveResultData? goods, Api.CommonReceiveResultData? price = null)
    {
        Count();
        UserData.SetData(price);
        foreach (var item in PURSE)
        {
            held_[item] = UserData.Item.GetQuantity(item);
        }
        held_[0] = UserData.Player.FreeCurrency;
        UserData.SetData(goods);
        Count();
    }

    // --- quests ---

    /// <summary>Five common people, two of a sky at most.</summary>
    private void Gather()
    {
        if (party_.Length > 0)
        {
            return;
        }
        party_ = [.. UserData.Card.Values.Where(static card => card.Md.rank == 1).Take(TeamData.MAX_SLOT)];
        Muster(party_);
    }

    private void Muster(CardData[] cards)
    {
        UserData.Team.Current.SetMainChara([.. cards, .. new CardData?[TeamData.MAX_SLOT - cards.Length]]);
        game.Await(static done => CallApi.ApiUserTeamEdit(0, done));
    }

    private void Fight()
    {
        while (Next() is { } quest)
        {
            var level = UserData.Player.Lv;
            if (Progress.IsClear(quest.id) && CanSkip)
            {
                Skip(quest);
            }
            else
            {
                fights_--;
                Win(quest);
            }
            Count();
            if (UserData.Player.Lv > level)
            {
                Array.ForEach(party_, Raise);
            }
        }
    }

    private bool CanSkip => UserData.Item.GetQuantity(201) > 0 || Buy(MasterData.Shop.Values.First(static row => row.item_id == 201));

    private MasterQuest.Items? Next()
    {
        var open = MasterData.Quest.Values.Where(quest => Progress[quest.id] >= QuestData.StageState.Enable && quest.IsActive && Type(quest) != Id.QUEST_TYPE.TOWER
            && (quest.Limit?.IsTicket == true || quest.StaminaCost <= UserData.Player.Stamina) && Level(quest) <= PartyLevel + BRAVERY
            && IsAllowed(quest) && (fights_ > 0 || (Progress.IsClear(quest.id) && CanSkip))).ToList();
        var story = open.FindAll(static quest => Type(quest) == Id.QUEST_TYPE.MAIN);
        var halls = open.FindAll(static quest => Type(quest) is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA && quest.Limit != null);
        var fair = open.FindAll(static quest => Type(quest) == Id.QUEST_TYPE.EVENT);
        var bosses = fair.FindAll(static quest => quest.Limit?.IsTicket == true);
        fair.RemoveAll(bosses.Contains);
        return (day_ == 1 ? story.Find(IsNew) : null) ?? halls.MaxBy(static quest => quest.id % 100) ?? bosses.MaxBy(Level)
            ?? story.Find(IsNew) ?? fair.Find(IsNew) ?? fair.MaxBy(Level) ?? story.MaxBy(Level);

        static bool IsNew(MasterQuest.Items quest) => !Progress.IsClear(quest.id);
    }

    private static bool IsAllowed(MasterQuest.Items quest) => quest.Limit switch
    {
        { IsTicket: true } limit => UserData.Item.GetQuantity(limit.key_item) >= limit.count,
        { IsLimit: true } limit => Progress.GetPlays(limit.id, limit.com_flag == 1 ? -1 : quest.id, quest.DayLimit).Left > 0,
        _ => true,
    };

    private static int Level(MasterQuest.Items quest) => (int)MasterData.QuestEnemy.GetEnemyList(quest.id).Max(static foe => foe.lv);

    private static Id.QUEST_TYPE Type(MasterQuest.Items quest) => MasterData.QuestArea[quest.area].type;

    private void Win(MasterQuest.Items quest)
    {
        var is_new = !Progress.IsClear(quest.id);
        var start = Ask(new ApiBattleStart(UserData.Team.Current.UID, quest.id, 0));
        UserData.Item.SetData(start.reduce_item);
        var result = Ask(new ApiBattleFinish(start.log_id, ApiBattleFinish.BattleResult.WIN, 3, new()
        {
            enemy_data = [.. MasterData.QuestEnemy.GetEnemyList(quest.id).Select(static foe => new ApiBattleFinish.BattleDetailEnemyData { enemy_id = foe.enemy, count = 1 })],
            ls_datas = [.. UserData.Team.Current.Slot.Where(static slot => !slot.IsEmpty).Select(static slot => new ApiBattleFinish.BattleDetailLSData { card_id = slot.Main!.CardId, count = SPECIALS })],
        }));
        UserData.Kinomaru.SetData(result.kinomaru_mission);
        Victory.Take(quest.id, 1, result.player, result.rewards, result.story_ids, result.limit);
        if (is_new)
        {
            game.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
        }
    }

    private void Skip(MasterQuest.Items quest)
    {
        var result = Ask(new ApiBattleSkip(UserData.Team.Current.UID, quest.id, 1));
        UserData.SetData(result.use_items);
        Victory.Take(quest.id, 1, result.player, result.rewards, result.story_ids, result.limit);
    }

    /// <summary>All that was opened since the last visit; the stars of areas go with it.</summary>
    private void Read()
    {
        foreach (var story in UserData.Story.Values.Where(static story => !story.IsRcvd).ToList())
        {
            if (story.IsLock)
            {
                game.Await(done => CallApi.ApiStoryAfterRead(story.MdId, done));
            }
            game.Await(done => CallApi.ApiStoryComplete(story.MdId, done));
            Tales++;
            Count();
        }
        foreach (var area in MasterData.QuestAreaDifficulty.Values)
        {
            int[] needed = [area.cnt1, area.cnt2, area.cnt3], earned =
                [.. Enumerable.Range(0, 3).Where(i => needed[i] > 0 && Progress.GetStarNum(area.area, area.difficulty) >= needed[i] && !Progress.CheckAreaMissionRecv(area.area, area.difficulty, i))];
            if (earned.Length > 0)
            {
                Take(Ask(new ApiReceiveAreaRewards(area.id, [.. earned.Select(static i => i + 1)])).reward);
                Array.ForEach(earned, i => Progress.SetAreaMissionRecv(area.area, area.difficulty, i));
            }
        }
    }

    // --- the other modes ---

    /// <summary>What opens a mode is announced on the screen of quests, or comes with the login.</summary>
    private static bool IsOpen(Id.FLAGS flag)
    {
        var row = MasterData.Flags[(int)flag];
        if (!UserData.Flags[flag] && (row.type == Id.FLAG_TYPES.SCHEDULE_OPEN ? MasterData.EventSchedule.IsActive(row.param1) : UserData.Flags.IsContentOpen(flag)))
        {
            UserData.Flags.Complete((int)flag, null);
        }
        return UserData.Flags[flag];
    }

    /// <summary>The last hunt has ended since.</summary>
    private void Unload()
    {
        if (UserData.Treasure.HuntData is { } hunt)
        {
            Take(Ask(new ApiTreasureHuntFinish(hunt.log_id)).reward);
            UserData.Treasure.Clear();
            Hunts++;
        }
    }

    /// <summary>The next hunt lasts until the next visit, and the collection is up to it.</summary>
    private void SetOff()
    {
        if (!IsOpen(Id.FLAGS.OPEN_TREASURE))
        {
            return;
        }
        game.Await(static done => CallApi.ApiGetTreasureHuntList(done));
        var power = HuntPower.Of(UserData.Card.Values);
        var next = MasterData.TreasureHunt.Values.Where(row => UserData.Treasure[row.id] != ApiGetTreasureHuntList.TreasureHuntState.DISABLED
            && row.CardList.Sum(static step => step.time) <= 12 * 60 && row.power <= power.Total).MaxBy(static row => row.power);
        if (next != null)
        {
            long[] leaders = [.. UserData.Card.Values.OrderByDescending(static card => card.CombatPower).Take(LeaderBonus.LEADERS).Select(static card => card.UID)];
            UserData.Treasure.SetData(Ask(new ApiTreasureHuntStart(leaders, next.id, power.Search, power.Explore, power.Combat)).start_data);
        }
    }

    /// <summary>Hands in what is done, and takes on what costs the fewest battles; they are fought at once.</summary>
    private void Serve()
    {
        var shrine = UserData.Kinomaru;
        while (IsOpen(Id.FLAGS.OPEN_KINOMAR))
        {
            game.Await(static done => CallApi.RefreshShrine(done));
            if (shrine.IsClear)
            {
                HandIn(shrine);
            }
            if (shrine.IsActive || shrine.OrderCnt >= habits.Requests)
            {
                return;
            }
            var (next, errand) = shrine.Mission!.Select(mission => (mission, Plan(mission))).MinBy(static plan => plan.Item2.Battles);
            if (errand.Battles > fights_)
            {
                return;
            }
            shrine.SetData(Ask(new ApiSelectKinomaruMission(next.mission_id)).kinomaru);
            next.state = Api.KinomaruMissionState.STATE_SELECT;
            Run(errand);
        }
    }

    private void HandIn(KinomaruData shrine)
    {
        var (mission, place) = (shrine.ActiveMission!, shrine.ActiveMissionIdx);
        if (MasterData.MissionKinomaru[mission.mission_id].type == Id.KINOMARU_TYPE.ITEM_DELIVERY)
        {
            var result = Ask(new ApiKinomaruItemDelivery(mission.mission_id));
            Take(result.rewards, result.use_items);
            shrine.SetData(place, result.new_mission!);
            shrine.SetData(result.kinomaru);
        }
        else
        {
            var result = Ask(new ApiGetKinomaruMissionReward(mission.mission_id));
            Take(result.rewards);
            shrine.SetData(result.status);
            shrine.SetData(place, result.new_mission!);
            shrine.SetData(result.kinomaru);
        }
        Requests++;
    }

    /// <summary>Who goes where, and how often, to fulfil a request. What happens anyway needs nobody.</summary>
    private Errand Plan(Api.CommonResultKinomaruMissionData mission)
    {
        var goal = MasterData.MissionKinomaru[mission.mission_id].goal;
        if (mission.random is not [.., var target])
        {
            return new(null, party_, int.MaxValue);        // slips and wares are worth more than that
        }
        var (party, id) = (party_, target.target_id);
        Func<MasterQuest.Items, int> worth = static _ => 1;
        switch (MasterData.MissionKinomaruRandomConditions[target.condition_id].conditions)
        {
            case Id.KINOMARU_RANDOM_TYPE.ITEM_DELIVERY:
                return new(null, party, mission.random.All(item => UserData.Item.GetQuantity(item.target_id) >= goal) ? 0 : int.MaxValue);
            case Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL or Id.KINOMARU_RANDOM_TYPE.CHARA_SKILL_LEVEL or Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST:
                return new(null, party, int.MaxValue - 1);
            case Id.KINOMARU_RANDOM_TYPE.CHARA:
                party = [.. UserData.Card.Values.Where(card => card.CharaId == id).Take(1), .. party_.Where(card => card.CharaId != id).Take(TeamData.MAX_SLOT - 1)];
                break;
            case Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE:
                party = [.. UserData.Card.Values.Where(card => (int)card.Md.time == id).OrderByDescending(static card => card.CombatPower).DistinctBy(static card => card.CharaId).Take(TeamData.MAX_SLOT)];
                break;
            case Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS:
                worth = _ => SPECIALS * party_.Count(card => (int)card.Md.time == id);
                break;
            case Id.KINOMARU_RANDOM_TYPE.CHAPTER:
                worth = quest => quest.area == id ? 1 : 0;
                break;
            case Id.KINOMARU_RANDOM_TYPE.BOSS_QUEST:
                worth = quest => quest.id == id ? 1 : 0;
                break;
            case Id.KINOMARU_RANDOM_TYPE.ENEMY or Id.KINOMARU_RANDOM_TYPE.BOSS:
                worth = quest => MasterData.QuestEnemy.GetEnemyList(quest.id).Count(foe => MasterEnemy.GroupOf(foe.enemy) == id);
                break;
        }
        var where = MasterData.Quest.Values.Where(quest => Type(quest) == Id.QUEST_TYPE.MAIN && Progress.IsClear(quest.id) && worth(quest) > 0).ToList();
        return where.Count == 0 ? new(null, party, int.MaxValue) : where.Select(quest => new Errand(quest, party, (goal + worth(quest) - 1) / worth(quest))).MinBy(static errand => (errand.Battles, errand.Quest!.id));
    }

    private void Run(Errand errand)
    {
        if (errand.Quest is not { } quest)
        {
            return;
        }
        Muster(errand.Party);
        for (; errand.Battles > 0 && !UserData.Kinomaru.IsClear && UserData.Player.Stamina >= quest.StaminaCost; errand.Battles--)
        {
            fights_--;
            Win(quest);
            Count();
        }
        Muster(party_);
    }

    private record struct Errand(MasterQuest.Items? Quest, CardData[] Party, int Battles);

    /// <summary>Half of them are won.</summary>
    private void Duel()
    {
        if (!IsOpen(Id.FLAGS.OPEN_PVP))
        {
            return;
        }
        var pvp = UserData.Pvp;
        for (; duels_ > 0; duels_--)
        {
            game.Await(static done => CallApi.ApiGetPvpDatas(done));
            Count();
            pvp.SetDefaultTeam();
            pvp.SelectEnemy = pvp.EnemyList[^1];
            game.Await(BattlePvp.Begin);
            var is_won = (day_ + duels_) % 2 == 0;
            Take(Ask(new ApiPvpFinish(UserData.Battle.LogId, is_won ? ApiBattleFinish.BattleResult.WIN : ApiBattleFinish.BattleResult.LOSE, UserData.DamageReport.ToJson())).rewards);
            game.Pass(TimeSpan.FromMinutes(MasterData.Constants[Id.CONSTANTS.PVP_COOLTIME]));
        }
    }

    private void Climb()
    {
        var tower = UserData.Tower;
        if (!IsOpen(Id.FLAGS.OPEN_TOWER) || !tower.CheckEventActive() || party_.Any(static card => card.Lv < MasterData.Constants[Id.CONSTANTS.TOWER_LV_LIMIT]))
        {
            return;
        }
        game.Await(static done => CallApi.ApiUserTowerDatas(done));
        foreach (var floor in MasterData.Quest.Values.Where(static row => Type(row) == Id.QUEST_TYPE.TOWER && row.IsActive).OrderBy(static row => row.id))
        {
            CardData[] admitted = [.. party_.Where(card => tower.FindHindrance(card, floor.id) == null)];      // some floors want one sky only
            if (admitted.Length == 0 || Level(floor) > PartyLevel + BRAVERY)
            {
                break;
            }
            tower.Team![TowerData.PARTY].SetMainChara([.. admitted, .. new CardData?[TeamData.MAX_SLOT - admitted.Length]]);
            game.Await(static done => CallApi.ApiTowerTeamEdit(done));
            (Progress.QuestId, tower.IsMock) = (floor.id, false);
            game.Await(BattleTower.Begin);
            var result = Ask(new ApiTowerBattleFinish(UserData.Battle.LogId, ApiBattleFinish.BattleResult.WIN, 3, [.. admitted.Select(card => tower.Cards![card.UID].SendFinish())]));
            Victory.Take(floor.id, 1, result.player, result.rewards, result.story_ids, result.limit);
            Count();
            game.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
            Floors++;
        }
    }

    /// <summary>A club from the first day on that has an open door; its news, a cup of tea for everyone, and what others bring.</summary>
    private void Meet()
    {
        game.Await(static done => CallApi.ApiUserClubData(done));
        var club = UserData.Club;
        if (!club.Belong)
        {
            var open = club.ClubSearchs!.Values.First(static club => club.condition == (int)Id.CLUB_ENTRY_CONDITION.FREE);
            club.SetData(Ask(new ApiClubEntry(open.id)), open);
            game.Await(static done => CallApi.ApiUserClubData(done));
        }
        Ask(new ApiBbsPost($"{day_}"));
        game.Await(done => CallApi.ApiBbsReload(club.MaxBbsId, done));
        if (UserData.Player.Credit > MONEY)
        {
            Buy(MasterData.Shop.Values.First(static row => row.item_type_id == (int)Id.ITEM_TYPES.GIFT));
        }
        foreach (var gift in club.GiftList!.Values.Where(static gift => !gift.IsReceived).Take(MasterData.Constants[Id.CONSTANTS.CLUB_GIFT_RECEIVE_MAX] - club.GiftList.GiftReceiveCount).ToList())
        {
            var result = Ask(new ApiClubReceiveGift(gift.UID));
            club.GiftList.SetData(result.gift);
            club.GiftList.SetData(result.gift_count);
            Take(result.rewards);
            Gifts++;
        }
    }

    private void Celebrate()
    {
        switch (day_)
        {
            case BOARD_DAY:
                TurnBoard();
                break;
            case STALLS_DAY:
                BuyOut(MasterData.ShopTab.Values.First(static tab => tab.event_id > 0 && tab.IsActive));
                break;
            case CLIMB_DAY:
                Climb();
                break;
        }
    }

    private void TurnBoard()
    {
        UserData.Event.IsEventEarlyUpdate = true;
        game.Await(static done => CallApi.ApiGetEarlySheets(done));
        var (id, sheets) = UserData.Event.EventEarly.Single();
        var row = MasterData.EventEarly[id];
        while (UserData.Item.GetQuantity(row.item1) / row.exchange_cost is > 0 and var turns)
        {
            int[] cells = [.. Enumerable.Range(0, sheets.SetMax).Where(cell => !sheets.GetRewardList(cell / EventEarlySheets.SHEET_REWARD_NUM)[cell % EventEarlySheets.SHEET_REWARD_NUM].IsOpen).Take(turns)];
            if (cells.Length == 0)
            {
                UserData.Event.SetData(Ask(new ApiEarlySheetReset(id)).sheet);
                sheets = UserData.Event.EventEarly[id];
                continue;
            }
            var result = Ask(new ApiEarlySheetExchange(id, cells));
            Take(result.receive);
            UserData.Item.SetData(result.use_item);
            sheets.SetData(result.sheet_datas);
        }
    }

    // --- rewards, shops, cards ---

    private void TakeRewards()
    {
        foreach (var tab in MasterData.MissionTab.Keys.Where(static tab => UserData.Mission.CountNoReceiveOfTab(tab) > 0).ToList())
        {
            var result = Ask(new ApiGetMissionRewardAll(tab));
            Take(result.rewards);
            UserData.Mission.SetRcvd(result.mission_ids);
        }
        game.Await(static done => CallApi.ApiUserPresentListFirst(done));
        for (var left = int.MaxValue; UserData.Present.Count > 0 && UserData.Present.Count < left;)      // what has no room stays
        {
            left = UserData.Present.Count;
            Take(Ask(new ApiPresentReceiveMulti([.. UserData.Present.Keys.Take(MasterData.Constants[Id.CONSTANTS.PRESENT_BACTH_MAX])])).rewards);
            game.Await(static done => CallApi.ApiUserPresentListFirst(done));
        }
    }

    /// <summary>The month's slip first, for which one saves; then what makes cards grow; seals last.</summary>
    private void Trade()
    {
        game.Await(static done => CallApi.ApiGetShopList(done));
        foreach (var tab in MasterData.ShopTab.Values.Where(static tab => tab.shop_type == (int)Id.SHOP_TYPE.NORMAL))
        {
            BuyOut(tab);
        }
    }

    private void BuyOut(MasterShopTab.Items tab)
    {
        foreach (var ware in (UserData.Shop.Find(tab.id)?.Products ?? []).Where(ware => ware.Md.currency_type == tab.currency_type && ware.Md.item_type_id != (int)Id.ITEM_TYPES.TITLE)
            .OrderBy(static ware => ware.Md.item_id is 103 or 104 ? 0 : ware.Md.item_type_id == (int)Id.ITEM_TYPES.SEAL ? 2 : 1).ToList())
        {
            if (tab.currency_type == (int)Id.CURRENCY_TYPE.CREDIT && !IsWorth(ware.Md))
            {
                continue;
            }
            while (Buy(ware.Md))
            {
            }
            if (ware is { Md.item_id: 103 or 104, Buy: 0 } && tab.event_id == 0)
            {
                break;
            }
        }
    }

    private bool IsWorth(MasterShop.Items row) => row.item_id is 601 or 604 or 607
        ? UserData.Item.GetQuantity(row.item_id) < SCROLLS && party_.Average(static card => card.GetSkillLv(2)) < SCROLLS
        : row.random_group > 0 && row.item_type_id == (int)Id.ITEM_TYPES.ITEM && row.price < MONEY && UserData.Player.Credit > MONEY;

    private bool Buy(MasterShop.Items row)
    {
        if (UserData.Shop.GetShopItem(row.id) is not { IsOverLimit: false } ware || !ware.IsEnough(1))
        {
            return false;
        }
        var result = Ask(new ApiBuyItem(row.id, 1));
        Take(result.receive, result.reduce);
        ware.AddBuyCount(1);
        return true;
    }

    /// <summary>Slips at once, a card a day, and ten whenever the gems are there.</summary>
    private void Draw()
    {
        game.Await(static done => CallApi.ApiGetGachaList(done));
        foreach (var gacha in UserData.Gacha.Values.Where(static gacha => gacha.IsActive).OrderBy(static gacha => gacha.Md.sort_id).ToList())
        {
            foreach (var (i, button) in gacha.Btns.Index().Where(static button => button.Item.BtnId > 0))
            {
                while (!button.IsDisable && !button.IsPay && button.CurrencyEnough(-1) && (button.ItemId > 0 || button.IsDayLimit || button.IsLimit || button.Md.count > 1)
                    && (gacha.Md.type != Id.GACHA_TYPE.STEPUP || gacha.StepCnt == i))
                {
                    var result = Ask(new ApiGachaLottery(gacha.GachaId, button.BtnId, button.CurIndex + 1));
                    UserData.GachaResult.Clear();
                    UserData.GachaResult.SetData(gacha.GachaId, button.BtnId, i, result);
                    Count();
                }
            }
        }
    }

    /// <summary>Each card takes one step of every kind that can be paid, the lowest skill first, until nobody can.</summary>
    private void Grow()
    {
        Array.ForEach(party_, Raise);
        while (party_.Count(Step) > 0)
        {
        }
        party_ = [.. party_.Select(static card => UserData.Card[card.UID])];
        foreach (var card in UserData.Card.Values.Where(static card => card.Lv < card.LvMax / 2 && card.IsLvUpEnable).ToList())
        {
            Raise(card);        // what is left over brings the others along
        }
        Count();
    }

    private void Raise(CardData card)
    {
        var need = MasterData.ExpChara[card.LvMax].exp - card.Exp;
        var pool = Math.Min(need, UserData.Chara[card.CharaId].Exp);
        var plan = new Dictionary<int, int>();
        if (need > pool)
        {
            ExpPlan.Fill(plan, need - pool, Id.ITEM_EFFECT_TYPE.EXP);
        }
        if (pool > 0 || plan.Values.Any(static count => count > 0))
        {
            var result = Ask(new ApiCardLvUp(card.UID, pool, [.. ExpPlan.ToSend(plan).Where(static item => item.count > 0)]));
            UserData.Kinomaru.SetData(result.kinomaru_mission);
            UserData.Card.SetData(result.card);
            UserData.Chara.SetData(result.chara);
            UserData.Item.SetData(result.items);
        }
    }

    private bool Step(CardData card)
    {
        var has_grown = false;
        if (!card.IsDiciplineMax && card.NextDicipline is { } training && Obtain(Enumerable.Range(0, 5).Select(i => (training.ItemId(i), training.Quantity(i)))))
        {
            var result = Ask(new ApiCardDiciplineUp(card.UID));
            UserData.Card.SetData(result.card);
            UserData.Item.SetData(result.items);
            UserData.Card[card.UID].AddSkill(result.new_skills);
            has_grown = true;
        }
        if (card.NextStar is { } star && UserData.Player.Credit >= star.credit && Obtain([(card.Md.piece, star.piece_count)]))
        {
            var result = Ask(new ApiCardRankUp(card.UID));
            UserData.Card.SetData(result.card);
            Take(null, result.reduce);
            has_grown = true;
        }
        if (!card.IsTrustMax && UserData.Item.Values.FirstOrDefault(item => item is { Quantity: > 0, Md.effect_type: Id.ITEM_EFFECT_TYPE.TRUST } && (item.Md.param2 == 0 || item.Md.param2 == (int)card.Md.time)) is { } treat)
        {
            var result = Ask(new ApiCardTrustUp(card.UID, [new() { id = treat.ItemId, count = 1 }]));
            UserData.Kinomaru.SetData(result.kinomaru_mission);
            UserData.Card.SetData(result.card);
            UserData.Item.SetData(result.items);
            UserData.Story.SetEnable(result.story_ids);
            has_grown = true;
        }
        if (Enumerable.Range(1, CardData.SKILL_MAX).Select(card.GetSkill).OfType<CardSkillData>().OrderBy(static skill => skill.Lv).FirstOrDefault(skill => skill.NextCost is { } cost
            && UserData.Player.Credit >= cost.credit && Obtain(Enumerable.Range(0, 3).Select(i => (cost.ItemId(i), cost.Quantity(i))))) is { } skill)
        {
            var result = Ask(new ApiCardSkillLvUp(card.UID, skill.CardSkillId, skill.Lv + 1));
            Take(null, result.reduce);
            card.AddSkill(result.skill);
            UserData.Kinomaru.SetData(result.kinomaru_mission);
            has_grown = true;
        }
        if (!card.IsBellMax && UserData.Item.Values.FirstOrDefault(static item => item is { Quantity: > 0, Md.effect_type: Id.ITEM_EFFECT_TYPE.BELL_POWER_UP }) is { } stone)
        {
            var result = Ask(new ApiCardBellPowerUp(card.UID, [new() { id = stone.ItemId, count = 1 }]));
            UserData.Card.SetData(result.card);
            Take(result.receive, result.reduce);
            has_grown = true;
        }
        return has_grown;
    }

    /// <summary>All of it is there, some of it perhaps by exchange; or nothing was exchanged.</summary>
    private bool Obtain(IEnumerable<(int Item, int Quantity)> price)
    {
        var costs = price.Where(static cost => cost.Item > 0).ToArray();
        if (!Array.TrueForAll(costs, static cost => Worth(cost.Item) >= cost.Quantity))
        {
            return false;
        }
        return Array.TrueForAll(costs, cost => Exchange(cost.Item, cost.Quantity));
    }

    private static int Worth(int item) => UserData.Item.GetQuantity(item) + Trades(item).Sum(static trade => Worth(trade.From) / trade.Cost * trade.Gain);

    private bool Exchange(int item, int quantity)
    {
        foreach (var (from, cost, gain, rule) in Trades(item))
        {
            var times = Math.Min((quantity - UserData.Item.GetQuantity(item) + gain - 1) / gain, Worth(from) / cost);
            if (times > 0 && Exchange(from, times * cost))
            {
                UserData.Item.SetData(rule == 0 ? Ask(new ApiChangeSkillLvItem(item, times)).items : Ask(new ApiChangeRankItem(item, rule, times)).items);
            }
        }
        return UserData.Item.GetQuantity(item) >= quantity;
    }

    private static (int From, int Cost, int Gain, int Rule)[] Trades(int item) => MasterData.Items[item] switch
    {
        { effect_type: Id.ITEM_EFFECT_TYPE.SKILL, param2: > 0 } scroll when MasterData.Items[scroll.param1].frame < scroll.frame => [(scroll.param1, scroll.param2, 1, 0)],      // equal ones go in a circle
        { effect_type: Id.ITEM_EFFECT_TYPE.PIECE } piece => [.. new[] { piece.param1, piece.param2 }.Select(static (rule, i) => (MasterData.PieceChange[rule], i + 1))
            .Select(static rule => (rule.Item1.use_piece, rule.Item1.use_count, rule.Item1.get_count, rule.Item2))],
        _ => [],
    };
}
