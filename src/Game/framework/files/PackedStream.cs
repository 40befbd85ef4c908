using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Qx;

/// <summary>
/// The packing of texture data: runs of plain bytes (a positive word, the count) and repeats of what stands further up (a negative
/// word, the distance, then the count).
/// </summary>
public static class PackedStream
{
    private const int FARTHEST = 32768;
    private const int LONGEST_RUN = short.MaxValue;
    private const int LONGEST_REPEAT = ushort.MaxValue;
    private const int SHORTEST_REPEAT = 7;      // a repeat costs four bytes, and two more to take up the run again
    private const int GOOD_REPEAT = 256;
    private const int MOST_TRIES = 12;
    private const int HASH_BITS = 15;

    /// <summary>Unpacks what must become that many bytes; throws where the stream is damaged.</summary>
    public static byte[] Read(BinaryReader reader, long length)
    {
        var announced = reader.GetInt();
        if (announced != length || length > (reader.Size - reader.Pos) / 4L * LONGEST_REPEAT + reader.Size)
        {
            throw new InvalidDataException($"{announced} bytes of picture data, expected {length}");
        }
        var output = GC.AllocateUninitializedArray<byte>((int)length);
        var end = 0;
        while (end < output.Length)
        {
            int word = reader.GetShort();
            if (word > 0)
            {
                reader.Take(word).CopyTo(output.AsSpan(end));
                end += word;
            }
            else if (word < 0)
            {
                int count = (ushort)reader.GetShort();
                if (end + word < 0 || count > output.Length - end)
                {
                    throw new InvalidDataException($"A repeat of {count} bytes from {-word} back at {end} of {output.Length}");
                }
                Repeat(output, end, -word, count);
                end += count;
            }
        }
        return output;
    }

    public static void Write(BinaryBuilder builder, ReadOnlySpan<byte> data)
    {
        builder.Add(data.Length);
        var last = new int[1 << HASH_BITS];                 // newest place of each hash, plus one
        var before = new int[FARTHEST];                     // the place before that one with the same hash, plus one
        var run = 0;
        var at = 0;
        while (at < data.Length)
        {
            var (distance, count) = Find(data, at, last, before);
            if (count >= SHORTEST_REPEAT && count < GOOD_REPEAT && Find(data, at + 1, last, before).Count > count + 1)
            {
                count = 0;      // one byte later there is a better one
            }
            if (count < SHORTEST_REPEAT)
            {
                Remember(data, at, last, before);
                at++;
                continue;
            }
            AddRun(builder, data[run..at]);
            builder.Add((short)-distance);
            builder.Add((ushort)count);
            // PERF: a long repeat is remembered by its first and last bytes only; flat areas would fill the chains with equals
            for (var i = 0; i < count; i++)
            {
                if (i < 32 || i >= count - 32)
                {
                    Remember(data, at + i, last, before);
                }
            }
            at += count;
            run = at;
        }
        AddRun(builder, data[run..]);
    }

    private static void Repeat(byte[] output, int end, int distance, int count)
    {
        if (distance == 1)
        {
            output.AsSpan(end, count).Fill(output[end - 1]);
            return;
        }
        var from = end - distance;
        while (count > 0)       // what was just copied can be copied again: each round doubles the pattern
        {
            var size = System.Math.Min(count, end - from);
            output.AsSpan(from, size).CopyTo(output.AsSpan(end));
            end += size;
            count -= size;
        }
    }

    private static void AddRun(BinaryBuilder builder, ReadOnlySpan<byte> run)
    {
        while (!run.IsEmpty)
        {
            var size = System.Math.Min(run.Length, LONGEST_RUN);
            builder.Add((short)size);
            builder.Add(run[..size]);
            run = run[size..];
        }
    }

    private static (int Distance, int Count) Find(ReadOnlySpan<byte> data, int at, int[] last, int[] before)
    {
        if (at + SHORTEST_REPEAT > data.Length)
        {
            return default;
        }
        var best = (Distance: 0, Count: 0);
        var longest = System.Math.Min(LONGEST_REPEAT, data.Length - at);
        var candidate = last[Hash(data, at)] - 1;
        for (var tries = 0; tries < MOST_TRIES && candidate >= 0 && at - candidate <= FARTHEST; tries++)
        {
            if (candidate < at && data[candidate + best.Count] == data[at + best.Count])
            {
                var count = data.Slice(at, longest).CommonPrefixLength(data[candidate..]);
                if (count > best.Count)
                {
                    best = (at - candidate, count);
                    if (count >= GOOD_REPEAT || count == longest)
                    {
                        break;
                    }
                }
            }
            var next = before[candidate % FARTHEST] - 1;
            if (next >= candidate)
            {
                break;      // that place was taken by newer data
            }
            candidate = next;
        }
        return best;
    }

    private static void Remember(ReadOnlySpan<byte> data, int at, int[] last, int[] before)
    {
        if (at + 4 <= data.Length)
        {
            ref var newest = ref last[Hash(data, at)];
            before[at % FARTHEST] = newest;
            newest = at + 1;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static int Hash(ReadOnlySpan<byte> data, int at) => (int)(MemoryMarshal.Read<uint>(data[at..]) * 2654435761 >> (32 - HASH_BITS));
}
