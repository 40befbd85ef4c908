using QxUtil;

/// <summary>A card in a list, with one of its values under the icon.</summary>
/// <param name="data">The card.</param>
/// <param name="strength">Mark cards that can grow and those in a team.</param>
public sealed class CardListElement(CardData data, bool strength) : IconElement
{
    public CardData Card => data;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        IconUtil.SetCardListIcon(Ae, Atlas!, data, Info, false, strength);
    }
}
