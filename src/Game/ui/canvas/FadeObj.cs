using System.Numerics;
using Engine;

namespace QxUtil;

/// <summary>Fades what an object and its children draw, through the colours of their materials.</summary>
public class FadeObj : Component
{
    private static readonly string[] TARGET = ["_TintColor", "_HighlightColor", "_MasterOpacity"];

    private readonly List<MatSet> mats_ = [];
    private bool fade_in_;
    private float timer_;
    private float fade_time_;

    private sealed record MatSet(Material Mat, string Property, Vector4 Color)
    {
        public void SetAlpha(float alpha) => Mat.SetVector(Property, Color with { W = Color.W * Math.Clamp(alpha, 0, 1) });
    }

    /// <summary>A fade is running.</summary>
    public bool Fade { get; private set; }

    public float Alpha
    {
        set => SetAlpha(value);
    }

    /// <summary>Forgets its materials; with <paramref name="get_render"/> it takes those of its own object.</summary>
    public void Init(bool get_render)
    {
        mats_.Clear();
        if (get_render)
        {
            GetRender(Node);
        }
    }

    /// <summary>Takes what an object and all below it are drawn with, too.</summary>
    public void GetRender(Node node)
    {
        if (node.Get<SpriteRenderer>()?.SharedMaterial is { } material)
        {
            Add(material);
        }
        foreach (var child in node.Children)
        {
            GetRender(child);
        }
    }

    /// <summary>Takes these in place of those it had.</summary>
    public void AddMaterials(IEnumerable<Material> materials)
    {
        mats_.Clear();
        foreach (var material in materials)
        {
            Add(material);
        }
    }

    public void FadeIn(float fade_time) => Start(true, fade_time);

    public void FadeOut(float fade_time) => Start(false, fade_time);

    protected override void Update()
    {
        if (!Fade)
        {
            return;
        }
        timer_ += Clock.DeltaTime;
        Fade = timer_ < fade_time_;
        var part = Fade ? timer_ / fade_time_ : 1;
        SetAlpha(fade_in_ ? part : 1 - part);
    }

    private void Add(Material material)
    {
        foreach (var property in TARGET)
        {
            if (material.TryGetVector(property, out var color))
            {
                mats_.Add(new MatSet(material, property, color));
            }
        }
    }

    private void Start(bool fade_in, float fade_time)
    {
        (Fade, fade_in_, timer_, fade_time_) = (true, fade_in, 0, fade_time);
        SetAlpha(fade_in ? 0 : 1);
    }

    private void SetAlpha(float alpha)
    {
        foreach (var mat in mats_)
        {
            mat.SetAlpha(alpha);
        }
    }
}
