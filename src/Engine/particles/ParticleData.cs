using System.Text.Json;
using SkiaSharp;

namespace Engine;

/// <summary>
/// What all instances of a particle effect share, as its template's file says it. Lengths are units of the scene, angles degrees
/// counter-clockwise from the right, colours 0xRRGGBBAA. Pairs are the borders between which each particle draws its own value.
/// </summary>
public sealed class ParticleData
{
    private const int MOST = 4096;

    /// <summary>One picture with all forms side by side, in Base64.</summary>
    public string picture = "";

    public int forms = 1;

    /// <summary>After this time the effect ends or, in a loop, begins again.</summary>
    public float seconds = 1;

    public bool loop;
    public Emitter[] emitters = [];

    private SKBitmap? bitmap_;
    private Texture? texture_;

    /// <summary>One source of equal particles.</summary>
    public sealed class Emitter
    {
        /// <summary>The forms to choose from.</summary>
        public int first_form, last_form;

        /// <summary>Particles at once when it begins, and then so many a second until it ends.</summary>
        public int burst;
        public float rate, begin, end;

        public float x, y, width, height;
        public float[] angle = [0, 360];
        public float[] speed = [0, 0];
        public float[] life = [1, 1];
        public float[] size = [1, 1];

        /// <summary>Height against width.</summary>
        public float tall = 1;

        /// <summary>How many times as large it ends.</summary>
        public float growth = 1;

        public float[] turn = [0, 360];

        /// <summary>Degrees a second.</summary>
        public float[] spin = [0, 0];

        /// <summary>Turns a second around its own axis, as falling paper shows its face and its edge.</summary>
        public float[] tumble = [0, 0];

        public float gravity;

        /// <summary>The part of its speed that a particle loses in a second, roughly.</summary>
        public float drag;

        /// <summary>Swings so far to the sides.</summary>
        public float sway;

        public uint[] colors = [uint.MaxValue];

        /// <summary>Parts of its life in which it appears and goes.</summary>
        public float fade_in, fade_out;

        /// <summary>Light is added to what lies behind.</summary>
        public bool glows;

        internal int Most => burst + (int)MathF.Ceiling(rate * MathF.Min(end - begin, life[1]));
    }

    /// <summary>So many particles can be alive at once.</summary>
    internal int Most { get; private set; }

    /// <summary>Main thread only.</summary>
    internal Texture Picture
    {
        get
        {
            if (texture_ == null)
            {
                texture_ = Texture.FromBitmap(bitmap_!);
                bitmap_!.Dispose();
                bitmap_ = null;
            }
            return texture_;
        }
    }

    /// <summary>Throws where the file makes no sense.</summary>
    public static ParticleData Read(JsonElement json)
    {
        var data = json.Deserialize<ParticleData>(Json.Options) ?? throw new InvalidDataException("null is no effect");
        data.Most = data.emitters.Sum(static emitter => emitter.Most) * (data.loop ? 2 : 1);
        var pairs = data.emitters.SelectMany(static emitter => new[] { emitter.angle, emitter.speed, emitter.life, emitter.size, emitter.turn, emitter.spin, emitter.tumble });
        if (data.Most is < 1 or > MOST || !(data.seconds > 0) || data.forms < 1 || pairs.Any(static pair => pair.Length != 2)
            || Array.Exists(data.emitters, emitter => emitter.colors.Length == 0 || emitter.first_form < 0 || emitter.last_form < emitter.first_form || emitter.last_form >= data.forms))
        {
            throw new InvalidDataException($"An effect of {data.Most} particles in {data.seconds} seconds, or with values that are missing");
        }
        data.bitmap_ = SKBitmap.Decode(Convert.FromBase64String(data.picture)) ?? throw new InvalidDataException("The effect's picture cannot be decoded");
        return data;
    }
}
