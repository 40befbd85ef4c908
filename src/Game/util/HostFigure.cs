using Engine;

/// <summary>Who keeps a place of the hub: a living figure between the place and its screen.</summary>
public sealed class HostFigure(Id.Prefab who) : IPart
{
    private const float DEPTH = 1;

    private readonly ReplaceableObject figure_ = new();
    private Node? camera_;

    /// <summary>A place opens before its host comes.</summary>
    public bool Ready => true;

    /// <summary>The figure stands there, or will not come.</summary>
    public bool IsSettled => figure_.Idle;

    /// <param name="x">The middle of the feet on the virtual screen.</param>
    /// <param name="y">The same.</param>
    /// <param name="size">Of the usual size of figures in menus.</param>
    /// <param name="motion">What is repeated.</param>
    /// <param name="arrived">Once the figure appears.</param>
    public void Come(float x, float y, float size, string motion, Action? arrived = null)
    {
        Delete();
        camera_ = SpineCamera.Create(Qx.Layer.MAIN2_SPINE, DEPTH).Node;
        figure_.InitFunc = _ =>
        {
            figure_.Stand(x, y, size, motion);
            arrived?.Invoke();
        };
        figure_.ChangeChara<SpineObject>(who);
    }

    public void Repeat(string motion)
    {
        if (figure_.Ready)
        {
            figure_.Spine!.SetAnimation(motion, true);
        }
    }

    public void Leave() => figure_.FadeOut(ReplaceableObject.FADE_TIME);

    public void Delete()
    {
        figure_.ClearSpine(false);
        camera_?.Destroy();
        camera_ = null;
    }
}
