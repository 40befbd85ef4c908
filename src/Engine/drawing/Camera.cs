using System.Numerics;

namespace Engine;

public enum ClearMode
{
    NOTHING,
    DEPTH,
    COLOR_AND_DEPTH,
}

/// <summary>Draws the renderers of its layers, then whatever <see cref="AfterRender"/> adds. Looks along +z of its node.</summary>
public sealed class Camera : Component
{
    private const float ENDLESS = 1e6f;

    private static readonly List<Camera> all_ = [];

    private float depth_;

    /// <summary>Cameras draw in ascending depth.</summary>
    public float Depth
    {
        get => depth_;
        set
        {
            depth_ = value;
            all_.Remove(this);
            var index = all_.FindIndex(other => other.depth_ > value);
            all_.Insert(index < 0 ? all_.Count : index, this);
        }
    }

    public int LayerMask { get; set; } = -1;

    public ClearMode ClearMode { get; set; }

    /// <summary>0xRRGGBBAA</summary>
    public uint ClearColor { get; set; } = 0x000000FF;

    public bool Orthographic { get; set; }

    /// <summary>Half of the visible height of an orthographic camera.</summary>
    public float OrthographicSize { get; set; } = 540;

    /// <summary>Vertical view angle of a perspective camera in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public float Near { get; set; } = 1;

    public float Far { get; set; } = 1000;

    /// <summary>Renderers show only there; null for everywhere.</summary>
    public Opening[]? Openings { get; set; }

    /// <summary>The picture to draw into; null for the screen.</summary>
    public RenderTarget? Target { get; set; }

    public event Action? AfterRender;

    /// <summary>A part of the plane z = 0, endless where nothing is said.</summary>
    public readonly record struct Opening(float Left = -ENDLESS, float Bottom = -ENDLESS, float Right = ENDLESS, float Top = ENDLESS);

    public Matrix4x4 ViewProjection
    {
        get
        {
            Matrix4x4.Invert(Node.WorldMatrix, out var view);
            float width = Target?.Texture.Width ?? Screen.Width;
            float height = Target?.Texture.Height ?? Screen.Height;
            var aspect = width / MathF.Max(height, 1);
            var projection = Orthographic
                ? Matrix4x4.CreateOrthographicLeftHanded(OrthographicSize * 2 * aspect, OrthographicSize * 2, Near, Far)
                : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, aspect, Near, Far);
            // The matrix gives a depth of 0..w, the driver wants -w..w.
            projection.M13 = projection.M13 * 2 - projection.M14;
            projection.M23 = projection.M23 * 2 - projection.M24;
            projection.M33 = projection.M33 * 2 - projection.M34;
            projection.M43 = projection.M43 * 2 - projection.M44;
            return view * projection;
        }
    }

    /// <summary>Where a point of the screen, in pixels from the left bottom corner, lies in the plane z = 0.</summary>
    public Vector3 PointInPlane(float x, float y)
    {
        Matrix4x4.Invert(ViewProjection, out var back);
        var near = Unproject(-1);
        var far = Unproject(1);
        var place = near.Z == far.Z ? near : Vector3.Lerp(near, far, near.Z / (near.Z - far.Z));
        return place with { Z = 0 };

        Vector3 Unproject(float depth)
        {
            var point = Vector4.Transform(new Vector4(x / Screen.Width * 2 - 1, y / Screen.Height * 2 - 1, depth, 1), back);
            return new Vector3(point.X, point.Y, point.Z) / point.W;
        }
    }

    internal static void RenderAll()
    {
        for (var i = 0; i < all_.Count; i++)
        {
            var camera = all_[i];
            if (camera.Enabled && camera.Node.ActiveInTree)
            {
                Mistakes.Contain(camera, static camera => camera.Render());
            }
        }
    }

    protected override void Attached() => Depth = 0;

    protected override void Destroyed() => all_.Remove(this);

    private void Render()
    {
        RenderTarget.Select(Target);
        Graphics.Camera = ViewProjection;
        if (ClearMode == ClearMode.COLOR_AND_DEPTH)
        {
            Graphics.Clear(ClearColor);
        }
        else if (ClearMode == ClearMode.DEPTH)
        {
            Graphics.ClearDepth();
        }
        if (Openings == null)
        {
            Renderer.DrawAll(LayerMask);
        }
        else
        {
            foreach (var (left, bottom, right, top) in Openings)
            {
                Graphics.Clip(left, bottom, right, top);
                Renderer.DrawAll(LayerMask);
            }
        }
        AfterRender?.Invoke();
        Graphics.Flush();
    }
}
