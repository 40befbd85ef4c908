namespace Engine;

/// <summary>
/// What a figure does: motions on numbered tracks, the higher ones on top of the lower. An entry is good until its track has let go of it; after that
/// it serves another motion.
/// </summary>
public sealed class AnimationState(SkeletonData data)
{
    private const float MIX_SECONDS = 0.12f;

    private readonly List<TrackEntry?> tracks_ = [];
    private readonly Stack<TrackEntry> free_ = new([new(), new(), new()]);      // what one track needs while a fade is cut short

    /// <summary>A motion came to one of its events.</summary>
    public event Action<TrackEntry, SkeletonEvent>? Event;

    public TrackEntry? GetCurrent(int track) => track < tracks_.Count ? tracks_[track] : null;

    /// <summary>Plays a motion at once; it takes over softly from the one that played.</summary>
    public TrackEntry SetAnimation(int track, string name, bool loop) => Set(track, Create(name, loop));

    /// <summary>Plays a motion after the last one of the track: <paramref name="delay"/> seconds after its start, or with 0 or less at its end.</summary>
    public TrackEntry AddAnimation(int track, string name, bool loop, float delay)
    {
        var entry = Create(name, loop);
        if (GetCurrent(track) is not { } last)
        {
            return Set(track, entry);
        }
        while (last.Next != null)
        {
            last = last.Next;
        }
        last.Next = entry;
        entry.Delay = delay > 0 ? delay : MathF.Max(last.AnimationEnd + delay, 0);
        return entry;
    }

    /// <summary>Lets the track go back to rest.</summary>
    public TrackEntry SetEmptyAnimation(int track, float mix_seconds)
        => Set(track, Take(null, false, mix_seconds, mix_seconds));

    public void ClearTracks()
    {
        for (var i = 0; i < tracks_.Count; i++)
        {
            Free(tracks_[i]);
        }
        tracks_.Clear();
    }

    internal void Step(float seconds)
    {
        for (var i = 0; i < tracks_.Count; i++)
        {
            if (tracks_[i] is not { } entry)
            {
                continue;
            }
            var before = entry.TrackTime;
            entry.TrackTime += seconds;
            entry.MixTime += seconds;
            if (entry.From is { } from)
            {
                from.TrackTime += seconds;
                if (entry.MixTime >= entry.MixSeconds)
                {
                    entry.From = null;
                    Free(from);
                }
            }
            if (Event != null && entry.Motion != null)
            {
                Tell(entry, before);
            }
            if (!ReferenceEquals(tracks_.Count > i ? tracks_[i] : null, entry))
            {
                continue;       // a listener changed it
            }
            if (entry.Next is { } next && entry.TrackTime >= next.Delay)
            {
                next.TrackTime = entry.TrackTime - next.Delay;
                entry.Next = null;
                Set(i, next);
            }
            else if (entry.TrackTime >= entry.TrackEnd)
            {
                tracks_[i] = null;
                Free(entry);
            }
        }
    }

    internal void Apply(Bone[] bones)
    {
        for (var i = 0; i < tracks_.Count; i++)
        {
            if (tracks_[i] is { } entry)
            {
                var weight = entry.From == null ? 1 : entry.MixTime / entry.MixSeconds;
                entry.From?.Motion?.Apply(bones, entry.From.AnimationTime, 1 - weight);
                entry.Motion?.Apply(bones, entry.AnimationTime, weight);
            }
        }
    }

    private TrackEntry Create(string name, bool loop)
    {
        var motion = data.FindMotion(name) ?? throw new ArgumentException($"The figure has no motion {name}");
        return Take(motion, loop, float.PositiveInfinity, MIX_SECONDS);
    }

    private TrackEntry Take(SkeletonData.Motion? motion, bool loop, float track_end, float mix_seconds)
    {
        var entry = free_.TryPop(out var used) ? used : new TrackEntry();
        (entry.Motion, entry.Loop, entry.AnimationEnd, entry.TrackEnd) = (motion, loop, motion?.Duration ?? 0, track_end);
        (entry.TrackTime, entry.Delay, entry.MixSeconds, entry.MixTime) = (0, 0, mix_seconds, 0);
        return entry;
    }

    /// <summary>With all that waits behind it and what it fades from.</summary>
    private void Free(TrackEntry? entry)
    {
        if (entry != null)
        {
            Free(entry.From);
            Free(entry.Next);
            entry.From = entry.Next = null;
            free_.Push(entry);
        }
    }

    private TrackEntry Set(int track, TrackEntry entry)
    {
        while (tracks_.Count <= track)
        {
            tracks_.Add(null);
        }
        if (tracks_[track] is { } old)
        {
            Free(old.From);     // one fade at a time
            Free(old.Next);
            old.From = old.Next = null;
            if (entry.MixSeconds > 0)
            {
                entry.From = old;
            }
            else
            {
                Free(old);
            }
        }
        return tracks_[track] = entry;
    }

    private void Tell(TrackEntry entry, float before)
    {
        var length = entry.AnimationEnd;
        foreach (var moment in entry.Motion!.Events)
        {
            // In a loop the moment comes again with every round.
            var time = moment.Time;
            if (entry.Loop && length > 0)
            {
                time += MathF.Ceiling((before - time) / length) * length;
            }
            if (time >= before && time < entry.TrackTime && (entry.Loop || moment.Time <= length))
            {
                Event?.Invoke(entry, moment);
            }
        }
    }
}
