using Network;

namespace Server;

public static class PvpController
{
    private const int SLOTS = 5;

    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiPvpTeamList.SendData, ApiPvpTeamList.ResultData>(ApiPvpTeamList.method, static (call, _) => new() { teams = [.. call.Account.pvp_teams] });
        endpoints.On<ApiPvpTeamEdit.SendData, ApiPvpTeamEdit.ResultData>(ApiPvpTeamEdit.method, static (call, send) =>
        {
            var account = call.Account;
            var slots = Slots.Check(call, send.slot_datas, SLOTS);
            var team = account.pvp_teams.Find(team => team.is_defense == send.is_defense);
            if (team == null)
            {
                account.pvp_teams.Add(team = new() { uid = call.NextUid(), is_defense = send.is_defense });
            }
            team.slots = slots;
            return new();
        });
        endpoints.On<ApiGetPvpLogs.SendData, ApiGetPvpLogs.ResultData>(ApiGetPvpLogs.method, static (_, _) => new() { offense = [], defense = [], mock = [] });     // nobody has fought yet
        endpoints.On<ApiGetOldRankings.SendData, ApiGetOldRankings.ResultData>(ApiGetOldRankings.method, static (_, _) => new() { ranks = [] });
        endpoints.Later(
            ApiGetPvpDatas.method, ApiGetTopRanking.method, ApiPvpStart.method, ApiPvpFinish.method, ApiMockPvpFinish.method, ApiRecoverPvpLimit.method,
            ApiResetCoolTime.method);
    }
}
