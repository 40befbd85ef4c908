namespace Qx;

/// <summary>A picture.</summary>
public class AeLayerAtlas(Atlas.Texture? tex) : AeLayer
{
    public Atlas.Texture? Tex = tex;

    public override Atlas.Texture? Texture
    {
        get => Tex;
        set => Tex = value;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        UpdatePos(ae, ref dat);
        if (Tex != null)
        {
            Sprite.Disp(Tex, pos_, DrawColor(ae, ref dat), dat.Attr);
        }
    }

    public override void UpdatePos(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (Tex != null)
        {
            SetPosAtlas(ae, ref dat, Tex);
        }
        else
        {
            SetPosNormal(ae, ref dat);
        }
    }

    /// <summary>The part of the box that the picture covers.</summary>
    protected void SetPosAtlas(AePlayer ae, ref AePlayer.FrameData dat, Atlas.Texture tex) => SetPos(ae, ref dat, tex.X0, tex.Y0, tex.X1, tex.Y1);

    /// <summary>Pictures that take turns; each stays for as many drawings, whatever the speed of the player.</summary>
    public sealed class Anime(Atlas atlas, int no, int size, int frame) : AeLayerAtlas(atlas[no])
    {
        private FlipBook book_ = new(atlas, no, size, frame);

        public Anime(Anime other) : this(other.book_.Atlas, other.book_.No, other.book_.Size, other.book_.Interval) { }

        public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
        {
            Tex = book_.Next(ae.Pause);
            base.Disp(ae, ref dat);
        }

        public override void Reset() => book_.Reset();
    }

    protected struct FlipBook(Atlas atlas, int no, int size, int interval)
    {
        private int now_;
        private int now_frame_ = interval;

        public Atlas Atlas { get; } = atlas;

        public int No { get; } = no;

        public int Size { get; } = size;

        public int Interval { get; } = interval;

        public Atlas.Texture Next(bool pause)
        {
            var picture = Atlas[No + now_];
            if (!pause && --now_frame_ <= 0)
            {
                now_frame_ = Interval;
                now_ = now_ + 1 < Size ? now_ + 1 : 0;
            }
            return picture;
        }

        public void Reset() => (now_, now_frame_) = (0, Interval);
    }
}
