using Network;

/// <summary>The stamp card of an event or a month.</summary>
public sealed class DialogLoginBonusEvent(ApiLogin.ResultLoginBonusData data, Action on_end) : DialogLoginBonusCard(data, on_end)
{
    protected override int RewardNum => 14;

    protected override Id.Ae AeIdMain => Id.Ae.LoginBonusEvent;

    protected override Id.Ae AeIdBg => Id.Ae.LoginBonusEventBg;

    protected override Id.Ae AeIdLogo => Id.Ae.LoginBonusEventLogo;

    protected override string TermText
        => MasterData.EventSchedule.Find(Md.schedule_id) is { } schedule ? GameUtil.Text(Id.SYSTEM_TEXT.LOGINBONUS_EVENT_TERMS, schedule.TermText(1)) : "";

    public override void DispOut()
    {
        base.DispOut();
        Sound.Voice.Stop(0.5f);
    }
}
