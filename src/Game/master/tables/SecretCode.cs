/// <summary>The chain that scrambles the master-data file: each byte hides behind the one before it and its own place.</summary>
public static class SecretCode
{
    /// <summary>Where the chain starts; whoever writes the file must use the same.</summary>
    public static byte Seed { get; set; } = 0xA7;

    /// <summary>What each place adds; whoever writes the file must use the same.</summary>
    public static byte Step { get; set; } = 0x35;

    /// <summary>Unscrambles; both may be the same array. Returns the hash of the plain bytes.</summary>
    public static long Revert(byte[] srcbin, byte[] dstbin)
    {
        var hash = Qxam.Hash.BASIS;
        var (previous, place) = (Seed, (byte)0);
        for (var i = 0; i < srcbin.Length; i++, place += Step)
        {
            var scrambled = srcbin[i];
            var plain = (byte)((byte)(scrambled + place) ^ previous);
            dstbin[i] = plain;
            hash = hash * Qxam.Hash.PRIME ^ plain;
            previous = scrambled;
        }
        return (long)hash;
    }

    /// <summary>Scrambles in place. Returns the hash of the plain bytes.</summary>
    public static long Convert(byte[] data)
    {
        var hash = GetHash(data);
        var (previous, place) = (Seed, (byte)0);
        for (var i = 0; i < data.Length; i++, place += Step)
        {
            previous = data[i] = (byte)((previous ^ data[i]) - place);
        }
        return hash;
    }

    public static long GetHash(byte[] bytes) => (long)Qxam.Hash.GetCode(bytes);
}
