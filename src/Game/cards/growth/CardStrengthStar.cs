using Layer = AeId.ReinforceCardStar;

/// <summary>What makes a card shine: more stars, and blessings once it has them all.</summary>
public sealed class CardStrengthStar(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardStar, r_spine, stats_text, parent)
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
            case State.Load when PlaceFigure(Layer.CharaArea):
                state_ = State.None;
                break;
        }
    }
}
