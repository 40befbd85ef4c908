using System.Collections.Concurrent;
using SkiaSharp;

namespace Content.Style;

/// <summary>The few strokes that everything is drawn with: cut-corner cards, soft shadows, paper, leaf gold, brush bands and lettering.</summary>
public static class Brush
{
    /// <summary>Without them words would become boxes.</summary>
    public static readonly List<string> MissingFonts = [];

    private static readonly ConcurrentDictionary<char, float> advances_ = [];
    private static readonly SKTypeface Strong = Find(["M PLUS 2", "M PLUS 1p", "Noto Sans CJK JP"], SKFontStyleWeight.Bold);
    private static readonly SKTypeface Medium = Find(["M PLUS 2", "M PLUS 1p", "Noto Sans CJK JP"], SKFontStyleWeight.Medium);
    private static readonly SKTypeface Hand = Find(["KouzanBrushFontGyousyo", "KouzanBrushFont", "BIZ UDPMincho", "Noto Serif CJK JP"], SKFontStyleWeight.Normal);
    private static readonly SKTypeface Book = Find(["BIZ UDPMincho", "BIZ UDMincho", "Noto Serif CJK JP"], SKFontStyleWeight.Normal);

    /// <summary>What words are lettered with here; systems differ in what is installed.</summary>
    public static readonly string Fonts = string.Join(',', new[] { Strong, Medium, Hand, Book }.Select(static face => $"{face.FamilyName} {face.FontWeight}"));

    /// <summary>Told how large words became, in units of what is drawn.</summary>
    [ThreadStatic] public static Action<string, float>? Written;

    public enum Letters { STRONG, MEDIUM, HAND, BOOK }

    /// <summary>A card whose corners are taken out by a quarter circle: the shape of everything that can be touched.</summary>
    public static SKPath Card(SKRect r, float corner)
    {
        var path = new SKPath();
        path.MoveTo(r.Left + corner, r.Top);
        path.LineTo(r.Right - corner, r.Top);
        path.ArcTo(new SKRect(r.Right - corner, r.Top - corner, r.Right + corner, r.Top + corner), 180, -90, false);
        path.LineTo(r.Right, r.Bottom - corner);
        path.ArcTo(new SKRect(r.Right - corner, r.Bottom - corner, r.Right + corner, r.Bottom + corner), 270, -90, false);
        path.LineTo(r.Left + corner, r.Bottom);
        path.ArcTo(new SKRect(r.Left - corner, r.Bottom - corner, r.Left + corner, r.Bottom + corner), 0, -90, false);
        path.LineTo(r.Left, r.Top + corner);
        path.ArcTo(new SKRect(r.Left - corner, r.Top - corner, r.Left + corner, r.Top + corner), 90, -90, false);
        path.Close();
        return path;
    }

    public static SKPath Round(SKRect r, float corner)
    {
        var path = new SKPath();
        path.AddRoundRect(r, corner, corner);
        return path;
    }

    public static void Shadow(SKCanvas canvas, SKPath shape, float blur, float down, float alpha)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = new SKColor(0xFF1B1830).Fade(alpha), MaskFilter = filter, IsAntialias = true };
        canvas.Save();
        canvas.Translate(0, down);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    public static void Fill(SKCanvas canvas, SKPath shape, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>From top to bottom only: rows of one colour keep the files small and look printed.</summary>
    public static void Fill(SKCanvas canvas, SKPath shape, SKColor top, SKColor bottom)
    {
        var bounds = shape.Bounds;
        using var shader = SKShader.CreateLinearGradient(new SKPoint(0, bounds.Top), new SKPoint(0, bounds.Bottom), [top, bottom], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    public static void Line(SKCanvas canvas, SKPath shape, SKColor color, float width)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A gold line that catches the light in its upper part.</summary>
    public static void Leaf(SKCanvas canvas, SKPath shape, float width)
    {
        var bounds = shape.Bounds;
        using var shader = SKShader.CreateLinearGradient(new SKPoint(0, bounds.Top), new SKPoint(0, bounds.Bottom),
            [Palette.GoldLight, Palette.Gold, Palette.GoldDeep, Palette.Gold], [0, 0.35f, 0.8f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Paper with a few long fibres.</summary>
    public static void Washi(SKCanvas canvas, SKPath shape, SKColor top, SKColor bottom, int seed = 1)
    {
        Fill(canvas, shape, top, bottom);
        var bounds = shape.Bounds;
        var count = (int)(bounds.Width * bounds.Height / 26000);
        if (count == 0)
        {
            return;
        }
        var random = new Random(seed);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < count; i++)
        {
            float x = bounds.Left + bounds.Width * random.NextSingle(), y = bounds.Top + bounds.Height * random.NextSingle();
            float turn = random.NextSingle() * MathF.Tau, length = 14 + 34 * random.NextSingle(), bend = (random.NextSingle() - 0.5f) * 26;
            paint.StrokeWidth = 0.8f + random.NextSingle();
            paint.Color = (random.Next(3) == 0 ? Palette.PaperEdge : SKColors.White).Fade(0.3f);
            using var fibre = new SKPath();
            fibre.MoveTo(x, y);
            fibre.QuadTo(x + MathF.Cos(turn) * length / 2 - MathF.Sin(turn) * bend, y + MathF.Sin(turn) * length / 2 + MathF.Cos(turn) * bend,
                x + MathF.Cos(turn) * length, y + MathF.Sin(turn) * length);
            canvas.DrawPath(fibre, paint);
        }
        canvas.Restore();
    }

    /// <summary>One pull of a wide brush: full at the left, its hairs part towards the right end.</summary>
    public static SKPath Stroke(SKRect r, int seed = 3)
    {
        var random = new Random(seed);
        var path = new SKPath();
        float h = r.Height;
        path.MoveTo(r.Left + h * 0.16f, r.Top + h * 0.1f);
        path.CubicTo(r.Left + r.Width * 0.3f, r.Top - h * 0.03f, r.Left + r.Width * 0.66f, r.Top + h * 0.08f, r.Right - h * 0.55f, r.Top + h * 0.03f);
        const int hairs = 7;
        for (var i = 0; i < hairs; i++)
        {
            float y0 = r.Top + h * (0.03f + 0.9f * i / hairs), y1 = r.Top + h * (0.03f + 0.9f * (i + 1) / hairs);
            float tip = r.Right - h * 0.5f * random.NextSingle(), gap = r.Right - h * (0.62f + 0.5f * random.NextSingle());
            path.QuadTo(tip - h * 0.1f, y0, tip, (y0 + y1) / 2);
            path.QuadTo(tip - h * 0.15f, y1 - h * 0.01f, gap, y1);
        }
        path.CubicTo(r.Left + r.Width * 0.7f, r.Bottom + h * 0.02f, r.Left + r.Width * 0.3f, r.Bottom - h * 0.08f, r.Left + h * 0.1f, r.Bottom - h * 0.04f);
        path.CubicTo(r.Left - h * 0.06f, r.Bottom - h * 0.3f, r.Left + h * 0.02f, r.Top + h * 0.3f, r.Left + h * 0.16f, r.Top + h * 0.1f);
        path.Close();
        return path;
    }

    public static float Measure(string text, float size, Letters letters)
    {
        using var font = Font(size, letters);
        return font.MeasureText(text);
    }

    /// <summary>Of a strong character, as a part of its size.</summary>
    public static float Advance(char letter) => advances_.GetOrAdd(letter, static letter => Measure(letter.ToString(), 100, Letters.STRONG) / 100);

    /// <summary>Lettering centred on x, y and shrunk until it is no wider than allowed. Lines are parted by a line feed.</summary>
    public static void Write(SKCanvas canvas, string text, float x, float y, float size, SKColor color, Letters letters = Letters.STRONG, float widest = float.MaxValue,
        SKTextAlign align = SKTextAlign.Center, SKColor? edge = null, float edge_width = 0)
    {
        var lines = text.Split('\n');
        foreach (var line in lines)
        {
            size = MathF.Min(size, size * widest / MathF.Max(1, Measure(line, size, letters)));
        }
        if (Written != null)
        {
            var matrix = canvas.TotalMatrix;
            Written(text, size * MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY)));
        }
        using var font = Font(size, letters);
        using var paint = new SKPaint { IsAntialias = true };
        var top = y - (lines.Length - 1) * size * 0.58f;
        for (var i = 0; i < lines.Length; i++)
        {
            var baseline = top + i * size * 1.16f + size * 0.36f;
            if (edge is { } around)
            {
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = edge_width * 2;
                paint.StrokeJoin = SKStrokeJoin.Round;
                paint.Color = around;
                canvas.DrawText(lines[i], x, baseline, align, font, paint);
            }
            paint.Style = SKPaintStyle.Fill;
            paint.Color = color;
            canvas.DrawText(lines[i], x, baseline, align, font, paint);
        }
    }

    public static SKFont Font(float size, Letters letters) => new(letters switch
    {
        Letters.MEDIUM => Medium,
        Letters.HAND => Hand,
        Letters.BOOK => Book,
        _ => Strong,
    }, size)
    { Edging = SKFontEdging.Antialias, Subpixel = true };

    private static SKTypeface Find(string[] families, SKFontStyleWeight weight)
    {
        foreach (var family in families)
        {
            var face = SKTypeface.FromFamilyName(family, weight, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
            if (face != null && face.FamilyName.StartsWith(family, StringComparison.OrdinalIgnoreCase))
            {
                return face;
            }
        }
        MissingFonts.Add(families[0]);
        return SKTypeface.Default;
    }
}
