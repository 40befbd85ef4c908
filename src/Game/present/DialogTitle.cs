/// <summary>Shows titles that the player has just earned.</summary>
public sealed class DialogTitle(Network.Api.CommonTitleResultData[]? data, Action? end_action) : RewardPages(data?.Length ?? 0, end_action)
{
    private protected override void ShowIcon(int index, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon)
        => IconUtil.SetRewardIcon(ae_icon, atlas_icon, (int)Id.ITEM_TYPES.TITLE, data![index].title_id, -1);

    private protected override void Head(Qx.AePlayer ae)
    {
        ae["TextSub"].Visible = ae["TitlePresent"].Visible = false;
        ae["TitleTitle"].Visible = true;
    }
}
