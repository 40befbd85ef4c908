using QxUtil;
using static AtlasId.PvP;
using static Id.SYSTEM_TEXT;
using Log = AeId.PvPHistory;
using Row = AeId.PvPHistorySheet;

/// <summary>The matches of the last days: those that the player began, those against their defence party, and practice.</summary>
public sealed class UIPvpHistory : UITitledList
{
    private static readonly ToggleButton[] TABS =
    [
        new(Log.SortAttack, (int)Mode.Atk, nameof(SortAttack)), new(Log.SortDefence, (int)Mode.Def, nameof(SortDefence)), new(Log.SortMimicry, (int)Mode.Mock, nameof(SortMimicry)),
    ];

    private Qx.Atlas atlas_icon_ = null!;
    private Mode mode_;

    private enum Mode
    {
        Atk,
        Def,
        Mock,
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.PvP);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.PvPHistory);
        ae_title_ = TitlePart(Id.Ae.PvPHistoryTitle, AeId.PvPHistoryTitle.BackButton);
        scroll_ = List<AeScrollView>("PvpHistoryList");
    }

    public override void Init()
    {
        PvpOpponentElement.Init(scroll_, ae_, Log.ScrollArea, Log.ScrollBarArea, Log.HistorySheet, atlas_, atlas_icon_);
        (scroll_.HasPlaces, scroll_.Place) = (true, atlas_[UnwrittenDuel]);
        ae_[Log.TextXplanation].String = MasterData.TextSystem[PVP_HISTORY_NONE];
        ae_[Log.TextExplanation].String = MasterData.TextSystem[PVP_HISTORY_NOTICE];
    }

    public override void DispIn()
    {
        base.DispIn();
        mode_ = Mode.Def;
        ae_[Log.TextXplanation].Visible = false;
        CallApi.ApiGetPvpLogs(Setup);
    }

    protected override void UpdateUI()
    {
        if (TABS.FindTap(ae_) is { } tab)
        {
            if (mode_ != (Mode)tab)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                mode_ = (Mode)tab;
                Setup();
            }
        }
        else if (scroll_.FindTap() is PvpHistoryElement { History: var history })
        {
            OpenReport(history);
        }
    }

    private static void OpenReport(PvpHistoryData history)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (history.DamageReport.Length == 0)
        {
            Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[PVP_DAMAGE_REPORT_NONE], null);
            return;
        }
        UserData.DamageReport.FromJson(history.DamageReport);
        _ = new ResultDamageReport(static () => { });
    }

    private void Setup()
    {
        TABS.Light(ae_, atlas_, (int)mode_);
        var (pvp, mode) = (UserData.Pvp, mode_);
        var list = mode switch { Mode.Atk => pvp.AtkHistory, Mode.Def => pvp.DefHistory, _ => pvp.MockHistory };
        ae_[Log.TextXplanation].Visible = list.Count == 0;
        Fill(list.Select(static history => new PvpHistoryElement(history)));
    }

    private sealed class PvpHistoryElement(PvpHistoryData history) : PvpOpponentElement(history.Enemy)
    {
        public PvpHistoryData History { get; } = history;

        public override bool Tap => Ready && Ae[Row.ReportButton].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            (Ae[Row.Win].Visible, Ae[Row.Lose].Visible) = (History.IsWin, !History.IsWin);
            Ae[Row.ReplayButton].Visible = Ae[Row.ReplayHoldButton].Visible = false;
            Ae[Row.TextRank1].String = GameUtil.Text(PVP_RANK, Team.Ranking);
        }
    }
}
