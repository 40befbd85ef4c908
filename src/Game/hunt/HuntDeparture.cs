using QxUtil;
using Film = AeId.TreasureStart;

/// <summary>The way into a hunt: a scroll is unrolled over the screen, its place appears, and it is drawn away from the party on its road. It outlives the screen that shows it.</summary>
public sealed class HuntDeparture : IPart
{
    private Qx.AePlayer ae_ = null!;
    private Qx.Task? task_;
    private State state_;

    private enum State
    {
        Out,        // the paper covers all
        Start,      // the place
        Change,     // the next screen comes below the paper
        In,
    }

    public bool Ready => Qx.Loadable.AllReady(ae_);

    public bool IsRunning => task_ != null;

    public void Load() => ae_ = Loader.AePlayer.LoadAsync(Id.Ae.TreasureStart, [Loader.Atlas.LoadAsync(Id.Atlas.TreasureHunt), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);

    public void Show(MasterTreasureHunt.Items hunt)
    {
        Home.HomeEnable = false;
        IconUtil.IconTaskSet(ae_[Film.Place], Loader.Atlas.LoadAsync(hunt.title), false);
        IconUtil.IconTaskSet(ae_[Film.PlaceBlur], Loader.Atlas.LoadAsync(hunt.title_blur), false);
        task_?.Clear();
        task_ = Qx.Task.Create(Step, Qx.Priority.QX_SCENE_MAIN);
        Play(State.Out);
    }

    public void Delete()
    {
        task_?.Clear();
        task_ = null;
        ae_.Delete();
    }

    private void Step()
    {
        switch (state_)
        {
            case State.Out when ae_.EndFrame:
                Play(State.Start);
                break;
            case State.Start when ae_.EndFrame:
                state_ = State.Change;
                Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.TreasureActive, -1);
                break;
            case State.Change when Home.HomeEnable:
                Play(State.In);
                break;
            case State.In when ae_.EndFrame:
                ae_.Stop();
                task_?.Clear();
                task_ = null;
                return;
        }
        using var layer = Qx.Graphic.On(Qx.Layer.TOP);
        ae_.Disp();
    }

    /// <summary>Its last picture stays until the next section begins.</summary>
    private void Play(State state)
    {
        state_ = state;
        ae_.Play(state.ToString(), null);
        ae_.Loop = false;
    }
}
