using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Bench.Benchmarks;

/// <summary>Textured quads with nothing between them and the driver: one buffer, one draw call.</summary>
internal sealed unsafe class BareQuads : IDisposable
{
    private readonly GL gl_ = GL.GetApi(name => SDL_GL_GetProcAddress(name));
    private readonly Corner[] corners_;
    private readonly uint program_;
    private readonly uint array_;
    private readonly uint buffer_;
    private readonly uint indices_;
    private Engine.Texture texture_ = null!;
    private int count_;

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Corner(float X, float Y, float U, float V, uint Color);

    public BareQuads(int quads)
    {
        corners_ = new Corner[quads * 4];
        program_ = gl_.CreateProgram();
        Attach(ShaderType.VertexShader, """
            #version 330 core
            layout(location = 0) in vec4 corner;
            layout(location = 1) in vec4 color;
            out vec2 uv;
            out vec4 tint;
            void main() { uv = corner.zw; tint = color; gl_Position = vec4(corner.xy, 0, 1); }
            """);
        Attach(ShaderType.FragmentShader, """
            #version 330 core
            in vec2 uv;
            in vec4 tint;
            out vec4 result;
            uniform sampler2D picture;
            void main() { result = texture(picture, uv) * tint; }
            """);
        gl_.LinkProgram(program_);
        array_ = gl_.GenVertexArray();
        gl_.BindVertexArray(array_);
        buffer_ = gl_.GenBuffer();
        gl_.BindBuffer(BufferTargetARB.ArrayBuffer, buffer_);
        gl_.VertexAttribPointer(0, 4, VertexAttribPointerType.Float, false, (uint)sizeof(Corner), (void*)0);
        gl_.VertexAttribPointer(1, 4, VertexAttribPointerType.UnsignedByte, true, (uint)sizeof(Corner), (void*)16);
        gl_.EnableVertexAttribArray(0);
        gl_.EnableVertexAttribArray(1);
        indices_ = gl_.GenBuffer();
        gl_.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices_);
        uint[] order = [.. Enumerable.Range(0, quads).SelectMany(static quad => new[] { 0, 1, 2, 0, 2, 3 }.Select(corner => (uint)(quad * 4 + corner)))];
        gl_.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, order, BufferUsageARB.StaticDraw);
        gl_.BindVertexArray(0);
    }

    public void Begin(Engine.Texture texture) => (texture_, count_) = (texture, 0);

    /// <summary>By centre and half size, in the driver's own coordinates.</summary>
    public void Add(float x, float y, float w, float h)
    {
        corners_[count_ + 3] = new Corner(x - w, y + h, 0, 1, uint.MaxValue);
        corners_[count_] = new Corner(x - w, y - h, 0, 0, uint.MaxValue);
        corners_[count_ + 1] = new Corner(x + w, y - h, 1, 0, uint.MaxValue);
        corners_[count_ + 2] = new Corner(x + w, y + h, 1, 1, uint.MaxValue);
        count_ += 4;
    }

    public void Draw()
    {
        gl_.BindVertexArray(array_);
        gl_.DepthMask(true);
        gl_.ClearColor(0, 0, 0, 1);
        gl_.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        gl_.UseProgram(program_);
        texture_.Repeat = false;        // binds it
        gl_.Enable(EnableCap.Blend);
        gl_.Disable(EnableCap.DepthTest);
        gl_.BlendFunc(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha);
        gl_.BindBuffer(BufferTargetARB.ArrayBuffer, buffer_);
        gl_.BufferData<Corner>(BufferTargetARB.ArrayBuffer, corners_.AsSpan(0, count_), BufferUsageARB.StreamDraw);
        gl_.DrawElements(PrimitiveType.Triangles, (uint)(count_ / 4 * 6), DrawElementsType.UnsignedInt, null);
        gl_.BindVertexArray(0);
    }

    public void Finish() => gl_.Finish();

    public void Dispose()
    {
        gl_.DeleteProgram(program_);
        gl_.DeleteVertexArray(array_);
        gl_.DeleteBuffer(buffer_);
        gl_.DeleteBuffer(indices_);
    }

    private void Attach(ShaderType type, string source)
    {
        var shader = gl_.CreateShader(type);
        gl_.ShaderSource(shader, source);
        gl_.CompileShader(shader);
        gl_.AttachShader(program_, shader);
        gl_.DeleteShader(shader);
    }
}
