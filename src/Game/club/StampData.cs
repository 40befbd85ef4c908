/// <summary>A sticker that the player can post.</summary>
public sealed class StampData(Network.Api.CommonStampResultData res) : HoldDataBase
{
    public int Id => Md.id;

    public MasterStamp.Items Md { get; } = MasterData.Stamp[res.stamp_id];
}
