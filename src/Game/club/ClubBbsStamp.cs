using QxUtil;

/// <summary>A sticker.</summary>
public sealed class ClubBbsStamp(BbsData data) : ClubBbsNote(data, data.UserId == UserData.Club.UserID ? Look.MY_STAMP : Look.OTHER_STAMP, HEIGHT)
{
    private const float HEIGHT = 226;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        if (MasterData.Stamp.Find(Data.Param) is { } row)
        {
            IconUtil.IconTaskSet(Ae[AeId.OtherChatStamp.Stamp], Loader.Atlas.LoadAsync(row.Icon), false);
        }
    }
}
