/// <summary>One of several options, shown on a button of a <see cref="DebugCanvas"/>.</summary>
public sealed class DebugDropdown(IReadOnlyList<string> options)
{
    private int value_;

    public IReadOnlyList<string> Options { get; private set; } = options;

    public uGUILayer Label { get; set; } = null!;

    /// <summary>Gets the number of the option that the developer picked.</summary>
    public Action<int>? OnChange { get; set; }

    public int Value
    {
        get => value_;
        set
        {
            value_ = value;
            Label.String = value < Options.Count ? Options[value] : "";
        }
    }

    public void SetOptions(IReadOnlyList<string> options)
    {
        Options = options;
        Value = 0;
    }

    public void Choose(int value)
    {
        Value = value;
        OnChange?.Invoke(value);
    }
}
