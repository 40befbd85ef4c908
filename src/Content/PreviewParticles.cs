using Content.Style;
using Qx;
using SkiaSharp;

namespace Content;

/// <summary>Particles as the game would show them at a frame of a section.</summary>
internal static class PreviewParticles
{
    private static readonly string[] FORMS = ["Star", "ShadedSpher", "FadedSphere", "ShadedFaded", "Bubble"];

    private static readonly Dictionary<int, SKImage> Pictures = [];

    public static void Draw(SKCanvas canvas, AeFileLayer layer, int start, int frame)
    {
        if (!Pictures.TryGetValue(layer.ParticleTexture, out var picture))
        {
            using var drawn = ParticlePicture.Draw(FORMS[layer.ParticleTexture]);
            Pictures[layer.ParticleTexture] = picture = SKImage.FromBitmap(drawn);
        }
        var random = new Random(4);
        float Between(float from, float to) => from + (to - from) * random.NextSingle();
        float phase = 1;
        for (var now = start; now <= frame; now++)
        {
            var key = layer.Keys.FindLast(key => key.Frame <= now);
            var spacing = key.XX;
            for (; spacing > 0 && phase < 1; phase += spacing)
            {
                var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
                float near = 1 - MathF.Pow(Between(0, 1), 2), size = Between(1 - key.WZ, 1 + key.WZ);
                var (up, across) = MathF.SinCos(Between(0, MathF.Tau));
                float speed = MathF.Sin(Between(0, MathF.Tau)) * key.YZ, time = frame - now, age = time * key.XY;
                if (age > 1)
                {
                    continue;
                }
                float x = key.XZ + near * cos * key.YX + speed * across * time, y = key.XW + near * sin * key.YY + speed * up * time - key.YW * time * time / 2;
                var side = size * (key.WX + age * key.WY);
                var fade = layer.Fade switch { 1 => 1 - age * age, 2 => 1 - age, 3 => age, 4 => MathF.Min(1, MathF.Min(age, 1 - age) * 4), _ => 1 };
                var color = Palette.Mix(ColorOf(key.Color), ColorOf(key.Color2), age);
                using var paint = new SKPaint
                {
                    Color = SKColors.White.WithAlpha((byte)(255 * fade * key.Color.a / 255)),
                    ColorFilter = SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.Modulate),
                    BlendMode = layer.Attr == Qx.Attribute.PLUS ? SKBlendMode.Plus : SKBlendMode.SrcOver,
                };
                canvas.DrawImage(picture, new SKRect(x - side, -y - side, x + side, -y + side), new SKSamplingOptions(SKFilterMode.Linear), paint);
            }
            phase = spacing > 0 ? MathF.Max(phase - 1, 0) : phase;
        }
    }

    private static SKColor ColorOf(ColorEx color) => new((byte)(color.v >> 24), (byte)(color.v >> 16), (byte)(color.v >> 8));
}
