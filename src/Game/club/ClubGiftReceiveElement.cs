using QxUtil;
using static AeId.ItemSheet2;

/// <summary>A gift of another member.</summary>
public sealed class ClubGiftReceiveElement(ClubGiftData data) : ElementBase
{
    public ClubGiftData Data => data;

    public override bool Tap => Ready && Ae[RcvButton].Tap;

    public override int MdId => data.GiftId;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Ae[RcvHoldButton].Visible = data.IsReceived;
        Ae[RcvButton].Visible = Ae[Badge].Visible = !data.IsReceived;
        Ae[TextBuyer].String = GameUtil.Text(Id.SYSTEM_TEXT.CLUB_GIFT_RECEIVE_USERNAME, data.UserName);
        Ae[TextPeriod].String = GameUtil.Text(Id.SYSTEM_TEXT.CLUB_GIFT_RECEIVE_LIMIT, GameUtil.TermText(data.ReceiveLimitAt, 0));
        var icon = ae_elm.ChildAe![0];
        Ae[Icon160].AePlayer = icon;
        icon.Play();
        IconUtil.SetRewardIcon(icon, ae_elm.ChildAtlas![0], (int)Id.ITEM_TYPES.GIFT, data.GiftId, -1);
    }
}
