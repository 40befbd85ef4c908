namespace Qx;

/// <summary>A number from pictures of its digits.</summary>
public sealed class AeLayerNumber : AeLayerAtlas
{
    public const int MAX_GLYPHS = 32;
    public const int DIGITS = 10;

    private const byte POINT = 10;
    private const byte MINUS = 11;

    /// <summary>What a value may lack because it was counted in floats: 0.29 must not show as 0.28.</summary>
    private const double FLOAT_ERROR = 1.2e-7;

    private Atlas atlas_;
    private int id0_;
    private readonly int digit_;
    private readonly int dot_;
    private readonly float offset_;
    private readonly double dot_mul_;
    private readonly int align_;
    private long number_ = -1;
    private double decimal_ = double.NaN;
    private readonly byte[] img_ = new byte[MAX_GLYPHS];     // from the right end
    private int count_ = 1;

    public AeLayerNumber(Atlas atlas, int id0, int align, int digit, int dot, float offset) : base(atlas[id0])
    {
        (atlas_, id0_, align_, digit_, dot_, offset_) = (atlas, id0, align, digit, dot, offset);
        dot_mul_ = System.Math.Pow(10, dot);
        Number = 0;
    }

    public override long Number
    {
        get => number_;
        set
        {
            if (value == number_)
            {
                return;
            }
            number_ = value;
            count_ = 0;
            AddDigits(value < 0 ? 0UL - (ulong)value : (ulong)value, digit_);
            AddMinus(value < 0);
        }
    }

    public override double Decimal
    {
        get => decimal_;
        set
        {
            if (value == decimal_)
            {
                return;
            }
            decimal_ = value;
            count_ = 0;
            var scaled = (ulong)(System.Math.Abs(value) * dot_mul_ * (1 + FLOAT_ERROR));
            var fractions = (ulong)dot_mul_;
            if (dot_ > 0)
            {
                AddDigits(scaled % fractions, dot_);
            }
            img_[count_++] = POINT;
            AddDigits(scaled / fractions, digit_);
            AddMinus(value < 0);
        }
    }

    public void SetAtlas(Atlas atlas, int id0) => (atlas_, id0_) = (atlas, id0);

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        var (step_x, step_y) = (dat.XX * offset_ * ae.Scale.X, dat.XY * offset_ * ae.Scale.X);
        var before = align_ switch
        {
            1 => 1f - count_,
            2 => (1f - count_) / 2,
            _ => 0,
        };
        var color = DrawColor(ae, ref dat);
        for (var i = count_ - 1; i >= 0; i--, before++)
        {
            Tex = Glyph(img_[i]);
            if (Tex == null)
            {
                continue;
            }
            SetPosAtlas(ae, ref dat, Tex);
            pos_.Add(step_x * before, step_y * before);
            Sprite.Disp(Tex, pos_, color, dat.Attr);
        }
    }

    /// <summary>A font without point or minus shows a gap.</summary>
    private Atlas.Texture? Glyph(int code) => id0_ + code < atlas_.Length ? atlas_[id0_ + code] : null;

    private void AddDigits(ulong value, int digits)
    {
        var end = digits > 0 ? count_ + digits : MAX_GLYPHS - 1;
        do
        {
            img_[count_++] = (byte)(value % 10);
            value /= 10;
        }
        while (count_ < end && (digits > 0 || value > 0));
    }

    private void AddMinus(bool negative)
    {
        if (negative && count_ < MAX_GLYPHS)
        {
            img_[count_++] = MINUS;
        }
    }
}
