using Engine;

namespace Qx;

/// <summary>Base of every scene's behaviour, which sits on one of the scene's top-level nodes.</summary>
public abstract class BaseScene : Component
{
    /// <summary>True from the first frame in which the scene is alive.</summary>
    public bool Running { get; private set; }

    /// <summary>The scene's step, once a frame before animations and services.</summary>
    public virtual void UpdateMain() { }

    protected override void Update() => Running = true;
}
