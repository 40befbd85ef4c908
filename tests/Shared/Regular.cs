/*
 * Plays an account through a month, visit by visit, with real server calls and simulated battles,
 * and adds up what it earns. Visit drives everything: a new day refills the budgets for fights,
 * duels and meals, then quests, shrine requests, duels and stories use them up, and the last visit
 * of the day adds rewards, festival, shops, draws and club. The answers of the server go into
 * UserData, which later steps read to decide what is open, affordable or done. After a gain the
 * purse has to count before that money is spent, or the gain is missed. Next, Plan and TakeOn
 * choose what to fight, while Fight and Skip carry it out.
 */
using System.Text;
using Content.Master;
using Engine;
using Network;

namespace Tests;

/// <summary>
/// Somebody who looks in as often as <see cref="Habits"/> say, pays nothing and leaves nothing out. They follow the suggested power, and fight with their very
/// party whatever they have not mastered. All that is earned grows five common cards, so that a month of it can be held against what the tables promise.
/// </summary>
internal sealed class Regular
{
    /// <summary>
    /// Compared strictly: with exactly 60,000 coins nothing counts as a luxury yet, with 60,001 it
    /// does.
    /// </summary>
    private const int MONEY = 60_000;       // coins that luxuries leave alone
    private const int SCROLLS = 10;         // that are enough for a while
    /// <summary>
    /// Told to the server for each filled slot after a quest, and used by Plan to reckon how fast a
    /// request for specials is fulfilled, so both have to use the same number.
    /// </summary>
    private const int SPECIALS = 3;         // that each card uses in a battle
    /// <summary>
    /// From this day of the month on, Celebrate buys at the event stalls; until then their currency
    /// piles up.
    /// </summary>
    private const int STALLS_DAY = 22;      // of a month

    private readonly LiveGame game_;
    private readonly Habits habits_;
    private readonly Random random_;
    /// <summary>
    /// Shared with the grower, so that what comes in through either of them ends up in the same
    /// totals.
    /// </summary>
    private readonly Purse purse_ = new();
    private readonly Grower grower_;
    private readonly BattleTimes times_;
    /// <summary>
    /// Next passes over these. Without them a lost quest would be chosen again at once, until the
    /// fights of the day are gone.
    /// </summary>
    private readonly HashSet<int> lost_ = [];       // quests, since the last visit
    /// <summary>
    /// Entries of UserData.Card, looked up again by UID after growth and at the start of a day, so
    /// that levels and power are read from the current data.
    /// </summary>
    private CardData[] party_ = [];
    /// <summary>
    /// The last three are what is left for today and count down to 0. The day starts at 0, so a
    /// first visit on day 1 is seen as a new day.
    /// </summary>
    private int day_, fights_, duels_, meals_;
    private long helper_;

    /// <param name="game">Somebody new.</param>
    /// <param name="habits">How they spend a day.</param>
    /// <param name="seed">Of their battles.</param>
    public Regular(LiveGame game, Habits habits, int seed)
    {
        (game_, habits_, random_, grower_) = (game, habits, new(seed), new(game, purse_));
        // The file loads while the game steps, so its data may be read only once it is ready. The
        // rules of a battle need these times, hence they are here before the first visit.
        var file = Loader.Bytes.LoadAsync(Id.Bytes.Battle_Times);
        game.StepUntil(() => file.Ready, "for the times of battles");
        times_ = Json.FromText<BattleTimes>(Encoding.UTF8.GetString(file.Data));
    }

    /// <summary>
    /// Hunts that were collected; one that is still under way is not in it.
    /// </summary>
    public int Hunts { get; private set; }

    /// <summary>
    /// Requests that were handed in, by delivery or by reward; those only taken on don't count.
    /// </summary>
    public int Requests { get; private set; }

    /// <summary>Of the tower, this month.</summary>
    public static int Floors => MasterData.Quest.Values.Count(static quest => Type(quest) == Id.QUEST_TYPE.TOWER && Progress.IsClear(quest.id));

    /// <summary>
    /// Stories completed by Read, whether or not they had to be unlocked first.
    /// </summary>
    public int Tales { get; private set; }

    /// <summary>Cards, by slips and by gems.</summary>
    public int Drawn { get; private set; }

    /// <summary>
    /// Gifts of the club that were received, not those that were bought for it.
    /// </summary>
    public int Gifts { get; private set; }

    /// <summary>How often each quest was fought until it was won, or so far.</summary>
    public Dictionary<int, int> Tries { get; } = [];

    /// <summary>Of the party, as its screen shows it.</summary>
    public static int Power => UserData.Team.Current.CombatPower;

    private static QuestData Progress => UserData.Quest;

    /// <summary>All that came in, spent or not: an item, or 0 for gems.</summary>
    public long Earned(int item) => purse_.Earned(item);

    /// <summary>The first of the day's visits begins it.</summary>
    public void Visit(int day, bool is_last)
    {
        // The first day has half as many fights again, rounded down: 5 become 7. Later visits of
        // the same day go on with what the earlier ones left.
        if (day != day_)
        {
            (day_, fights_, duels_, meals_) = (day, day == 1 ? habits_.Fights * 3 / 2 : habits_.Fights, habits_.Duels, habits_.Meals);
            Gather();
        }
        // Cards may have grown since, so lost quests get another chance.
        lost_.Clear();
        // Books what arrived between visits before anything is spent; a gain that is spent before
        // it is counted would not show.
        purse_.Count();
        game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
        // Has to come before any battle, since the start of a quest names the helper.
        FindHelper();
        Unload();
        Serve();
        Fight();
        Duel();
        Read();
        // The things done once a day wait for the last visit, when most of the day's missions can
        // be complete. Rewards are taken before the shops, to have more to spend, and again
        // afterwards for what shopping, drawing and the club completed.
        if (is_last)
        {
            TakeRewards();
            Celebrate();
            Trade();
            Draw();
            Meet();
            TakeRewards();
            grower_.Befriend();
        }
        // Growing comes after all income of the visit. The shrine gets a second turn with the
        // stronger party, and the hunt is last because it is measured by the strength of the cards
        // and by the time until the next visit.
        Grow();
        Serve();
        SetOff();
    }

    /// <summary>Who has had a month of fun for nothing may pay for a handful of gems.</summary>
    public void Pay()
    {
        // The birthday is registered first, then the cheapest product is bought. The receipt goes
        // back through HandIn, and only its callback ends the waiting.
        UserData.Player.SetData(Ask(new ApiSetBirthday("1990-01-02")));
        var (store, is_done) = (PurchaseService.Current!, false);
        store.Buy(MasterData.PayShop.Values.MinBy(static row => row.price)!.product_id, receipt => store.HandIn(receipt!, _ => is_done = true));
        game_.Answer(1);
        game_.StepUntil(() => is_done, "after a purchase");
    }

    /// <summary>
    /// Gives only the body of the answer. Storing it in UserData is up to the caller, and whoever
    /// forgets that goes on with old numbers.
    /// </summary>
    private T Ask<T>(Api<T> api) where T : Api.ResultBodyBase, new() => game_.Ask(api).Result;

    // --- quests ---

    /// <summary>The first cards are drawn before anybody fights. Then five common people go along, and the best of the others sit in the sub slots.</summary>
    private void Gather()
    {
        // True only once, as the party is kept from then on. Drawing first gives more cards of
        // rank 1 to choose from.
        if (party_.Length == 0)
        {
            Draw();
            party_ = [.. UserData.Card.Values.Where(static card => card.Md.rank == 1).Take(TeamData.MAX_SLOT)];
        }
        party_ = [.. party_.Select(static card => UserData.Card[card.UID])];
        Muster(party_);
    }

    /// <summary>
    /// Makes these cards the main ones, lets the recommendation fill the sub slots only, and sends
    /// team 0 to the server. Battles use the current team, so this has to run after each change of
    /// the party. More than MAX_SLOT cards would make the length of the padding negative and throw.
    /// </summary>
    private void Muster(CardData[] cards)
    {
        // Empty places are filled up with null: three cards are followed by MAX_SLOT - 3 nulls.
        UserData.Team.Current.SetMainChara([.. cards, .. new CardData?[TeamData.MAX_SLOT - cards.Length]]);
        TeamRecommendation.Fill(UserData.Team.Current, new() { SubOnly = true });
        game_.Await(static done => CallApi.ApiUserTeamEdit(0, done));
    }

    /// <summary>
    /// Growth changes which sub cards are best and what power the team has, so the party is looked
    /// up and mustered again.
    /// </summary>
    private void Grow()
    {
        grower_.Grow(party_);
        party_ = [.. party_.Select(static card => UserData.Card[card.UID])];
        Muster(party_);
    }

    /// <summary>The strongest card that anybody lends.</summary>
    private void FindHelper()
    {
        game_.Await(static done => CallApi.ApiGetSupportList(done));
        // Lenders without a user or without a card are left out. At least one has to remain,
        // otherwise there is nothing to take the id from.
        helper_ = UserData.Support.Values.Where(static support => support is { User: not null, IsEmpty: false }).MaxBy(static support => support.CombatPower)!.SupportId;
    }

    private void Fight()
    {
        // Next is asked anew after each battle, because stamina, tickets, stars and power have
        // changed. The loop ends when nothing is open, allowed and affordable.
        while (Next() is { } quest)
        {
            var level = UserData.Player.Lv;
            // Skipping costs an item and stamina but no fight of the day, so mastered quests can
            // go on when the fights are used up.
            if (IsMastered(quest) && CanSkip)
            {
                Skip(quest);
            }
            else
            {
                fights_--;
                Fight(quest);
            }
            purse_.Count();
            // A new level may allow the cards to grow further, and more power can open the next
            // quest within the same visit.
            if (UserData.Player.Lv > level)
            {
                Grow();
            }
        }
    }

    /// <summary>
    /// Exactly three stars; a quest that was won with fewer is fought again for the rest.
    /// </summary>
    private static bool IsMastered(MasterQuest.Items quest) => Progress[quest.id] == QuestData.StageState.Star3;

    /// <summary>
    /// Asking may spend something: when no item 201 is left, one is bought from the first shop row
    /// that sells it. While one is in stock, nothing is bought.
    /// </summary>
    private bool CanSkip => UserData.Item.GetQuantity(201) > 0 || Buy(MasterData.Shop.Values.First(static row => row.item_id == 201));

    /// <summary>What the party is strong enough for; a lost quest waits until the next visit.</summary>
    private MasterQuest.Items? Next()
    {
        var power = Power;
        // The suggested power holds back only quests not yet won. Floors of the tower are left to
        // Climb. Without fights left only mastered quests that can be skipped remain. The list is
        // made at once, so that CanSkip, which may buy, isn't run again by the searches below.
        var open = MasterData.Quest.Values.Where(quest => Progress[quest.id] >= QuestData.StageState.Enable && quest.IsActive && Type(quest) != Id.QUEST_TYPE.TOWER
            && (Progress.IsClear(quest.id) || quest.battle_point <= power) && !lost_.Contains(quest.id)
            && IsAllowed(quest) && (fights_ > 0 || (IsMastered(quest) && CanSkip))).ToList();
        // Something is open but nothing can be paid, so one meal is eaten. If it is still not
        // enough, the lists below stay empty and the result is null all the same.
        if (!open.Exists(IsPaid) && open.Count > 0 && !Eat())
        {
            return null;
        }
        open.RemoveAll(static quest => !IsPaid(quest));
        var story = open.FindAll(static quest => Type(quest) == Id.QUEST_TYPE.MAIN);
        // The test of the limit goes for both types, since the or belongs to the pattern.
        var halls = open.FindAll(static quest => Type(quest) is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA && quest.Limit != null);
        var fair = open.FindAll(static quest => Type(quest) == Id.QUEST_TYPE.EVENT);
        // Event quests that cost tickets are kept apart, so that they survive when the fair is
        // cleared for the cheap story.
        var bosses = fair.FindAll(static quest => quest.Limit?.IsTicket == true);
        fair.RemoveAll(bosses.Contains);
        if (story.Exists(static quest => quest.StaminaCost < quest.stamina))
        {
            fair.Clear();       // at half price the story teaches twice as much
        }
        // The order of preference: on day 1 new story first, then halls by the last two digits of
        // their id (a quest 1203 counts as 3), bosses by level, new story, new event quests, and
        // at last the hardest of the fair or of the story. An empty list gives null and passes the
        // choice on.
        return (day_ == 1 ? story.Find(IsNew) : null) ?? halls.MaxBy(static quest => quest.id % 100) ?? bosses.MaxBy(Level)
            ?? story.Find(IsNew) ?? fair.Find(IsNew) ?? fair.MaxBy(Level) ?? story.MaxBy(Level);

        static bool IsNew(MasterQuest.Items quest) => !Progress.IsClear(quest.id);
        // A ticket quest counts as paid whatever the stamina, because IsAllowed has already looked
        // for its tickets.
        static bool IsPaid(MasterQuest.Items quest) => quest.Limit?.IsTicket == true || quest.StaminaCost <= UserData.Player.Stamina;
    }

    /// <summary>The smallest meal first, as often a day as anybody is hungry.</summary>
    private bool Eat()
    {
        // Gives false when the meals of the day are used up or no food is left; Next then gives
        // up.
        if (meals_ == 0 || UserData.Item.Values.Where(static item => item is { Quantity: > 0, Md.effect_type: Id.ITEM_EFFECT_TYPE.STAMINA_RECOVER }).MinBy(static item => item.Md.param1) is not { } meal)
        {
            return false;
        }
        meals_--;
        var result = Ask(new ApiStaminaRecover(meal.UID, 1));
        UserData.Item.SetData(result.item);
        UserData.Player.SetStamina(result.stamina);
        return true;
    }

    /// <summary>
    /// A ticket quest needs enough of its key item, a limited one needs plays left. With com_flag 1
    /// the plays are asked for with -1 in place of the quest id. A quest without a limit falls
    /// through to true.
    /// </summary>
    private static bool IsAllowed(MasterQuest.Items quest) => quest.Limit switch
    {
        { IsTicket: true } limit => UserData.Item.GetQuantity(limit.key_item) >= limit.count,
        { IsLimit: true } limit => Progress.GetPlays(limit.id, limit.com_flag == 1 ? -1 : quest.id, quest.DayLimit).Left > 0,
        _ => true,
    };

    /// <summary>
    /// The highest level among the foes, as a measure of how hard a quest is.
    /// </summary>
    private static int Level(MasterQuest.Items quest) => (int)MasterData.QuestEnemy.GetEnemyList(quest.id).Max(static foe => foe.lv);

    private static Id.QUEST_TYPE Type(MasterQuest.Items quest) => MasterData.QuestArea[quest.area].type;

    /// <summary>Who has mastered a quest wins it again, so that only the others are really fought.</summary>
    private void Fight(MasterQuest.Items quest)
    {
        // Must be read before the result is stored, since a win changes the progress.
        var (is_new, battle) = (!Progress.IsClear(quest.id), UserData.Battle);
        var start = Ask(new ApiBattleStart(UserData.Team.Current.UID, quest.id, helper_));
        UserData.Item.SetData(start.reduce_item);
        (battle.QuestId, battle.SelectTeam, battle.SupportId, battle.NpcId) = (quest.id, 0, helper_, 0);
        (battle.LogId, battle.DropIds, battle.TeamOrder) = (start.log_id, start.drop_ids ?? [], [0, 1, 2, 3, 4, 5]);
        // Three stars without a battle for a mastered quest. Otherwise the battle is played, and
        // only one that reached FINISH has its stars counted; all else is 0, which is reported as
        // a loss below.
        var stars = IsMastered(quest) ? 3 : Play(BattleHandOver.Quest()) is { Phase: BattleRules.PHASE.FINISH } won ? won.UnitMgr.GetStarCount() : 0;
        // The report names each foe of the quest once and the specials of each filled slot, which
        // requests of the shrine can count.
        var result = Ask(new ApiBattleFinish(start.log_id, stars > 0 ? ApiBattleFinish.BattleResult.WIN : ApiBattleFinish.BattleResult.LOSE, stars, new()
        {
            enemy_data = [.. MasterData.QuestEnemy.GetEnemyList(quest.id).Select(static foe => new ApiBattleFinish.BattleDetailEnemyData { enemy_id = foe.enemy, count = 1 })],
            ls_datas = [.. UserData.Team.Current.Slot.Where(static slot => !slot.IsEmpty).Select(static slot => new ApiBattleFinish.BattleDetailLSData { card_id = slot.Main!.CardId, count = SPECIALS })],
        }));
        // Run looks at this after each battle to stop as soon as the request is fulfilled.
        UserData.Kinomaru.SetData(result.kinomaru_mission);
        Victory.Take(quest.id, stars > 0 ? 1 : 0, result.player, result.rewards, result.story_ids, result.limit);
        // Only fights before the first win count, the winning one included: two losses and a win
        // make 3.
        if (is_new)
        {
            Tries[quest.id] = Tries.GetValueOrDefault(quest.id) + 1;
        }
        if (!IsMastered(quest))
        {
            game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));       // there may be more stars now
        }
        if (stars == 0)
        {
            lost_.Add(quest.id);
        }
    }

    /// <summary>
    /// The seed of each battle comes from the one generator of this player, so a run can be
    /// repeated only if the battles come in the same order. Mastered quests aren't played and take
    /// no seed.
    /// </summary>
    private BattleRules Play(BattleHandOver hand_over)
    {
        (hand_over.Seed, hand_over.Auto) = (random_.Next(), true);
        return Practice.Play(new BattleRules(hand_over, times_, MasterData.Tables));
    }

    /// <summary>
    /// Wins once without a battle. The used item is stored at once, as CanSkip reads its quantity
    /// before the next one; the caller counts the purse.
    /// </summary>
    private void Skip(MasterQuest.Items quest)
    {
        var result = Ask(new ApiBattleSkip(UserData.Team.Current.UID, quest.id, 1));
        UserData.SetData(result.use_items);
        Victory.Take(quest.id, 1, result.player, result.rewards, result.story_ids, result.limit);
    }

    /// <summary>All that was opened since the last visit; the stars of areas go with it.</summary>
    private void Read()
    {
        // A copy of the list, because completing a story changes what the condition looks at.
        foreach (var story in UserData.Story.Values.Where(static story => !story.IsRcvd).ToList())
        {
            // A locked story has to be marked as read before it can be completed.
            if (story.IsLock)
            {
                game_.Await(done => CallApi.ApiStoryAfterRead(story.MdId, done));
            }
            game_.Await(done => CallApi.ApiStoryComplete(story.MdId, done));
            Tales++;
            purse_.Count();
        }
        foreach (var area in MasterData.QuestAreaDifficulty.Values)
        {
            // A threshold of 0 means there is no such reward. With thresholds 10, 20 and 30, 24
            // stars and nothing taken yet, this gives the indices 0 and 1.
            int[] needed = [area.cnt1, area.cnt2, area.cnt3], earned =
                [.. Enumerable.Range(0, 3).Where(i => needed[i] > 0 && Progress.GetStarNum(area.area, area.difficulty) >= needed[i] && !Progress.CheckAreaMissionRecv(area.area, area.difficulty, i))];
            if (earned.Length > 0)
            {
                // The server numbers these rewards from 1, the local progress from 0, so indices 0
                // and 1 are sent as 1 and 2. Marking them afterwards keeps the next visit from
                // asking again.
                purse_.Take(Ask(new ApiReceiveAreaRewards(area.id, [.. earned.Select(static i => i + 1)])).reward);
                Array.ForEach(earned, i => Progress.SetAreaMissionRecv(area.area, area.difficulty, i));
            }
        }
    }

    // --- the other modes ---

    /// <summary>What opens a mode is announced on the screen of quests, or comes with the login.</summary>
    private static bool IsOpen(Id.FLAGS flag)
    {
        // More than a question: a flag that is not set yet but whose schedule or content is open
        // gets completed here, and the answer is read from the flags afterwards.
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
        // Without a hunt under way there is nothing to do. Clearing the data keeps the same hunt
        // from being handed in twice.
        if (UserData.Treasure.HuntData is { } hunt)
        {
            purse_.Take(Ask(new ApiTreasureHuntFinish(hunt.log_id)).reward);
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
        game_.Await(static done => CallApi.ApiGetTreasureHuntList(done));
        var (now, power) = (GameUtil.NowTime, HuntPower.Of(UserData.Card.Values));
        // The hours of visits have to be ascending. With visits at 8 and 20 and the clock at
        // 20:30, tomorrow's first one is hour 32, so 11.5 hours or 690 minutes remain.
        var away = habits_.Visits.Append(24 + habits_.Visits[0]).Select(hour => now.Date.AddHours(hour)).First(time => time > now) - now;
        // Of the hunts that are open, end in time and aren't too hard for the collection, the one
        // that asks for the most power.
        var next = MasterData.TreasureHunt.Values.Where(row => UserData.Treasure[row.id] != ApiGetTreasureHuntList.TreasureHuntState.DISABLED
            && row.CardList.Sum(static step => step.time) <= away.TotalMinutes && row.power <= power.Total).MaxBy(static row => row.power);
        if (next != null)
        {
            long[] leaders = [.. UserData.Card.Values.OrderByDescending(static card => card.CombatPower).Take(LeaderBonus.LEADERS).Select(static card => card.UID)];
            UserData.Treasure.SetData(Ask(new ApiTreasureHuntStart(leaders, next.id, power.Search, power.Explore, power.Combat)).start_data);
        }
    }

    /// <summary>Hands in what is done and goes on with what isn't, as long as strength and time last.</summary>
    private void Serve()
    {
        var shrine = UserData.Kinomaru;
        // Each turn hands in what is complete, then either fights for the running request or takes
        // on another. It ends when neither is possible, so a request may stay unfinished until a
        // later visit.
        while (IsOpen(Id.FLAGS.OPEN_KINOMAR))
        {
            game_.Await(static done => CallApi.RefreshShrine(done));
            if (shrine.IsClear)
            {
                HandIn(shrine);
            }
            if (shrine.ActiveMission is { } running ? !Run(Plan(running)) : !TakeOn(shrine))
            {
                return;
            }
        }
    }

    /// <summary>What costs the fewest battles, if there is time for them.</summary>
    private bool TakeOn(KinomaruData shrine)
    {
        // Requests that no battle can fulfil have a huge number here, so they are neither
        // preferred nor within the fights that are left.
        var (next, battles) = shrine.Mission!.Select(mission => (mission, Plan(mission).Battles)).MinBy(static plan => plan.Battles);
        if (shrine.OrderCnt >= habits_.Requests || battles > fights_)
        {
            return false;
        }
        shrine.SetData(Ask(new ApiSelectKinomaruMission(next.mission_id)).kinomaru);
        // The local mission gets its new state too, so that the next turn of Serve can find it as
        // the running one.
        next.state = Api.KinomaruMissionState.STATE_SELECT;
        return true;
    }

    private void HandIn(KinomaruData shrine)
    {
        // Both are read first, since the answers overwrite the shrine and the new mission has to
        // go into the same place.
        var (mission, place) = (shrine.ActiveMission!, shrine.ActiveMissionIdx);
        if (MasterData.MissionKinomaru[mission.mission_id].type == Id.KINOMARU_TYPE.ITEM_DELIVERY)
        {
            var result = Ask(new ApiKinomaruItemDelivery(mission.mission_id));
            // The delivered items are given as the price, so the purse lowers its mark before the
            // goods arrive. Who holds 5, gives 3 and gets 3 of the same has earned 3, not 0.
            purse_.Take(result.rewards, result.use_items);
            shrine.SetData(place, result.new_mission!);
            shrine.SetData(result.kinomaru);
        }
        else
        {
            var result = Ask(new ApiGetKinomaruMissionReward(mission.mission_id));
            purse_.Take(result.rewards);
            shrine.SetData(result.status);
            shrine.SetData(place, result.new_mission!);
            shrine.SetData(result.kinomaru);
        }
        Requests++;
    }

    /// <summary>Who goes where, and how often, to fulfil a request. What happens anyway needs nobody.</summary>
    private Errand Plan(Api.CommonResultKinomaruMissionData mission)
    {
        // Only what is still missing, as a running request is planned again on each turn.
        var goal = MasterData.MissionKinomaru[mission.mission_id].goal - mission.count;
        if (mission.random is not [.., var target])
        {
            return new(null, party_, int.MaxValue);        // slips and wares are worth more than that
        }
        var (party, id) = (party_, target.target_id);
        // One step for each battle, unless a case below knows better; it stays so when only the
        // party matters.
        Func<MasterQuest.Items, int> worth = static _ => 1;
        switch (MasterData.MissionKinomaruRandomConditions[target.condition_id].conditions)
        {
            case Id.KINOMARU_RANDOM_TYPE.ITEM_DELIVERY:
                // Either all the items are there in the missing number and no battle is needed, or
                // it is out of reach. No quest is looked for.
                return new(null, party, mission.random.All(item => UserData.Item.GetQuantity(item.target_id) >= goal) ? 0 : int.MaxValue);
            case Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL or Id.KINOMARU_RANDOM_TYPE.CHARA_SKILL_LEVEL or Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST:
                // Comes just before the hopeless ones in the order, but is still far more than the
                // fights of any day.
                return new(null, party, int.MaxValue - 1);
            case Id.KINOMARU_RANDOM_TYPE.CHARA:
                // The wanted character goes in front of others from the usual party, without a
                // second card of the same one, and never more than MAX_SLOT in all.
                party = [.. UserData.Card.Values.Where(card => card.CharaId == id).Take(1), .. party_.Where(card => card.CharaId != id).Take(TeamData.MAX_SLOT - 1)];
                break;
            case Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE:
                // Sorted by power before the doubles go, so the strongest card of each character
                // stays.
                party = [.. UserData.Card.Values.Where(card => (int)card.Md.time == id).OrderByDescending(static card => card.CombatPower).DistinctBy(static card => card.CharaId).Take(TeamData.MAX_SLOT)];
                break;
            case Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS:
                // Two fitting cards make 2 * 3 = 6 for each battle. With none it is 0, which
                // leaves no quest below.
                worth = _ => SPECIALS * party_.Count(card => (int)card.Md.time == id);
                break;
            case Id.KINOMARU_RANDOM_TYPE.CHAPTER:
                worth = quest => quest.area == id ? 1 : 0;
                break;
            case Id.KINOMARU_RANDOM_TYPE.BOSS_QUEST:
                worth = quest => quest.id == id ? 1 : 0;
                break;
            case Id.KINOMARU_RANDOM_TYPE.ENEMY or Id.KINOMARU_RANDOM_TYPE.BOSS:
                worth = quest => MasterData.QuestEnemy.GetEnemyList(quest.id).Count(foe => foe.enemy == id);
                break;
        }
        var where = MasterData.Quest.Values.Where(quest => Type(quest) == Id.QUEST_TYPE.MAIN && Progress.IsClear(quest.id) && worth(quest) > 0).ToList();
        // Rounded up: 10 missing at 3 for each battle are (10 + 2) / 3 = 4 battles. Among equals
        // the lowest id wins, so the choice is the same each time.
        return where.Count == 0 ? new(null, party, int.MaxValue) : where.Select(quest => new Errand(quest, party, (goal + worth(quest) - 1) / worth(quest))).MinBy(static errand => (errand.Battles, errand.Quest!.id));
    }

    /// <summary>As far as strength and time go; false when there is none.</summary>
    private bool Run(Errand errand)
    {
        // Without a quest the comparison with null is false, so an errand that needs no battle, or
        // can't be done, ends here.
        bool CanGo() => fights_ > 0 && errand.Quest?.StaminaCost <= UserData.Player.Stamina;
        if (!CanGo())
        {
            return false;
        }
        // The party of the errand fights only here; the usual one is mustered again below, because
        // the power and the quests of Next depend on the current team.
        Muster(errand.Party);
        for (; errand.Battles > 0 && !UserData.Kinomaru.IsClear && CanGo(); errand.Battles--)
        {
            fights_--;
            Fight(errand.Quest!);
            purse_.Count();
        }
        Muster(party_);
        return true;
    }

    /// <summary>
    /// No quest means that battles don't help. Battles is then 0 when all is there already, or
    /// close to int.MaxValue when it is out of reach.
    /// </summary>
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
            game_.Await(static done => CallApi.ApiGetPvpDatas(done));
            purse_.Count();
            pvp.SetDefaultTeam();
            pvp.SelectEnemy = pvp.EnemyList[^1];
            game_.Await(BattlePvp.Begin);
            // Decided by parity, not by a battle: on day 3 with 5 duels left the sum is 8 and the
            // duel is won, with 4 left it is 7 and lost.
            var is_won = (day_ + duels_) % 2 == 0;
            purse_.Take(Ask(new ApiPvpFinish(UserData.Battle.LogId, is_won ? ApiBattleFinish.BattleResult.WIN : ApiBattleFinish.BattleResult.LOSE, UserData.DamageReport.ToJson())).rewards);
            // Time moves on by the cooldown, so that the next duel of the loop may begin.
            game_.Pass(TimeSpan.FromMinutes(MasterData.Constants[Id.CONSTANTS.PVP_COOLTIME]));
        }
    }

    /// <summary>Floor by floor with whoever is admitted, until one is too much for today.</summary>
    private void Climb()
    {
        var tower = UserData.Tower;
        if (!IsOpen(Id.FLAGS.OPEN_TOWER) || !tower.CheckEventActive())
        {
            return;
        }
        game_.Await(static done => CallApi.ApiUserTowerDatas(done));
        // Before a team is chosen, so that recovered cards can be admitted again.
        if (tower.RecoverEnable(tower.EventId))
        {
            tower.SetData(Ask(new ApiTowerCardRecover(tower.EventId)));
        }
        var team = tower.Team![TowerData.PARTY];
        foreach (var floor in MasterData.Quest.Values.Where(static row => Type(row) == Id.QUEST_TYPE.TOWER && row.IsActive && !Progress.IsClear(row.id)).OrderBy(static row => row.id))
        {
            // Chosen anew for each floor, because the floor and the battles before it decide whom
            // FindHindrance keeps out.
            TeamRecommendation.Fill(team, new(), card => tower.FindHindrance(card, floor.id) == null);
            if (team.IsEmpty || team.CombatPower < floor.battle_point)
            {
                return;
            }
            // The server has to know the team, and the floor has to be set as the current quest,
            // before the battle begins.
            game_.Await(static done => CallApi.ApiTowerTeamEdit(done));
            (Progress.QuestId, tower.IsMock) = (floor.id, false);
            game_.Await(BattleTower.Begin);
            var battle = Play(BattleHandOver.Tower());
            var is_won = battle.Phase == BattleRules.PHASE.FINISH;
            if (!is_won)
            {
                // A battle that was not won may still have allies standing. They fall before the
                // report is made, so that it shows a defeat.
                battle.UnitMgr.FellAllies();
            }
            var result = Ask(new ApiTowerBattleFinish(UserData.Battle.LogId, is_won ? ApiBattleFinish.BattleResult.WIN : ApiBattleFinish.BattleResult.LOSE, is_won ? battle.UnitMgr.GetStarCount() : 0, BattleTower.Return(battle)));
            Victory.Take(floor.id, is_won ? 1 : 0, result.player, result.rewards, result.story_ids, result.limit);
            purse_.Count();
            if (!is_won)
            {
                return;
            }
            // Stars and floors are fetched again after a win, before the next floor begins.
            game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
        }
    }

    /// <summary>A club from the first day on that has an open door; its news, a cup of tea for everyone, and what others bring.</summary>
    private void Meet()
    {
        game_.Await(static done => CallApi.ApiUserClubData(done));
        var club = UserData.Club;
        if (!club.Belong)
        {
            // At least one club in the search has to be free to enter, otherwise this throws. The
            // data are fetched again afterwards, as the rest needs those of the club just joined.
            var open = club.ClubSearchs!.Values.First(static club => club.condition == (int)Id.CLUB_ENTRY_CONDITION.FREE);
            club.SetData(Ask(new ApiClubEntry(open.id)), open);
            game_.Await(static done => CallApi.ApiUserClubData(done));
        }
        Ask(new ApiBbsPost($"{day_}"));
        game_.Await(done => CallApi.ApiBbsReload(club.MaxBbsId, done));
        // A gift is a luxury, and whether it could be bought makes no difference to what follows.
        if (UserData.Player.Credit > MONEY)
        {
            Buy(MasterData.Shop.Values.First(static row => row.item_type_id == (int)Id.ITEM_TYPES.GIFT));
        }
        // With 10 allowed and 7 received already, 3 more are taken. The list is copied, because
        // each receipt changes it.
        foreach (var gift in club.GiftList!.Values.Where(static gift => !gift.IsReceived).Take(MasterData.Constants[Id.CONSTANTS.CLUB_GIFT_RECEIVE_MAX] - club.GiftList.GiftReceiveCount).ToList())
        {
            var result = Ask(new ApiClubReceiveGift(gift.UID));
            club.GiftList.SetData(result.gift);
            club.GiftList.SetData(result.gift_count);
            purse_.Take(result.rewards);
            Gifts++;
        }
    }

    /// <summary>The board is turned every day; at the stalls one saves until the festival is over.</summary>
    private void Celebrate()
    {
        if (MasterData.EventEarly.Values.FirstOrDefault(static row => MasterData.EventSchedule.IsActive(row.exchange_schedule_id)) is { } board)
        {
            TurnBoard(board);
        }
        // The list of the shop is fetched first, since BuyOut takes its wares from there.
        if (GameUtil.NowTime.Day >= STALLS_DAY && MasterData.ShopTab.Values.FirstOrDefault(static tab => tab.event_id > 0 && tab.IsActive) is { } stalls)
        {
            game_.Await(static done => CallApi.ApiGetShopList(done));
            BuyOut(stalls);
        }
        Climb();
    }

    private void TurnBoard(MasterEventEarly.Items row)
    {
        UserData.Event.IsEventEarlyUpdate = true;
        game_.Await(static done => CallApi.ApiGetEarlySheets(done));
        var (id, sheets) = (row.event_id, UserData.Event.EventEarly[row.event_id]);
        // Whole turns only: 25 items at a cost of 10 make 2 turns, and the other 5 wait for
        // another day.
        while (UserData.Item.GetQuantity(row.item1) / row.exchange_cost is > 0 and var turns)
        {
            // Cells are numbered through all sheets. If a sheet had 10 of them, cell 13 would be
            // place 3 on sheet 1. No more closed cells are taken than there are turns.
            int[] cells = [.. Enumerable.Range(0, sheets.SetMax).Where(cell => !sheets.GetRewardList(cell / EventEarlySheets.SHEET_REWARD_NUM)[cell % EventEarlySheets.SHEET_REWARD_NUM].IsOpen).Take(turns)];
            // When all cells are open the sheets are reset and read again; no turn is used up by
            // that.
            if (cells.Length == 0)
            {
                UserData.Event.SetData(Ask(new ApiEarlySheetReset(id)).sheet);
                sheets = UserData.Event.EventEarly[id];
                continue;
            }
            var result = Ask(new ApiEarlySheetExchange(id, cells));
            purse_.Take(result.receive);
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
            purse_.Take(result.rewards);
            UserData.Mission.SetRcvd(result.mission_ids);
        }
        game_.Await(static done => CallApi.ApiUserPresentListFirst(done));
        // Goes on only while the list gets shorter: from 30 to 10 and again 10 ends it. Without
        // this a present that can't be received would keep the loop running forever.
        for (var left = int.MaxValue; UserData.Present.Count > 0 && UserData.Present.Count < left;)      // what has no room stays
        {
            left = UserData.Present.Count;
            purse_.Take(Ask(new ApiPresentReceiveMulti([.. UserData.Present.Keys.Take(MasterData.Constants[Id.CONSTANTS.PRESENT_BACTH_MAX])])).rewards);
            game_.Await(static done => CallApi.ApiUserPresentListFirst(done));
        }
    }

    /// <summary>The month's slip first, for which one saves; then what makes cards grow; seals last.</summary>
    private void Trade()
    {
        game_.Await(static done => CallApi.ApiGetShopList(done));
        foreach (var tab in MasterData.ShopTab.Values.Where(static tab => tab.shop_type == (int)Id.SHOP_TYPE.NORMAL))
        {
            BuyOut(tab);
        }
    }

    private void BuyOut(MasterShopTab.Items tab)
    {
        // Only wares for the tab's own currency, and no titles. Slips (103, 104) come first, seals
        // last, and within a group the order stays as it was. A tab that isn't in the shop gives
        // an empty list.
        foreach (var ware in (UserData.Shop.Find(tab.id)?.Products ?? []).Where(ware => ware.Md.currency_type == tab.currency_type && ware.Md.item_type_id != (int)Id.ITEM_TYPES.TITLE)
            .OrderBy(static ware => ware.Md.item_id is 103 or 104 ? 0 : ware.Md.item_type_id == (int)Id.ITEM_TYPES.SEAL ? 2 : 1).ToList())
        {
            if (tab.currency_type == (int)Id.CURRENCY_TYPE.CREDIT && !IsWorth(ware.Md))
            {
                continue;
            }
            // One at a time, until Buy finds the limit reached or the money short.
            while (Buy(ware.Md))
            {
            }
            // A slip of which none was bought yet is still too dear. Since slips come first,
            // stopping here saves the currency of this tab for it; event stalls don't save that
            // way.
            if (ware is { Md.item_id: 103 or 104, Buy: 0 } && tab.event_id == 0)
            {
                break;
            }
        }
    }

    /// <summary>
    /// Scrolls are bought while fewer than 10 are held and a card of the party can use them; a
    /// third skill at 0 doesn't count. Other wares must be ordinary items of a random group,
    /// cheaper than the limit of coins, with more than that limit in hand.
    /// </summary>
    private bool IsWorth(MasterShop.Items row) => row.item_id is 601 or 604 or 607
        ? UserData.Item.GetQuantity(row.item_id) < SCROLLS && party_.Any(static card => card.GetSkillLv(2) < SCROLLS || card.GetSkillLv(3) is > 0 and < SCROLLS)
        : row.random_group > 0 && row.item_type_id == (int)Id.ITEM_TYPES.ITEM && row.price < MONEY && UserData.Player.Credit > MONEY;

    /// <summary>
    /// False is an ordinary answer here and ends the loops of the callers: the row isn't in the
    /// shop, its limit is reached, or the money isn't enough.
    /// </summary>
    private bool Buy(MasterShop.Items row)
    {
        if (UserData.Shop.GetShopItem(row.id) is not { IsOverLimit: false } ware || !ware.IsEnough(1))
        {
            return false;
        }
        var result = Ask(new ApiBuyItem(row.id, 1));
        purse_.Take(result.receive, result.reduce);
        // The local count has to follow, as the limit is checked against it before the next
        // purchase.
        ware.AddBuyCount(1);
        return true;
    }

    /// <summary>Slips at once, a card a day, and ten whenever the gems are there.</summary>
    private void Draw()
    {
        game_.Await(static done => CallApi.ApiGetGachaList(done));
        foreach (var gacha in UserData.Gacha.Values.Where(static gacha => gacha.IsActive).OrderBy(static gacha => gacha.Md.sort_id).ToList())
        {
            // The index is taken before buttons without an id drop out, so it stays the true
            // position, which is compared with the step below.
            foreach (var (i, button) in gacha.Btns.Index().Where(static button => button.Item.BtnId > 0))
            {
                // Free of real money, and affordable. A single draw for gems is left out unless it
                // is limited, so that gems are saved for the bigger draws. In a step-up only the
                // button of the current step is pressed, and the step moves on with each result.
                while (!button.IsDisable && !button.IsPay && button.CurrencyEnough(-1) && (button.ItemId > 0 || button.IsDayLimit || button.IsLimit || button.Md.count > 1)
                    && (gacha.Md.type != Id.GACHA_TYPE.STEPUP || gacha.StepCnt == i))
                {
                    var result = Ask(new ApiGachaLottery(gacha.GachaId, button.BtnId, button.CurIndex + 1));
                    // Emptied first, so that the results of the last draw don't mix with these.
                    UserData.GachaResult.Clear();
                    UserData.GachaResult.SetData(gacha.GachaId, button.BtnId, i, result);
                    Drawn += button.Md.count;
                    purse_.Count();
                }
            }
            // Points are exchanged only for a card that isn't owned yet; when all are owned, the
            // points stay.
            while (gacha.Md.pt_need > 0 && UserData.Item.GetQuantity(gacha.Md.pt_item) >= gacha.Md.pt_need
                && MasterData.GachaExchange.Values.FirstOrDefault(row => row.gacha == gacha.GachaId && !UserData.Card.CheckHave(row.card)) is { } wish)
            {
                var result = Ask(new ApiGachaPointExchange(wish.id));
                purse_.Take(result.receive, result.reduce);
            }
        }
    }
}
