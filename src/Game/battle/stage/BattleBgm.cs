using Engine;
using Sound;

/// <summary>The battle's music: waves hand it over softly at the same bar, the last wave's boss begins its own.</summary>
public sealed class BattleBgm
{
    private const float FADE_TIME = 1;
    private const float CLICK_TIME = 0.05f;

    private readonly Player[] players_ = new Player[2];     // what goes or plays, and what comes
    private readonly Node gobj_ = new("BattleBgm");
    private Id.Bgm sound_id_ = (Id.Bgm)(-1);
    private STATE state_;
    private bool boss_;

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
        SetVolume();
        players_[0].Update();
        players_[1].Update();
    }

    /// <summary>At once, but for the moment without which it would click.</summary>
    public void End()
    {
        players_[0].Stop(CLICK_TIME);
        players_[1].Stop(CLICK_TIME);
        state_ = STATE.NONE;
    }

    public void Delete()
    {
        players_[0].Stop();
        players_[1].Stop();
        gobj_.Destroy();
    }

    private void SetVolume() => players_[0].TypeVolume = players_[1].TypeVolume = Bgm.Volume * Sound.System.Volume;
}
