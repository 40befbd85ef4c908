/// <summary>A stretch of time that tells its end exactly once: when it is over, when another one replaces it, or when somebody finishes it early.</summary>
public sealed class NovelWait
{
    private Action? end_action_;
    private float time_;
    private float time_max_;

    public bool Running { get; private set; }

    /// <summary>The part that is over, 0 to 1.</summary>
    public float Rate => !Running ? 1 : time_max_ > 0 ? time_ / time_max_ : 0;

    public void Start(float time, Action? end_action)
    {
        Finish();
        (time_, time_max_, end_action_, Running) = (0, time, end_action, true);
    }

    public void Update(float seconds)
    {
        if (Running && (time_ += seconds) >= time_max_)
        {
            Finish();
        }
    }

    public void Finish()
    {
        var end_action = end_action_;
        (Running, end_action_) = (false, null);
        end_action?.Invoke();
    }
}
