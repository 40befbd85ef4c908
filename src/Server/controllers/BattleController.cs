using Network;

namespace Server;

/// <summary>Quests and who helps in them.</summary>
public static class BattleController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetOpenedQuest.SendData, ApiGetOpenedQuest.ResultData>(ApiGetOpenedQuest.method,
            static (call, _) => new() { quests = Progress.Quests(call), limits = Progress.Limits(call), areas = Progress.Areas(call) });
        endpoints.On<ApiGetSupportList.SendData, ApiGetSupportList.ResultData>(ApiGetSupportList.method, GetSupports);
        endpoints.On<ApiReceiveAreaRewards.SendData, ApiReceiveAreaRewards.ResultData>(ApiReceiveAreaRewards.method, TakeAreaRewards);
        endpoints.Later(ApiBattleStart.method, ApiBattleFinish.method, ApiBattleSkip.method, ApiRecoverQuestLimit.method);
    }

    /// <summary>Friends first, then the club, then others of about the player's level.</summary>
    private static ApiGetSupportList.ResultData GetSupports(Call call, ApiGetSupportList.SendData send)
    {
        var (account, rules) = (call.Account, call.Rules);
        var friends = account.follows.OrderBy(static _ => Random.Shared.Next()).Take(rules[Id.CONSTANTS.SUPPORT_FOLLOW_MAX]);
        var club = account.club_id == 0 ? [] : Club.Find(call.Store, account.club_id)!.members.Select(static member => member.uid)
            .OrderBy(static _ => Random.Shared.Next()).Take(rules[Id.CONSTANTS.SUPPORT_CLUB_MAX]);
        var known = friends.Concat(club).Where(uid => uid != account.uid).Distinct().ToList();
        var others = call.Players.All()
            .Where(player => player.uid != account.uid && !known.Contains(player.uid)
                && player.level >= account.level - rules[Id.CONSTANTS.RANDOM_SUPPORT_LEVEL_MINUS]
                && player.level <= account.level + rules[Id.CONSTANTS.RANDOM_SUPPORT_LEVEL_PLUS]
                && (player.is_neighbour || player.last_login.AddDays(rules[Id.CONSTANTS.RANDOM_SUPPORT_LOGIN]) > call.Now))
            .OrderBy(static _ => Random.Shared.Next()).Select(static player => player.uid);
        return new()
        {
            users = Profiles.Of(call, known.Concat(others).Take(rules[Id.CONSTANTS.SUPPORT_LIST_COUNT])),
            npc_ids = [.. rules.Tables.SupportNpc.Values.Where(static npc => npc.quest < 1).Select(static npc => npc.id)],
        };
    }

    private static ApiReceiveAreaRewards.ResultData TakeAreaRewards(Call call, ApiReceiveAreaRewards.SendData send)
    {
        var account = call.Account;
        var row = call.Tables.QuestAreaDifficulty.Find(send.area_difficulty_id) ?? throw new Refusal("AREA");
        var area = account.areas.Find(area => area.area == row.area && area.difficulty == (int)row.difficulty);
        if (area == null)
        {
            account.areas.Add(area = new() { area = row.area, difficulty = (int)row.difficulty, received_reward_nums = [] });
        }
        var stars = Progress.Stars(account, call.Rules, row);
        var receipt = call.Receipt();
        foreach (var num in send.reward_nums ?? [])
        {
            var (needed, type, id, quantity) = num switch
            {
                1 => (row.cnt1, row.type1, row.item_id1, row.qty1),
                2 => (row.cnt2, row.type2, row.item_id2, row.qty2),
                3 => (row.cnt3, row.type3, row.item_id3, row.qty3),
                _ => throw new Refusal("AREA"),
            };
            if (stars < needed || area.received_reward_nums!.Contains(num))
            {
                throw new Refusal("AREA");
            }
            area.received_reward_nums = [.. area.received_reward_nums!, num];
            receipt.Send((int)type, id, quantity, call.Tables.QuestArea[row.area].name);
        }
        return new() { reward = receipt.Data };
    }
}
