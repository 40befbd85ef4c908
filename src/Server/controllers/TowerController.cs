using Network;

namespace Server;

public static class TowerController
{
    private const int SLOTS = 5;

    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserTowerDatas.SendData, ApiUserTowerDatas.ResultData>(ApiUserTowerDatas.method,
            static (call, _) => new() { cards = [], towers = Towers(call), teams = [.. call.Account.tower_teams] });
        endpoints.On<ApiTowerTeamEdit.SendData, ApiTowerTeamEdit.ResultData>(ApiTowerTeamEdit.method, Edit);
        endpoints.On<ApiTowerClearTeams.SendData, ApiTowerClearTeams.ResultData>(ApiTowerClearTeams.method, static (_, _) => new() { teams = [] });        // nobody has cleared a floor
        endpoints.Later(ApiTowerCardRecover.method, ApiTowerBattleStart.method, ApiTowerBattleFinish.method);
    }

    public static Api.CommonResultTowerData[] Towers(Call call) =>
    [
        .. call.Tables.Event.Values.Where(static row => row.type == Id.EVENT_TYPE.TOWER && row.IsActive)
            .Select(static row => new Api.CommonResultTowerData { event_id = row.id, time = "" }),
    ];

    private static ApiTowerTeamEdit.ResultData Edit(Call call, ApiTowerTeamEdit.SendData send)
    {
        var account = call.Account;
        var slots = send.slot_datas ?? [];
        var is_fit = Array.Exists(Towers(call), tower => tower.event_id == send.event_id)
            && slots.All(static slot => slot is { slot: >= 0 and < SLOTS, battle_num: >= 0 })
            && slots.Select(static slot => (slot.battle_num, slot.slot)).Distinct().Count() == slots.Length
            && Slots.AreOwned(call, [.. slots.Select(static slot => (slot.card_uid, slot.subs))]);
        if (!is_fit)
        {
            throw new Refusal("TEAM");
        }
        var team = account.tower_teams.Find(team => team.event_id == send.event_id);
        if (team == null)
        {
            account.tower_teams.Add(team = new() { uid = call.NextUid(), event_id = send.event_id });
        }
        team.slots = slots;
        return new();
    }
}
