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

    public void Init(IEnumerable<Material> materials)
    {
        mats_.Clear();
        foreach (var mat in materials)
        {
            foreach (var property in TARGET)
            {
                if (mat.TryGetVector(property, out var color))
                {
                    mats_.Add(new MatSet(mat, property, color));
                }
            }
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
