using System.Security.Cryptography;
using System.Text;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Modes;
using Org.BouncyCastle.Crypto.Parameters;

/// <summary>Enciphers the bodies of requests and answers; client and server share key and IV.</summary>
public static class AESManager
{
    public enum AESType
    {
        NONE,
        NORMAL,             // AES-256, CBC, PKCS#7
        PROJECT_MANAGER,    // Rijndael with a block of 256 bits, CBC, filled up with zeros
    }

    private const string random_string_chars_ = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
    private const int RIJNDAEL_BLOCK = 32;

    private static readonly byte[] aes_key_ = "MitsuzoraTsuzuriLocalServerKey01"u8.ToArray();
    private static readonly byte[] pm_aes_key_ = aes_key_;

    public static byte[]? GetKey(AESType type) => type switch
    {
        AESType.NORMAL => aes_key_,
        AESType.PROJECT_MANAGER => pm_aes_key_,
        _ => null,
    };

    public static string CreateIV(AESType type) => type switch
    {
        AESType.NORMAL => RandomString(16),
        AESType.PROJECT_MANAGER => RandomString(RIJNDAEL_BLOCK),
        _ => "",
    };

    public static string RandomString(int length) => RandomNumberGenerator.GetString(random_string_chars_, length);

    /// <summary>The cipher text of a text, as Base64.</summary>
    public static string EncryptRJ256(string iv, string text, AESType type)
        => type == AESType.NONE ? text : EncryptRJ256(iv, Encoding.UTF8.GetBytes(text), type);

    /// <summary>The cipher text of bytes, as Base64.</summary>
    public static string EncryptRJ256(string iv, byte[] plain, AESType type) => type switch
    {
        AESType.NORMAL => Convert.ToBase64String(Normal(aes => aes.EncryptCbc(plain, Encoding.UTF8.GetBytes(iv)))),
        AESType.PROJECT_MANAGER => Convert.ToBase64String(Rijndael(iv, plain, encrypt: true)),
        _ => Encoding.UTF8.GetString(plain),
    };

    /// <summary>
    /// The bytes behind a cipher text; those of the project manager keep the zeros at their end.
    /// Throws <see cref="FormatException"/> or <see cref="CryptographicException"/> for a text that is none of ours.
    /// </summary>
    public static byte[] DecryptRJ256(string iv, string text, AESType type) => type switch
    {
        AESType.NORMAL => Normal(aes => aes.DecryptCbc(Convert.FromBase64String(text), Encoding.UTF8.GetBytes(iv))),
        AESType.PROJECT_MANAGER => Rijndael(iv, Convert.FromBase64String(text), encrypt: false),
        _ => Encoding.UTF8.GetBytes(text),
    };

    private static byte[] Normal(Func<Aes, byte[]> run)
    {
        using var aes = Aes.Create();
        aes.Key = aes_key_;
        return run(aes);
    }

    private static byte[] Rijndael(string iv, byte[] input, bool encrypt)
    {
        var blocks = (input.Length + RIJNDAEL_BLOCK - 1) / RIJNDAEL_BLOCK;
        if (!encrypt && input.Length != blocks * RIJNDAEL_BLOCK)
        {
            throw new CryptographicException($"A cipher text has {input.Length} bytes, expected whole blocks of {RIJNDAEL_BLOCK}");
        }
        Array.Resize(ref input, blocks * RIJNDAEL_BLOCK);
        var cipher = new CbcBlockCipher(new RijndaelEngine(RIJNDAEL_BLOCK * 8));
        cipher.Init(encrypt, new ParametersWithIV(new KeyParameter(pm_aes_key_), Encoding.UTF8.GetBytes(iv)));
        var output = new byte[input.Length];
        for (var at = 0; at < input.Length; at += RIJNDAEL_BLOCK)
        {
            cipher.ProcessBlock(input, at, output, at);
        }
        return output;
    }
}
