using QxUtil;
using static Id.SYSTEM_TEXT;
using Sheet = AeId.PvPHistoryRanking;

/// <summary>How the player's past seasons ended. Further pages come when the list reaches its end.</summary>
public sealed class UIPvpRankingPast : UITitledList
{
    private static OldRankingDataList Past => UserData.Pvp.OldRanking;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.PvP);
        ae_ = Part(Id.Ae.PvPHistoryRanking);
        ae_title_ = TitlePart(Id.Ae.PvPHistoryRankingTitle, AeId.PvPHistoryRankingTitle.BackButton);
        scroll_ = List<AeScrollView>("PvpRankingPastList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, Sheet.ScrollArea, Sheet.ScrollBarArea, Sheet.RankingSheet, Id.Ae.PvPRankingSheet, [atlas_]);
        (scroll_.HasPlaces, scroll_.Place) = (true, atlas_[AtlasId.PvP.UnwrittenSeason]);
        ae_[Sheet.TextXplanation].String = MasterData.TextSystem[PVP_RANKING_PAST_NONE];
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_[Sheet.TextXplanation].Visible = false;
        CallApi.ApiGetOldRankings(0, true, Setup);
    }

    protected override void UpdateUI()
    {
        if (Past.AddLoadEnable && !Network.System.Active && scroll_.ScrollPos <= 0)
        {
            CallApi.ApiGetOldRankings(Past.RankingPage + 1, false, () =>
            {
                Past.RankingPage++;
                Setup();
            });
        }
    }

    private void Setup()
    {
        var list = Past.List;
        var best = list.MinBy(static season => season.best);
        ae_[Sheet.TextXplanation].Visible = list.Count == 0;
        Fill(list.Select(season => new PvpRankingPastElement(season, is_best: season == best)));
    }

    private sealed class PvpRankingPastElement(Network.ApiGetOldRankings.PvpOldRankingData past, bool is_best) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            var schedule = MasterData.EventSchedule[MasterData.Pvp[past.pvp_id].schedule_id];
            Ae[AeId.PvPRankingSheet.TextPeriod].String = GameUtil.Text(PVP_RANKING_PAST_TERM, schedule.Start, schedule.Finish);
            Ae[AeId.PvPRankingSheet.TextAggregate].String = GameUtil.Text(PVP_RANK, past.rank);
            Ae[AeId.PvPRankingSheet.TextBest].String = GameUtil.Text(PVP_RANK, past.best);
            Ae[AeId.PvPRankingSheet.Gilt].Visible = Ae[AeId.PvPRankingSheet.Crown].Visible = is_best;
        }
    }
}
