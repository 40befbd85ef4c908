/// <summary>Root of the debug menu; <see cref="DebugSettings"/> does the work.</summary>
public sealed class DebugMenu : Qx.BaseScene
{
    protected override void Start() => Node.Add<DebugSettings>();
}
