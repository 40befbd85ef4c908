using System.Numerics;
using Engine;

/// <summary>Freezes the screen into a picture, breaks it like glass and lets the pieces fall.</summary>
public sealed class ShatteredDisplayEffect
{
    private const int DIV_X = 10;
    private const int DIV_Y = 10;
    private const float SECONDS = 4;
    private const float BURST = 900;            // of the pieces in the middle, in units a second
    private const float GRAVITY = 2600;
    private const float SWEEP = 0.35f;          // seconds until the farthest pieces break loose

    private static readonly Random random_ = new();

    private readonly List<Shard> shards_ = [];
    private Engine.Texture? tex_;
    private Action? end_action_;
    private float time_;
    private bool is_deleted_;

    /// <summary>Less lets what happens behind it through.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>A piece turns about an axis in the screen, which looks like a narrower and a wider triangle.</summary>
    private readonly record struct Shard(Vector2 Center, Vector2 A, Vector2 B, Vector2 C, Vector2 Speed, Vector2 Axis, float Spin, float Delay);

    /// <summary>Catches the next picture that is drawn.</summary>
    public void StartCapture(Action capture_end_action) => Screen.Capture(texture =>
    {
        if (!is_deleted_)
        {
            tex_ = texture;
            capture_end_action();
        }
    });

    public void StartEffect(Action? end_action)
    {
        end_action_ = end_action;
        time_ = 0;
        shards_.Clear();
        var (size, points) = (new Vector2(Qx.Graphic.ScreenW, Qx.Graphic.ScreenH), CreateShatteredPoints());
        var corners = Triangulator.TriangulatePolygon(points);
        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (points[corners[i]], points[corners[i + 1]], points[corners[i + 2]]);
            var center = (a + b + c) / 3;
            var away = (center - new Vector2(0.5f)) * size;
            var turn = random_.NextSingle() * MathF.Tau;
            shards_.Add(new Shard(
                center, a, b, c, away / size.Y * BURST + new Vector2(random_.NextSingle() - 0.5f, random_.NextSingle()) * 300, new Vector2(MathF.Cos(turn), MathF.Sin(turn)),
                2 + random_.NextSingle() * 7, away.Length() / size.X * SWEEP * 2));
        }
    }

    public void Update()
    {
        if (shards_.Count > 0 && (time_ += Clock.DeltaTime) >= SECONDS)
        {
            shards_.Clear();
            end_action_?.Invoke();
        }
    }

    public void Disp()
    {
        var size = new Vector2(Qx.Graphic.ScreenW, Qx.Graphic.ScreenH);
        for (var i = 0; i < shards_.Count && Alpha > 0; i++)
        {
            var shard = shards_[i];
            var time = MathF.Max(0, time_ - shard.Delay);
            var place = (shard.Center - new Vector2(0.5f)) * size + shard.Speed * time - new Vector2(0, GRAVITY / 2 * time * time);
            if (place.Y < -size.Y)
            {
                continue;
            }
            var turned = MathF.Cos(shard.Spin * time);
            var (a, b, c) = (At(shard.A), At(shard.B), At(shard.C));
            var light = (byte)(255 - 90 * MathF.Abs(MathF.Sin(shard.Spin * time)));
            Qx.Sprite.Disp(
                tex_!, new Qx.Position4(a.X, a.Y, b.X, b.Y, c.X, c.Y, c.X, c.Y), new Qx.Position4(shard.A.X, shard.A.Y, shard.B.X, shard.B.Y, shard.C.X, shard.C.Y, shard.C.X, shard.C.Y),
                new Qx.ColorEx(light, light, light, (byte)(Alpha * 255)), Qx.Attribute.NORMAL);

            Vector2 At(Vector2 corner)
            {
                var arm = (corner - shard.Center) * size;
                return place + arm + shard.Axis * (Vector2.Dot(arm, shard.Axis) * (turned - 1));
            }
        }
    }

    public void Delete()
    {
        is_deleted_ = true;
        shards_.Clear();
        tex_ = null;
    }

    /// <summary>Corners, edges, and one by chance in each cell; 0 to 1 both ways.</summary>
    private static Vector2[] CreateShatteredPoints()
    {
        List<Vector2> points = [new(0, 0), new(1, 0), new(0, 1), new(1, 1)];
        for (var i = 1; i < DIV_Y; i++)
        {
            points.AddRange([new(0, (float)i / DIV_Y), new(1, (float)i / DIV_Y)]);
        }
        for (var i = 1; i < DIV_X; i++)
        {
            points.AddRange([new((float)i / DIV_X, 0), new((float)i / DIV_X, 1)]);
        }
        for (var i = 0; i < DIV_X * DIV_Y; i++)
        {
            points.Add(new Vector2((i % DIV_X + random_.NextSingle()) / DIV_X, (i / DIV_X + random_.NextSingle()) / DIV_Y));
        }
        return [.. points];
    }
}
