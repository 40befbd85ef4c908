using System.Runtime.InteropServices;

namespace Qx;

/// <summary>
/// An animation as it stands in a file: its length, its named sections and its layers with their keys. The content generator fills one and
/// writes it; <see cref="AePlayer"/> plays what was read. Both check it: a damaged or careless file never gets as far as the player.
/// </summary>
public sealed class AeFile
{
    public const string VERSION = "Qx1.24 ";

    private const int LARGEST_RING = 65536;
    private const int LARGEST_LETTERS = 1080;
    private const int MARKER_BYTES = 1 + 4 + 4;
    private const int LAYER_BYTES = 1 + 4 + 4 + 1 + 4 + 4 + 1 + 2 + 2 + 4 + 1;

    // Which of the twelve values a key stores, in the order of AePlayer.FrameData.
    private static readonly int[] FLAT = [0, 1, 4, 5, 8, 9];
    private static readonly int[] DEPTH = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
    private static readonly int[] PARTICLE = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
    private static readonly int[] TEXT = [0, 1, 2, 3, 4, 5];

    /// <summary>Number of the last frame, 60 a second from 0 on.</summary>
    public int LastFrame { get; set; }

    public AeAnchor Anchor { get; set; }

    public List<AeFileMarker> Markers { get; } = [];

    public List<AeFileLayer> Layers { get; } = [];

    /// <summary>Numbers of the layers from the lowest to the highest, where that isn't the order of their numbers.</summary>
    public List<int> Order { get; } = [];

    public static AeFile Read(BinaryReader reader)
    {
        reader.GetStringAscii();
        var file = new AeFile { LastFrame = reader.GetInt(), Anchor = (AeAnchor)reader.GetShort() };
        var markers = Count(reader, reader.GetShort(), MARKER_BYTES);
        for (var i = 0; i < markers; i++)
        {
            file.Markers.Add(new AeFileMarker(reader.GetStringAscii(), reader.GetInt(), reader.GetInt()));
        }
        var layers = Count(reader, reader.GetInt(), LAYER_BYTES);
        for (var i = 0; i < layers; i++)
        {
            file.Layers.Add(ReadLayer(reader));
        }
        while (layers > 0 && reader.Pos < reader.Size)      // only some files go on here
        {
            file.Order.Add(reader.GetShort());
        }
        file.Check();
        return file;
    }

    public byte[] Write()
    {
        Check();
        var file = new BinaryBuilder();
        file.AddAscii(VERSION);
        file.Add(LastFrame);
        file.Add((short)Anchor);
        file.Add((short)Markers.Count);
        foreach (var marker in Markers)
        {
            file.AddAscii(marker.Name);
            file.Add(marker.StartFrame);
            file.Add(marker.EndFrame);
        }
        file.Add(Layers.Count);
        foreach (var layer in Layers)
        {
            WriteLayer(file, layer);
        }
        if (!Order.SequenceEqual(Enumerable.Range(0, Order.Count)))
        {
            foreach (var number in Order)
            {
                file.Add((short)number);
            }
        }
        return file.GetArray();
    }

    private static AeFileLayer ReadLayer(BinaryReader reader)
    {
        var layer = new AeFileLayer
        {
            Name = reader.GetStringAscii(),
            InFrame = reader.GetInt(),
            OutFrame = reader.GetInt(),
            Texture = reader.GetStringAscii(),
            W = reader.GetFloat(),
            H = reader.GetFloat(),
            Attr = (Attribute)reader.GetByte(),
            AnimeSize = reader.GetShort(),
            AnimeInterval = reader.GetShort(),
        };
        var keys = reader.GetInt();
        layer.Kind = (AeKind)reader.GetByte();
        switch (layer.Kind)
        {
            case AeKind.ATLAS_3D:
                layer.NoZTest = reader.GetBool();
                break;
            case AeKind.PARTICLE:
                layer.BufferSize = reader.GetInt();
                reader.GetInt();
                layer.ParticleTexture = reader.GetByte();
                layer.Fade = reader.GetByte();
                break;
            case AeKind.PARTICLE_3D:
                layer.BufferSize = reader.GetInt();
                reader.GetInt();
                layer.ParticleTexture = reader.GetByte();
                layer.Gravity = new(reader.GetFloat(), reader.GetFloat(), reader.GetFloat());
                layer.FadeRate = reader.GetFloat();
                break;
            case AeKind.TEXT:
                ReadText(reader, layer);
                break;
            case AeKind.TEXT_3D:
                layer.NoZTest = reader.GetBool();
                ReadText(reader, layer);
                break;
            case AeKind.NUMBER:
                layer.Alignment = reader.GetByte();
                layer.Digits = reader.GetByte();
                layer.Decimals = reader.GetByte();
                layer.GlyphStep = reader.GetFloat();
                break;
            case > AeKind.NUMBER:
                throw new InvalidDataException($"Layer {layer.Name} is of the unknown kind {(int)layer.Kind}");
        }
        var values = Values(layer.Kind);
        var second_color = layer.Kind is AeKind.PARTICLE or AeKind.PARTICLE_3D;
        Count(reader, keys, 2 + 4 + values.Length * 4);
        layer.Keys.Capacity = keys + 1;
        for (var i = 0; i < keys; i++)
        {
            var key = new AePlayer.FrameData { Attr = layer.Attr, Frame = reader.GetShort(), Color = (uint)reader.GetInt() };
            var all = Values(ref key);
            foreach (var value in values)
            {
                all[value] = reader.GetFloat();
            }
            key.Color2 = second_color ? (uint)reader.GetInt() : layer.Kind == AeKind.TEXT ? (uint)reader.GetShort() : 0;
            layer.Keys.Add(key);
        }
        return layer;
    }

    private static void ReadText(BinaryReader reader, AeFileLayer layer)
    {
        layer.Alignment = reader.GetByte();
        layer.EdgeWidth = reader.GetFloat();
        layer.EdgeColor = (uint)reader.GetInt();
    }

    private static void WriteLayer(BinaryBuilder file, AeFileLayer layer)
    {
        file.AddAscii(layer.Name);
        file.Add(layer.InFrame);
        file.Add(layer.OutFrame);
        file.AddAscii(layer.Texture);
        file.Add(layer.W);
        file.Add(layer.H);
        file.Add((byte)layer.Attr);
        file.Add((short)layer.AnimeSize);
        file.Add((short)layer.AnimeInterval);
        file.Add(layer.Keys.Count);
        file.Add((byte)layer.Kind);
        switch (layer.Kind)
        {
            case AeKind.ATLAS_3D:
                file.Add(layer.NoZTest);
                break;
            case AeKind.PARTICLE:
                file.Add(layer.BufferSize);
                file.Add(0);
                file.Add(layer.ParticleTexture);
                file.Add(layer.Fade);
                break;
            case AeKind.PARTICLE_3D:
                file.Add(layer.BufferSize);
                file.Add(0);
                file.Add(layer.ParticleTexture);
                file.Add(layer.Gravity.X);
                file.Add(layer.Gravity.Y);
                file.Add(layer.Gravity.Z);
                file.Add(layer.FadeRate);
                break;
            case AeKind.TEXT:
                WriteText(file, layer);
                break;
            case AeKind.TEXT_3D:
                file.Add(layer.NoZTest);
                WriteText(file, layer);
                break;
            case AeKind.NUMBER:
                file.Add(layer.Alignment);
                file.Add(layer.Digits);
                file.Add(layer.Decimals);
                file.Add(layer.GlyphStep);
                break;
        }
        foreach (ref var key in CollectionsMarshal.AsSpan(layer.Keys))
        {
            file.Add((short)key.Frame);
            file.Add(key.Color.v);
            var all = Values(ref key);
            foreach (var value in Values(layer.Kind))
            {
                file.Add(all[value]);
            }
            if (layer.Kind is AeKind.PARTICLE or AeKind.PARTICLE_3D)
            {
                file.Add(key.Color2.v);
            }
            else if (layer.Kind == AeKind.TEXT)
            {
                file.Add((short)key.Color2.v);
            }
        }
    }

    private static void WriteText(BinaryBuilder file, AeFileLayer layer)
    {
        file.Add(layer.Alignment);
        file.Add(layer.EdgeWidth);
        file.Add(layer.EdgeColor.v);
    }

    private static int[] Values(AeKind kind) => kind switch
    {
        AeKind.ATLAS_3D or AeKind.TEXT_3D or AeKind.PARTICLE_3D => DEPTH,
        AeKind.PARTICLE => PARTICLE,
        AeKind.TEXT => TEXT,
        _ => FLAT,
    };

    private static Span<float> Values(ref AePlayer.FrameData key) => MemoryMarshal.CreateSpan(ref key.XX, 12);

    /// <summary>What a file announces must at least fit into the rest of it.</summary>
    private static int Count(BinaryReader reader, int count, int bytes)
        => count >= 0 && count <= (reader.Size - reader.Pos) / bytes
            ? count
            : throw new InvalidDataException($"{count} records announced with {reader.Size - reader.Pos} bytes left");

    private void Check()
    {
        var names = new HashSet<string>();
        foreach (var marker in Markers)
        {
            Expect(names.Add(marker.Name), $"two markers named {marker.Name}");
            Expect(marker.StartFrame >= 0 && marker.StartFrame <= LastFrame && marker.EndFrame >= 0 && marker.EndFrame <= LastFrame,
                $"marker {marker.Name} with frames {marker.StartFrame} to {marker.EndFrame} of 0 to {LastFrame}");
        }
        Expect(Order.Count == 0 || Order.Order().SequenceEqual(Enumerable.Range(0, Layers.Count)), $"{Layers.Count} layers in the order {string.Join(' ', Order)}");
        foreach (var layer in Layers)
        {
            Expect(layer.Kind <= AeKind.NUMBER, $"layer {layer.Name} of the unknown kind {(int)layer.Kind}");
            Expect(layer.Attr < Attribute.MAX, $"layer {layer.Name} with blend {(int)layer.Attr}");
            Expect(layer.AnimeSize >= 0, $"layer {layer.Name} with {layer.AnimeSize} pictures");
            for (var i = 1; i < layer.Keys.Count; i++)
            {
                Expect(layer.Keys[i - 1].Frame < layer.Keys[i].Frame, $"layer {layer.Name} with key {layer.Keys[i].Frame} after key {layer.Keys[i - 1].Frame}");
            }
            if (layer.Kind is AeKind.PARTICLE or AeKind.PARTICLE_3D)
            {
                Expect(layer.BufferSize is > 1 and <= LARGEST_RING && int.IsPow2(layer.BufferSize), $"layer {layer.Name} with room for {layer.BufferSize} particles");
                Expect(layer.Fade <= 5, $"layer {layer.Name} with fade curve {layer.Fade}");
                Expect(layer.ParticleTexture < AeParticleData.COUNT || (layer.Kind == AeKind.PARTICLE_3D && layer.ParticleTexture == AeFileLayer.OWN_TEXTURE),
                    $"layer {layer.Name} with particle texture {layer.ParticleTexture}");
            }
            Expect(layer.Kind is not (AeKind.TEXT or AeKind.TEXT_3D) || layer.Room is { Lines: 0 } or { Width: > 0, Smallest: > 0 } && layer.H is >= 1 and <= LARGEST_LETTERS,
                $"layer {layer.Name} with the room {layer.Room} for letters of {layer.H}");
            Expect(layer.Digits + layer.Decimals + 2 <= AeLayerNumber.MAX_GLYPHS, $"layer {layer.Name} with {layer.Digits} + {layer.Decimals} digits");
        }
    }

    private static void Expect(bool holds, string otherwise)
    {
        if (!holds)
        {
            throw new InvalidDataException("An animation has " + otherwise);
        }
    }
}

/// <summary>A named section of the timeline, such as "In", "Loop" and "Out".</summary>
public sealed record AeFileMarker(string Name, int StartFrame, int EndFrame);

/// <summary>The edge of the visible area that an animation keeps to on screens of other shapes.</summary>
[Flags]
public enum AeAnchor : short
{
    NONE = 0,
    LEFT = 1,
    RIGHT = 2,
    TOP = 4,
    BOTTOM = 8,

    /// <summary>Shrinks the whole design until it is visible, instead of cutting its edges off.</summary>
    FIT = 16,
}

public enum AeKind : byte
{
    ATLAS,
    ATLAS_3D,
    MASK,
    PARTICLE,
    PARTICLE_3D,
    TEXT,
    TEXT_3D,
    AE,
    EVENT,
    BUTTON,
    NUMBER,
}
