using QxUtil;

/// <summary>What happened to the club.</summary>
public sealed class ClubBbsSystemMessage(BbsData data, string club_name) : ClubBbsElement(data, Look.SYSTEM, LOWEST)
{
    private readonly string text_ = MasterData.BbsSystemText.Find(data.Param) is { } row ? string.Format(System.Globalization.CultureInfo.InvariantCulture, row.text, club_name, data.Name) : "";

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Ae[AeId.ChatSystemMessage.TextAnnounce].String = text_;
    }
}
