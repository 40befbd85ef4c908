using QxUtil;

/// <summary>
/// A question before something is spent: each thing with its icon, name, and how much is held now and afterwards. The right button agrees; the
/// left one and a tap beside the window don't. It sends nothing itself.
/// </summary>
public abstract class DialogSpend : DialogBase
{
    private readonly Layers layers_;
    private readonly (Id.ITEM_TYPES Type, int Id, int Quantity)[] things_;
    private readonly Qx.AePlayer[] ae_icons_;
    private readonly Qx.Atlas atlas_icon_;

    private protected DialogSpend(Id.Ae ae, Layers layers, (Id.ITEM_TYPES Type, int Id, int Quantity)[] things, Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        (layers_, things_) = (layers, things);
        atlas_ = Borrow(Id.Atlas.Dialog);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(ae);
        ae_icons_ = Array.ConvertAll(things, _ => Part(Id.Ae.IconItem128, atlas_icon_));
    }

    protected override bool DialogTap => ae_[layers_.Frame].Tap;

    protected override bool BlackTap => ae_[layers_.Black].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        for (var i = 0; i < things_.Length; i++)
        {
            var ((type, id, quantity), row) = (things_[i], layers_.Rows[i]);
            var held = GameUtil.GetItemTypeQuantity(type, id);
            ae_[row.Icon] = new Qx.AeLayerAe(ae_icons_[i]);
            ae_icons_[i].Play();
            IconUtil.SetRewardIcon(ae_icons_[i], atlas_icon_, (int)type, id, -1);
            ae_[row.Name].String = GameUtil.GetItemTypeName(type, id);
            ae_[row.Now].String = Write(held);
            ae_[row.Done].String = quantity < 0 && (type == Id.ITEM_TYPES.RANDOM_ITEM || held - quantity > MasterData.Tables.MostOf(type, id))
                ? MasterData.TextSystem[Id.SYSTEM_TEXT.SPEND_SENT]     // surprises, and what there is no room for, go into the present box whole
                : Write(held - quantity);
        }
    }

    protected override void UpdateUI()
    {
        var is_no = ae_[layers_.No].Tap;
        if (is_no || ae_[layers_.Yes].Tap)
        {
            Sound.Se.Play(is_no ? Id.Se.SE_003_Cancel : Id.Se.SE_002_Decision);
            Close(is_no);
        }
    }

    protected virtual string Write(int quantity) => quantity.ToComma();

    private protected readonly record struct Row(int Icon, int Name, int Now, int Done);

    private protected sealed record Layers(int Black, int Frame, int No, int Yes, Row[] Rows);
}
