/*
 * Passes group and id to a player, which streams the clip, so nothing has to be loaded beforehand.
 * Play without a track lets Tracks choose by priority and may return null; with a track it
 * replaces what plays there. Queue uses the same PlayStream without a stop, which is why the sound
 * waits its turn.
 */
using Engine;

namespace Sound;

/// <summary>Voices, loaded when they are spoken.</summary>
public static class Voice
{
    private const int GROUP = Qxam.Group.Voice;

    /// <summary>
    /// Separate from the tracks of the effects, so voice priorities compete only with each other.
    /// </summary>
    private static readonly Tracks tracks_ = new(GROUP);

    public static float Volume
    {
        get => tracks_.Volume;
        set => tracks_.Volume = value;
    }

    public static bool Playing => tracks_.Playing;

    public static Player? Play(Id.Voice id, float vol = 1, bool loop = false, float wait = 0, int pri = 64)
    {
        // A negative id means no voice and must not cost another speaker the track.
        var player = id < 0 ? null : tracks_.Take(pri);
        player?.PlayStream(GROUP, (int)id, vol, loop, wait, pri);
        return player;
    }

    public static Player? Play(string name, float vol = 1, bool loop = false, float wait = 0, int pri = 64)
        => Play((Id.Voice)Qxam.Loader.GetVoiceId(name), vol, loop, wait, pri);

    public static Player Play(int track, Id.Voice id, float vol = 1, bool loop = false, float wait = 0, int pri = 64)
    {
        var player = tracks_[track];
        // Stopped first, or the new line would wait behind the current one.
        player.Stop();
        player.PlayStream(GROUP, (int)id, vol, loop, wait, pri);
        return player;
    }

    /// <summary>Speaks after what the track plays now.</summary>
    public static void Queue(Player player, Id.Voice id, float vol = 1, bool loop = false, float wait = 0, int pri = 64)
        => player.PlayStream(GROUP, (int)id, vol, loop, wait, pri);

    public static void Stop(float time) => tracks_.Stop(time);

    public static Player GetPlayer(int track) => tracks_[track];

    public static bool CheckPlaying(Id.Voice id) => tracks_.CheckPlaying((int)id);

    internal static void Init(Node go, int track_count) => tracks_.Init(go, track_count);

    internal static void ChangeVolume() => tracks_.ChangeVolume();

    internal static void Update() => tracks_.Update();

    internal static void OnDestroy() => tracks_.OnDestroy();
}
