/*
 * Simulates the particles of one effect in an array of fixed size and draws each as a textured
 * quad. Update starts afresh after a gap in the frames, shifts the particles that stay behind when
 * the node moves and, unless paused, calls Step. Step ages and moves what lives, then lets Emit
 * fill free slots through Create. The living particles are the first Count entries of the array,
 * in no fixed order, and their coordinates are local to the node until Draw applies the world
 * matrix.
 */
using System.Numerics;

namespace Engine;

/// <summary>Plays and draws one particle effect on its node. It plays when its node becomes active, and again whenever it does.</summary>
public sealed class ParticleSystem : Renderer
{
    private const float SWAYS = 4;      // radians a second

    private static readonly Material material_ = new(new Shader("Engine/Particles", new ShaderPass { Fragment = "return texel * vec4(color.rgb * color.a, color.a);", Blend = Blend.PREMULTIPLIED }));

    private readonly Particle[] particles_;
    private readonly float[] owed_;     // parts of particles that each emitter is still to send out
    private readonly Random random_ = new();
    private long last_frame_ = -1;
    private bool emitting_;
    private Vector2 place_;     // of the node in the frame before

    /// <summary>
    /// Places and speeds are in the node's own space, Age and Life in seconds, Turn in degrees.
    /// Phase is random, in radians, so that equal particles do not sway and tumble in step.
    /// </summary>
    private struct Particle
    {
        public int Emitter, Form;
        public float X, Y, SpeedX, SpeedY, Age, Life, Size, Turn, Spin, Tumble, Phase;
        public uint Color;
    }

    public ParticleSystem(ParticleData data)
    {
        Data = data;
        particles_ = new Particle[data.Most];
        owed_ = new float[data.emitters.Length];
        Loop = data.loop;
        Graphics.Prepare(material_);
    }

    public ParticleData Data { get; }

    public bool Loop { get; set; }

    /// <summary>Follows real time instead of the game's.</summary>
    public bool UnscaledTime { get; set; }

    /// <summary>0xRRGGBBAA, for emitters that take it.</summary>
    public uint Tint { get; set; } = uint.MaxValue;

    /// <summary>Goes on unseen when false.</summary>
    public bool Visible { get; set; } = true;

    /// <summary>Seconds into the effect.</summary>
    public float Time { get; private set; }

    /// <summary>Particles that can be seen now.</summary>
    public int Count { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Sends out particles or still shows some; not while paused.</summary>
    public bool IsPlaying => !IsPaused && (emitting_ || Count > 0);

    /// <summary>From the beginning, or on from a pause.</summary>
    public void Play()
    {
        // After a pause the time and the owed parts stay as they were. Otherwise only the emission
        // begins again, and particles that still fly go on.
        if (!IsPaused)
        {
            Time = 0;
            Array.Clear(owed_);
            emitting_ = true;
        }
        IsPaused = false;
    }

    public void Pause() => IsPaused = IsPlaying;

    /// <summary>Sends out no more; what flies already lives on unless it is cleared.</summary>
    public void Stop(bool clear = false)
    {
        emitting_ = IsPaused = false;
        if (clear)
        {
            Count = 0;
        }
    }

    protected override void Update()
    {
        if (last_frame_ != Clock.FrameCount - 1)        // its node was inactive
        {
            // Stop also lifts a pause; otherwise Play would resume the old run instead of starting
            // at 0.
            Stop(clear: true);
            Play();
            place_ = Place;
        }
        last_frame_ = Clock.FrameCount;
        // Runs while paused too, so that place_ keeps up with the node and particles that stay do
        // not jump on resuming.
        LeaveBehind();
        if (!IsPaused)
        {
            Step(UnscaledTime ? Clock.UnscaledDeltaTime : Clock.DeltaTime);
        }
    }

    protected override void Draw()
    {
        if (Count == 0 || !Visible)
        {
            return;
        }
        var world = Node.WorldMatrix;
        Graphics.Use(material_, 0, Data.Picture);
        for (var i = 0; i < Count; i++)
        {
            ref readonly var particle = ref particles_[i];
            var emitter = Data.emitters[particle.Emitter];
            var age = particle.Age / particle.Life;
            // Each fade is a ramp from 0 to 1: with fade_in 0.2, a tenth of the life gives half
            // the alpha, 127 of 255. The lower border of 0.001 avoids a division by zero. At age 0
            // the result is 0, so a new particle is first drawn after a step has aged it.
            var alpha = (particle.Color & 0xFF) * MathF.Min(1, MathF.Min(age / MathF.Max(emitter.fade_in, 0.001f), (1 - age) / MathF.Max(emitter.fade_out, 0.001f)));
            if (alpha < 1)
            {
                continue;
            }
            var w = particle.Size * (1 + (emitter.growth - 1) * age) / 2;
            var h = w * emitter.tall;
            var color = (particle.Color & 0xFFFFFF00) | (uint)alpha;
            if (particle.Tumble != 0)
            {
                // seen from the edge it is narrow, and the back lies in shadow
                var face = MathF.Cos(particle.Phase + particle.Age * particle.Tumble * MathF.Tau);
                h *= MathF.Abs(face);
                // The back keeps a half plus a quarter of each colour, so 0x80 becomes 0x60. The
                // masks drop bits shifted in from the neighbouring channel, and alpha stays.
                color = face < 0 ? (color >> 1 & 0x7F7F7F00) + (color >> 2 & 0x3F3F3F00) | (color & 0xFF) : color;
            }
            var x = particle.X + (emitter.sway == 0 ? 0 : emitter.sway * MathF.Sin(particle.Phase + particle.Age * SWAYS));
            var (sin, cos) = MathF.SinCos(particle.Turn * MathF.PI / 180);
            float left = (float)particle.Form / Data.forms, right = (particle.Form + 1f) / Data.forms;
            // From 0 to 0.5 lies the copy of the picture with alpha 0, which premultiplied
            // blending adds as light.
            var bottom = emitter.glows ? 0 : 0.5f;
            var quad = Graphics.Quads(1);
            for (var corner = 0; corner < 4; corner++)
            {
                var (at_right, at_top) = (corner is 1 or 2, corner >= 2);
                var (dx, dy) = (at_right ? w : -w, at_top ? h : -h);
                var place = Vector3.Transform(new Vector3(x + dx * cos - dy * sin, particle.Y + dx * sin + dy * cos, 0), world);
                quad[corner] = new Vertex(place.X, place.Y, place.Z, color, at_right ? right : left, at_top ? bottom + 0.5f : bottom);
            }
        }
    }

    private Vector2 Place => new(Node.Position.X, Node.Position.Y);

    private void LeaveBehind()
    {
        // Particles are kept in the node's space, so staying put means shifting them against the
        // move: 10 units at scale 2 shift them by 5.
        var moved = (Place - place_) / new Vector2(Node.Scale.X, Node.Scale.Y);
        place_ = Place;
        for (var i = 0; i < Count && moved != Vector2.Zero; i++)
        {
            ref var particle = ref particles_[i];
            if (Data.emitters[particle.Emitter].stays)
            {
                (particle.X, particle.Y) = (particle.X - moved.X, particle.Y - moved.Y);
            }
        }
    }

    private void Step(float seconds)
    {
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles_[i];
            var emitter = Data.emitters[particle.Emitter];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particle = particles_[--Count];     // the last one takes its place and its turn
                i--;
                continue;
            }
            // Dividing keeps the factor above 0 and at most 1 for a drag of 0 or more, however
            // long the frame: drag 2 over 0.1 seconds leaves 1 / 1.2, about 0.83.
            var kept = 1 / (1 + emitter.drag * seconds);
            particle.SpeedX *= kept;
            particle.SpeedY = (particle.SpeedY - emitter.gravity * seconds) * kept;
            particle.X += particle.SpeedX * seconds;
            particle.Y += particle.SpeedY * seconds;
            particle.Turn += particle.Spin * seconds;
        }
        if (!emitting_)
        {
            return;
        }
        Emit(Time, Time + seconds);
        Time += seconds;
        if (Time < Data.seconds)
        {
            return;
        }
        // Loop counts only at the end of a round; switching it off lets the current one finish.
        emitting_ = Loop;
        Time = Loop ? Time % Data.seconds : Data.seconds;
    }

    private void Emit(float from, float to)
    {
        for (var i = 0; i < owed_.Length; i++)
        {
            var emitter = Data.emitters[i];
            // The end of the step is left out because the next step begins there, so a begin on
            // the border gives its burst once.
            if (emitter.begin >= from && emitter.begin < to)
            {
                owed_[i] += emitter.burst;
            }
            // Only the overlap of this step with the emitter's time counts. At a rate of 30, a
            // step of 0.01 seconds adds 0.3, so a particle leaves in the fourth step and 0.2 stays
            // owed.
            owed_[i] += emitter.rate * MathF.Max(0, MathF.Min(to, emitter.end) - MathF.Max(from, emitter.begin));
            for (; owed_[i] >= 1; owed_[i]--)
            {
                // With no free slot the particle is dropped and no longer owed, so no backlog
                // bursts out later.
                if (Count < particles_.Length)
                {
                    particles_[Count++] = Create(i);
                }
            }
        }
    }

    private Particle Create(int number)
    {
        var emitter = Data.emitters[number];
        var (sin, cos) = MathF.SinCos(Between(emitter.angle) * MathF.PI / 180);
        var (speed, reach) = (Between(emitter.speed), Between(emitter.reach));
        return new Particle
        {
            Emitter = number,
            Form = random_.Next(emitter.first_form, emitter.last_form + 1),
            X = emitter.x + (random_.NextSingle() - 0.5f) * emitter.width + cos * reach,
            Y = emitter.y + (random_.NextSingle() - 0.5f) * emitter.height + sin * reach,
            SpeedX = cos * speed,
            SpeedY = sin * speed,
            Life = Between(emitter.life),
            Size = Between(emitter.size),
            Turn = Between(emitter.turn) + (emitter.aims ? MathF.Atan2(sin, cos) * 180 / MathF.PI : 0),
            Spin = Between(emitter.spin),
            Tumble = Between(emitter.tumble),
            Phase = random_.NextSingle() * MathF.Tau,
            Color = emitter.tinted ? Multiply(emitter.colors[random_.Next(emitter.colors.Length)], Tint) : emitter.colors[random_.Next(emitter.colors.Length)],
        };
    }

    private float Between(float[] borders) => borders[0] + random_.NextSingle() * (borders[1] - borders[0]);

    /// <summary>
    /// Works channel by channel with 255 standing for 1: 0x80 times 0x80 gives 16384 / 255, so
    /// 0x40, and a white tint changes nothing.
    /// </summary>
    private static uint Multiply(uint color, uint tint)
    {
        var product = 0u;
        for (var shift = 0; shift < 32; shift += 8)
        {
            product |= (color >> shift & 0xFF) * (tint >> shift & 0xFF) / 255 << shift;
        }
        return product;
    }
}
