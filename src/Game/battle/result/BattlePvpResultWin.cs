/// <summary>A match against another player is won: the way up the ranks.</summary>
public sealed class BattlePvpResultWin(Battle battle) : ResultWin(battle)
{
    private const int STEP = 220;       // between two allies

    private readonly Qx.AePlayer ae_ui_ = Load(Id.Ae.PvPResultWin, Id.Atlas.PvP, Id.Atlas.Com);
    private readonly Qx.AePlayer ae_button1_ = Load(Id.Ae.PvPResultButton1, Id.Atlas.PvP, Id.Atlas.Com);
    private readonly Qx.AePlayer ae_button2_ = Load(Id.Ae.PvPResultButton2, Id.Atlas.PvP, Id.Atlas.Com);
    private IReadOnlyList<BattleUnit> units_ = [];

    /// <param name="rank">The new one; none after a practice, which moves nobody.</param>
    public void Start(int? rank, IReadOnlyList<BattleUnit> units, Action on_fade_out)
    {
        units_ = units;
        ae_ui_[AeId.PvPResultWin.TextRank].String = PvpSheet.RankMove(UserData.Pvp.Ranking, rank ?? UserData.Pvp.Ranking);
        Start(on_fade_out);
    }

    public override void Update()
    {
        base.Update();
        switch (State)
        {
            case STATE.COUNT:
                State = STATE.MAIN1;
                break;
            case STATE.MAIN1 when ae_button2_[AeId.PvPResultButton2.NextButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                PlayOut(ae_ui_);
                PlayOut(ae_button1_);
                PlayOut(ae_button2_);
                State = STATE.OUT;
                break;
            case STATE.MAIN1 when ae_button1_[AeId.PvPResultButton1.ReportButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                State = STATE.REPORT;
                _ = new ResultDamageReport(() => State = STATE.MAIN1);
                break;
            case STATE.OUT when ae_ui_.EndFrame:
                State = STATE.END;
                break;
        }
    }

    public override void Delete()
    {
        base.Delete();
        Array.ForEach([ae_ui_, ae_button1_, ae_button2_], static ae => ae.Delete());
    }

    protected override void Show()
    {
        Battle.Stage.ShowWinners(units_, static index => (index - 2) * STEP);
        PlayIn(ae_ui_);
        PlayIn(ae_button1_);
        PlayIn(ae_button2_);
    }

    protected override void Disp()
    {
        ae_ui_.Disp();
        ae_button1_.Disp();
        ae_button2_.Disp();
    }
}
