using SkiaSharp;

namespace Content.Figures;

/// <summary>Pen and brush: flat fills with cel shadows, strokes that swell and taper, soft glows.</summary>
public sealed class Ink(SKCanvas canvas)
{
    /// <summary>Where the light comes from: shadows and heavy lines lie on the other side.</summary>
    private static readonly SKPoint LIGHT = new(-0.5f, -0.85f);

    public SKCanvas Canvas { get; } = canvas;

    public readonly ref struct Scope(SKCanvas canvas, int count)
    {
        public void Dispose() => canvas.RestoreToCount(count);
    }

    public Scope Saved() => new(Canvas, Canvas.Save());

    public Scope Within(SKPath path)
    {
        var count = Canvas.Save();
        Canvas.ClipPath(path, SKClipOperation.Intersect, true);
        return new(Canvas, count);
    }

    public Scope Within(Curve curve) => Within(curve.Path);

    public Scope At(float x, float y, float degrees = 0, float scale = 1, float scale_y = 0)
    {
        var count = Canvas.Save();
        Canvas.Translate(x, y);
        if (degrees != 0) Canvas.RotateDegrees(degrees);
        Canvas.Scale(scale, scale_y == 0 ? MathF.Abs(scale) : scale_y);
        return new(Canvas, count);
    }

    /// <summary>What is drawn in the scope becomes one layer with the given strength.</summary>
    public Scope Layer(float alpha, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * 255)), BlendMode = mode };
        return new(Canvas, Canvas.SaveLayer(paint));
    }

    public void Fill(SKPath path, SKColor color, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true, BlendMode = mode };
        Canvas.DrawPath(path, paint);
    }

    public void Fill(Curve curve, SKColor color) => Fill(curve.Path, color);

    public void Fill(SKPath path, SKShader shader, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, BlendMode = mode };
        Canvas.DrawPath(path, paint);
        shader.Dispose();
    }

    public void Fill(Curve curve, SKShader shader) => Fill(curve.Path, shader);

    /// <summary>Colours everything of a shape that its own copy, moved by (dx, dy), does not cover: a cel shadow or a rim of light.</summary>
    public void Edge(Curve curve, float dx, float dy, SKColor color)
    {
        using var moved = new SKPath(curve.Path);
        moved.Transform(SKMatrix.CreateTranslation(dx, dy));
        moved.FillType = SKPathFillType.InverseWinding;
        using (Within(curve)) Fill(moved, color);
    }

    /// <summary>Fill, shadow on the far side of the light, outline.</summary>
    public void Cel(Curve curve, Tone tone, float shadow = 8, float line = 3)
    {
        Fill(curve, tone.Base);
        if (shadow > 0) Edge(curve, shadow * LIGHT.X, shadow * LIGHT.Y, tone.Shade);
        if (line > 0) Outline(curve, tone.Line, line);
    }

    public void Circle(float x, float y, float r, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        Canvas.DrawCircle(x, y, r, paint);
    }

    public void Oval(float x, float y, float rx, float ry, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        Canvas.DrawOval(x, y, rx, ry, paint);
    }

    public void Glow(float x, float y, float r, SKColor color, SKBlendMode mode = SKBlendMode.SrcOver, float squash = 1)
    {
        using var scope = At(x, y, 0, 1, squash);
        using var shader = SKShader.CreateRadialGradient(default, r, [color, color.WithAlpha((byte)(color.Alpha * .45f)), color.WithAlpha(0)], [0, .45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = mode };
        Canvas.DrawCircle(0, 0, r, paint);
    }

    public static SKShader Down(float top, float bottom, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), colors, SKShaderTileMode.Clamp);

    public static SKShader Between(P from, P to, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(from, to, colors, SKShaderTileMode.Clamp);

    /// <summary>Contour of a shape: each side swells towards its middle and on the side that lies in shadow.</summary>
    public void Outline(Curve curve, SKColor color, float width, int sides = int.MaxValue)
    {
        using var path = new SKPath();
        var area = 0f;
        foreach (var side in curve.Sides)
            for (var i = 1; i < side.Length; i++) area += side[i - 1].X * side[i].Y - side[i].X * side[i - 1].Y;
        var outward = area > 0 ? 1 : -1;
        var whole = curve.IsClosed && curve.Sides.Count == 1;
        var count = 0;
        foreach (var side in curve.Sides)
        {
            if (count++ >= sides) break;
            Stroke(path, side, (t, n) =>
            {
                var swell = whole ? 1 : 0.35f + 0.65f * MathF.Min(1, MathF.Min(t, 1 - t) * 4);
                var shade = -(n.X * LIGHT.X + n.Y * LIGHT.Y) * outward;
                return width * swell * (0.8f + 0.4f * shade);
            });
        }
        Fill(path, color);
    }

    /// <summary>A pen stroke through the points, pointed at both ends (or only at its end).</summary>
    public void Line(SKColor color, float width, params ReadOnlySpan<P> points) => Line(color, width, 0.5f, points);

    public void Line(SKColor color, float width, float peak, params ReadOnlySpan<P> points)
    {
        using var path = new SKPath();
        foreach (var side in Curve.Open(points).Sides)
            Stroke(path, side, (t, _) => width * MathF.Pow(t < peak ? t / MathF.Max(peak, .001f) : (1 - t) / MathF.Max(1 - peak, .001f), 0.6f));
        Fill(path, color);
    }

    /// <summary>An even stroke: cords, strings, borders.</summary>
    public void Cord(SKColor color, float width, params ReadOnlySpan<P> points) => Cord(Curve.Open(points).Path, color, width);

    public void Cord(SKPath path, SKColor color, float width)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        Canvas.DrawPath(path, paint);
    }

    private static void Stroke(SKPath path, SKPoint[] s, Func<float, SKPoint, float> width)
    {
        if (s.Length < 2) return;
        var total = 0f;
        for (var i = 1; i < s.Length; i++) total += SKPoint.Distance(s[i - 1], s[i]);
        if (total < 0.01f) return;
        var left = new SKPoint[s.Length * 2];
        var run = 0f;
        for (var i = 0; i < s.Length; i++)
        {
            if (i > 0) run += SKPoint.Distance(s[i - 1], s[i]);
            var d = s[Math.Min(i + 1, s.Length - 1)] - s[Math.Max(i - 1, 0)];
            var l = MathF.Max(d.Length, .0001f);
            var n = new SKPoint(d.Y / l, -d.X / l);
            var w = width(run / total, n) / 2;
            left[i] = new(s[i].X + n.X * w, s[i].Y + n.Y * w);
            left[^(i + 1)] = new(s[i].X - n.X * w, s[i].Y - n.Y * w);
        }
        path.AddPoly(left);
    }
}
