using Network;

namespace Server;

public static class TreasureHuntController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiGetTreasureHuntList.SendData, ApiGetTreasureHuntList.ResultData>(ApiGetTreasureHuntList.method,
            static (call, _) => new() { treasure_hunts = Progress.Hunts(call) });
        endpoints.Later(ApiTreasureHuntStart.method, ApiTreasureHuntShortcut.method, ApiTreasureHuntFinish.method);
    }
}
