using Network;

namespace Server;

/// <summary>The shrine's requests: some are offered each day, and the one that runs stays until it is done or given up.</summary>
public static class Shrine
{
    public static void Renew(Account account, Rules rules, DateTime now)
    {
        var shrine = account.shrine;
        shrine.level = rules.Tables.KinomaruLevel.GetLevel(shrine.point);
        (shrine.select_count, shrine.add_count, shrine.reload_count) = (0, 0, 0);
        shrine.next_reset = Rules.Text(rules.StartOf(rules.Day(now).AddDays(1)));
        Offer(account, rules);
    }

    /// <summary>Draws new requests around the running one.</summary>
    public static void Offer(Account account, Rules rules)
    {
        var offers = account.shrine_missions;
        var old = offers.Select(static mission => mission.mission_id).ToHashSet();
        offers.RemoveAll(static mission => !IsRunning(mission));
        while (offers.Count < rules[Id.CONSTANTS.KINOMARU_MISSION_COUNT] && (Next(account, rules, old) ?? Next(account, rules, [])) is { } mission)
        {
            offers.Add(mission);
        }
    }

    /// <summary>What a fulfilled request promised. The next one takes its place.</summary>
    public static Api.CommonResultKinomaruMissionData Finish(Call call, Api.CommonResultKinomaruMissionData mission, Receipt goods)
    {
        var (account, row) = (call.Account, call.Tables.MissionKinomaru[mission.mission_id]);
        goods.Give((int)Id.ITEM_TYPES.ITEM, call.Rules[Id.CONSTANTS.KINOMARU_COIN_ITEM_ID], row.medal, row.title);
        goods.Give(row.item_type_id, row.item_id, row.quantity, row.title);
        var levels = call.Tables.KinomaruLevel;
        account.shrine.point = Math.Min(account.shrine.point + row.point, levels.GetPreExp(levels.Count));
        account.shrine.level = levels.GetLevel(account.shrine.point);
        var next = Next(account, call.Rules, []) ?? throw new InvalidOperationException("The shrine has fewer requests than places for them");
        account.shrine_missions[account.shrine_missions.IndexOf(mission)] = next;
        return next;
    }

    /// <summary>Strength that stays, for whom the request names first. Null when it promises none.</summary>
    public static Api.CommonResultKinomaruStatusData? Raise(Call call, Api.CommonResultKinomaruMissionData mission)
    {
        var gain = call.Tables.KinomaruStatusUp.Find(call.Tables.MissionKinomaru[mission.mission_id].status_up);
        if (gain == null || string.IsNullOrEmpty(mission.status) || mission.random is not [var target, ..])
        {
            return null;
        }
        var type = TypeOf(call.Tables.MissionKinomaruRandomConditions[target.condition_id].conditions);
        var statuses = call.Account.shrine_statuses;
        var status = statuses.Find(status => status.type == type && status.target_id == target.target_id);
        if (status == null)
        {
            statuses.Add(status = new() { type = type, target_id = target.target_id });
        }
        var field = status.GetType().GetField(mission.status!)!;        // the statistics' keys are its names
        var stat = Array.IndexOf(MasterKinomaruStatusUp.COLUMN, mission.status);
        field.SetValue(status, MathF.Min(MathF.Round((float)field.GetValue(status)! + gain.Get(stat), 3), call.Tables.KinomaruStatusMax.GetStatus((int)type, stat)));
        return status;
    }

    public static bool IsRunning(Api.CommonResultKinomaruMissionData mission)
        => mission.state is Api.KinomaruMissionState.STATE_SELECT or Api.KinomaruMissionState.STATE_CLEAR;

    /// <summary>Moves the running request by what something is worth to its last target. Null when nothing moved.</summary>
    public static Api.CommonResultKinomaruMissionData? Count(Call call, Func<Id.KINOMARU_RANDOM_TYPE, int, long> worth)
        => FindCounting(call.Account) is { random: [.., var target] } mission
            ? Move(call, mission, worth(call.Tables.MissionKinomaruRandomConditions[target.condition_id].conditions, target.target_id))
            : null;

    /// <summary>The same for a request that names nobody: it counts what missions count.</summary>
    public static void Count(Call call, MissionCondition condition, int quantity)
    {
        if (FindCounting(call.Account) is { random: null or [] } mission
            && call.Tables.MissionKinomaruConditions.Values.Any(row => row.kinomaru == mission.mission_id && row.conditions == (int)condition))
        {
            Move(call, mission, quantity);
        }
    }

    private static Api.CommonResultKinomaruMissionData? FindCounting(Account account)
        => account.shrine_missions.Find(static mission => mission.state == Api.KinomaruMissionState.STATE_SELECT);

    private static Api.CommonResultKinomaruMissionData? Move(Call call, Api.CommonResultKinomaruMissionData mission, long by)
    {
        var (before, goal) = (mission.count, call.Tables.MissionKinomaru[mission.mission_id].goal);
        mission.count = (int)Math.Clamp(before + by, before, goal);
        mission.state = mission.count >= goal ? Api.KinomaruMissionState.STATE_CLEAR : mission.state;
        return mission.count > before ? mission : null;
    }

    private static Api.KinomaruStatusType TypeOf(Id.KINOMARU_RANDOM_TYPE target)
        => target is Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE or Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS ? Api.KinomaruStatusType.ATTRIBUTE : Api.KinomaruStatusType.CHARA;

    /// <summary>A request that is not on offer yet, most often one of the shrine's own level. Null when there is none.</summary>
    private static Api.CommonResultKinomaruMissionData? Next(Account account, Rules rules, HashSet<int> without)
    {
        var level = account.shrine.level;
        var rows = rules.Tables.MissionKinomaru.Values.Where(row => rules.Tables.EventSchedule.IsActive(row.schedule_id) && (row.open_quest < 1 || Progress.IsCleared(account, row.open_quest))
            && (row.level_min < 1 || row.level_min <= level) && (row.level_max < 1 || level <= row.level_max)
            && !without.Contains(row.id) && !account.shrine_missions.Exists(mission => mission.mission_id == row.id)).ToList();
        while (rows.Count > 0)
        {
            var own = rows.FindAll(row => row.level == level);
            var others = rows.FindAll(row => row.level != level);
            var row = Draw.One(own.Count > 0 && (others.Count == 0 || rules.Random.Next(100) < rules[Id.CONSTANTS.KINOMARU_SAME_LEVEL]) ? own : others, rules.Random);
            if (Make(account, rules, row) is { } mission)
            {
                return mission;
            }
            rows.Remove(row);
        }
        return null;
    }

    /// <summary>Whoever is named is there, as is a card of the sky, and can still grow as far as the request asks.</summary>
    private static bool IsInReach(Account account, Rules rules, MasterKinomaruRandom.Items target, int goal)
    {
        var owner = new Owner(account, rules);
        var held = account.cards.FindAll(card => rules.Tables.Card[card.card_id].chara == target.target_id);
        var cards = held.Select(owner.Card);
        return target.type switch
        {
            Id.KINOMARU_RANDOM_TYPE.CHARA => held.Count > 0,
            Id.KINOMARU_RANDOM_TYPE.CHARA_SKILL_LEVEL => held.SelectMany(static card => card.skills ?? [])
                .Sum(skill => Math.Min(rules.Tables.CardSkill[skill.skill_id].lv_max, account.level) - skill.lv) >= goal,
            Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL => cards.Sum(static card => card.LvMax - card.Lv) >= goal,
            Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST => cards.Sum(static card => card.TrustMax - card.TrustLv) >= goal,
            Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE or Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS => account.cards.Exists(card => (int)rules.Tables.Card[card.card_id].time == target.target_id),
            _ => true,
        };
    }

    // Null for a request whose targets the player cannot meet yet.
    private static Api.CommonResultKinomaruMissionData? Make(Account account, Rules rules, MasterMissionKinomaru.Items row)
    {
        var targets = new List<Api.CommonResultKinomaruMissionRandomData>();
        foreach (var condition in rules.Tables.MissionKinomaruRandomConditions.Values.Where(condition => condition.kinomaru == row.id).OrderBy(static condition => condition.number))
        {
            var choice = rules.Tables.KinomaruRandom.Values
                .Where(target => target.type == condition.conditions && (target.open_quest < 1 || Progress.IsCleared(account, target.open_quest)) && IsInReach(account, rules, target, row.goal)).ToList();
            if (choice.Count == 0)
            {
                return null;
            }
            targets.Add(new() { condition_id = condition.id, target_id = Draw.One(choice, rules.Random).target_id });
        }
        var gain = rules.Tables.KinomaruStatusUp.Find(row.status_up);
        var names = gain == null ? [] : MasterKinomaruStatusUp.COLUMN.Where((_, i) => gain.Get(i) > 0 && !IsFull(i)).ToArray();
        return new()
        {
            mission_id = row.id,
            state = Api.KinomaruMissionState.STATE_NOT_SELECT,
            random = [.. targets],
            status = names.Length == 0 ? "" : Draw.One(names, rules.Random),
        };

        bool IsFull(int stat)
        {
            var type = TypeOf(rules.Tables.MissionKinomaruRandomConditions[targets[0].condition_id].conditions);
            return account.shrine_statuses.Find(status => status.type == type && status.target_id == targets[0].target_id)?.GetStatus(stat) >= rules.Tables.KinomaruStatusMax.GetStatus((int)type, stat);
        }
    }
}
