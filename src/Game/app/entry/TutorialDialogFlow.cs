/// <summary>
/// An explanation that a screen gives at the first visit: a story, illustrated pages and another story, each if the tutorial has one. Then the
/// flag remembers that the player has seen it.
/// </summary>
public sealed class TutorialDialogFlow : CommonBaseWindow
{
    private readonly int flag_id_ = -1;
    private readonly int tutorial_id_;
    private State state_;

    private enum State
    {
        None,
        Script,
        Main,
        Script2,
        Flag,
        End,
    }

    /// <summary>The tutorial of a flag, which is set at its end.</summary>
    public TutorialDialogFlow(Id.FLAGS tutorial_flag, Action? on_end)
        : base(on_end, null)
    {
        flag_id_ = (int)tutorial_flag;
        tutorial_id_ = MasterData.Flags[flag_id_].param1;
        state_ = State.Script;
        if (tutorial_id_ < 1)
        {
            UserData.Flags.SetData([flag_id_]);     // nothing to explain: the screen must not ask again
            state_ = State.End;
        }
    }

    public TutorialDialogFlow(Id.TUTORIAL_ID tutorial_id, Action? on_end)
        : base(on_end, null)
    {
        tutorial_id_ = (int)tutorial_id;
        state_ = State.Script;
    }

    public override void Update()
    {
        switch (state_)
        {
            case State.Script:
                Play(MasterData.Tutorial[tutorial_id_].bytes, State.Main);
                break;
            case State.Main when MasterData.TutorialPage.IsPageExist(tutorial_id_):
                state_ = State.None;
                _ = new TutorialDialog((Id.TUTORIAL_ID)tutorial_id_, () => state_ = State.Script2);
                break;
            case State.Main:
                state_ = State.Script2;
                break;
            case State.Script2:
                Play(MasterData.Tutorial[tutorial_id_].end_bytes, State.Flag);
                break;
            case State.Flag when flag_id_ < 1:
                state_ = State.End;
                break;
            case State.Flag:
                state_ = State.None;
                UserData.Flags.Complete(flag_id_, () => state_ = State.End);
                break;
            case State.End:
                state_ = State.None;
                var on_end = endAction;
                endAction = null;
                on_end?.Invoke();
                Done = true;
                Delete();
                break;
        }
    }

    private void Play(int script, State next)
    {
        if (script < 0)
        {
            state_ = next;
            return;
        }
        state_ = State.None;
        _ = new NovelScriptManager((Id.Bytes)script, true, () => state_ = next);
    }
}
