using System.Buffers.Binary;
using System.Runtime.InteropServices;
using NVorbis;

namespace Engine;

/// <summary>A decoded sound: 16-bit samples, channels interleaved.</summary>
public sealed class AudioClip(short[] samples, int channels, int rate)
{
    public short[] Samples { get; } = samples;

    public int Channels { get; } = channels;

    public int Rate { get; } = rate;

    public float Length => (float)Samples.Length / Channels / Rate;

    /// <summary>Decodes a WAV or Ogg Vorbis file; fit for a worker thread.</summary>
    public static AudioClip Decode(ReadOnlyMemory<byte> file)
        => file.Length > 4 && file.Span[..4].SequenceEqual("OggS"u8) ? DecodeVorbis(file) : DecodeWave(file.Span);

    /// <summary>A WAV file, which takes no time to decode.</summary>
    public byte[] ToWave()
    {
        const int SAMPLE = sizeof(short), HEADER = 36;
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        writer.Write(HEADER + Samples.Length * SAMPLE);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);     // bare samples
        writer.Write((short)Channels);
        writer.Write(Rate);
        writer.Write(Rate * Channels * SAMPLE);
        writer.Write((short)(Channels * SAMPLE));
        writer.Write((short)(SAMPLE * 8));
        writer.Write("data"u8);
        writer.Write(Samples.Length * SAMPLE);
        writer.Write(MemoryMarshal.AsBytes(Samples.AsSpan()));
        return file.ToArray();
    }

    private static AudioClip DecodeVorbis(ReadOnlyMemory<byte> file)
    {
        using var reader = new VorbisReader(new MemoryStream(file.ToArray()));
        var samples = new List<short>((int)Math.Min(reader.TotalSamples * reader.Channels, 1 << 24));
        var buffer = new float[reader.Channels * 4096];
        for (int read; (read = reader.ReadSamples(buffer, 0, buffer.Length)) > 0;)
        {
            for (var i = 0; i < read; i++)
            {
                samples.Add((short)(Math.Clamp(buffer[i], -1, 1) * short.MaxValue));
            }
        }
        // the reader may go on to the end of the last block: a loop would click there
        var length = (int)Math.Min(reader.TotalSamples * reader.Channels, samples.Count);
        return new AudioClip([.. samples[..length]], reader.Channels, reader.SampleRate);
    }

    private static AudioClip DecodeWave(ReadOnlySpan<byte> file)
    {
        if (file.Length < 12 || !file[..4].SequenceEqual("RIFF"u8) || !file[8..12].SequenceEqual("WAVE"u8))
        {
            throw new InvalidDataException("Neither a WAV nor an Ogg Vorbis file");
        }
        int channels = 0, rate = 0;
        for (var at = 12; at + 8 <= file.Length;)
        {
            var id = file.Slice(at, 4);
            var size = BinaryPrimitives.ReadInt32LittleEndian(file[(at + 4)..]);
            if (size < 0 || size > file.Length - at - 8)
            {
                break;
            }
            var body = file.Slice(at + 8, size);
            if (id.SequenceEqual("fmt "u8) && size >= 16)
            {
                channels = BinaryPrimitives.ReadInt16LittleEndian(body[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(body[4..]);
                if (BinaryPrimitives.ReadInt16LittleEndian(body) != 1 || BinaryPrimitives.ReadInt16LittleEndian(body[14..]) != 16)
                {
                    break;
                }
            }
            else if (id.SequenceEqual("data"u8) && channels is 1 or 2 && rate > 0)
            {
                var samples = new short[size / 2 / channels * channels];
                body[..(samples.Length * 2)].CopyTo(MemoryMarshal.AsBytes(samples.AsSpan()));
                return new AudioClip(samples, channels, rate);
            }
            at += 8 + size + (size & 1);
        }
        throw new InvalidDataException("A WAV file without 16-bit samples in one or two channels");
    }
}
