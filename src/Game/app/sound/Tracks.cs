/*
 * Holds a fixed set of players for one group, created by Init and stepped by Update. Take chooses
 * a player for a new sound, while the indexer gives a certain one regardless of priority. Before
 * Init and after OnDestroy the array is empty, so loops do nothing and Take returns null.
 */
using Engine;

namespace Sound;

/// <summary>The tracks of one kind of sound, shared out by importance.</summary>
internal sealed class Tracks
{
    private readonly int group_;
    private Player[] players_ = [];
    private float volume_ = 1;

    public Tracks(int group) => group_ = group;

    public float Volume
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

    public bool Playing
    {
        get
        {
            foreach (var player in players_)
            {
                if (player.Active)
                {
                    return true;
                }
            }
            return false;
        }
    }

    public Player this[int track] => players_[track];

    public void Init(Node go, int track_count)
    {
        players_ = new Player[track_count];
        for (var i = 0; i < track_count; i++)
        {
            players_[i] = new Player(go, group_);
        }
        // New players need the volumes that were set before they existed.
        ChangeVolume();
    }

    public void ChangeVolume()
    {
        foreach (var player in players_)
        {
            // Type and master volume multiply: 0.5 and 0.8 give 0.4.
            player.TypeVolume = volume_ * System.Volume;
        }
    }

    public void Update()
    {
        foreach (var player in players_)
        {
            player.Update();
        }
    }

    public void Stop(float time)
    {
        foreach (var player in players_)
        {
            player.Stop(time);
        }
    }

    public void OnDestroy()
    {
        Stop(0);
        players_ = [];
    }

    public bool CheckPlaying(int id)
    {
        foreach (var player in players_)
        {
            // Ids count within a group, so the number alone would not identify a sound.
            if (player.Group == group_ && player.Id == id)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>A free track, else the last of the least important ones that matter no more than this sound; reset, or none.</summary>
    public Player? Take(int pri)
    {
        Player? chosen = null;
        // A higher number means less important. With priorities 128, 200, 200 and a request of
        // 128, the bound rises to 200 and the third player is chosen; if all were 50, none would
        // be.
        var bound = pri;
        foreach (var player in players_)
        {
            if (!player.Active)
            {
                return player;
            }
            if (player.Priority >= bound)
            {
                chosen = player;
                bound = player.Priority;
            }
        }
        // Without the stop the new sound would queue behind the old one.
        chosen?.Stop();
        return chosen;
    }
}
