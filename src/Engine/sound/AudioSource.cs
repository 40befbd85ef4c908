using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Plays one clip at a time. Its place in the clip runs on the host's clock, with or without a sound device, so that waiting for a sound
/// to end works everywhere. A device, if there is one, has a clock of its own: it is fed as it plays, and a clip lasts until it has played all.
/// </summary>
public sealed unsafe class AudioSource : Component
{
    private const double AHEAD_SECONDS = 0.12;
    private const double AHEAD_IN_LOOP = 0.5;       // music must not tear when a frame takes long
    /// <summary>Of all that sounds together: a crowd at full volume must not clip.</summary>
    public const float HEADROOM = 0.7f;

    private const double PATIENCE_SECONDS = 1;      // a device that stands still holds nobody up for longer

    private static readonly List<AudioSource> all_ = [];

    private SDL_AudioStream* stream_;
    private AudioClip? clip_;
    private AudioClip? stream_clip_;
    private double seconds_;
    private int next_frame_;        // of the clip, to be fed
    private float volume_ = 1;
    private float pitch_ = 1;
    private bool paused_;

    /// <summary>All that exist, for who wants to know what sounds together.</summary>
    public static IReadOnlyList<AudioSource> All => all_;

    public AudioClip? Clip
    {
        get => clip_;
        set
        {
            if (clip_ != value)
            {
                Stop();
                clip_ = value;
            }
        }
    }

    public float Volume
    {
        get => volume_;
        set
        {
            volume_ = Math.Clamp(value, 0, 1);
            if (stream_ != null)
            {
                SDL_SetAudioStreamGain(stream_, volume_);
            }
        }
    }

    /// <summary>Speed and pitch together: 1 as recorded.</summary>
    public float Pitch
    {
        get => pitch_;
        set
        {
            pitch_ = Math.Clamp(value, 0.01f, 100);
            if (stream_ != null)
            {
                SDL_SetAudioStreamFrequencyRatio(stream_, pitch_);
            }
        }
    }

    public bool Loop { get; set; }

    /// <summary>Kept for whoever shares out sources; lower is more important.</summary>
    public int Priority { get; set; } = 128;

    /// <summary>Seconds into the clip.</summary>
    public float Time
    {
        get => (float)seconds_;
        set
        {
            seconds_ = clip_ == null ? 0 : Math.Clamp(value, 0, clip_.Length);
            Refill();
        }
    }

    /// <summary>Sounding now: neither stopped, paused nor at its end.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>What the device has still to play; none without a device.</summary>
    private int QueuedFrames => stream_ == null || stream_clip_ == null ? 0 : SDL_GetAudioStreamQueued(stream_) / (stream_clip_.Channels * sizeof(short));

    public void Play()
    {
        if (clip_ == null)
        {
            return;
        }
        seconds_ = 0;
        paused_ = false;
        IsPlaying = true;
        Refill();
    }

    public void Stop()
    {
        seconds_ = 0;
        paused_ = false;
        IsPlaying = false;
        Refill();
    }

    public void Pause()
    {
        paused_ |= IsPlaying;
        IsPlaying = false;
        Refill();
    }

    public void UnPause()
    {
        if (paused_)
        {
            paused_ = false;
            IsPlaying = true;
            Refill();
        }
    }

    /// <summary>There is a device: what plays is heard from its present place on.</summary>
    internal static void Connect()
    {
        for (var i = 0; i < all_.Count; i++)
        {
            all_[i].Refill();
        }
    }

    /// <summary>The device goes, and takes all streams with it.</summary>
    internal static void Disconnect()
    {
        for (var i = 0; i < all_.Count; i++)
        {
            all_[i].DropStream();
        }
    }

    internal static void StepAll(float seconds)
    {
        for (var i = 0; i < all_.Count; i++)
        {
            all_[i].Step(seconds);
        }
    }

    protected override void Attached() => all_.Add(this);

    protected override void Destroyed()
    {
        Stop();
        all_.Remove(this);
        DropStream();
    }

    private void Step(float seconds)
    {
        if (!IsPlaying || clip_ == null)
        {
            return;
        }
        seconds_ += seconds * pitch_;
        if (seconds_ >= clip_.Length && Loop)
        {
            seconds_ %= clip_.Length;
        }
        Feed();
        if (seconds_ >= clip_.Length && (QueuedFrames == 0 || seconds_ >= clip_.Length + PATIENCE_SECONDS * pitch_))
        {
            IsPlaying = false;
            seconds_ = 0;
        }
    }

    /// <summary>Starts the device's part anew from the present place.</summary>
    private void Refill()
    {
        if (stream_ != null)
        {
            SDL_ClearAudioStream(stream_);
        }
        next_frame_ = (int)(seconds_ * (clip_?.Rate ?? 0));
        if (IsPlaying)
        {
            Feed();
        }
    }

    private void Feed()
    {
        if (AudioDevice.Id == 0 || clip_ == null)
        {
            return;
        }
        OpenStream(clip_);
        var length = clip_.Samples.Length / clip_.Channels;
        var wanted = (int)((Loop ? AHEAD_IN_LOOP : AHEAD_SECONDS) * Math.Max(1, pitch_) * clip_.Rate) - QueuedFrames;
        while (length > 0 && wanted > 0 && (Loop || next_frame_ < length))
        {
            next_frame_ = next_frame_ < length ? next_frame_ : 0;
            var frames = Math.Min(wanted, length - next_frame_);
            fixed (short* samples = &clip_.Samples[next_frame_ * clip_.Channels])
            {
                SDL_PutAudioStreamData(stream_, (nint)samples, frames * clip_.Channels * sizeof(short));
            }
            next_frame_ += frames;
            wanted -= frames;
            if (!Loop && next_frame_ == length)
            {
                SDL_FlushAudioStream(stream_);      // otherwise the last moment waits for more
            }
        }
    }

    private void OpenStream(AudioClip clip)
    {
        if (stream_ != null && stream_clip_ is { } old && old.Rate == clip.Rate && old.Channels == clip.Channels)
        {
            stream_clip_ = clip;
            return;
        }
        DropStream();
        var format = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = clip.Channels, freq = clip.Rate };
        stream_ = SDL_CreateAudioStream(&format, null);
        stream_clip_ = clip;
        SDL_BindAudioStream(AudioDevice.Id, stream_);
        SDL_SetAudioStreamGain(stream_, volume_);
        SDL_SetAudioStreamFrequencyRatio(stream_, pitch_);
    }

    private void DropStream()
    {
        if (stream_ != null)
        {
            SDL_DestroyAudioStream(stream_);
            stream_ = null;
        }
    }
}
