using System.Globalization;
using System.Text;

namespace Content.Master;

/// <summary>
/// Plays an ordinary player's first month by the tables alone: four visits a day, the training halls first, then the story as far as the
/// party is up to it, then the best quest again. Drops count with their chance; no battle is fought.
/// </summary>
public sealed class Economy
{
    private const int PARTY = 5;
    private const int BRAVERY = 2;          // levels that a party dares above its own
    private const int COINS = 1;
    private const int TIMES = 3;
    private const int FIRST_TRAINING = 1;   // newcomers' cards have it
    private const int LONGEST = 400;        // days in which everybody reaches the last level
    private static readonly int[] VISITS = [7, 12, 18, 23];     // o'clock
    private static readonly int[] REPORTED = [1, 7, 30];

    private readonly MasterData.MasterDatas datas_;
    private readonly Dictionary<int, int> levels_;      // of the foes, by quest
    private readonly ILookup<int, MasterDrop.Items> drops_;
    private readonly HashSet<int> won_ = [];
    private readonly Dictionary<(Id.ITEM_TYPES Type, int Id), double> held_ = [];
    private readonly Dictionary<int, int> plays_ = [];  // today's, by limit
    private double player_exp_;
    private double card_exp_;           // of each card of the party
    private int stamina_spent_;
    private int quests_;
    private Action<MasterQuest.Items>? before_;

    public Economy(MasterData.MasterDatas datas)
    {
        datas_ = datas;
        levels_ = datas.QuestEnemy.GroupBy(static row => row.quest_id).ToDictionary(static same => same.Key, static same => (int)same.Max(static row => row.lv));
        drops_ = datas.Drop.ToLookup(static row => row.quest_id);
    }

    /// <summary>How far a party has come: the level of its cards, of their skills, their training and the trust in them.</summary>
    public readonly record struct Party(int Level, int Skills, int Training, int Trust);

    /// <summary>The party that first meets each quest of the story, and the one that first reaches each level.</summary>
    public (Dictionary<int, Party> ByQuest, Party[] ByLevel) Parties()
    {
        var by_quest = new Dictionary<int, Party>();
        var by_level = new Party[datas_.ExpChara.Length + 1];
        before_ = quest =>
        {
            var party = new Party(PartyLevel, Math.Max(1, Skills(PARTY)), Math.Clamp(Training(PARTY), FIRST_TRAINING, Math.Max(FIRST_TRAINING, datas_.ExpChara[PartyLevel - 1].dicipline)), Trust());
            by_quest.TryAdd(quest.id, party);
            for (var level = party.Level; level > 0 && by_level[level].Level == 0; level--)
            {
                by_level[level] = party with { Level = level };
            }
        };
        for (var day = 1; day <= LONGEST && by_level[^1].Level == 0; day++)
        {
            Play(day);
        }
        return (by_quest, by_level);
    }

    private int PlayerLevel => datas_.ExpPlayer.Last(row => row.exp <= player_exp_).id;

    private int PartyLevel => Math.Min(PlayerLevel, datas_.ExpChara.Last(row => row.exp <= card_exp_).id);

    /// <summary>A table in Markdown.</summary>
    public string Report()
    {
        var text = new StringBuilder("| after | player level | party level | story | quests won | cards bound | coins earned | skills of a leader | training of a leader |\n|---|---|---|---|---|---|---|---|---|\n");
        for (var day = 1; day <= REPORTED[^1]; day++)
        {
            Play(day);
            if (REPORTED.Contains(day))
            {
                text.AppendLine(CultureInfo.InvariantCulture, $"| {day switch { 1 => "a day", 7 => "a week", _ => "a month" }} | {PlayerLevel} | {PartyLevel} | {Story()} | {quests_} | {Cards()} | {Held(Id.ITEM_TYPES.ITEM, COINS):N0} | level {Skills(1)} | stage {Training(1)} |");
            }
        }
        return text.ToString();
    }

    private void Play(int day)
    {
        plays_.Clear();
        var daily = Array.Find(datas_.LoginBonus, static row => row.type == 2)!.id;
        var days = datas_.LoginBonusDays.Where(row => row.login_bonus_id == daily).ToArray();
        var login = days[(day - 1) % days.Length];
        Give((Id.ITEM_TYPES)login.item1_type_id, login.item1_id, login.item1_quantity);

        for (var i = 0; i < VISITS.Length; i++)
        {
            var hours = (VISITS[i] - VISITS[(i + VISITS.Length - 1) % VISITS.Length] + 24) % 24;
            var full = datas_.ExpPlayer[PlayerLevel - 1].stamina;
            var stamina = day == 1 && i == 0 ? full : Math.Min(full, hours * 60 / Constant(Id.CONSTANTS.STAMINA_RECOVER_MINUTE));
            while (Next(stamina) is { } quest)
            {
                var level = PlayerLevel;
                stamina -= quest.stamina;
                Win(quest);
                if (PlayerLevel > level)
                {
                    stamina += datas_.ExpPlayer[PlayerLevel - 1].stamina;       // a new level fills it up
                }
            }
        }
        foreach (var mission in datas_.Mission)
        {
            var tab = Array.Find(datas_.MissionTab, tab => tab.id == mission.tab)!;
            if (tab.schedule == 0 && (tab.type == (int)Id.MISSION_TYPE.DAILY || tab.type == (int)Id.MISSION_TYPE.WEEKLY && day % 7 == 0))
            {
                Give((Id.ITEM_TYPES)mission.item_type_id, mission.item_id, mission.quantity);
            }
        }
    }

    private MasterQuest.Items? Next(int stamina)
    {
        var open = datas_.Quest.Where(quest => quest.stamina > 0 && quest.stamina <= stamina && levels_[quest.id] <= PartyLevel + BRAVERY
            && (quest.before_stage1 < 1 || won_.Contains(quest.before_stage1)) && (quest.before_stage2 < 1 || won_.Contains(quest.before_stage2))).ToList();
        var halls = open.Where(quest => Type(quest) == Id.QUEST_TYPE.DAILY
            && plays_.GetValueOrDefault(quest.challenge) < Array.Find(datas_.QuestLimit, limit => limit.id == quest.challenge)!.day_limit);
        var story = open.Where(quest => Type(quest) == Id.QUEST_TYPE.MAIN).ToList();
        return halls.MaxBy(static quest => quest.id % 100) ?? story.Find(quest => !won_.Contains(quest.id)) ?? story.MaxBy(quest => levels_[quest.id]);
    }

    private void Win(MasterQuest.Items quest)
    {
        if (before_ != null && !won_.Contains(quest.id))
        {
            before_(quest);
        }
        quests_++;
        stamina_spent_ += quest.stamina;
        plays_[quest.challenge] = plays_.GetValueOrDefault(quest.challenge) + 1;
        player_exp_ += quest.stamina * Constant(Id.CONSTANTS.QUEST_PLAYER_EXP);
        card_exp_ += quest.stamina * Constant(Id.CONSTANTS.QUEST_CARD_EXP);
        foreach (var drop in drops_[quest.id])
        {
            Give(drop.item_type_id, drop.item_id, drop.quantity * drop.percent / 100);
        }
        if (won_.Add(quest.id))
        {
            Give(quest.type1, quest.item_id1, quest.qty1);
            Give(quest.type2, quest.item_id2, quest.qty2);
            Give(quest.type3, quest.item_id3, quest.qty3);
        }
    }

    // Ink goes to the party at once.
    private void Give(Id.ITEM_TYPES type, int id, double quantity)
    {
        if (type == Id.ITEM_TYPES.CREDIT)
        {
            (type, id) = (Id.ITEM_TYPES.ITEM, COINS);
        }
        if (type == Id.ITEM_TYPES.ITEM_SET)
        {
            foreach (var row in datas_.ItemSetContents.Where(row => row.item_set_id == id))
            {
                Give((Id.ITEM_TYPES)row.item_type_id, row.item_id, row.quantity * quantity);
            }
            return;
        }
        held_[(type, id)] = Held(type, id) + quantity;
        if (type == Id.ITEM_TYPES.ITEM && Array.Find(datas_.Items, row => row.id == id) is { effect_type: Id.ITEM_EFFECT_TYPE.EXP } ink)
        {
            card_exp_ += quantity * ink.param1 / PARTY;
        }
    }

    private double Held(Id.ITEM_TYPES type, int id) => held_.GetValueOrDefault((type, id));

    private int Constant(Id.CONSTANTS id) => Array.Find(datas_.Constants, row => row.id == (int)id)!.value;

    private Id.QUEST_TYPE Type(MasterQuest.Items quest) => Array.Find(datas_.QuestArea, area => area.id == quest.area)!.type;

    private string Story()
    {
        var last = datas_.Quest.Where(quest => Type(quest) == Id.QUEST_TYPE.MAIN && won_.Contains(quest.id)).GroupBy(static quest => quest.difficulty)
            .Select(static road => road.MaxBy(static quest => quest.id)!).OrderBy(static quest => quest.difficulty);
        return string.Join("; ", last.Select(quest => $"{quest.difficulty.ToString().ToLowerInvariant().Replace('_', ' ')}: {Array.Find(datas_.QuestArea, area => area.id == quest.area)!.name} {quest.id % 100}/5"));
    }

    // Slips of every kind, and gems spent on nothing else.
    private int Cards()
    {
        int slip = Constant(Id.CONSTANTS.GACHA_TICKET), bundle = Constant(Id.CONSTANTS.GACHA_TICKET_10), silver = Constant(Id.CONSTANTS.GACHA_TICKET_SR), gold = Constant(Id.CONSTANTS.GACHA_TICKET_SSR);
        var price = Array.Find(datas_.GachaBtn, static row => row.currency2 == Id.CURRENCY_TYPE.CURRENCY)!.num2;
        return (int)(Held(Id.ITEM_TYPES.ITEM, slip) + 10 * Held(Id.ITEM_TYPES.ITEM, bundle) + Held(Id.ITEM_TYPES.ITEM, silver) + Held(Id.ITEM_TYPES.ITEM, gold)
            + Held(Id.ITEM_TYPES.FREE_CURRENCY, 0) / price);
    }

    // The level that the scrolls allow the four ordinary skills of so many cards, one or a party of all times of day.
    private int Skills(int cards) => 1 + Best(cards, time => Reach(datas_.CardSkillLvUpItem.Where(row => row.lv_up_type == time).Select(row => new[] { (row.item_id1, row.quantity1 * 4 * Own(cards)) })));

    private int Training(int cards) => Best(cards, time => Reach(datas_.CardDicipline.Where(row => row.dicipline_type == time)
        .Select(row => new[] { (row.item_id1, row.quantity1 * cards), (row.item_id2, row.quantity2 * Own(cards)), (row.item_id3, row.quantity3 * cards), (row.item_id4, row.quantity4 * cards) })));

    private static int Own(int cards) => (cards + TIMES - 1) / TIMES;       // of one time of day

    private static int Best(int cards, Func<int, int> reach) => cards == 1 ? Enumerable.Range(1, TIMES).Max(reach) : (int)Enumerable.Range(1, TIMES).Average(reach);

    private int Trust()
    {
        var points = datas_.Items.Where(static row => row.effect_type == Id.ITEM_EFFECT_TYPE.TRUST).Sum(row => Held(Id.ITEM_TYPES.ITEM, row.id) * row.param1) / PARTY;
        return datas_.TrustLv.Last(row => row.exp <= points).id;
    }

    // How many steps in a row the materials pay for.
    private int Reach(IEnumerable<(int Item, int Quantity)[]> steps)
    {
        var spent = new Dictionary<int, int>();
        return steps.TakeWhile(step => Array.TrueForAll(step, cost => cost.Item < 1 || (spent[cost.Item] = spent.GetValueOrDefault(cost.Item) + cost.Quantity) <= Held(Id.ITEM_TYPES.ITEM, cost.Item))).Count();
    }
}
