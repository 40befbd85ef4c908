/// <summary>A window over the battle, which stands still meanwhile: it comes in, takes taps, and goes before anything else happens.</summary>
public abstract class BattleUIPanel(Battle battle) : BattleUIChild(battle)
{
    private STATE state_;
    private Action? end_act_;

    private enum STATE
    {
        NONE,
        IN,
        MAIN,
        OUT,
    }

    protected override Qx.Layer TargetLayer => Qx.Layer.FRONT;

    protected abstract (int In, int Loop, int Out) Sections { get; }

    public virtual void Open(Action end_act)
    {
        end_act_ = end_act;
        state_ = STATE.IN;
        PlayTo(Ae, Sections.In);
    }

    public override void Update()
    {
        switch (state_)
        {
            case STATE.IN when Ae.EndFrame:
                Ae.Play(Sections.Loop, -1);
                Ae.Loop = true;
                state_ = STATE.MAIN;
                Opened();
                break;
            case STATE.MAIN:
                UpdateMain();
                break;
            case STATE.OUT when Ae.EndFrame:
                Ae.Stop();
                state_ = STATE.NONE;
                end_act_?.Invoke();
                break;
        }
    }

    /// <summary>It has come in.</summary>
    protected virtual void Opened()
    {
    }

    /// <summary>Takes the taps.</summary>
    protected abstract void UpdateMain();

    protected void Close()
    {
        PlayTo(Ae, Sections.Out);
        state_ = STATE.OUT;
    }
}
