using System.Numerics;

namespace Qx;

/// <summary>One layer of an <see cref="AeFile"/>. Later layers lie over earlier ones. Make keys with <see cref="AePlayer.FrameData"/>.</summary>
public sealed class AeFileLayer
{
    /// <summary>As <see cref="ParticleTexture"/>: the particles show the layer's own picture.</summary>
    public const byte OWN_TEXTURE = 255;

    public string Name { get; set; } = "";

    public AeKind Kind { get; set; }

    /// <summary>First and last frame in which the layer is shown.</summary>
    public int InFrame { get; set; }

    public int OutFrame { get; set; }

    /// <summary>
    /// Picture in the atlas, or none. A button also has a pressed one named with "On" behind; a number names its 0, followed in the atlas by
    /// 1 to 9, the decimal point and the minus.
    /// </summary>
    public string Texture { get; set; } = "";

    public float W { get; set; }

    /// <summary>For texts the font size.</summary>
    public float H { get; set; }

    public Attribute Attr { get; set; }

    /// <summary>Pictures of a flip-book, which follow each other in the atlas; 0 for a still one.</summary>
    public int AnimeSize { get; set; }

    /// <summary>Frames that each of them is shown.</summary>
    public int AnimeInterval { get; set; }

    /// <summary>Texts: the place that they keep to, if they have one. They are no flip-books, so the file says it in those fields.</summary>
    public Text.Room Room
    {
        get => new(W, AnimeSize, AnimeInterval);
        set => (W, AnimeSize, AnimeInterval) = (value.Width, value.Lines, value.Smallest);
    }

    /// <summary>Drawn over what lies in front of it.</summary>
    public bool NoZTest { get; set; }

    /// <summary>Texts: 0 centre, 1 left, 2 right. Numbers: 0 begins at the key's place, 1 ends there, 2 is centred on it.</summary>
    public byte Alignment { get; set; }

    public float EdgeWidth { get; set; }

    public ColorEx EdgeColor { get; set; }

    /// <summary>Room for particles, a power of two.</summary>
    public int BufferSize { get; set; }

    /// <summary>0 star, 1 and 2 balls, 3 soft ball, 4 bubble, or <see cref="OWN_TEXTURE"/>.</summary>
    public byte ParticleTexture { get; set; }

    /// <summary>Over a particle's life: 0 steady, 1 fades late, 2 fades evenly, 3 grows brighter, 4 in and out.</summary>
    public byte Fade { get; set; }

    public Vector3 Gravity { get; set; }

    public float FadeRate { get; set; }

    /// <summary>Digits of a number, filled up with zeros; 0 for as many as it needs.</summary>
    public byte Digits { get; set; }

    public byte Decimals { get; set; }

    /// <summary>From glyph to glyph, as a part of a glyph's box.</summary>
    public float GlyphStep { get; set; } = 1;

    /// <summary>Each holds from its frame until the next one's: movement needs a key for each frame.</summary>
    public List<AePlayer.FrameData> Keys { get; } = [];
}
