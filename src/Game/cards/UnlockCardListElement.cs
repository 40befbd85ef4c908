using QxUtil;
using Cell = AeId.ListChara;

/// <summary>A card that the player doesn't own yet, with the pieces held and needed to unlock it.</summary>
public sealed class UnlockCardListElement(CardData card) : IconElement
{
    public CardData Card => card;

    /// <summary>The card could be unlocked when the list was made.</summary>
    public bool EnableUnlock { get; } = MasterData.Card.CheckUnlock(card.CardId);

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        IconUtil.SetUnlockCardListIcon(Ae, Atlas!, card, Info);
        Ae[Cell.Unselectable].Visible = true;
        Ae[Cell.Release].Visible = EnableUnlock;
        Ae[Cell.TextStatus].String = (UserData.Item.GetQuantity(card.Md.piece), card.Md.piece_count).ToFraction();
    }
}
