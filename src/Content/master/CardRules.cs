using System.Globalization;
using Content.Figures;

namespace Content.Master;

/// <summary>Cards, their people and all that they can do, from the cast and the blocks of skills.</summary>
public static class CardRules
{
    private const int PIECES = 100000;      // the item of a card's fragments is this plus the card
    private const int ATTACKS = 10;         // the first normal attack

    // Slots of a card.
    private const int SPECIAL = 1;
    private const int SKILL1 = 2;
    private const int SKILL2 = 3;
    private const int PASSIVE = 4;
    private const int SUB = 5;

    private static readonly string[] VOICES =
    [
        "start", "esp_cut_end", "esp_success", "battle_win", "battle_lose", "attack1", "attack2", "attack3", "skill1", "skill2", "sp_cutin", "sp_talk",
        "down", "damage1", "damage2", "recover", "gacha", "home1", "home2", "home3", "lvup", "evolution", "battle_start", "event_login",
        "event_birthday", "hunt_start", "hunt_finish", "titlecall", "wait_normal", "wait_pinch", "wmove_day", "wmove_evening", "wmove_night",
    ];

    public static void Add(World world, Source source)
    {
        foreach (var attribute in new[] { Id.ATTRIBUTE.SLASH, Id.ATTRIBUTE.PIERCING, Id.ATTRIBUTE.SWING, Id.ATTRIBUTE.EX })
        {
            var effect = Effect(world, "ATTACK 100-100 0 100 NUMBER 21 0");
            world.Add<MasterActionAttack.Items>(row =>
                (row.id, row.name, row.attribute, row.eff1) = (ATTACKS + (int)attribute, world.Say("攻撃 / Attack"), (int)attribute, effect));
        }
        foreach (var line in source["Cast"])
        {
            var character = Array.Find(Cast.Characters, one => one.id == line.Int("chara")) ?? throw line.Wrong("chara", "a character of the world");
            AddCharacter(world, character, line);
            var usual = AddSkills(world, source, line);
            foreach (var card in character.cards)
            {
                var own = source["OwnSkills"].FirstOrDefault(own => own.Int("card") == card.id);
                var skills = own is null ? usual : AddSkills(world, source, own);
                own ??= line;
                AddCard(world, card, own.Enum<Id.ATTRIBUTE>("attribute"));
                Own(world, card, SPECIAL, Id.CARD_SKILL_TYPE.SPECIAL, AddCardSpecial(world, source, own, card), 0);
                Own(world, card, SKILL1, Id.CARD_SKILL_TYPE.SKILL, skills.First, 0);
                Own(world, card, SKILL2, Id.CARD_SKILL_TYPE.SKILL, skills.Second, 2);
                Own(world, card, PASSIVE, Id.CARD_SKILL_TYPE.PASSIVE, AddPassive(world, source, own["passive"]), 4);
                Own(world, card, SUB, Id.CARD_SKILL_TYPE.PASSIVE, AddPassive(world, source, own["sub"]), 1);
            }
        }
    }

    private static (int First, int Second) AddSkills(World world, Source source, Line line) =>
        (AddSkill(world, source, line["skill1"], line["name1"], line.Enum<Id.ATTRIBUTE>("attribute")),
            AddSkill(world, source, line["skill2"], line["name2"], line.Enum<Id.ATTRIBUTE>("attribute")));

    public static int Attack(Id.ATTRIBUTE attribute) => ATTACKS + (int)attribute;

    /// <summary>The item of a card's fragments.</summary>
    public static int Fragment(int card) => PIECES + card;

    /// <summary>A skill action made of a block. Returns its id.</summary>
    public static int AddSkill(World world, Source source, string key, string name, Id.ATTRIBUTE attribute)
    {
        var block = Block(source, "Skill", key);
        var rate = block["rate"].Split('-');
        return world.Add<MasterActionSkill.Items>(row =>
        {
            (row.id, row.name, row.text, row.icon, row.attribute) = (Next(world.Rows<MasterActionSkill.Items>()), world.Say(name), world.Say(block["text"]), Icon(world, block), attribute);
            (row.activation_rate_min, row.activation_rate_max) = (int.Parse(rate[0], CultureInfo.InvariantCulture), int.Parse(rate[1], CultureInfo.InvariantCulture));
            (row.eff1, row.eff2, row.eff3) = Effects(world, block);
        }).id;
    }

    /// <summary>A passive action; all who have one share it. Returns its id.</summary>
    public static int AddPassive(World world, Source source, string key)
    {
        var block = Block(source, "Passive", key);
        var name = world.Say(block["name"]);
        return (world.Rows<MasterActionPassive.Items>().Find(row => row.name == name) ?? world.Add<MasterActionPassive.Items>(row =>
        {
            (row.id, row.name, row.text, row.icon) = (Next(world.Rows<MasterActionPassive.Items>()), name, world.Say(block["text"]), Icon(world, block));
            (row.eff1, row.eff2, row.eff3) = Effects(world, block);
        })).id;
    }

    /// <summary>A special move made of a block; <paramref name="show"/> adds the pictures of its cut-in. Returns its id.</summary>
    public static int AddSpecial(World world, Source source, string key, int id, string name, Id.ATTRIBUTE attribute, Action<MasterActionSpecial.Items> show)
    {
        var block = Block(source, "Special", key);
        return world.Add<MasterActionSpecial.Items>(row =>
        {
            (row.id, row.name, row.text, row.icon, row.attribute) = (id, name, world.Say(block["text"]), Icon(world, block), attribute);
            row.tl_act = world.Asset<Id.Prefab>(block["tl_act"]);
            (row.eff1, row.eff2, row.eff3) = Effects(world, block);
            show(row);
        }).id;
    }

    /// <summary>The special move named after the card, else its person's.</summary>
    private static int AddCardSpecial(World world, Source source, Line skills, Card card)
    {
        var own = $"{card.id}";
        var key = source["Special"].Any(line => line["key"] == own) ? own : skills["special"];
        return AddSpecial(world, source, key, card.id, world.Say(card.title), skills.Enum<Id.ATTRIBUTE>("attribute"), row =>
        {
            row.tl_cutin = world.Asset<Id.Prefab>("TimeLine_Cutin");
            row.cutin_image = world.Asset<Id.Texture>($"Cutin_{card.id}");
            row.cutin_name_image = world.Asset<Id.Texture>($"CutinName_{card.id}");
        });
    }

    public static Line Block(Source source, string kind, string key) =>
        source[kind].FirstOrDefault(line => line["key"] == key) ?? throw new ArgumentException($"[{kind}] has no {key}");

    private static int Next<T>(List<T> rows) where T : IMasterItem => rows.Count + 1;

    private static int Icon(World world, Line block) => world.Icon("Skill_" + block["icon"]);

    private static (int, int, int) Effects(World world, Line block) =>
        (Effect(world, block["effect1"]), Effect(world, block["effect2"]), Effect(world, block["effect3"]));

    // "POISON 20-420 8 70-100 same": kind, power, seconds, chance, target; perhaps "absorb 20-40" or "if CHARA 2 13"
    private static int Effect(World world, string text)
    {
        if (text.Length == 0)
        {
            return 0;
        }
        var words = text.Split(' ');
        return world.Add<MasterActionEfficacy.Items>(row =>
        {
            row.id = Next(world.Rows<MasterActionEfficacy.Items>());
            row.eff = Enum.Parse<Id.EFFICACY_TYPE>(words[0]);
            (row.power_min, row.power_max) = Span(words[1]);
            (row.time_min, row.time_max) = Span(words[2]);
            (row.hit_rate_min, row.hit_rate_max) = Span(words[3]);
            if (words[4] != "same")     // else whom the first effect found
            {
                row.target = Enum.Parse<Id.TARGET_TYPE>(words[4]);
                (row.target_prm1, row.target_prm2) = (int.Parse(words[5], CultureInfo.InvariantCulture), int.Parse(words[6], CultureInfo.InvariantCulture));
            }
            if (Array.IndexOf(words, "absorb") is var absorb and > 0)
            {
                (row.absorb_min, row.absorb_max) = Span(words[absorb + 1]);
            }
            if (Array.IndexOf(words, "if") is var condition and > 0)
            {
                row.activate_type = Enum.Parse<Id.ACTIVATE_TYPE>(words[condition + 1]);
                (row.activate_prm1, row.activate_prm2) = (int.Parse(words[condition + 2], CultureInfo.InvariantCulture), int.Parse(words[condition + 3], CultureInfo.InvariantCulture));
            }
        }).id;
    }

    private static (int, int) Span(string text)
    {
        var ends = Array.ConvertAll(text.Split('-'), int.Parse);
        return (ends[0], ends[^1]);
    }

    private static void AddCharacter(World world, Character who, Line cast)
    {
        world.Add<MasterChara.Items>(row =>
        {
            (row.id, row.name, row.birth, row.cv, row.birth_type) = (who.id, world.Say(who.name), world.Say(cast["birth"]), world.Say(cast["cv"]), Id.BIRTH_TYPE.NORMAL);
            (row.hp, row.attack, row.defence, row.skill_atk, row.skill_def) = (100, 5, 5, 5, 5);
            (row.normal_critical, row.skill_critical, row.normal_critical_scale, row.skill_critical_scale) = (5, 5, 1, 1);
        });
        world.Add<MasterNovelChara.Items>(row =>
        {
            (row.id, row.key, row.name) = (who.id * 1000 + (who.id == 20 ? 2 : 1), who.name.ja.Split(' ')[^1], world.Say(who.name));     // 20001 is the shrine's keeper
            row.spine = world.Asset<Id.Prefab>($"Spine_Adv_c{who.id:00}_001");
        });
    }

    private static void AddCard(World world, Card card, Id.ATTRIBUTE attribute)
    {
        var who = card.Character;
        var time = (Id.TIME)(1 + (int)who.time);
        var rank = 1 + (int)card.rarity;
        var power = 0.85f + 0.15f * (int)card.rarity;       // how far rarity carries
        var build = Build(who.position);
        world.Add<MasterCard.Items>(row =>
        {
            row.id = card.id;
            row.disp_name = row.name = world.Say(who.name);
            row.hira = world.Reading(row.name, who.name.kana ?? who.name.ja);
            row.card_icon = world.Icon($"Cardicon_{card.id}");
            row.card = row.gacha = world.Asset<Id.Atlas>($"Card_{card.id}");
            row.card_big = row.card_home = world.Asset<Id.Atlas>($"CardBig_{card.id}");
            row.kira_card = row.kira_card_big = world.Asset<Id.Prefab>("Foil_Gold");
            row.battle_spine = world.Asset<Id.Prefab>($"Spine_Battle_{card.id}");
            (row.time, row.chara, row.action_attack) = (time, who.id, Attack(attribute));
            (row.treasure, row.treasure_bonus) = ((Id.TREASURE_HUNT_TYPE)(1 + who.id % 3), 5 * rank);
            (row.rank, row.rank_max, row.trust_max, row.dicipline_max) = (rank, GrowthRules.RANKS, GrowthRules.TRUSTS, GrowthRules.DISCIPLINES);
            (row.pos, row.max_lv) = (build.Place, GrowthRules.CARD_LEVELS);
            (row.hp_min, row.hp_max) = Curve(1100, 19000, build.Hp * power);
            (row.attack_min, row.attack_max) = Curve(90, 900, build.Attack * power);
            (row.defence_min, row.defence_max) = Curve(60, 600, build.Defence * power);
            (row.skill_atk_min, row.skill_atk_max) = Curve(90, 900, build.Skill * power);
            (row.skill_def_min, row.skill_def_max) = Curve(60, 600, build.SkillDefence * power);
            int Resistance(Id.ATTRIBUTE to) => (to == attribute ? 15 : 0) + (build.Place == 0 && to != Id.ATTRIBUTE.EX ? 10 : 0);      // one knows one's own craft
            (row.resist_slash, row.resist_thrust, row.resist_hit, row.resist_special) =
                (Resistance(Id.ATTRIBUTE.SLASH), Resistance(Id.ATTRIBUTE.PIERCING), Resistance(Id.ATTRIBUTE.SWING), Resistance(Id.ATTRIBUTE.EX));
            (row.duplicate_item_type, row.duplicate_item_id, row.duplicate_quantity) = ((int)Id.ITEM_TYPES.ITEM, Fragment(card.id), 10 * rank);
            (row.piece, row.piece_count, row.rank_up_type, row.dicipline_type) = (Fragment(card.id), 20 + 15 * (rank - 1), rank, (int)time);
        });
        world.Add<MasterItems.Items>(row =>
        {
            row.id = Fragment(card.id);
            row.name = world.Say($"「{card.title.ja}」のかけら / Fragments of '{card.title.en}'");
            row.text = world.Say("集めると札を解き放ち、星を増やせる。 / Enough of them free the card and add to its stars.");
            (row.effect_type, row.item_kind, row.visible_flag, row.max_count, row.sell_credit) = (Id.ITEM_EFFECT_TYPE.PIECE, (int)Id.ITEM_KIND.KAKERA, 1, 9999, 20 * rank);
            (row.param1, row.param2, row.frame, row.icon, row.sort_id) = (1, 2, rank + 1, world.Icon($"Cardpiece_{card.id}"), Fragment(card.id));
        });
        world.Add<MasterCharaVoice.Items>(row =>
        {
            row.card = card.id;
            foreach (var situation in VOICES)       // one set of clips for all cards of a person
            {
                row.GetType().GetField(situation)!.SetValue(row, world.Asset<Id.Voice>($"v{who.id:00}_{situation}"));
            }
        });
    }

    private static void Own(World world, Card card, int slot, Id.CARD_SKILL_TYPE type, int skill, int stage) =>
        world.Add<MasterCardSkill.Items>(row =>
        {
            (row.id, row.card_id, row.slot, row.skill_type, row.skill_id, row.dicipline) = (card.id * 10 + slot, card.id, slot, type, skill, stage);
            (row.card_lv, row.is_sub) = (slot == SPECIAL ? 1 : 0, slot == SUB ? 1 : 0);
            // a special move costs coins only
            (row.lv_max, row.lv_up_type) = slot == SPECIAL ? (GrowthRules.CARD_LEVELS, GrowthRules.SPECIAL_COST) : (GrowthRules.SKILL_LEVELS, 1 + (int)card.Character.time);
        });

    private static (int, int) Curve(int min, int max, float weight) => ((int)(min * weight), (int)(max * weight));

    private static (int Place, float Hp, float Attack, float Defence, float Skill, float SkillDefence) Build(string position) => position switch
    {
        "FRONT" => (0, 1.15f, 1.1f, 1.2f, 0.95f, 1.1f),
        "MIDDLE" => (200, 1, 1, 1, 1, 1),
        _ => (400, 0.8f, 0.95f, 0.8f, 1.2f, 1),
    };
}
