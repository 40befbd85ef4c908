namespace Qx;

/// <summary>Another animation in the middle of the layer. It moves only while the layer is drawn, and only after its owner started it.</summary>
/// <param name="width">Of the layer at its full size: when it shrinks or grows, so does what is in it; 0 if its size means nothing.</param>
public sealed class AeLayerAe(AePlayer? ae, float width = 0) : AeLayer
{
    public AePlayer? Ae = ae;

    /// <summary>The inner animation takes over the scale of the outer one.</summary>
    public bool ScaleFit = true;

    public override AePlayer? AePlayer
    {
        get => Ae;
        set => Ae = value;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        SetPosNormal(ae, ref dat);
        if (Ae == null)
        {
            return;
        }
        Ae.X = pos_.X0 + (pos_.X1 - pos_.X0) / 2;
        Ae.Y = pos_.Y0 + (pos_.Y3 - pos_.Y0) / 2;
        Ae.Alpha = ae.Alpha * dat.Color.a / 255;
        if (ScaleFit)
        {
            Ae.Scale = width > 0 ? ae.Scale * (MathF.Sqrt(dat.XX * dat.XX + dat.XY * dat.XY) / width) : ae.Scale;
        }
        Ae.Disp();
    }
}
