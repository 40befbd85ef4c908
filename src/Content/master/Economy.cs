using System.Globalization;
using System.Text;

namespace Content.Master;

/// <summary>
/// Plays an ordinary player's first month by the tables alone: four visits a day, the training halls first, then the story as far as the
/// party is up to it, then the best quest again; tickets are used up. Drops count with their chance; no battle is fought. After each visit
/// five cards grow by all that was won.
/// </summary>
public sealed class Economy
{
    private const int BRAVERY = 2;          // levels that a party dares above its own
    private const int COINS = 1;
    private const int LONGEST = 400;        // days in which everybody reaches the last level
    private static readonly int[] VISITS = [7, 12, 18, 23];     // o'clock
    private static readonly int[] REPORTED = [1, 7, 30];

    private readonly MasterData.MasterDatas datas_;
    private readonly Dictionary<int, int> levels_;      // of the foes, by quest
    private readonly ILookup<int, MasterDrop.Items> drops_;
    private readonly HashSet<int> won_ = [];
    private readonly Dictionary<int, double> items_ = [];
    private readonly Dictionary<int, int> plays_ = [];  // today's, by limit
    private readonly GrowingParty party_;
    private double gems_;
    private double coins_;              // earned, spent or not
    private double player_exp_;
    private double card_exp_;           // that each card of the party has not used yet
    private int quests_;
    private Action<MasterQuest.Items>? before_;

    /// <param name="datas">The rows.</param>
    /// <param name="tables">The same rows with their rules.</param>
    public Economy(MasterData.MasterDatas datas, MasterTables tables)
    {
        (datas_, party_) = (datas, new GrowingParty(tables, items_));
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
            var party = new Party(party_.Level, party_.Skill, party_.Training, party_.Trust);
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

    /// <summary>A table in Markdown.</summary>
    public string Report()
    {
        var text = new StringBuilder("| after | player level | story | quests won | slips and gems for | coins earned |\n|---|---|---|---|---|---|\n");
        var parties = new StringBuilder("\n| a card of the party | level | power | stars of all five | training | skills | special move | trust | bell |\n|---|---|---|---|---|---|---|---|---|\n");
        for (var day = 1; day <= REPORTED[^1]; day++)
        {
            Play(day);
            if (REPORTED.Contains(day))
            {
                var after = day switch { 1 => "a day", 7 => "a week", _ => "a month" };
                text.AppendLine(CultureInfo.InvariantCulture, $"| {after} | {PlayerLevel} | {Story()} | {quests_} | {Cards()} cards | {coins_:N0} |");
                parties.AppendLine(CultureInfo.InvariantCulture,
                    $"| after {after} | {party_.Level} | {party_.Power / TeamData.MAX_SLOT:N0} | {party_.Stars} | {party_.Training} | {party_.Skill} | {party_.Special} | {party_.Trust} | {party_.Bell} |");
            }
        }
        return text.Append(parties).ToString();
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
                    party_.Grow(PlayerLevel, ref card_exp_);
                    stamina += datas_.ExpPlayer[PlayerLevel - 1].stamina;       // a new level fills it up
                }
            }
            party_.Grow(PlayerLevel, ref card_exp_);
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
        var open = datas_.Quest.Where(quest => quest.stamina <= stamina && levels_[quest.id] <= party_.Level + BRAVERY
            && (quest.before_stage1 < 1 || won_.Contains(quest.before_stage1)) && (quest.before_stage2 < 1 || won_.Contains(quest.before_stage2))).ToList();
        var halls = open.Where(quest => Type(quest) is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA && Limit(quest) is var limit
            && (limit!.IsTicket ? items_.GetValueOrDefault(limit.key_item) >= limit.count : plays_.GetValueOrDefault(limit.id) < limit.day_limit));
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
        if (Limit(quest) is { IsTicket: true } ticket)
        {
            items_[ticket.key_item] -= ticket.count;
        }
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
            if (Array.Find(datas_.QuestAreaDifficulty, row => row.area == quest.area && row.difficulty == quest.difficulty) is { } area
                && Array.TrueForAll(datas_.Quest, other => other.area != area.area || other.difficulty != area.difficulty || won_.Contains(other.id)))
            {
                Give(area.type1, area.item_id1, area.qty1);
                Give(area.type2, area.item_id2, area.qty2);
                Give(area.type3, area.item_id3, area.qty3);
            }
        }
    }

    private void Give(Id.ITEM_TYPES type, int id, double quantity)
    {
        switch (type)
        {
            case Id.ITEM_TYPES.CREDIT:
                Give(Id.ITEM_TYPES.ITEM, COINS, quantity);
                break;
            case Id.ITEM_TYPES.ITEM_SET:
                foreach (var row in datas_.ItemSetContents.Where(row => row.item_set_id == id))
                {
                    Give((Id.ITEM_TYPES)row.item_type_id, row.item_id, row.quantity * quantity);
                }
                break;
            case Id.ITEM_TYPES.FREE_CURRENCY:
                gems_ += quantity;
                break;
            case Id.ITEM_TYPES.ITEM:
                items_[id] = items_.GetValueOrDefault(id) + quantity;
                coins_ += id == COINS ? quantity : 0;
                break;
        }
    }

    private MasterQuestLimit.Items? Limit(MasterQuest.Items quest) => Array.Find(datas_.QuestLimit, limit => limit.id == quest.challenge);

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
        return (int)(items_.GetValueOrDefault(slip) + 10 * items_.GetValueOrDefault(bundle) + items_.GetValueOrDefault(silver) + items_.GetValueOrDefault(gold) + gems_ / price);
    }
}
