using SkiaSharp;

namespace Content.Figures;

/// <summary>A point that a curve passes through; at a corner the curve may break its direction.</summary>
public readonly record struct P(float X, float Y, bool Corner = false)
{
    public static implicit operator P((float x, float y) p) => new(p.x, p.y);
    public static implicit operator SKPoint(P p) => new(p.X, p.Y);
    public static P operator +(P a, P b) => new(a.X + b.X, a.Y + b.Y, a.Corner);
    public static P operator -(P a, P b) => new(a.X - b.X, a.Y - b.Y, a.Corner);
    public static P operator *(P a, float k) => new(a.X * k, a.Y * k, a.Corner);
    public float Length => MathF.Sqrt(X * X + Y * Y);
    public P Unit => Length is > 0 and var l ? new(X / l, Y / l) : new(0, 0);
    public P Left => new(Y, -X);
    public P Sharp => new(X, Y, true);
    public P Mirrored => new(-X, Y, Corner);
    public static P Mix(P a, P b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);
    /// <summary>From here, length units away in a direction: 0 points down, 90 to the right of the picture.</summary>
    public P Reach(float length, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(X + length * sin, Y + length * cos);
    }
}

/// <summary>A drawn shape: its area, and its sides between corners, which become pen strokes.</summary>
public sealed class Curve
{
    private const int STEPS = 9;

    public SKPath Path { get; } = new();
    public List<SKPoint[]> Sides { get; } = [];
    public bool IsClosed { get; private init; }

    /// <summary>Until the copy is done nobody may clear the path away, although the caller has already forgotten the curve.</summary>
    public SKPath Copy()
    {
        var copy = new SKPath(Path);
        GC.KeepAlive(this);
        return copy;
    }

    public static Curve Closed(params ReadOnlySpan<P> points) => Make(points, true);
    public static Curve Open(params ReadOnlySpan<P> points) => Make(points, false);

    /// <summary>Closed shape, symmetric about x = 0, from the points of its right half (top to bottom).</summary>
    public static Curve Twin(params ReadOnlySpan<P> half)
    {
        var all = new List<P>(half.Length * 2);
        foreach (var p in half) all.Add(p);
        for (var i = half.Length - 1; i >= 0; i--)
            if (MathF.Abs(half[i].X) > 0.01f) all.Add(half[i].Mirrored);
        return Make(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all), true);
    }

    /// <summary>One outline around two shapes that overlap.</summary>
    public static Curve Union(Curve a, Curve b)
    {
        using var both = a.Path.Op(b.Path, SKPathOp.Union);
        GC.KeepAlive(a);
        GC.KeepAlive(b);
        var curve = new Curve { IsClosed = true };
        curve.Path.AddPath(both);
        using var measure = new SKPathMeasure(both);
        do
        {
            var steps = (int)(measure.Length / 5) + 2;
            var side = new SKPoint[steps];
            for (var i = 0; i < steps; i++) measure.GetPosition(measure.Length * i / (steps - 1), out side[i]);
            if (measure.Length > 20) curve.Sides.Add(side);
        }
        while (measure.NextContour());
        return curve;
    }

    /// <summary>A lock of hair, a ribbon, a limb: a spine with a width at each of its points.</summary>
    public static Curve Ribbon(ReadOnlySpan<P> spine, Func<float, float> width, bool pointed = true)
    {
        var line = Open(spine).Sides;
        var all = line.SelectMany((side, i) => i == 0 ? side : side.Skip(1)).ToArray();
        var lengths = new float[all.Length];
        for (var i = 1; i < all.Length; i++) lengths[i] = lengths[i - 1] + SKPoint.Distance(all[i - 1], all[i]);
        const int KNOTS = 9;
        var left = new List<P>();
        var right = new List<P>();
        var at = 0;
        for (var k = 0; k <= KNOTS; k++)
        {
            var t = k / (float)KNOTS;
            while (at < all.Length - 2 && lengths[at + 1] < t * lengths[^1]) at++;
            var part = lengths[at + 1] - lengths[at];
            var p = P.Mix(new(all[at].X, all[at].Y), new(all[at + 1].X, all[at + 1].Y), part > 0 ? (t * lengths[^1] - lengths[at]) / part : 0);
            var ahead = all[Math.Min(at + 2, all.Length - 1)];
            var back = all[Math.Max(at - 1, 0)];
            var n = new P(ahead.X - back.X, ahead.Y - back.Y).Unit.Left * (width(t) / 2);
            if (k == KNOTS && pointed) { left.Add(p.Sharp); break; }
            left.Add(k is 0 or KNOTS ? (p + n).Sharp : p + n);
            right.Add(k is 0 or KNOTS ? (p - n).Sharp : p - n);
        }
        right.Reverse();
        return Closed([.. left, .. right]);
    }

    private static Curve Make(ReadOnlySpan<P> p, bool closed)
    {
        var curve = new Curve { IsClosed = closed };
        var n = p.Length;
        var start = 0;
        if (closed)     // begin at a corner, so that no side is cut in two
            for (var i = 0; i < n; i++)
                if (p[i].Corner) { start = i; break; }
        var side = new List<SKPoint> { p[start] };
        curve.Path.MoveTo(p[start]);
        for (var i = 0; i < (closed ? n : n - 1); i++)
        {
            var a = p[(start + i) % n];
            var b = p[(start + i + 1) % n];
            var length = (b - a).Length;
            var from = a.Corner || (!closed && i == 0) ? default : (b - p[(start + i - 1 + n) % n]).Unit;
            var to = b.Corner || (!closed && i == n - 2) ? default : (p[(start + i + 2) % n] - a).Unit;
            var c1 = a + from * (length * 0.36f);
            var c2 = b - to * (length * 0.36f);
            if (from == default) c1 = P.Mix(a, c2, 0.4f);
            if (to == default) c2 = P.Mix(b, c1, 0.4f);
            curve.Path.CubicTo(c1, c2, b);
            for (var k = 1; k <= STEPS; k++)
            {
                float t = k / (float)STEPS, u = 1 - t;
                side.Add((P)(a * (u * u * u) + c1 * (3 * u * u * t) + c2 * (3 * u * t * t) + b * (t * t * t)));
            }
            if (b.Corner && !(closed && i == n - 1))
            {
                curve.Sides.Add([.. side]);
                side.Clear();
                side.Add(b);
            }
        }
        curve.Sides.Add([.. side]);
        if (closed) curve.Path.Close();
        return curve;
    }
}
