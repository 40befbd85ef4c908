using Engine;

/// <summary>A soft spot of shade on the ground below everybody, in one draw call.</summary>
internal sealed class BattleShadows(IReadOnlyList<BattleFigure> figures) : Renderer
{
    private const float DEPTH = 0.32f;      // against its width
    private const float HIGHEST = 5;        // who jumps that high leaves none

    private static readonly Material material_ = new(new Shader("Battle/Shadow", new ShaderPass
    {
        Fragment = "vec2 way = uv * 2.0 - 1.0; return vec4(color.rgb, color.a * smoothstep(1.0, 0.25, length(way)));",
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
            var figure = figures[i];
            var strength = figure.Visible ? figure.Unit.ProcMgr.Dead.Alpha * (1 - figure.Foot.Y / HIGHEST) : 0;
            if (strength <= 0)
            {
                continue;
            }
            var (x, z, w) = (figure.Foot.X, figure.Foot.Z, figure.Unit.SpineWidth * 0.55f);
            var color = 0x1A102A00 | (uint)(strength * 120);
            var quad = Graphics.Quads(1);
            quad[0] = new Vertex(x - w, 0.01f, z - w * DEPTH, color, 0, 0);
            quad[1] = new Vertex(x + w, 0.01f, z - w * DEPTH, color, 1, 0);
            quad[2] = new Vertex(x + w, 0.01f, z + w * DEPTH, color, 1, 1);
            quad[3] = new Vertex(x - w, 0.01f, z + w * DEPTH, color, 0, 1);
        }
    }
}
