namespace Content.Master;

/// <summary>Foes, areas and their quests with waves, enemies and drops.</summary>
public static class QuestRules
{
    private const int WAVES = 3;
    private const int EXP_HALL = 201;
    private const int COIN_HALL = 202;
    private const int TUTORIAL = 99;
    private const int KITE_FESTIVAL = 611;
    private const int FIREFLY_MARKET = 621;

    private static readonly string[] SCENES = ["harbour", "town", "hills"];

    /// <summary>First number of an area's quests at a difficulty; the stage from 1 is added.</summary>
    public static int Quests(int area, Id.DIFFICULTY_TYPE difficulty) =>
        (area < 10 ? 1_000_000 + area * 100_000 : area == TUTORIAL ? 9_900_000 : 1_000_000 + area * 1000) + ((int)difficulty + 1) * 100;

    public static void Add(World world, Source source)
    {
        foreach (var line in source["Foe"])
        {
            AddFoe(world, source, line);
        }
        var before = 0;
        foreach (var line in source["MainArea"])
        {
            AddArea(world, line, Id.QUEST_TYPE.MAIN);
            foreach (var difficulty in new[] { Id.DIFFICULTY_TYPE.NORMAL, Id.DIFFICULTY_TYPE.HARD, Id.DIFFICULTY_TYPE.VERY_HARD })
            {
                AddDifficulty(world, line, difficulty);
                // an area opens with the one before it, a difficulty with the one below
                var opener = difficulty == Id.DIFFICULTY_TYPE.NORMAL ? before : Quests(line.Int("area"), difficulty - 1) + 6;
                AddQuests(world, line, difficulty, opener, 1 + 12 * (line.Int("area") - 1) + 33 * (int)difficulty, 8 + 4 * (int)difficulty);
            }
            before = Quests(line.Int("area"), Id.DIFFICULTY_TYPE.NORMAL) + 6;
        }
        foreach (var line in source["SpecialArea"])
        {
            AddArea(world, line, line.Enum<Id.QUEST_TYPE>("type"));
            AddDifficulty(world, line, Id.DIFFICULTY_TYPE.NORMAL);
            AddQuests(world, line, Id.DIFFICULTY_TYPE.NORMAL, 0, line.Int("level"), line.Int("stamina"));
        }
    }

    private static void AddFoe(World world, Source source, Line line)
    {
        var size = float.Parse(line["size"], System.Globalization.CultureInfo.InvariantCulture);
        var attribute = line.Enum<Id.ATTRIBUTE>("attribute");
        var is_boss = size > 5;
        int Skill(string column) => line[column].Length == 0 ? 0 : CardRules.AddSkill(world, source, line[column], line["name"], attribute);
        world.Add<MasterEnemy.Items>(row =>
        {
            (row.id, row.name, row.text) = (line.Int("id"), world.Say(line["name"]), world.Say(line["text"]));
            (row.spine, row.card_icon) = (world.Asset<Id.Prefab>("Spine_Enemy_" + line["key"]), world.Asset<Id.Atlas>("Enemy_" + line["key"]));
            (row.time, row.width, row.max_lv) = (line.Enum<Id.TIME>("time"), line.Int("width"), 100);
            var strength = is_boss ? 1.3f : size;       // a boss is tough rather than deadly
            (row.hp_min, row.hp_max) = ((int)(420 * size), (int)(13000 * size));
            (row.attack_min, row.attack_max, row.skill_atk_min, row.skill_atk_max) = ((int)(55 * strength), (int)(760 * strength), (int)(55 * strength), (int)(760 * strength));
            (row.defence_min, row.defence_max, row.skill_def_min, row.skill_def_max) = ((int)(40 * strength), (int)(480 * strength), (int)(40 * strength), (int)(480 * strength));
            (row.normal_critical, row.skill_critical, row.normal_critical_scale, row.skill_critical_scale) = (5, 5, 1, 1);
            row.action_attack = CardRules.Attack(attribute);
            (row.action_skill, row.action_skill2) = (Skill("skill1"), Skill("skill2"));
            row.action_passive1 = line["passive"].Length == 0 ? 0 : CardRules.AddPassive(world, source, line["passive"]);
            row.tragedy = is_boss ? 1 + (line.Int("id") - 101) / 2 % 3 : 0;
        });
        world.Add<MasterEnemyGroup.Items>(row => (row.id, row.name) = (line.Int("id"), world.Say(line["name"])));
    }

    private static string Tone(Line area) => area.Enum<Id.TIME>("time") switch { Id.TIME.DAYTIME => "day", Id.TIME.EVENING => "twilight", _ => "night" };

    private static Id.Atlas Scene(World world, Line area, int number = 0) => world.Asset<Id.Atlas>($"Scene_{SCENES[number % SCENES.Length]}_{Tone(area)}");

    private static void AddArea(World world, Line line, Id.QUEST_TYPE type) => world.Add<MasterQuestArea.Items>(row =>
    {
        (row.id, row.type) = (line.Int("area"), type);
        (row.name, row.title) = (world.Say(line["name"]), world.Say(line["title"]));
        (row.disp_name, row.outline) = (row.name, line.Columns.Contains("outline") ? world.Say(line["outline"]) : "");
    });

    private static void AddDifficulty(World world, Line line, Id.DIFFICULTY_TYPE difficulty) => world.Add<MasterQuestAreaDifficulty.Items>(row =>
    {
        (row.area, row.difficulty, row.bg) = (line.Int("area"), difficulty, Scene(world, line));
        row.synopsis = world.Asset<Id.Atlas>(Tone(line) switch { "day" => "Banner_asanagi", "twilight" => "Banner_kureai", _ => "Banner_yowatari" });
        var stars = Names(world, line).Length * 3;
        (row.cnt1, row.type1, row.qty1) = (stars / 3, Id.ITEM_TYPES.FREE_CURRENCY, 20);
        (row.cnt2, row.type2, row.item_id2, row.qty2) = (stars * 2 / 3, Id.ITEM_TYPES.ITEM, 302, 5);
        (row.cnt3, row.type3, row.item_id3, row.qty3) = (stars, Id.ITEM_TYPES.ITEM, 101, 1);
    });

    private static string[] Names(World world, Line line) => world.Say(line["quests"]).Split(',');

    private static void AddQuests(World world, Line line, Id.DIFFICULTY_TYPE difficulty, int opener, int level, int stamina)
    {
        var area = line.Int("area");
        var type = world.Find<MasterQuestArea.Items>(area).type;
        var names = Names(world, line);
        var first = Quests(area, difficulty);
        for (var stage = 1; stage <= names.Length; stage++)
        {
            var is_last = stage == names.Length;
            world.Add<MasterQuest.Items>(row =>
            {
                (row.id, row.mission_title, row.difficulty, row.area) = (first + stage, names[stage - 1], difficulty, area);
                (row.before_stage1, row.stamina) = (stage == 1 ? opener : first + stage - 1, stamina + (is_last ? 2 : 0));
                (row.battle_point, row.bg, row.boss) = (Power(LevelOf(level, stage, type)), Scene(world, line, stage), is_last ? 1 : 0);
                row.challenge = area switch { EXP_HALL => 1, COIN_HALL => 2, _ => type == Id.QUEST_TYPE.EXTRA ? 3 : 0 };
                row.schedule_id = area switch { KITE_FESTIVAL or KITE_FESTIVAL + 1 => 2, FIREFLY_MARKET => 4, _ => type == Id.QUEST_TYPE.TOWER ? 6 : 0 };
                (row.type1, row.qty1) = (Id.ITEM_TYPES.FREE_CURRENCY, 5);
                (row.type2, row.item_id2, row.qty2) = (Id.ITEM_TYPES.CREDIT, 1, 1000);
                (row.type3, row.item_id3, row.qty3) = (Id.ITEM_TYPES.ITEM, 301, 3);
            });
            AddWaves(world, line, first + stage, stage, LevelOf(level, stage, type), is_last || type is Id.QUEST_TYPE.EXTRA or Id.QUEST_TYPE.TOWER);
            AddDrops(world, line, first + stage, stage);
        }
    }

    // The halls and the tower climb faster than a story.
    private static int LevelOf(int level, int stage, Id.QUEST_TYPE type) => level + (stage - 1) * (type is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA ? 20 : type == Id.QUEST_TYPE.TOWER ? 8 : 2);

    /// <summary>Combat power of a party of five that is up to such foes.</summary>
    private static int Power(int level) => 5 * (650 + level * 58);

    private static void AddWaves(World world, Line line, int quest, int stage, int level, bool has_boss)
    {
        var foes = line.Ints("foes");
        var bosses = line.Ints("bosses");
        var (time, tone) = (line.Enum<Id.TIME>("time"), Tone(line));
        for (var wave = 1; wave <= WAVES; wave++)
        {
            var is_boss_wave = has_boss && wave == WAVES;
            world.Add<MasterQuestWave.Items>(row =>
            {
                (row.quest_id, row.wave, row.time, row.name) = (quest, wave, time, world.Say($"第{wave}波 / Wave {wave}"));
                row.bg = world.Asset<Id.Prefab>(tone switch { "day" => "Battle_Bg_Day", "twilight" => "Battle_Bg_Dusk", _ => "Battle_Bg_Night" });
                row.bgm = is_boss_wave ? world.Asset<Id.Bgm>("BGM_BOSS") : world.Asset<Id.Bgm>(tone switch { "day" => "BGM_BATTLE1_hiru", "twilight" => "BGM_BATTLE1_yuu", _ => "BGM_BATTLE1_yoru" });
                var wipe = tone switch { "day" => "Wipe_WipeTM_Day", "twilight" => "Wipe_WipeTM_Twilt", _ => "Wipe_WipeTM_Night" };
                (row.wipe_atlas, row.wipe_blur_atlas) = (world.Asset<Id.Atlas>(wipe), world.Asset<Id.Atlas>(wipe + "_Blur"));
            });
            var count = Math.Min(5, 2 + (wave + stage) / 2);
            for (var i = 0; i < (is_boss_wave ? 2 : count); i++)
            {
                world.Add<MasterQuestEnemy.Items>(row =>
                    (row.enemy, row.quest_id, row.wave, row.lv, row.pos) = (foes[(stage + wave + i) % foes.Length], quest, wave, level, i % 3 * 200));
            }
            if (is_boss_wave)
            {
                world.Add<MasterQuestEnemy.Items>(row =>
                    (row.enemy, row.quest_id, row.wave, row.lv, row.boss, row.pos) = (bosses[stage / 2 % bosses.Length], quest, wave, level, 1, 200));
            }
        }
    }

    private static void AddDrops(World world, Line line, int quest, int stage)
    {
        var area = line.Int("area");
        var time = (int)line.Enum<Id.TIME>("time");
        void Drop(int wave, Id.ITEM_TYPES type, int item, int quantity, float percent) => world.Add<MasterDrop.Items>(row =>
            (row.quest_id, row.wave, row.item_type_id, row.item_id, row.quantity, row.percent) = (quest, wave, type, item, quantity, percent));

        Drop(1, Id.ITEM_TYPES.CREDIT, 1, 200 + 100 * stage, 100);
        switch (area)
        {
            case EXP_HALL:
                Drop(2, Id.ITEM_TYPES.ITEM, 301, 3 * stage, 100);
                Drop(3, Id.ITEM_TYPES.ITEM, 300 + Math.Min(3, stage), 2, 100);
                break;
            case COIN_HALL:
                Drop(2, Id.ITEM_TYPES.CREDIT, 1, 2000 * stage, 100);
                Drop(3, Id.ITEM_TYPES.CREDIT, 1, 3000 * stage, 100);
                break;
            case KITE_FESTIVAL or KITE_FESTIVAL + 1:
                Drop(2, Id.ITEM_TYPES.ITEM, 411, 3 + stage, 100);
                Drop(3, Id.ITEM_TYPES.ITEM, 412, 1, 30);
                break;
            case FIREFLY_MARKET:
                Drop(2, Id.ITEM_TYPES.ITEM, 413, 3 + stage, 100);
                Drop(3, Id.ITEM_TYPES.ITEM, 414, 2 + stage, 100);
                break;
            default:
                Drop(2, Id.ITEM_TYPES.ITEM, 341, 1, 50);
                Drop(2, Id.ITEM_TYPES.ITEM, 598 + 3 * time, 1, 40);
                Drop(3, Id.ITEM_TYPES.ITEM, 350 + time, 1, 30);
                Drop(3, Id.ITEM_TYPES.SEAL, 1001 + 4 * (time - 1) + (stage - 1) % 4, 1, 5);
                break;
        }
    }
}
