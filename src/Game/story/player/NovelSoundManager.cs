using Engine;

/// <summary>Sounds and voices that the story may wait for.</summary>
public sealed class NovelSoundManager
{
    private const float FADE_SECONDS = 0.5f;

    private readonly List<Playing> playing_ = [];

    /// <summary>A sound until it has ended by itself, or a repeated one until its time is over.</summary>
    private sealed class Playing(Sound.Player? player, float seconds, Action? end_action)
    {
        private readonly int id_ = player?.Id ?? -1;
        private float seconds_ = seconds;

        public Action? EndAction => end_action;

        public bool Loops { get; } = seconds > 0;

        /// <summary>Its track may have been given to another sound meanwhile.</summary>
        public bool Sounds => player is { Active: true } && player.Id == id_;

        /// <summary>Goes on while the story is paused.</summary>
        public bool IsOver => Loops ? (seconds_ -= Clock.UnscaledDeltaTime) <= 0 : !Sounds;

        public void Stop()
        {
            if (Sounds)
            {
                player!.Stop(FADE_SECONDS);
            }
        }
    }

    public void Play(Id.Se id, float time, Action? end_action) => playing_.Add(new Playing(Sound.Se.Play(id, loop: time > 0), time, end_action));

    /// <summary>Whoever speaks is interrupted.</summary>
    public void Play(Id.Voice id, Action? end_action)
    {
        Sound.Voice.Stop(FADE_SECONDS);
        playing_.Add(new Playing(Sound.Voice.Play(id), 0, end_action));
    }

    public void Update()
    {
        for (var i = playing_.Count - 1; i >= 0; i--)
        {
            if (playing_[i] is var sound && sound.IsOver)
            {
                playing_.RemoveAt(i);
                if (sound.Loops)
                {
                    Sound.Se.Stop(FADE_SECONDS);
                }
                sound.EndAction?.Invoke();
            }
        }
    }

    /// <summary>Nothing of the story sounds on into what follows.</summary>
    public void Delete()
    {
        playing_.ForEach(static sound => sound.Stop());
        playing_.Clear();
    }
}
