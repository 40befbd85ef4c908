/// <summary>Who keeps a place of the hub: a living figure between the place and its screen.</summary>
/// <param name="who">The figure.</param>
/// <param name="appear">Seconds that it takes to appear.</param>
public sealed class HostFigure(Id.Prefab who, float appear = ReplaceableObject.FADE_TIME) : IPart
{
    private readonly StandingFigures figure_ = new(1, appear);
    private string motion_ = "";
    private string pose_ = POSE.RESTS;

    /// <summary>Holds out a card at times: towards what the place offers, not out of the window.</summary>
    public bool Gives { get; init; }

    /// <summary>A place opens before its host comes.</summary>
    public bool Ready => figure_.Ready;

    /// <summary>The figure stands there, or will not come.</summary>
    public bool IsSettled => figure_.IsSettled;

    /// <param name="x">The middle of the feet on the virtual screen.</param>
    /// <param name="y">The same.</param>
    /// <param name="size">Of the usual size of figures in menus.</param>
    /// <param name="motion">What is repeated.</param>
    /// <param name="pose">Held beside it.</param>
    /// <param name="arrived">Once the figure appears.</param>
    public void Come(float x, float y, float size, string motion, string pose = POSE.RESTS, Action? arrived = null)
    {
        Delete();
        (motion_, pose_) = (motion, pose);
        figure_.Show(0, who, figure =>
        {
            figure.Stand(x, y, size, motion);
            figure.Spine!.FlipX = Gives && x < 0;
            figure.Spine.Hold(pose);
            arrived?.Invoke();
        });
    }

    public void Repeat(string motion) => figure_.Repeat(0, motion_ = motion);

    /// <summary>Another face and pose for a moment.</summary>
    public void Feel(string motion, string pose, float seconds)
    {
        if (figure_[0] is { } spine)
        {
            spine.SetAnimation(motion, true);
            spine.AddAnimation(motion_, true, seconds);
            spine.Hold(pose);
            spine.Hold(pose_, seconds);
        }
    }

    /// <param name="seconds">Until it has vanished.</param>
    public void Leave(float seconds = ReplaceableObject.FADE_TIME) => figure_.Leave(seconds);

    public void Delete() => figure_.Delete();
}
