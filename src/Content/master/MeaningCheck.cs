using System.Globalization;

namespace Content.Master;

/// <summary>
/// Finds rows that are complete and still make no sense: a boss that never makes its move, a price that nobody can pay, a jump to nowhere.
/// Each rule is one query; what it finds is a sentence.
/// </summary>
public static class MeaningCheck
{
    private const int WAVES_SHOWN = 3;          // on a quest's page
    private const int SHEET_CELLS = 100;        // four sheets of 25
    private const int POWER_UP_PLACES = 3;
    private const int HUNT_SLOTS = 12;          // on the leaders' screen
    private const int DRAW_BUTTONS = 4;         // on a lottery's page
    private const int EVERYDAY = 1;             // the binding that is always there
    private const int SSR = 3;                  // stars

    public static IEnumerable<string> Faults(MasterData.MasterDatas datas, DateTime today) =>
    [
        .. Battles(datas), .. Openings(datas), .. Events(datas), .. Lotteries(datas), .. Year(datas, DateOnly.FromDateTime(today)), .. Shops(datas), .. Money(datas), .. Duels(datas),
        .. Hunts(datas), .. Requests(datas), .. Rewards(datas), .. Growth(datas), .. Jumps(datas), .. new Sources(datas).Missing(),
    ];

    private static IEnumerable<string> Battles(MasterData.MasterDatas datas)
    {
        var enemies = datas.Enemy.ToDictionary(static row => row.id);
        var waves = datas.QuestWave.ToLookup(static row => row.quest_id, static row => row.wave);
        var fighters = datas.QuestEnemy.ToLookup(static row => (row.quest_id, row.wave));
        var kinds = datas.ActionEfficacy.ToDictionary(static row => row.id, static row => row.eff);
        return
        [
            .. from row in datas.Enemy where row.width is < 1 or > 8 select $"Enemy {row.id} is {row.width} units wide",
            .. from row in datas.Enemy where row.tragedy > 0 && row.action_special < 1 select $"Enemy {row.id} has a tragedy and no special move",
            .. from row in datas.QuestEnemy where row.boss > 0 && (enemies[row.enemy].tragedy < 1 || enemies[row.enemy].action_special < 1) select $"Quest {row.quest_id}: boss {row.enemy} has no tragedy or no special move",
            .. from row in datas.QuestEnemy where row.lv is < 1 or > 100 select $"Quest {row.quest_id}: an enemy of level {row.lv}",
            .. from row in datas.Quest
               where !waves[row.id].Order().SequenceEqual(Enumerable.Range(1, waves[row.id].Count())) || !waves[row.id].Any() || waves[row.id].Any(wave => !fighters[(row.id, wave)].Any())
               select $"Quest {row.id} has a gap in its waves, or nobody in one",
            .. from quest in datas.Quest where waves[quest.id].Count() > WAVES_SHOWN select $"Quest {quest.id} has {waves[quest.id].Count()} waves; its page shows {WAVES_SHOWN}",
            .. from row in datas.CardSkill
               where row.skill_type == Id.CARD_SKILL_TYPE.SKILL && Array.Find(datas.ActionSkill, skill => skill.id == row.skill_id) is { } skill && kinds[skill.eff1] == Id.EFFICACY_TYPE.PANIC && skill.eff2 < 1
               select $"Card {row.card_id} can only cause panic, which foes without a special move don't mind",
            .. from quest in datas.Quest where !Array.Exists(datas.Drop, drop => drop.quest_id == quest.id && drop.percent >= 100) select $"Quest {quest.id} may drop nothing: then its result has no page that tells what was won",
            .. from row in datas.Drop where !waves[row.quest_id].Contains(row.wave) select $"Quest {row.quest_id} drops something in wave {row.wave}, which it has not",
        ];
    }

    private static IEnumerable<string> Openings(MasterData.MasterDatas datas)
    {
        var quests = datas.Quest.ToDictionary(static row => row.id);
        var areas = datas.QuestArea.ToDictionary(static row => row.id, static row => row.type);
        var firsts = datas.Quest.GroupBy(static row => (row.area, row.difficulty)).Select(static same => same.Min(static row => row.id)).ToHashSet();
        return
        [
            .. from row in datas.Flags
               where row.type is Id.FLAG_TYPES.AREA_OPEN or Id.FLAG_TYPES.DIFFICULT_OPEN or Id.FLAG_TYPES.EVENT_OPEN && !firsts.Contains(row.param1)
               select $"Flag {row.id} announces {row.param1}, which is not the first quest of what opens",
            .. from row in datas.Flags
               where row.type == Id.FLAG_TYPES.AREA_OPEN && row.param2 != quests[row.param1].area || row.type == Id.FLAG_TYPES.DIFFICULT_OPEN && row.param2 != (int)quests[row.param1].difficulty
               select $"Flag {row.id} says {row.param2} about quest {row.param1}",
            .. from road in datas.Quest.Where(quest => areas[quest.area] == Id.QUEST_TYPE.MAIN).GroupBy(static quest => quest.difficulty)
               from pair in road.OrderBy(static quest => quest.id).Zip(road.OrderBy(static quest => quest.id).Skip(1))
               where pair.Second.battle_point <= pair.First.battle_point
               select $"Quest {pair.Second.id} suggests no more power than the one before it",
            .. from row in datas.QuestArea
               where row.type is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA && !Array.Exists(datas.Collect, collect => collect.area == row.id)
               select $"QuestArea {row.id} has no way in: Collect does not list it",
        ];
    }

    private static IEnumerable<string> Events(MasterData.MasterDatas datas) =>
    [
        .. from set in datas.EventEarlySet
           let cells = datas.EventEarlyExchange.Where(row => row.event_id == set.event_id && row.set_no == set.set_no).ToList()
           where cells.Sum(static row => row.box_cnt) != SHEET_CELLS || cells.Where(static row => row.rare > 0).Sum(static row => row.box_cnt) < set.need_rare
           select $"Event {set.event_id}, set {set.set_no}: {cells.Sum(static row => row.box_cnt)} cells instead of {SHEET_CELLS}, or too few rare ones to go on",
        .. from same in datas.EventMidPowerUp.GroupBy(static row => row.event_id)
           where same.Count() > POWER_UP_PLACES
           select $"Event {same.Key} has {same.Count()} power-ups for {POWER_UP_PLACES} places",
        .. from same in datas.EventMidPowerUp.GroupBy(static row => row.event_id)
           from level in Enumerable.Range(1, same.Sum(static row => row.max_lv))
           where !Array.Exists(datas.EventMidPowerUpCost, row => row.event_id == same.Key && row.lv == level && row.cost > 0)
           select $"Event {same.Key}: level {level} of its power-ups costs nothing",
        .. from row in datas.EventMidPowerUpStatus where row.critical != MathF.Floor(row.critical) select $"Power-up {row.power_up}: battles ignore the fraction of critical {row.critical}",
    ];

    private static IEnumerable<string> Lotteries(MasterData.MasterDatas datas) =>
    [
        .. from row in datas.GachaBtn where row.count is not (1 or 10) select $"GachaBtn {row.id} draws {row.count} cards; the presentation shows 1 or 10",
        .. from row in datas.GachaBtn where (row.rule / 100) + (row.rule % 100) > 100 select $"GachaBtn {row.id}: SSR and SR come in more than 100 cases of 100",
        .. from steps in datas.GachaStepUp.GroupBy(static row => row.gacha)
           where steps.Count() > DRAW_BUTTONS
           select $"Gacha {steps.Key} has {steps.Count()} steps for {DRAW_BUTTONS} buttons",
        .. from card in datas.Card
           where card.rank == SSR && !Array.Exists(datas.GachaExchange, row => row.gacha == EVERYDAY && row.card == card.id)
           select $"Card {card.id} is an SSR that the everyday binding's marks don't buy",
    ];

    /// <summary>What every day of the coming year offers.</summary>
    private static IEnumerable<string> Year(MasterData.MasterDatas datas, DateOnly today)
    {
        var pages = Array.Find(datas.Constants, static row => row.id == (int)Id.CONSTANTS.BANNER_PAGE_MAX)!.value;
        var schedules = datas.EventSchedule.ToDictionary(static row => row.id, static row => (First: Day(row.start_at), End: Day(row.finish_at)));
        bool Runs(int schedule, DateOnly day) => schedule == 0 || (Calendar.Ours.Runs(schedule, day) ?? (schedules[schedule].First <= day && day < schedules[schedule].End));
        foreach (var day in Enumerable.Range(0, 366).Select(today.AddDays))
        {
            var offers = datas.Gacha.Where(row => row.type != Id.GACHA_TYPE.TUTORIAL_GACHA && Runs(row.schedule_id, day)).ToList();
            if (offers.Count(static row => row.type == Id.GACHA_TYPE.PICKUP && row.id != EVERYDAY) is not 1 and var pick_ups)
            {
                yield return $"On {day:yyyy-MM-dd} there are {pick_ups} limited pick-ups instead of one";
            }
            if (offers.Count > pages || datas.HomeBanner.Count(row => Runs(row.schedule_id, day)) > pages)
            {
                yield return $"On {day:yyyy-MM-dd} there are more than {pages} offers or banners";
            }
            if (datas.Event.Count(row => row.type != Id.EVENT_TYPE.TOWER && Runs(row.schedule_id, day)) is not 1 and var events)
            {
                yield return $"On {day:yyyy-MM-dd} {events} events run instead of one";
            }
        }

        static DateOnly Day(string time) => DateOnly.FromDateTime(DateTime.Parse(time, CultureInfo.InvariantCulture));
    }

    private static IEnumerable<string> Shops(MasterData.MasterDatas datas)
    {
        int[] medals = [(int)Id.SHOP_TAB.PVP, (int)Id.SHOP_TAB.TREASURE, (int)Id.SHOP_TAB.MIYORU];
        int[] shown = [(int)Id.SHOP_TAB.CREDIT, .. medals, (int)Id.SHOP_TAB.GIFT, .. datas.ShopTab.Where(row => Array.Exists(datas.EventMid, market => market.event_id == row.event_id)).Select(static row => row.id)];
        var gems = datas.Shop.Where(static row => row.currency_type == (int)Id.CURRENCY_TYPE.CURRENCY).ToList();
        // what a slip saves; other goods count as nothing
        var slips = datas.GachaBtn.Where(static row => row.currency2 == Id.CURRENCY_TYPE.CURRENCY)
            .ToDictionary(row => Array.Find(datas.CurrencyType, currency => currency.id == (int)row.currency1)!.item_id, static row => row.num2);
        int Worth(int type, int item) => type switch
        {
            (int)Id.ITEM_TYPES.ITEM => slips.GetValueOrDefault(item),
            (int)Id.ITEM_TYPES.ITEM_SET => datas.ItemSetContents.Where(row => row.item_set_id == item).Sum(row => row.quantity * Worth(row.item_type_id, row.item_id)),
            _ => 0,
        };
        return
        [
            .. from row in datas.Shop where !shown.Contains(row.tab_id) select $"Shop {row.id}: no screen shows tab {row.tab_id}",
            .. from same in datas.Shop.Where(row => medals.Contains(row.tab_id)).GroupBy(static row => (row.item_type_id, row.item_id))
               where same.Select(static row => row.price / (double)row.quantity).Distinct().Count() > 1
               select $"Medal shops ask different prices for {(Id.ITEM_TYPES)same.Key.item_type_id} {same.Key.item_id}",
            .. from tab in medals
               let month = datas.Shop.Where(row => row.tab_id == tab && row.reset_type > 0).Sum(static row => row.price * row.count_limit * (row.reset_type == (int)Id.RESET_TYPE.WEEK ? 30 / 7.0 : 1))
               where month is < 7000 or > 12000
               select $"A month of shop {tab} costs {month:0}, not what takes some months to earn",
            .. from row in gems
               where (row.item_type_id == (int)Id.ITEM_TYPES.ITEM_SET || slips.ContainsKey(row.item_id)) && row.price > row.quantity * Worth(row.item_type_id, row.item_id)
               select $"Shop {row.id} costs more than what is in it",
        ];
    }

    private static IEnumerable<string> Money(MasterData.MasterDatas datas)
    {
        var play = new Sources(datas, "PayShopItem");
        var packs = datas.PayShop.Select(row => (row.id, row.price, Contents: datas.PayShopItem.Where(item => item.pay_shop_id == row.id).ToList()))
            .Where(static pack => pack.Contents.TrueForAll(static row => IsGems(row.item_type_id))).OrderBy(static pack => pack.price).ToList();
        return
        [
            .. from row in datas.PayShopItem
               where !IsGems(row.item_type_id) && row.item_type_id != (int)Id.ITEM_TYPES.SUBSCRIPTION && !play.Has((Id.ITEM_TYPES)row.item_type_id, row.item_id)
               select $"PayShop {row.pay_shop_id} sells {(Id.ITEM_TYPES)row.item_type_id} {row.item_id}, which nobody can get by playing",
            .. from pair in packs.Zip(packs.Skip(1))
               where pair.Second.price * (long)Gems(pair.First.Contents) > pair.First.price * (long)Gems(pair.Second.Contents)
               select $"PayShop {pair.Second.id} is bigger than {pair.First.id} and dearer by the gem",
        ];

        static bool IsGems(int type) => type is (int)Id.ITEM_TYPES.PAY_CURRENCY or (int)Id.ITEM_TYPES.FREE_CURRENCY;
        static int Gems(List<MasterPayShopItem.Items> contents) => contents.Sum(static row => row.quantity);
    }

    private static IEnumerable<string> Duels(MasterData.MasterDatas datas)
    {
        var parties = datas.PvpNpc.DistinctBy(static row => row.rank_top).OrderBy(static row => row.rank_top).ToList();
        var last = Array.Find(datas.Constants, static row => row.id == (int)Id.CONSTANTS.PVP_RANKING_MAX)!.value;
        (int Stars, int Level) Strength(MasterPvpNpc.Items row) => (Array.Find(datas.PvpNpcMain, main => main.team == row.team)!.rank, row.level);
        var next = 1;
        foreach (var (i, row) in parties.Index())
        {
            if (row.rank_top != next || (i > 0 && Strength(row).CompareTo(Strength(parties[i - 1])) >= 0))
            {
                yield return $"PvpNpc: party {row.id} leaves a gap, overlaps, or is no weaker than the one above it";
            }
            if (Array.Exists(datas.Pvp, season => !Array.Exists(datas.ItemSets, set => set.id == season.reward_group + i / MasterPvpNpc.BAND)))
            {
                yield return $"PvpNpc: the ranks of party {row.id} have no reward";
            }
            next = row.rank_bottom + 1;
        }
        if (next != last + 1)
        {
            yield return $"PvpNpc: nobody stands from rank {next} on";
        }
    }

    /// <summary>A balanced party of the suggested power has a third of it in each kind, and arrives whatever the chance.</summary>
    private static IEnumerable<string> Hunts(MasterData.MasterDatas datas) =>
    [
        .. from hunt in datas.TreasureHunt
           let slots = datas.TreasureHuntCard.Where(row => row.treasure_hunt_id == hunt.id).ToList()
           where slots.Count > HUNT_SLOTS || new[] { slots.Sum(static row => row.search), slots.Sum(static row => row.explore), slots.Sum(static row => row.combat) }.Max() * 3 > hunt.power
           select $"TreasureHunt {hunt.id} has more than {HUNT_SLOTS} slots, or asks for more than the power that it suggests",
    ];

    private static IEnumerable<string> Requests(MasterData.MasterDatas datas)
    {
        var targets = datas.MissionKinomaruRandomConditions.OrderBy(static row => row.number).ToLookup(static row => row.kinomaru, static row => row.conditions);
        return
        [
            .. from row in datas.MissionKinomaru
               where row.status_up > 0 && (row.type == Id.KINOMARU_TYPE.ITEM_DELIVERY || targets[row.id].FirstOrDefault(Id.KINOMARU_RANDOM_TYPE.UNDEFINE) is Id.KINOMARU_RANDOM_TYPE.UNDEFINE
                   or Id.KINOMARU_RANDOM_TYPE.ENEMY or Id.KINOMARU_RANDOM_TYPE.BOSS or Id.KINOMARU_RANDOM_TYPE.CHAPTER or Id.KINOMARU_RANDOM_TYPE.DIFFICULTY or Id.KINOMARU_RANDOM_TYPE.BOSS_QUEST)
               select $"MissionKinomaru {row.id} promises strength, but its first target is neither a person nor a sky",
            .. from row in datas.MissionKinomaru
               where !targets[row.id].Any() && !Array.Exists(datas.MissionKinomaruConditions, condition => condition.kinomaru == row.id)
               select $"MissionKinomaru {row.id} counts nothing",
        ];
    }

    private static IEnumerable<string> Rewards(MasterData.MasterDatas datas) =>
    [
        .. from gift in datas.Shop.Where(static row => row.item_type_id == (int)Id.ITEM_TYPES.GIFT)
           from given in datas.GiftReceive.Where(row => row.gift_id == gift.item_id)
           from sold in datas.Shop.Where(row => row.currency_type == gift.currency_type && row.item_type_id == given.item_type_id && row.item_id == given.item_id)
           where sold.price * (long)given.quantity > gift.price * (long)sold.quantity
           select $"Gift {gift.item_id} gives its buyer more than it costs",
        .. from board in datas.EventEarly
           from row in datas.EventEarlyExchange.Where(row => row.event_id == board.event_id && row.set_no == board.exchange_max_set)
           where row.item_type_id is Id.ITEM_TYPES.CARD or Id.ITEM_TYPES.SEAL or Id.ITEM_TYPES.TITLE or Id.ITEM_TYPES.STAMP
           select $"Event {board.event_id}: the set that comes again and again holds {row.item_type_id} {row.item_id}, which one needs once",
        .. from bonus in datas.LoginBonus
           let days = datas.LoginBonusDays.Where(row => row.login_bonus_id == bonus.id).Select(static row => row.day).Order().ToList()
           where !days.SequenceEqual(Enumerable.Range(1, days.Count)) || days.Count is not (1 or 3 or 5 or 7 or 20)
           select $"LoginBonus {bonus.id} has {days.Count} days, or a gap",
        .. from row in datas.Items where row.effect_type == Id.ITEM_EFFECT_TYPE.TREASURE_HUNT_SKIP select $"No screen uses item {row.id}",
    ];

    private static IEnumerable<string> Growth(MasterData.MasterDatas datas)
    {
        var costs = datas.CardSkillLvUpItem.ToDictionary(static row => (row.lv_up_type, row.lv));
        return
        [
            .. from type in datas.CardSkill.GroupBy(static row => (row.lv_up_type, row.skill_type))
               from level in Enumerable.Range(2, type.Max(static row => row.lv_max) - 1)
               where !costs.TryGetValue((type.Key.lv_up_type, level), out var cost) || type.Key.skill_type == Id.CARD_SKILL_TYPE.SPECIAL && cost.item_id1 > 0
               select $"{type.Key.skill_type} of cost type {type.Key.lv_up_type}: level {level} has no price, or asks for materials that a special move must not take",
            .. from row in datas.CardSkill
               where !(row.skill_type switch
               {
                   Id.CARD_SKILL_TYPE.SPECIAL => Array.Exists(datas.ActionSpecial, action => action.id == row.skill_id),
                   Id.CARD_SKILL_TYPE.SKILL => Array.Exists(datas.ActionSkill, action => action.id == row.skill_id),
                   _ => Array.Exists(datas.ActionPassive, action => action.id == row.skill_id),
               })
               select $"CardSkill {row.id}: there is no {row.skill_type} {row.skill_id}",
            .. Specials(datas),
        ];
    }

    /// <summary>Who has drawn an SSR finds something in its special move that no other card has, if only the number.</summary>
    private static IEnumerable<string> Specials(MasterData.MasterDatas datas)
    {
        var effects = datas.ActionEfficacy.ToDictionary(static row => row.id);
        var ranks = datas.Card.ToDictionary(static row => row.id, static row => row.rank);
        return from same in datas.ActionSpecial.Where(row => ranks.ContainsKey(row.id)).GroupBy(row => (row.text, Numbers(row.eff1), Numbers(row.eff2), Numbers(row.eff3)))
               where same.Count() > 1 && same.Any(row => ranks[row.id] == SSR)
               select $"The special moves of the cards {string.Join(", ", same.Select(static row => row.id))} do the same, and one of them is an SSR";

        (int, int, int, int, int, int, float, float) Numbers(int id) => effects.TryGetValue(id, out var row)
            ? (row.power_min, row.power_max, row.time_min, row.time_max, row.hit_rate_min, row.hit_rate_max, row.absorb_min, row.absorb_max)
            : default;
    }

    private static IEnumerable<string> Jumps(MasterData.MasterDatas datas)
    {
        const int SUB_SCENE = 1;
        return
        [
            .. from jump in datas.Mission.Select(static row => (From: $"Mission {row.id}", Type: row.func_type, To: row.func_value))
                   .Concat(datas.MissionKinomaru.Select(static row => (From: $"MissionKinomaru {row.id}", Type: row.func_type, To: row.func_value)))
                   .Concat(datas.Campaign.Select(static row => (From: $"Campaign {row.id}", Type: row.func_type, To: row.func_value)))
                   .Concat(datas.HomeBanner.Select(static row => (From: $"HomeBanner {row.id}", Type: row.function_type, To: row.value)))
               where jump.Type == SUB_SCENE && !Enum.TryParse<Home.SubScene>(jump.To, out _)
               select $"{jump.From} jumps to \"{jump.To}\", which is no screen",
        ];
    }
}
