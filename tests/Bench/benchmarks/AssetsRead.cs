using Content.Store;
using Engine;
using Qxam;
using Tests;

namespace Bench.Benchmarks;

/// <summary>
/// A thousand items through the store's readers, unscrambled and checked, against plain reads of the same bytes; and the hash, which is
/// most of the work, against the loop that defines it.
/// </summary>
internal sealed class AssetsRead : Benchmark
{
    private const int COUNT = 1000;
    private const int AVERAGE_BYTES = 64 * 1024;

    public override IReadOnlyList<string> Names => ["assets.read.ratio", "assets.hash.ratio"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open();
        var folder = Scratch.Folder();
        try
        {
            Folders.Package = folder;
            StorePacker.WritePackage(folder + "/Qxam", [.. Enumerable.Range(0, COUNT).Select(static i => new StoreItem(Group.Bytes, i, $"item{i}", () => Content(i)))]);
            Qxam.Loader.Create(null, folder, static () => throw new InvalidOperationException(Qxam.Loader.ErrorText), package_mode: true);
            while (!Qxam.Loader.Active)
            {
                host.Step();
            }
            Reader[] readers = [.. Enumerable.Range(0, Setting.SimultaneousLoadCount).Select(static _ => new Reader())];
            using var file = new StorageReader(Qxam.Loader.StoragePath + Setting.DATA_FILE);
            var data = Content(0);
            var times = Measure(20, () => ReadAll(readers), () => ReadPlain(file), () => Hash.GetCode(data), () => HashByDefinition(data));
            foreach (var reader in readers)
            {
                reader.Release();
            }
            Qxam.Loader.Delete();
            host.Step();
            yield return new Figure("assets.read.ratio", times[0] / times[1], "x");
            yield return new Figure("assets.hash.ratio", times[2] / times[3], "x");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void ReadAll(Reader[] readers)
    {
        var next = 0;
        for (var reading = true; reading;)
        {
            reading = false;
            foreach (var reader in readers)
            {
                reader.Update();
                if (!reader.Loading && next < COUNT)
                {
                    reader.LoadAsync(Group.Bytes, next++);
                }
                reading |= reader.Loading;
            }
            Thread.Yield();     // the workers need the core more than the one who waits
        }
    }

    private static void ReadPlain(StorageReader file)
    {
        foreach (ref readonly var item in Qxam.Loader.GetBytesItems().AsSpan())
        {
            file.Seek(item.pos);
            file.Read(GC.AllocateUninitializedArray<byte>(item.size), item.size);
        }
    }

    private static ulong HashByDefinition(byte[] data)
    {
        var hash = 0xCBF2_9CE4_8422_2325;
        foreach (var value in data)
        {
            hash = hash * 0x0000_0100_0000_01B3 ^ value;
        }
        return hash;
    }

    private static byte[] Content(int seed)
    {
        var random = new Random(seed);
        var bytes = new byte[random.Next(AVERAGE_BYTES / 2, AVERAGE_BYTES * 3 / 2)];
        random.NextBytes(bytes);
        return bytes;
    }
}
