using System.Globalization;
using Content.Figures;
using Content.Stories;

namespace Content.Master;

/// <summary>Seals, tutorials, flags, login days, computer parties, card stories: blocks that are shorter than their tables.</summary>
public static class PeopleRules
{
    private const int STORIES = 1000000;        // people's chapters and stories start here
    private const int FRIEND = 2;               // the trust at which people tell theirs: two or three sweets

    public static void Add(World world, Source source)
    {
        Seals(world, source);
        Tutorials(world, source);
        LoginDays(world, source);
        People(world);
        Stories(world);
        Scripts(world);
        ShrineTargets(world);
        world.Add<MasterNovelChara.Items>(row =>
            (row.id, row.key, row.name, row.spine) = (20001, "美宵", world.Say("美宵 / Miyoi"), Id.Prefab.Spine_Adv_c50_001));
        foreach (var thing in Thing.All)
        {
            world.Add<MasterNovelChara.Items>(row => (row.key, row.spine) = (thing.Asset, world.Asset<Id.Prefab>(thing.Asset)));
        }
        foreach (var voice in Enum.GetValues<Id.SYSTEM_VOICE>().Where(voice => voice > 0))
        {
            var speaker = voice.ToString()[..2] switch { "KI" => "miyoi", "GI" => "v09", _ => "v18" };
            world.Add<MasterSystemVoice.Items>(row => (row.id, row.voice) = ((int)voice, world.Asset<Id.Voice>($"{speaker}_{voice.ToString().ToLowerInvariant()}")));
        }
        var sort = 0;
        world.Rows<MasterItems.Items>().ForEach(row => (row.sort_id, row.visible_flag, row.max_count) = (++sort, 1, 9999));
    }

    private static void Seals(World world, Source source)
    {
        foreach (var line in source["SealSource"])
        {
            var rank = line.Int("rank");
            var (hp, attack, guard, skill) = line["kind"] switch { "health" => (3, 1, 1, 1), "attack" => (1, 3, 1, 1), "guard" => (1, 1, 3, 1), _ => (1, 1, 1, 3) };
            world.Add<MasterSeal.Items>(row =>
            {
                (row.id, row.name, row.rank, row.max_rank, row.rank_up_type, row.max_lv) = (line.Int("id"), world.Say(line["name"]), rank, GrowthRules.RANKS, rank, 80);
                row.hira = world.Reading(row.name, line["hira"]);
                (row.icon, row.icon_status, row.icon_big) = (world.Icon($"Seal_{line["sign"]}"), (int)world.Asset<Id.Atlas>($"SealCard_{line["sign"]}"), (int)world.Asset<Id.Atlas>($"SealView_{line["sign"]}"));
                (row.hp_min, row.hp_max) = (120 * rank * hp, 1520 * rank * hp);
                (row.attack_min, row.attack_max, row.defence_min, row.defence_max) = (8 * rank * attack, 72 * rank * attack, 8 * rank * guard, 56 * rank * guard);
                (row.skill_atk_min, row.skill_atk_max, row.skill_def_min, row.skill_def_max) = (8 * rank * skill, 72 * rank * skill, 8 * rank * guard, 56 * rank * guard);
            });
            world.Add<MasterSealSkill.Items>(row =>
            {
                (row.id, row.seal_id, row.skill_type, row.lv_max, row.lv_up_type) = (line.Int("id") * 10 + 1, line.Int("id"), Id.CARD_SKILL_TYPE.PASSIVE, 10, 1);
                row.skill_id = CardRules.AddPassive(world, source, line["skill"]);
            });
        }
    }

    private static void Tutorials(World world, Source source)
    {
        foreach (var line in source["TutorialSource"])
        {
            foreach (var id in line.Ints("ids"))
            {
                if (line["guide"].Length > 0)
                {
                    world.Add<MasterTutorial.Items>(row => (row.id, row.text, row.bytes, row.end_bytes, row.chara) = (id, world.Say(line["guide"]), -1, -1, 18001));
                }
                var pages = world.Rows<MasterTutorialPage.Items>().Count(page => page.tutorial_id == id);
                world.Add<MasterTutorialPage.Items>(row => (row.tutorial_id, row.page, row.text, row.text_explain, row.pic) =
                    (id, pages + 1, world.Say(line["title"]), world.Say(line["text"]), world.Asset<Id.Atlas>("Page_" + line["picture"])));
            }
        }
        foreach (var line in source["FlagSource"])
        {
            world.Add<MasterFlags.Items>(row => (row.id, row.type, row.param1, row.param2) =
                ((int)line.Enum<Id.FLAGS>("id"), line.Enum<Id.FLAG_TYPES>("type"), line.Int("param1"), line.Int("param2")));
        }
        var flags = world.Rows<MasterFlags.Items>();
        foreach (var flag in Enum.GetValues<Id.FLAGS>().Where(flag => flag > 0 && !flags.Exists(row => row.id == (int)flag)))
        {
            world.Add<MasterFlags.Items>(row =>
            {
                row.id = (int)flag;
                row.type = (row.id / 1000) switch { 1 => Id.FLAG_TYPES.AREA_OPEN, 3 => Id.FLAG_TYPES.TUTORIAL, 7 => Id.FLAG_TYPES.TUTORIAL_MISSION, _ => Id.FLAG_TYPES.ADJUST };
                // a flag of a first visit is named like its tutorial
                row.param1 = row.type == Id.FLAG_TYPES.TUTORIAL && Enum.TryParse<Id.TUTORIAL_ID>(flag.ToString(), out var tutorial) ? (int)tutorial : 0;
            });
        }
    }

    private static void LoginDays(World world, Source source)
    {
        foreach (var line in source["LoginDays"])
        {
            var day = 0;
            var lines = line["line"].Split(" ; ");
            foreach (var reward in line["rewards"].Split(',').Select(reward => reward.Split(' ')))
            {
                world.Add<MasterLoginBonusDays.Items>(row =>
                {
                    (row.login_bonus_id, row.day, row.present_text) = (line.Int("login_bonus_id"), ++day, world.Say("ログインのごほうび / Login reward"));
                    (row.item1_type_id, row.item1_id, row.item1_quantity, row.item2_type_id) = ((int)Enum.Parse<Id.ITEM_TYPES>(reward[0]), int.Parse(reward[1]), int.Parse(reward[2]), -1);
                    row.chara_spine = world.Asset<Id.Prefab>($"Spine_Adv_c{line.Int("chara"):00}_001");
                    (row.chara_voice, row.chara_text) = (world.Asset<Id.Voice>($"v{line.Int("chara"):00}_event_login"), world.Say(lines[(day - 1) % lines.Length]));
                });
            }
        }
    }

    // Everybody has a chapter, which belongs to their commonest card. Its story is told to whoever has won that card's trust.
    private static void People(World world)
    {
        foreach (var character in Cast.Characters)
        {
            var card = character.cards.MinBy(static card => card.rarity)!;
            var name = world.Say(character.name);
            world.Add<MasterNovelChapters.Items>(row => (row.id, row.name, row.sort_id, row.story_type, row.param1) =
                (STORIES + character.id, name, character.id, (int)Id.STORY_TYPE.CHARA, card.id));
            world.Add<MasterNovelStories.Items>(row =>
            {
                (row.id, row.chapter, row.sort_id) = (STORIES + character.id * 100 + 1, STORIES + character.id, 1);
                row.bytes = (int)world.Asset<Id.Bytes>($"Novel_chara_{character.id:00}");
                (row.cond, row.cond_param1) = ((int)Id.STORY_CONDITION.CHARA_RELIABILITY, FRIEND);
                row.cond_text = string.Format(CultureInfo.InvariantCulture, world.Say("信頼度{0}で読める / Reach trust {0}"), FRIEND);
                (row.item_type_id, row.item_id, row.item_quantity) = ((int)Id.ITEM_TYPES.ITEM_SET, card.id, 1);
            });
            // who tells a story grows stronger for good
            world.Add<MasterItemSets.Items>(row =>
            {
                (row.id, row.icon, row.frame) = (card.id, world.Icon($"Cardicon_{card.id}"), 2 + (int)card.rarity);
                row.name = string.Format(CultureInfo.InvariantCulture, world.Say("「{0}」の思い出 / Memory of {0}"), name);
                row.text = world.Say("分かち合った話のぶんだけ、札が強くなる。 / A story shared makes the card a little stronger.");
            });
            world.Add<MasterItemSetContents.Items>(row => (row.item_set_id, row.item_type_id, row.quantity) = (card.id, (int)Id.ITEM_TYPES.FREE_CURRENCY, 10));
            world.Add<MasterItemSetContents.Items>(row => (row.item_set_id, row.item_type_id, row.item_id, row.quantity) = (card.id, (int)Id.ITEM_TYPES.STATUS_UP, card.id, 1));
            world.Add<MasterStatusUp.Items>(row => (row.id, row.name, row.card_id, row.hp, row.attack) = (card.id, world.Say(card.title), card.id, 200, 10));
        }
    }

    /// <summary>A story takes its name from its script. Until that is written it is left out, and so is a chapter without a story.</summary>
    private static void Stories(World world)
    {
        var scripts = Story.All.ToDictionary(story => (int)world.Asset<Id.Bytes>(story.Asset));
        var stories = world.Rows<MasterNovelStories.Items>();
        stories.RemoveAll(row => !scripts.ContainsKey(row.bytes));
        stories.ForEach(row => row.name = world.Say(scripts[row.bytes].Title));
        world.Rows<MasterNovelChapters.Items>().RemoveAll(chapter => !stories.Exists(story => story.chapter == chapter.id));
    }

    /// <summary>Scripts call pictures and sounds by name.</summary>
    private static void Scripts(World world)
    {
        var faults = Story.All.SelectMany(static story => story.Faults).ToList();
        if (faults.Count > 0)
        {
            throw new InvalidDataException("Stories:\n" + string.Join('\n', faults));
        }
        foreach (var (group, name) in Story.All.SelectMany(static story => story.Assets).Distinct())
        {
            world.Add<MasterNovelConstants.Items>(row => (row.name, row.value) = (name, world.Asset(group, name)));
        }
    }

    private static void ShrineTargets(World world)
    {
        foreach (var character in Cast.Characters)
        {
            foreach (var type in new[] { Id.KINOMARU_RANDOM_TYPE.CHARA, Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST, Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL, Id.KINOMARU_RANDOM_TYPE.CHARA_SKILL_LEVEL })
            {
                world.Add<MasterKinomaruRandom.Items>(row => (row.type, row.target_id) = (type, character.id));
            }
        }
    }

    /// <summary>Constants and texts come from the tables that also number them.</summary>
    public static void AddTables(World world)
    {
        foreach (var cells in Table("constants"))
        {
            if (cells[2] == "float")
            {
                world.Add<MasterConstantsFloat.Items>(row => (row.id, row.value) = (int.Parse(cells[0]), float.Parse(cells[3], CultureInfo.InvariantCulture)));
            }
            else
            {
                world.Add<MasterConstants.Items>(row => (row.id, row.key, row.value) = (int.Parse(cells[0]), cells[1], int.Parse(cells[3])));
            }
        }
        foreach (var cells in Table("texts"))
        {
            world.Add<MasterTextSystem.Items>(row => (row.id, row.ja, row.en) = ((Id.SYSTEM_TEXT)int.Parse(cells[0]), cells[3].Replace("\\n", "\n"), cells[4].Replace("\\n", "\n")));
        }
    }

    private static IEnumerable<string[]> Table(string name) =>
        File.ReadLines(Repository.Source($"tables/{name}.tsv")).Skip(1).Where(line => line.Length > 0).Select(line => line.Split('\t'));
}
