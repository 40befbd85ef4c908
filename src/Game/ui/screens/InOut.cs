/// <summary>How screens, dialogs and overlays come and go: they load, come in, stay until they are closed, and go out.</summary>
/// <param name="ready">Everything is there.</param>
/// <param name="finished">The way in or out is over.</param>
/// <param name="enter">It begins to come in.</param>
/// <param name="stay">It has come in.</param>
/// <param name="step">Every frame while it stays.</param>
/// <param name="stop">It has gone out.</param>
internal sealed class InOut(Func<bool> ready, Func<bool> finished, Action enter, Action stay, Action step, Action stop)
{
    private BaseState base_state_;

    private enum BaseState
    {
        None,
        Load,
        In,
        Main,
        Out,
    }

    public bool IsMain => base_state_ == BaseState.Main;

    /// <summary>Coming, staying or going.</summary>
    public bool IsShown => base_state_ is BaseState.In or BaseState.Main or BaseState.Out;

    /// <summary>Enters at once if everything is there, else with the first step that finds it so.</summary>
    public void Open()
    {
        Wait();
        EnterIfReady();
    }

    /// <summary>Enters with a later step.</summary>
    public void Wait() => base_state_ = BaseState.Load;

    public void Close() => base_state_ = BaseState.Out;

    /// <summary>One frame. True in the one in which it has come in or gone out: time to tell whoever waits for that.</summary>
    public bool Update()
    {
        switch (base_state_)
        {
            case BaseState.Load:
                EnterIfReady();
                break;
            case BaseState.In when finished():
                stay();
                base_state_ = BaseState.Main;
                return true;
            case BaseState.Main:
                step();
                break;
            case BaseState.Out when finished():
                stop();
                base_state_ = BaseState.None;
                return true;
        }
        return false;
    }

    private void EnterIfReady()
    {
        if (ready())
        {
            enter();
            base_state_ = BaseState.In;
        }
    }
}
