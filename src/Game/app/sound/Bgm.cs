using Engine;

namespace Sound;

/// <summary>The music: one piece at a time, on two players so that a new piece can take over while the old one still sounds.</summary>
public static class Bgm
{
    private const int GROUP = Qxam.Group.Bgm;

    private static Player? player_;
    private static Player? player_cross_;
    private static float volume_ = 1;
    private static bool cross_;
    private static float cross_time_;

    public static float Volume
    {
        get => volume_;
        set
        {
            if (volume_ != value)
            {
                volume_ = value;
                ChangeVolume();
            }
        }
    }

    public static bool Playing => player_ is { Playing: true };

    /// <summary>The old piece fades out, then the new one starts.</summary>
    public static Player? Play(Id.Bgm id, float vol = 1, bool loop = true, float wait = 0, float fade = 0.5f, bool restart = false)
    {
        if (player_ != null && (restart || !CheckPlaying(id)))
        {
            player_.Stop(fade);
            player_.PlayStream(GROUP, (int)id, vol, loop, wait, 0);
        }
        return player_;
    }

    public static Player? Play(string name, float vol = 1, bool loop = true, float wait = 0, float fade = 0.5f, bool restart = false)
        => Play((Id.Bgm)Qxam.Loader.GetBgmId(name), vol, loop, wait, fade, restart);

    /// <summary>The old piece fades out once the new one sounds.</summary>
    public static Player? PlayCrossFade(Id.Bgm id, float vol = 1, bool loop = true, float wait = 0, float fade = 0.5f, bool restart = false)
    {
        if (player_ == null || (!restart && CheckPlaying(id)))
        {
            return player_;
        }
        if (player_.Playing)
        {
            (player_, player_cross_) = (player_cross_!, player_);
            cross_ = true;
            cross_time_ = fade;
        }
        player_.Stop();
        player_.PlayStream(GROUP, (int)id, vol, loop, wait, 0);
        return player_;
    }

    public static bool CheckPlaying(Id.Bgm id) => player_ != null && player_.Group == GROUP && player_.Id == (int)id;

    public static void Stop(float fade) => player_?.Stop(fade);

    public static Player? GetPlayer() => player_;

    internal static void Init(Node go)
    {
        player_ = new Player(go, GROUP);
        player_cross_ = new Player(go, GROUP);
        cross_ = false;
        ChangeVolume();
    }

    internal static void ChangeVolume()
    {
        if (player_ != null)
        {
            player_.TypeVolume = player_cross_!.TypeVolume = volume_ * System.Volume;
        }
    }

    internal static void Update()
    {
        player_!.Update();
        if (cross_ && player_.Playing)
        {
            cross_ = false;
            player_cross_!.Stop(cross_time_);
        }
        player_cross_!.Update();
    }

    internal static void OnDestroy()
    {
        player_?.Stop();
        player_cross_?.Stop();
        (player_, player_cross_) = (null, null);
    }
}
