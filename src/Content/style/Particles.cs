using System.Text.Json.Nodes;
using Engine;
using SkiaSharp;

namespace Content.Style;

/// <summary>Effects made of many small pictures, as templates for the client. Sizes in units of the scene, seen from eight units away.</summary>
public static class Particles
{
    private const int FORM = 32;

    private static readonly Dictionary<string, Func<ParticleData>> EFFECTS = new()
    {
        ["Effect_Ef_JoyPaper001"] = Confetti,
    };

    public static Func<byte[]>? Find(string name) => EFFECTS.TryGetValue(name, out var make) ? () => Write(name, make()) : null;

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
            forms = 4,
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

    private static uint Color(SKColor color) => (uint)color << 8 | color.Alpha;

    private static byte[] Write(string name, ParticleData data)
    {
        using (var picture = DrawForms())
        using (var png = picture.Encode(SKEncodedImageFormat.Png, 100))
        {
            data.picture = Convert.ToBase64String(png.ToArray());
        }
        var json = JsonNode.Parse(Json.ToText(data))!.AsObject();
        json.Insert(0, "name", name);
        json.Insert(1, "maker", "particles");
        return System.Text.Encoding.UTF8.GetBytes(json.ToJsonString());
    }

    /// <summary>White, to be tinted: a strip of paper, a petal, a round piece, a glint.</summary>
    private static SKBitmap DrawForms()
    {
        var bitmap = new SKBitmap(FORM * 4, FORM);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White.WithAlpha(0));
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawRect(3, 5, FORM - 6, FORM - 10, paint);
        using var petal = SKPath.ParseSvgPathData("M48 3 C62 10 60 27 50 29 L48 26 L46 29 C36 27 34 10 48 3 Z");
        canvas.DrawPath(petal, paint);
        canvas.DrawCircle(FORM * 2.5f, FORM / 2, FORM / 2 - 4, paint);
        using var glint = SKPath.ParseSvgPathData("M112 2 C113 13 115 15 126 16 C115 17 113 19 112 30 C111 19 109 17 98 16 C109 15 111 13 112 2 Z");
        canvas.DrawPath(glint, paint);
        return bitmap;
    }
}
