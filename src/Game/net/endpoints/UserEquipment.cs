/*
 * Asks for the player's equipment; the answer gives each stack's uid, equipment id, quantity and
 * new mark.
 */
namespace Network;

public sealed class ApiUserEquipList()
    : Api<ApiUserEquipList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_equipment/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonEquipmentResultData[]? equips;
    }
}
