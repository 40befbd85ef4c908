using Network;

namespace Server;

public static class TreasureHuntController
{
    private const int GRACE_SECONDS = 5;        // a device's clock may be that much ahead

    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetTreasureHuntList.SendData, ApiGetTreasureHuntList.ResultData>(ApiGetTreasureHuntList.method,
            static (call, _) => new() { treasure_hunts = Progress.Hunts(call) });
        endpoints.On<ApiTreasureHuntStart.SendData, ApiTreasureHuntStart.ResultData>(ApiTreasureHuntStart.method, Start);
        endpoints.On<ApiTreasureHuntShortcut.SendData, ApiTreasureHuntShortcut.ResultData>(ApiTreasureHuntShortcut.method, Shorten);
        endpoints.On<ApiTreasureHuntFinish.SendData, ApiTreasureHuntFinish.ResultData>(ApiTreasureHuntFinish.method, Finish);
    }

    /// <summary>The power that the client tells is what it shows: the server reckons with its own.</summary>
    private static ApiTreasureHuntStart.ResultData Start(Call call, ApiTreasureHuntStart.SendData send)
    {
        var account = call.Account;
        if (account.hunt != null || !Progress.IsOpen(call, call.Tables.TreasureHunt.Find(send.treasure_hunt_id)))
        {
            throw new Forgery("HUNT");
        }
        var leaders = send.leader_uids ?? [];
        if (leaders.Length is < 1 or > LeaderBonus.LEADERS || leaders.Distinct().Count() != leaders.Length || !leaders.All(uid => account.cards.Exists(card => card.uid == uid)))
        {
            throw new Forgery("LEADER");
        }
        account.hunt = HuntCourse.Begin(call, call.Tables.TreasureHunt[send.treasure_hunt_id], leaders);
        account.hunts.TryAdd(send.treasure_hunt_id, ApiGetTreasureHuntList.TreasureHuntState.ENABLED);
        return new() { start_data = account.hunt.course };
    }

    private static ApiTreasureHuntShortcut.ResultData Shorten(Call call, ApiTreasureHuntShortcut.SendData send)
    {
        var hunt = Running(call, send.log_id);
        var price = call.Tables.TreasureHuntShortcut.Find(call.Account.hunt_shortcuts + 1) ?? throw new Forgery("LIMIT");
        call.Receipt().Pay((int)Id.CURRENCY_TYPE.CURRENCY, price.cost);
        call.Account.hunt_shortcuts++;
        var receipt = Collect(call, hunt);
        return new() { reward = receipt.Data, clear = [.. hunt.clear], rare = [.. hunt.rare], drop = [.. hunt.drop], currency = receipt.Currency };
    }

    private static ApiTreasureHuntFinish.ResultData Finish(Call call, ApiTreasureHuntFinish.SendData send)
    {
        var hunt = Running(call, send.log_id);
        if (call.Now.AddSeconds(GRACE_SECONDS) < Rules.Time(hunt.course.card_results![^1].finish_at))
        {
            throw call.Early("TIME");
        }
        var receipt = Collect(call, hunt);
        return new() { reward = receipt.Data, clear = [.. hunt.clear], rare = [.. hunt.rare], drop = [.. hunt.drop] };
    }

    private static Hunt Running(Call call, long log_id) => call.Account.hunt is { } hunt && hunt.course.log_id == log_id ? hunt : throw new Forgery("HUNT");

    private static Receipt Collect(Call call, Hunt hunt)
    {
        var (account, receipt, row) = (call.Account, call.Receipt(), call.Tables.TreasureHunt.Find(hunt.course.treasure_hunt_id));
        foreach (var reward in (List<Api.CommonRewardItemResultData>)[.. hunt.rare, .. hunt.clear, .. hunt.drop])
        {
            receipt.Give(reward.type, reward.iid, reward.qty, row?.name ?? "");
        }
        account.hunt = null;
        if (hunt.course.card_results![^1].is_clear)
        {
            account.hunts[hunt.course.treasure_hunt_id] = ApiGetTreasureHuntList.TreasureHuntState.COMPLETED;
        }
        call.Missions.Count(MissionCondition.FINISH_HUNT);
        return receipt;
    }
}
