namespace Content.Master;

/// <summary>Battles of our world without a picture, between its quests and teams by chance.</summary>
public sealed class Practice
{
    private const int LONGEST = 60 * 60 * 10;       // steps that no battle needs

    private readonly BattleTimes times_;

    public Practice()
    {
        var (datas, world) = MasterContent.MakeWorld(false, new DateTime(2026, 6, 10));
        (Master, times_) = (Tables(datas), BattleTiming.Make(world));
        BossQuest = Master.QuestEnemy.Values.First(static foe => foe.boss >= 1).quest_id;
    }

    public int BossQuest { get; }

    public MasterTables Master { get; }

    public static MasterTables Tables(MasterData.MasterDatas datas) => new(datas, static () => new DateTime(2026, 6, 10), false);

    /// <summary>Five cards and a reserve, all at one level.</summary>
    public BattleRules Start(Random random, int quest, int lv) => new(new BattleHandOver
    {
        Seed = random.Next(),
        QuestId = quest,
        Allies = [.. Enumerable.Range(0, 5).Select(_ => Card(random, lv))],
        Reserve = Card(random, lv),
        Auto = true,
    }, times_, Master);

    /// <summary>Any card with all its skills.</summary>
    public BattleCard Card(Random random, int lv)
    {
        var card = Master.Card.GetIndex(random.Next(Master.Card.Count));
        var skills = Master.CardSkill.GetCardSkills(card.id).OrderBy(static row => row.slot).ToArray();
        BattleCard.Skill[] Of(Id.CARD_SKILL_TYPE type) => [.. skills.Where(row => row.skill_type == type).Select(row => new BattleCard.Skill { Id = row.skill_id, Lv = lv })];
        int At(int min, int max) => BattleCalc.CalcParam(min, max, 100, (float)lv);
        return new BattleCard
        {
            CardId = card.id,
            Lv = lv,
            Hp = At(card.hp_min, card.hp_max),
            Atk = At(card.attack_min, card.attack_max),
            Def = At(card.defence_min, card.defence_max),
            SkillAtk = At(card.skill_atk_min, card.skill_atk_max),
            SkillDef = At(card.skill_def_min, card.skill_def_max),
            ResistHit = card.resist_hit,
            ResistSlash = card.resist_slash,
            ResistThrust = card.resist_thrust,
            ResistSpecial = card.resist_special,
            Critical = 5,
            SkillCritical = 5,
            CriticalScale = 1,
            SkillCriticalScale = 1,
            Skills = Of(Id.CARD_SKILL_TYPE.SKILL),
            Passives = Of(Id.CARD_SKILL_TYPE.PASSIVE),
            Special = Of(Id.CARD_SKILL_TYPE.SPECIAL)[0],
        };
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
