using Engine;

/// <summary>Every address that the game talks to. The project manager names the live ones at start-up.</summary>
public static class ServerSetting
{
    public const string RESOURCE_DATA_FOLDER = "/Resource/";
    public const string MASTER_DATA_FOLDER = "/MasterData/";
    public const string PROJECT_DEV = "tvln-dev/o";
    public const string PROJECT_STG = "tvln-stg/o";

    private const string BUCKET = "https://storage.example.com/b/";

    private static readonly string[] url_res_ =
    [
        "https://content.example.com",
        BUCKET,
        BUCKET,
        "http://develop.example.com/",
        "",
    ];

    private static readonly string[] url_api_ =
    [
        "https://api.example.com/",
        "https://api.staging.example.com/",
        "https://api.develop.example.com/",
        "http://localhost:10080/",
    ];

    private static readonly string[] url_web_ =
    [
        "https://web.example.com/",
        "https://web.staging.example.com/",
        "https://web.develop.example.com/",
        "http://localhost:10080/web/",
    ];

    private static Id.Resource resource_env_;
    private static Id.Server server_env_;

    /// <summary>Where the first request goes; set by the start program. Ends in "/"; empty while it is not known yet.</summary>
    public static string PROJECT_MANAGER { get; set; } = "http://localhost:10080/";

    /// <summary>Known after the version check.</summary>
    public static string MasterVersion { get; set; } = "";

    /// <summary>Folder of the downloaded assets, without a "/" at its end.</summary>
    public static string ResourceUrl { get; private set; } = "";

    public static string ApiUrl { get; private set; } = "";

    public static string WebUrl { get; private set; } = "";

    public static string ResourceBaseUrl { get; private set; } = "";

    /// <summary>Folder of the master-data file, with a "/" at its end.</summary>
    public static string MasterDataUrl { get; private set; } = "";

    public static Id.Resource ResourceEnv => resource_env_;

    public static Id.Server ServerEnv => server_env_;

    public static void Init() => SetupUrl();

    public static void OnDestroy()
    {
    }

    public static void UpdateEnv() => (resource_env_, server_env_) = (Id.Resource.ORACLE, Id.Server.RELEASE);

    public static void ProjectManagerSet(string api_url, string web_url, string res_url)
        => (ApiUrl, WebUrl, ResourceBaseUrl) = (api_url, web_url, res_url);

    /// <summary>Takes over new versions and bases into the addresses made of them.</summary>
    public static void SetupUrl()
    {
        SetupVersion();
        if (server_env_ != Id.Server.RELEASE)
        {
            ApiUrl = url_api_[(int)server_env_];
            WebUrl = url_web_[(int)server_env_];
        }
    }

    public static void SetupVersion()
    {
        UpdateEnv();
        var version = Qx.Define.RES_VERSION;
        var master = MASTER_DATA_FOLDER + MasterVersion + "/";
        var live = server_env_ == Id.Server.RELEASE ? ResourceBaseUrl : url_res_[(int)Id.Resource.ORACLE];
        (ResourceUrl, MasterDataUrl) = resource_env_ switch
        {
            Id.Resource.ORACLE => (live + RESOURCE_DATA_FOLDER + version, live + master),
            Id.Resource.ORACLE_DEV => (BUCKET + PROJECT_DEV + RESOURCE_DATA_FOLDER + version, BUCKET + PROJECT_DEV + master),
            Id.Resource.ORACLE_STG => (BUCKET + PROJECT_STG + RESOURCE_DATA_FOLDER + version, BUCKET + PROJECT_STG + master),
            Id.Resource.QX_DEV => (url_res_[(int)Id.Resource.QX_DEV] + "tvln/" + version, url_res_[(int)Id.Resource.ORACLE] + PROJECT_DEV + master),
            _ => ("", new Uri(Path.GetFullPath(Folders.Package + "..") + MASTER_DATA_FOLDER).AbsoluteUri),
        };
    }
}
