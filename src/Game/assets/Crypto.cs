namespace Qxam;

/// <summary>FNV-1, 64 bits: multiply first, then exclusive or.</summary>
public static class Hash
{
    internal const ulong BASIS = 0xCBF2_9CE4_8422_2325;
    internal const ulong PRIME = 0x0000_0100_0000_01B3;

    public static ulong GetCode(byte[] bytes)
    {
        var hash = BASIS;
        foreach (var value in bytes)
        {
            hash = hash * PRIME ^ value;
        }
        return hash;
    }
}

/// <summary>
/// The chained scrambler of the asset list and of every item. The mask starts as the key's highest byte; the running sum takes the
/// key's bytes from the lowest up, over and over.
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
        var hash = Hash.BASIS;
        var mask = (byte)(key >> 56);
        byte sum = 0;
        for (var i = 0; i < srcbin.Length; i++)
        {
            var scrambled = srcbin[i];
            var plain = (byte)((byte)(scrambled - sum) ^ mask);
            dstbin[i] = plain;
            hash = hash * Hash.PRIME ^ plain;
            mask = scrambled;
            sum += (byte)key;
            key = ulong.RotateRight(key, 8);
        }
        return hash;
    }
}
