using System.Numerics;

namespace Engine;

/// <summary>Draws the figure on its node with one draw call.</summary>
public sealed class SkeletonRenderer : Renderer
{
    private static readonly Material material_ = new(new Shader("Engine/Skeleton", new ShaderPass { Fragment = "return texel * color;", Blend = Blend.ALPHA }));

    private SkeletonAnimation figure_ = null!;

    /// <summary>Another way to draw it for a while; null for the usual one.</summary>
    public Material? Material { get; set; }

    /// <summary>Makes the template's kind known: <see cref="Template"/> files with this maker become figures.</summary>
    public static void Register(string maker) => Template.Register(maker, static (node, data) =>
    {
        node.Add(new SkeletonAnimation((SkeletonData)data));
        node.Add<SkeletonRenderer>();
    }, SkeletonData.Read);

    protected override void Attached()
    {
        base.Attached();
        figure_ = Node.Get<SkeletonAnimation>() ?? throw new InvalidOperationException($"{Node.Name} has no figure to draw");
        Graphics.Prepare(material_);
        Rank = figure_.Data.Rank;
    }

    protected override void Draw()
    {
        var parts = figure_.Data.Parts;
        Graphics.Use(Material ?? material_, 0, figure_.Data.Picture);
        var world = Node.WorldMatrix;
        var light = Rank == 0 ? figure_.Color & 0xFFFFFF00 : 0xFFFFFF00;
        for (var i = 0; i < parts.Length; i++)
        {
            ref readonly var part = ref parts[i];
            var alpha = Math.Clamp((figure_.Color & 0xFF) * figure_.AlphaOf(part.Bone), 0, 255);
            if (alpha < 1)
            {
                continue;
            }
            var color = light | (uint)alpha;
            var quad = Graphics.Quads(1);
            for (var corner = 0; corner < 4; corner++)
            {
                var place = Vector3.Transform(new Vector3(figure_.Corner(part, corner), 0), world);
                quad[corner] = new Vertex(place.X, place.Y, place.Z, color, corner is 1 or 2 ? part.Right : part.Left, corner is 2 or 3 ? part.Top : part.Bottom);
            }
        }
    }
}
