using Network;

namespace Server;

/// <summary>The shrine's requests.</summary>
public static class KinomaruController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserKinomaruDatas.SendData, ApiUserKinomaruDatas.ResultData>(ApiUserKinomaruDatas.method, static (call, _) =>
        {
            var account = call.Account;
            var is_first = account.shrine_visit != call.Today;
            account.shrine_visit = call.Today;
            return new() { kinomaru = account.shrine, kinomaru_missions = [.. account.shrine_missions], day_first = is_first };
        });
        endpoints.On<ApiUserKinomaruStatus.SendData, ApiUserKinomaruStatus.ResultData>(ApiUserKinomaruStatus.method,
            static (call, _) => new() { status = [.. call.Account.shrine_statuses] });
        endpoints.On<ApiSelectKinomaruMission.SendData, ApiSelectKinomaruMission.ResultData>(ApiSelectKinomaruMission.method, Select);
        endpoints.On<ApiReloadKinomaruMission.SendData, ApiReloadKinomaruMission.ResultData>(ApiReloadKinomaruMission.method, Reload);
        endpoints.On<ApiCancelKinomaruMission.SendData, ApiCancelKinomaruMission.ResultData>(ApiCancelKinomaruMission.method, static (call, send) =>
        {
            var mission = call.Account.shrine_missions.Find(mission => mission.mission_id == send.mission_id && Shrine.IsRunning(mission)) ?? throw new Forgery("SHRINE");
            (mission.state, mission.count) = (Api.KinomaruMissionState.STATE_NOT_SELECT, 0);
            return new();
        });
        endpoints.On<ApiKinomaruItemDelivery.SendData, ApiKinomaruItemDelivery.ResultData>(ApiKinomaruItemDelivery.method, Deliver);
        endpoints.On<ApiGetKinomaruMissionReward.SendData, ApiGetKinomaruMissionReward.ResultData>(ApiGetKinomaruMissionReward.method, static (call, send) =>
        {
            var mission = call.Account.shrine_missions.Find(mission => mission.mission_id == send.mission_id && mission.state == Api.KinomaruMissionState.STATE_CLEAR)
                ?? throw new Forgery("SHRINE");
            var goods = call.Receipt();
            var status = Shrine.Raise(call, mission);
            var next = Shrine.Finish(call, mission, goods);
            return new() { kinomaru = call.Account.shrine, status = status, new_mission = next, rewards = goods.Data };
        });
    }

    /// <summary>Beyond the day's free requests each one costs more than the last.</summary>
    private static ApiSelectKinomaruMission.ResultData Select(Call call, ApiSelectKinomaruMission.SendData send)
    {
        var account = call.Account;
        var mission = account.shrine_missions.Find(mission => mission.mission_id == send.mission_id);
        if (mission?.state != Api.KinomaruMissionState.STATE_NOT_SELECT || account.shrine_missions.Exists(Shrine.IsRunning))
        {
            throw new Forgery("SHRINE");
        }
        var receipt = call.Receipt();
        if (account.shrine.select_count >= call.Rules[Id.CONSTANTS.KINOMARU_MISSION_DAY_LIMIT])
        {
            var row = call.Tables.KinomaruAddCost.Values.ElementAtOrDefault(account.shrine.add_count) ?? throw new Forgery("LIMIT");
            receipt.Pay((int)Id.CURRENCY_TYPE.CURRENCY, row.cost);
            account.shrine.add_count++;
        }
        account.shrine.select_count++;
        mission.state = Api.KinomaruMissionState.STATE_SELECT;
        return new() { kinomaru = account.shrine, currency = receipt.Data.currency };
    }

    private static ApiReloadKinomaruMission.ResultData Reload(Call call, ApiReloadKinomaruMission.SendData send)
    {
        var account = call.Account;
        if (account.shrine.reload_count > 0)
        {
            throw new Forgery("LIMIT");
        }
        var receipt = call.Receipt();
        receipt.Pay((int)Id.CURRENCY_TYPE.CURRENCY, call.Rules[Id.CONSTANTS.KINOMARU_MISSION_CHANGE_COST]);
        account.shrine.reload_count++;
        Shrine.Offer(account, call.Rules);
        return new() { kinomaru = account.shrine, kinomaru_missions = [.. account.shrine_missions], currency = receipt.Data.currency };
    }

    /// <summary>What was asked for is taken, all of it or nothing.</summary>
    private static ApiKinomaruItemDelivery.ResultData Deliver(Call call, ApiKinomaruItemDelivery.SendData send)
    {
        var mission = call.Account.shrine_missions.Find(mission => mission.mission_id == send.mission_id && Shrine.IsRunning(mission)) ?? throw new Forgery("SHRINE");
        var row = call.Tables.MissionKinomaru[mission.mission_id];
        if (row.type != Id.KINOMARU_TYPE.ITEM_DELIVERY)
        {
            throw new Forgery("SHRINE");
        }
        Receipt goods = call.Receipt(), price = call.Receipt();
        foreach (var target in mission.random ?? [])
        {
            price.TakeItem(target.target_id, row.goal);
            call.Missions.Count(MissionCondition.DELIVER_ITEM, row.goal);
        }
        var next = Shrine.Finish(call, mission, goods);
        return new() { kinomaru = call.Account.shrine, use_items = price.Data, rewards = goods.Data, new_mission = next };
    }
}
