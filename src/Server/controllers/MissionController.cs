using Network;

namespace Server;

public static class MissionController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiMissionList.SendData, ApiMissionList.ResultData>(ApiMissionList.method, static (call, _) => new() { missions = call.Missions.All() });
        endpoints.On<ApiGetMissionReward.SendData, ApiGetMissionReward.ResultData>(ApiGetMissionReward.method, static (call, send) =>
        {
            var receipt = call.Receipt();
            call.Missions.Take(call.Tables.Mission.Find(send.mission_id) ?? throw new Forgery("MISSION"), receipt);
            return new() { reward = receipt.Data };
        });
        endpoints.On<ApiGetMissionRewardAll.SendData, ApiGetMissionRewardAll.ResultData>(ApiGetMissionRewardAll.method, static (call, send) =>
        {
            var receipt = call.Receipt();
            var taken = call.Tables.Mission.Values.Where(row => row.tab == send.tab_id && call.Missions.CanTake(row)).ToList();
            if (taken.Count == 0)
            {
                throw new Forgery("MISSION");
            }
            taken.ForEach(row => call.Missions.Take(row, receipt));
            return new() { rewards = receipt.Data, mission_ids = [.. taken.Select(static row => row.id)] };
        });
    }
}
