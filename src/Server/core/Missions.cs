using Network;

namespace Server;

/// <summary>What a mission counts, by the number in its row.</summary>
public enum MissionCondition
{
    LOGIN_DAYS = 1,
    WIN_QUEST = 2,          // param_1: the area, 0 for any
    ENTER_HALL = 3,
    DUEL = 4,
    OTHER_MISSIONS = 5,     // achieved in the same tab
    FINISH_HUNT = 6,
    QUEST_CLEARED = 7,      // param_1: the quest
    CARDS_HELD = 8,
    CARD_LEVEL = 9,
    FLAG = 10,              // param_1: the flag
    TRAIN_CARD = 11,
    DELIVER_ITEM = 12,
    FELL_ENEMY = 13,
    DRAW_CARD = 18,         // 14 to 17 are counted by the shrine alone
    BUY = 19,
    POST = 20,
    BRING_GIFT = 21,
}

/// <summary>The player's missions. Some count what happens, the others follow from what the account holds.</summary>
public sealed class Missions(Call call)
{
    private readonly Dictionary<int, Api.CommonMissionResultData> changed_ = [];

    private Account Account => call.Account;

    private Rules Rules => call.Rules;

    /// <summary>Every mission on offer with how far it is.</summary>
    public Api.CommonMissionResultData[] All()
    {
        Derive();
        return [.. Rules.Tables.Mission.Values.Where(IsOffered).Select(Progress)];
    }

    /// <summary>Counts something that the player has just done.</summary>
    public void Count(MissionCondition condition, int quantity = 1, int param = 0)
    {
        foreach (var row in Rules.Tables.Mission.Values)
        {
            if (row.conditions == (int)condition && (row.param_1 == 0 || row.param_1 == param) && IsOffered(row))
            {
                Set(row, Progress(row).count + quantity);
            }
        }
        Shrine.Count(call, condition, quantity);
    }

    /// <summary>Gives the reward of an achieved mission, once.</summary>
    public void Take(MasterMission.Items row, Receipt receipt)
    {
        if (!CanTake(row))
        {
            throw new Forgery("MISSION");
        }
        receipt.Give(row.item_type_id, row.item_id, row.quantity, row.title);
        var mission = Progress(row);
        mission.fin = true;
        Keep(mission);
    }

    public bool CanTake(MasterMission.Items row)
    {
        Derive();
        return IsOffered(row) && Progress(row) is { fin: false } mission && mission.count >= row.goal;
    }

    /// <summary>The missions that this request has moved, null when it moved none.</summary>
    public Api.CommonMissionResultData[]? Changes()
    {
        Derive();
        return changed_.Count == 0 ? null : [.. changed_.Values];
    }

    private bool IsOffered(MasterMission.Items row)
    {
        var schedule = Rules.Tables.MissionTab[row.tab].schedule;
        return schedule == 0 || (Rules.Tables.MissionSchedule.Find(schedule) is { } offer
            && (Rules.Tables.EventSchedule.IsActive(offer.schedule_id) || Rules.Tables.EventSchedule.IsActive(offer.schedule_id_reward)));
    }

    private Api.CommonMissionResultData Progress(MasterMission.Items row)
        => Account.missions.Find(mission => mission.mission_id == row.id) ?? new() { mission_id = row.id };

    private void Derive()
    {
        foreach (var row in Rules.Tables.Mission.Values)
        {
            var count = (MissionCondition)row.conditions switch
            {
                MissionCondition.QUEST_CLEARED => Account.quests.Exists(quest => quest.id == row.param_1) ? 1 : 0,
                MissionCondition.CARDS_HELD => Account.cards.Count,
                MissionCondition.CARD_LEVEL => Account.cards.Select(static card => card.lv).DefaultIfEmpty().Max(),
                MissionCondition.FLAG => Account.flags.Contains(row.param_1) ? 1 : 0,
                MissionCondition.OTHER_MISSIONS => Rules.Tables.Mission.Values.Count(other => other.tab == row.tab && other.id != row.id && Progress(other).count >= other.goal),
                _ => 0,
            };
            if (count > 0 && IsOffered(row))
            {
                Set(row, count);
            }
        }
    }

    private void Set(MasterMission.Items row, int count)
    {
        var mission = Progress(row);
        count = Math.Min(count, row.goal);
        if (count > mission.count)
        {
            mission.count = count;
            Keep(mission);
        }
    }

    private void Keep(Api.CommonMissionResultData mission)
    {
        if (!Account.missions.Contains(mission))
        {
            Account.missions.Add(mission);
        }
        changed_[mission.mission_id] = mission;
    }
}
