using Engine;

/// <summary>The root of a canvas template, with the surface of an animation player.</summary>
public class uGUIPlayer : Component
{
    private float scale_;
    private float x_;
    private float y_;

    /// <summary>The template's elements; their places are the layer numbers.</summary>
    public uGUILayer[] Child { get; set; } = [];

    public float W { get; set; }

    public float H { get; set; }

    public float Alpha { get; set; } = 1;

    public float Scale
    {
        get => scale_;
        set
        {
            scale_ = value;
            Node.Scale = new global::System.Numerics.Vector3(value);
        }
    }

    public float X
    {
        get => x_;
        set
        {
            x_ = value;
            Node.Position = Node.Position with { X = value };
        }
    }

    public float Y
    {
        get => y_;
        set
        {
            y_ = value;
            Node.Position = Node.Position with { Y = value };
        }
    }

    public bool Active => Node.ActiveInTree;

    public uGUILayer this[int no] => Child[no];

    /// <summary>A hidden instance of the packaged template under the canvas of that name; none without the canvas.</summary>
    public static uGUIPlayer? Load(string name, string canvas, string path)
    {
        if (Scenes.Active.Roots.FirstOrDefault(root => root.Name == canvas) is not { } parent)
        {
            return null;
        }
        var node = Qx.Prefab.Create(path + name).GetObject();
        node.SetParent(parent, keep_world: false);
        node.SetActive(false);
        return node.Get<uGUIPlayer>();
    }

    /// <summary>Its lower edge, where its owner counts from.</summary>
    public float GetPosY() => Node.Position.Y - H / 2;

    public void Play() => Node.SetActive(true);

    public void Stop() => Node.SetActive(false);

    public void Delete() => Node.Destroy();

    public void SetLayerVisible(bool visible)
    {
        foreach (var layer in Child)
        {
            layer.Visible = visible;
        }
    }
}
