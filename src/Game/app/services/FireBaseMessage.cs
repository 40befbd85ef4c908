/// <summary>
/// What the push service would be told. A desktop has none, so the wishes are only kept; nothing leaves the device.
/// </summary>
public static class FireBaseMessage
{
    public const string TOPIC = "notification";

    private static readonly Dictionary<string, string> properties_ = [];
    private static readonly HashSet<string> topics_ = [];

    public static IReadOnlyDictionary<string, string> Properties => properties_;

    public static IReadOnlySet<string> Topics => topics_;

    public static void Start()
    {
        properties_.Clear();
        topics_.Clear();
    }

    /// <summary>The player's choice on the options screen.</summary>
    public static void ChangePushNotification(bool enable)
    {
        properties_["PushNotification"] = enable ? "true" : "false";
        _ = enable ? topics_.Add(TOPIC) : topics_.Remove(TOPIC);
    }
}
