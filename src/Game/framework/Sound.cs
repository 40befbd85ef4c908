using Engine;

namespace Qx;

/// <summary>The framework's own sound: a music player, eight for effects and eight voices, each with fades. Clips are handed in.</summary>
public static class Sound
{
    /// <summary>Over everything.</summary>
    public static float Volume { get; set; } = 1;

    internal static void Init()
    {
        var host = new Node("Sound", Sys.Object);
        Bgm.Init(host);
        Se.Init(host);
        Voice.Init(host);
    }

    internal static void Update()
    {
        Bgm.Update();
        Se.Update();
        Voice.Update();
    }

    /// <summary>One source with a volume of its own, which can fade.</summary>
    public sealed class Player(Node host) : SoundPlayerBase(host)
    {
        public void Play(AudioClip clip, float volume, float sys_vol, bool loop, int pri)
        {
            audio_.Stop();
            (audio_.Clip, audio_.Loop, audio_.Priority) = (clip, loop, pri);
            audio_.Volume = volume * sys_vol * Sound.Volume;
            audio_.Play();
            Volume = volume;
            Active = Playing = true;
            pause_ = false;
            ForgetFade();
        }

        /// <summary>Stops at once or after a fade.</summary>
        public void Stop(float time)
        {
            if (!Active)
            {
                return;
            }
            if (time <= 0)
            {
                audio_.Stop();
                return;
            }
            Fade(Volume, 0, time);
            fade_stop_ = true;
        }

        /// <summary>Fills up with the samples that are about to sound, or with silence.</summary>
        public void GetPlayingData(float[] data)
        {
            Array.Clear(data);
            if (audio_.Clip is not { } clip || !audio_.IsPlaying)
            {
                return;
            }
            var from = (int)(audio_.Time * clip.Rate) * clip.Channels;
            for (var i = 0; i < data.Length && from + i < clip.Samples.Length; i++)
            {
                data[i] = clip.Samples[from + i] / 32768f;
            }
        }

        internal void Update(float volume)
        {
            if (!Active || pause_)
            {
                return;
            }
            Active = Playing = audio_.IsPlaying;
            if (!StepFade(Clock.DeltaTime))
            {
                audio_.Volume = Volume * volume * Sound.Volume;
            }
        }
    }
}

public static class Bgm
{
    private static Sound.Player player_ = null!;

    public static float Volume { get; set; } = 1;

    public static Sound.Player Play(AudioClip clip, bool loop)
    {
        player_.Play(clip, 1, Volume, loop, 255);
        return player_;
    }

    internal static void Init(Node host) => (Volume, player_) = (1, new Sound.Player(host));

    internal static void Update() => player_.Update(Volume);
}

public static class Se
{
    private static Sound.Player[] list_ = [];

    public static float Volume { get; set; } = 1;

    /// <summary>Lower priority numbers are more important; null when only more important sounds play.</summary>
    public static Sound.Player? Play(AudioClip clip, int pri, float vol, bool loop)
    {
        var player = GetPlayer(pri);
        player?.Play(clip, vol, Volume, loop, pri);
        return player;
    }

    public static void Stop()
    {
        foreach (var player in list_)
        {
            player.Stop(0);
        }
    }

    internal static void Init(Node host)
    {
        Volume = 1;
        list_ = [.. Enumerable.Range(0, Define.SOUND_SE_MAX).Select(_ => new Sound.Player(host))];
    }

    internal static void Update()
    {
        foreach (var player in list_)
        {
            player.Update(Volume);
        }
    }

    private static Sound.Player? GetPlayer(int pri)
    {
        Sound.Player? candidate = null;
        foreach (var player in list_)
        {
            if (!player.Active)
            {
                return player;
            }
            if (player.Priority >= pri)
            {
                (candidate, pri) = (player, player.Priority);
            }
        }
        return candidate;
    }
}

public static class Voice
{
    private static Sound.Player[] player_ = [];

    public static float Volume { get; set; } = 1;

    public static Sound.Player Play(AudioClip clip, float vol, int ch)
    {
        player_[ch].Play(clip, vol, Volume, loop: false, 255);
        return player_[ch];
    }

    internal static void Init(Node host)
    {
        Volume = 1;
        player_ = [.. Enumerable.Range(0, Define.MAX_VOICE_CHANNEL).Select(_ => new Sound.Player(host))];
    }

    internal static void Update()
    {
        foreach (var player in player_)
        {
            player.Update(Volume);
        }
    }
}
