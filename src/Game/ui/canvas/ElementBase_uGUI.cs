namespace QxUtil;

/// <summary>An entry that a canvas list shows with a player of its own.</summary>
public abstract class ElementBase_uGUI : ElementBase
{
    public uGUIPlayer? uGUI { get; set; }

    public virtual void Apply(uGUIPlayer player) { }
}
