using System.Numerics;

/// <summary>Joins points to triangles that are as little slender as can be (Delaunay, one point after the other).</summary>
public static class Triangulator
{
    private readonly record struct Triangle(int P1, int P2, int P3);

    /// <returns>Three indices a triangle.</returns>
    public static int[] TriangulatePolygon(ReadOnlySpan<Vector2> points)
    {
        var (min, max) = (points[0], points[0]);
        foreach (var point in points)
        {
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        var (count, middle, size) = (points.Length, (min + max) / 2, MathF.Max(max.X - min.X, max.Y - min.Y));
        // A triangle around everything, which goes at the end.
        Vector2[] all = [.. points, middle + new Vector2(-2 * size, -size), middle + new Vector2(0, 2 * size), middle + new Vector2(2 * size, -size)];
        List<Triangle> triangles = [new(count, count + 1, count + 2)];
        HashSet<(int, int)> edges = [];
        for (var i = 0; i < count; i++)
        {
            edges.Clear();
            triangles.RemoveAll(triangle =>
            {
                if (!IsInCircle(all[i], all[triangle.P1], all[triangle.P2], all[triangle.P3]))
                {
                    return false;
                }
                Toggle(triangle.P1, triangle.P2);
                Toggle(triangle.P2, triangle.P3);
                Toggle(triangle.P3, triangle.P1);
                return true;
            });
            foreach (var (from, to) in edges)
            {
                triangles.Add(new Triangle(from, to, i));
            }
        }
        return [.. triangles.Where(triangle => triangle.P1 < count && triangle.P2 < count && triangle.P3 < count).SelectMany(static triangle => (int[])[triangle.P1, triangle.P2, triangle.P3])];

        void Toggle(int from, int to)       // an edge of two triangles lies within the hole
        {
            if (!edges.Remove((to, from)) && !edges.Remove((from, to)))
            {
                edges.Add((from, to));
            }
        }
    }

    /// <summary>On or within the circle through the three corners; none goes through three points in a line.</summary>
    private static bool IsInCircle(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        var (ab, ac) = (b - a, c - a);
        double area = 2 * ((double)ab.X * ac.Y - (double)ab.Y * ac.X);
        if (area == 0)
        {
            return false;
        }
        double x = (ac.Y * (double)ab.LengthSquared() - ab.Y * (double)ac.LengthSquared()) / area;
        double y = (ab.X * (double)ac.LengthSquared() - ac.X * (double)ab.LengthSquared()) / area;
        var (dx, dy) = (point.X - a.X - x, point.Y - a.Y - y);
        return dx * dx + dy * dy <= x * x + y * y;
    }
}
