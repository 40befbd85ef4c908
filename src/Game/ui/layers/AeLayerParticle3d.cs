using System.Numerics;
using Engine;

namespace Qx;

/// <summary>Particles in depth, with a picture of the framework or from an atlas.</summary>
public sealed class AeLayerParticle3d : AeLayer
{
    private readonly DrawParticle draw_;

    public AeLayerParticle3d(int buf_size, int tex_no, Vector3 gravity, float fade_rate)
        => draw_ = new DrawParticle(buf_size, AeParticleData.Tex[tex_no], gravity, fade_rate);

    /// <summary>With two or more pictures each particle is a flip-book.</summary>
    public AeLayerParticle3d(int buf_size, Atlas atlas, int tex_no, int anime_size, int anime_frame, Vector3 gravity, float fade_rate)
        => draw_ = new DrawParticleAtlas(buf_size, atlas, tex_no, anime_size, anime_frame, gravity, fade_rate);

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (!BeginQueue())
        {
            return;
        }
        for (var i = 0; i < Sys.UnscaledDeltaFrame; i++)
        {
            draw_.Set(ae, ref dat);
        }
        draw_.Set(ae.X, ae.Y, dat.Attr);
        draw_.Disp();
    }

    public override void Reset() => draw_.Reset();

    private class DrawParticle(int buf_size, Engine.Texture? tex, Vector3 gravity, float fade_rate) : DrawParticleBase(buf_size, tex)
    {
        protected readonly Particle[] list_ = new Particle[buf_size];
        private Vector3 bfo_;

        protected struct Particle
        {
            public Vector3 place;
            public Vector3 speed;
            public float life;
            public float liferate;
            public float alpha;
            public float fade_out;      // age at which it begins to fade out
            public int age;             // updates, that of its birth included
            public ParticleLook look;
        }

        public void Set(AePlayer ae, ref AePlayer.FrameData dat)
        {
            var alpha = ae.Alpha * dat.Color.a / 255;
            for (var i = start_; i != end_; i = i + 1 & and_)
            {
                ref var particle = ref list_[i];
                particle.life -= particle.liferate;
                particle.place += particle.speed;
                particle.speed += gravity;
                particle.age++;
                var age = 1 - particle.life;
                if (particle.fade_out <= 0)
                {
                    particle.alpha = 1;     // lives too short to fade
                }
                else
                {
                    particle.alpha = System.Math.Clamp(particle.alpha + (age < particle.fade_out ? fade_rate : -fade_rate), 0, 1);
                }
                particle.look.Age(age, alpha * particle.alpha);
            }
            while (start_ != end_ && list_[start_].life < 0)
            {
                start_ = start_ + 1 & and_;
            }
            var (x, y) = ParticleRandom.Emitter(ae, ref dat);
            var emitter = new Vector3(x, y, dat.YX);
            var spacing = dat.XX;
            for (var births = 0; spacing > 0 && rate_ < 1 && births < buf_size_; births++)
            {
                var height = ParticleRandom.Between(-1, 1);
                var flat = Math.Cos(height * 16384);
                var (sin, cos) = ParticleRandom.Direction();
                var direction = new Vector3(flat * cos, flat * sin, height);
                var size = ParticleRandom.Between(1 - dat.WW, 1 + dat.WW);
                list_[end_] = new Particle
                {
                    place = Vector3.Lerp(bfo_, emitter, rate_) + direction * new Vector3(dat.YY, dat.YZ, dat.YW),
                    speed = direction * dat.WX,
                    life = 1,
                    age = 1,
                    liferate = dat.XY,
                    fade_out = 1 - dat.XY / fade_rate,
                    look = new ParticleLook(size * dat.WY, size * dat.WZ, dat.Color, dat.Color2),
                };
                list_[end_].look.Age(0, 0);
                rate_ += spacing;
                Grow();
            }
            if (spacing > 0)
            {
                rate_ = MathF.Max(rate_ - 1, 0);
            }
            bfo_ = emitter;
        }

        public override void Draw()
        {
            if (start_ == end_ || tex_ == null)
            {
                return;
            }
            Select();
            for (var i = end_; i != start_;)
            {
                i = i - 1 & and_;
                ref var particle = ref list_[i];
                if (particle.life >= 0)
                {
                    DrawOne(ref particle, particle.place + new Vector3(aex_, aey_, 0));
                }
            }
        }

        protected virtual void Select() => SetMaterial(Graphic.MatTable[(int)attr_], tex_, Shaders.DEPTH);

        protected virtual void DrawOne(ref Particle particle, Vector3 place) => particle.look.Draw(place.X, place.Y, place.Z);
    }

    private sealed class DrawParticleAtlas(int buf_size, Atlas atlas, int tex_no, int anime_size, int anime_frame, Vector3 gravity, float fade_rate)
        : DrawParticle(buf_size, atlas[tex_no].Tex, gravity, fade_rate)
    {
        private readonly Engine.Texture? tex_a_ = atlas[tex_no].TexA;

        protected override void Select()
            => SetMaterial(Graphic.MatTable[(int)attr_], tex_, tex_a_, pass_ + (tex_a_ != null ? Shaders.ALPHA_MAP : 0));

        protected override void DrawOne(ref Particle particle, Vector3 place)
        {
            var picture = anime_size < 2 ? 0 : particle.age / System.Math.Max(anime_frame, 1) % anime_size;
            var tex = atlas[tex_no + picture];
            var (size, color) = (particle.look.Size, particle.look.Color);
            var (x, y) = (place.X - size, place.Y - size);
            var (left, right) = (x + 2 * size * tex.X0, x + 2 * size * tex.X1);
            var (low, high) = (y + 2 * size * tex.Y0, y + 2 * size * tex.Y1);
            ref readonly var uv = ref tex.Uv;
            var quad = Graphics.Quads(1);
            quad[3] = new Vertex(left, high, place.Z, color, uv.X3, uv.Y3);
            quad[0] = new Vertex(left, low, place.Z, color, uv.X0, uv.Y0);
            quad[1] = new Vertex(right, low, place.Z, color, uv.X1, uv.Y1);
            quad[2] = new Vertex(right, high, place.Z, color, uv.X2, uv.Y2);
        }
    }
}
