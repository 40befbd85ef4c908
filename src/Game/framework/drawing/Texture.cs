using Engine;

namespace Qx;

/// <summary>Holds one picture until <see cref="Delete"/>.</summary>
public sealed class Texture
{
    private Engine.Texture? texture_;

    /// <summary>The packaged picture of that name.</summary>
    public Texture(string file) : this(Engine.Texture.FromImage(Resources.Read(file))) { }

    public Texture(Engine.Texture? texture)
    {
        texture_ = texture;
        if (texture != null)
        {
            texture.Repeat = false;
        }
    }

    /// <summary>The picture in a loaded asset file.</summary>
    public Texture(AssetFile file) : this(file.Asset as Engine.Texture ?? throw new InvalidDataException("This asset is no picture")) { }

    public int W => texture_?.Width ?? 0;

    public int H => texture_?.Height ?? 0;

    public bool Active => texture_ != null;

    /// <summary>Repeats past the edges instead of stretching the last pixels.</summary>
    public bool Repeat
    {
        get => texture_ is { Repeat: true };
        set => Held.Repeat = value;
    }

    private Engine.Texture Held => texture_ ?? throw new InvalidOperationException("This Texture holds no picture");

    public static implicit operator Engine.Texture?(Texture? texture) => texture?.texture_;

    public void Delete() => texture_ = null;
}
