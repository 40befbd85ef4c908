/// <summary>
/// A panel that is simply there or not: stepped by its owner with <see cref="UpdateMain"/>, then drawn with <see cref="UIPanel.Disp"/> on the
/// panel's drawing layer.
/// </summary>
public abstract class UIBase : UIPanel
{
    private BaseState base_state_;

    private enum BaseState
    {
        None,
        Load,
        Main,
    }

    public bool Active => base_state_ == BaseState.Main;

    public void Open()
    {
        if (!Ready)
        {
            if (!IsLoadRequest)
            {
                Load();
            }
            base_state_ = BaseState.Load;
            return;
        }
        Start();
    }

    public void Close()
    {
        DispOut();
        base_state_ = BaseState.None;
    }

    public override void UpdateMain()
    {
        switch (base_state_)
        {
            case BaseState.Load when Ready:
                Start();
                break;
            case BaseState.Main:
                UpdateUI();
                break;
        }
    }

    private void Start()
    {
        InitOnce();
        DispIn();
        base_state_ = BaseState.Main;
    }
}
