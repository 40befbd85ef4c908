/// <summary>Who keeps a place of the hub: a living figure between the place and its screen.</summary>
public sealed class HostFigure(Id.Prefab who) : IPart
{
    private readonly StandingFigures figure_ = new(1);
    private string motion_ = "";
    private HANDS hands_;

    /// <summary>A place opens before its host comes.</summary>
    public bool Ready => figure_.Ready;

    /// <summary>The figure stands there, or will not come.</summary>
    public bool IsSettled => figure_.IsSettled;

    /// <param name="x">The middle of the feet on the virtual screen.</param>
    /// <param name="y">The same.</param>
    /// <param name="size">Of the usual size of figures in menus.</param>
    /// <param name="motion">What is repeated.</param>
    /// <param name="hands">What they do beside it.</param>
    /// <param name="arrived">Once the figure appears.</param>
    public void Come(float x, float y, float size, string motion, HANDS hands = HANDS.RESTS, Action? arrived = null)
    {
        Delete();
        (motion_, hands_) = (motion, hands);
        figure_.Show(0, who, figure =>
        {
            figure.Stand(x, y, size, motion);
            figure.Spine!.FlipX = hands == HANDS.GIVES && x < 0;       // towards what the place offers, not out of the window
            figure.Spine.Hold(hands);
            arrived?.Invoke();
        });
    }

    public void Repeat(string motion) => figure_.Repeat(0, motion_ = motion);

    /// <summary>Another face and other hands for a moment.</summary>
    public void Feel(string motion, HANDS hands, float seconds)
    {
        if (figure_[0] is { } spine)
        {
            spine.SetAnimation(motion, true);
            spine.AddAnimation(motion_, true, seconds);
            spine.Hold(hands);
            spine.Hold(hands_, seconds);
        }
    }

    public void Leave() => figure_.Leave();

    public void Delete() => figure_.Delete();
}
