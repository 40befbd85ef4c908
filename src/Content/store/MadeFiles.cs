using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Qxam;

namespace Content.Store;

/// <summary>A finished file, scrambled as the content server hands it out.</summary>
/// <param name="Hash">Of the plain bytes; it is also the key of the scrambler.</param>
public sealed record MadeFile(string Path, int Size, ulong Hash)
{
    public byte[] Read()
    {
        var bytes = File.ReadAllBytes(Path);
        return Crypto.Decode(bytes, bytes, Hash) == Hash ? bytes : throw new InvalidDataException($"{Path} is damaged");
    }
}

/// <summary>
/// Keeps every finished file once, whatever languages need it. "Atlas/Com.HASH.KEY": the hash proves that it is undamaged, the key follows
/// from what it was made from.
/// </summary>
public sealed class MadeFiles(string folder)
{
    private const int KEY = 20;
    private const int HASH = 16;

    private readonly ConcurrentDictionary<string, string> paths_ = new(Find(folder));

    /// <summary>It was made from the same before; whether it is sound shows when it is read.</summary>
    public bool Has(string group, string name, string from) => paths_.ContainsKey(Name(group, name, from));

    /// <summary>The file, if it was made from the same before and is sound.</summary>
    public MadeFile? Find(string group, string name, string from)
    {
        if (!paths_.TryGetValue(Name(group, name, from), out var path))
        {
            return null;
        }
        var hash = ulong.Parse(path.AsSpan(path.Length - KEY - 1 - HASH, HASH), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        try
        {
            return new MadeFile(path, new MadeFile(path, 0, hash).Read().Length, hash);
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            return null;
        }
    }

    public MadeFile Save(string group, string name, string from, byte[] bytes)
    {
        var hash = Hash.GetCode(bytes);
        var key = Name(group, name, from);
        var path = Path.Combine(folder, key.Insert(key.Length - KEY, $"{hash:X16}."));
        var scrambled = new byte[bytes.Length];
        Crypto.Encode(bytes, scrambled, hash);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var temporary = $"{path}.{Environment.ProcessId}";      // another program may make the same at the same time
        File.WriteAllBytes(temporary, scrambled);
        File.Move(temporary, path, overwrite: true);
        paths_[key] = path;
        return new MadeFile(path, bytes.Length, hash);
    }

    /// <summary>Deletes all but the files at these paths, and those so new that another program may just be making them for itself.</summary>
    public void Keep(IReadOnlySet<string> needed)
    {
        var old = DateTime.UtcNow.AddHours(-1);
        foreach (var path in Directory.GetDirectories(folder).SelectMany(Directory.GetFiles))
        {
            if (!needed.Contains(path) && File.GetLastWriteTimeUtc(path) < old)
            {
                File.Delete(path);
            }
        }
    }

    private static string Name(string group, string name, string from)
        => $"{group}/{name}.{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(from)))[..KEY]}";

    private static Dictionary<string, string> Find(string folder)
    {
        var paths = new Dictionary<string, string>();
        foreach (var path in Directory.Exists(folder) ? Directory.GetDirectories(folder).SelectMany(Directory.GetFiles) : [])
        {
            var name = Path.GetFileName(path);
            if (name.Split('.') is [_, .., { Length: HASH } hash, { Length: KEY }] && ulong.TryParse(hash, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
            {
                paths[$"{Path.GetFileName(Path.GetDirectoryName(path))}/{name.Remove(name.Length - KEY - 1 - HASH, HASH + 1)}"] = path;
            }
        }
        return paths;
    }
}
