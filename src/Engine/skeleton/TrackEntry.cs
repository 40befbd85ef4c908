namespace Engine;

/// <summary>One motion on its way through a track.</summary>
public sealed class TrackEntry
{
    /// <summary>Null fades whatever the track showed to the figure at rest.</summary>
    public SkeletonData.Motion? Motion { get; internal set; }

    public bool Loop { get; set; }

    /// <summary>Seconds since it began.</summary>
    public float TrackTime { get; set; }

    /// <summary>When the track lets go of it; never, unless set.</summary>
    public float TrackEnd { get; set; } = float.PositiveInfinity;

    /// <summary>The moment of the motion at which it stands still or begins again.</summary>
    public float AnimationEnd { get; set; }

    public float AnimationTime => Loop && AnimationEnd > 0 ? TrackTime % AnimationEnd : MathF.Min(TrackTime, AnimationEnd);

    internal float Delay;       // seconds of the entry before, after which it takes over
    internal float MixSeconds;
    internal float MixTime;
    internal TrackEntry? Next;
    internal TrackEntry? From;      // what it fades from

    /// <summary>Nothing is left of the motion before.</summary>
    public void EndMix() => MixTime = MixSeconds;
}
