using static AeId.PvPRewardDialog;
using static Id.SYSTEM_TEXT;

/// <summary>What the last ranked match gave, and where it led.</summary>
public sealed class DialogPvpRankingReward : DialogBase
{
    private static readonly int[] ICON_LAYER = [Icon1, Icon2];

    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer[] ae_icons_;

    public DialogPvpRankingReward(Action? end_action)
        : base(end_action, null)
    {
        atlas_ = Borrow(Id.Atlas.PvP);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.PvPRewardDialog);
        ae_icons_ = Array.ConvertAll(ICON_LAYER, _ => Part(Id.Ae.IconItem192, atlas_icon_));
    }

    protected override bool Black => true;

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override void DispIn()
    {
        base.DispIn();
        var (pvp, rewards) = (UserData.Pvp, UserData.Pvp.WinReward ?? []);
        ae_[TextTitle].String = MasterData.TextSystem[PVP_REWARD_DIALOG_TITLE];
        ae_[TextExplanation].String = MasterData.TextSystem[PVP_REWARD_DIALOG_NOTE];
        ae_[TextRank].String = PvpSheet.RankMove(pvp.LastRanking < 0 ? pvp.Ranking : pvp.LastRanking, pvp.Ranking);
        for (var i = 0; i < Math.Min(rewards.Length, ae_icons_.Length); i++)
        {
            ae_[ICON_LAYER[i]].AePlayer = ae_icons_[i];
            ae_icons_[i].Play();
            IconUtil.SetRewardIcon(ae_icons_[i], atlas_icon_, rewards[i].type, rewards[i].iid, rewards[i].qty);
        }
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
