using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>
/// The answers already given, for requests that are sent again. Some hold keys and codes: each is enciphered with the wish that it answers,
/// of which the store has only the hash.
/// </summary>
public sealed class Answers(Store store)
{
    private const int NONCE = 12;
    private const int TAG = 16;

    /// <param name="wish">All that stays the same when a request is sent again, with something that only its sender knows.</param>
    public byte[]? Find(string wish)
    {
        if (store.FindAnswer(Players.HashOf(wish)) is not { } kept)
        {
            return null;
        }
        using var cipher = Cipher(wish);
        var answer = new byte[kept.Length - NONCE - TAG];
        cipher.Decrypt(kept.AsSpan(0, NONCE), kept.AsSpan(NONCE + TAG), kept.AsSpan(NONCE, TAG), answer);
        return answer;
    }

    public void Keep(string wish, byte[] answer, DateTime now)
    {
        using var cipher = Cipher(wish);
        var kept = new byte[NONCE + TAG + answer.Length];
        RandomNumberGenerator.Fill(kept.AsSpan(0, NONCE));
        cipher.Encrypt(kept.AsSpan(0, NONCE), answer, kept.AsSpan(NONCE + TAG), kept.AsSpan(NONCE, TAG));
        store.KeepAnswer(Players.HashOf(wish), kept, now);
    }

    private static AesGcm Cipher(string wish) => new(SHA256.HashData(Encoding.UTF8.GetBytes("answer\n" + wish)), TAG);
}
