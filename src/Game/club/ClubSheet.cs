using QxUtil;

/// <summary>A player as a row of the club's lists shows them.</summary>
public static class ClubSheet
{
    /// <summary>Among the members, and among those who want to be.</summary>
    public static readonly Layers LARGE = new(
        AeId.UserSheet1.Icon128, AeId.UserSheet1.TextName, AeId.UserSheet1.TextUserName, AeId.UserSheet1.TextUserLv, AeId.UserSheet1.TextTotalStrength, AeId.UserSheet1.TextLogin);

    /// <summary>In windows that ask for one of them.</summary>
    public static readonly Layers SMALL = new(
        AeId.UserSheet2.Icon128, AeId.UserSheet2.TextName, AeId.UserSheet2.TextUserName, AeId.UserSheet2.TextUserLv, AeId.UserSheet2.TextTotalStrength, AeId.UserSheet2.TextLogin);

    /// <param name="cell">One with the animation of the favourite card's icon as its only child.</param>
    /// <param name="layers">Where things are on it.</param>
    /// <param name="user">Who is shown.</param>
    public static void Fill(AeScrollElement cell, Layers layers, Network.Api.CommonOtherUserResultData user)
    {
        var (ae, icon) = (cell.Ae!, cell.ChildAe![0]);
        ae[layers.Icon].AePlayer = icon;
        icon.Play();
        IconUtil.SetFavoriteCardIcon(icon, cell.ChildAtlas![0], user.card);
        ae[layers.Titles].String = MasterData.Titles[user.title_id1, user.title_id2, user.title_id3];
        ae[layers.Name].String = user.name ?? "";
        ae[layers.Lv].String = $"{user.lv}";
        ae[layers.Power].String = user.total_power.ToComma();
        ae[layers.Login].String = GameUtil.Text(Id.SYSTEM_TEXT.CLUB_LAST_LOGIN, GameUtil.GetLoginDateText(user.login_at ?? ""));
    }

    public sealed record Layers(int Icon, int Titles, int Name, int Lv, int Power, int Login);
}
