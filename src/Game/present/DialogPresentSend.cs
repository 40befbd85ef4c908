/// <summary>Shows what was put into the present box.</summary>
public sealed class DialogPresentSend(Network.Api.CommonRewardItemResultData[]? data, Action? end_action) : RewardPages(data?.Length ?? 0, end_action)
{
    /// <summary>The same, if there is any.</summary>
    public static void Tell(Network.Api.CommonRewardItemResultData[]? presents, Action on_end)
    {
        if (presents is { Length: > 0 })
        {
            _ = new DialogPresentSend(presents, on_end);
        }
        else
        {
            on_end();
        }
    }

    private protected override void ShowIcon(int index, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon) => IconUtil.SetRewardIcon(ae_icon, atlas_icon, data![index]);
}
