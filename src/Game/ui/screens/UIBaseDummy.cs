/// <summary>A panel without a picture of its own.</summary>
public class UIBaseDummy : UIBaseInOut
{
    public override bool Ready => true;
}
