using System.Numerics;

namespace Qx;

/// <summary>A text that stands in depth.</summary>
public sealed class AeLayerText3d(string str, Text.Environment env, ColorEx col) : AeLayerText(str, env, col)
{
    private Matrix4x4 mat_ = Matrix4x4.Identity;
    private bool ztest_ = true;

    public override bool ZTest
    {
        get => ztest_;
        set => ztest_ = value;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        (mat_.M11, mat_.M21, mat_.M41) = (dat.XX, dat.YX, dat.WX + ae.X);
        (mat_.M12, mat_.M22, mat_.M42) = (dat.XY, dat.YY, dat.WY + ae.Y);
        (mat_.M13, mat_.M23, mat_.M43) = (dat.XZ, dat.YZ, dat.WZ);
        var (text, environment) = Seen();
        (environment.PivotX, environment.PivotY) = (dat.XW, dat.YW);
        using var pass = Graphic.WithPass(ztest_ ? Shaders.DEPTH : 0);
        Text.Disp(text, mat_, TextColor(ae, ref dat), environment);
    }
}
