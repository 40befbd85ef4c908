using SkiaSharp;

namespace Content.Figures;

/// <summary>
/// Pen and brush: flat fills with cel shadows, strokes that swell and taper, soft glows.
/// People are drawn as if they faced us; a bend then turns and leans everything that is drawn within it.
/// </summary>
public sealed class Ink(SKCanvas canvas)
{
    /// <summary>Where the light comes from: shadows and heavy lines lie on the other side.</summary>
    private static readonly SKPoint LIGHT = new(-0.5f, -0.85f);

    private Func<P, P>? bend_;

    public SKCanvas Canvas { get; private set; } = canvas;

    /// <summary>Width of the pen: large figures want finer lines.</summary>
    public float Pen { get; init; } = 1;

    public readonly ref struct Scope(Ink ink, int count, Func<P, P>? bend)
    {
        public void Dispose()
        {
            ink.Canvas.RestoreToCount(count);
            ink.bend_ = bend;
        }
    }

    public Scope Saved() => new(this, Canvas.Save(), bend_);

    /// <summary>Every point that is drawn in the scope goes where the bend puts it.</summary>
    public Scope Bent(Func<P, P>? bend)
    {
        var scope = Saved();
        bend_ = bend;
        return scope;
    }

    private SKPath Bend(SKPath path)
    {
        if (bend_ is not { } bend)
        {
            var copy = new SKPath(path);
            GC.KeepAlive(path);     // often a shape made for this call alone: it must not be cleared away while it is copied
            return copy;
        }
        var bent = new SKPath { FillType = path.FillType };
        using var steps = path.CreateRawIterator();
        Span<SKPoint> p = stackalloc SKPoint[4];
        SKPoint To(SKPoint q) => bend(new(q.X, q.Y));
        while (steps.Next(p) is var verb && verb != SKPathVerb.Done)
            switch (verb)
            {
                case SKPathVerb.Move: bent.MoveTo(To(p[0])); break;
                case SKPathVerb.Line: bent.LineTo(To(p[1])); break;
                case SKPathVerb.Quad: bent.QuadTo(To(p[1]), To(p[2])); break;
                case SKPathVerb.Conic: bent.ConicTo(To(p[1]), To(p[2]), steps.ConicWeight()); break;
                case SKPathVerb.Cubic: bent.CubicTo(To(p[1]), To(p[2]), To(p[3])); break;
                case SKPathVerb.Close: bent.Close(); break;
            }
        GC.KeepAlive(path);
        return bent;
    }

    /// <summary>Draws somewhere else for a while.</summary>
    public Elsewhere On(SKCanvas canvas)
    {
        var back = new Elsewhere(this, Canvas);
        Canvas = canvas;
        return back;
    }

    public readonly ref struct Elsewhere(Ink ink, SKCanvas back)
    {
        public void Dispose() => ink.Canvas = back;
    }

    public Scope Within(SKPath path)
    {
        var scope = Saved();
        using var bent = Bend(path);
        Canvas.ClipPath(bent, SKClipOperation.Intersect, true);
        return scope;
    }

    public Scope Within(Curve curve) => Within(curve.Path);

    public Scope At(float x, float y, float degrees = 0, float scale = 1, float scale_y = 0)
    {
        var scope = Saved();
        if (bend_ is { } bend)
        {
            // small things keep their shape: they are only moved, turned and seen from the side
            P at = bend((x, y)), across = (bend((x + 4, y)) - bend((x - 4, y))) * .125f, down = (bend((x, y + 4)) - bend((x, y - 4))) * .125f;
            Canvas.Concat(new SKMatrix(across.X, down.X, at.X, across.Y, down.Y, at.Y, 0, 0, 1));
            bend_ = null;
        }
        else Canvas.Translate(x, y);
        if (degrees != 0) Canvas.RotateDegrees(degrees);
        Canvas.Scale(scale, scale_y == 0 ? MathF.Abs(scale) : scale_y);
        return scope;
    }

    /// <summary>What is drawn in the scope becomes one layer with the given strength.</summary>
    public Scope Layer(float alpha, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * 255)), BlendMode = mode };
        var scope = Saved();
        Canvas.SaveLayer(paint);
        return scope;
    }

    public void Fill(SKPath path, SKColor color, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true, BlendMode = mode };
        using var bent = Bend(path);
        Canvas.DrawPath(bent, paint);
    }

    public void Fill(Curve curve, SKColor color) => Fill(curve.Path, color);

    public void Fill(SKPath path, SKShader shader, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, BlendMode = mode };
        using var bent = Bend(path);
        Canvas.DrawPath(bent, paint);
        shader.Dispose();
    }

    public void Fill(Curve curve, SKShader shader) => Fill(curve.Path, shader);

    /// <summary>Colours everything of a shape that its own copy, moved by (dx, dy), does not cover: a cel shadow or a rim of light.</summary>
    public void Edge(Curve curve, float dx, float dy, SKColor color)
    {
        using var moved = curve.Copy();
        moved.Transform(SKMatrix.CreateTranslation(dx, dy));
        moved.FillType = SKPathFillType.InverseWinding;
        using (Within(curve)) Fill(moved, color);
    }

    /// <summary>A soft shade that grows towards the edge on the far side of the light: the shape is round.</summary>
    public void Round(Curve curve, float depth, SKColor shade)
    {
        using var moved = curve.Copy();
        moved.Transform(SKMatrix.CreateTranslation(depth * LIGHT.X, depth * LIGHT.Y));
        moved.FillType = SKPathFillType.InverseWinding;
        using var bent = Bend(moved);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, depth * .5f);
        using var paint = new SKPaint { Color = shade, IsAntialias = true, MaskFilter = blur };
        Canvas.DrawPath(bent, paint);
    }

    /// <summary>Fill, shadow on the far side of the light, outline.</summary>
    public void Cel(Curve curve, Tone tone, float shadow = 8, float line = 3)
    {
        Fill(curve, tone.Base);
        if (shadow > 0) Edge(curve, shadow * LIGHT.X, shadow * LIGHT.Y, tone.Shade);
        if (line > 0) Outline(curve, tone.Line, line);
    }

    public void Circle(float x, float y, float r, SKColor color) => Oval(x, y, r, r, color);

    public void Oval(float x, float y, float rx, float ry, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        if (bend_ is null) Canvas.DrawOval(x, y, rx, ry, paint);
        else using (At(x, y)) Canvas.DrawOval(0, 0, rx, ry, paint);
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
                return width * Pen * swell * (0.8f + 0.4f * shade);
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
        using var bent = Bend(path);
        Canvas.DrawPath(bent, paint);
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
