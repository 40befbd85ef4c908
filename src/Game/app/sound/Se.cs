/*
 * Plays effects from an array of clips whose index is the effect's id. LoadAssetBundle fills that
 * array through a coroutine and must come first, since each way to play checks HasClip before it
 * touches a track. Tracks then picks or stops a player, and Start hands it the clip. Init has to
 * create the tracks before a sound can find one.
 */
using System.Collections;
using Engine;

namespace Sound;

/// <summary>Sound effects, all kept in memory.</summary>
public static class Se
{
    private const int GROUP = Qxam.Group.Se;

    private static readonly Tracks tracks_ = new(GROUP);
    private static Qxam.AudioClip?[]? clips_;

    public static bool Loading { get; private set; }

    public static float Volume
    {
        get => tracks_.Volume;
        set => tracks_.Volume = value;
    }

    public static bool Playing => tracks_.Playing;

    /// <summary>
    /// HasClip comes first because Take may stop a less important sound, which must not happen for
    /// a clip that can't play.
    /// </summary>
    public static Player? Play(Id.Se id, float vol = 1, bool loop = false, float wait = 0, int pri = 128)
        => HasClip(id) && tracks_.Take(pri) is { } player ? Start(player, id, vol, loop, wait, pri) : null;

    public static Player? Play(string name, float vol = 1, bool loop = false, float wait = 0, int pri = 128)
        => Play((Id.Se)Qxam.Loader.GetSeId(name), vol, loop, wait, pri);

    public static Player? Play(int track, Id.Se id, float vol = 1, bool loop = false, float wait = 0, int pri = 128)
    {
        // Checked before the stop, so a missing clip leaves the track playing what it has.
        if (!HasClip(id))
        {
            return null;
        }
        tracks_[track].Stop();
        return Start(tracks_[track], id, vol, loop, wait, pri);
    }

    /// <summary>Plays after what the track plays now.</summary>
    public static void Queue(Player player, Id.Se id, float vol = 1, bool loop = false, float wait = 0, int pri = 128)
    {
        if (HasClip(id))
        {
            Start(player, id, vol, loop, wait, pri);
        }
    }

    public static void Stop(float time) => tracks_.Stop(time);

    public static Player GetPlayer(int track) => tracks_[track];

    public static bool CheckPlaying(Id.Se id) => tracks_.CheckPlaying((int)id);

    public static void LoadAssetBundle()
    {
        if (clips_ == null)
        {
            // Set before the start: should the routine run through at once, its own false must
            // come last.
            Loading = true;
            Routines.Start(LoadAssetBundleCoroutine());
        }
    }

    public static void UnloadAssetBundle()
    {
        foreach (var clip in clips_ ?? [])
        {
            clip?.Release();
        }
        // Also the sign for a waiting coroutine to end, as its array is no longer this one.
        clips_ = null;
        Loading = false;
    }

    internal static void Init(Node go, int track_count) => tracks_.Init(go, track_count);

    internal static void ChangeVolume() => tracks_.ChangeVolume();

    internal static void Update() => tracks_.Update();

    internal static void OnDestroy()
    {
        tracks_.OnDestroy();
        UnloadAssetBundle();
    }

    /// <summary>
    /// The unsigned comparison rejects negative ids too: -1 turns into 4294967295, which is beyond
    /// the length.
    /// </summary>
    private static bool HasClip(Id.Se id) => clips_ != null && (uint)id < (uint)clips_.Length && clips_[(int)id] is { Loading: false };

    private static Player Start(Player player, Id.Se id, float vol, bool loop, float wait, int pri)
    {
        player.PlaySe(clips_![(int)id]!.Asset, GROUP, (int)id, vol, loop, wait, pri);
        return player;
    }

    private static IEnumerator LoadAssetBundleCoroutine()
    {
        var items = Qxam.Loader.GetSeItems();
        // The local reference marks this load; comparing it with the field later tells whether it
        // is still the current one.
        var clips = clips_ = new Qxam.AudioClip?[items.Length];
        for (var i = 0; i < items.Length; i++)
        {
            // Inactive items stay null, so that index and id still agree.
            if (items[i] is { Active: true })
            {
                clips[i] = Qxam.Loader.LoadAsync((Id.Se)i);
            }
        }
        // All loads have been started by now, so waiting for them in turn takes only as long as
        // the slowest.
        foreach (var clip in clips)
        {
            while (clip is { Loading: true } && clips == clips_)
            {
                yield return null;
            }
        }
        if (clips == clips_)        // else it was unloaded, and another load may have begun
        {
            Loading = false;
        }
    }
}
