/// <summary>The picture behind the people: another one at once, or faded in over the old one.</summary>
public sealed class NovelBgManager(NovelUI ui)
{
    private Id.Atlas now_ = (Id.Atlas)(-1);
    private Id.Atlas next_ = (Id.Atlas)(-1);
    private Qx.Atlas? atlas_;       // of the next one, while it is awaited
    private State state_;
    private Action? end_action_;

    private enum State
    {
        IDLE,
        LOAD,
        LOAD_CROSS,
        CROSS_FADE,
    }

    public void BgLoad(Id.Atlas id, Action? end_action) => Load(id, State.LOAD, end_action);

    public void CrossFade(Id.Atlas id, Action? end_action) => Load(id, State.LOAD_CROSS, end_action);

    public void Update()
    {
        switch (state_)
        {
            case State.LOAD or State.LOAD_CROSS when atlas_!.Error != null:       // the old picture stays
                Finish();
                break;
            case State.LOAD when atlas_!.Ready:
                ui.LayerBg1.Texture = atlas_[0];
                Take();
                break;
            case State.LOAD_CROSS when atlas_!.Ready:
                ui.LayerBg2.Texture = atlas_[0];
                ui.CrossFade();
                state_ = State.CROSS_FADE;
                break;
            case State.CROSS_FADE when ui.EndFrameCrossFade:
                EndCrossFade();
                Take();
                break;
        }
    }

    public void Delete()
    {
        Clear(now_);
        Clear(next_);
        (state_, end_action_) = (State.IDLE, null);
    }

    private static void Clear(Id.Atlas id)
    {
        if (id >= 0)
        {
            Loader.Atlas.Clear(id);
        }
    }

    private void Load(Id.Atlas id, State state, Action? end_action)
    {
        if (state_ == State.CROSS_FADE)
        {
            EndCrossFade();
            Take();
        }
        Finish();
        next_ = id;
        atlas_ = Loader.Atlas.LoadAsync(id);
        (state_, end_action_) = (state, end_action);
    }

    private void EndCrossFade()
    {
        ui.LayerBg1.Texture = ui.LayerBg2.Texture;
        ui.LoopBg();
    }

    /// <summary>The new picture is the picture now. What is taken off the cache goes on being shown while a layer holds it.</summary>
    private void Take()
    {
        if (now_ != next_)
        {
            Clear(now_);
        }
        (now_, next_) = (next_, (Id.Atlas)(-1));
        Finish();
    }

    private void Finish()
    {
        var end_action = end_action_;
        (state_, end_action_, atlas_) = (State.IDLE, null, null);
        end_action?.Invoke();
    }
}
