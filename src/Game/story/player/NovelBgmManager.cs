/// <summary>The story's music.</summary>
public sealed class NovelBgmManager
{
    public const float FADE_SECONDS = 0.5f;

    private Action? end_action_;

    public void Play(Id.Bgm id) => Sound.Bgm.Play(id, fade: FADE_SECONDS, restart: true);

    /// <summary>Without a time the story doesn't wait for the silence.</summary>
    public void Stop(float time, Action? end_action)
    {
        // An end still waiting from an earlier stop is told here, because the field has room for
        // one only.
        Finish();
        Sound.Bgm.Stop(time > 0 ? time : FADE_SECONDS);
        end_action_ = end_action;
        if (time <= 0)
        {
            Finish();
        }
    }

    public void Update()
    {
        if (end_action_ != null && !Sound.Bgm.Playing)
        {
            Finish();
        }
    }

    private void Finish()
    {
        // The field is emptied before the call, so an end action that calls Stop again can leave a
        // new one there without it being wiped.
        var end_action = end_action_;
        end_action_ = null;
        end_action?.Invoke();
    }
}
