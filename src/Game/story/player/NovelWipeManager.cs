/// <summary>A brush covers the screen, which stays black until it uncovers it.</summary>
public sealed class NovelWipeManager
{
    private readonly Qx.Atlas atlas_ = Loader.PkgAtlas.LoadAsync(Id.PkgAtlas.Novel);
    private readonly Qx.AePlayer ae_;
    private State state_ = State.LOAD;
    private Action? end_action_;

    private enum State
    {
        LOAD,
        IDLE,
        WIPE_OUT,
        BLACK_OUT,
        WIPE_IN,
    }

    public NovelWipeManager() => ae_ = Loader.PkgAePlayer.LoadAsync(Id.PkgAe.NovelWipe, atlas_);

    public void WipeOut(Action? end_action) => Wipe("Out", State.WIPE_OUT, end_action);

    public void WipeIn(Action? end_action) => Wipe("In", State.WIPE_IN, end_action);

    public void Update()
    {
        switch (state_)
        {
            case State.LOAD when ae_.Settled:
                state_ = State.IDLE;
                break;
            case State.WIPE_OUT or State.WIPE_IN when ae_.EndFrame:
                state_ = state_ == State.WIPE_OUT ? State.BLACK_OUT : State.IDLE;
                Finish();
                break;
        }
    }

    public void Disp()
    {
        switch (state_)
        {
            case State.WIPE_OUT or State.WIPE_IN:
                ae_.Disp();
                break;
            case State.BLACK_OUT:
                Qx.Fig.Square.Disp(0, 0, Qx.Define.DISP_W, Qx.Define.DISP_H, Qx.ColorEx.Black);
                break;
        }
    }

    public void Delete()
    {
        ae_.Delete();
        atlas_.Delete();
    }

    private void Wipe(string section, State state, Action? end_action)
    {
        Finish();
        if (!ae_.Ready)
        {
            end_action?.Invoke();
            return;
        }
        ae_.Loop = false;
        ae_.Play(section, null);
        (state_, end_action_) = (state, end_action);
    }

    private void Finish()
    {
        var end_action = end_action_;
        end_action_ = null;
        end_action?.Invoke();
    }
}
