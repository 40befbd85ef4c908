using Engine;

namespace Qx;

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
