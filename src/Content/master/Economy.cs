namespace Content.Master;

/// <summary>
/// Plays an ordinary player's days by the tables alone: four visits a day, the training halls first, then the story as far as the
/// party has the suggested power, then the best quest again; tickets are used up. Drops count with their chance; no battle is fought. After each visit
/// five cards grow by all that was won. Battles are measured with these parties.
/// </summary>
public sealed class Economy
{
    private const int COINS = 1;
    private const int LONGEST = 400;        // days in which everybody reaches the last level
    private static readonly int[] VISITS = [7, 12, 18, 23];     // o'clock

    private readonly MasterData.MasterDatas datas_;
    private readonly Dictionary<int, int> levels_;      // of the foes, by quest
    private readonly ILookup<int, MasterDrop.Items> drops_;
    private readonly Dictionary<int, Id.QUEST_TYPE> types_;         // by area
    private readonly Dictionary<int, MasterQuestLimit.Items> limits_;
    private readonly HashSet<int> won_ = [];
    private readonly Dictionary<int, double> items_ = [];
    private readonly Dictionary<int, int> plays_ = [];  // today's, by limit
    private readonly GrowingParty party_;
    private readonly Party[] parties_;      // by level
    private double player_exp_;
    private double card_exp_;           // that each card of the party has not used yet

    /// <param name="datas">The rows.</param>
    /// <param name="tables">The same rows with their rules.</param>
    public Economy(MasterData.MasterDatas datas, MasterTables tables)
    {
        (datas_, party_, parties_) = (datas, new GrowingParty(tables, items_), new Party[datas.ExpChara.Length + 1]);
        levels_ = datas.QuestEnemy.GroupBy(static row => row.quest_id).ToDictionary(static same => same.Key, static same => (int)same.Max(static row => row.lv));
        drops_ = datas.Drop.ToLookup(static row => row.quest_id);
        (types_, limits_) = (datas.QuestArea.ToDictionary(static row => row.id, static row => row.type), datas.QuestLimit.ToDictionary(static row => row.id));
    }

    /// <summary>How far a party has come: the level of its cards, of their skills, their training, the trust in them, their stars and bells.</summary>
    public readonly record struct Party(int Level, int Skills, int Training, int Trust, int Stars, int Bell);

    /// <summary>The party that first reaches each level.</summary>
    public Party[] Parties()
    {
        for (var day = 1; day <= LONGEST && parties_[^1].Level == 0; day++)
        {
            Play(day);
        }
        return parties_;
    }

    private int PlayerLevel => datas_.ExpPlayer.Last(row => row.exp <= player_exp_).id;

    private void Play(int day)
    {
        plays_.Clear();
        LogIn(day);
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
        TakeMissions(day);
    }

    private void LogIn(int day)
    {
        var daily = Array.Find(datas_.LoginBonus, static row => row.type == (int)Id.LOGIN_BONUS_TYPE.DAILY)!.id;
        var days = datas_.LoginBonusDays.Where(row => row.login_bonus_id == daily).ToArray();
        var login = days[(day - 1) % days.Length];
        Give((Id.ITEM_TYPES)login.item1_type_id, login.item1_id, login.item1_quantity);
    }

    private void TakeMissions(int day)
    {
        foreach (var mission in datas_.Mission)
        {
            var tab = Array.Find(datas_.MissionTab, tab => tab.id == mission.tab)!;
            if (tab.schedule == 0 && (tab.type == (int)Id.MISSION_TYPE.DAILY || tab.type == (int)Id.MISSION_TYPE.WEEKLY && day % 7 == 0))
            {
                Give((Id.ITEM_TYPES)mission.item_type_id, mission.item_id, mission.quantity);
            }
        }
    }

    /// <summary>Of what the party is up to, and there is stamina for.</summary>
    private MasterQuest.Items? Next(int stamina)
    {
        var power = party_.Power;
        var open = datas_.Quest.Where(quest => quest.battle_point <= power && quest.stamina <= stamina
            && (quest.before_stage1 < 1 || won_.Contains(quest.before_stage1)) && (quest.before_stage2 < 1 || won_.Contains(quest.before_stage2))).ToList();
        var halls = open.Where(quest => Type(quest) is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA && Limit(quest) is var limit
            && (limit!.IsTicket ? items_.GetValueOrDefault(limit.key_item) >= limit.count : plays_.GetValueOrDefault(limit.id) < limit.day_limit));
        var story = open.Where(quest => Type(quest) == Id.QUEST_TYPE.MAIN).ToList();
        return halls.MaxBy(static quest => quest.id % 100) ?? story.Find(quest => !won_.Contains(quest.id)) ?? story.MaxBy(quest => levels_[quest.id]);
    }

    private void Win(MasterQuest.Items quest)
    {
        for (var level = party_.Level; level > 0 && parties_[level].Level == 0; level--)
        {
            parties_[level] = new(level, party_.Skill, party_.Training, party_.Trust, party_.Stars, party_.Bell);
        }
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
            case Id.ITEM_TYPES.ITEM:
                items_[id] = items_.GetValueOrDefault(id) + quantity;
                break;
        }
    }

    private MasterQuestLimit.Items? Limit(MasterQuest.Items quest) => limits_.GetValueOrDefault(quest.challenge);

    private int Constant(Id.CONSTANTS id) => Array.Find(datas_.Constants, row => row.id == (int)id)!.value;

    private Id.QUEST_TYPE Type(MasterQuest.Items quest) => types_[quest.area];
}
