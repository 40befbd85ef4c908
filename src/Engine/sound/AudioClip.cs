using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;
using NVorbis;

namespace Engine;

/// <summary>A decoded sound: 16-bit samples, channels interleaved.</summary>
public sealed class AudioClip(short[] samples, int channels, int rate)
{
    private static ReadOnlySpan<byte> PACKED => "PCMD"u8;

    public short[] Samples { get; } = samples;

    public int Channels { get; } = channels;

    public int Rate { get; } = rate;

    public float Length => (float)Samples.Length / Channels / Rate;

    /// <summary>Decodes a WAV, Ogg Vorbis or packed file; fit for a worker thread.</summary>
    public static AudioClip Decode(ReadOnlyMemory<byte> file)
        => file.Span.StartsWith("OggS"u8) ? DecodeVorbis(file) : file.Span.StartsWith(PACKED) ? Unpack(file) : DecodeWave(file.Span);

    /// <param name="value">-1 to 1; what is louder is cut.</param>
    public static short ToSample(float value) => (short)(Math.Clamp(value, -1, 1) * short.MaxValue);

    /// <summary>
    /// Samples as they are, a third as large as a WAV file and there much sooner than from Ogg Vorbis. The file: <see cref="PACKED"/>, channels, rate and the
    /// number of samples, then, deflated, how far each sample is off the line through the two before it: all low bytes, all high ones.
    /// </summary>
    public byte[] Pack()
    {
        using var file = new MemoryStream();
        file.Write(PACKED);
        file.Write(MemoryMarshal.AsBytes([Channels, Rate, Samples.Length]));
        var (count, bytes) = (Samples.Length, new byte[Samples.Length * 2]);
        for (var i = 0; i < count; i++)
        {
            var off = (short)(Samples[i] - Foresee(Samples, i, Channels));
            var folded = (ushort)((off << 1) ^ (off >> 15));        // small ones have small numbers, whatever their sign
            (bytes[i], bytes[count + i]) = ((byte)folded, (byte)(folded >> 8));
        }
        using (var pressed = new DeflateStream(file, CompressionLevel.SmallestSize, leaveOpen: true))
        {
            pressed.Write(bytes);
        }
        return file.ToArray();
    }

    private static AudioClip Unpack(ReadOnlyMemory<byte> file)
    {
        const int HEADER = 4 * sizeof(int), LONGEST = 1 << 24;
        var (channels, rate, count) = file.Length < HEADER ? default : (Number(1), Number(2), Number(3));
        if (channels is not (1 or 2) || rate <= 0 || count is < 0 or > LONGEST)
        {
            throw new InvalidDataException("No packed sound");
        }
        var (samples, bytes) = (new short[count], new byte[count * 2]);
        using var pressed = new DeflateStream(new MemoryStream(file[HEADER..].ToArray()), CompressionMode.Decompress);
        pressed.ReadExactly(bytes);
        for (var i = 0; i < count; i++)
        {
            var folded = bytes[i] | bytes[count + i] << 8;
            samples[i] = (short)(Foresee(samples, i, channels) + ((folded >> 1) ^ -(folded & 1)));
        }
        return new AudioClip(samples, channels, rate);

        int Number(int place) => BinaryPrimitives.ReadInt32LittleEndian(file.Span[(place * sizeof(int))..]);
    }

    /// <summary>Where a sample would be if its channel went straight on.</summary>
    private static int Foresee(short[] samples, int at, int channels) => at < 2 * channels ? 0 : 2 * samples[at - channels] - samples[at - 2 * channels];

    private static AudioClip DecodeVorbis(ReadOnlyMemory<byte> file)
    {
        using var reader = new VorbisReader(new MemoryStream(file.ToArray()));
        var samples = new List<short>((int)Math.Min(reader.TotalSamples * reader.Channels, 1 << 24));
        var buffer = new float[reader.Channels * 4096];
        for (int read; (read = reader.ReadSamples(buffer, 0, buffer.Length)) > 0;)
        {
            for (var i = 0; i < read; i++)
            {
                samples.Add(ToSample(buffer[i]));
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
