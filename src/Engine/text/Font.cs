using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A character in the glyph texture; measures in units of the size it was asked for, from the pen on the baseline, y up.</summary>
public struct Glyph
{
    public float MinX;
    public float MinY;
    public float Width;
    public float Height;
    public float Advance;
    public float U0;
    public float V0;
    public float U1;
    public float V1;
}

/// <summary>
/// A typeface whose characters are rendered on demand into one texture. A character that it lacks comes from another installed font.
/// </summary>
public sealed class Font
{
    private const int FIRST_SIZE = 1024;
    private const int LARGEST_SIZE = 4096;
    private const int GAP = 1;

    private static readonly string[] FAMILIES = ["M PLUS 2", "M PLUS 1p", "BIZ UDGothic", "Noto Sans CJK JP", "Noto Sans JP", "IPAexGothic", "IPAGothic", "VL Gothic", "DejaVu Sans"];
    private static readonly string[] BOOK_FAMILIES = ["BIZ UDPMincho", "BIZ UDMincho", "Noto Serif CJK JP", "IPAexMincho"];
    private static readonly string[] HAND_FAMILIES = ["KouzanBrushFont", .. BOOK_FAMILIES];
    private static readonly List<WeakReference<Font>> all_ = [];
    private static Font? built_in_;
    private static Font? book_;
    private static Font? hand_;
    private static float scale_ = 1;

    private readonly SKTypeface typeface_;
    private readonly Dictionary<char, SKTypeface> substitutes_ = [];
    private readonly Dictionary<(char Character, int Size, Vector2[]? Edges), Glyph> glyphs_ = [];
    private int pen_x_;
    private int pen_y_;
    private int row_height_;

    public Font(SKTypeface typeface)
    {
        typeface_ = typeface;
        Texture = NewTexture(FIRST_SIZE);
        all_.RemoveAll(static font => !font.TryGetTarget(out _));
        all_.Add(new WeakReference<Font>(this));
    }

    /// <summary>From the content of a font file.</summary>
    public Font(byte[] file) : this(SKTypeface.FromData(SKData.CreateCopy(file)) ?? throw new InvalidDataException("Not a font that can be read")) { }

    /// <summary>The glyph texture of a font was made anew: texture coordinates read before are void.</summary>
    public static event Action<Font>? TextureRebuilt;

    /// <summary>Japanese and Latin in bold, from what is installed.</summary>
    public static Font BuiltIn => built_in_ ??= new Font(FindInstalled(FAMILIES, SKFontStyle.Bold));

    /// <summary>The same for long texts on paper.</summary>
    public static Font Book => book_ ??= new Font(FindInstalled(BOOK_FAMILIES, SKFontStyle.Normal));

    /// <summary>Written with a brush: names that players give.</summary>
    public static Font Hand => hand_ ??= new Font(FindInstalled(HAND_FAMILIES, SKFontStyle.Normal));

    /// <summary>Pixels of the screen for one unit of text, so that text stays sharp in any window.</summary>
    public static float Scale
    {
        get => scale_;
        set
        {
            var scale = Math.Clamp(MathF.Ceiling(value * 4) / 4, 0.5f, 3);
            if (scale != scale_)
            {
                scale_ = scale;
                foreach (var reference in all_)
                {
                    if (reference.TryGetTarget(out var font))
                    {
                        font.Rebuild(font.Texture.Width);
                    }
                }
            }
        }
    }

    /// <summary>The size that <see cref="Ascent"/> is given for.</summary>
    public float NominalSize => 100;

    /// <summary>From the baseline to the top of the square that a Japanese character stands in.</summary>
    public float Ascent => 88;

    public Texture Texture { get; private set; }

    /// <summary>The character shows as itself, not as a box.</summary>
    public bool Has(char character) => TypefaceOf(character).ContainsGlyph(character);

    /// <summary>Renders what is missing, all at once, so that the texture is not rebuilt in the middle of a text.</summary>
    public void Request(ReadOnlySpan<char> text, int size, Vector2[]? edges = null)
    {
        foreach (var character in text)
        {
            if (!glyphs_.ContainsKey((character, size, edges)))
            {
                Render(character, size, edges);
            }
        }
    }

    /// <summary>The character, or with <paramref name="edges"/> its outline: what copies moved to those places cover together.</summary>
    public ref readonly Glyph Get(char character, int size, Vector2[]? edges = null)
    {
        ref var glyph = ref System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrNullRef(glyphs_, (character, size, edges));
        if (System.Runtime.CompilerServices.Unsafe.IsNullRef(ref glyph))
        {
            Render(character, size, edges);
            glyph = ref System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrNullRef(glyphs_, (character, size, edges));
        }
        return ref glyph;
    }

    internal static void Reset()
    {
        TextureRebuilt = null;
        all_.Clear();
        built_in_ = book_ = hand_ = null;
        scale_ = 1;
    }

    private static SKTypeface FindInstalled(string[] families, SKFontStyle style)
    {
        foreach (var family in families)
        {
            var found = SKFontManager.Default.MatchFamily(family, style);
            if (found != null && found.FamilyName.StartsWith(family, StringComparison.OrdinalIgnoreCase))
            {
                return found;
            }
        }
        Console.Error.WriteLine("No known Japanese font is installed; some text may show as boxes.");
        return SKFontManager.Default.MatchCharacter('あ') ?? SKTypeface.Default;
    }

    private static Texture NewTexture(int size) => new(size, size, TextureFormat.ALPHA8, new byte[size * size]);

    private void Render(char character, int size, Vector2[]? edges)
    {
        var scale = scale_;
        using var font = new SKFont(TypefaceOf(character), MathF.Max(1, size * scale)) { Subpixel = true, Edging = SKFontEdging.Antialias };
        Span<ushort> ids = [font.GetGlyph(character)];
        Span<float> widths = stackalloc float[1];
        Span<SKRect> bounds = stackalloc SKRect[1];
        font.GetGlyphWidths(ids, widths, bounds);
        ReadOnlySpan<Vector2> copies = edges ?? [Vector2.Zero];
        var covered = SKRect.Empty;
        foreach (var copy in copies)
        {
            var place = bounds[0];
            place.Offset(copy.X * scale, -copy.Y * scale);
            covered = covered.IsEmpty ? place : SKRect.Union(covered, place);
        }
        var left = (int)MathF.Floor(covered.Left) - 1;
        var top = (int)MathF.Floor(covered.Top) - 1;
        var width = bounds[0].IsEmpty ? 0 : (int)MathF.Ceiling(covered.Right) + 1 - left;
        var height = bounds[0].IsEmpty ? 0 : (int)MathF.Ceiling(covered.Bottom) + 1 - top;
        var glyph = new Glyph { Advance = widths[0] / scale };
        if (width > 0 && height > 0)
        {
            if (!Place(width, height, out var x, out var y))
            {
                var wider = Math.Min(Texture.Width * 2, LARGEST_SIZE);
                Rebuild(wider);
                if (!Place(width, height, out x, out y))
                {
                    glyphs_[(character, size, edges)] = glyph;     // larger than any texture: a gap of its width
                    return;
                }
            }
            using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
            using (var canvas = new SKCanvas(bitmap))
            using (var paint = new SKPaint { Color = SKColors.White, IsAntialias = true })
            {
                canvas.Clear(SKColors.Transparent);
                foreach (var copy in copies)
                {
                    canvas.DrawText(character.ToString(), copy.X * scale - left, -copy.Y * scale - top, font, paint);
                }
            }
            var source = bitmap.GetPixelSpan();
            var rows = new byte[width * height];
            for (var row = 0; row < height; row++)
            {
                source.Slice(row * bitmap.RowBytes, width).CopyTo(rows.AsSpan((height - 1 - row) * width));
            }
            Texture.Update(x, y, width, height, rows);
            glyph.MinX = left / scale;
            glyph.MinY = -(top + height) / scale;
            glyph.Width = width / scale;
            glyph.Height = height / scale;
            glyph.U0 = (float)x / Texture.Width;
            glyph.V0 = (float)y / Texture.Height;
            glyph.U1 = (float)(x + width) / Texture.Width;
            glyph.V1 = (float)(y + height) / Texture.Height;
        }
        glyphs_[(character, size, edges)] = glyph;
    }

    private SKTypeface TypefaceOf(char character)
    {
        if (typeface_.ContainsGlyph(character))
        {
            return typeface_;
        }
        if (!substitutes_.TryGetValue(character, out var typeface))
        {
            typeface = FindWith(character) ?? typeface_;
            substitutes_.Add(character, typeface);
        }
        return typeface;
    }

    /// <summary>A font like ours first; the system's own choice may be a light or narrow one.</summary>
    private static SKTypeface? FindWith(char character)
    {
        foreach (var family in FAMILIES.Concat(BOOK_FAMILIES))
        {
            if (SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold) is { } typeface && typeface.ContainsGlyph(character))
            {
                return typeface;
            }
        }
        return SKFontManager.Default.MatchCharacter(character);
    }

    private bool Place(int width, int height, out int x, out int y)
    {
        if (pen_x_ + width + GAP > Texture.Width)
        {
            pen_x_ = 0;
            pen_y_ += row_height_;
            row_height_ = 0;
        }
        (x, y) = (pen_x_, pen_y_);
        if (width + GAP > Texture.Width || pen_y_ + height + GAP > Texture.Height)
        {
            return false;
        }
        pen_x_ += width + GAP;
        row_height_ = Math.Max(row_height_, height + GAP);
        return true;
    }

    private void Rebuild(int size)
    {
        Texture = NewTexture(size);
        glyphs_.Clear();
        pen_x_ = pen_y_ = row_height_ = 0;
        TextureRebuilt?.Invoke(this);       // users ask again for what they show
    }
}
