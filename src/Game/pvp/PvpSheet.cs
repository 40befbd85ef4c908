using System.Globalization;
using QxUtil;
using Sheet = AeId.PvPUserSheet;

/// <summary>Fills what shows an opponent: a banner on the bridge, or a line of a list.</summary>
public static class PvpSheet
{
    private static readonly int[] SLOT_LAYER = [Sheet.SubIconpos1, Sheet.SubIconpos2, Sheet.SubIconpos3, Sheet.SubIconpos4, Sheet.SubIconpos5];
    private static readonly int[] HIDE_LAYER =
        [Sheet.UnitSlotQuestion1, Sheet.UnitSlotQuestion2, Sheet.UnitSlotQuestion3, Sheet.UnitSlotQuestion4, Sheet.UnitSlotQuestion5];

    public static void SetBanner(Qx.AePlayer ae, ReadOnlySpan<Qx.AePlayer> icons, Qx.Atlas atlas_icon, PvpTeamData team)
    {
        SetTexts(ae, Sheet.TextUserName1, Sheet.TextName1, Sheet.TextUserLv1, Sheet.TextPower1, team);
        ae[Sheet.TextRank1].String = GameUtil.Text(Id.SYSTEM_TEXT.PVP_RANK, team.Ranking);
        SetIcons(ae, Sheet.MainIconpos1, SLOT_LAYER, icons, atlas_icon, team);
        for (var i = 0; i < HIDE_LAYER.Length; i++)
        {
            var is_hidden = team.Hide[i] && !team.IsMock;
            ae[HIDE_LAYER[i]].Visible = is_hidden;
            if (is_hidden)
            {
                icons[i + 1].Stop();
            }
        }
    }

    /// <summary>The way from one rank to the next.</summary>
    public static string RankMove(int before, int now) => GameUtil.Text(Id.SYSTEM_TEXT.PVP_REWARD_DIALOG_RANK, before, now);

    public static void SetTexts(Qx.AePlayer ae, int name, int title, int level, int power, PvpTeamData team)
    {
        ae[name].String = team.UserName;
        ae[title].String = team.UserTitle;
        ae[level].String = team.Lv.ToString(CultureInfo.InvariantCulture);
        ae[power].String = team.CombatPower.ToComma();
    }

    /// <param name="ae">Where the icons stand.</param>
    /// <param name="home">The layer of the home card.</param>
    /// <param name="slots">Those of the party.</param>
    /// <param name="icons">The home card's icon, then those of the party.</param>
    /// <param name="atlas_icon">The icon parts.</param>
    /// <param name="team">Whose they are.</param>
    public static void SetIcons(Qx.AePlayer ae, int home, int[] slots, ReadOnlySpan<Qx.AePlayer> icons, Qx.Atlas atlas_icon, PvpTeamData team)
    {
        ae[home].AePlayer = icons[0];
        icons[0].Stop();
        if (MasterData.Card.ContainsKey(team.HomeCardId))
        {
            icons[0].Play();
            IconUtil.SetCardMdIcon(icons[0], atlas_icon, team.HomeCardId);
        }
        for (var i = 0; i < slots.Length; i++)
        {
            var icon = icons[i + 1];
            ae[slots[i]].AePlayer = icon;
            icon.Stop();
            if (team.Slot[i].Main is { } card)
            {
                icon.Play();
                IconUtil.SetCardIcon(icon, atlas_icon, card, false);
            }
        }
    }
}
