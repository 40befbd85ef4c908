using QxUtil;
using static AeId.DialogDitail1;

/// <summary>One reward of any kind: what it is for, and how many the player holds. A tap beside it closes it.</summary>
public sealed class DialogItemDetail : DialogBase
{
    private const int LINES = 4;        // that the low frame holds

    private readonly Id.ITEM_TYPES type_;
    private readonly int id_;
    private readonly int quantity_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_icon_;
    private readonly bool big_;

    /// <param name="type">The reward's kind.</param>
    /// <param name="id">Within the kind.</param>
    /// <param name="quantity">The number on the icon; below 0 there is none.</param>
    /// <param name="end_action">The dialog is closed.</param>
    public DialogItemDetail(Id.ITEM_TYPES type, int id, int quantity, Action? end_action)
        : base(end_action, end_action)
    {
        (type_, id_, quantity_) = (type, id, quantity);
        big_ = GameUtil.GetItemTypeText(type, id).LineCount() > LINES;
        atlas_ = Borrow(Id.Atlas.Dialog);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.DialogDitail1);
        ae_icon_ = Part(Id.Ae.IconItem160, atlas_icon_);
    }

    protected override string InName => big_ ? "Ditail2In" : "Ditail1In";

    protected override string LoopName => big_ ? "Ditail2Loop" : "Ditail1Loop";

    protected override string OutName => big_ ? "Ditail2Out" : "Ditail1Out";

    protected override bool Black => true;

    protected override int FrameLayer => FrmNaka;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[Icon].AePlayer = ae_icon_;
        ae_icon_.Play();
        IconUtil.SetRewardIcon(ae_icon_, atlas_icon_, (int)type_, id_, quantity_);
        ae_[TextTitle].String = GameUtil.GetItemTypeName(type_, id_);
        ae_[TextPoint1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_HAVE];
        ae_[TextPoint2].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_EXPLAIN];
        ae_[TextPoint1Main].String = GameUtil.GetItemTypeQuantity(type_, id_).ToComma();
        ae_[TextPoint2Main].String = GameUtil.GetItemTypeText(type_, id_);
    }
}
