using Engine;

namespace Qx;

/// <summary>How the framework's materials draw. Pass numbers are what draw commands add up to.</summary>
internal static class Shaders
{
    /// <summary>Added to the pass inside a mask section.</summary>
    public const int MASKED = 1;

    /// <summary>Added for drawing with a depth of its own, which hides what lies behind it.</summary>
    public const int DEPTH = 3;

    /// <summary>Added when the alpha comes from a texture of its own.</summary>
    public const int ALPHA_MAP = 4;

    private const string PLAIN = "return texel * color;";
    private const string SCREEN = "vec4 c = texel * color; return vec4(c.rgb * c.a, c.a);";
    private const string SEPIA = "vec4 c = texel * color; return vec4(dot(c.rgb, vec3(0.299, 0.587, 0.114)) * vec3(1.07, 0.92, 0.70), c.a);";
    private const string MONOCHROME = "vec4 c = texel * color; return vec4(vec3(dot(c.rgb, vec3(0.299, 0.587, 0.114))), c.a);";
    private const string SHAPE = "vec4 c = texel * color; if (c.a < 0.5) discard; return c;";

    public static void Register()
    {
        _ = new Shader("Qx/QxNormal", Textured(PLAIN, Blend.ALPHA));
        _ = new Shader("Qx/QxPlus", Textured(PLAIN, Blend.ADD));
        _ = new Shader("Qx/QxScreen", Textured(SCREEN, Blend.SCREEN));
        _ = new Shader("Qx/QxSepia", Textured(SEPIA, Blend.ALPHA));
        _ = new Shader("Qx/QxMonochrome", Textured(MONOCHROME, Blend.ALPHA));
        _ = new Shader("Qx/QxText", Textured(PLAIN, Blend.ALPHA)[..ALPHA_MAP]);
        _ = new Shader("Qx/QxColor", new ShaderPass());
        var shape = new ShaderPass { Fragment = SHAPE, DepthTest = DepthTest.ALWAYS, DepthWrite = true, ColorWrite = false };
        _ = new Shader("Qx/QxMask",
            shape,
            shape with { ColorWrite = true },
            shape with { AlphaMap = true },
            shape with { AlphaMap = true, ColorWrite = true },
            shape with { Fragment = PLAIN });
    }

    private static ShaderPass?[] Textured(string fragment, Blend blend)
    {
        var plain = new ShaderPass { Fragment = fragment, Blend = blend };
        var masked = plain with { DepthTest = DepthTest.LESS_EQUAL };
        // Where a picture is clear it must not hide what lies behind.
        var depth = masked with { DepthWrite = true, Fragment = "if (texel.a * color.a < 0.01) discard; " + fragment };
        return
        [
            plain, masked, null, depth,
            plain with { AlphaMap = true }, masked with { AlphaMap = true }, null, depth with { AlphaMap = true },
        ];
    }
}
