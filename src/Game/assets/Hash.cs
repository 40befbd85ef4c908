using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace Qxam;

/// <summary>FNV-1, 64 bits: multiply first, then exclusive or.</summary>
public static class Hash
{
    internal const ulong BASIS = 0xCBF2_9CE4_8422_2325;
    internal const ulong PRIME = 0x0000_0100_0000_01B3;

    private const int BLOCK = 1024;
    private const int DIGITS = 4;       // of 16 bits, in a weight
    private const int LANES = 16;

    private static readonly ulong block_power_ = Power(BLOCK);
    private static readonly short[] weights_ = MakeWeights();

    public static ulong GetCode(byte[] bytes)
    {
        var hash = BASIS;
        var start = 0;
        if (Avx2.IsSupported && Pclmulqdq.IsSupported)
        {
            for (; start <= bytes.Length - BLOCK; start += BLOCK)
            {
                hash = AddBlock(hash, bytes.AsSpan(start, BLOCK));
            }
        }
        foreach (var value in bytes.AsSpan(start))
        {
            hash = hash * PRIME ^ value;
        }
        return hash;
    }

    /// <summary>
    /// PERF: byte by byte each step waits for the multiplication before it, and reading an item is little else (assets.hash.ratio).
    /// Only the lowest byte of the hash meets the data, so a step is hash * PRIME + d, where d follows from that byte and the data.
    /// Once all lowest bytes are known, the block's hash is a plain sum of d * PRIME^n.
    /// </summary>
    private static unsafe ulong AddBlock(ulong hash, ReadOnlySpan<byte> block)
    {
        var products = stackalloc byte[BLOCK];      // lowest byte of hash * PRIME at every step
        fixed (byte* data = block)
        {
            FindProducts((byte)hash, data, products);
            Vector256<int> sum0 = default, sum1 = default, sum2 = default, sum3 = default;
            fixed (short* weights = weights_)
            {
                var weight = weights;
                for (var i = 0; i < BLOCK; i += LANES, weight += LANES * DIGITS)
                {
                    var product = Vector128.Load(products + i);
                    var d = Avx2.ConvertToVector256Int16(product ^ Vector128.Load(data + i)) - Avx2.ConvertToVector256Int16(product);
                    sum0 += Avx2.MultiplyAddAdjacent(d, Vector256.Load(weight));
                    sum1 += Avx2.MultiplyAddAdjacent(d, Vector256.Load(weight + LANES));
                    sum2 += Avx2.MultiplyAddAdjacent(d, Vector256.Load(weight + LANES * 2));
                    sum3 += Avx2.MultiplyAddAdjacent(d, Vector256.Load(weight + LANES * 3));
                }
            }
            return hash * block_power_ + Sum(sum0) + (Sum(sum1) << 16) + (Sum(sum2) << 32) + (Sum(sum3) << 48);
        }
    }

    /// <summary>A lane has room for its part of a block, not for all lanes together.</summary>
    private static ulong Sum(Vector256<int> lanes) => (ulong)Vector256.Sum(Vector256.WidenLower(lanes) + Vector256.WidenUpper(lanes));

    /// <summary>
    /// Bit by bit, from the lowest: the prime is odd, so a bit of the next hash is the same bit of this one, flipped by the data and by
    /// what the lower bits carry. Over 64 steps those flips add up in one carry-less multiplication by all ones.
    /// </summary>
    private static unsafe void FindProducts(byte hash, byte* data, byte* products)
    {
        var low_steps = Vector256.Create((byte)0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 1, 1, 1, 2, 2, 2, 2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 3, 3, 3);
        var high_steps = low_steps + Vector256.Create((byte)4);
        new Span<byte>(products, BLOCK).Clear();
        for (var bit = 0; bit < 8; bit++)
        {
            var to_top = Vector128.CreateScalar((ushort)(7 - bit));
            var share = Vector256.Create((byte)(PRIME << bit));     // what the bit adds to the product
            var state = 0 - (ulong)(hash >> bit & 1);               // all ones while the bit is set
            for (var i = 0; i < BLOCK; i += 64)
            {
                var low = Vector256.Load(products + i);
                var high = Vector256.Load(products + i + 32);
                var flips = GetBits(low ^ Vector256.Load(data + i), to_top) | (ulong)GetBits(high ^ Vector256.Load(data + i + 32), to_top) << 32;
                var flipped = Pclmulqdq.CarrylessMultiply(Vector128.CreateScalar(flips), Vector128<ulong>.AllBitsSet, 0).ToScalar();
                var set = Vector256.Create(flipped << 1 ^ state).AsByte();
                state ^= (ulong)((long)flipped >> 63);
                (low + (Spread(set, low_steps) & share)).Store(products + i);
                (high + (Spread(set, high_steps) & share)).Store(products + i + 32);
            }
        }
    }

    private static uint GetBits(Vector256<byte> values, Vector128<ushort> to_top)
        => Avx2.ShiftLeftLogical(values.AsUInt16(), to_top).AsByte().ExtractMostSignificantBits();

    /// <summary>One byte, all ones or zero, for each bit.</summary>
    private static Vector256<byte> Spread(Vector256<byte> bits, Vector256<byte> steps)
    {
        var place = Vector256.Create(0x8040_2010_0804_0201).AsByte();
        return Vector256.Equals(Avx2.Shuffle(bits, steps) & place, place);
    }

    /// <summary>PRIME^n for every place in a block, as signed 16-bit digits: the digits of 16 neighbours lie side by side.</summary>
    private static short[] MakeWeights()
    {
        var weights = new short[BLOCK * DIGITS];
        for (var i = 0; i < BLOCK; i++)
        {
            var rest = Power(BLOCK - 1 - i);
            for (var digit = 0; digit < DIGITS; digit++)
            {
                var value = (short)rest;
                weights[(i / LANES * DIGITS + digit) * LANES + i % LANES] = value;
                rest = (rest - (ulong)value) >> 16;
            }
        }
        return weights;
    }

    private static ulong Power(int exponent)
    {
        var power = 1ul;
        for (var i = 0; i < exponent; i++)
        {
            power *= PRIME;
        }
        return power;
    }
}
