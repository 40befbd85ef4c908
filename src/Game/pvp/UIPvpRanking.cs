using QxUtil;
using static Home.SubScene;
using static Id.SYSTEM_TEXT;
using Line = AeId.PvPHistorySheet;
using Sheet = AeId.PvPRanking;

/// <summary>The best of the season below the player's own standing. Each of them can be fought for practice.</summary>
public sealed class UIPvpRanking : UITitledList
{
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_icon_ = null!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.PvP);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.PvPRanking);
        ae_title_ = TitlePart(Id.Ae.PvPRankingTitle, AeId.PvPRankingTitle.BackButton);
        ae_icon_ = Part(Id.Ae.IconChara192, atlas_icon_);
        scroll_ = List<AeScrollView>("PvpRankingList");
    }

    public override void Init()
    {
        ae_[Sheet.Iconpos].AePlayer = ae_icon_;
        PvpOpponentElement.Init(scroll_, ae_, Sheet.ScrollArea, Sheet.ScrollBarArea, Sheet.UserSheet, atlas_, atlas_icon_);
    }

    public override void DispIn()
    {
        base.DispIn();
        var pvp = UserData.Pvp;
        ae_[Sheet.MarkNewRecord].Visible = pvp.IsNewRecord;
        ae_[Sheet.TextCurrentRank].String = GameUtil.Text(PVP_RANK, pvp.Ranking);
        ae_[Sheet.TextGroupName].String = GameUtil.Text(PVP_GROUP, pvp.Group);
        ae_[Sheet.TextAttack].String = (pvp.AtkTeam?.CombatPower ?? 0).ToComma();
        ae_[Sheet.TextDifence].String = (pvp.DefTeam?.CombatPower ?? 0).ToComma();
        ae_icon_.Play();
        IconUtil.SetCardMdIcon(ae_icon_, atlas_icon_, UserData.Player.HomeCard);
        CallApi.ApiGetTopRanking(() => Fill(pvp.TopRanking.Select(static team => new PvpRankingElement(team))));
    }

    protected override void UpdateUI()
    {
        if (ae_[Sheet.SuccessiveRankingButton].Tap)
        {
            Go(PvpRankingPast);
        }
        else if (scroll_.FindTap() is PvpRankingElement { Team: var team })
        {
            UserData.Pvp.SelectEnemy = team;
            Go(PvpComfirm);
        }
    }

    private sealed class PvpRankingElement(PvpTeamData team) : PvpOpponentElement(team)
    {
        public override bool Tap => Ready && Ae[Line.Touch].Tap;

        protected override int Place => Team.Ranking;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[Line.Win].Visible = Ae[Line.Lose].Visible = Ae[Line.ReportButton].Visible = Ae[Line.ReplayButton].Visible = Ae[Line.ReplayHoldButton].Visible = false;
            Ae[Line.TextRank1].String = "";     // it stands where the log has a disc
        }
    }
}
