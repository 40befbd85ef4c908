namespace Server;

/// <summary>The master data as the server reads it: the same file that clients download.</summary>
public sealed class Rules
{
    public Rules(string content_folder)
    {
        var folder = Path.Combine(content_folder, "MasterData");
        var newest = Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, MasterDataFile.NAME, SearchOption.AllDirectories).MaxBy(File.GetLastWriteTimeUtc)
            : null;
        Version = newest == null ? "" : Path.GetFileName(Path.GetDirectoryName(newest))!;
        Data = newest == null ? new MasterData.MasterDatas() : MasterDataFile.Read(File.ReadAllBytes(newest), is_plain: false);
    }

    public string Version { get; }

    public MasterData.MasterDatas Data { get; }
}
