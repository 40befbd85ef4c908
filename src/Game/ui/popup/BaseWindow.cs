namespace Popup;

/// <summary>Anything that stands on the window stack; it registers itself when it is made.</summary>
public class BaseWindow
{
    public BaseWindow(Action? on_end)
    {
        OnEnd = on_end;
        if (System.Active)
        {
            System.CreateTarget = System.ActiveTarget + 1;
        }
        System.StartWindow(this);
    }

    /// <summary>The stack removes the window.</summary>
    public bool Done { get; protected set; }

    /// <summary>Called once, when the stack removes the window.</summary>
    public Action? OnEnd { get; set; }

    public virtual void Update() => Done = true;

    public virtual void Delete() { }

    /// <summary>Dropped by the stack: done for whoever polls, without an answer.</summary>
    internal void Finish() => (Done, OnEnd) = (true, null);
}
