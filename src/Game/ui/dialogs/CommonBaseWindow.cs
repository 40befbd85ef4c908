/// <summary>An overlay that steps itself until it deletes itself; it takes no touch away from others.</summary>
public class CommonBaseWindow
{
    private Qx.Task? task_;

    protected CommonBaseWindow(Action? end_action, Action? no_action)
    {
        (endAction, noAction) = (end_action, no_action);
        task_ = Qx.Task.Create(Update, Qx.Priority.USER_POPUP_UPDATE);
    }

    public bool Done { get; protected set; }

    protected Action? endAction { get; set; }

    protected Action? noAction { get; set; }

    public virtual void Update() => Done = true;

    public virtual void Delete()
    {
        task_?.Clear();
        task_ = null;
    }

    /// <summary>Over and gone; its owner goes on.</summary>
    protected void Finish()
    {
        Delete();
        Done = true;
        endAction?.Invoke();
        endAction = null;
    }
}
