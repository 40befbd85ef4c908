using System.Numerics;

namespace Engine;

/// <summary>A shader with the values that this user of it sets.</summary>
public sealed class Material(Shader shader)
{
    private readonly List<(string Name, Vector4 Value)> values_ = [];
    private readonly List<(string Name, Texture? Texture)> textures_ = [];

    public Shader Shader { get; } = shader;

    public Texture? MainTexture { get; set; }

    /// <summary>Without values of its own a material shares draw calls with others of equal passes.</summary>
    internal bool HasValues => values_.Count > 0;

    internal List<(string Name, Vector4 Value)> Values => values_;

    public Texture? GetTexture(string name)
    {
        foreach (var (known, texture) in textures_)
        {
            if (known == name)
            {
                return texture;
            }
        }
        return null;
    }

    public void SetTexture(string name, Texture? texture)
    {
        var index = textures_.FindIndex(entry => entry.Name == name);
        if (index < 0)
        {
            textures_.Add((name, texture));
        }
        else
        {
            textures_[index] = (name, texture);
        }
    }

    public bool TryGetVector(string name, out Vector4 value)
    {
        foreach (var (known, found) in values_)
        {
            if (known == name)
            {
                value = found;
                return true;
            }
        }
        value = default;
        return false;
    }

    public void SetFloat(string name, float value) => SetVector(name, new Vector4(value, 0, 0, 0));

    /// <summary>The uniform is declared as float, vec2, vec3 or vec4; surplus components are dropped.</summary>
    public void SetVector(string name, Vector4 value)
    {
        Graphics.Forget(this);
        for (var i = 0; i < values_.Count; i++)
        {
            if (values_[i].Name == name)
            {
                values_[i] = (name, value);
                return;
            }
        }
        values_.Add((name, value));
    }
}
