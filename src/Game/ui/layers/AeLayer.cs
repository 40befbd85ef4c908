using Engine;

namespace Qx;

/// <summary>
/// What an animation shows at one of its layers. Owners fill it (text, number, picture, nested player) and ask it for touches; a kind that has
/// no use for a property ignores it.
/// </summary>
public class AeLayer
{
    public delegate void PreDispFunc(AePlayer ae, ref AePlayer.FrameData dat);

    public delegate void EventFunc();

    /// <summary>Answers touches.</summary>
    public bool Active = true;

    /// <summary>Is drawn, and answers touches.</summary>
    public bool Visible = true;

    /// <summary>Runs before any layer of the player is drawn.</summary>
    public PreDispFunc? PreDisp;

    /// <summary>Where the layer was last drawn; before that, outside the screen.</summary>
    protected Position4 pos_ = new(1920, 0, 1, 0);

    private long last_queued_ = -1;

    public virtual Atlas.Texture? Texture
    {
        get => null;
        set { }
    }

    public virtual Engine.Texture? EngineTexture
    {
        get => null;
        set { }
    }

    public virtual string String
    {
        get => "";
        set { }
    }

    public virtual long Number
    {
        get => 0;
        set { }
    }

    public virtual double Decimal
    {
        get => 0;
        set { }
    }

    public virtual ColorEx Color
    {
        get => ColorEx.White;
        set { }
    }

    public virtual Text.Environment? Environment
    {
        get => null;
        set { }
    }

    public virtual AePlayer? AePlayer
    {
        get => null;
        set { }
    }

    public virtual EventFunc? Event
    {
        get => null;
        set { }
    }

    public virtual bool ZTest
    {
        get => false;
        set { }
    }

    public bool Tap => Active && Visible && Touch.CheckTap(ref pos_, 0);

    public bool LongTap => Active && Visible && Touch.CheckLongTap(ref pos_, 0);

    public bool Push => Active && Visible && Touch.CheckPush(ref pos_, 0);

    public bool Edge => Active && Visible && Touch.CheckEdge(ref pos_, 0);

    public bool Flick => Active && Visible && Touch.CheckFlick(ref pos_, 0);

    public bool Drag => Active && Visible && Touch.CheckDrag(ref pos_, 0);

    public float X => pos_.X0;

    public float Y => pos_.Y0;

    public float W => pos_.X1 - pos_.X0;

    public float H => pos_.Y2 - pos_.Y0;

    public Position4 Pos => pos_;

    /// <summary>Its middle is there from now on, in the animation's own units, whatever else its keys do. Not for texts and particles.</summary>
    public void StandAt(float x, float? y = null) => PreDisp = (AePlayer _, ref AePlayer.FrameData dat) =>
    {
        dat.WX = x - (dat.XX + dat.YX) / 2;
        dat.WY = y is { } given ? given - (dat.XY + dat.YY) / 2 : dat.WY;
    };

    public bool CheckHit(float x, float y) => Active && Visible && pos_.CheckHit(x, y);

    public virtual void Disp(AePlayer ae, ref AePlayer.FrameData dat) => SetPosNormal(ae, ref dat);

    /// <summary>A section of the player begins.</summary>
    public virtual void Reset() { }

    public virtual void UpdatePos(AePlayer ae, ref AePlayer.FrameData dat) => SetPosNormal(ae, ref dat);

    /// <summary>The key's colour, faded with the player.</summary>
    protected static ColorEx DrawColor(AePlayer ae, ref AePlayer.FrameData dat)
    {
        var color = dat.Color;
        color.a = (byte)(int)(ae.Alpha * color.a);
        return color;
    }

    /// <summary>The layer's whole box.</summary>
    protected void SetPosNormal(AePlayer ae, ref AePlayer.FrameData dat) => SetPos(ae, ref dat, 0, 0, 1, 1);

    /// <summary>A part of the box, in fractions from its corner 0.</summary>
    protected void SetPos(AePlayer ae, ref AePlayer.FrameData dat, float x0, float y0, float x1, float y1)
    {
        var (fx, fy) = (ae.Scale.X, ae.Scale.Y);
        switch (ae.Flip)
        {
            case Flip.NORMAL:
                break;
            case Flip.H:
                fx = -fx;
                break;
            case Flip.V:
                fy = -fy;
                break;
            case Flip.HV:
                (fx, fy) = (-fx, -fy);
                break;
            default:
                (fx, fy) = (1, 1);
                break;
        }
        var (left_x, left_y) = (dat.WX + dat.XX * x0, dat.WY + dat.XY * x0);
        var (right_x, right_y) = (dat.WX + dat.XX * x1, dat.WY + dat.XY * x1);
        pos_.X0 = (left_x + dat.YX * y0) * fx + ae.X;
        pos_.Y0 = (left_y + dat.YY * y0) * fy + ae.Y;
        pos_.X1 = (right_x + dat.YX * y0) * fx + ae.X;
        pos_.Y1 = (right_y + dat.YY * y0) * fy + ae.Y;
        pos_.X2 = (right_x + dat.YX * y1) * fx + ae.X;
        pos_.Y2 = (right_y + dat.YY * y1) * fy + ae.Y;
        pos_.X3 = (left_x + dat.YX * y1) * fx + ae.X;
        pos_.Y3 = (left_y + dat.YY * y1) * fy + ae.Y;
    }

    /// <summary>
    /// Queues a command that belongs to this layer alone. It can stand in one queue once a frame only, so a second drawing of the same frame
    /// leaves it where it is.
    /// </summary>
    protected void Queue(DrawObject command)
    {
        if (BeginQueue())
        {
            command.Disp();
        }
    }

    protected bool BeginQueue()
    {
        var first = last_queued_ != Clock.FrameCount;
        last_queued_ = Clock.FrameCount;
        return first;
    }
}
