namespace Engine;

/// <summary>A behaviour on a <see cref="Node"/>: hooks called by the host on the main thread.</summary>
public abstract class Component
{
    private bool started_;

    public Node Node { get; private set; } = null!;

    /// <summary>A disabled component gets no <see cref="Start"/> and no <see cref="Update"/>.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>False once its node was destroyed.</summary>
    public bool Alive { get; internal set; } = true;

    internal void Attach(Node node)
    {
        Node = node;
        Attached();
    }

    internal void Step()
    {
        if (!Alive || !Enabled || !Node.ActiveInTree)
        {
            return;
        }
        if (!started_)
        {
            started_ = true;
            Mistakes.Contain(this, static component => component.Start(), once: true);
        }
        Update();
    }

    internal void NotifyDestroyed() => Destroyed();

    /// <summary>Runs at once when the component is added.</summary>
    protected virtual void Attached() { }

    /// <summary>Runs before the first <see cref="Update"/>.</summary>
    protected virtual void Start() { }

    protected virtual void Update() { }

    protected virtual void Destroyed() { }
}
