namespace Content.Master;

/// <summary>Battles of our world without a picture, between its quests and teams by chance.</summary>
public sealed class Practice
{
    private const int LONGEST = 60 * 60 * 10;       // steps that no battle needs

    private const int COMMON_UNTIL = 10;            // levels at which a player's party is better than the first cards, once and again

    private const int LENT_LEVEL = 99;

    private readonly BattleTimes times_;
    private readonly Dictionary<int, Economy.Party> by_quest_;
    private readonly Economy.Party[] by_level_;

    public Practice()
    {
        var (datas, world) = MasterContent.MakeWorld(false, new DateTime(2026, 6, 10));
        (Master, times_) = (Tables(datas), BattleTiming.Make(world));
        (by_quest_, by_level_) = new Economy(datas).Parties();
        BossQuest = Master.QuestEnemy.Values.First(static foe => foe.boss >= 1).quest_id;
    }

    public int BossQuest { get; }

    public MasterTables Master { get; }

    public static MasterTables Tables(MasterData.MasterDatas datas) => new(datas, static () => new DateTime(2026, 6, 10), false);

    /// <summary>What a player has who meets the quest: on the way through the story, else when the cards have the level of its foes.</summary>
    public Economy.Party PartyFor(int quest) => by_quest_.TryGetValue(quest, out var party) && Master.QuestArea[Master.Quest[quest].area].type == Id.QUEST_TYPE.MAIN
        ? party
        : by_level_[(int)Master.QuestEnemy.GetEnemyList(quest).Max(static foe => foe.lv)];

    public Economy.Party PartyAt(int lv) => by_level_[lv];

    public BattleRules Start(Random random, int quest, int lv) => Start(random, quest, PartyAt(lv));

    /// <summary>Five cards and a reserve, as far as a party has come; newcomers' very first battle is fought with the card that it lends.</summary>
    public BattleRules Start(Random random, int quest, Economy.Party party)
    {
        if (quest == Master.Constants[Id.CONSTANTS.TUTORIAL_STAGE])
        {
            return First(Master, times_);
        }
        var cards = Cards(random, quest, party);
        return new(new BattleHandOver
        {
            Seed = random.Next(),
            QuestId = quest,
            Allies = [.. cards.Take(5).Select(card => Card(card, party))],
            Reserve = Card(cards[5], party),
            Auto = true,
        }, times_, Master);
    }

    /// <summary>A newcomer's very first battle.</summary>
    public static BattleRules First(MasterTables master, BattleTimes times) => new(new BattleHandOver
    {
        Seed = master.Constants[Id.CONSTANTS.BATTLE_TUTORIAL_SEED],
        QuestId = master.Constants[Id.CONSTANTS.TUTORIAL_STAGE],
        Allies = [BattleCard.From(new Slot(Lent(master)), LENT_LEVEL, [])],
    }, times, master);

    /// <summary>Combat power of an average party, as the party screen shows it.</summary>
    public int Power(Economy.Party party) => (int)(5 * Master.Card.Values.Where(row => IsOwned(row, party)).Average(card => Grown(card, party).CombatPower));

    private static bool IsOwned(MasterCard.Items card, Economy.Party party) => card.rank <= 1 + party.Level / COMMON_UNTIL;

    // Different people; the rare ones come with time.
    private MasterCard.Items[] Cards(Random random, int quest, Economy.Party party)
    {
        var rule = Master.TowerRules.GetRule(quest, Id.TOWER_RULE_TYPE.TYPE_LIMIT);
        var cards = Master.Card.Values.Where(row => IsOwned(row, party) && rule?.CheckTimeType((int)row.time) != false).ToArray();
        random.Shuffle(cards);
        return [.. cards.DistinctBy(static row => row.chara).Take(6)];
    }

    private BattleCard Card(MasterCard.Items card, Economy.Party party) => BattleCard.From(new Slot(Grown(card, party)), party.Level, []);

    private CardData Grown(MasterCard.Items card, Economy.Party party) => new(new Network.Api.CommonCardResultData
    {
        card_id = card.id,
        lv = party.Level,
        rank = card.rank,
        trust = party.Trust,
        dicipline = party.Training,
        skills = [.. Master.CardSkill.GetCardSkills(card.id).Where(row => row.dicipline <= party.Training).Select(row => new Network.Api.CommonSkillResultData
        {
            skill_id = row.id,
            slot = row.slot,
            lv = row.card_lv == 1 ? party.Level : Math.Min(party.Skills, row.lv_max),
        })],
    }, new Owner(Master, party.Level));

    private static CardData Lent(MasterTables master)
    {
        var card = new CardData(new Network.Api.CommonCardResultData { card_id = 12002, skills = [new() { skill_id = 120021, lv = 80, slot = 1 }, new() { skill_id = 120023, lv = 10, slot = 3 }] }, new Owner(master, LENT_LEVEL));
        card.SetTutorial(0, card.CardId, LENT_LEVEL, 5, 5, 8);
        return card;
    }

    /// <summary>A card with empty sub slots.</summary>
    private sealed class Slot(CardData card) : SlotBase
    {
        public override CardData Main => card;

        protected override IReadOnlyList<SubSlotBase?> SubSlots => [];
    }

    private sealed class Owner(MasterTables tables, int lv) : ICardOwner
    {
        private static readonly Network.Api.CommonResultKinomaruStatusData nothing_ = new();

        public MasterTables Tables => tables;

        public int Lv => lv;

        public Network.Api.CommonResultKinomaruStatusData GetShrineStatus(Network.Api.KinomaruStatusType type, int target_id) => nothing_;

        public float GetMidEventParam(CardStatus stat) => 0;
    }

    /// <summary>Plays to the end. <paramref name="step"/> runs before every step.</summary>
    public static BattleRules Play(BattleRules battle, Action<BattleRules>? step = null)
    {
        while (!battle.IsDecided)
        {
            if (battle.Phase is BattleRules.PHASE.NONE or BattleRules.PHASE.WAVE_END)
            {
                battle.StartWave();
            }
            step?.Invoke(battle);
            battle.Step();
            if (battle.Steps > LONGEST)
            {
                throw new InvalidOperationException($"Quest {battle.HandOver.QuestId} with seed {battle.HandOver.Seed} never ends");
            }
        }
        return battle;
    }
}
