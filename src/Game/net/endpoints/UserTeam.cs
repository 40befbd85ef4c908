/*
 * Requests on the player's saved parties: listing, filling and renaming. Editing names the party
 * by its number, but renaming names it by its uid, so a caller needs the list, which gives both.
 */
namespace Network;

public sealed class ApiUserTeamEdit(int team_num, Api.CommonTeamSlotData[] slot_datas)
    : Api<ApiUserTeamEdit.ResultData>(method, Pack(new SendData { team_num = team_num, slot_datas = slot_datas }), tolerant: true)
{
    public const string method = "user_team/edit";

    public sealed class SendData
    {
        public int team_num;    // 0 to 9
        /// <summary>
        /// Just the filled slots, each with its own slot number 0 to 4, so position in the array
        /// means nothing.
        /// </summary>
        public CommonTeamSlotData[]? slot_datas;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiTeamNameChange(long team_uid, string name)
    : Api<ApiTeamNameChange.ResultData>(method, Pack(new SendData { team_uid = team_uid, name = name }))
{
    public const string method = "user_team/change_name";

    public sealed class SendData
    {
        public long team_uid;
        public string? name;
    }

    public sealed class ResultData : ResultBodyBase
    {
        /// <summary>
        /// Check this first: a refused name still arrives as a normal answer, and empty_check has
        /// meaning only then.
        /// </summary>
        public bool success;
        public bool empty_check;    // on refusal: true for a bad name, false for an empty one
    }
}

public sealed class ApiUserTeamList()
    : Api<ApiUserTeamList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_team/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonTeamData[]? teams;
    }
}
