using System.Numerics;

namespace Qxam;

/// <summary>
/// The chained scrambler of the asset list and of every item: a byte is masked with the scrambled one before it (the first with the
/// key's highest byte), then the running sum of the key's bytes, from the lowest up and over and over, is added.
/// </summary>
public static class Crypto
{
    /// <summary>Both may be the same array.</summary>
    public static void Encode(byte[] srcbin, byte[] dstbin, ulong key)
    {
        var mask = (byte)(key >> 56);
        byte sum = 0;
        for (var i = 0; i < srcbin.Length; i++)
        {
            mask = (byte)(sum + (srcbin[i] ^ mask));
            dstbin[i] = mask;
            sum += (byte)key;
            key = ulong.RotateRight(key, 8);
        }
    }

    /// <summary>Both may be the same array. Returns the hash of the plain bytes.</summary>
    public static ulong Decode(byte[] srcbin, byte[] dstbin, ulong key)
    {
        // PERF: from the end to the start, so that the byte before is still scrambled when both arrays are one
        var size = Vector<byte>.Count;
        var sums = new KeySums(key);
        var i = srcbin.Length;
        for (; i % size != 0 && i > 1; i--)
        {
            dstbin[i - 1] = (byte)(srcbin[i - 1] - sums[i - 1] ^ srcbin[i - 2]);
        }
        for (; i > size; i -= size)
        {
            var plain = new Vector<byte>(srcbin, i - size) - sums.From(i - size) ^ new Vector<byte>(srcbin, i - size - 1);
            plain.CopyTo(dstbin, i - size);
        }
        for (; i > 1; i--)
        {
            dstbin[i - 1] = (byte)(srcbin[i - 1] - sums[i - 1] ^ srcbin[i - 2]);
        }
        if (i == 1)
        {
            dstbin[0] = (byte)(srcbin[0] ^ (byte)(key >> 56));
        }
        return Hash.GetCode(dstbin);
    }

    /// <summary>The running sum at any place: it grows by the same amount every eight bytes.</summary>
    private readonly ref struct KeySums
    {
        private readonly Vector<byte> first_;
        private readonly byte growth_;

        public KeySums(ulong key)
        {
            Span<byte> sums = stackalloc byte[Vector<byte>.Count];
            for (var i = 1; i < sums.Length; i++)
            {
                sums[i] = (byte)(sums[i - 1] + (byte)key);
                key = ulong.RotateRight(key, 8);
            }
            first_ = new Vector<byte>(sums);
            growth_ = sums[8];
        }

        public byte this[int place] => (byte)(first_[place % 8] + growth_ * (place / 8));

        /// <param name="place">A multiple of eight.</param>
        public Vector<byte> From(int place) => first_ + new Vector<byte>((byte)(growth_ * (place / 8)));
    }
}
