using QxUtil;
using static AeId.ItemStaminaDialog;

/// <summary>Asks how many of a stack the player gives away, at least one, and shows what that brings. Both of its kinds number their layers alike.</summary>
public abstract class DialogItemCount : DialogBase
{
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_icon_;
    private readonly NumberSlider slider_;
    private int shown_state_;

    /// <param name="data">The stack.</param>
    /// <param name="ae">The dialog's animation.</param>
    /// <param name="on_end">However the dialog is closed.</param>
    private protected DialogItemCount(ItemData data, Id.Ae ae, Action? on_end)
        : base(on_end, on_end)
    {
        Item = data;
        atlas_ = Borrow(Id.Atlas.ItemList);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(ae);
        ae_icon_ = Part(Id.Ae.IconItem160, atlas_icon_);
        slider_ = Own(new NumberSlider());
    }

    /// <summary>The chosen number.</summary>
    public int Count => slider_.Value;

    protected override bool Black => true;

    protected ItemData Item { get; }

    /// <summary>As many as make sense.</summary>
    protected abstract int Max { get; }

    /// <summary>What changes by itself while the dialog is open, and changes what it shows.</summary>
    protected virtual int Situation => 0;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[ItemDetail].AePlayer = ae_icon_;
        ae_icon_.Play();
        IconUtil.SetItemIcon(ae_icon_, atlas_icon_, Item.ItemId, -1);
        ae_[TextName].String = Item.Md.name;
        ae_[TextHeld].String = Item.Quantity.ToDispQty(true);
        slider_.Start(1, Max);
        Show();
    }

    protected override void DispOut()
    {
        base.DispOut();
        slider_.Stop();
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        slider_.Disp();
    }

    protected override void UpdateUI()
    {
        if (slider_.Step(ae_[SliderBarArea], ae_[MinusButton], ae_[PlusButton]) || shown_state_ != Situation)
        {
            Show();
        }
        if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (ae_[SaleButton].Tap)
        {
            Decide();
        }
        else if (ae_[MaxButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            slider_.SetMax();
            Show();
        }
        else if (ae_[MinusButton].Tap || ae_[PlusButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
        }
    }

    /// <summary>What the chosen number brings.</summary>
    protected abstract void ShowEffect();

    /// <summary>The player wants it so.</summary>
    protected abstract void Decide();

    private void Show()
    {
        shown_state_ = Situation;
        ae_[TextCostNum].String = Count.ToComma();
        ShowEffect();
    }
}
