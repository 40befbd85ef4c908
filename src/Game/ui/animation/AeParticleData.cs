using Engine;

namespace Qx;

/// <summary>The pictures that come with the framework for particles.</summary>
public static class AeParticleData
{
    public const int COUNT = 5;

    private static readonly string[] FILES = ["Qx/Star", "Qx/ShadedSpher", "Qx/FadedSphere", "Qx/ShadedFaded", "Qx/Bubble"];

    /// <summary>None where the package lacks one: its particles are not drawn.</summary>
    public static Engine.Texture?[] Tex { get; } = new Engine.Texture?[COUNT];

    public static void Init()
    {
        for (var i = 0; i < COUNT; i++)
        {
            Tex[i] = Resources.Exists(FILES[i]) ? Engine.Texture.FromImage(Resources.Read(FILES[i])) : null;
        }
    }
}
