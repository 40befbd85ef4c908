using Content.Figures;
using Content.Stories;
using Content.Style;
using SkiaSharp;
using Layer = Content.Layout.Layer;
using Look = Content.Style.Look;

namespace Content;

/// <summary>
/// A small scene for a banner or an explanation: a place, and on it pieces of the kit, laid as the words of its row say. A piece
/// without a size is as large as the one before it; the first fills the picture.
/// </summary>
internal sealed class Illustration
{
    /// <summary>Stands between the pieces of a row.</summary>
    public const string NEXT = ";";

    private readonly List<Layer> pieces_;
    private readonly int width_, height_;

    public Illustration(string name, string[] words, float width, float height)
        => (width_, height_, pieces_) = ((int)width, (int)height, Pieces(name, words, width, height));

    public static List<Layer> Pieces(string name, string[] words, float width, float height)
    {
        List<Layer> pieces = [];
        for (var from = 0; from < words.Length;)
        {
            var end = Array.IndexOf(words, NEXT, from) is var next and >= 0 ? next : words.Length;
            var before = pieces.LastOrDefault();
            var piece = new Layer { Name = name, W = before?.W ?? width, H = before?.H ?? height };
            piece.Read(words[from..end], _ => throw new FormatException($"{name}: pieces have no names"), before);
            piece.Look = piece.Look with { W = piece.W, H = piece.H };
            if (piece.Look is { Kind: "", Label: var drawing and not "" })
            {
                piece.Look = piece.Look with { Kind = Thing.PRINT, Icon = drawing, Label = "" };
            }
            pieces.Add(piece);
            from = end + 1;
        }
        return pieces;
    }

    public string From(bool english) => From(pieces_, english);

    public static string From(IEnumerable<Layer> pieces, bool english)
        => Origin.Illustrations + string.Join(NEXT, pieces.Select(piece => $"{(piece.Look with { English = english }).Key} {piece.X},{piece.Y} {piece.Turn} {piece.Alpha} {piece.Mirrored}{Shown(piece.Look, english)}"));

    /// <summary>Only those who stand in the scene count, not everybody.</summary>
    private static string Shown(Look look, bool english) => look.Kind switch
    {
        Thing.KIND => Thing.Named(look.Icon).From(english),
        Thing.CREATURE => Origin.Creatures,
        _ when !Portraits.Shows(look) => "",
        _ when look.Icon.Length > 0 => Origin.Creatures,
        _ => Origin.Painting(Portraits.CardOf(look)) + Origin.Fighter(Portraits.CardOf(look)),
    };

    public SKBitmap Draw(bool english)
    {
        var bitmap = new SKBitmap(width_, height_);
        using var canvas = new SKCanvas(bitmap);
        // only what can be touched has the corners of a card
        var banner = pieces_.Exists(static piece => piece.Look.Kind == "ribbon");
        // a painting that is signed or as large as the screen has no frame of its own; people and names without a place are cut out
        var painting = pieces_[0].Look.Kind is "person" or "band" || width_ == 1920 || pieces_.Exists(static piece => piece.Look.Kind == "imprint");
        using var shape = banner ? Brush.Card(new SKRect(5, 5, width_ - 5, height_ - 5), 16) : Brush.Round(new SKRect(7, 7, width_ - 7, height_ - 7), height_ * 0.05f);
        canvas.Save();
        if (!painting)
        {
            canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        }
        foreach (var piece in pieces_)
        {
            canvas.Save();
            canvas.Translate(width_ / 2f + piece.X, height_ / 2f - piece.Y);
            Draw(canvas, piece, english);
            if (piece.Look.Kind is "thing" or "plaque" or "seal")     // framed as on the screens
            {
                using var frame = Kit.Draw(new Look { Kind = "frame", W = piece.W, H = piece.H, Tone = "item" });
                canvas.DrawBitmap(frame, -piece.W / 2, -piece.H / 2);
            }
            canvas.Restore();
        }
        canvas.Restore();
        if (!painting)
        {
            Brush.Line(canvas, shape, Palette.IndigoDeep, banner ? 7 : 12);
            Brush.Leaf(canvas, shape, banner ? 4 : 7);
        }
        return bitmap;
    }

    /// <summary>One piece with its middle at (0, 0), turned as it lies.</summary>
    /// <param name="canvas">Stays turned.</param>
    /// <param name="piece">What to draw.</param>
    /// <param name="english">For lettering.</param>
    /// <param name="detail">Pixels that a unit gets.</param>
    public static void Draw(SKCanvas canvas, Layer piece, bool english, float detail = 1)
    {
        using var picture = Kit.Draw(piece.Look with { English = english }, detail);
        using var paint = new SKPaint { Color = SKColors.White.Fade(piece.Alpha) };
        using var image = SKImage.FromBitmap(picture);
        canvas.RotateDegrees(-piece.Turn);
        canvas.Scale(piece.Mirrored ? -1 : 1, 1);
        canvas.DrawImage(image, SKRect.Create(-piece.W / 2, -piece.H / 2, piece.W, piece.H), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}
