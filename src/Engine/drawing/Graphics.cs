using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A corner of what is drawn. Colour as 0xRRGGBBAA.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(float x, float y, float z, uint color, float u, float v)
{
    public float X = x;
    public float Y = y;
    public float Z = z;
    public uint Color = color;
    public float U = u;
    public float V = v;
    internal uint Slot;
}

/// <summary>
/// The one place that draws: quads, lines and meshes stream into one buffer and leave as one draw call for as long as shader, blend and
/// depth state stay equal. Several textures are bound at once where the driver gains from it.
/// </summary>
public static unsafe class Graphics
{
    internal const int ALPHA_UNIT = 15;
    private const int CAPACITY = 65536;         // vertices: what 16-bit indices reach
    private const int RING = CAPACITY * 4;
    private const float TURN_PIXELS = 10_000;      // what a draw call costs a software driver, in pixels under one more texture

    private static readonly Dictionary<ShaderPass, State> states_ = [];
    private static readonly Texture?[] bound_ = new Texture?[8];
    private static Vertex[] vertices_ = [];
    private static readonly List<(int End, Texture Texture)> runs_ = [];      // vertices that sample one texture, in their order
    private static int max_textures_ = 8;
    private static float turn_pixels_;      // PERF: see Init; 0: the driver mixes textures for nothing
    private static uint vertex_array_;
    private static uint vertex_buffer_;
    private static uint quad_indices_;
    private static int ring_position_;

    private static int count_;
    private static int bound_count_;
    private static uint slot_;
    private static int slot_start_;     // vertices from here on sample the current slot
    private static Texture? texture_;
    private static Texture? alpha_;
    private static PrimitiveType primitive_ = PrimitiveType.Triangles;
    private static State? state_;
    private static Material? material_;
    private static Material? last_material_;
    private static int last_pass_;
    private static Matrix4x4 camera_ = Matrix4x4.Identity;

    private sealed class State(ShaderPass pass)
    {
        private readonly Program?[] programs_ = new Program?[bound_.Length + 1];

        public ShaderPass Pass { get; } = pass;

        public Program For(int textures)
        {
            var size = textures <= 1 ? 1 : textures <= 2 ? 2 : textures <= 4 ? 4 : 8;
            return programs_[size] ??= new Program(Pass, size);
        }
    }

    /// <summary>Draw calls since the frame began; tests and benchmarks look at it.</summary>
    public static int DrawCalls { get; private set; }

    /// <summary>How many textures one draw call may mix.</summary>
    public static int TexturesAtOnce
    {
        get => max_textures_;
        set
        {
            Flush();
            max_textures_ = Math.Clamp(value, 1, bound_.Length);
        }
    }

    internal static GL Gl { get; private set; } = null!;

    /// <summary>The view and projection that positions go through from now on.</summary>
    public static Matrix4x4 Camera
    {
        get => camera_;
        set
        {
            Flush();
            camera_ = value;
        }
    }

    /// <summary>From now on pixels change only within this rectangle, which the camera looks straight at; wherever it drew before, all may again.</summary>
    public static void Clip(float left, float bottom, float right, float top)
    {
        Flush();
        var (low, high) = (Pixel(left, bottom), Pixel(right, top));
        Gl.Enable(EnableCap.ScissorTest);
        Gl.Scissor(low.X, low.Y, (uint)(high.X - low.X), (uint)(high.Y - low.Y));

        (int X, int Y) Pixel(float x, float y)
        {
            var place = Vector4.Transform(new Vector4(x, y, 0, 1), camera_);
            return (Round(place.X / place.W, RenderTarget.Width), Round(place.Y / place.W, RenderTarget.Height));
        }

        // a pixel belongs to a shape that covers its middle
        static int Round(float place, int size) => (int)MathF.Ceiling((Math.Clamp(place, -1, 1) + 1) / 2 * size - 0.5f);
    }

    /// <summary>Selects how the following vertices are drawn; null draws untextured.</summary>
    public static void Use(Material material, int pass, Texture? texture, Texture? alpha_map = null)
    {
        if (!ReferenceEquals(material, last_material_) || pass != last_pass_)
        {
            var state = Find(material.Shader[pass]);
            var own = material.HasValues ? material : null;
            if (state != state_ || own != material_)
            {
                Flush();
                (state_, material_) = (state, own);
            }
            (last_material_, last_pass_) = (material, pass);
        }
        if (!ReferenceEquals(alpha_map, alpha_))
        {
            Flush();
            alpha_ = alpha_map;
        }
        texture ??= Texture.White;
        if (!ReferenceEquals(texture, texture_) || bound_count_ == 0)
        {
            Select(texture);
        }
    }

    /// <summary>Gets the driver ready for a material, however many textures it will mix: a program that is made in the middle of a movement stops it.</summary>
    public static void Prepare(Material material)
    {
        for (var size = 1; size <= bound_.Length && vertices_.Length > 0; size *= 2)
        {
            Find(material.Shader[0]).For(size);
        }
    }

    /// <summary>Room for quads, four vertices each, going round; to be filled at once.</summary>
    public static Span<Vertex> Quads(int count) => Reserve(PrimitiveType.Triangles, count * 4);

    public static Span<Vertex> Lines(int count) => Reserve(PrimitiveType.Lines, count * 2);

    public static void ClearDepth()
    {
        Flush();
        Gl.DepthMask(true);
        Gl.Clear(ClearBufferMask.DepthBufferBit);
    }

    public static void Clear(uint color)
    {
        Flush();
        Gl.DepthMask(true);
        Gl.ColorMask(true, true, true, true);
        Gl.ClearColor((color >> 24) / 255f, (color >> 16 & 255) / 255f, (color >> 8 & 255) / 255f, (color & 255) / 255f);
        Gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }

    /// <summary>Sends what is collected to the driver.</summary>
    public static void Flush()
    {
        if (count_ > 0)
        {
            Send(primitive_ == PrimitiveType.Lines ? count_ : count_ / 4 * 6);
        }
        bound_count_ = 0;
    }

    /// <summary>Lets go of the textures drawn last, which would otherwise count as used.</summary>
    public static void ForgetTextures()
    {
        Flush();
        Array.Clear(bound_);
        texture_ = alpha_ = null;
    }

    internal static void Init(GL gl)
    {
        Gl = gl;
        vertices_ = GC.AllocateArray<Vertex>(CAPACITY, pinned: true);
        states_.Clear();
        (state_, material_, last_material_, count_, ring_position_) = (null, null, null, 0, 0);
        // PERF: a software driver pays for each draw call, but also, for every pixel, for each texture bound. So small pictures that take turns go
        // out together, and large ones one after the other (draw.turns, home.frame.pixels, list.frame.pixels).
        turn_pixels_ = gl.GetStringS(StringName.Renderer).Contains("llvmpipe") ? TURN_PIXELS : 0;
        max_textures_ = bound_.Length;

        vertex_array_ = gl.GenVertexArray();
        gl.BindVertexArray(vertex_array_);
        vertex_buffer_ = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertex_buffer_);
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(RING * sizeof(Vertex)), null, BufferUsageARB.StreamDraw);
        var stride = (uint)sizeof(Vertex);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, stride, (void*)0);
        gl.VertexAttribPointer(1, 4, VertexAttribPointerType.UnsignedByte, true, stride, (void*)12);
        gl.VertexAttribPointer(2, 2, VertexAttribPointerType.Float, false, stride, (void*)16);
        gl.VertexAttribIPointer(3, 1, VertexAttribIType.UnsignedInt, stride, (void*)24);
        for (uint i = 0; i < 4; i++)
        {
            gl.EnableVertexAttribArray(i);
        }

        var indices = new ushort[CAPACITY / 4 * 6];
        for (int i = 0, corner = 0; i < indices.Length; i += 6, corner += 4)
        {
            ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
            for (var k = 0; k < order.Length; k++)
            {
                indices[i + k] = (ushort)(corner + order[k]);
            }
        }
        quad_indices_ = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, quad_indices_);
        fixed (ushort* data = indices)
        {
            gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(indices.Length * sizeof(ushort)), data, BufferUsageARB.StaticDraw);
        }
        gl.Disable(EnableCap.CullFace);
        Texture.White = new Texture(1, 1, TextureFormat.RGBA32, [255, 255, 255, 255]);
    }

    internal static void BeginFrame() => DrawCalls = 0;

    /// <summary>A material is about to change: what was drawn with it goes out first.</summary>
    internal static void Forget(Material material)
    {
        if (ReferenceEquals(material, material_))
        {
            Flush();
        }
        if (ReferenceEquals(material, last_material_))
        {
            last_material_ = null;
        }
    }

    private static State Find(ShaderPass pass)
    {
        if (state_ != null && ReferenceEquals(pass, state_.Pass))
        {
            return state_;
        }
        if (!states_.TryGetValue(pass, out var state))
        {
            states_.Add(pass, state = new State(pass));
        }
        return state;
    }

    private static void Select(Texture texture)
    {
        StampSlot();
        texture_ = texture;
        for (var i = 0; i < bound_count_; i++)
        {
            if (ReferenceEquals(bound_[i], texture))
            {
                slot_ = (uint)i;
                return;
            }
        }
        if (bound_count_ == max_textures_)
        {
            Flush();
            texture_ = texture;
        }
        slot_ = (uint)bound_count_;
        bound_[bound_count_++] = texture;
    }

    /// <summary>Callers fill in whole vertices, so the slot comes last; theirs say 0.</summary>
    private static void StampSlot()
    {
        if (count_ > slot_start_ && turn_pixels_ > 0)
        {
            runs_.Add((count_, bound_[slot_]!));
        }
        if (slot_ != 0)
        {
            foreach (ref var vertex in vertices_.AsSpan(slot_start_, count_ - slot_start_))
            {
                vertex.Slot = slot_;
            }
        }
        slot_start_ = count_;
    }

    private static Span<Vertex> Reserve(PrimitiveType primitive, int count)
    {
        if (count > CAPACITY)
        {
            throw new ArgumentOutOfRangeException(nameof(count), $"{count} vertices at once, at most {CAPACITY}");
        }
        if (primitive != primitive_ || count_ + count > CAPACITY)
        {
            Flush();
            primitive_ = primitive;
        }
        if (bound_count_ == 0)
        {
            Select(texture_ ?? Texture.White);
        }
        var room = vertices_.AsSpan(count_, count);
        count_ += count;
        return room;
    }

    private static void Send(int index_count)
    {
        StampSlot();
        var state = state_ ?? throw new InvalidOperationException("Drawing before Use");
        Apply(state.Pass);
        if (alpha_ != null)
        {
            Gl.ActiveTexture(TextureUnit.Texture0 + ALPHA_UNIT);
            Gl.BindTexture(TextureTarget.Texture2D, alpha_.Handle);
        }
        var is_split = bound_count_ > 1 && turn_pixels_ > 0 && primitive_ == PrimitiveType.Triangles && Covers((runs_.Count - 1) * turn_pixels_ / (bound_count_ - 1));
        state.For(is_split ? 1 : bound_count_).Use(camera_, material_);

        var access = MapBufferAccessMask.WriteBit | MapBufferAccessMask.UnsynchronizedBit | MapBufferAccessMask.InvalidateRangeBit;
        if (ring_position_ + count_ > RING)
        {
            ring_position_ = 0;
            access = MapBufferAccessMask.WriteBit | MapBufferAccessMask.InvalidateBufferBit;
        }
        Gl.BindVertexArray(vertex_array_);
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertex_buffer_);
        var size = count_ * sizeof(Vertex);
        var target = Gl.MapBufferRange(BufferTargetARB.ArrayBuffer, ring_position_ * sizeof(Vertex), (nuint)size, access);
        fixed (Vertex* source = vertices_)
        {
            System.Buffer.MemoryCopy(source, target, size, size);
        }
        Gl.UnmapBuffer(BufferTargetARB.ArrayBuffer);
        if (is_split)
        {
            var start = 0;
            foreach (var (end, texture) in runs_)
            {
                Bind(0, texture);
                Gl.DrawElementsBaseVertex(primitive_, (uint)((end - start) / 4 * 6), DrawElementsType.UnsignedShort, null, ring_position_ + start);
                start = end;
            }
            DrawCalls += runs_.Count;
        }
        else
        {
            for (var i = 0; i < bound_count_; i++)
            {
                Bind(i, bound_[i]!);
            }
            if (primitive_ == PrimitiveType.Lines)
            {
                Gl.DrawArrays(primitive_, ring_position_, (uint)index_count);
            }
            else
            {
                Gl.DrawElementsBaseVertex(primitive_, (uint)index_count, DrawElementsType.UnsignedShort, null, ring_position_);
            }
            DrawCalls++;
        }
        ring_position_ += count_;
        count_ = slot_start_ = 0;
        runs_.Clear();
    }

    private static void Bind(int unit, Texture texture)
    {
        Gl.ActiveTexture(TextureUnit.Texture0 + unit);
        Gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
    }

    /// <summary>The quads that wait cover more than that many pixels.</summary>
    private static bool Covers(float pixels)
    {
        var depth = vertices_[0].Z * camera_.M34 + camera_.M44;      // nearly all is drawn at one depth
        var most = pixels / MathF.Abs(camera_.M11 * camera_.M22 / (depth * depth) * RenderTarget.Width * RenderTarget.Height / 4) * 2;
        var area = 0f;      // twice
        for (var i = 0; i < count_ && area <= most; i += 4)
        {
            ref readonly var a = ref vertices_[i];
            ref readonly var b = ref vertices_[i + 1];
            ref readonly var c = ref vertices_[i + 2];
            ref readonly var d = ref vertices_[i + 3];
            area += MathF.Abs((c.X - a.X) * (d.Y - b.Y) - (c.Y - a.Y) * (d.X - b.X));
        }
        return area > most;
    }

    private static void Apply(ShaderPass pass)
    {
        if (pass.Blend == Blend.NONE)
        {
            Gl.Disable(EnableCap.Blend);
        }
        else
        {
            Gl.Enable(EnableCap.Blend);
            var (source, target) = pass.Blend switch
            {
                Blend.ADD => (BlendingFactor.SrcAlpha, BlendingFactor.One),
                Blend.SCREEN => (BlendingFactor.OneMinusDstColor, BlendingFactor.One),
                Blend.PREMULTIPLIED => (BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha),
                _ => (BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha),
            };
            Gl.BlendFuncSeparate(source, target, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        }
        if (pass.DepthTest == DepthTest.OFF)
        {
            Gl.Disable(EnableCap.DepthTest);
        }
        else
        {
            Gl.Enable(EnableCap.DepthTest);
            Gl.DepthFunc(pass.DepthTest switch
            {
                DepthTest.LESS_EQUAL => DepthFunction.Lequal,
                DepthTest.GREATER_EQUAL => DepthFunction.Gequal,
                _ => DepthFunction.Always,
            });
        }
        Gl.DepthMask(pass.DepthWrite);
        Gl.ColorMask(pass.ColorWrite, pass.ColorWrite, pass.ColorWrite, pass.ColorWrite);
    }
}
