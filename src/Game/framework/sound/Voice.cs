using Engine;

namespace Qx;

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
