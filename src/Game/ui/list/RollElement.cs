namespace QxUtil;

/// <summary>An entry of a list whose entries differ in kind and height.</summary>
/// <param name="kind">Which of the list's cells shows it.</param>
/// <param name="height">As high as what it holds needs.</param>
public abstract class RollElement(int kind, float height) : ElementBase
{
    public int Kind => kind;

    public float Height => height;
}
