using Network;

namespace Server;

public static class TeamController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserTeamList.SendData, ApiUserTeamList.ResultData>(ApiUserTeamList.method, static (call, _) => new() { teams = [.. call.Account.teams] });
        endpoints.On<ApiUserTeamEdit.SendData, ApiUserTeamEdit.ResultData>(ApiUserTeamEdit.method, static (call, send) =>
        {
            var team = call.Account.teams.Find(team => team.num == send.team_num) ?? throw new Forgery("TEAM");
            team.slots = Slots.Check(call, send.slot_datas, TeamData.MAX_SLOT);
            call.Account.deeds.Add(Id.FLAGS.TUTORIAL_MISSION_TEAM);
            if (Array.Exists(team.slots, static slot => slot.subs is { Length: > 0 }))
            {
                call.Account.deeds.Add(Id.FLAGS.TUTORIAL_MISSION_SUBSLOT);
            }
            return new();
        });
        endpoints.On<ApiTeamNameChange.SendData, ApiTeamNameChange.ResultData>(ApiTeamNameChange.method, static (call, send) =>
        {
            var team = call.Account.teams.Find(team => team.uid == send.team_uid) ?? throw new Forgery("TEAM");
            if (Names.IsEmpty(send.name) || !Names.IsFit(send.name, call.Rules[Id.CONSTANTS.TEAM_NAME_MAX]))
            {
                return new() { empty_check = !Names.IsEmpty(send.name) };
            }
            team.name = send.name;
            return new() { success = true, empty_check = true };
        });
    }
}
