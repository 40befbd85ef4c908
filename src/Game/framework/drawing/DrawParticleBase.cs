namespace Qx;

/// <summary>Base of particle commands, which live in a ring whose size is a power of two.</summary>
public abstract class DrawParticleBase(int buf_size, Engine.Texture? tex) : DrawObject
{
    protected Engine.Texture? tex_ = tex;
    protected readonly int buf_size_ = buf_size;
    protected readonly int and_ = buf_size - 1;
    protected int start_;
    protected int end_;
    protected float rate_ = 1;
    protected Attribute attr_;
    protected float aex_;
    protected float aey_;
    protected int pass_;

    public delegate void FadeFunc();

    public void Reset()
    {
        rate_ = 1;
        start_ = end_ = 0;
    }

    public void Set(float x, float y, Attribute attr)
    {
        (aex_, aey_, attr_) = (x, y, attr);
        pass_ = Graphic.AddPass;
    }

    /// <summary>Keeps the particle written at the end; in a full ring the oldest one makes room.</summary>
    protected void Grow()
    {
        end_ = end_ + 1 & and_;
        if (end_ == start_)
        {
            start_ = start_ + 1 & and_;
        }
    }
}
