using SkiaSharp;

namespace Content.Style;

/// <summary>
/// Packs opaque pictures to half a byte a pixel (DXT1): blocks of 4 x 4 pixels between two colours. For paintings, whose fine shades would
/// take ten times as much; pictures with large even areas pack better as they are.
/// </summary>
public static class Dxt
{
    /// <summary>Width and height must be multiples of four; the bottom row comes first.</summary>
    public static byte[] Pack(SKBitmap picture)
    {
        int width = picture.Width, height = picture.Height;
        var pixels = picture.Pixels;
        var data = new byte[width * height / 2];
        Span<float> block = stackalloc float[48];
        var at = 0;
        for (var y = height - 1; y >= 3; y -= 4)
        {
            for (var x = 0; x < width; x += 4)
            {
                for (var i = 0; i < 16; i++)
                {
                    var color = pixels[(y - i / 4) * width + x + i % 4];
                    // a checked grain hides the steps between the few colours that the format knows
                    var grain = ((x + i) * 5 + (y - i / 4) * 3) % 8 - 3.5f;
                    (block[i * 3], block[i * 3 + 1], block[i * 3 + 2]) = (color.Red + grain, color.Green + grain * 0.5f, color.Blue + grain);
                }
                Pack(block, data.AsSpan(at, 8));
                at += 8;
            }
        }
        return data;
    }

    private static void Pack(ReadOnlySpan<float> block, Span<byte> target)
    {
        Span<float> mean = stackalloc float[3], axis = stackalloc float[3];
        mean.Clear();
        for (var i = 0; i < 48; i++)
        {
            mean[i % 3] += block[i] / 16;
        }
        // the direction in which the colours differ most, by a few steps of power iteration
        Span<float> spread = stackalloc float[6];
        spread.Clear();
        for (var i = 0; i < 48; i += 3)
        {
            float r = block[i] - mean[0], g = block[i + 1] - mean[1], b = block[i + 2] - mean[2];
            spread[0] += r * r;
            spread[1] += r * g;
            spread[2] += r * b;
            spread[3] += g * g;
            spread[4] += g * b;
            spread[5] += b * b;
        }
        (axis[0], axis[1], axis[2]) = (1, 1.2f, 0.9f);
        for (var i = 0; i < 6; i++)
        {
            float r = spread[0] * axis[0] + spread[1] * axis[1] + spread[2] * axis[2];
            float g = spread[1] * axis[0] + spread[3] * axis[1] + spread[4] * axis[2];
            float b = spread[2] * axis[0] + spread[4] * axis[1] + spread[5] * axis[2];
            var length = MathF.Sqrt(r * r + g * g + b * b);
            if (length < 0.001f)
            {
                break;
            }
            (axis[0], axis[1], axis[2]) = (r / length, g / length, b / length);
        }
        float low = float.MaxValue, high = float.MinValue;
        for (var i = 0; i < 48; i += 3)
        {
            var along = (block[i] - mean[0]) * axis[0] + (block[i + 1] - mean[1]) * axis[1] + (block[i + 2] - mean[2]) * axis[2];
            (low, high) = (MathF.Min(low, along), MathF.Max(high, along));
        }
        var inset = (high - low) / 20;
        ushort first = Short(mean, axis, high - inset), last = Short(mean, axis, low + inset);
        if (first < last)
        {
            (first, last) = (last, first);
        }
        Span<float> colors = stackalloc float[12];
        Wide(first, colors);
        Wide(last, colors[3..]);
        for (var i = 0; i < 3; i++)
        {
            colors[6 + i] = (colors[i] * 2 + colors[3 + i]) / 3;
            colors[9 + i] = (colors[i] + colors[3 + i] * 2) / 3;
        }
        var chosen = 0u;
        for (var i = 0; i < 16 && first != last; i++)
        {
            var (best, nearest) = (0u, float.MaxValue);
            for (var c = 0u; c < 4; c++)
            {
                float r = block[i * 3] - colors[(int)c * 3], g = block[i * 3 + 1] - colors[(int)c * 3 + 1], b = block[i * 3 + 2] - colors[(int)c * 3 + 2];
                var distance = r * r * 2 + g * g * 4 + b * b;
                if (distance < nearest)
                {
                    (best, nearest) = (c, distance);
                }
            }
            chosen |= best << (i * 2);
        }
        BitConverter.TryWriteBytes(target, first);
        BitConverter.TryWriteBytes(target[2..], last);
        BitConverter.TryWriteBytes(target[4..], chosen);
    }

    private static ushort Short(ReadOnlySpan<float> mean, ReadOnlySpan<float> axis, float along)
        => (ushort)(Round(mean[0] + axis[0] * along, 31) << 11 | Round(mean[1] + axis[1] * along, 63) << 5 | Round(mean[2] + axis[2] * along, 31));

    private static int Round(float value, int steps) => (int)(Math.Clamp(value, 0, 255) * steps / 255 + 0.5f);

    private static void Wide(ushort color, Span<float> target)
        => (target[0], target[1], target[2]) = ((color >> 11) * 255f / 31, (color >> 5 & 63) * 255f / 63, (color & 31) * 255f / 31);
}
