/// <summary>An owned card in a strip.</summary>
public sealed class CardIconElement(CardData card) : StripElement
{
    public CardData Card => card;

    protected override void Fill() => IconUtil.SetCardIcon(Ae, Atlas!, card, false);
}
