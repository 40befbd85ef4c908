/// <summary>
/// Milestones of a player's way, told by tokens that master data choose. There is no service to tell: the tokens are kept for whoever checks
/// the table, and nothing leaves the device.
/// </summary>
public static class AdjustUtil
{
    private static readonly List<string> sent_ = [];

    public static string AppToken { get; set; } = "q7wkz3rfd2hn";

    /// <summary>Tokens since the program started, oldest first.</summary>
    public static IReadOnlyList<string> Sent => sent_;

    public static void Init() => sent_.Clear();

    public static void TrackEvent(string token) => sent_.Add(token);

    /// <summary>Once for each account: the flag remembers it.</summary>
    public static void CheckOnce(Id.FLAGS flag)
    {
        if (!UserData.Flags[flag] && Find(Id.ADJUST_TYPE.ONCE, (int)flag) is { } row)
        {
            TrackEvent(row.token);
            UserData.Flags.Complete((int)flag, null);
        }
    }

    public static void CheckScenario(int story_id) => Check(Id.ADJUST_TYPE.SCENARIO, story_id, 1);

    public static void CheckPayItem(int pay_shop_id) => Check(Id.ADJUST_TYPE.PAYSHOP, pay_shop_id, 1);

    /// <summary>Once for each account and event.</summary>
    public static void CheckEventJoin(int ev_id)
    {
        if (Find(Id.ADJUST_TYPE.EVENT, ev_id, only_new: true) is { } row)
        {
            TrackEvent(row.token);
            UserData.Flags.Complete(row.param2, null);
        }
    }

    public static void CheckEventClear(int story_id) => Check(Id.ADJUST_TYPE.EVENT_CLEAR, story_id, 1);

    /// <summary>Once for each of the <paramref name="count"/> draws.</summary>
    public static void CheckGacha(int gacha_id, int count) => Check(Id.ADJUST_TYPE.GACHA, gacha_id, count);

    private static void Check(Id.ADJUST_TYPE type, int param1, int count)
    {
        if (Find(type, param1) is { } row)
        {
            for (var i = 0; i < count; i++)
            {
                TrackEvent(row.token);
            }
        }
    }

    private static MasterAdjustTrack.Items? Find(Id.ADJUST_TYPE type, int param1, bool only_new = false)
    {
        foreach (var row in MasterData.AdjustTrack.Values)
        {
            if (row.type == type && row.Enable && row.param1 == param1 && !(only_new && UserData.Flags[row.param2]))
            {
                return row;
            }
        }
        return null;
    }
}
