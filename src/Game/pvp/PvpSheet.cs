using System.Globalization;
using QxUtil;
using Sheet = AeId.PvPUserSheet;

/// <summary>Fills the sheet of an opponent, which is a banner on the bridge and a line of the ranking.</summary>
public static class PvpSheet
{
    private static readonly int[] SLOT_LAYER = [Sheet.SubIconpos1, Sheet.SubIconpos2, Sheet.SubIconpos3, Sheet.SubIconpos4, Sheet.SubIconpos5];
    private static readonly int[] HIDE_LAYER =
        [Sheet.UnitSlotQuestion1, Sheet.UnitSlotQuestion2, Sheet.UnitSlotQuestion3, Sheet.UnitSlotQuestion4, Sheet.UnitSlotQuestion5];

    /// <param name="ae">The sheet.</param>
    /// <param name="ae_icons">The home card's icon, then those of the five slots.</param>
    /// <param name="atlas_icon">The icon parts.</param>
    /// <param name="team">Whom it shows.</param>
    public static void Set(Qx.AePlayer ae, ReadOnlySpan<Qx.AePlayer> ae_icons, Qx.Atlas atlas_icon, PvpTeamData team)
    {
        ae[Sheet.TextUserName1].String = team.UserName;
        ae[Sheet.TextName1].String = team.UserTitle;
        ae[Sheet.TextUserLv1].String = team.Lv.ToString(CultureInfo.InvariantCulture);
        ae[Sheet.TextPower1].String = team.CombatPower.ToComma();
        ae[Sheet.TextRank1].String = GameUtil.Text(Id.SYSTEM_TEXT.PVP_RANK, team.Ranking);
        ae[Sheet.MainIconpos1].AePlayer = ae_icons[0];
        ae_icons[0].Play();
        IconUtil.SetCardMdIcon(ae_icons[0], atlas_icon, team.HomeCardId);
        for (var i = 0; i < SLOT_LAYER.Length; i++)
        {
            var (icon, is_hidden) = (ae_icons[i + 1], team.Hide[i] && !team.IsMock);
            ae[SLOT_LAYER[i]].AePlayer = icon;
            ae[HIDE_LAYER[i]].Visible = is_hidden;
            if (is_hidden || team.Slot[i].Main is not { } card)
            {
                icon.Stop();
                continue;
            }
            icon.Play();
            IconUtil.SetCardIcon(icon, atlas_icon, card, false);
        }
    }
}
