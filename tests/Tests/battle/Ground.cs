using Content.Master;
using static Id.EFFICACY_TYPE;

namespace Tests.Battles;

/// <summary>
/// Five cards against five foes that only tap each other, two in front, two in the middle, one behind. A test says what they can do.
/// </summary>
internal sealed class Ground
{
    public const int HP = 100_000_000;
    private const int FIGURE = 1;
    private const int TIMELINE = 2;
    private const int NOTHING = 9;      // an effect that never lands

    /// <summary>What the cards' attack does: the effect, and two more on the same targets or their own.</summary>
    public MasterActionEfficacy.Items[] Attack = [Effect(ATTACK, 100)];

    /// <summary>The same as a skill that always fires.</summary>
    public bool IsSkill;

    /// <summary>What the first foe does at every turn, which is every four seconds.</summary>
    public MasterActionEfficacy.Items? Foes;

    public MasterActionEfficacy.Items? Special, Passive, BossSpecial;

    public int Cards = 5, Waves = 1;
    public int[] DropIds = [];      // the wave times 100 and a number
    public Id.TIME Time = Id.TIME.DAYTIME;
    public Action<BattleCard>? Card;
    public Action<MasterEnemy.Items>? Foe;
    public MasterActionTragedy.Items? Tragedy;
    public bool HasReserve, Auto;

    private MasterTables? tables_;

    /// <summary>On the first foe, unless it says otherwise.</summary>
    public static MasterActionEfficacy.Items Effect(Id.EFFICACY_TYPE kind, int power, int seconds = 60, Id.TARGET_TYPE target = Id.TARGET_TYPE.NUMBER, int prm1 = 21, int prm2 = 0, int rate = 100) => new()
    {
        eff = kind,
        power_min = power,
        power_max = power,
        time_min = seconds,
        time_max = seconds,
        hit_rate_min = rate,
        hit_rate_max = rate,
        target = target,
        target_prm1 = prm1,
        target_prm2 = prm2,
        activate_type = Id.ACTIVATE_TYPE.UNDEFINE,
    };

    public static MasterActionEfficacy.Items Own(Id.EFFICACY_TYPE kind, int power, int seconds = 60) => Effect(kind, power, seconds, Id.TARGET_TYPE.AROUND, 0);

    public static MasterActionEfficacy.Items Same(Id.EFFICACY_TYPE kind, int power, int seconds = 60) => Effect(kind, power, seconds, Id.TARGET_TYPE.UNDEFINE);

    public BattleRules Start(int seed = 1)
    {
        var battle = new BattleRules(new BattleHandOver { Seed = seed, QuestId = 1, Allies = [.. Enumerable.Range(1, Cards).Select(New)], Reserve = HasReserve ? New(5) : new BattleCard(), Auto = Auto, DropIds = DropIds }, Times(), tables_ ??= Build());
        battle.StartWave();
        return battle;
    }

    public static void Run(BattleRules battle, float seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
        {
            battle.Step();
        }
    }

    private static MasterActionEfficacy.Items Numbered(MasterActionEfficacy.Items? row, int id)
    {
        row ??= Effect(ATTACK_UP, 1, rate: 0);
        row.id = id;
        return row;
    }

    private static BattleTimes Times()
    {
        var action = new BattleUnitActionData { Strikes = [0.3f] };
        return new BattleTimes
        {
            Units = new() { [FIGURE] = new BattleUnitData { Motions = [0.5f, 2, 0.7f, 0.45f, 0.5f, 0.9f, 1, 1, 1], Attack = action, Skill1 = action, Skill2 = action } },
            TimeLines = new()
            {
                [TIMELINE] = new() { Seconds = 1, Hits = [0.5f] },
                [(int)Id.Prefab.TimeLine_SkillFadeIn00] = new() { Seconds = 0.2f },
                [(int)Id.Prefab.TimeLine_SkillFadeOut00] = new() { Seconds = 0.2f },
            },
        };
    }

    private BattleCard New(int id)
    {
        var card = new BattleCard
        {
            CardId = id,
            Lv = 1,
            Hp = HP,
            Atk = 300,
            SkillAtk = 300,
            Def = 200,
            SkillDef = 200,
            CriticalScale = 1.2f,
            Skills = IsSkill ? [new() { Id = 1, Lv = 1 }] : [],
            Passives = Passive == null ? [] : [new() { Id = 1, Lv = 1 }],
            Special = new() { Id = Special == null ? 0 : 1, Lv = 1 },
        };
        Card?.Invoke(card);
        return card;
    }

    private MasterTables Build() => Practice.Tables(new MasterData.MasterDatas
    {
        Constants = BattleChaos.Constants,
        ConstantsFloat = BattleChaos.ConstantsFloat,
        Icon = [new() { id = 1 }],
        ActionEfficacy =
        [
            Numbered(Attack[0], 1), Numbered(Attack.ElementAtOrDefault(1), 2), Numbered(Attack.ElementAtOrDefault(2), 3),
            Numbered(Foes, 4), Numbered(Special, 5), Numbered(Passive, 6), Numbered(BossSpecial, 7), Numbered(null, NOTHING),
        ],
        ActionAttack = [new() { id = 1, attribute = (int)Id.ATTRIBUTE.SLASH, eff1 = IsSkill ? NOTHING : 1 }, new() { id = 2, eff1 = 4 }, new() { id = 3, eff1 = NOTHING }],
        ActionSkill = [new() { id = 1, attribute = Id.ATTRIBUTE.SLASH, activation_rate_min = 100, activation_rate_max = 100, eff1 = 1, eff2 = Attack.Length > 1 ? 2 : 0, eff3 = Attack.Length > 2 ? 3 : 0 }],
        ActionPassive = [new() { id = 1, eff1 = 6 }],
        ActionSpecial = [new() { id = 1, tl_act = (Id.Prefab)TIMELINE, tl_cutin = (Id.Prefab)TIMELINE, eff1 = 5 }, new() { id = 2, tl_act = (Id.Prefab)TIMELINE, tl_cutin = (Id.Prefab)TIMELINE, eff1 = 7 }],
        ActionTragedy = Tragedy == null ? [] : [Tragedy],
        Card = [.. Enumerable.Range(1, 5).Select(static id => new MasterCard.Items { id = id, chara = id, card_icon = 1, battle_spine = (Id.Prefab)FIGURE, max_lv = 100, action_attack = 1, time = Id.TIME.NIGHT, pos = Place(id) })],
        Enemy = [.. Enumerable.Range(1, 5).Select(NewFoe)],
        Drop = [.. DropIds.Where(static id => id < 900).Select(static id => new MasterDrop.Items { id = id, wave = id / 100 })],
        QuestWave = [.. Enumerable.Range(1, Waves).Select(wave => new MasterQuestWave.Items { id = wave, quest_id = 1, wave = wave, time = Time })],
        QuestEnemy = [.. Enumerable.Range(0, Waves * 5).Select(i => new MasterQuestEnemy.Items { id = i + 1, quest_id = 1, wave = 1 + i / 5, enemy = 1 + i % 5, lv = 1, pos = Place(1 + i % 5), boss = Tragedy != null && i == Waves * 5 - 5 ? 1 : 0 })],
    });

    private static int Place(int id) => (id - 1) / 2 * 200 + (id + 1) % 2 * 50;

    /// <summary>Later ones hit harder and have less HP.</summary>
    private MasterEnemy.Items NewFoe(int id)
    {
        var row = new MasterEnemy.Items
        {
            id = id,
            spine = (Id.Prefab)FIGURE,
            time = id % 2 == 0 ? Id.TIME.EVENING : Id.TIME.NIGHT,
            width = 2,
            max_lv = 100,
            action_attack = id == 1 ? 2 : 3,
            action_special = BossSpecial == null || id > 1 ? 0 : 2,
            tragedy = Tragedy == null ? 0 : 1,
            hp_min = HP - id,
            attack_min = id * 10,
            defence_min = 200,
            skill_def_min = 200,
            resist_hit = id * 10,
        };
        Foe?.Invoke(row);
        return row;
    }
}
