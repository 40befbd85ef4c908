using SkiaSharp;

namespace Tour;

/// <summary>
/// Many small pictures in one: moments of a movement, or screens side by side. Written when it is disposed of, as PNG or JPEG.
/// </summary>
internal sealed class ContactSheet(string path, int columns, int width = 320) : IDisposable
{
    private const int GAP = 8, CAPTION = 24;

    private readonly List<(SKBitmap Picture, string Caption)> pictures_ = [];

    public void Add(SKBitmap picture, string caption)
    {
        var height = width * picture.Height / picture.Width;
        pictures_.Add((picture.Resize(new SKSizeI(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)), caption));
    }

    public void Dispose()
    {
        if (pictures_.Count == 0)
        {
            return;
        }
        var across = Math.Min(columns, pictures_.Count);
        var (cell_w, cell_h) = (width + GAP, pictures_[0].Picture.Height + (pictures_.Exists(static picture => picture.Caption != "") ? CAPTION : GAP));
        using var sheet = new SKBitmap(across * cell_w + GAP, (pictures_.Count + across - 1) / across * cell_h + GAP);
        using var canvas = new SKCanvas(sheet);
        using var ink = new SKPaint { Color = new SKColor(0xFF2B2B3A), IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, CAPTION * 0.65f);
        canvas.Clear(new SKColor(0xFFF4F1EA));
        foreach (var (i, (picture, caption)) in pictures_.Index())
        {
            var (x, y) = (GAP + i % across * cell_w, GAP + i / across * cell_h);
            canvas.DrawBitmap(picture, x, y);
            canvas.DrawText(caption, x, y + picture.Height + CAPTION * 0.7f, font, ink);
            picture.Dispose();
        }
        using var data = sheet.Encode(path.EndsWith(".jpg", StringComparison.Ordinal) ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, 85);
        File.WriteAllBytes(path, data.ToArray());
    }
}
