using System.Globalization;

namespace Qx;

public class AeLayerText(string str, Text.Environment env, ColorEx col) : AeLayer
{
    public string Str = str;
    public ColorEx Col = col;
    public Text.Environment Env = env;

    private long number_ = long.MaxValue;
    private double decimal_ = double.MaxValue;
    private bool reset_ = true;     // a text was set: the same number again must replace it

    public override string String
    {
        get => Str;
        set
        {
            Str = value;
            reset_ = true;
        }
    }

    public override long Number
    {
        get => number_;
        set
        {
            if (value != number_ || reset_)
            {
                number_ = value;
                decimal_ = double.MaxValue;
                reset_ = false;
                Str = value.ToString(CultureInfo.InvariantCulture);
            }
        }
    }

    public override double Decimal
    {
        get => decimal_;
        set
        {
            if (value != decimal_ || reset_)
            {
                decimal_ = value;
                number_ = long.MaxValue;
                reset_ = false;
                Str = value.ToString(CultureInfo.InvariantCulture);
            }
        }
    }

    public override ColorEx Color
    {
        get => Col;
        set => Col = value;
    }

    public override Text.Environment? Environment
    {
        get => Env;
        set => Env = value ?? Text.Default;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        pos_.X0 = dat.XX * ae.Scale.X + ae.X;
        pos_.Y0 = dat.XY * ae.Scale.Y + ae.Y;
        (Env.PivotX, Env.PivotY) = (dat.YX, dat.YY);
        Text.Disp(Str, pos_.X0, pos_.Y0, TextColor(ae, ref dat), Env, dat.XZ * ae.Scale.X, dat.XW * ae.Scale.Y, (ushort)dat.Color2.v);
    }

    protected ColorEx TextColor(AePlayer ae, ref AePlayer.FrameData dat)
    {
        var color = Col * dat.Color;
        color.a = (byte)(int)(ae.Alpha * color.a);
        return color;
    }
}
