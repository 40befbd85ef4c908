namespace Engine;

/// <summary>A picture in the scene, centred on its node. Others may borrow its material.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Material? SharedMaterial { get; set; }

    public Texture? Picture { get; set; }

    /// <summary>In units of the scene.</summary>
    public float Width { get; set; }

    public float Height { get; set; }

    /// <summary>0xRRGGBBAA</summary>
    public uint Color { get; set; } = uint.MaxValue;

    protected override void Draw()
    {
        if (SharedMaterial == null)
        {
            return;
        }
        var world = Node.WorldMatrix;
        Graphics.Use(SharedMaterial, 0, Picture);
        var quad = Graphics.Quads(1);
        for (var i = 0; i < 4; i++)
        {
            var (u, v) = (i is 1 or 2 ? 1 : 0, i is 2 or 3 ? 1 : 0);
            var place = System.Numerics.Vector3.Transform(new((u - 0.5f) * Width, (v - 0.5f) * Height, 0), world);
            quad[i] = new Vertex(place.X, place.Y, place.Z, Color, u, v);
        }
    }
}
