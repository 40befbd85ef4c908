namespace QxUtil;

/// <summary>An entry of a scroll area; the player belongs to whoever added it.</summary>
public sealed record AeScrollAreaElement(Qx.AePlayer Ae, float Width, float Height, float Gap)
{
    public void Disp(float x, float y)
    {
        Ae.X = x;
        Ae.Y = y;
        Ae.Disp();
    }
}
