using Engine;

namespace Qx;

/// <summary>
/// An atlas as it stands in a file: one picture (for some kinds a second one with the transparency) and the places of its parts.
/// Reading checks everything that the file says of itself before believing it.
/// </summary>
public sealed class AtlasFile
{
    public const string VERSION = "Qx1.05";

    private const int LARGEST = 8192;
    private const int ENTRY_BYTES = 1 + 10 * 4;

    public required int Kind { get; init; }

    public required int Width { get; init; }

    public required int Height { get; init; }

    /// <summary>Raw data in the kind's format, bottom row first.</summary>
    public required byte[] Color { get; init; }

    public List<AtlasEntry> Entries { get; } = [];

    public TextureFormat Format => FormatOf(Kind);

    /// <summary>Throws where the file is damaged or of a kind that can't be shown.</summary>
    public static AtlasFile Read(byte[] file)
    {
        var reader = new BinaryReader(file);
        reader.GetStringAscii();
        var kind = reader.GetByte();
        reader.Take(8);
        int width = reader.GetShort(), height = reader.GetShort();
        if (width is < 1 or > LARGEST || height is < 1 or > LARGEST)
        {
            throw new InvalidDataException($"An atlas of {width} x {height} pixels");
        }
        var atlas = new AtlasFile
        {
            Kind = kind,
            Width = width,
            Height = height,
            Color = PackedStream.Read(reader, Engine.Texture.ByteCount(width, height, FormatOf(kind))),
        };
        var count = reader.GetInt();
        if (count < 0 || count > (reader.Size - reader.Pos) / ENTRY_BYTES)
        {
            throw new InvalidDataException($"An atlas of {count} parts in {reader.Size - reader.Pos} bytes");
        }
        var names = new HashSet<string>();
        for (var i = 0; i < count; i++)
        {
            var name = reader.GetStringAscii();
            if (!names.Add(name))
            {
                throw new InvalidDataException($"An atlas with two parts named \"{name}\"");
            }
            atlas.Entries.Add(new AtlasEntry(name, reader.GetFloat(), reader.GetFloat(),
                reader.GetFloat(), reader.GetFloat(), reader.GetFloat(), reader.GetFloat(),
                reader.GetFloat(), reader.GetFloat(), reader.GetFloat(), reader.GetFloat()));
        }
        while (reader.Pos < reader.Size)        // only some files go on here
        {
            int no = reader.GetShort();
            var is_hollow = no < 0;
            no = is_hollow ? ~no : no;
            var edges = new AtlasEdges(reader.GetFloat(), reader.GetFloat(), reader.GetFloat(), reader.GetFloat(), is_hollow);
            atlas.Entries[no] = no < count ? atlas.Entries[no] with { Edges = edges } : throw new InvalidDataException($"An atlas of {count} parts tells of part {no}");
        }
        return atlas;
    }

    public byte[] Write()
    {
        var file = new BinaryBuilder();
        file.AddAscii(VERSION);
        file.Add((byte)Kind);
        file.Add(0L);
        file.Add((short)Width);
        file.Add((short)Height);
        PackedStream.Write(file, Color);
        file.Add(Entries.Count);
        foreach (var entry in Entries)
        {
            file.AddAscii(entry.Name);
            foreach (var value in (ReadOnlySpan<float>)[entry.W, entry.H, entry.X0, entry.Y0, entry.X1, entry.Y1, entry.U0, entry.V0, entry.U1, entry.V1])
            {
                file.Add(value);
            }
        }
        for (var i = 0; i < Entries.Count; i++)
        {
            if (Entries[i].Edges is { } edges)
            {
                file.Add((short)(edges.IsHollow ? ~i : i));
                file.Add(edges.Left);
                file.Add(edges.Bottom);
                file.Add(edges.Right);
                file.Add(edges.Top);
            }
        }
        return file.GetArray();
    }

    private static TextureFormat FormatOf(int kind) => kind switch
    {
        1 => TextureFormat.ARGB32,
        4 => TextureFormat.DXT1,
        5 => TextureFormat.DXT5,
        2 or 3 => throw new NotSupportedException($"Atlas kind {kind}: compressed for phones only"),
        _ => throw new InvalidDataException($"Unknown atlas kind {kind}"),
    };
}

/// <summary>
/// A part of an atlas: a box of W x H units, of which X0..Y1 (fractions, from the left bottom corner) are covered by the texture's
/// area U0..V1. The rest was trimmed because it is transparent.
/// </summary>
public readonly record struct AtlasEntry(string Name, float W, float H, float X0, float Y0, float X1, float Y1, float U0, float V0, float U1, float V1, AtlasEdges? Edges = null);

/// <summary>How broad the edges of a surface are that keep their size while its middle is stretched, in units from its box.</summary>
public readonly record struct AtlasEdges(float Left, float Bottom, float Right, float Top, bool IsHollow = false);
