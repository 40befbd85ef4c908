using MessagePack;

namespace Network;

/// <summary>The first request of all: asks the project manager where the game lives.</summary>
public sealed class ApiGetProjectUrl : Api<ApiGetProjectUrl.ResultData>
{
    public const string method = "api/get_project_url";

    public ApiGetProjectUrl()
        : base(URL, method, Pack(new SendData { project = Qx.Define.PROJECT, version = Qx.Define.VERSION }), AESManager.AESType.PROJECT_MANAGER)
        => InfinityRetry = true;

    public static string URL => ServerSetting.PROJECT_MANAGER;

    public sealed class SendData
    {
        public string? project;
        public string? version;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int result;      // 0: open; anything else: maintenance
        public string? api_url;
        public string? web_url;
        public string? resource_url;
    }
}

/// <summary>Asks which versions of program, assets and master data are current.</summary>
public sealed class ApiCheckVersion : Api<ApiCheckVersion.ResultData>
{
    public const string method = "sys/check_version";

    /// <param name="hash">The account kept on this device; empty for a new player.</param>
    public ApiCheckVersion(string hash) : base(method, Pack(new SendData { os = WebUtility.GetOs(), hash = hash })) => InfinityRetry = true;

    public sealed class SendData
    {
        public string? os;
        public string? hash;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int check;       // not 0: maintenance
        public string? maintenance_msg;
        public string? resver;
        public string? pkgver;
        public string? master_version;
        [Key("vers")] public string[]? versions;    // of the program; absent: any will do
    }
}

public sealed class ApiGetServerTime()
    : Api<ApiGetServerTime.ResultData>(method, Pack(new SendData()))
{
    public const string method = "sys/get_server_time";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public string? time;
    }
}
