using System.Globalization;
using Engine;

namespace Qx;

public class AeLayerText(string str, Text.Environment env, ColorEx col) : AeLayer
{
    public string Str = str;
    public ColorEx Col = col;
    public Text.Environment Env = env;

    /// <summary>Where the text has to stay, whatever it says.</summary>
    public Text.Room Room;

    /// <summary>What was laid out last, and what it became.</summary>
    private (string? Text, Text.Environment? Environment, int Size, Font? Font) laid_;
    private (string Text, Text.Environment Environment) seen_;

    private long number_ = long.MaxValue;
    private double decimal_ = double.MaxValue;
    private bool reset_ = true;     // a text was set: the same number again must replace it

    /// <summary>That the text takes in its room.</summary>
    public int Lines => Seen().Text.AsSpan().Count('\n') + 1;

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
        var (text, environment) = Seen();
        (environment.PivotX, environment.PivotY) = (dat.YX, dat.YY);
        Text.Disp(text, pos_.X0, pos_.Y0, TextColor(ae, ref dat), environment, dat.XZ * ae.Scale.X, dat.XW * ae.Scale.Y, (ushort)dat.Color2.v);
    }

    /// <summary>The text and its letters as they fit into the room.</summary>
    protected (string Text, Text.Environment Environment) Seen()
    {
        if (Room.Lines == 0)
        {
            return (Str, Env);
        }
        if (Str != laid_.Text || Env != laid_.Environment || Env.FontSize != laid_.Size || Env.Font != laid_.Font)
        {
            laid_ = (Str, Env, Env.FontSize, Env.Font);
            var (text, size) = Text.Fit(Str, Env, Room);
            seen_ = (text, size == Env.FontSize ? Env : Env.InSize(size));
        }
        return seen_;
    }

    protected ColorEx TextColor(AePlayer ae, ref AePlayer.FrameData dat)
    {
        var color = Col * dat.Color;
        color.a = (byte)(int)(ae.Alpha * color.a);
        return color;
    }
}
