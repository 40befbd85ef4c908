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

    // Mother-of-pearl over the whole picture, a band of light that wanders across, and flakes of gold leaf that flash one after the other.
    private const string FOIL = """
        vec4 c = texel * color;
        float way = uv.x * 0.8 + uv.y * 0.5;
        vec3 pearl = 0.5 + 0.5 * cos(6.2832 * (way * 2.0 - time * 0.07 + vec3(0.0, 0.33, 0.67)));
        float band = pow(0.5 + 0.5 * sin(6.2832 * (way - time * 0.16)), 14.0);
        vec2 place = uv * vec2(160.0, 90.0);
        vec2 cell = floor(place);
        float chance = fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453);
        vec2 off = fract(place) - 0.5;
        float flake = step(0.93, chance) * smoothstep(0.45, 0.1, abs(off.x) + abs(off.y)) * pow(0.5 + 0.5 * sin(6.2832 * (chance * 97.0 - time * 0.31)), 10.0);
        float light = 0.25 + dot(c.rgb, vec3(0.299, 0.587, 0.114));
        vec3 shine = light * pearl * pearls + vec3(1.0, 0.86, 0.55) * (light * band * sheen + flake * flakes);
        return vec4(1.0 - (1.0 - c.rgb) * (1.0 - min(shine, 1.0)), c.a);     // pale faces keep their drawing
        """;

    public static void Register()
    {
        _ = new Shader("Qx/QxNormal", Textured(PLAIN, Blend.ALPHA));
        _ = new Shader("Qx/QxPlus", Textured(PLAIN, Blend.ADD));
        _ = new Shader("Qx/QxScreen", Textured(SCREEN, Blend.SCREEN));
        _ = new Shader("Qx/QxSepia", Textured(SEPIA, Blend.ALPHA));
        _ = new Shader("Qx/QxMonochrome", Textured(MONOCHROME, Blend.ALPHA));
        _ = new Shader("Qx/QxFoil", Textured(FOIL, Blend.ALPHA, "uniform float time, pearls, sheen, flakes;"));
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

    private static ShaderPass?[] Textured(string fragment, Blend blend, string uniforms = "")
    {
        var plain = new ShaderPass { Fragment = fragment, Blend = blend, Uniforms = uniforms };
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
