namespace Qx;

/// <summary>Calls back in every step whose frame lies in the layer's range; a step that jumps over it doesn't.</summary>
public sealed class AeLayerEvent : AeLayer
{
    public EventFunc? Func;

    public override EventFunc? Event
    {
        get => Func;
        set => Func = value;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat) => Func?.Invoke();
}
