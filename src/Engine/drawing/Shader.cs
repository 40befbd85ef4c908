namespace Engine;

public enum Blend
{
    NONE,
    ALPHA,
    ADD,
    SCREEN,

    /// <summary>Colours come multiplied by their alpha; without any alpha they are added as light.</summary>
    PREMULTIPLIED,
}

public enum DepthTest
{
    OFF,
    LESS_EQUAL,
    GREATER_EQUAL,

    /// <summary>Always passes, so that depth can be written over anything.</summary>
    ALWAYS,
}

/// <summary>How one pass draws. Equal passes of different shaders share draw calls.</summary>
public sealed record ShaderPass
{
    /// <summary>Body of <c>vec4 shade(vec4 texel, vec4 color, vec2 uv)</c>: straight alpha out; may discard.</summary>
    public string Fragment { get; init; } = "return texel * color;";

    /// <summary>Declarations of what a material sets, such as "uniform float speed;".</summary>
    public string Uniforms { get; init; } = "";

    public Blend Blend { get; init; } = Blend.ALPHA;

    public DepthTest DepthTest { get; init; } = DepthTest.OFF;

    public bool DepthWrite { get; init; }

    public bool ColorWrite { get; init; } = true;

    /// <summary>The texel's alpha comes from the red channel of a second texture.</summary>
    public bool AlphaMap { get; init; }
}

/// <summary>A named way of drawing, in numbered passes; a number without a pass is null.</summary>
public sealed class Shader
{
    private static readonly Dictionary<string, Shader> shaders_ = [];

    private readonly ShaderPass?[] passes_;

    public Shader(string name, params ShaderPass?[] passes)
    {
        Name = name;
        passes_ = passes;
        shaders_[name] = this;
    }

    public string Name { get; }

    public static Shader Find(string name)
        => shaders_.TryGetValue(name, out var shader) ? shader : throw new KeyNotFoundException($"There is no shader \"{name}\"");

    public ShaderPass this[int pass]
        => (uint)pass < (uint)passes_.Length && passes_[pass] is { } found
            ? found
            : throw new ArgumentOutOfRangeException(nameof(pass), $"Shader {Name} has no pass {pass}");
}
