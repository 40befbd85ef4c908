using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// What plays the sources. A sound server may take its time, and come and go: a worker opens the device, and asks again now and then while there is none.
/// </summary>
internal static unsafe class AudioDevice
{
    private const float WAIT_SECONDS = 3;       // from one question to the next

    private static readonly Lock coming_ = new();
    private static Task<SDL_AudioDeviceID>? opening_;
    private static float wait_seconds_;
    private static bool lost_;      // before it was open
    private static bool told_;

    /// <summary>0 while the game is silent.</summary>
    public static SDL_AudioDeviceID Id { get; private set; }

    public static void Step(float seconds)
    {
        if (opening_ is { IsCompleted: true })
        {
            (Id, wait_seconds_) = lost_ ? (0, 0) : (opening_.Result, WAIT_SECONDS);
            (opening_, lost_) = (null, false);
            AudioSource.Connect();
        }
        else if (Id == 0 && opening_ == null && (wait_seconds_ -= seconds) <= 0)
        {
            opening_ = Task.Run(Open);
        }
    }

    /// <summary>Reads the window's events, except while SDL's sound begins or ends: both touch the same list.</summary>
    public static void PollEvents(Action poll)
    {
        if (coming_.TryEnter())
        {
            try
            {
                poll();
            }
            finally
            {
                coming_.Exit();
            }
        }
    }

    /// <summary>Some device is gone, perhaps ours: SDL doesn't say.</summary>
    public static void Lose()
    {
        AudioSource.Disconnect();
        (Id, wait_seconds_, lost_) = (0, 0, opening_ != null);
    }

    public static void Close()
    {
        AudioSource.Disconnect();
        opening_?.Wait();
        (Id, opening_, wait_seconds_) = (0, null, 0);
    }

    private static SDL_AudioDeviceID Open()
    {
        lock (coming_)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);        // its connection may be to a server that has ended
            Silence();
            // SDL's way to PulseAudio ends the program when there is no device; that through ALSA only fails
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, Process.GetProcessesByName("pulseaudio").Length > 0 ? "alsa" : "");
            SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        SDL_SetAudioDeviceGain(device, AudioSource.HEADROOM);
        if (device == 0 && !told_)
        {
            Console.Error.WriteLine("No sound device: the game is silent.");
        }
        told_ = device == 0;
        return device;
    }

    /// <summary>What the libraries below have to say about a missing device is many lines, and ours says it.</summary>
    private static void Silence()
    {
        SDL_SetLogPriority((int)SDL_LogCategory.SDL_LOG_CATEGORY_AUDIO, SDL_LogPriority.SDL_LOG_PRIORITY_CRITICAL);
        if (NativeLibrary.TryLoad("libasound.so.2", out var alsa) && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var set_handler))
        {
            ((delegate* unmanaged<delegate* unmanaged<byte*, int, byte*, int, byte*, void>, int>)set_handler)(&Ignore);
        }
    }

    [UnmanagedCallersOnly]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format)
    {
    }
}
