/// <summary>A card that a main slot could take.</summary>
/// <param name="data">The card.</param>
/// <param name="is_sp">Mark the cards that the running event favours.</param>
public sealed class MainCardElement(CardData data, bool is_sp) : SlotCandidateElement
{
    public CardData Card => data;

    public override long UID => data.UID;

    protected override void Fill() => IconUtil.SetCardListIcon(Ae, Atlas!, data, Info, is_sp, false);
}
