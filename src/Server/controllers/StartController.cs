using Network;

namespace Server;

/// <summary>What a client asks before it knows anything: where the game lives, which versions are current, what time it is.</summary>
public sealed class StartController(GameServer server)
{
    public void Register(Endpoints endpoints)
    {
        endpoints.Open<ApiGetProjectUrl.SendData, ApiGetProjectUrl.ResultData>(ApiGetProjectUrl.method, GetProjectUrl);
        endpoints.Open<ApiCheckVersion.SendData, ApiCheckVersion.ResultData>(ApiCheckVersion.method, CheckVersion);
        endpoints.Open<ApiGetServerTime.SendData, ApiGetServerTime.ResultData>(ApiGetServerTime.method, GetServerTime);
    }

    private ApiGetProjectUrl.ResultData GetProjectUrl(Call call, ApiGetProjectUrl.SendData send) => new()
    {
        api_url = server.Address,
        web_url = server.Address + "web/",
        resource_url = server.Address.TrimEnd('/'),
    };

    private ApiCheckVersion.ResultData CheckVersion(Call call, ApiCheckVersion.SendData send)
    {
        server.Renew();     // the game reads the master data next
        return new()
        {
            check = server.Faults.Maintenance == null ? 0 : 1,
            maintenance_msg = server.Faults.Maintenance,
            resver = call.Rules.ResourceVersion,
            pkgver = Qx.Define.VERSION,
            master_version = call.Rules.Version,
            versions = [server.Faults.OtherVersion ?? Qx.Define.VERSION],
        };
    }

    private static ApiGetServerTime.ResultData GetServerTime(Call call, ApiGetServerTime.SendData send)
        => new() { time = Rules.Text(call.Now) };
}
