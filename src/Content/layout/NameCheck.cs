/*
 * Finds texts of the master data that a layer of a screen can't show whole. KINDS maps a word, as
 * a layer lists it in its Names, to a function that gathers the texts for it; the helpers build
 * those that no row holds ready, such as a player's name at full length or a request with its
 * blanks filled. Faults runs the functions for one language, lets the layers fit the results and
 * returns a line for each text that comes back changed. Many lookups expect their row to exist, so
 * a broken reference ends the run with an exception.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Content.Style;

namespace Content.Layout;

/// <summary>Lays every name of the master data into every layer that shows such names, as "names=" in its row says.</summary>
public static partial class NameCheck
{
    /// <summary>
    /// Stands for each character of a text that players type themselves, which no table can list: a
    /// limit of 8 is tried as eight of these in a row.
    /// </summary>
    private const char WIDE = '漢';

    /// <summary>What the words mean: names as players read them, those that they give each other at their longest.</summary>
    private static readonly Dictionary<string, Func<MasterData.MasterDatas, bool, IEnumerable<string>>> KINDS = new()
    {
        ["cards"] = static (datas, _) => datas.Card.Select(static row => row.name),
        ["seals"] = static (datas, _) => datas.Seal.Select(static row => row.name),
        ["items"] = static (datas, _) => datas.Items.Select(static row => row.name),
        ["materials"] = static (datas, _) => Materials(datas),
        ["things"] = static (datas, _) => Things(datas),
        ["presents"] = static (datas, english) => Things(datas).Select(thing => $"{thing}{(english ? " " : "")}×999"),
        ["titles"] = static (datas, _) => datas.Titles.Select(static row => row.name),
        ["terms"] = static (datas, _) => datas.Titles.Select(static row => row.cond_text),
        ["epithets"] = static (datas, english) => [Epithet(datas, english)],
        ["skills"] = static (datas, _) => [.. datas.ActionSkill.Select(static row => row.name), .. datas.ActionSpecial.Select(static row => row.name), .. datas.ActionPassive.Select(static row => row.name)],
        ["people"] = static (datas, _) => datas.NovelChara.Select(static row => row.name),
        ["effects"] = static (datas, _) => [.. datas.ActionSkill.Select(static row => Fill(row.text)), .. datas.ActionSpecial.Select(static row => Fill(row.text)), .. datas.ActionPassive.Select(static row => Fill(row.text))],
        ["bestiary"] = static (datas, _) => datas.Enemy.Select(static row => row.text),
        ["wares"] = static (datas, _) => datas.Shop.SelectMany(row => (string[])[row.name, NameOf(datas, (Id.ITEM_TYPES)row.item_type_id, row.item_id)]),
        ["bargains"] = static (datas, _) => datas.PayShop.Select(static row => row.name),
        ["foes"] = static (datas, _) => datas.Enemy.Select(static row => row.name),
        ["quests"] = static (datas, _) => datas.Quest.Select(static row => row.mission_title),
        ["floors"] = static (datas, _) => datas.Quest.Where(quest => datas.QuestArea.First(area => area.id == quest.area).type == Id.QUEST_TYPE.TOWER).Select(static row => row.mission_title),
        ["battles"] = static (datas, english) => datas.Quest.Select(quest => Battle(datas, quest, english)),
        ["locks"] = static (datas, english) => datas.Quest.Where(static row => row.before_stage1 > 0).Select(quest => Lock(datas, quest, english)),
        ["areas"] = static (datas, _) => datas.QuestArea.SelectMany(static row => (string[])[row.name, row.title]),
        ["chapters"] = static (datas, _) => datas.NovelChapters.Select(static row => row.name),
        ["stories"] = static (datas, _) => datas.NovelStories.Select(static row => row.name),
        ["events"] = static (datas, _) => datas.Event.Select(static row => row.name),
        ["festivals"] = static (datas, _) => datas.MissionSchedule.Select(static row => row.title),
        ["powers"] = static (datas, _) => datas.EventMidPowerUp.Select(static row => row.name),
        ["campaigns"] = static (datas, _) => datas.Campaign.Select(static row => row.name),
        ["lotteries"] = static (datas, _) => datas.Gacha.Select(static row => row.name),
        ["hunts"] = static (datas, _) => datas.TreasureHunt.Select(static row => row.name),
        ["greetings"] = static (datas, _) => datas.LoginBonusDays.Select(static row => row.chara_text),
        ["missions"] = static (datas, _) => datas.Mission.Select(static row => row.text),
        ["vows"] = static (datas, english) => datas.MissionKinomaru.Select(row => Drawn(datas, row.id, row.title, english)),
        ["requests"] = static (datas, english) => datas.MissionKinomaru.Select(row => Drawn(datas, row.id, row.text, english)),
        ["descriptions"] = static (datas, _) => datas.Items.Select(static row => row.text),
        ["contents"] = static (datas, _) => [.. datas.ItemSets.Select(static row => row.text), .. datas.RandomItems.Select(static row => row.text)],
        ["notices"] = static (datas, _) => datas.BbsSystemText.Select(row => Blank().Replace(row.text, Longest(datas, Id.CONSTANTS.NAME_MAX))),
        ["players"] = static (datas, _) => [Longest(datas, Id.CONSTANTS.NAME_MAX)],
        ["parties"] = static (datas, _) => [Longest(datas, Id.CONSTANTS.TEAM_NAME_MAX)],
        ["comments"] = static (datas, _) => [Longest(datas, Id.CONSTANTS.USER_COMMENT_MAX)],
        ["rules"] = static (datas, _) => [.. datas.ClubPolicy.Select(static row => row.text), .. datas.ClubEntryCondition.Select(static row => row.name)],
        ["conditions"] = static (datas, _) => datas.ClubEntryCondition.Select(static row => row.name),
        ["clubs"] = static (_, _) => [new string(WIDE, ClubDesk.NAME_MAX)],
    };

    /// <summary>What can't be read to its end, or only with a word cut apart, and where.</summary>
    public static IEnumerable<string> Faults(MasterData.MasterDatas datas, bool english)
    {
        // The kinds are worked out once, before the screens are walked, because several layers may
        // ask for the same one. Distinct spares fitting a text twice. As all kinds run here, a
        // broken row stops the check even if no layer shows its kind.
        var names = KINDS.ToDictionary(static kind => kind.Key, kind => kind.Value(datas, english).Distinct().ToArray());
        // The spread runs the query at once, so the caller gets a finished list. A word in a
        // layer's Names that KINDS lacks throws. Texts are compared after Joined: "Long Sword"
        // shown as "Long\nSword" is equal again, while "Swo\nrd" becomes "Swo rd" and is reported,
        // as is a text that lost its end.
        return
        [
            .. from screen in Screen.Everything.Values
               from layer in screen.Layers
               from kind in layer.Names
               from name in names[kind]
               let seen = layer.Fit(name).Text
               where Joined(seen) != Joined(name)
               select $"{screen.File}.ui {screen.Name}.{layer.Name} has no room for \"{name}\": {seen.Replace('\n', '/')}",
        ];

        // a break stands where a space was, between Japanese characters anywhere
        static string Joined(string text) => text.Any(Qx.Text.IsWide) ? text.Replace("\n", "").Replace(" ", "") : text.Replace('\n', ' ');
    }

    /// <summary>
    /// The type picks the table in which the id is looked up. An id without a row makes First
    /// throw, while a type that isn't listed gives an empty string.
    /// </summary>
    private static string NameOf(MasterData.MasterDatas datas, Id.ITEM_TYPES type, int id) => type switch
    {
        Id.ITEM_TYPES.ITEM => datas.Items.First(row => row.id == id).name,
        Id.ITEM_TYPES.SEAL => datas.Seal.First(row => row.id == id).name,
        Id.ITEM_TYPES.ITEM_SET => datas.ItemSets.First(row => row.id == id).name,
        Id.ITEM_TYPES.RANDOM_ITEM => datas.RandomItems.First(row => row.id == id).name,
        Id.ITEM_TYPES.TITLE => datas.Titles.First(row => row.id == id).name,
        _ => "",
    };

    /// <summary>
    /// Joins the names of seven tables; a name that stands in two of them is dropped only later, by
    /// Distinct in Faults. The kind "presents" adds a count to these same names, so a table added
    /// here widens both kinds.
    /// </summary>
    private static IEnumerable<string> Things(MasterData.MasterDatas datas) =>
    [
        .. datas.Items.Select(static row => row.name), .. datas.Card.Select(static row => row.name), .. datas.Seal.Select(static row => row.name), .. datas.Titles.Select(static row => row.name),
        .. datas.ItemSets.Select(static row => row.name), .. datas.RandomItems.Select(static row => row.name), .. datas.Stamp.Select(static row => row.name),
    ];

    /// <summary>What is given for fragments and for what skills learn from.</summary>
    private static IEnumerable<string> Materials(MasterData.MasterDatas datas)
    {
        // The values of these constants are ids of items, not amounts.
        Id.CONSTANTS[] lessons =
        [
            Id.CONSTANTS.SKILL_DAY_1, Id.CONSTANTS.SKILL_DAY_2, Id.CONSTANTS.SKILL_DAY_3, Id.CONSTANTS.SKILL_EVENING_1, Id.CONSTANTS.SKILL_EVENING_2, Id.CONSTANTS.SKILL_EVENING_3,
            Id.CONSTANTS.SKILL_NIGHT_1, Id.CONSTANTS.SKILL_NIGHT_2, Id.CONSTANTS.SKILL_NIGHT_3,
        ];
        // Two steps lead from a constant to the material: its value is the id of an item, and that
        // item's param1 is the id of the item to be named. With a constant of 40 and a param1 of 7
        // in item 40, item 7 is shown. The query is lazy, so a missing item throws only when
        // Faults fills its array.
        var spent = lessons.Select(lesson => Array.Find(datas.Items, item => item.id == Constant(datas, lesson))!.param1);
        // A use_piece is the id of an item too, so both lists go through the same lookup.
        return datas.PieceChange.Select(static row => row.use_piece).Concat(spent).Select(id => NameOf(datas, Id.ITEM_TYPES.ITEM, id));
    }

    /// <summary>As the battle's menu says where one is.</summary>
    private static string Battle(MasterData.MasterDatas datas, MasterQuest.Items quest, bool english)
    {
        var area = datas.QuestArea.First(area => area.id == quest.area).name;
        // The difficulty's word is found by counting on from NORMAL, so those texts must keep the
        // order of the difficulty's values: value 2 takes the text two ids after NORMAL.
        return Say(datas, english, Id.SYSTEM_TEXT.BATTLE_MENU_TEXT, area, Say(datas, english, Id.SYSTEM_TEXT.NORMAL + (int)quest.difficulty), quest.mission_title);
    }

    /// <summary>What has to be won before a quest.</summary>
    private static string Lock(MasterData.MasterDatas datas, MasterQuest.Items quest, bool english)
    {
        // The first quest has to exist, and "locks" passes only rows where before_stage1 is above
        // 0. The second may be missing: Find then gives null where First would throw.
        var (first, second) = (datas.Quest.First(row => row.id == quest.before_stage1), Array.Find(datas.Quest, row => row.id == quest.before_stage2));
        // Takes disp_name, where Battle takes the area's name, so the same area can differ in
        // width between the two.
        string Area(MasterQuest.Items row) => datas.QuestArea.First(area => area.id == row.area).disp_name;
        // A single condition also names its difficulty; two conditions give area and title of both
        // and leave the difficulty out. The order of the words must match the blanks of each text.
        return second == null
            ? Say(datas, english, Id.SYSTEM_TEXT.UNLOCK_TEXT, Area(first), first.mission_title, Say(datas, english, Id.SYSTEM_TEXT.NORMAL + (int)first.difficulty))
            : Say(datas, english, Id.SYSTEM_TEXT.UNLOCK_TEXT2, Area(first), first.mission_title, Area(second), second.mission_title);
    }

    /// <summary>A text of the shrine with the widest names that may be drawn for it.</summary>
    private static string Drawn(MasterData.MasterDatas datas, int request, string text, bool english) => Blank().Replace(text, blank =>
    {
        // Blanks count from 0 and conditions from 1, so {0} belongs to number 1. Only the
        // character after the brace is read, which limits a text to the blanks 0 to 9.
        var place = Array.Find(datas.MissionKinomaruRandomConditions, row => row.kinomaru == request && row.number == blank.Value[1] - '0' + 1)!;
        // The type of the condition decides into which table target_id points; types not listed
        // here are looked up in Chara. Attributes count on from COM_DAY with 1 as the first, so
        // target 3 takes the text two ids after it. The widest is chosen for each blank alone, so
        // two blanks of one type get the same name.
        return Widest(datas.KinomaruRandom.Where(row => row.type == place.conditions).Select(row => place.conditions switch
        {
            Id.KINOMARU_RANDOM_TYPE.ENEMY or Id.KINOMARU_RANDOM_TYPE.BOSS => datas.Enemy.First(foe => foe.id == row.target_id).name,
            Id.KINOMARU_RANDOM_TYPE.CHAPTER => datas.QuestArea.First(area => area.id == row.target_id).name,
            Id.KINOMARU_RANDOM_TYPE.ITEM_DELIVERY => NameOf(datas, Id.ITEM_TYPES.ITEM, row.target_id),
            Id.KINOMARU_RANDOM_TYPE.BOSS_QUEST => datas.Quest.First(quest => quest.id == row.target_id).mission_title,
            Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE or Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS => Say(datas, english, Id.SYSTEM_TEXT.COM_DAY + row.target_id - 1),
            _ => datas.Chara.First(person => person.id == row.target_id).name,
        }));
    });

    /// <summary>
    /// An id without a row gives an empty string, not an exception. A text that has a higher blank
    /// than there are words makes Format throw.
    /// </summary>
    private static string Say(MasterData.MasterDatas datas, bool english, Id.SYSTEM_TEXT id, params object[] words)
        => Array.Find(datas.TextSystem, row => row.id == id) is { } row ? string.Format(CultureInfo.InvariantCulture, english ? row.en : row.ja, words) : "";

    /// <summary>The widest that a player can put together from titles.</summary>
    private static string Epithet(MasterData.MasterDatas datas, bool english)
    {
        // Null if no title has the type; Join below takes that as empty.
        string Find(Id.TITLE_TYPES type) => Widest(datas.Titles.Where(row => row.type == type).Select(static row => row.name));
        // Both ends draw on the same type, so the widest text stands there twice.
        return string.Join(english ? " " : "", Find(Id.TITLE_TYPES.TEXT), Find(Id.TITLE_TYPES.CONNECT), Find(Id.TITLE_TYPES.TEXT));
    }

    /// <summary>
    /// Compares the sum of the characters' advances, not their number, so a short name of broad
    /// letters can beat a longer one of thin letters. Of equally wide names the first wins, and an
    /// empty sequence gives null.
    /// </summary>
    private static string Widest(IEnumerable<string> names) => names.MaxBy(static name => name.Sum(Brush.Advance))!;

    /// <summary>With numbers.</summary>
    private static string Fill(string text) => Blank().Replace(text, "100");

    /// <summary>
    /// The constant holds a number of characters: 10 gives WIDE ten times, 0 an empty string.
    /// </summary>
    private static string Longest(MasterData.MasterDatas datas, Id.CONSTANTS length) => new(WIDE, Constant(datas, length));

    /// <summary>
    /// The table keeps its ids as plain numbers, hence the cast. A constant without a row ends in a
    /// NullReferenceException.
    /// </summary>
    private static int Constant(MasterData.MasterDatas datas, Id.CONSTANTS id) => Array.Find(datas.Constants, row => row.id == (int)id)!.value;

    /// <summary>
    /// Takes in whatever follows the number, so {0} and {0:N0} are both replaced whole, while
    /// {name} stays, since a digit must come first.
    /// </summary>
    [GeneratedRegex(@"\{[0-9]+[^}]*\}")]
    private static partial Regex Blank();
}
