using System.Globalization;

namespace Content.Master;

/// <summary>
/// Finds rows that are complete and still make no sense: a boss that never makes its move, a price that nobody can pay, a jump to nowhere.
/// Each rule is one query; what it finds is a sentence.
/// </summary>
public static class MeaningCheck
{
    private const int SHEET_CELLS = 100;        // four sheets of 25
    private const int POWER_UP_PLACES = 3;

    public static IEnumerable<string> Faults(MasterData.MasterDatas datas, DateTime today) =>
    [
        .. Battles(datas), .. Openings(datas), .. Events(datas), .. Lotteries(datas, today), .. Growth(datas), .. Jumps(datas), .. new Sources(datas).Missing(),
    ];

    private static IEnumerable<string> Battles(MasterData.MasterDatas datas)
    {
        var enemies = datas.Enemy.ToDictionary(static row => row.id);
        var waves = datas.QuestWave.ToLookup(static row => row.quest_id, static row => row.wave);
        var fighters = datas.QuestEnemy.ToLookup(static row => (row.quest_id, row.wave));
        return
        [
            .. from row in datas.Enemy where row.width is < 1 or > 8 select $"Enemy {row.id} is {row.width} units wide",
            .. from row in datas.Enemy where row.tragedy > 0 && row.action_special < 1 select $"Enemy {row.id} has a tragedy and no special move",
            .. from row in datas.QuestEnemy where row.boss > 0 && (enemies[row.enemy].tragedy < 1 || enemies[row.enemy].action_special < 1) select $"Quest {row.quest_id}: boss {row.enemy} has no tragedy or no special move",
            .. from row in datas.QuestEnemy where row.lv is < 1 or > 100 select $"Quest {row.quest_id}: an enemy of level {row.lv}",
            .. from row in datas.Quest
               where !waves[row.id].Order().SequenceEqual(Enumerable.Range(1, waves[row.id].Count())) || !waves[row.id].Any() || waves[row.id].Any(wave => !fighters[(row.id, wave)].Any())
               select $"Quest {row.id} has a gap in its waves, or nobody in one",
            .. from row in datas.Drop where !waves[row.quest_id].Contains(row.wave) select $"Quest {row.quest_id} drops something in wave {row.wave}, which it has not",
        ];
    }

    private static IEnumerable<string> Openings(MasterData.MasterDatas datas)
    {
        var quests = datas.Quest.ToDictionary(static row => row.id);
        var firsts = datas.Quest.GroupBy(static row => (row.area, row.difficulty)).Select(static same => same.Min(static row => row.id)).ToHashSet();
        return
        [
            .. from row in datas.Flags
               where row.type is Id.FLAG_TYPES.AREA_OPEN or Id.FLAG_TYPES.DIFFICULT_OPEN or Id.FLAG_TYPES.EVENT_OPEN && !firsts.Contains(row.param1)
               select $"Flag {row.id} announces {row.param1}, which is not the first quest of what opens",
            .. from row in datas.Flags
               where row.type == Id.FLAG_TYPES.AREA_OPEN && row.param2 != quests[row.param1].area || row.type == Id.FLAG_TYPES.DIFFICULT_OPEN && row.param2 != (int)quests[row.param1].difficulty
               select $"Flag {row.id} says {row.param2} about quest {row.param1}",
            .. from row in datas.QuestArea
               where row.type is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA && !Array.Exists(datas.Collect, collect => collect.area == row.id)
               select $"QuestArea {row.id} has no way in: Collect does not list it",
        ];
    }

    private static IEnumerable<string> Events(MasterData.MasterDatas datas) =>
    [
        .. from set in datas.EventEarlySet
           let cells = datas.EventEarlyExchange.Where(row => row.event_id == set.event_id && row.set_no == set.set_no).ToList()
           where cells.Sum(static row => row.box_cnt) != SHEET_CELLS || cells.Where(static row => row.rare > 0).Sum(static row => row.box_cnt) < set.need_rare
           select $"Event {set.event_id}, set {set.set_no}: {cells.Sum(static row => row.box_cnt)} cells instead of {SHEET_CELLS}, or too few rare ones to go on",
        .. from same in datas.EventMidPowerUp.GroupBy(static row => row.event_id)
           where same.Count() > POWER_UP_PLACES
           select $"Event {same.Key} has {same.Count()} power-ups for {POWER_UP_PLACES} places",
        .. from same in datas.EventMidPowerUp.GroupBy(static row => row.event_id)
           from level in Enumerable.Range(1, same.Sum(static row => row.max_lv))
           where !Array.Exists(datas.EventMidPowerUpCost, row => row.event_id == same.Key && row.lv == level && row.cost > 0)
           select $"Event {same.Key}: level {level} of its power-ups costs nothing",
        .. from row in datas.EventMidPowerUpStatus where row.critical != MathF.Floor(row.critical) select $"Power-up {row.power_up}: battles ignore the fraction of critical {row.critical}",
    ];

    private static IEnumerable<string> Lotteries(MasterData.MasterDatas datas, DateTime today) =>
    [
        .. from row in datas.GachaBtn where row.count is not (1 or 10) select $"GachaBtn {row.id} draws {row.count} cards; the presentation shows 1 or 10",
        .. from row in datas.Gacha
           where row.type == Id.GACHA_TYPE.STEPUP && DateTime.Parse(Array.Find(datas.EventSchedule, schedule => schedule.id == row.schedule_id)!.finish_at, CultureInfo.InvariantCulture) > today
           select $"Gacha {row.id} is on offer and has no page",
    ];

    private static IEnumerable<string> Growth(MasterData.MasterDatas datas)
    {
        var costs = datas.CardSkillLvUpItem.ToDictionary(static row => (row.lv_up_type, row.lv));
        return
        [
            .. from type in datas.CardSkill.GroupBy(static row => (row.lv_up_type, row.skill_type))
               from level in Enumerable.Range(2, type.Max(static row => row.lv_max) - 1)
               where !costs.TryGetValue((type.Key.lv_up_type, level), out var cost) || type.Key.skill_type == Id.CARD_SKILL_TYPE.SPECIAL && cost.item_id1 > 0
               select $"{type.Key.skill_type} of cost type {type.Key.lv_up_type}: level {level} has no price, or asks for materials that a special move must not take",
            .. from row in datas.CardSkill
               where !(row.skill_type switch
               {
                   Id.CARD_SKILL_TYPE.SPECIAL => Array.Exists(datas.ActionSpecial, action => action.id == row.skill_id),
                   Id.CARD_SKILL_TYPE.SKILL => Array.Exists(datas.ActionSkill, action => action.id == row.skill_id),
                   _ => Array.Exists(datas.ActionPassive, action => action.id == row.skill_id),
               })
               select $"CardSkill {row.id}: there is no {row.skill_type} {row.skill_id}",
        ];
    }

    private static IEnumerable<string> Jumps(MasterData.MasterDatas datas)
    {
        const int SUB_SCENE = 1;
        return
        [
            .. from jump in datas.Mission.Select(static row => (From: $"Mission {row.id}", Type: row.func_type, To: row.func_value))
                   .Concat(datas.MissionKinomaru.Select(static row => (From: $"MissionKinomaru {row.id}", Type: row.func_type, To: row.func_value)))
                   .Concat(datas.Campaign.Select(static row => (From: $"Campaign {row.id}", Type: row.func_type, To: row.func_value)))
                   .Concat(datas.HomeBanner.Select(static row => (From: $"HomeBanner {row.id}", Type: row.function_type, To: row.value)))
               where jump.Type == SUB_SCENE && !Enum.TryParse<Home.SubScene>(jump.To, out _)
               select $"{jump.From} jumps to \"{jump.To}\", which is no screen",
        ];
    }
}
