using System.Collections.Concurrent;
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

    /// <summary>Effects with equal pictures share one, and so their draw calls.</summary>
    private static readonly ConcurrentDictionary<string, Forms> forms_ = [];

    private Forms shared_ = null!;

    /// <summary>One source of equal particles.</summary>
    public sealed class Emitter
    {
        /// <summary>The forms to choose from.</summary>
        public int first_form, last_form;

        /// <summary>Particles at once when it begins, and then so many a second until it ends.</summary>
        public int burst;
        public float rate, begin, end;

        public float x, y, width, height;

        /// <summary>Distance from there, in the direction in which the particle will fly.</summary>
        public float[] reach = [0, 0];

        public float[] angle = [0, 360];
        public float[] speed = [0, 0];
        public float[] life = [1, 1];
        public float[] size = [1, 1];

        /// <summary>Height against width.</summary>
        public float tall = 1;

        /// <summary>How many times as large it ends.</summary>
        public float growth = 1;

        public float[] turn = [0, 360];

        /// <summary>Points where it flies; <see cref="turn"/> is added.</summary>
        public bool aims;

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

        /// <summary>What was sent out stays where it is when the effect moves on.</summary>
        public bool stays;

        /// <summary>Takes the colour that whoever plays the effect gives it.</summary>
        public bool tinted;

        internal int Most => burst + (int)MathF.Ceiling(rate * MathF.Min(end - begin, life[1]));
    }

    /// <summary>So many particles can be alive at once.</summary>
    internal int Most { get; private set; }

    /// <summary>Main thread only. The upper half covers what lies behind, the lower half is the same as light.</summary>
    internal Texture Picture => shared_.Texture;

    /// <summary>Throws where the file makes no sense.</summary>
    public static ParticleData Read(JsonElement json)
    {
        var data = json.Deserialize<ParticleData>(Json.Options) ?? throw new InvalidDataException("null is no effect");
        data.Most = data.emitters.Sum(static emitter => emitter.Most) * (data.loop ? 2 : 1);
        var pairs = data.emitters.SelectMany(static emitter => new[] { emitter.angle, emitter.speed, emitter.life, emitter.size, emitter.turn, emitter.spin, emitter.tumble, emitter.reach });
        if (data.Most is < 1 or > MOST || !(data.seconds > 0) || data.forms < 1 || pairs.Any(static pair => pair.Length != 2)
            || Array.Exists(data.emitters, emitter => emitter.colors.Length == 0 || emitter.first_form < 0 || emitter.last_form < emitter.first_form || emitter.last_form >= data.forms))
        {
            throw new InvalidDataException($"An effect of {data.Most} particles in {data.seconds} seconds, or with values that are missing");
        }
        data.shared_ = forms_.GetOrAdd(data.picture, static picture => new Forms(picture));
        return data;
    }

    private sealed class Forms
    {
        private SKBitmap? bitmap_;
        private Texture? texture_;

        public Forms(string picture)
        {
            using var forms = SKBitmap.Decode(Convert.FromBase64String(picture)) ?? throw new InvalidDataException("The effect's picture cannot be decoded");
            var (width, height) = (forms.Width, forms.Height);
            using var covering = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            using (var canvas = new SKCanvas(covering))
            {
                canvas.Clear(SKColors.Transparent);
                canvas.DrawBitmap(forms, 0, 0);
            }
            // said to be straight, so that nobody converts the colours again
            bitmap_ = new SKBitmap(new SKImageInfo(width, height * 2, SKColorType.Rgba8888, SKAlphaType.Unpremul));
            ReadOnlySpan<byte> source = covering.GetPixelSpan();
            var target = bitmap_.GetPixelSpan();
            source.CopyTo(target);
            var light = target[source.Length..];
            source.CopyTo(light);
            for (var i = 3; i < light.Length; i += 4)
            {
                light[i] = 0;
            }
        }

        public Texture Texture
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
    }
}
