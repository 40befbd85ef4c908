/// <summary>The one rule by which both shops refuse an offer.</summary>
internal static class ShopLimit
{
    public static MasterEventLimit.Items? Get(int limit_id) => limit_id >= 1 ? MasterData.EventLimit[limit_id] : null;

    /// <summary>The first limit that is set decides: count, lowest level, highest level.</summary>
    public static bool IsOver(int buy, int count_limit, MasterEventLimit.Items? limit)
    {
        if (count_limit > 0)
        {
            return buy >= count_limit;
        }
        return limit switch
        {
            { lv_min: > 0 } => UserData.Player.Lv < limit.lv_min,
            { lv_max: > 0 } => UserData.Player.Lv > limit.lv_max,
            _ => false,
        };
    }

    /// <summary>When a shut offer opens: with the player's level, or after a while.</summary>
    public static string TellShut(int count_limit, MasterEventLimit.Items? limit, DateTime next) => count_limit < 1 && limit is { lv_min: > 0 and var level }
        ? GameUtil.Text(Id.SYSTEM_TEXT.SHOP_FROM_LEVEL, level)
        : GameUtil.Text(Id.SYSTEM_TEXT.SHOP_WAIT_REFLESH, GameUtil.GetRemainTime(next - GameUtil.NowTime));
}
