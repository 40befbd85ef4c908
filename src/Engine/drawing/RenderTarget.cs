using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A picture that cameras draw into. Whoever creates it deletes it; the texture may live on.</summary>
public sealed class RenderTarget
{
    private uint framebuffer_;
    private uint depth_;

    public RenderTarget(int width, int height)
    {
        var gl = Graphics.Gl;
        Texture = new Texture(width, height, TextureFormat.RGBA32);
        framebuffer_ = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer_);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Texture.Handle, 0);
        depth_ = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, depth_);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.DepthComponent24, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, RenderbufferTarget.Renderbuffer, depth_);
    }

    /// <summary>Pixels of what is drawn into now.</summary>
    internal static int Width { get; private set; }

    internal static int Height { get; private set; }

    public Texture Texture { get; }

    public void Delete()
    {
        if (framebuffer_ != 0)
        {
            Graphics.Gl.DeleteFramebuffer(framebuffer_);
            Graphics.Gl.DeleteRenderbuffer(depth_);
            framebuffer_ = depth_ = 0;
        }
    }

    /// <summary>What is drawn from now on lands here, or on the screen for null.</summary>
    internal static void Select(RenderTarget? target)
    {
        Graphics.Flush();
        target ??= Screen.Target;
        Graphics.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, target?.framebuffer_ ?? 0);
        (Width, Height) = (target?.Texture.Width ?? Screen.Width, target?.Texture.Height ?? Screen.Height);
        Graphics.Gl.Viewport(0, 0, (uint)Width, (uint)Height);
        Graphics.Gl.Disable(EnableCap.ScissorTest);
    }
}
