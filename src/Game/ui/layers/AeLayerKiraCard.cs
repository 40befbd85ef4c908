using System.Text.Json;
using Engine;
using Qx;

namespace QxUtil;

/// <summary>A picture that glitters once it is given a material: the layer's own picture, or the material's if that has one.</summary>
public class AeLayerKiraCard : AeLayerAtlas
{
    private const string MAKER = "foil";        // of templates whose sprite lends the material
    private const int ROUND = 100;              // seconds after which the glitter begins anew, unseen

    private DrawMaterialSquare? obj_ = new();

    static AeLayerKiraCard() => Template.Register(MAKER, Fill);

    public AeLayerKiraCard()
        : base(null)
    {
    }

    public Material? Mat
    {
        get => obj_?.Mat;
        set
        {
            if (obj_ != null)
            {
                obj_.Mat = value;
            }
        }
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (obj_?.Mat is not { } material || (material.MainTexture == null && Tex == null))     // the picture may come after its glitter
        {
            base.Disp(ae, ref dat);
            return;
        }
        Glitter(material);
        var picture = material.MainTexture == null ? Tex : null;
        if (picture == null)
        {
            SetPosNormal(ae, ref dat);
        }
        else
        {
            SetPosAtlas(ae, ref dat, picture);
        }
        obj_.Set(ref pos_, DrawColor(ae, ref dat), picture);
        Queue(obj_);
    }

    public void Delete() => obj_ = null;

    /// <summary>The material shows this moment of its glitter.</summary>
    protected static void Glitter(Material material) => material.SetFloat("time", (float)(Clock.RealTime % ROUND));

    private static void Fill(Node node, JsonElement data)
    {
        var material = new Material(Shader.Find("Qx/QxFoil"));
        foreach (var value in data.GetProperty("values").EnumerateObject())
        {
            material.SetFloat(value.Name, value.Value.GetSingle());
        }
        node.Add(new SpriteRenderer { SharedMaterial = material });
    }
}
