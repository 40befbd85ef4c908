using System.Globalization;
using static AeId.PvPRankingDialog;
using static Id.SYSTEM_TEXT;

/// <summary>How the season before ended for the player.</summary>
public sealed class DialogPvpRanking : DialogBase
{
    public DialogPvpRanking(Action? end_action)
        : base(end_action, null)
    {
        atlas_ = Borrow(Id.Atlas.PvP);
        ae_ = Part(Id.Ae.PvPRankingDialog);
    }

    protected override bool Black => true;

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override void DispIn()
    {
        base.DispIn();
        var (pvp, pattern) = (UserData.Pvp, MasterData.TextSystem[COM_DATETIME_TEXT]);
        ae_[TextTitle].String = MasterData.TextSystem[PVP_RANKING_DIALOG_TITLE];
        ae_[TextPeriod].String = GameUtil.Text(
            PVP_RANKING_DIALOG_TERM, pvp.PrevStart.ToString(pattern, CultureInfo.InvariantCulture), pvp.PrevEnd.ToString(pattern, CultureInfo.InvariantCulture));
        ae_[TextAggregate].String = GameUtil.Text(PVP_RANKING_DIALOG_RANK, pvp.PrevRanking);
        ae_[TextBest].String = GameUtil.Text(PVP_RANKING_DIALOG_BEST, pvp.PrevBestRanking);
    }

    protected override void UpdateUI()
    {
        if (ae_[OkButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Close(false);
        }
    }
}
