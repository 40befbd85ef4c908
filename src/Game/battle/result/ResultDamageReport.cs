using System.Globalization;
using Engine;
using QxUtil;
using static AeId.ResultWinDamageReport;

/// <summary>Who dealt how much damage in the last battle, both sides beside each other.</summary>
public sealed class ResultDamageReport : DialogBase
{
    private const int LAYER_NUM = 5;        // of a side
    private const float GAUGE_TIME = 0.5f;
    private const float ICON_SCALE = 0.8f;

    private readonly Row[] rows_;
    private float gauge_time_;

    public ResultDamageReport(Action end_action)
        : base(end_action, end_action)
    {
        atlas_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ResultWinDamageReport, Borrow(Id.Atlas.ResultWin), Borrow(Id.Atlas.Com));
        var report = UserData.DamageReport;
        rows_ = [.. Rows(report.Allies, 1), .. Rows(report.Enemies, 1 + LAYER_NUM)];
        gauge_time_ = report.Allies.Count == 0 || report.Enemies.Count == 0 ? GAUGE_TIME : 0;       // nothing to compare
    }

    private sealed class Row(DamageReporotData data, int number, Qx.AePlayer icon)
    {
        public DamageReporotData Data => data;

        public int Number => number;

        public AeLayerGauge? Gauge { get; set; }

        public Qx.AePlayer Icon => icon;
    }

    protected override bool Black => true;

    protected override int FrameLayer => Panel;

    protected override void DispIn()
    {
        var texts = MasterData.TextSystem;
        ae_[TextTitle].String = texts[Id.SYSTEM_TEXT.DAMAGE_REPORT_TITLE];
        ae_[TextDealt].String = texts[Id.SYSTEM_TEXT.DAMAGE_REPORT_GIVE];
        ae_[TextReceived].String = texts[Id.SYSTEM_TEXT.DAMAGE_REPORT_RCV];
        ae_[AeId.ResultWinDamageReport.Black].Visible = false;
        for (var number = 1; number <= 2 * LAYER_NUM; number++)
        {
            ae_[$"Scrollbar{number}"].Visible = ae_[$"ScrollArea{number}"].Visible = ae_[$"TextDamage{number}"].Visible = false;
        }
        foreach (var row in rows_)
        {
            row.Gauge = new AeLayerGauge(ae_[$"Scrollbar{row.Number}"]) { IsReverse = row.Number <= LAYER_NUM };
            ae_[$"Scrollbar{row.Number}"] = row.Gauge;
            ae_[$"ScrollArea{row.Number}"].Visible = ae_[$"TextDamage{row.Number}"].Visible = true;
            ae_[$"TextDamage{row.Number}"].String = row.Data.Damage.ToString(CultureInfo.InvariantCulture);
            ae_[$"Icon{row.Number}"] = new Qx.AeLayerAe(row.Icon) { ScaleFit = false };
            row.Icon.Scale = new System.Numerics.Vector2(ICON_SCALE);
            row.Data.SetIcon(row.Icon, atlas_);
        }
        base.DispIn();
    }

    protected override void DispLoop()
    {
        Array.ForEach(rows_, static row => row.Icon.Play());
        base.DispLoop();
    }

    protected override void DispOut()
    {
        Array.ForEach(rows_, static row => row.Icon.Stop());
        base.DispOut();
    }

    protected override void UpdateUI()
    {
        if (gauge_time_ < GAUGE_TIME)
        {
            FillGauges();
        }
        else if (ae_[CloseButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Close(false);
        }
    }

    private void FillGauges()
    {
        gauge_time_ = MathF.Min(gauge_time_ + Clock.UnscaledDeltaTime, GAUGE_TIME);
        var most = 1;       // nobody may have hit anything
        foreach (var row in rows_)
        {
            most = Math.Max(most, row.Data.Damage);
        }
        foreach (var row in rows_)
        {
            row.Gauge!.Rate = gauge_time_ / GAUGE_TIME * row.Data.Damage / most;
        }
    }

    private IEnumerable<Row> Rows(List<DamageReporotData> side, int first) => side.Take(LAYER_NUM).Select((data, index) => new Row(data, first + index, Part(Id.Ae.IconChara128, atlas_)));
}
