using Engine;

namespace Sound;

/// <summary>One track: an audio source and the queue of what it plays, one after the other.</summary>
public sealed class Player : Qx.SoundPlayerBase
{
    private readonly Request entry_ = new();
    private Request? now_;
    private State state_ = State.STOP;

    private enum State
    {
        STOP,
        WAIT,
        LOAD,
        PLAY,
        PLAYING,
    }

    public Player(Node go, int grp) : base(go) => Group = grp;

    /// <summary>Volume of the layer times the master volume.</summary>
    public float TypeVolume { get; set; } = 1;

    /// <summary>Asset group and id of what was queued last; -1 when idle.</summary>
    public int Group { get; private set; }

    public int Id { get; private set; } = -1;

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

    public void Update()
    {
        while (Active)
        {
            switch (state_)
            {
                case State.STOP when entry_.Next == entry_:
                    ForgetFade();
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
                    ForgetFade();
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
                    if (Playing && !StepFade(Clock.UnscaledDeltaTime))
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

    private void Queue(int grp, int id, AudioClip? clip, Qxam.AudioClip? stream, float vol, bool loop, float wait, int pri)
    {
        if (!Active)
        {
            Pitch = 1;      // whoever had the track before may have changed it
        }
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
        pause_ = false;
        ForgetFade();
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
