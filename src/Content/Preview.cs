using Content.Layout;
using Content.Style;
using Qx;
using SkiaSharp;
using File = System.IO.File;
using Layer = Content.Layout.Layer;
using Math = System.Math;

namespace Content;

/// <summary>
/// Shows an animation without the game: one picture for the end of each section and one from the middle of the way in, with sample texts
/// where code will write its own.
/// </summary>
public static class Preview
{
    private static readonly Dictionary<string, SKBitmap> Drawn = [];

    /// <summary>How a whole animation, or the section behind a point as in "NovelWipe.In", moves: pictures one after the other.</summary>
    public static void WriteFilm(string name, string path, bool english)
    {
        const int most = 24;
        var screen = Screen.Find(name.Split('.')[0]);
        var file = Animation.Make(screen);
        var (_, start, end) = name.Contains('.') ? file.Markers.Find(marker => marker.Name == name.Split('.')[1]) ?? throw new ArgumentException($"{name}: no such section") : new AeFileMarker("", 0, file.LastFrame);
        var step = Math.Max(1, (end - start + most - 2) / (most - 1));
        var frames = new List<int>();
        for (var frame = start; frame < end; frame += step)
        {
            frames.Add(frame);
        }
        frames.Add(end);
        WriteSheet(frames.ConvertAll(frame => ($"{file.Markers.FindLast(marker => marker.StartFrame <= frame)?.Name} {frame}", Draw(screen, file, frame, english))), path, 4, screen.Whole ? 0.25f : 0.5f);
    }

    /// <param name="seen">How much of the screen the window shows when several lie over each other.</param>
    public static void Write(IReadOnlyList<string> names, string path, bool english, float scale, SKSizeI seen)
    {
        var shots = new List<(string Title, SKBitmap Picture)>();
        foreach (var name in names)
        {
            if (name.Contains('+'))
            {
                shots.Add((name, DrawTogether(name.Split('+'), english, seen)));
                continue;
            }
            var screen = Screen.Find(name.Split('.')[0]);
            var file = Animation.Make(screen);
            var frames = new List<(string, int)>();
            if (name.Split('.') is [_, var only])
            {
                frames.Add(("", int.Parse(only)));
            }
            else if (file.Markers.Count == 0 || names.Count > 1)
            {
                frames.Add(("", file.Markers.Find(marker => marker.Name.EndsWith("Loop", StringComparison.Ordinal))?.StartFrame ?? Math.Min(file.LastFrame, 24)));
            }
            else
            {
                foreach (var marker in file.Markers)
                {
                    frames.Add((marker.Name, marker.Name.Contains("Loop", StringComparison.Ordinal) ? marker.StartFrame : marker.StartFrame + (marker.EndFrame - marker.StartFrame) * 2 / 5));
                }
            }
            foreach (var (section, frame) in frames)
            {
                shots.Add(($"{name} {section}", Draw(screen, file, frame, english)));
            }
        }
        scale = shots.Max(shot => shot.Picture.Width) < 700 ? 1 : scale;
        WriteSheet(shots, path, names.Count == 1 ? Math.Min(2, shots.Count) : Math.Max(1, (int)(1920 / (shots.Max(shot => shot.Picture.Width) * scale))), scale);
    }

    private static void WriteSheet(List<(string Title, SKBitmap Picture)> shots, string path, int columns, float scale)
    {
        float width = shots.Max(shot => shot.Picture.Width) * scale + 8, y = 0;
        var rows = shots.Chunk(columns).ToList();
        var height = rows.Sum(row => row.Max(shot => shot.Picture.Height) * scale + 30);
        using var sheet = new SKBitmap((int)(width * columns), (int)height);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new SKColor(0xFF30343C));
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var row in rows)
        {
            for (var i = 0; i < row.Length; i++)
            {
                Brush.Write(canvas, row[i].Title, i * width + 6, y + 14, 18, SKColors.White, Brush.Letters.MEDIUM, align: SKTextAlign.Left);
                var picture = row[i].Picture;
                using var image = SKImage.FromBitmap(picture);
                canvas.DrawImage(image, SKRect.Create(i * width, y + 28, picture.Width * scale, picture.Height * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
            }
            y += row.Max(shot => shot.Picture.Height) * scale + 30;
        }
        using var output = File.Create(path);
        sheet.Encode(output, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>A screen is often several animations, one over the other; what is no animation is the background of that name.</summary>
    private static SKBitmap DrawTogether(string[] names, bool english, SKSizeI seen)
    {
        var bitmap = new SKBitmap(seen.Width, seen.Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(seen.Width / 2, seen.Height / 2);
        foreach (var name in names)
        {
            if (!Screen.Everything.TryGetValue(name, out var screen))
            {
                canvas.DrawBitmap(Art(name) ?? throw new ArgumentException($"There is neither an animation nor a background \"{name}\""), -960, -540);
                continue;
            }
            float Keep(string low, string high, int cut) => screen.Anchor.Contains(low) ? cut / 2f : screen.Anchor.Contains(high) ? -cut / 2f : 0;
            using var edge = new SKAutoCanvasRestore(canvas);
            canvas.Translate(Keep("left", "right", 1920 - seen.Width), Keep("top", "bottom", 1080 - seen.Height));
            var file = Animation.Make(screen);
            Layers(canvas, screen, file, file.Markers.Find(marker => marker.Name.Contains("Loop", StringComparison.Ordinal))?.StartFrame ?? 0, english, 1);
        }
        return bitmap;
    }

    private static SKBitmap Draw(Screen screen, AeFile file, int frame, bool english)
    {
        var bitmap = new SKBitmap((int)screen.W, (int)screen.H);
        using var canvas = new SKCanvas(bitmap);
        if (screen.Whole)
        {
            canvas.DrawBitmap(Picture(new Look { Kind = "scene", Icon = "hills", W = 1920, H = 1080 }), 0, 0);
        }
        else
        {
            canvas.Clear(new SKColor(0xFF7B8B92));
        }
        canvas.Translate(screen.W / 2, screen.H / 2);
        Layers(canvas, screen, file, frame, english, 1);
        return bitmap;
    }

    private static void Layers(SKCanvas canvas, Screen screen, AeFile file, int frame, bool english, float alpha)
    {
        foreach (var i in file.Order)
        {
            var layer = file.Layers[i];
            if (layer.Keys.Count == 0 || screen.Layers[i].Off)
            {
                continue;
            }
            var key = layer.Keys.FindLast(key => key.Frame <= frame);
            var place = screen.Layers[i];
            var color = new SKColor((byte)(key.Color.v >> 24), (byte)(key.Color.v >> 16), (byte)(key.Color.v >> 8), (byte)((key.Color.v & 255) * alpha));
            if (layer.Kind == AeKind.TEXT)
            {
                var (text, size) = place.Fit(Sample(place, english));
                var align = place.Across < 0 ? SKTextAlign.Left : place.Across > 0 ? SKTextAlign.Right : SKTextAlign.Center;
                var high = (text.Count(letter => letter == '\n') + 1) * size * key.XZ;
                Brush.Write(canvas, text, key.XX, -key.XY + place.Along * high / 2, size * key.XZ, color, Brush.Letters.STRONG, align: align,
                    edge: layer.EdgeWidth > 0 ? place.Edge : null, edge_width: layer.EdgeWidth);
                continue;
            }
            if (layer.Kind == AeKind.PARTICLE)
            {
                PreviewParticles.Draw(canvas, layer, file.Markers.FindLast(marker => marker.StartFrame <= frame)?.StartFrame ?? 0, frame);
                continue;
            }
            if (layer.Kind is AeKind.PARTICLE_3D or AeKind.MASK)
            {
                continue;
            }
            canvas.Save();
            canvas.Concat(new SKMatrix(key.XX, key.YX, key.WX, -key.XY, -key.YY, -key.WY, 0, 0, 1));      // the unit square, y up
            if (layer.Kind == AeKind.AE)
            {
                canvas.Restore();
                if (Screen.Everything.TryGetValue(place.Sample, out var inner) && inner != screen)
                {
                    canvas.Save();
                    canvas.Translate(key.WX + (key.XX + key.YX) / 2, -(key.WY + (key.XY + key.YY) / 2));
                    canvas.Scale(layer.W > 0 ? MathF.Sqrt(key.XX * key.XX + key.XY * key.XY) / layer.W : 1);
                    Layers(canvas, inner, Animation.Make(inner), 0, english, alpha * (key.Color.v & 255) / 255f);
                    canvas.Restore();
                }
                continue;
            }
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha(color.Alpha), IsAntialias = true, BlendMode = layer.Attr == Qx.Attribute.PLUS ? SKBlendMode.Plus : layer.Attr == Qx.Attribute.SCREEN ? SKBlendMode.Screen : SKBlendMode.SrcOver };
            if ((Find(screen, layer, english) ?? Art(place.Sample)) is { } picture)
            {
                using var image = SKImage.FromBitmap(picture);
                canvas.Scale(1, -1, 0, 0.5f);
                if (place.Picture.Length == 0 && LookOf(screen, layer) is { } look && Kit.EdgesOf(look) is { } edges)
                {
                    canvas.Scale(1 / layer.W, 1 / layer.H);
                    canvas.DrawImageNinePatch(image, new SKRectI((int)edges.Left, (int)edges.Top, picture.Width - (int)edges.Right, picture.Height - (int)edges.Bottom), new SKRect(0, 0, layer.W, layer.H), SKFilterMode.Linear, paint);
                }
                else
                {
                    canvas.DrawImage(image, new SKRect(0, 0, 1, 1), new SKSamplingOptions(SKFilterMode.Linear), paint);
                }
            }
            else if (place.Use.Contains("area", StringComparison.Ordinal) && !Screen.Everything.ContainsKey(place.Sample))
            {
                paint.Color = new SKColor(0x5030A0FF);
                paint.Style = SKPaintStyle.Stroke;
                canvas.DrawRect(0, 0, 1, 1, paint);
            }
            canvas.Restore();
        }
        foreach (var area in screen.Layers.Where(static layer => layer.Use == "area"))      // lists lie over everything
        {
            if (Screen.Everything.TryGetValue(area.Sample, out var cell) && cell != screen)
            {
                List(canvas, area, cell, english, alpha);
            }
        }
    }

    /// <summary>Fills the area of a list with its cells.</summary>
    private static void List(SKCanvas canvas, Layer area, Screen cell, bool english, float alpha)
    {
        var file = Animation.Make(cell);
        var columns = Math.Max(1, (int)(area.W / cell.W));
        canvas.Save();
        canvas.ClipRect(SKRect.Create(area.X - area.W / 2, -area.Y - area.H / 2, area.W, area.H));
        for (var i = 0; i / columns * cell.H < area.H; i++)
        {
            canvas.Save();
            canvas.Translate(area.X - area.W / 2 + (i % columns + 0.5f) * cell.W, -area.Y - area.H / 2 + (i / columns + 0.5f) * cell.H);
            Layers(canvas, cell, file, 0, english, alpha);
            canvas.Restore();
        }
        canvas.Restore();
    }

    private static SKBitmap? Find(Screen screen, AeFileLayer layer, bool english)
    {
        var look = LookOf(screen, layer);
        return look == null || look.Kind.Length == 0 ? null : Picture(look with { English = english });
    }

    private static Look? LookOf(Screen screen, AeFileLayer layer)
        => layer.Texture.Length == 0 ? null : screen.Atlases.Select(Atlases.Find).Select(atlas => atlas?.Pictures().Find(picture => picture.Name == layer.Texture).Look).FirstOrDefault(look => look != null);

    /// <summary>A picture that code would put there.</summary>
    private static SKBitmap? Art(string name)
    {
        if (Atlases.Find(name) is { Named: [var only, ..] })
        {
            return Picture(only.Look with { W = only.W, H = only.H });
        }
        if (name.Length == 0 || Gallery.Find(name) is not { } art)
        {
            return null;
        }
        if (!Drawn.TryGetValue(name, out var picture))
        {
            Drawn[name] = picture = art.Draw(false);
        }
        return picture;
    }

    private static SKBitmap Picture(Look look)
    {
        if (!Drawn.TryGetValue(look.Key, out var picture))
        {
            Drawn[look.Key] = picture = Kit.Draw(look);
        }
        return picture;
    }

    private static string Sample(Layer layer, bool english)
    {
        var parts = layer.Sample.Split('|');
        if (layer.Sample.Length > 0)
        {
            return parts.Length > 1 && english ? parts[1] : parts[0];
        }
        if (Words.Find(layer.Name) is { } word)
        {
            return english ? word.En : word.Ja;
        }
        var name = layer.Name.Replace("Text", "");
        return name.Contains("Num", StringComparison.Ordinal) || name.Contains("Lv", StringComparison.Ordinal) || name.Contains("Power", StringComparison.Ordinal) ? "1,234" : english ? $"{name} text" : $"{name}の文字";
    }
}
