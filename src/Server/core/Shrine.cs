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
        Offer(account, rules, now);
    }

    /// <summary>Draws new requests around the running one.</summary>
    public static void Offer(Account account, Rules rules, DateTime now)
    {
        var offers = account.shrine_missions;
        offers.RemoveAll(static mission => !IsRunning(mission));
        var rows = rules.Tables.MissionKinomaru.Values.Where(row => rules.Tables.EventSchedule.IsActive(row.schedule_id) && (row.open_quest < 1 || Progress.IsCleared(account, row.open_quest))
            && (row.level_min < 1 || row.level_min <= account.shrine.level) && (row.level_max < 1 || account.shrine.level <= row.level_max)).ToList();
        while (offers.Count < rules[Id.CONSTANTS.KINOMARU_MISSION_COUNT])
        {
            rows.RemoveAll(row => offers.Exists(mission => mission.mission_id == row.id));
            if (rows.Count == 0)
            {
                return;
            }
            var own = rows.Where(row => row.level == account.shrine.level).ToList();
            var others = rows.Except(own).ToList();
            var row = rules.Random.Next(100) < rules[Id.CONSTANTS.KINOMARU_SAME_LEVEL] && own.Count > 0 || others.Count == 0
                ? Draw.One(own, rules.Random)
                : Draw.One(others, rules.Random);
            rows.Remove(row);
            if (Make(account, rules, row) is { } mission)
            {
                offers.Add(mission);
            }
        }
    }

    public static bool IsRunning(Api.CommonResultKinomaruMissionData mission)
        => mission.state is Api.KinomaruMissionState.STATE_SELECT or Api.KinomaruMissionState.STATE_CLEAR;

    /// <summary>Moves the running request by what something is worth to its target. Null when nothing moved.</summary>
    public static Api.CommonResultKinomaruMissionData? Count(Call call, Func<Id.KINOMARU_RANDOM_TYPE, int, long> worth)
    {
        if (call.Account.shrine_missions.Find(static mission => mission.state == Api.KinomaruMissionState.STATE_SELECT) is not { random: [var target, ..] } mission)
        {
            return null;
        }
        var (before, goal) = (mission.count, call.Tables.MissionKinomaru[mission.mission_id].goal);
        mission.count = (int)Math.Clamp(before + worth(call.Tables.MissionKinomaruRandomConditions[target.condition_id].conditions, target.target_id), before, goal);
        mission.state = mission.count >= goal ? Api.KinomaruMissionState.STATE_CLEAR : mission.state;
        return mission.count > before ? mission : null;
    }

    // Null for a request whose targets the player cannot meet yet.
    private static Api.CommonResultKinomaruMissionData? Make(Account account, Rules rules, MasterMissionKinomaru.Items row)
    {
        var targets = new List<Api.CommonResultKinomaruMissionRandomData>();
        foreach (var condition in rules.Tables.MissionKinomaruRandomConditions.Values.Where(condition => condition.kinomaru == row.id).OrderBy(static condition => condition.number))
        {
            var choice = rules.Tables.KinomaruRandom.Values
                .Where(target => target.type == condition.conditions && (target.open_quest < 1 || Progress.IsCleared(account, target.open_quest))).ToList();
            if (choice.Count == 0)
            {
                return null;
            }
            targets.Add(new() { condition_id = condition.id, target_id = Draw.One(choice, rules.Random).target_id });
        }
        var raise = rules.Tables.KinomaruStatusUp.Find(row.status_up);
        var names = raise == null ? [] : MasterKinomaruStatusUp.COLUMN.Where((_, i) => raise.Get(i) > 0).ToArray();
        return new()
        {
            mission_id = row.id,
            state = Api.KinomaruMissionState.STATE_NOT_SELECT,
            random = [.. targets],
            status = names.Length == 0 ? "" : Draw.One(names, rules.Random),
        };
    }
}
