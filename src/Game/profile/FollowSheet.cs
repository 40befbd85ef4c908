using QxUtil;

/// <summary>A player as a house in the street: the favourite card at the window, and behind three shutters the cards on loan.</summary>
public static class FollowSheet
{
    /// <summary>In the street itself.</summary>
    public static readonly Layers ROW = new(
        AeId.FollowListSheet.MainIcon, [AeId.FollowListSheet.SupportIcon1, AeId.FollowListSheet.SupportIcon2, AeId.FollowListSheet.SupportIcon3], AeId.FollowListSheet.EachFollowIcon,
        AeId.FollowListSheet.TextUserName, AeId.FollowListSheet.TextName, AeId.FollowListSheet.TextStrength, AeId.FollowListSheet.TextComment, AeId.FollowListSheet.TextLogin);

    /// <summary>Alone, on a screen or in a window.</summary>
    public static readonly Layers SINGLE = new(
        AeId.FollowUserSheet.MainIcon, [AeId.FollowUserSheet.SupportIcon1, AeId.FollowUserSheet.SupportIcon2, AeId.FollowUserSheet.SupportIcon3], AeId.FollowUserSheet.EachFollowIcon,
        AeId.FollowUserSheet.TextUserName, AeId.FollowUserSheet.TextName, AeId.FollowUserSheet.TextStrength, AeId.FollowUserSheet.TextComment, AeId.FollowUserSheet.TextLogin);

    /// <summary>The animations that a sheet borrows: the favourite card, then the cards on loan.</summary>
    public static readonly Id.Ae[] ICONS = [Id.Ae.IconChara192, Id.Ae.IconChara096, Id.Ae.IconChara096, Id.Ae.IconChara096];

    /// <param name="ae">The sheet.</param>
    /// <param name="layers">Where things are on it.</param>
    /// <param name="user">Who is shown.</param>
    /// <param name="icons">As <see cref="ICONS"/> says.</param>
    /// <param name="atlas_icon">Their pictures.</param>
    /// <param name="is_mutual">Both follow each other.</param>
    public static void Fill(Qx.AePlayer ae, Layers layers, Network.Api.CommonOtherUserResultData user, Qx.AePlayer[] icons, Qx.Atlas atlas_icon, bool is_mutual)
    {
        ae[layers.Icon].AePlayer = icons[0];
        icons[0].Play();
        IconUtil.SetFavoriteCardIcon(icons[0], atlas_icon, user.card);
        var supports = UIFollowTop.ConvertSupportData(user.supports);
        for (var i = 0; i < supports.Length; i++)
        {
            var icon = icons[i + 1];
            ae[layers.Supports[i]].AePlayer = icon;
            if (supports[i].Main is { } card)
            {
                icon.Play();
                IconUtil.SetCardIcon(icon, atlas_icon, card, false);
            }
            else
            {
                icon.Stop();
            }
        }
        ae[layers.Mutual].Visible = is_mutual;
        ae[layers.Name].String = user.name ?? "";
        ae[layers.Titles].String = MasterData.Titles[user.title_id1, user.title_id2, user.title_id3];
        ae[layers.Power].String = user.total_power.ToComma();
        ae[layers.Comment].String = user.text ?? "";
        ae[layers.Login].String = GameUtil.Text(Id.SYSTEM_TEXT.FOLLOW_LAST_LOGIN, GameUtil.GetLoginDateText(user.login_at ?? ""));
    }

    public sealed record Layers(int Icon, int[] Supports, int Mutual, int Name, int Titles, int Power, int Comment, int Login);
}
