using System.Globalization;
using System.Text;

namespace Content.Master;

/// <summary>How somebody who never pays spends a day.</summary>
/// <param name="Name">In tables.</param>
/// <param name="Visits">O'clock.</param>
/// <param name="Fights">Battles that they watch in a day; what was won before goes by quill.</param>
/// <param name="Duels">A day.</param>
/// <param name="Requests">Of the shrine, a day.</param>
/// <param name="Meals">That restore stamina, a day, as long as there are any.</param>
public sealed record Habits(string Name, int[] Visits, int Fights, int Duels, int Requests, int Meals)
{
    public static readonly Habits[] ALL = [new("quick", [8, 20], 10, 3, 2, 3), new("hour", [7, 12, 18, 23], 35, 5, 3, 3)];
}

/// <summary>
/// Three months of such a player by the tables: festivals, duels, hunts, shrine, tower, shops and all missions but those of events. Months have 30
/// days here, and the first is an odd one.
/// </summary>
public sealed class Livelihood : Economy
{
    private const int MONTH = 30;
    private const int LAST = 3 * MONTH;
    private const int SKY_DAY = 3, BOARD_END = 17, STALLS_DAY = 22;      // of a month
    private const int MEAL = 202;
    private const double DUEL = 22.5;           // medals: half of the duels are won
    private const int RESERVE = 60000;          // coins that luxuries leave alone
    private const int SCROLLS = 10;             // that are enough for a while
    private const int TALES_FROM = 3, TALES_TO = 28, TALE = 10;         // short tales and people's stories: about one a day, and its gems

    private static readonly int[] REPORTED = [1, 7, 30, LAST];

    /// <summary>Cards that a player has, as measured.</summary>
    private static readonly (int Day, int Cards)[] COLLECTION = [(1, 37), (2, 45), (8, 56), (12, 60), (61, 75)];

    /// <summary>When a collection has the power that a hunt suggests.</summary>
    private static readonly (int Day, int Hunt)[] HUNTS = [(1, 4), (1, 1), (5, 2), (10, 5), (14, 3), (21, 6)];

    private static readonly DateOnly FIRST = new(2026, 5, 1);

    private readonly Habits habits_;
    private readonly MasterTables tables_;
    private readonly Dictionary<(int Month, int Item), double> earned_ = [];    // gems are item 0
    private readonly Dictionary<int, int> bought_ = [];         // by shop line, until its limit ends
    private readonly HashSet<int> records_ = [];
    private int day_, fights_, meals_, stamina_, shrine_points_, floors_, wins_, hunts_;
    private double panels_;         // of the festival's board

    public Livelihood(Habits habits, MasterData.MasterDatas datas, MasterTables tables)
        : base(datas, tables)
    {
        (habits_, tables_) = (habits, tables);
        day_ = 1;
        Give(Id.ITEM_TYPES.FREE_CURRENCY, 0, 600);      // what everybody begins with
        foreach (var (item, quantity) in new[] { (COINS, 10000), (101, 4), (102, 1), (201, 10), (MEAL, 6), (301, 40), (321, 5), (322, 5), (323, 5), (341, 10) })
        {
            Give(Id.ITEM_TYPES.ITEM, item, quantity);
        }
    }

    private int MonthDay => (day_ - 1) % MONTH + 1;

    private bool IsOdd => (day_ - 1) / MONTH % 2 == 0;

    private int ShrineLevel => datas_.KinomaruLevel.Last(row => row.point <= shrine_points_).id;

    /// <summary>Both players in two tables of Markdown, and in sentences what is out of bounds.</summary>
    public static (string Tables, List<string> Faults) Report(MasterData.MasterDatas datas, Func<MasterTables> tables)
    {
        var reached = new StringBuilder("| after | player | level | story | power of the party | shrine | tower |\n|---|---|---|---|---|---|---|\n");
        var earned = new StringBuilder("\n| in a month | player | free draws | gems | coins | duel medals | hunter's needles | shrine pennies |\n|---|---|---|---|---|---|---|---|\n");
        var faults = new List<string>();
        foreach (var habits in Habits.ALL)
        {
            var life = new Livelihood(habits, datas, tables());
            for (var day = 1; day <= LAST; day++)
            {
                life.Play(day);
                if (REPORTED.Contains(day))
                {
                    reached.AppendLine(CultureInfo.InvariantCulture,
                        $"| day {day} | {habits.Name} | {life.PlayerLevel} | {life.Story()} | {life.party_.Power:N0} | {life.ShrineLevel} | {life.floors_} |");
                }
            }
            for (var month = 1; month <= LAST / MONTH; month++)
            {
                double Of(int item) => life.earned_.GetValueOrDefault((month, item));
                earned.AppendLine(CultureInfo.InvariantCulture, $"| {month} | {habits.Name} | {life.Draws(month):0} | {Of(0):N0} | {Of(COINS):N0} | {Of(402):N0} | {Of(403):N0} | {Of(401):N0} |");
                foreach (var (what, value, least, most) in new[] { ("free draws", life.Draws(month), 120, 240), ("gems", Of(0), 1800, 2600), ("duel medals", Of(402), 2500, 9000), ("needles", Of(403), 2500, 9000), ("pennies", Of(401), 2500, 9000) })
                {
                    if (month > 1 && (value < least || value > most))
                    {
                        faults.Add($"Month {month} of the {habits.Name} player brings {value:0} {what}, not {least} to {most}");
                    }
                }
            }
        }
        return (reached.Append(earned).ToString(), faults);
    }

    protected override void Play(int day)
    {
        day_ = day;
        plays_.Clear();
        foreach (var line in datas_.Shop.Where(row => (day - 1) % Period(row) == 0))
        {
            bought_.Remove(line.id);
        }
        LogIn(day);
        GiveDay(Id.LOGIN_BONUS_TYPE.CEREMONY, day);
        GiveDay(Id.LOGIN_BONUS_TYPE.EVENT, MonthDay);
        GiveDay(Id.LOGIN_BONUS_TYPE.ANNIVERSARY, MonthDay - SKY_DAY + 1);
        (fights_, meals_) = (day == 1 ? habits_.Fights * 3 / 2 : habits_.Fights, habits_.Meals);
        for (var i = 0; i < habits_.Visits.Length; i++)
        {
            Visit(Away(i));
        }
        TakeMissions(day);
        TakeRecords();
        Give(Id.ITEM_TYPES.FREE_CURRENCY, 0, day is >= TALES_FROM and < TALES_TO ? TALE : 0);
        Give(Id.ITEM_TYPES.ITEM, 402, habits_.Duels * DUEL);
        Serve();
        Celebrate();
        Trade();
        party_.Grow(PlayerLevel, ref card_exp_);
    }

    protected override void Give(Id.ITEM_TYPES type, int id, double quantity)
    {
        base.Give(type, id, quantity);
        if (type is Id.ITEM_TYPES.FREE_CURRENCY or Id.ITEM_TYPES.ITEM)
        {
            var key = ((day_ - 1) / MONTH + 1, type == Id.ITEM_TYPES.ITEM ? id : 0);
            earned_[key] = earned_.GetValueOrDefault(key) + quantity;
        }
    }

    protected override double Scale(Id.CAMPAIGN_TYPES type, MasterQuest.Items quest)
    {
        var today = FIRST.AddMonths((day_ - 1) / MONTH).AddDays(MonthDay - 1);
        return Array.Find(datas_.Campaign, row => row.type == type && Calendar.Ours.Runs(row.schedule_id, today) == true
            && tables_.CampaignTarget.CheckCampaignEnable(row.id, Type(quest), quest.difficulty, quest.area, quest.id))?.mag ?? 1;
    }

    // Hours since the visit before.
    private int Away(int visit) => (habits_.Visits[visit] - habits_.Visits[(visit + habits_.Visits.Length - 1) % habits_.Visits.Length] + 24) % 24;

    private void Visit(int hours)
    {
        var full = datas_.ExpPlayer[PlayerLevel - 1].stamina;
        stamina_ = day_ == 1 && stamina_ == 0 ? full : Math.Max(stamina_, Math.Min(full, stamina_ + (hours * 60 / Constant(Id.CONSTANTS.STAMINA_RECOVER_MINUTE))));
        while ((Next() ?? Eat()) is { } quest)
        {
            wins_++;
            if (won_.Contains(quest.id) && CanSkip)
            {
                items_[201]--;
            }
            else
            {
                fights_--;
            }
            var level = PlayerLevel;
            stamina_ -= Stamina(quest);
            Win(quest);
            if (PlayerLevel > level)
            {
                party_.Grow(PlayerLevel, ref card_exp_);
                stamina_ += datas_.ExpPlayer[PlayerLevel - 1].stamina;
            }
        }
        party_.Grow(PlayerLevel, ref card_exp_);
        var hunt = HUNTS.Where(hunt => hunt.Day <= day_ && datas_.TreasureHuntCard.Where(row => row.treasure_hunt_id == hunt.Hunt).Sum(static row => row.time) <= hours * 60).Last().Hunt;
        var needles = Array.Find(datas_.TreasureHuntDrop, row => row.treasure_hunt_id == hunt && row.is_main == 1)!;
        Give((Id.ITEM_TYPES)needles.item_type_id, needles.item_id, needles.quantity);
        hunts_++;
    }

    // Rice balls, as long as there is something to fight for.
    private MasterQuest.Items? Eat()
    {
        while (meals_ > 0 && items_.GetValueOrDefault(MEAL) >= 1 && (fights_ > 0 || CanSkip))
        {
            meals_--;
            items_[MEAL]--;
            stamina_ += tables_.Items[MEAL].param1;
            if (Next() is { } quest)
            {
                return quest;
            }
        }
        return null;
    }

    // Quills are bought when the last one is gone.
    private bool CanSkip => items_.GetValueOrDefault(201) >= 1 || (datas_.Shop.First(static row => row.item_id == 201) is var quills && Buy(quills));

    private MasterQuest.Items? Next()
    {
        var open = Open(stamina_).Where(quest => fights_ > 0 || (won_.Contains(quest.id) && CanSkip)).ToList();
        var area = MonthDay switch { <= 10 => IsOdd ? 611 : 631, <= 20 => IsOdd ? 621 : 641, _ => 0 };
        var story = open.Where(quest => Type(quest) == Id.QUEST_TYPE.MAIN).ToList();
        var fair = open.Where(quest => quest.area == area).ToList();
        var bosses = open.Where(quest => area > 0 && quest.area == area + 1 && Limit(quest) is { } limit && items_.GetValueOrDefault(limit.key_item) >= limit.count);
        return (day_ == 1 ? story.Find(IsNew) : null) ?? Halls(open).MaxBy(static quest => quest.id % 100) ?? bosses.MaxBy(Level)
            ?? story.Find(IsNew) ?? fair.Find(IsNew) ?? fair.MaxBy(Level) ?? story.MaxBy(Level);

        bool IsNew(MasterQuest.Items quest) => !won_.Contains(quest.id);
        int Level(MasterQuest.Items quest) => levels_[quest.id];
    }

    private void GiveDay(Id.LOGIN_BONUS_TYPE type, int day)
    {
        // souvenirs of festivals belong to what isn't counted
        var days = datas_.LoginBonus.Where(row => row.type == (int)type && !Array.Exists(datas_.Event, fair => fair.schedule_id == row.schedule_id)).Select(static row => row.id).ToHashSet();
        foreach (var row in datas_.LoginBonusDays.Where(row => days.Contains(row.login_bonus_id) && row.day == day))
        {
            Give((Id.ITEM_TYPES)row.item1_type_id, row.item1_id, row.item1_quantity);
        }
    }

    private void TakeRecords()
    {
        const int RECORDS = 3, WINS = 2, DUELS = 4, HUNTS = 6, CLEARED = 7, CARDS = 8, LEVEL = 9;
        foreach (var row in datas_.Mission.Where(row => row.tab == RECORDS && !records_.Contains(row.id)
            && row.conditions switch
            {
                CLEARED => won_.Contains(row.param_1),
                CARDS => COLLECTION.Last(count => count.Day <= day_).Cards >= row.goal,
                LEVEL => party_.Level >= row.goal,
                WINS => wins_ >= row.goal,
                DUELS => day_ * habits_.Duels >= row.goal,
                HUNTS => hunts_ >= row.goal,
                _ => false,
            }).ToList())
        {
            records_.Add(row.id);
            Give((Id.ITEM_TYPES)row.item_type_id, row.item_id, row.quantity);
        }
        foreach (var row in datas_.NovelStories.Where(row => row.item_type_id == (int)Id.ITEM_TYPES.FREE_CURRENCY && won_.Contains(row.cond_param1) && records_.Add(row.id)).ToList())
        {
            Give(Id.ITEM_TYPES.FREE_CURRENCY, 0, row.item_quantity);
        }
    }

    private void Serve()
    {
        var requests = datas_.MissionKinomaru.Where(row => row.level == ShrineLevel).ToList();
        shrine_points_ += (int)(habits_.Requests * requests.Average(static row => row.point));
        Give(Id.ITEM_TYPES.ITEM, Constant(Id.CONSTANTS.KINOMARU_COIN_ITEM_ID), habits_.Requests * requests.Average(static row => row.medal));
    }

    private void Celebrate()
    {
        if (MonthDay == 1)
        {
            (panels_, floors_) = (0, 0);
        }
        if (MonthDay <= BOARD_END)
        {
            Turn(Array.Find(datas_.EventEarly, row => row.event_id == (IsOdd ? 611 : 631))!);
        }
        foreach (var floor in datas_.Quest.Where(quest => Type(quest) == Id.QUEST_TYPE.TOWER && quest.battle_point <= party_.Power).Skip(floors_).ToList())
        {
            won_.Add(floor.id);
            Give(floor.type1, floor.item_id1, floor.qty1);
            floors_++;
        }
        switch (MonthDay)
        {
            case STALLS_DAY:
                foreach (var line in datas_.Shop.Where(row => row.tab_id == (IsOdd ? 1001 : 1002)))
                {
                    while (Buy(line))
                    {
                    }
                }
                break;
            case MONTH:
                var band = PlayerLevel switch { >= 60 => 0, >= 45 => 1, >= 35 => 2, _ => 3 };        // as measured
                Give(Id.ITEM_TYPES.ITEM_SET, datas_.Pvp[0].reward_group + band, 1);
                Give(Id.ITEM_TYPES.ITEM, datas_.Pvp[0].item_id, datas_.Pvp[0].quantity);
                break;
        }
    }

    // A part of a set gives that part of everything in it.
    private void Turn(MasterEventEarly.Items board)
    {
        const int SET = 100;
        for (var panels = items_.GetValueOrDefault(board.item1) / board.exchange_cost; panels > 0;)
        {
            var some = Math.Min(panels, SET - (panels_ % SET));
            foreach (var row in datas_.EventEarlyExchange.Where(row => row.event_id == board.event_id && row.set_no == Math.Min(1 + (int)(panels_ / SET), board.exchange_max_set)))
            {
                Give(row.item_type_id, row.item_id, row.box_cnt * row.quantity * some / SET);
            }
            (panels, panels_) = (panels - some, panels_ + some);
        }
        items_[board.item1] = 0;
    }

    // The month's slip first, for which one saves; then what makes cards grow; seals last.
    private void Trade()
    {
        foreach (var tab in datas_.ShopTab.Where(static row => row.shop_type == (int)Id.SHOP_TYPE.NORMAL))
        {
            foreach (var line in datas_.Shop.Where(row => row.tab_id == tab.id && row.currency_type == tab.currency_type && row.item_type_id != (int)Id.ITEM_TYPES.TITLE)
                .OrderBy(static row => row.item_id is 103 or 104 ? 0 : row.item_type_id == (int)Id.ITEM_TYPES.SEAL ? 2 : 1))
            {
                if (tab.currency_type == (int)Id.CURRENCY_TYPE.CREDIT && !IsWorth(line))
                {
                    continue;
                }
                while (Buy(line))
                {
                }
                if (line.item_id is 103 or 104 && !bought_.ContainsKey(line.id))
                {
                    break;
                }
            }
        }
    }

    private bool IsWorth(MasterShop.Items line) => line.item_id is 601 or 604 or 607
        ? items_.GetValueOrDefault(line.item_id) < SCROLLS && party_.Skill < SCROLLS
        : line.random_group > 0 && line.item_type_id == (int)Id.ITEM_TYPES.ITEM && line.price < RESERVE && items_.GetValueOrDefault(COINS) > RESERVE;

    private bool Buy(MasterShop.Items line)
    {
        var money = Array.Find(datas_.CurrencyType, row => row.id == line.currency_type)!.item_id;
        var count = bought_.GetValueOrDefault(line.id);
        if (items_.GetValueOrDefault(money) < line.price || (line.count_limit > 0 && count >= line.count_limit))
        {
            return false;
        }
        bought_[line.id] = count + 1;
        items_[money] -= line.price;
        Give((Id.ITEM_TYPES)line.item_type_id, line.item_id, line.quantity);
        return true;
    }

    // Days until a line can be bought again; those of a group take turns.
    private int Period(MasterShop.Items line) => (Id.RESET_TYPE)line.reset_type switch
    {
        Id.RESET_TYPE.DAY => line.random_group > 0 ? datas_.Shop.Count(row => row.random_group == line.random_group) : 1,
        Id.RESET_TYPE.WEEK => 7,
        Id.RESET_TYPE.MONTH => MONTH,
        _ => line.tab_id > 1000 ? MONTH : int.MaxValue,     // stalls begin anew with their market
    };

    // Slips, today's card, the three steps, and ten at once for the rest of the gems.
    private double Draws(int month)
    {
        double Of(int item) => earned_.GetValueOrDefault((month, item));
        var today = datas_.GachaBtn.First(static row => row.day_limit == 1);
        var steps = datas_.GachaStepUp.Select(step => Array.Find(datas_.GachaBtn, row => row.id == step.btn)!).ToList();
        var ten = datas_.GachaBtn.First(static row => row is { currency1: Id.CURRENCY_TYPE.CURRENCY, count: 10, num1: > 0 });
        var rest = Of(0) - (MONTH * today.num1) - steps.Sum(static row => row.num1);
        return Of(101) + (10 * Of(102)) + Of(103) + Of(104) + MONTH + steps.Sum(static row => row.count) + (rest * ten.count / ten.num1);
    }

    private string Story() => datas_.Quest.Where(quest => Type(quest) == Id.QUEST_TYPE.MAIN && won_.Contains(quest.id)).MaxBy(static quest => (quest.difficulty, quest.id)) is { } last
        ? $"{Array.Find(datas_.QuestArea, area => area.id == last.area)!.name} {last.id % 100}/5{(last.difficulty > 0 ? ", " + last.difficulty.ToString().ToLowerInvariant().Replace('_', ' ') : "")}"
        : "";
}
