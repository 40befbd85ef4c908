using Layer = AeId.ReinforceCardLv;

/// <summary>Raises a card's level with items and the experience that its character has pooled.</summary>
public sealed class CardStrengthLv(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardLv, r_spine, stats_text, parent)
{
    private State state_;

    private enum State
    {
        None,
        Load,
    }

    public override int CombatLayer => Layer.TextPower;

    public override int SpineLayer => Layer.SpineSize;

    public override int IconLayer => Layer.Card;

    public override int FrameLayer => Layer.Frame;

    public override void Start(CardData card)
    {
        base.Start(card);
        state_ = State.Load;
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Load when PlaceFigure(Layer.Spine):
                state_ = State.None;
                break;
        }
    }
}
