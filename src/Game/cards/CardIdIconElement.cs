/// <summary>A card in a strip that nobody needs to own: without level or rank.</summary>
public sealed class CardIdIconElement(CardData card, bool gray) : StripElement
{
    public CardData Card => card;

    protected override void Fill()
    {
        IconUtil.SetCardMdIcon(Ae, Atlas!, card.CardId);
        Ae[AeId.IconChara128.Unselectable].Visible = gray;
    }
}
