using Engine;
using Sound;

/// <summary>The battle's music: waves hand it over softly at the same bar, the last wave's boss begins its own.</summary>
public sealed class BattleBgm
{
    private const float FADE_TIME = 1;
    private const float BESIDE_VOICE = 0.5f;        // what is left of the music while somebody speaks
    private const float SINK_SECONDS = 0.1f, RISE_SECONDS = 0.8f;

    private readonly Player[] players_ = new Player[2];     // what goes or plays, and what comes
    private readonly Node gobj_ = new("BattleBgm");
    private Id.Bgm sound_id_ = (Id.Bgm)(-1);
    private STATE state_;
    private bool boss_;
    private float room_ = 1;

    private enum STATE
    {
        NONE,
        WAIT,
        CROSS,
        PLAYING,
    }

    public BattleBgm()
    {
        players_[0] = new Player(gobj_, Qxam.Group.Bgm);
        players_[1] = new Player(new Node("next", gobj_), Qxam.Group.Bgm);
        SetVolume();
    }

    /// <summary>The music sinks when the sky does.</summary>
    public float Pitch
    {
        set => players_[0].Pitch = players_[1].Pitch = value;
    }

    /// <summary>A negative id or the same music plays on.</summary>
    public void StartWave(Id.Bgm id, bool boss)
    {
        if (id < 0 || id == sound_id_)
        {
            return;
        }
        (sound_id_, boss_, state_) = (id, boss, STATE.WAIT);
        (players_[0], players_[1]) = (players_[1], players_[0]);
        players_[1].Stop();
        players_[1].PlayStream(Qxam.Group.Bgm, (int)id, 0, true, 0, 64);
    }

    public void Update()
    {
        switch (state_)
        {
            case STATE.WAIT when players_[1].Playing:
                if (!boss_ && players_[0].Playing)
                {
                    players_[1].Time = players_[0].Time;
                }
                players_[1].Fade(boss_ ? 1 : 0, 1, boss_ ? 0.05f : FADE_TIME);
                players_[0].Stop(FADE_TIME);
                state_ = STATE.CROSS;
                break;
            case STATE.CROSS when !players_[0].Playing:
                state_ = STATE.PLAYING;
                break;
        }
        var seconds = Clock.UnscaledDeltaTime;
        room_ = Sound.Voice.Playing ? MathF.Max(BESIDE_VOICE, room_ - seconds / SINK_SECONDS) : MathF.Min(1, room_ + seconds / RISE_SECONDS);
        SetVolume();
        players_[0].Update();
        players_[1].Update();
    }

    /// <summary>Music that breaks off clicks: it ends in a breath.</summary>
    public void End(float seconds = 0.3f)
    {
        players_[0].Stop(seconds);
        players_[1].Stop(seconds);
        state_ = STATE.NONE;
    }

    public void Delete()
    {
        players_[0].Stop();
        players_[1].Stop();
        gobj_.Destroy();
    }

    private void SetVolume() => players_[0].TypeVolume = players_[1].TypeVolume = Bgm.Volume * Sound.System.Volume * room_;
}
