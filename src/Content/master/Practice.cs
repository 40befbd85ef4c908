using Network;

namespace Content.Master;

/// <summary>Battles of our world without a picture, between its quests and teams by chance.</summary>
public sealed class Practice
{
    private const int LONGEST = 60 * 60 * 10;       // steps that no battle needs

    private const int COMMON_UNTIL = 10;            // levels at which a player's party is better than the first cards, once and again

    private const int LENT_LEVEL = 99;

    private const int PLACES = 5;
    private const int CLIMB = 3;                    // floors of a tower between two recoveries
    private const int AHEAD = 10;                   // levels of who lends the best helper; nobody of the computer's has more than the highest
    private const int HIGHEST = 59;

    private readonly BattleTimes times_;
    private readonly Economy.Party[] by_level_;
    private readonly int[] powers_;         // of the same

    public Practice()
    {
        var (datas, world) = MasterContent.MakeWorld(false, new DateTime(2026, 6, 10));
        (Master, times_) = (Tables(datas), BattleTiming.Make(world));
        by_level_ = new Economy(datas, Master).Parties();
        powers_ = [0, .. by_level_.Skip(1).Select(Power)];
        BossQuest = Master.QuestEnemy.Values.First(static foe => foe.boss >= 1).quest_id;
    }

    public int BossQuest { get; }

    public MasterTables Master { get; }

    public static MasterTables Tables(MasterData.MasterDatas datas) => new(datas, static () => new DateTime(2026, 6, 10), false);

    /// <summary>The one that has just the suggested power.</summary>
    public Economy.Party PartyFor(int quest) => by_level_[Math.Max(1, Array.FindIndex(powers_, power => power >= Math.Min(powers_[^1], Master.Quest[quest].battle_point)))];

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
        return Master.QuestArea[Master.Quest[quest].area].type == Id.QUEST_TYPE.TOWER
            ? Begin(random, quest, Climb(random, quest, [.. cards.Take(PLACES)], new([.. cards.Skip(PLACES)]), random.Next(CLIMB)))
            : Begin(random, quest, [.. cards.Take(PLACES)], Helper(random, party));
    }

    /// <summary>A match between two parties as the server tells them.</summary>
    public BattleRules Duel(int seed, Id.TIME sky, Api.CommonResultPvpEnemyData attacker, Api.CommonResultPvpEnemyData defender)
        => new(new BattleHandOver { Seed = seed, Kind = BattleConfig.KIND.PVP, Time = sky, Allies = Party(attacker), Opponents = Party(defender), Auto = true }, times_, Master);

    /// <summary>A newcomer's very first battle.</summary>
    public static BattleRules First(MasterTables master, BattleTimes times) => new(new BattleHandOver
    {
        Seed = master.Constants[Id.CONSTANTS.BATTLE_TUTORIAL_SEED],
        QuestId = master.Constants[Id.CONSTANTS.TUTORIAL_STAGE],
        Allies = [BattleCard.From(new Slot(Lent(master), []), LENT_LEVEL, [])],
    }, times, master);

    /// <summary>Combat power of an average party, as the party screen shows it.</summary>
    public int Power(Economy.Party party)
    {
        var subs = SubSlots(new Random(0), party, []);
        return (int)(PLACES * Master.Card.Values.Where(row => IsOwned(row, party)).Average(card => new Slot(Grown(card, party), subs).CombatPower));
    }

    /// <summary>The computer's cards stand in the tables and know all their skills at the first level.</summary>
    private BattleCard[] Party(Api.CommonResultPvpEnemyData who)
    {
        if (!who.is_npc)
        {
            return [.. who.user!.team!.Select(slot => Fighter(slot.card!, slot.card!.lv, (slot.subs ?? []).Select(static sub => sub.card).OfType<Api.CommonCardResultData>()))];
        }
        var npc = Master.PvpNpc[who.npc!.npc_id];
        return [.. Master.PvpNpcMain.Values.Where(main => main.team == npc.team).OrderBy(static main => main.slot).Select(main => Fighter(
            Made(main.card_id, npc.level, main.rank, main.trust, main.dicipline), npc.level,
            Master.PvpNpcSub.Values.Where(sub => sub.npc_main_id == main.id).Select(sub => Made(sub.card_id, sub.lv, sub.rank, sub.trust, sub.dicipline))))];

        BattleCard Fighter(Api.CommonCardResultData card, int lv, IEnumerable<Api.CommonCardResultData> others)
        {
            Sub[] subs = [.. others.Select(sub => new Sub(new CardData(sub, new CardHolder(Master, lv))))];
            return BattleCard.From(new Slot(new CardData(card, new CardHolder(Master, lv)), subs), lv, subs);
        }

        Api.CommonCardResultData Made(int card, int lv, int rank, int trust, int training) => new()
        {
            card_id = card,
            lv = lv,
            rank = rank,
            trust = trust,
            dicipline = training,
            skills = [.. Master.CardSkill.GetCardSkills(card).Where(row => row.dicipline <= training).Select(static row => new Api.CommonSkillResultData { skill_id = row.id, slot = row.slot, lv = 1 })],
        };
    }

    private BattleRules Begin(Random random, int quest, BattleCard[] allies, BattleCard? reserve = null)
        => new(new BattleHandOver { Seed = random.Next(), QuestId = quest, Allies = allies, Reserve = reserve ?? new BattleCard(), Auto = true }, times_, Master);

    /// <summary>What the party suffers on the floors before; others take the places of the fallen, and a lost floor means recovery.</summary>
    private BattleCard[] Climb(Random random, int quest, BattleCard[] cards, Queue<BattleCard> others, int floors)
    {
        var before = Master.Quest[quest].before_stage1;
        if (floors == 0 || before < 1)
        {
            return cards;
        }
        var played = Play(Begin(random, before, Climb(random, before, cards, others, floors - 1)));
        if (played.Phase != BattleRules.PHASE.FINISH)
        {
            return cards;
        }
        return [.. played.UnitMgr.Allies.Cast<BattleUnitCard>().Where(unit => !unit.IsDead || others.Count > 0).Select(unit =>
        {
            if (unit.IsDead)
            {
                return others.Dequeue();
            }
            (unit.Card.Damage, unit.Card.Charge) = (unit.CarriedDamage, unit.NowSp);
            return unit.Card;
        })];
    }

    private static bool IsOwned(MasterCard.Items card, Economy.Party party) => card.rank <= 1 + party.Level / COMMON_UNTIL;

    // Different people; the rare ones come with time. What is left sits in the sub slots.
    private BattleCard[] Cards(Random random, int quest, Economy.Party party)
    {
        var rule = Master.TowerRules.GetRule(quest, Id.TOWER_RULE_TYPE.TYPE_LIMIT);
        var owned = Master.Card.Values.Where(row => IsOwned(row, party)).ToArray();
        random.Shuffle(owned);
        var cards = owned.Where(row => rule?.CheckTimeType((int)row.time) != false).DistinctBy(static row => row.chara).Take(2 * PLACES).ToArray();
        return Array.ConvertAll(cards, card => Card(card, party, SubSlots(random, party, cards)));
    }

    /// <summary>Somebody else's, as the game offers them before every quest: further than the party on the first days, and hardly trained.</summary>
    private BattleCard Helper(Random random, Economy.Party party)
    {
        var level = Math.Min(party.Level + AHEAD, HIGHEST);
        return Card(random.GetItems(Master.Card.Values.AsSpan(), 1)[0], new(level, Skills: 1, Training: 1, Trust: 1 + (level / 10), Stars: 0, Bell: 0), []);
    }

    private BattleCard Card(MasterCard.Items card, Economy.Party party, Sub[] subs) => BattleCard.From(new Slot(Grown(card, party), subs), party.Level, subs);

    /// <summary>As many as trust has opened, with cards that are half as far as those who fight.</summary>
    private Sub[] SubSlots(Random random, Economy.Party party, MasterCard.Items[] fighting)
    {
        var others = Master.Card.Values.Where(row => IsOwned(row, party) && !fighting.Contains(row)).ToArray();
        return [.. random.GetItems(others, Master.TrustLv[party.Trust].subslot).Select(card => new Sub(Grown(card, party with { Level = Math.Max(1, party.Level / 2), Skills = 1, Stars = 1, Bell = 0 })))];
    }

    private CardData Grown(MasterCard.Items card, Economy.Party party) => new(new Api.CommonCardResultData
    {
        card_id = card.id,
        lv = party.Level,
        rank = Math.Max(card.rank, party.Stars),
        trust = party.Trust,
        dicipline = party.Training,
        bell = party.Bell,
        skills = [.. Master.CardSkill.GetCardSkills(card.id).Where(row => row.dicipline <= party.Training).Select(row => new Api.CommonSkillResultData
        {
            skill_id = row.id,
            slot = row.slot,
            lv = row.card_lv == 1 ? party.Level : Math.Min(party.Skills, row.lv_max),
        })],
    }, new CardHolder(Master, party.Level));

    private static CardData Lent(MasterTables master)
    {
        var card = new CardData(new Api.CommonCardResultData { card_id = 12002, skills = [new() { skill_id = 120021, lv = 80, slot = 1 }, new() { skill_id = 120023, lv = 10, slot = 3 }] }, new CardHolder(master, LENT_LEVEL));
        card.SetTutorial(0, card.CardId, LENT_LEVEL, 5, 5, 8);
        return card;
    }

    private sealed class Slot(CardData card, IReadOnlyList<SubSlotBase> subs) : SlotBase
    {
        public override CardData Main => card;

        protected override IReadOnlyList<SubSlotBase?> SubSlots => subs;
    }

    private sealed class Sub(CardData card) : SubSlotBase
    {
        public override ISubSlot Instance => card;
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
