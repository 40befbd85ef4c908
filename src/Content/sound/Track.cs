using Engine;
using OggVorbisEncoder;

namespace Content.Sound;

/// <summary>A stereo recording that instruments play into.</summary>
public sealed class Track
{
    public const int RATE = 44100;

    /// <summary>Samples that the coder needs before the first one and that players skip.</summary>
    private const int PRIMING = 1024;

    /// <summary>One for all: the coder writes into tables that its settings share, so two of them in a program spoil each other.</summary>
    private static readonly VorbisInfo format_ = MakeFormat();

    private float[] left_;
    private float[] right_;

    public Track(double seconds)
    {
        left_ = new float[(int)(seconds * RATE)];
        right_ = new float[left_.Length];
    }

    public int Length => left_.Length;

    /// <summary>Adds a mono sound; pan from -1 (left) to 1 (right).</summary>
    public void Mix(ReadOnlySpan<float> sound, double at_seconds, double volume, double pan = 0)
    {
        var start = (int)(at_seconds * RATE);
        var angle = (pan + 1) * Math.PI / 4;
        var left = (float)(volume * Math.Cos(angle) * Math.Sqrt(2));
        var right = (float)(volume * Math.Sin(angle) * Math.Sqrt(2));
        for (var i = Math.Max(0, -start); i < sound.Length && start + i < left_.Length; i++)
        {
            left_[start + i] += sound[i] * left;
            right_[start + i] += sound[i] * right;
        }
    }

    /// <summary>A room around everything recorded so far: parallel combs, then all-passes, wider on one side.</summary>
    public Track Reverb(double amount, double decay = 0.78)
    {
        left_ = Room(left_, 0, amount, decay);
        right_ = Room(right_, 23, amount, decay);
        return this;
    }

    /// <summary>Adds what sounds after <paramref name="seconds"/> to the beginning, so that the piece loops without a seam.</summary>
    public Track Wrap(double seconds)
    {
        var length = Math.Min((int)(seconds * RATE), left_.Length);
        foreach (var side in new[] { left_, right_ })
        {
            for (var i = length; i < side.Length; i++)
            {
                side[(i - length) % length] += side[i];
            }
        }
        Array.Resize(ref left_, length);
        Array.Resize(ref right_, length);
        return this;
    }

    public Track FadeOut(double seconds)
    {
        var length = Math.Min((int)(seconds * RATE), Length);
        for (var i = 0; i < length; i++)
        {
            left_[^(i + 1)] *= (float)i / length;
            right_[^(i + 1)] *= (float)i / length;
        }
        return this;
    }

    /// <summary>Lays a shorter recording over the beginning of this one.</summary>
    public void Add(Track other)
    {
        Instruments.Add(left_, other.left_, 1);
        Instruments.Add(right_, other.right_, 1);
    }

    /// <summary>
    /// Brings the loudest passages to a loudness in decibels (<see cref="Loudness"/>). What then would stand over full scale is rounded off.
    /// </summary>
    public Track Level(double loudness)
    {
        const float STRAIGHT = 0.7f, ROOM = 0.2f;
        var gain = (float)Math.Pow(10, (loudness - Loudness.Of(left_, right_)) / 20);
        foreach (var side in new[] { left_, right_ })
        {
            for (var i = 0; i < side.Length; i++)
            {
                var value = side[i] * gain;
                var over = Math.Abs(value) - STRAIGHT;
                side[i] = over <= 0 ? value : MathF.CopySign(STRAIGHT + ROOM * MathF.Tanh(over / ROOM), value);
            }
        }
        return this;
    }

    // The first coder fills the shared tables; a second one beside it would find them half empty.
    private static VorbisInfo MakeFormat()
    {
        var format = VorbisInfo.InitVariableBitRate(2, RATE, 0.35f);
        ProcessingState.Create(format);
        return format;
    }

    /// <summary>Without a coder between.</summary>
    public AudioClip ToClip()
    {
        var samples = new short[Length * 2];
        for (var i = 0; i < Length; i++)
        {
            (samples[i * 2], samples[i * 2 + 1]) = (AudioClip.ToSample(left_[i]), AudioClip.ToSample(right_[i]));
        }
        return new AudioClip(samples, channels: 2, RATE);
    }

    public byte[] ToOgg()
    {
        using var file = new MemoryStream();
        var stream = new OggStream(1);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(format_));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(format_));
        Flush(stream, file, force: true);
        var state = ProcessingState.Create(format_);
        const int STEP = 4096;
        state.WriteData([new float[PRIMING], new float[PRIMING]], PRIMING);
        for (var at = 0; at < Length; at += STEP)
        {
            var count = Math.Min(STEP, Length - at);
            state.WriteData([left_[at..(at + count)], right_[at..(at + count)]], count);
            Drain(state, stream, file);
        }
        state.WriteEndOfStream();
        Drain(state, stream, file);
        Flush(stream, file, force: true);
        return file.ToArray();
    }

    private static void Drain(ProcessingState state, OggStream stream, Stream file)
    {
        while (!stream.Finished && state.PacketOut(out var packet))
        {
            stream.PacketIn(packet);
            Flush(stream, file, force: false);
        }
    }

    private static void Flush(OggStream stream, Stream file, bool force)
    {
        while (stream.PageOut(out var page, force))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }

    private static float[] Room(float[] dry, int spread, double amount, double decay)
    {
        int[] combs = [1557, 1617, 1491, 1422, 1277, 1188];
        int[] passes = [556, 441, 225];
        var wet = new float[dry.Length];
        foreach (var size in combs)
        {
            var line = new float[size + spread];
            var damped = 0f;
            for (int i = 0, at = 0; i < dry.Length; i++, at = at + 1 == line.Length ? 0 : at + 1)
            {
                var heard = line[at];
                damped += (heard - damped) * 0.55f;
                line[at] = dry[i] + damped * (float)decay;
                wet[i] += heard;
            }
        }
        foreach (var size in passes)
        {
            var line = new float[size + spread];
            for (int i = 0, at = 0; i < wet.Length; i++, at = at + 1 == line.Length ? 0 : at + 1)
            {
                var heard = line[at];
                line[at] = wet[i] + heard * 0.5f;
                wet[i] = heard - wet[i] * 0.5f;
            }
        }
        for (var i = 0; i < dry.Length; i++)
        {
            wet[i] = dry[i] + wet[i] * (float)amount / combs.Length;
        }
        return wet;
    }
}
