using Layer = AeId.ReinforceCardTrain;

/// <summary>Trains a card to its next stage of discipline.</summary>
public sealed class CardStrengthDiscipline(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardTrain, r_spine, stats_text, parent)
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
