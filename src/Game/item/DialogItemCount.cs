using QxUtil;
using static AeId.ItemStaminaDialog;

/// <summary>Asks how many of a stack the player gives away. Both of its kinds number their layers alike.</summary>
public abstract class DialogItemCount : DialogNumber
{
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_icon_;

    /// <param name="data">The stack.</param>
    /// <param name="ae">The dialog's animation.</param>
    /// <param name="on_end">However the dialog is closed.</param>
    private protected DialogItemCount(ItemData data, Id.Ae ae, Action? on_end)
        : base(new(SliderBarArea, MinusButton, PlusButton, MaxButton, TextCostNum, CancelButton, SaleButton), on_end, on_end)
    {
        Item = data;
        atlas_ = Borrow(Id.Atlas.ItemList);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(ae);
        ae_icon_ = Part(Id.Ae.IconItem160, atlas_icon_);
    }

    protected ItemData Item { get; }

    protected override void DispIn()
    {
        base.DispIn();
        ae_[ItemDetail].AePlayer = ae_icon_;
        ae_icon_.Play();
        IconUtil.SetItemIcon(ae_icon_, atlas_icon_, Item.ItemId, -1);
        ae_[TextName].String = Item.Md.name;
        ae_[TextHeld].String = Item.DispQuantity.ToComma();
        ae_[TextAbout].String = Item.Md.text;
    }
}
