using Network;

namespace Server;

public static class SealController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserSealList.SendData, ApiUserSealList.ResultData>(ApiUserSealList.method, static (call, _) => new() { seals = [.. call.Account.seals] });
        endpoints.On<ApiSealFavorite.SendData, ApiSealFavorite.ResultData>(ApiSealFavorite.method, static (call, send) =>
        {
            (call.Account.seals.Find(seal => seal.uid == send.seal_uid) ?? throw new Refusal("SEAL")).is_favorite = send.is_favorite;
            return new();
        });
        endpoints.On<ApiSealNewFlagDown.SendData, ApiSealNewFlagDown.ResultData>(ApiSealNewFlagDown.method, static (call, send) =>
        {
            call.Account.seals.FindAll(seal => (send.seal_uids ?? []).Contains(seal.uid)).ForEach(static seal => seal.is_new = false);
            return new();
        });
        endpoints.Later(ApiSealLvUp.method, ApiSealRankUp.method, ApiSealSkillLvUp.method);
    }
}
