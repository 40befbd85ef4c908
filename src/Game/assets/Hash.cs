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
    private const int LANES = 32;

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
        fixed (short* weights = weights_)
        {
            FindProducts((byte)hash, data, products);
            Vector512<int> sum0 = default, sum1 = default, sum2 = default, sum3 = default;
            var weight = weights;
            for (var i = 0; i < BLOCK; i += LANES, weight += LANES * DIGITS)
            {
                var product = Vector256.Load(products + i);
                var d = Widen(product ^ Vector256.Load(data + i)) - Widen(product);
                sum0 += MultiplyAdd(d, Vector512.Load(weight));
                sum1 += MultiplyAdd(d, Vector512.Load(weight + LANES));
                sum2 += MultiplyAdd(d, Vector512.Load(weight + LANES * 2));
                sum3 += MultiplyAdd(d, Vector512.Load(weight + LANES * 3));
            }
            return hash * block_power_ + Sum(sum0) + (Sum(sum1) << 16) + (Sum(sum2) << 32) + (Sum(sum3) << 48);
        }
    }

    /// <summary>
    /// Bit by bit, from the lowest: the prime is odd, so a bit of the next hash is the same bit of this one, flipped by the data and by
    /// what the lower bits carry. Over 64 steps those flips add up in one carry-less multiplication by all ones.
    /// </summary>
    private static unsafe void FindProducts(byte hash, byte* data, byte* products)
    {
        var spread = Vector512.Create(Vector256.Create(0L, 0x0101_0101_0101_0101, 0x0202_0202_0202_0202, 0x0303_0303_0303_0303),
            Vector256.Create(0x0404_0404_0404_0404, 0x0505_0505_0505_0505, 0x0606_0606_0606_0606, 0x0707_0707_0707_0707)).AsByte();
        var place = Vector512.Create(0x8040_2010_0804_0201).AsByte();
        new Span<byte>(products, BLOCK).Clear();
        for (var bit = 0; bit < 8; bit++)
        {
            var mask = Vector512.Create((byte)(1 << bit));
            var share = Vector512.Create((byte)(PRIME << bit));     // what the bit adds to the product
            var state = 0 - (ulong)(hash >> bit & 1);               // all ones while the bit is set
            for (var i = 0; i < BLOCK; i += 64)
            {
                var product = Vector512.Load(products + i);
                var flips = Vector512.Equals((product ^ Vector512.Load(data + i)) & mask, mask).ExtractMostSignificantBits();
                var flipped = Pclmulqdq.CarrylessMultiply(Vector128.CreateScalar(flips), Vector128<ulong>.AllBitsSet, 0).ToScalar();
                var set = Shuffle(Vector512.Create(flipped << 1 ^ state).AsByte(), spread) & place;
                (product + (Vector512.Equals(set, place) & share)).Store(products + i);
                state ^= (ulong)((long)flipped >> 63);
            }
        }
    }

    // What the general vectors lack; without 512-bit hardware each is two halves.

    private static Vector512<byte> Shuffle(Vector512<byte> values, Vector512<byte> order) => Avx512BW.IsSupported
        ? Avx512BW.Shuffle(values, order)
        : Vector512.Create(Avx2.Shuffle(values.GetLower(), order.GetLower()), Avx2.Shuffle(values.GetUpper(), order.GetUpper()));

    private static Vector512<int> MultiplyAdd(Vector512<short> a, Vector512<short> b) => Avx512BW.IsSupported
        ? Avx512BW.MultiplyAddAdjacent(a, b)
        : Vector512.Create(Avx2.MultiplyAddAdjacent(a.GetLower(), b.GetLower()), Avx2.MultiplyAddAdjacent(a.GetUpper(), b.GetUpper()));

    private static Vector512<short> Widen(Vector256<byte> values) => Avx512BW.IsSupported
        ? Avx512BW.ConvertToVector512Int16(values)
        : Vector512.Create(Avx2.ConvertToVector256Int16(values.GetLower()), Avx2.ConvertToVector256Int16(values.GetUpper()));

    /// <summary>A lane has room for its part of a block, not for all lanes together.</summary>
    private static ulong Sum(Vector512<int> lanes) => (ulong)Vector512.Sum(Vector512.WidenLower(lanes) + Vector512.WidenUpper(lanes));

    /// <summary>PRIME^n for every place in a block, as signed 16-bit digits: the digits of 32 neighbours lie side by side.</summary>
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
