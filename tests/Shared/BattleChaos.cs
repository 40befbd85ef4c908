/*
 * Makes random but repeatable battles and plays them under constant checks. Build fills the master
 * tables from a fixed seed, once, on the first Start; times_ holds the matching motions and
 * timelines, and battles share both. Start turns a Random or a ready hand-over into BattleRules,
 * and Play steps these to the decision and beyond, tapping at random, checking after each step and
 * collecting state hashes. The hashes depend on the order of the random draws, so a draw that is
 * added, removed or moved in Build changes recorded battles.
 */
using Content.Master;
using static Id.CONSTANTS;
using static Id.CONSTANTSFLOAT;

namespace Tests;

/// <summary>
/// A world of battles that no game would have: every kind of effect on every kind of target, strong and at any time. What holds here holds
/// everywhere. It never changes, so recorded battles keep their hashes.
/// </summary>
internal static class BattleChaos
{
    private const int QUESTS = 40;
    /// <summary>
    /// Also the offset between the two kinds of figure: cards 1 to 60 use figures 0 to 59, enemies
    /// 1 to 40 use 60 to 99. The keys of times_ rely on it.
    /// </summary>
    private const int CARDS = 60;
    private const int ENEMIES = 40;
    /// <summary>
    /// Each of the attack, skill, passive, special and efficacy tables has rows 1 to 300, so one
    /// draw from that range fits them all.
    /// </summary>
    private const int ACTIONS = 300;
    /// <summary>
    /// Every special uses this key for both its act and its cut-in, so times_ must have an entry
    /// for it.
    /// </summary>
    private const int TIMELINE = 1;
    /// <summary>
    /// Comes to 108000; Play throws as soon as the step count reaches it, so a battle that hangs
    /// fails instead of running on.
    /// </summary>
    private const int LONGEST = 60 * 60 * 30;       // steps that no battle needs

    /// <summary>
    /// Keyed by figure, which is what battle_spine and spine hold in Build. The remainders vary the
    /// number of effects: figure 12 has none in its attack or first skill, figure 11 has two and
    /// three.
    /// </summary>
    private static readonly BattleTimes times_ = new()
    {
        Units = Enumerable.Range(0, CARDS + ENEMIES).ToDictionary(static id => id, static id => new BattleUnitData
        {
            // every fifth figure lacks its second skill
            Motions = [0.5f, 2, 0.7f, 0.45f, 0.5f, 0.9f, 1, id % 5 == 0 ? -1 : 1.1f, 1],
            Attack = Action(id % 3, 0.3f),
            Skill1 = Action(id % 4, 0.5f),
            Skill2 = Action(1, 0.6f),
        }),
        TimeLines = new()
        {
            [TIMELINE] = new BattleTimeLineData { Seconds = 1.5f, Hits = [0.5f, 0.7f, 1.6f], Finish = 1 },      // the last hit comes too late
            [(int)Id.Prefab.TimeLine_SkillFadeIn00] = new BattleTimeLineData { Seconds = 0.2f },
            [(int)Id.Prefab.TimeLine_SkillFadeOut00] = new BattleTimeLineData { Seconds = 0.2f },
        },
    };

    /// <summary>
    /// Lazy, so the tables are built at the first Start and the same instance serves every later
    /// battle.
    /// </summary>
    private static readonly Lazy<MasterTables> tables_ = new(Build);

    public static MasterConstants.Items[] Constants =>
    [
        .. new (Id.CONSTANTS Id, int Value)[]
        {
            (STATUS_LV_MAX_BASE, 100), (SKILL_LV_MAX_BASE, 100), (BATTLE_ATTACK_TIME_RATE, 20),
            (BATTLE_RECOVER_SP_BYDAMAGEOWN, 3), (BATTLE_RECOVER_SP_BYDAMAGEOTHER, 1), (BATTLE_RECOVER_SP_BYKILLOWN, 10), (BATTLE_RECOVER_SP_BYKILLOTHER, 3),
            (BATTLE_RECOVER_SP_BYDOWNOTHER, 10), (BATTLE_RECOVER_SP_BYACTSTART, 5), (BATTLE_RECOVER_SP_BYACTEND, 5),
            (BATTLE_RECOVER_SP_BYSTARTWAVE, 10), (BATTLE_RECOVER_HP_BYSTARTWAVE, 10),
        }.Select(static row => new MasterConstants.Items { id = (int)row.Id, value = row.Value }),
    ];

    public static MasterConstantsFloat.Items[] ConstantsFloat =>
    [
        .. new (Id.CONSTANTSFLOAT Id, float Value)[]
        {
            (BATTLE_FIELD_SCALE, 0.01f), (BATTLE_FIELD_CENTER_X, 0), (BATTLE_FIELD_CENTER_Z, 0), (BATTLE_UNIT_SPWAN_INTERVAL_Z, 50),
            (BATTLE_UNIT_MOVE_SPEED, 300), (BATTLE_ACTION_INTERVAL, 4), (BATTLE_DAMAGE_RATIO_CRITICAL, 1.5f), (BATTLE_OVERLAP_OFFSET, 0.8f),
        }.Select(static row => new MasterConstantsFloat.Items { id = (int)row.Id, value = row.Value }),
    ];

    private static MasterTables Build()
    {
        // The fixed seed gives the same world in every run. All local functions below draw from
        // this one sequence.
        var random = new Random(1);
        // Both ends are included, hence the + 1: Any(1, 5) can give 5.
        int Any(int min, int max) => random.Next(min, max + 1);
        // Repeating a value raises its odds: Pick(0, 0, 0, 30) gives 30 in one draw of four.
        T Pick<T>(params T[] values) => values[random.Next(values.Length)];

        MasterActionEfficacy.Items Efficacy(int id)
        {
            // Every third id is forced to kind 1, the others run through 1 to 71: id 6 gives 1, id
            // 70 gives 71, id 71 gives 1 again. With 300 ids each kind turns up at least once.
            var kind = (Id.EFFICACY_TYPE)(id % 3 == 0 ? 1 : 1 + id % 71);
            // Each branch draws exactly once, so the kind changes the range but not how many
            // numbers are used up.
            var power = kind switch
            {
                Id.EFFICACY_TYPE.ATTACK => Any(50, 400),
                Id.EFFICACY_TYPE.HEAL or Id.EFFICACY_TYPE.FAINT => Any(50, 1500),
                Id.EFFICACY_TYPE.DEBUFF_UNLOCK => Any(0, 3),
                _ => Any(1, 120),
            };
            // The initializers draw from top to bottom, so their order is part of the world. The
            // ranges of time meet at 5, which keeps the minimum from passing the maximum. For the
            // target, id 7 gives -1 and id 8 gives 9.
            return new()
            {
                id = id,
                eff = kind,
                power_min = power / 2,
                power_max = power,
                time_min = Any(0, 5),
                time_max = Any(5, 20),
                hit_rate_min = Any(40, 100),
                hit_rate_max = 100,
                absorb_max = Pick(0, 0, 0, 30),
                target = (Id.TARGET_TYPE)(id % 7 == 0 ? -1 : 1 + id % 21),
                target_prm1 = Pick(0, 1, 2, 3, 10, 11, 12, 13, 14, 20, 21, 22, 23, 31, 32, 33),
                target_prm2 = Pick(0, 0, 1, 2, 3, 150, 400),
                activate_type = Pick(Id.ACTIVATE_TYPE.UNDEFINE, Id.ACTIVATE_TYPE.UNDEFINE, Id.ACTIVATE_TYPE.UNDEFINE, Id.ACTIVATE_TYPE.CHARA, Id.ACTIVATE_TYPE.TIME),
                activate_prm1 = Any(0, 3),
                activate_prm2 = Any(1, 3),
            };
        }

        // Always a real row, for slots that must be filled; Action below may leave its slot at 0.
        int Effect() => Any(1, ACTIONS);
        // One in eight is 0, an empty slot. That case uses up one draw, the others two.
        int Action() => random.Next(8) == 0 ? 0 : Any(1, ACTIONS);
        (int, int) Curve(int min, int max) => (Any(min / 2, min), Any(max / 2, max));

        // The spreads run their lambdas while each table is filled, so the order of the tables,
        // too, decides which numbers a row gets.
        return Practice.Tables(new MasterData.MasterDatas
        {
            Constants = Constants,
            ConstantsFloat = ConstantsFloat,
            Icon = [new() { id = 1 }],
            ActionEfficacy = [.. Enumerable.Range(1, ACTIONS).Select(Efficacy)],
            ActionAttack = [.. Enumerable.Range(1, ACTIONS).Select(id => new MasterActionAttack.Items { id = id, attribute = Any(1, 5), eff1 = Effect() })],
            ActionSkill =
            [
                .. Enumerable.Range(1, ACTIONS).Select(id => new MasterActionSkill.Items
                {
                    id = id, attribute = (Id.ATTRIBUTE)Any(1, 5), activation_rate_min = 10, activation_rate_max = Any(20, 60), eff1 = Effect(), eff2 = Effect(), eff3 = Action(),
                }),
            ],
            ActionPassive = [.. Enumerable.Range(1, ACTIONS).Select(id => new MasterActionPassive.Items { id = id, eff1 = Effect(), eff2 = Action(), eff3 = Action() })],
            ActionSpecial =
            [
                .. Enumerable.Range(1, ACTIONS).Select(id => new MasterActionSpecial.Items
                {
                    id = id, attribute = (Id.ATTRIBUTE)Any(1, 5), tl_act = (Id.Prefab)TIMELINE, tl_cutin = (Id.Prefab)TIMELINE, eff1 = Effect(), eff2 = Effect(), eff3 = Action(),
                }),
            ],
            ActionTragedyWeak = [.. Enumerable.Range(1, 6).Select(id => new MasterActionTragedyWeak.Items { id = id, weak_type = (Id.TRAGEDY_WEAK_TYPE)id, weak_value = Any(1, 3), weak_rate = 50 })],
            ActionTragedy =
            [
                .. Enumerable.Range(1, 5).Select(id => new MasterActionTragedy.Items
                {
                    id = id, time_min = 3, time_max = Any(3, 15), hp_min = Any(0, 500), hp_max = Any(500, 50000),
                    trigger_hp_min1 = 70, trigger_hp_max1 = 100, trigger_hp_min2 = 40, trigger_hp_max2 = 60, trigger_hp_min3 = 5, trigger_hp_max3 = 30, trigger_hp_min4 = -1, trigger_hp_min5 = -1,
                    weak1 = Any(0, 6), weak2 = Any(0, 6), weak3 = Any(0, 6),
                }),
            ],
            Card =
            [
                .. Enumerable.Range(1, CARDS).Select(id => new MasterCard.Items
                {
                    id = id, battle_spine = (Id.Prefab)(id - 1), card_icon = 1, chara = 1 + id % 4, time = (Id.TIME)(1 + id % 3), pos = id % 5 * 120, rank = 1, max_lv = 100, action_attack = Any(1, ACTIONS),
                }),
            ],
            Enemy =
            [
                .. Enumerable.Range(1, ENEMIES).Select(id =>
                {
                    // Enemy 1 gets figure 60, just after the last card's. Tragedy runs from 0 to
                    // 5, where 0 has no row in ActionTragedy: enemy 6 gets 0, enemy 7 gets 1.
                    // Curve below draws from half of each bound up to the bound, so hp_min lies in
                    // 1500 to 3000 and hp_max in 100000 to 200000.
                    var row = new MasterEnemy.Items { id = id, spine = (Id.Prefab)(CARDS + id - 1), time = (Id.TIME)(1 + id % 3), width = 2, max_lv = 100, tragedy = id % 6 };
                    (row.hp_min, row.hp_max) = Curve(3000, 200000);
                    (row.attack_min, row.attack_max) = (row.skill_atk_min, row.skill_atk_max) = Curve(200, 2500);
                    (row.defence_min, row.defence_max) = (row.skill_def_min, row.skill_def_max) = Curve(100, 900);
                    (row.normal_critical, row.skill_critical, row.normal_critical_scale, row.skill_critical_scale) = (Any(0, 50), Any(0, 50), 1, 2);
                    (row.action_attack, row.action_skill, row.action_skill2, row.action_special) = (Action(), Action(), Action(), Action());
                    (row.action_passive1, row.action_passive2, row.action_passive3) = (Action(), Action(), Action());
                    return row;
                }),
            ],
            QuestWave = [.. Enumerable.Range(0, QUESTS * 3).Select(static id => new MasterQuestWave.Items { id = 1 + id, quest_id = 1 + id / 3, wave = 1 + id % 3, time = (Id.TIME)(1 + id % 3) })],
            QuestEnemy =
            [
                .. Enumerable.Range(1, QUESTS).SelectMany(quest => Enumerable.Range(1, 1 + quest % 3).SelectMany(wave => Enumerable.Range(0, Any(1, 7)).Select(place =>
                    new MasterQuestEnemy.Items { quest_id = quest, wave = wave, enemy = Any(1, ENEMIES), lv = Any(1, 40), pos = Any(0, 5) * 100, boss = wave == 1 + quest % 3 && place == 0 ? 1 : 0 })))
                    .Select(static (row, idx) =>
                    {
                        // Numbered only after quests, waves and places are flattened, so that ids
                        // run from 1 without gaps. Quest 1 has enemies in two waves, quest 2 in
                        // three, quest 3 in one; the first enemy of the last of them is the boss.
                        row.id = idx + 1;
                        return row;
                    }),
            ],
        });
    }

    /// <summary>
    /// Uses up draws from the caller's Random, so a repeat needs one in the same state.
    /// </summary>
    public static BattleRules Start(Random random) => Start(Team(random));

    /// <summary>
    /// Takes a given hand-over, for a battle that is to be played again. Tables and times are
    /// shared between battles and must not be written to.
    /// </summary>
    public static BattleRules Start(BattleHandOver hand_over) => new(hand_over, times_, tables_.Value);

    /// <summary>One to five cards against a quest, or against each other.</summary>
    private static BattleHandOver Team(Random random) => new()
    {
        Seed = random.Next(),
        Kind = random.Next(5) == 0 ? BattleConfig.KIND.PVP : BattleConfig.KIND.NORMAL,
        QuestId = 1 + random.Next(QUESTS),
        Time = Id.TIME.DAYTIME,
        Allies = [.. Enumerable.Range(0, 1 + random.Next(5)).Select(_ => Card(random))],
        Reserve = random.Next(2) == 0 ? Card(random) : new BattleCard(),
        Opponents = [.. Enumerable.Range(0, 1 + random.Next(5)).Select(_ => Card(random))],
        Auto = random.Next(2) == 0,
        SpecialSkip = (BattleConfig.SKIP_TYPE)random.Next(3),
    };

    /// <summary>Plays to the end, and on until nothing moves any more; <paramref name="random"/> taps. Throws when something impossible happens.</summary>
    /// <returns>The hashes after each wave and at the end.</returns>
    public static List<ulong> Play(BattleRules battle, Random? random)
    {
        var hashes = new List<ulong>();
        while (!battle.IsDecided)
        {
            // A wave has to be started before the first step and again after each wave's end;
            // otherwise the phase would have nothing to leave it by.
            if (battle.Phase is BattleRules.PHASE.NONE or BattleRules.PHASE.WAVE_END)
            {
                battle.StartWave();
            }
            // Taps fall between steps, before the one that is checked next.
            Tap(battle, random);
            battle.Step();
            Check(battle, battle.Steps < LONGEST, "ends");
            CheckUnits(battle);
            // While a tragedy is being directed, at least one boss must be there whose death is
            // not under way.
            Check(battle, !battle.Special.DirectingTragedy || battle.UnitMgr.Enemies.Any(static unit => unit is { IsBoss: true, ProcMgr.Dead.Running: false }), "forgets the tragedy of a fallen boss");
            if (battle.Phase is BattleRules.PHASE.WAVE_END || battle.IsDecided)
            {
                // Taken after the checks, one per finished wave, so comparing two lists shows the
                // first wave in which the battles part.
                hashes.Add(battle.GetStateHash());
            }
        }
        // 1800 more steps without taps, so that whatever was still running at the decision can
        // finish before the checks below.
        for (var i = 0; i < 60 * 30; i++)
        {
            battle.Step();
        }
        Check(battle, battle is { Special: { DirectingMain: false, DirectingAct: false }, Timer.TimeScaleType: BattleTimer.TIMESCALE_TYPE.NORMAL }, "gives the stage back");
        // Survivors may be in any state; only the dead must have reached INVALIDATION.
        Check(battle, battle.UnitMgr.Allies.Concat(battle.UnitMgr.Enemies).All(static unit => !unit.IsDead || unit.State == BattleUnit.STATE.INVALIDATION), "lets the fallen go");
        return hashes;
    }

    /// <summary>
    /// Strikes all fall at the same moment, while the effects are staggered: Action(3, 0.5f)
    /// strikes three times at 0.5, with hit times 0, 0.4 and 0.8. Zero effects gives two empty
    /// lists. Inside Build, the local Action hides this one.
    /// </summary>
    private static BattleUnitActionData Action(int effects, float strike) => new()
    {
        Strikes = [.. Enumerable.Repeat(strike, effects)],
        EffectList = [.. Enumerable.Range(0, effects).Select(static no => new BattleEffectsData { EffectType = (BattleEffectType)no, AtkEffect = new() { Name = no == 0 ? "" : "x" }, HitTime = 0.4f * no, DelayTime = 0.1f * no })],
    };

    /// <summary>
    /// Values are drawn independently of each other, so Damage can be larger than Hp.
    /// </summary>
    private static BattleCard Card(Random random)
    {
        // One in six has Id 0, an empty slot; its level is drawn all the same.
        BattleCard.Skill Skill() => new() { Id = random.Next(6) == 0 ? 0 : 1 + random.Next(ACTIONS), Lv = 1 + random.Next(100) };
        return new BattleCard
        {
            CardId = 1 + random.Next(CARDS),
            Lv = 1 + random.Next(100),
            Hp = random.Next(1000, 60000),
            Atk = random.Next(100, 2000),
            Def = random.Next(50, 1000),
            SkillAtk = random.Next(100, 2000),
            SkillDef = random.Next(50, 1000),
            ResistHit = random.Next(30),
            ResistSlash = random.Next(120),
            Critical = random.Next(60),
            SkillCritical = random.Next(60),
            CriticalScale = 1 + random.NextSingle(),
            SkillCriticalScale = 1,
            Skills = [Skill(), Skill()],
            Passives = [Skill(), Skill(), Skill(), Skill(), Skill(), Skill()],
            Special = Skill(),
            Damage = random.Next(4) == 0 ? random.Next(100000) : 0,
            Charge = random.Next(101),
        };
    }

    private static void Tap(BattleRules battle, Random? random)
    {
        // Without a Random the value is null, which matches no case, so nothing is tapped.
        // Otherwise 10 of 200 draws tap a special and one each changes auto and skipping.
        switch (random?.Next(200))
        {
            case < 10:
                // Goes up to 6, although Team lines up at most five allies.
                battle.TapSpecial(random.Next(7));
                break;
            case 10:
                battle.SetAuto(random.Next(2) == 0);
                break;
            case 11:
                battle.SetSpecialSkip((BattleConfig.SKIP_TYPE)random.Next(3));
                break;
        }
    }

    private static void CheckUnits(BattleRules battle)
    {
        for (var side = 0; side < 2; side++)
        {
            var units = side == 0 ? battle.UnitMgr.Allies : battle.UnitMgr.Enemies;
            for (var i = 0; i < units.Count; i++)
            {
                var unit = units[i];
                // Both bounds are allowed: 0 for the fallen, MaxHp for the unhurt.
                Check(battle, unit.NowHp >= 0 && unit.NowHp <= unit.MaxHp, "keeps HP in their bounds");
                Check(battle, unit.NowSp is >= 0 and <= BattleUnit.MAX_SP, "keeps the gauge in its bounds");
                Check(battle, unit.TotalDamage >= 0, "counts damage");
                // A position that is not a number fails here too, since the comparison is then
                // false.
                Check(battle, MathF.Abs(unit.X) < 2000, "keeps everybody on the field");
            }
        }
    }

    /// <summary>
    /// The text completes "Not every battle ...", so it must say what ought to hold, as in "ends".
    /// Quest, seed and step in the message tell which battle broke the rule, and when.
    /// </summary>
    private static void Check(BattleRules battle, bool holds, string what)
    {
        if (!holds)
        {
            throw new InvalidOperationException($"Not every battle {what}: quest {battle.HandOver.QuestId}, seed {battle.HandOver.Seed}, step {battle.Steps}, {battle.Phase}");
        }
    }
}
