using Engine;

namespace Sound;

/// <summary>One track: an audio source and the queue of what it plays, one after the other.</summary>
public sealed class Player
{
    private readonly AudioSource audio_;
    private readonly Request entry_ = new();
    private Request? now_;
    private State state_ = State.STOP;
    private bool pause_;
    private bool fade_;
    private float fade_start_;
    private float fade_end_;
    private float fade_time_;
    private float fade_endtime_;
    private bool fade_stop_;

    private enum State
    {
        STOP,
        WAIT,
        LOAD,
        PLAY,
        PLAYING,
    }

    public Player(Node go, int grp)
    {
        // A node holds one source, so each track has a node of its own below the sound object.
        audio_ = new Node("Track", go).Add<AudioSource>();
        Group = grp;
    }

    /// <summary>Something is playing or waits to play.</summary>
    public bool Active { get; private set; }

    public bool Playing { get; private set; }

    /// <summary>Volume of the current request; fades move it.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Volume of the layer times the master volume.</summary>
    public float TypeVolume { get; set; } = 1;

    /// <summary>Asset group and id of what was queued last; -1 when idle.</summary>
    public int Group { get; private set; }

    public int Id { get; private set; } = -1;

    public int Priority => audio_.Priority;

    public bool Loop
    {
        get => audio_.Loop;
        set => audio_.Loop = value;
    }

    public float Pitch
    {
        get => audio_.Pitch;
        set => audio_.Pitch = value;
    }

    public float Time
    {
        get => audio_.Time;
        set => audio_.Time = value;
    }

    public bool Pause
    {
        get => pause_;
        set
        {
            if (!Active)
            {
                return;
            }
            pause_ = value;
            Playing = !value;
            if (value)
            {
                audio_.Pause();
            }
            else
            {
                audio_.UnPause();
            }
        }
    }

    /// <summary>Queues a clip from the asset store, loaded meanwhile.</summary>
    public void PlayStream(int grp, int id, float vol, bool loop, float wait, int pri)
        => Queue(grp, id, null, grp >= 0 ? Qxam.AssetBundle.AudioClip.Create(grp, id) : null, vol, loop, wait, pri);

    /// <summary>Queues a clip that is in memory.</summary>
    public void PlaySe(AudioClip? clip, int grp, int id, float vol, bool loop, float wait, int pri)
        => Queue(grp, id, clip, null, vol, loop, wait, pri);

    public void Stop()
    {
        if (Active)
        {
            Reset();
        }
    }

    public void Stop(float time)
    {
        if (!Active)
        {
            return;
        }
        if (time <= 0 || !Playing)
        {
            Reset();
            return;
        }
        ClearQueue();
        Fade(Volume, 0, time);
        fade_stop_ = true;
    }

    public void Fade(float start, float end, float time)
    {
        if (!Playing)
        {
            return;
        }
        if (time == 0)
        {
            Volume = end;
            return;
        }
        Volume = start;
        fade_ = true;
        fade_start_ = start;
        fade_end_ = end;
        fade_time_ = 0;
        fade_endtime_ = time;
    }

    public void Update()
    {
        while (Active)
        {
            switch (state_)
            {
                case State.STOP when entry_.Next == entry_:
                    fade_ = false;
                    Id = -1;
                    Active = false;
                    return;
                case State.STOP:
                    now_ = entry_.Next;
                    now_.UnLink();
                    state_ = State.WAIT;
                    break;
                case State.WAIT:
                    now_!.Wait -= Clock.UnscaledDeltaTime;
                    if (now_.Wait > 0)
                    {
                        return;
                    }
                    state_ = now_.Clip != null ? State.PLAY : State.LOAD;
                    break;
                case State.LOAD:
                    if (now_!.Stream is { Loading: true })
                    {
                        return;
                    }
                    now_.Clip = now_.Stream?.Asset;
                    state_ = State.PLAY;
                    break;
                case State.PLAY:
                    Volume = now_!.Volume;
                    (fade_, fade_stop_) = (false, false);       // of a sound that ended by itself: it must not silence this one
                    audio_.Clip = now_.Clip;
                    audio_.Volume = TypeVolume * Volume;
                    audio_.Loop = now_.Loop;
                    audio_.Priority = now_.Priority;
                    audio_.Play();
                    Playing = true;
                    state_ = State.PLAYING;
                    break;
                case State.PLAYING:
                    Playing = audio_.IsPlaying;
                    if (Playing && !StepFade())
                    {
                        audio_.Volume = TypeVolume * Volume;
                        return;
                    }
                    if (Playing)
                    {
                        break;      // stopped by its fade: seen as silent at once
                    }
                    if (pause_)
                    {
                        return;
                    }
                    Request.ReturnObject(now_!);
                    now_ = null;
                    state_ = State.STOP;
                    break;
            }
        }
    }

    /// <summary>True when the fade ended and stopped the source.</summary>
    private bool StepFade()
    {
        if (!fade_)
        {
            return false;
        }
        fade_time_ += Clock.UnscaledDeltaTime;
        if (fade_time_ < fade_endtime_)
        {
            Volume = fade_start_ + fade_time_ * (fade_end_ - fade_start_) / fade_endtime_;
            return false;
        }
        fade_ = false;
        Volume = fade_end_;
        if (!fade_stop_)
        {
            return false;
        }
        fade_stop_ = false;
        audio_.Stop();
        return true;
    }

    private void Queue(int grp, int id, AudioClip? clip, Qxam.AudioClip? stream, float vol, bool loop, float wait, int pri)
    {
        Group = grp;
        Id = id;
        var request = Request.GetObject();
        request.Clip = clip;
        request.Stream = stream;
        request.Volume = vol;
        request.Wait = wait;
        request.Loop = loop;
        request.Priority = pri;
        request.Link(entry_);
        Active = true;
    }

    private void Reset()
    {
        audio_.Stop();
        state_ = State.STOP;
        fade_stop_ = false;
        pause_ = false;
        fade_ = false;
        Active = false;
        Playing = false;
        Id = -1;
        ClearQueue();
        if (now_ != null)
        {
            Request.ReturnObject(now_);
            now_ = null;
        }
    }

    private void ClearQueue()
    {
        while (entry_.Next != entry_)
        {
            var request = entry_.Next;
            request.UnLink();
            Request.ReturnObject(request);
        }
    }
}
