using Engine;

/// <summary>A soft spot of shade on the ground below everybody. Where people fight people, a ring of light tells their sides apart.</summary>
internal sealed class BattleShadows(IReadOnlyList<BattleFigure> figures, bool has_rings) : Renderer
{
    private const float DEPTH = 0.32f;      // against its width
    private const float HIGHEST = 5;        // who jumps that high leaves none
    private const uint ALLY = 0x62C4FF00, ENEMY = 0xFF5C4200;

    private static readonly Material material_ = new(new Shader("Battle/Shadow", new ShaderPass
    {
        Fragment = "vec2 way = uv * 2.0 - 1.0; return vec4(color.rgb, color.a * smoothstep(1.0, 0.25, length(way)));",
    }));

    private static readonly Material ring_ = new(new Shader("Battle/Ring", new ShaderPass
    {
        Fragment = "float way = length(uv * 2.0 - 1.0); return vec4(color.rgb, color.a * (smoothstep(0.7, 0.84, way) * smoothstep(1.0, 0.9, way) + 0.3 * smoothstep(1.0, 0.2, way)));",
    }));

    protected override void Attached()
    {
        base.Attached();
        Order = -10000;
    }

    protected override void Draw()
    {
        Graphics.Use(material_, 0, null);
        for (var i = 0; i < figures.Count; i++)
        {
            Spot(figures[i], 0x1A102A00, 120, 0.55f);
        }
        if (!has_rings)
        {
            return;
        }
        Graphics.Use(ring_, 0, null);
        for (var i = 0; i < figures.Count; i++)
        {
            Spot(figures[i], figures[i].Unit.IsEnemy ? ENEMY : ALLY, 235, 0.62f);
        }
    }

    private static void Spot(BattleFigure figure, uint color, float strength, float width)
    {
        strength *= figure.Visible ? figure.Alpha * (1 - figure.Foot.Y / HIGHEST) : 0;
        if (strength < 1)
        {
            return;
        }
        var (x, z, w) = (figure.Foot.X, figure.Foot.Z, figure.Unit.SpineWidth * width);
        color |= (uint)strength;
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(x - w, 0.01f, z - w * DEPTH, color, 0, 0);
        quad[1] = new Vertex(x + w, 0.01f, z - w * DEPTH, color, 1, 0);
        quad[2] = new Vertex(x + w, 0.01f, z + w * DEPTH, color, 1, 1);
        quad[3] = new Vertex(x - w, 0.01f, z + w * DEPTH, color, 0, 1);
    }
}
