using Engine;

namespace Qx;

/// <summary>
/// Shows what is queued only inside a rectangle, until it is disposed: <c>using (Clip.To(x, y, w, h)) { ... }</c>. One inside another shows
/// what both do. It costs no pixel; other shapes need a <see cref="Mask"/>.
/// </summary>
public readonly ref struct Clip
{
    private static readonly Rect EVERYWHERE = new(-1e6f, -1e6f, 2e6f, 2e6f);

    private static CommandPool<DrawClip> pool_ = null!;
    private static Rect now_;

    private readonly Rect before_;

    private Clip(Rect rect)
    {
        before_ = now_;
        Set(rect);
    }

    private sealed class DrawClip : DrawObject
    {
        public Rect rect_;

        public override void Draw() => Graphics.Clip(rect_.X, rect_.Y, rect_.X + rect_.W, rect_.Y + rect_.H);
    }

    /// <summary>By centre and size.</summary>
    public static Clip To(float x, float y, float w, float h)
    {
        var (left, bottom) = (MathF.Max(x - w / 2, now_.X), MathF.Max(y - h / 2, now_.Y));
        var (right, top) = (MathF.Min(x + w / 2, now_.X + now_.W), MathF.Min(y + h / 2, now_.Y + now_.H));
        return new Clip(new Rect(left, bottom, MathF.Max(right - left, 0), MathF.Max(top - bottom, 0)));
    }

    public void Dispose() => Set(before_);

    internal static void Init() => pool_ = new CommandPool<DrawClip>(4);

    internal static void Update()
    {
        pool_.Rewind();
        now_ = EVERYWHERE;
    }

    private static void Set(Rect rect)
    {
        now_ = rect;
        var command = pool_.Get();
        command.rect_ = rect;
        command.Disp();
    }
}
