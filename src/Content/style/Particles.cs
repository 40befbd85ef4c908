using System.Text.Json.Nodes;
using Engine;
using SkiaSharp;

namespace Content.Style;

/// <summary>Effects made of many small pictures, as templates for the client. Sizes in units of the scene, seen from eight units away.</summary>
public static class Particles
{
    private static readonly Lazy<string> PICTURE = new(static () =>
    {
        using var picture = ParticleForms.Draw();
        using var file = picture.Encode(SKEncodedImageFormat.Webp, 100);       // without loss, and a third smaller than PNG
        return Convert.ToBase64String(file.ToArray());
    });

    public static Func<byte[]>? Find(string name)
        => name == "Effect_Ef_JoyPaper001" ? () => Write(name, Confetti()) : ParticlesOfBattle.Find(name) is { } make ? () => Write(name, make()) : null;

    /// <summary>Two poppers in the lower corners, then paper and gold leaf from above as long as somebody looks.</summary>
    private static ParticleData Confetti()
    {
        uint[] papers = [.. new[] { Palette.Red, Palette.Gold, Palette.Paper, new(0xFFF2A7B5), new(0xFF5FA8B8), new(0xFF6E5A9E) }.Select(Color)];
        var falling = new ParticleData.Emitter
        {
            last_form = 2,
            rate = 26,
            begin = 0.5f,
            end = 12,
            y = 5.4f,
            width = 19,
            angle = [250, 290],
            speed = [0.6f, 1.4f],
            life = [6, 8],
            size = [0.16f, 0.3f],
            tall = 0.7f,
            spin = [-120, 120],
            tumble = [0.5f, 1.4f],
            gravity = 0.9f,
            drag = 0.6f,
            sway = 0.35f,
            colors = papers,
            fade_out = 0.1f,
        };
        return new ParticleData
        {
            seconds = 12,
            loop = true,
            emitters = [Popper(-8, 48, 82, papers), Popper(8, 98, 132, papers), falling, new()
            {
                first_form = 3, last_form = 3, rate = 7, end = 12, width = 16, height = 8, life = [0.7f, 1.3f], size = [0.2f, 0.6f], turn = [0, 0],
                colors = [0xFFE9A8FF, 0xFFFFFFFF], fade_in = 0.4f, fade_out = 0.5f, glows = true,
            }],
        };
    }

    private static ParticleData.Emitter Popper(float x, float from, float to, uint[] colors) => new()
    {
        last_form = 2,
        burst = 90,
        x = x,
        y = -4.8f,
        angle = [from, to],
        speed = [7, 19],
        life = [2.5f, 4.5f],
        size = [0.16f, 0.34f],
        tall = 0.7f,
        spin = [-200, 200],
        tumble = [0.8f, 2.4f],
        gravity = 5,
        drag = 1.5f,
        sway = 0.2f,
        colors = colors,
        fade_out = 0.2f,
    };

    /// <summary>As a part of another template, such as the weather of a place.</summary>
    internal static JsonNode Json(ParticleData data)
    {
        (data.picture, data.forms) = (PICTURE.Value, ParticleForms.COUNT);
        return JsonNode.Parse(Engine.Json.ToText(data))!;
    }

    internal static uint Color(SKColor color) => (uint)color << 8 | color.Alpha;

    private static byte[] Write(string name, ParticleData data)
    {
        var json = Json(data).AsObject();
        json.Insert(0, "name", name);
        json.Insert(1, "maker", "particles");
        return System.Text.Encoding.UTF8.GetBytes(json.ToJsonString());
    }
}
