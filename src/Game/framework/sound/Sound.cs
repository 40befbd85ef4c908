using System.Numerics;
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
        /// <summary>Of the host, which all players share.</summary>
        public Vector3 Position
        {
            get => audio_.Node.Parent!.Position;
            set => audio_.Node.Parent!.Position = value;
        }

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

        /// <summary>Stops at once or after a fade. A paused sound can't fade: it goes on when it is resumed, and ends with its next fade.</summary>
        public void Stop(float time)
        {
            if (!Active)
            {
                return;
            }
            if (time <= 0)
            {
                audio_.Stop();
                pause_ = false;     // the next step finds it silent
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
