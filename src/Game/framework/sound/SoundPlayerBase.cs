using Engine;

namespace Qx;

/// <summary>One audio source with a volume of its own, which can fade: what all players of sound share.</summary>
public abstract class SoundPlayerBase(Node host)
{
    // A node holds one source, so each player has a node of its own below the host.
    protected readonly AudioSource audio_ = new Node("player", host).Add<AudioSource>();
    protected bool pause_;
    protected bool fade_stop_;      // the end of the running fade stops the sound
    private bool fade_;
    private float fade_start_;
    private float fade_end_;
    private float fade_time_;
    private float fade_endtime_;

    /// <summary>Holds a sound that has not ended, perhaps paused.</summary>
    public bool Active { get; protected set; }

    public bool Playing { get; protected set; }

    /// <summary>Before the volumes of its kind and of everything; fades move it.</summary>
    public float Volume { get; set; } = 1;

    public bool Pause
    {
        get => pause_;
        set
        {
            if (!Active)
            {
                return;
            }
            (pause_, Playing) = (value, !value);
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

    /// <summary>Seconds into the clip.</summary>
    public float Time
    {
        get => audio_.Time;
        set => audio_.Time = value;
    }

    public int Priority => audio_.Priority;

    public void Fade(float start, float end, float time)
    {
        if (!Playing)
        {
            return;
        }
        Volume = time > 0 ? start : end;
        fade_ = time > 0;
        (fade_start_, fade_end_, fade_time_, fade_endtime_) = (start, end, 0, time);
    }

    /// <summary>A fade of the sound before must not end the next one.</summary>
    protected void ForgetFade() => fade_ = fade_stop_ = false;

    /// <summary>True when the fade ended and stopped the source.</summary>
    protected bool StepFade(float seconds)
    {
        if (!fade_)
        {
            return false;
        }
        fade_time_ += seconds;
        fade_ = fade_time_ < fade_endtime_;
        Volume = fade_ ? fade_start_ + fade_time_ * (fade_end_ - fade_start_) / fade_endtime_ : fade_end_;
        if (fade_ || !fade_stop_)
        {
            return false;
        }
        fade_stop_ = false;
        audio_.Stop();
        return true;
    }
}
