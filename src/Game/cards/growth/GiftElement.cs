using QxUtil;
using Cell = AeId.ReinforceItemCellLv;

/// <summary>A stack that cards are fed from, in the lists of the level and trust pages: a tap gives one, a finger that stays gives more.</summary>
/// <param name="item">The stack.</param>
/// <param name="worth">What one gives to the card, in words.</param>
/// <param name="is_off">The card can't take any.</param>
public sealed class GiftElement(ItemData item, string worth, bool is_off) : ElementBase
{
    /// <summary>The cell's child: the list is made with it.</summary>
    public const Id.Ae ICON = Id.Ae.IconItem128;

    /// <summary>As it is held now: every answer of the server brings new stacks.</summary>
    public ItemData Item => UserData.Item[item.UID];

    public bool IsOff => is_off;

    public override bool Tap => Ready && Ae[Cell.Icon128].Tap;

    public override bool LongTap => Ready && Ae[Cell.Icon128].LongTap;

    private Qx.AePlayer Icon => AeElement!.ChildAe![0];

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Ae[Cell.Icon128].AePlayer = Icon;
        Ae[Cell.TextExp].String = worth;
        Icon.Play();
        IconUtil.SetItemIcon(Icon, ae_elm.ChildAtlas![0], item.ItemId, -1);
        Icon[AeId.IconItem128.Unselectable].Visible = is_off;
        ShowLeft();
    }

    /// <summary>Counts down while more and more are given.</summary>
    public void ShowLeft()
    {
        if (Ready)
        {
            Icon[AeId.IconItem128.TextNum].String = Item.Quantity.ToDispQty(true);
        }
    }
}
