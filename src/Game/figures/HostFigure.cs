/// <summary>Who keeps a place of the hub: a living figure between the place and its screen.</summary>
public sealed class HostFigure(Id.Prefab who) : IPart
{
    private readonly StandingFigures figure_ = new(1);

    /// <summary>A place opens before its host comes.</summary>
    public bool Ready => figure_.Ready;

    /// <summary>The figure stands there, or will not come.</summary>
    public bool IsSettled => figure_.IsSettled;

    /// <param name="x">The middle of the feet on the virtual screen.</param>
    /// <param name="y">The same.</param>
    /// <param name="size">Of the usual size of figures in menus.</param>
    /// <param name="motion">What is repeated.</param>
    /// <param name="arrived">Once the figure appears.</param>
    public void Come(float x, float y, float size, string motion, Action? arrived = null)
    {
        Delete();
        figure_.Show(0, who, figure =>
        {
            figure.Stand(x, y, size, motion);
            arrived?.Invoke();
        });
    }

    public void Repeat(string motion) => figure_.Repeat(0, motion);

    public void Leave() => figure_.Leave();

    public void Delete() => figure_.Delete();
}
