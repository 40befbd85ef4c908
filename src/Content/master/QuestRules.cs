using System.Globalization;
using Content.Figures;

namespace Content.Master;

/// <summary>Foes, areas and their quests with waves, enemies and drops.</summary>
public static class QuestRules
{
    /// <summary>Where foes stand, in field units behind their front.</summary>
    private static readonly int[] PLACES = [0, 200, 400];

    private static readonly Id.DIFFICULTY_TYPE[] DIFFICULTIES = [Id.DIFFICULTY_TYPE.NORMAL, Id.DIFFICULTY_TYPE.HARD, Id.DIFFICULTY_TYPE.VERY_HARD];

    /// <summary>First number of an area's quests at a difficulty; the stage from 1 is added.</summary>
    private static int Quests(int area, Id.DIFFICULTY_TYPE difficulty) =>
        (area < 10 ? 1_000_000 + area * 100_000 : area == 99 ? 9_900_000 : 1_000_000 + area * 1000) + ((int)difficulty + 1) * 100;

    public static void Add(World world, Source source)
    {
        foreach (var line in source["Foe"])
        {
            AddFoe(world, source, line);
        }
        foreach (var line in source["Boss"])
        {
            var boss = AddFoe(world, source, line);
            boss.tragedy = line.Int("tragedy");
            boss.action_special = CardRules.AddSpecial(world, source, line["special"], boss.id, world.Say(line["move"]), line.Enum<Id.ATTRIBUTE>("attribute"), row =>
            {
                row.tl_cutin = world.Asset<Id.Prefab>("TimeLine_Cutin_Boss");
                row.cutin_image = world.Asset<Id.Texture>("CutinFoe_" + line["key"]);
                row.cutin_name_image = world.Asset<Id.Texture>("CutinName_" + line["key"]);
            });
        }
        foreach (var line in source["MainArea"])
        {
            AddArea(world, line, Id.QUEST_TYPE.MAIN);
        }
        // all normal ones first, so that their ids are those of the areas: requests of the shrine name them
        foreach (var difficulty in DIFFICULTIES)
        {
            var numbers = source["Difficulty"].First(line => line.Enum<Id.DIFFICULTY_TYPE>("difficulty") == difficulty);
            var opener = numbers.Int("after");
            foreach (var line in source["MainArea"])
            {
                opener = AddMainQuests(world, source, line, numbers, difficulty, opener);
            }
        }
        foreach (var line in source["SpecialArea"])
        {
            AddArea(world, line, line.Enum<Id.QUEST_TYPE>("type"));
            AddSpecialQuests(world, source, line);
        }
        AddChapters(world, source);
    }

    private static MasterEnemy.Items AddFoe(World world, Source source, Line line)
    {
        var size = line.Number("size");
        var attribute = line.Enum<Id.ATTRIBUTE>("attribute");
        int Skill(string column) => line[column].Length == 0 ? 0 : CardRules.AddSkill(world, source, line[column], line["name"], attribute);
        int Resistance(Id.ATTRIBUTE to) => to == line.Enum<Id.ATTRIBUTE>("weak") ? 0 : to == line.Enum<Id.ATTRIBUTE>("strong") ? 60 : 30;
        world.Add<MasterEnemyGroup.Items>(row => (row.id, row.name) = (line.Int("id"), world.Say(line["name"])));
        return world.Add<MasterEnemy.Items>(row =>
        {
            (row.id, row.name, row.text) = (line.Int("id"), world.Say(line["name"]), world.Say(line["text"]));
            (row.spine, row.card_icon) = (world.Asset<Id.Prefab>("Spine_Enemy_" + line["key"]), world.Asset<Id.Atlas>("Enemy_" + line["key"]));
            (row.time, row.width, row.max_lv) = (line.Enum<Id.TIME>("time"), line.Number("width"), 100);
            var force = line.Number("force");
            // people gather stars, trust and companions beside levels; newcomers have none of them
            (row.hp_min, row.hp_max) = ((int)(120 * size), (int)(20000 * size));
            (row.attack_min, row.attack_max) = (row.skill_atk_min, row.skill_atk_max) = (1, (int)(2200 * force));
            var guard = MathF.Min(size, 1.2f);      // more would make light blows useless
            (row.defence_min, row.defence_max, row.skill_def_min, row.skill_def_max) = ((int)(40 * guard), (int)(480 * guard), (int)(40 * guard), (int)(480 * guard));
            (row.resist_slash, row.resist_thrust, row.resist_hit, row.resist_special) =
                (Resistance(Id.ATTRIBUTE.SLASH), Resistance(Id.ATTRIBUTE.PIERCING), Resistance(Id.ATTRIBUTE.SWING), Resistance(Id.ATTRIBUTE.EX));
            (row.normal_critical, row.skill_critical, row.normal_critical_scale, row.skill_critical_scale) = (5, 5, 1, 1);
            row.action_attack = CardRules.Attack(attribute);
            (row.action_skill, row.action_skill2) = (Skill("skill1"), Skill("skill2"));
            row.action_passive1 = line["passive"].Length == 0 ? 0 : CardRules.AddPassive(world, source, line["passive"]);
        });
    }

    private static string Tone(Id.TIME time) => time switch { Id.TIME.DAYTIME => "day", Id.TIME.EVENING => "twilight", _ => "night" };

    private static Id.Atlas Scene(World world, Line area, int number)
    {
        var scenes = area.Words("scenes");
        return world.Asset<Id.Atlas>($"Calm_{scenes[number % scenes.Length]}_{Tone(area.Enum<Id.TIME>("time"))}");
    }

    private static void AddArea(World world, Line line, Id.QUEST_TYPE type) => world.Add<MasterQuestArea.Items>(row =>
    {
        (row.id, row.type) = (line.Int("area"), type);
        (row.name, row.title) = (world.Say(line["name"]), world.Say(line["title"]));
        (row.disp_name, row.outline) = (row.name, type == Id.QUEST_TYPE.MAIN ? world.Say(line["outline"]) : "");
    });

    private static void AddDifficulty(World world, Line line, Id.DIFFICULTY_TYPE difficulty, int stages) => world.Add<MasterQuestAreaDifficulty.Items>(row =>
    {
        (row.area, row.difficulty, row.bg) = (line.Int("area"), difficulty, Scene(world, line, 0));
        row.synopsis = world.Asset<Id.Atlas>(line.Enum<Id.TIME>("time") switch { Id.TIME.DAYTIME => "Banner_asanagi", Id.TIME.EVENING => "Banner_kureai", _ => "Banner_yowatari" });
        (row.cell, row.cell_next, row.cell_chapter) = ((Id.Atlas)(-1), (Id.Atlas)(-1), (Id.Atlas)(-1));
        if (line.Columns.Contains("picture"))
        {
            row.synopsis = row.cell_next = world.Asset<Id.Atlas>("Chapter_" + line["picture"]);
            row.cell_chapter = world.Asset<Id.Atlas>("Road_" + line["picture"]);
        }
        var grade = (int)difficulty + 1;
        (row.cnt1, row.type1, row.qty1) = (stages, Id.ITEM_TYPES.FREE_CURRENCY, 20 * grade);
        (row.cnt2, row.type2, row.item_id2, row.qty2) = (stages * 2, Id.ITEM_TYPES.ITEM, 431, 5 * grade);
        (row.cnt3, row.type3, row.item_id3, row.qty3) = (stages * 3, Id.ITEM_TYPES.ITEM, 101, grade);
    });

    private static List<Line> QuestsOf(Source source, Line area) => [.. source["Stage"].Where(quest => quest["area"] == area["area"])];

    // Returns the last quest, which opens the next area.
    private static int AddMainQuests(World world, Source source, Line area, Line numbers, Id.DIFFICULTY_TYPE difficulty, int opener)
    {
        var quests = QuestsOf(source, area);
        AddDifficulty(world, area, difficulty, quests.Count);
        var first = Quests(area.Int("area"), difficulty);
        for (var stage = 1; stage <= quests.Count; stage++)
        {
            var line = quests[stage - 1];
            var level = difficulty == Id.DIFFICULTY_TYPE.NORMAL && line["level"].Length > 0 ? line.Number("level")
                : Math.Min(100, numbers.Int("level") + (area.Int("area") - 1) * numbers.Int("area_step") + (stage - 1) * numbers.Int("stage_step"));
            var row = AddQuest(world, source, area, line, first + stage, difficulty, level);
            (row.before_stage1, row.stamina) = (stage == 1 ? opener : first + stage - 1, numbers.Int("stamina"));
            if (stage == 1 && difficulty > Id.DIFFICULTY_TYPE.NORMAL)
            {
                row.before_stage2 = Quests(area.Int("area"), difficulty - 1) + quests.Count;        // one has been there before
            }
            if (row.type1 == Id.ITEM_TYPES.UNDEFINE)
            {
                (row.type1, row.qty1) = (Id.ITEM_TYPES.FREE_CURRENCY, numbers.Int("gems"));
            }
            (row.type2, row.item_id2, row.qty2) = (Id.ITEM_TYPES.CREDIT, 1, numbers.Int("coins"));
            (row.type3, row.item_id3, row.qty3) = (Id.ITEM_TYPES.ITEM, 301, numbers.Int("ink"));
            if (numbers.Int("fragment") > 0)
            {
                AddDrop(world, row.id, 1, $"ITEM {CardRules.Fragment(line.Int("card"))} 1 {numbers["fragment"]}*");
            }
        }
        return first + quests.Count;
    }

    private static void AddSpecialQuests(World world, Source source, Line area)
    {
        var quests = QuestsOf(source, area);
        AddDifficulty(world, area, Id.DIFFICULTY_TYPE.NORMAL, quests.Count);
        var first = Quests(area.Int("area"), Id.DIFFICULTY_TYPE.NORMAL);
        for (var stage = 1; stage <= quests.Count; stage++)
        {
            var row = AddQuest(world, source, area, quests[stage - 1], first + stage, Id.DIFFICULTY_TYPE.NORMAL, quests[stage - 1].Number("level"));
            (row.before_stage1, row.stamina, row.schedule_id, row.challenge) = (stage == 1 ? area.Int("after") : first + stage - 1, area.Int("stamina"), area.Int("schedule"), area.Int("limit"));
            if (row.type1 == Id.ITEM_TYPES.UNDEFINE)
            {
                (row.type1, row.qty1) = (Id.ITEM_TYPES.FREE_CURRENCY, 5);
            }
            (row.type2, row.item_id2, row.qty2) = (Id.ITEM_TYPES.CREDIT, 1, 1000 * stage);
            (row.type3, row.item_id3, row.qty3) = (Id.ITEM_TYPES.ITEM, 301, 3 * stage);
        }
    }

    /// <summary>A quest with its waves and drops; whoever calls adds what follows from its place.</summary>
    private static MasterQuest.Items AddQuest(World world, Source source, Line area, Line line, int id, Id.DIFFICULTY_TYPE difficulty, float level)
    {
        var has_boss = line["boss"].Length > 0;
        var waves = line["foes"].Split(',', StringSplitOptions.TrimEntries);
        for (var wave = 1; wave <= waves.Length; wave++)
        {
            var words = waves[wave - 1].Split(' ');
            var own_time = Enum.TryParse<Id.TIME>(words[0], out var time) && !char.IsDigit(words[0][0]);
            AddWave(world, area, id, wave, own_time ? time : area.Enum<Id.TIME>("time"), has_boss && wave == waves.Length);
            var place = 0;
            foreach (var foe in own_time ? words[1..] : words)
            {
                world.Add<MasterQuestEnemy.Items>(row => (row.enemy, row.quest_id, row.wave, row.lv, row.pos) = (int.Parse(foe, CultureInfo.InvariantCulture), id, wave, level, PLACES[place++ % PLACES.Length]));
            }
        }
        if (has_boss)
        {
            world.Add<MasterQuestEnemy.Items>(row => (row.enemy, row.quest_id, row.wave, row.lv, row.boss, row.pos) = (line.Int("boss"), id, waves.Length, level, 1, PLACES[1]));
        }

        var fallen = 0;
        foreach (var drop in line["drops"].Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .SelectMany(drop => drop.Contains(' ') ? [drop] : CardRules.Block(source, "Drops", drop)[difficulty.ToString().ToLowerInvariant()].Split(',', StringSplitOptions.TrimEntries)))
        {
            AddDrop(world, id, 1 + fallen++ % waves.Length, drop);
        }

        return world.Add<MasterQuest.Items>(row =>
        {
            (row.id, row.mission_title, row.difficulty, row.area) = (id, world.Say(line["title"]), difficulty, area.Int("area"));
            (row.battle_point, row.bg, row.boss) = (Power(level), Scene(world, area, id), has_boss ? 1 : 0);
            if (line["reward"].Length > 0)
            {
                var reward = line.Words("reward");
                (row.type1, row.item_id1, row.qty1) = (Enum.Parse<Id.ITEM_TYPES>(reward[0]), int.Parse(reward[1], CultureInfo.InvariantCulture), int.Parse(reward[2], CultureInfo.InvariantCulture));
            }
        });
    }

    /// <summary>
    /// Of a party that is up to foes of the level, as the command "battles" finds it: the next quest always asks for more. On the first levels a helper carries it.
    /// </summary>
    private static int Power(float level) => (int)Math.Min(3000 + (60 * level) + (Math.Pow(level, 5) / 7), Math.Min(3000 + (100 * level) + (54 * level * level), 2500 + (860 * level)));

    private static void AddWave(World world, Line area, int quest, int wave, Id.TIME time, bool has_boss) => world.Add<MasterQuestWave.Items>(row =>
    {
        (row.quest_id, row.wave, row.time, row.name) = (quest, wave, time, world.Say($"第{wave}波 / Wave {wave}"));
        var scenes = area.Words("scenes");
        row.bg = world.Asset<Id.Prefab>($"Battle_Bg_{scenes[quest % scenes.Length]}_{time switch { Id.TIME.DAYTIME => "day", Id.TIME.EVENING => "dusk", _ => "night" }}");
        row.bgm = world.Asset<Id.Bgm>(has_boss ? "BGM_BOSS" : time switch { Id.TIME.DAYTIME => "BGM_BATTLE1_hiru", Id.TIME.EVENING => "BGM_BATTLE1_yuu", _ => "BGM_BATTLE1_yoru" });
        var wipe = time switch { Id.TIME.DAYTIME => "Wipe_WipeTM_Day", Id.TIME.EVENING => "Wipe_WipeTM_Twilt", _ => "Wipe_WipeTM_Night" };
        // first the sky of the hour, then out of its haze the place
        (row.wipe_atlas, row.wipe_blur_atlas) = (world.Asset<Id.Atlas>($"Scene_{scenes[quest % scenes.Length]}_{Tone(time)}"), world.Asset<Id.Atlas>(wipe + "_Blur"));
    });

    // "ITEM 301 2 60*": kind, id, quantity, percent, and a star on what is rare
    private static void AddDrop(World world, int quest, int wave, string text) => world.Add<MasterDrop.Items>(row =>
    {
        var words = text.TrimEnd('*').Split(' ');
        (row.quest_id, row.wave, row.is_rare) = (quest, wave, text.EndsWith('*') ? 1 : 0);
        (row.item_type_id, row.item_id) = (Enum.Parse<Id.ITEM_TYPES>(words[0]), int.Parse(words[1], CultureInfo.InvariantCulture));
        (row.quantity, row.percent) = (int.Parse(words[2], CultureInfo.InvariantCulture), float.Parse(words[3], CultureInfo.InvariantCulture));
    });

    // The story's chapters: an opening before the first quest of an area and an ending after its last.
    private static void AddChapters(World world, Source source)
    {
        foreach (var line in source["MainArea"])
        {
            var area = line.Int("area");
            var last = Quests(area, Id.DIFFICULTY_TYPE.NORMAL) + QuestsOf(source, line).Count;
            world.Add<MasterNovelChapters.Items>(row => (row.id, row.name, row.sort_id, row.story_type) = (area + 1, world.Say(line["title"]), area + 1, (int)Id.STORY_TYPE.MAIN));
            foreach (var (part, condition, place, hint, name) in new[]
            {
                (1, Id.STORY_CONDITION.AREA_START, area, "「{0}」に着く / Reach {0}", world.Say(line["name"])),
                (2, Id.STORY_CONDITION.QUEST_END, last, "「{0}」に勝つ / Win '{0}'", world.Find<MasterQuest.Items>(last).mission_title),
            })
            {
                world.Add<MasterNovelStories.Items>(row =>
                {
                    (row.id, row.chapter, row.sort_id) = (100000 + area * 1000 + part, area + 1, part);
                    row.bytes = (int)world.Asset<Id.Bytes>($"Novel_main{area:00}_{part:00}");
                    (row.cond, row.cond_param1) = ((int)condition, place);
                    row.cond_text = string.Format(CultureInfo.InvariantCulture, world.Say(hint), name);
                    (row.item_type_id, row.item_quantity) = ((int)Id.ITEM_TYPES.FREE_CURRENCY, 20);
                });
            }
        }
    }
}
