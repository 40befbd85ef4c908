/// <summary>Base of everything that the player owns or the server keeps for the player.</summary>
public abstract class HoldDataBase : ICloneable
{
    /// <summary>Copies the values; master rows, arrays and nested records stay shared.</summary>
    public virtual object Clone() => MemberwiseClone();
}
