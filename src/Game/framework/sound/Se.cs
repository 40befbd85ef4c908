using Engine;

namespace Qx;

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
