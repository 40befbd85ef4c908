/*
 * Asks for the player's characters; the answer gives each one's id and experience, without levels.
 */
namespace Network;

public sealed class ApiUserCharaList()
    : Api<ApiUserCharaList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_chara/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCharaResultData[]? charas;
    }
}
