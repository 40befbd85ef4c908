using Network;

namespace Server;

/// <summary>One-time steps of the player; a flag that is set stays set.</summary>
public static class FlagController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiFlagList.SendData, ApiFlagList.ResultData>(ApiFlagList.method, static (call, _) => new() { flag_ids = [.. call.Account.flags] });
        endpoints.On<ApiFlagComplete.SendData, ApiFlagComplete.ResultData>(ApiFlagComplete.method, static (call, send) =>
        {
            Complete(call, send.flag_id);
            return new();
        });
        endpoints.On<ApiFlagCompleteMulti.SendData, ApiFlagCompleteMulti.ResultData>(ApiFlagCompleteMulti.method, static (call, send) =>
        {
            Array.ForEach(send.flag_ids ?? [], flag => Complete(call, flag));
            return new();
        });
    }

    private static void Complete(Call call, int flag)
    {
        if (flag == (int)Id.FLAGS.TUTORIAL_MISSION_INHERIT)
        {
            if (!TransferController.HasCode(call))
            {
                return;     // a device tells it at each login as long as it remembers a code, also one that is lost here: that must keep nobody out
            }
        }
        else if (call.Tables.Flags.Find(flag) is not { } row || (row.type == Id.FLAG_TYPES.TUTORIAL_MISSION && !call.Account.deeds.Contains((Id.FLAGS)flag)))
        {
            throw new Forgery("FLAG");
        }
        call.Account.flags.Add(flag);
    }
}
