namespace Qx;

/// <summary>Flat particles.</summary>
public sealed class AeLayerParticle(int buf_size, int tex_no, int fade) : AeLayer
{
    private readonly DrawParticle draw_ = new(buf_size, tex_no, fade);

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (!BeginQueue())
        {
            return;
        }
        for (var i = 0; i < Sys.UnscaledDeltaFrame; i++)
        {
            draw_.Update(ae, ref dat);
        }
        draw_.Set(ae.X, ae.Y, dat.Attr);
        draw_.Disp();
    }

    public override void Reset() => draw_.Reset();

    /// <summary>How bright a particle is at an age of 0..1.</summary>
    private static float Fade(int curve, float age) => curve switch
    {
        1 => 1 - age * age,
        2 => 1 - age,
        3 => age,
        4 => MathF.Min(1, MathF.Min(age, 1 - age) * 4),
        _ => 1,
    };

    private sealed class DrawParticle(int buf_size, int tex_no, int fade) : DrawParticleBase(buf_size, AeParticleData.Tex[tex_no])
    {
        private readonly Particle[] list_ = new Particle[buf_size];
        private float bfo_x_;
        private float bfo_y_;

        private struct Particle
        {
            public float x;
            public float y;
            public float ax;
            public float ay;
            public float gravity;
            public float life;
            public float liferate;
            public ParticleLook look;
        }

        public void Update(AePlayer ae, ref AePlayer.FrameData dat)
        {
            var alpha = ae.Alpha * dat.Color.a / 255;
            for (var i = start_; i != end_; i = i + 1 & and_)
            {
                ref var particle = ref list_[i];
                particle.life -= particle.liferate;
                particle.x += particle.ax;
                particle.y += particle.ay;
                particle.ay -= particle.gravity;
                particle.look.Age(1 - particle.life, alpha * Fade(fade, 1 - particle.life));
            }
            while (start_ != end_ && list_[start_].life < 0)
            {
                start_ = start_ + 1 & and_;
            }
            var (x, y) = ParticleRandom.Emitter(ae, ref dat);
            var spacing = dat.XX;
            for (var births = 0; spacing > 0 && rate_ < 1 && births < buf_size_; births++)
            {
                ref var particle = ref list_[end_];
                var (sin, cos) = ParticleRandom.Direction();
                var near = ParticleRandom.Between(0, 1);
                particle.x = bfo_x_ + (x - bfo_x_) * rate_ + (1 - near * near) * cos * dat.YX;
                particle.y = bfo_y_ + (y - bfo_y_) * rate_ + (1 - near * near) * sin * dat.YY;
                var size = ParticleRandom.Between(1 - dat.WZ, 1 + dat.WZ);
                (sin, cos) = ParticleRandom.Direction();
                var speed = ParticleRandom.Direction().Sin * dat.YZ;
                (particle.ax, particle.ay) = (speed * cos, speed * sin);
                particle.gravity = dat.YW;
                (particle.life, particle.liferate) = (1, dat.XY);
                particle.look = new ParticleLook(size * dat.WX, size * dat.WY, dat.Color, dat.Color2);
                particle.look.Age(0, alpha * Fade(fade, 0));
                rate_ += spacing;
                Grow();
            }
            if (spacing > 0)
            {
                rate_ = MathF.Max(rate_ - 1, 0);
            }
            (bfo_x_, bfo_y_) = (x, y);
        }

        public override void Draw()
        {
            if (start_ == end_ || tex_ == null)
            {
                return;
            }
            SetMaterial(Graphic.MatTable[(int)attr_], tex_, pass_);
            for (var i = end_; i != start_;)
            {
                i = i - 1 & and_;
                ref var particle = ref list_[i];
                if (particle.life >= 0)
                {
                    particle.look.Draw(particle.x + aex_, particle.y + aey_, 0);
                }
            }
        }
    }
}
