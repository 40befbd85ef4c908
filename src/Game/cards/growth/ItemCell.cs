using QxUtil;
using Cell = AeId.ReinforceItemCell;

/// <summary>An item on a growth page, with a line of text under its icon: what one is worth, or how many a step needs.</summary>
public sealed class ItemCell : IPart
{
    private const byte FAINT = 70;

    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer ae_ = Loader.AePlayer.LoadAsync(Id.Ae.ReinforceItemCell, Loader.Atlas.LoadAsync(Id.Atlas.CardInfo));
    private readonly Qx.AePlayer ae_icon_;
    private Qx.ColorEx ink_;
    private string look_ = "";

    public ItemCell() => ae_icon_ = Loader.AePlayer.LoadAsync(Id.Ae.IconItem160, atlas_icon_);

    public bool Ready => Qx.Loadable.AllReady(atlas_icon_, ae_, ae_icon_);

    /// <summary>The small note over the icon.</summary>
    public string Memo
    {
        set
        {
            ae_[Cell.TextMemo].String = value;
            ae_[Cell.TextMemo].Visible = value.Length > 0;
        }
    }

    /// <summary>Once, when everything is loaded.</summary>
    /// <param name="ae">The page's animation.</param>
    /// <param name="layer">Where it shows the cell.</param>
    /// <param name="look">"Plain", or "Small" where other things need the room.</param>
    public void Init(Qx.AePlayer ae, int layer, string look = "Plain")
    {
        ae[layer].AePlayer = ae_;
        ae_[Cell.Icon160].AePlayer = ae_icon_;
        look_ = look;
        ink_ = ae_[Cell.TextNum].Color with { a = byte.MaxValue };
        Memo = "";
    }

    /// <summary>The place stays empty.</summary>
    public void Hide() => ae_.Stop();

    /// <summary>Something that can be used up.</summary>
    /// <param name="item_id">The item.</param>
    /// <param name="quantity">How many are left.</param>
    /// <param name="text">What one is worth.</param>
    /// <param name="is_covered">It can't be used now.</param>
    public void ShowStock(int item_id, int quantity, string text, bool is_covered)
    {
        IconUtil.SetItemIcon(ae_icon_, atlas_icon_, item_id, quantity);
        Show(text, is_covered);
    }

    /// <summary>It counts down while it is being used.</summary>
    public void ShowLeft(int quantity) => ae_icon_[AeId.IconItem160.TextNum].String = quantity.ToDispQty(true);

    /// <summary>A part of a price.</summary>
    /// <returns>The player holds enough.</returns>
    public bool ShowPrice(int item_id, int needed)
    {
        IconUtil.SetItemIcon(ae_icon_, atlas_icon_, item_id, -1);
        var held = UserData.Item.GetQuantity(item_id);
        var text = $"{held.ToDispQty(true)}/{needed.ToDispQty(true)}";
        Show(held < needed ? GameUtil.TextRed(text) : text, held < needed);
        return held >= needed;
    }

    /// <summary>The price has no such part.</summary>
    /// <param name="look">"Bare" in a small place.</param>
    public void ShowNothing(string? look = null)
    {
        ae_icon_.Stop();
        ae_[Cell.TextNum].String = "0/0";
        ae_[Cell.TextNum].Color = ink_ with { a = FAINT };
        ae_.Play(look ?? look_, null);
    }

    public void Delete()
    {
        ae_.Delete();
        ae_icon_.Delete();
    }

    private void Show(string text, bool is_covered)
    {
        ae_[Cell.TextNum].String = text;
        ae_[Cell.TextNum].Color = ink_;
        ae_icon_[AeId.IconItem160.Unselectable].Visible = is_covered;
        ae_icon_.Play();
        ae_.Play(look_, null);
    }
}
