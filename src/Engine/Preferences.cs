using System.Text.Json;

namespace Engine;

/// <summary>Small texts by key that survive the run. They hold the player's account, so the file is readable by its owner alone.</summary>
public static class Preferences
{
    private const string FILE = "preferences.json";

    private static Dictionary<string, string>? texts_;
    private static string file_ = "";

    private static Dictionary<string, string> Texts => texts_ ?? Read();

    /// <summary>The stored text; "" where there is none.</summary>
    public static string Get(string key) => Texts.GetValueOrDefault(key, "");

    /// <summary>Takes effect at once in this run; only <see cref="Flush"/> makes it last.</summary>
    public static void Set(string key, string value) => Texts[key] = value;

    public static void Delete(string key) => Texts.Remove(key);

    public static void DeleteAll() => Texts.Clear();

    /// <summary>Writes everything; false when the disk refuses (the old file is whole then, and the next call tries again).</summary>
    public static bool Flush()
    {
        var texts = Texts;
        var temporary = file_ + ".new";
        try
        {
            var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
            Directory.CreateDirectory(Folders.Data);
            if (!OperatingSystem.IsWindows())
            {
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            }
            using (var stream = new FileStream(temporary, options))
            {
                JsonSerializer.Serialize(stream, texts, Json.Options);
            }
            File.Move(temporary, file_, overwrite: true);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Forgets what is in memory; the next use reads the file again.</summary>
    public static void Reload() => texts_ = null;

    private static Dictionary<string, string> Read()
    {
        file_ = Folders.Data + FILE;
        if (!File.Exists(file_))
        {
            return texts_ = [];
        }
        var json = File.ReadAllText(file_);     // must not pass for an empty store when it fails: the next flush would lose the account
        try
        {
            return texts_ = Json.FromText<Dictionary<string, string>>(json);
        }
        catch (JsonException)
        {
            File.Move(file_, file_ + ".broken", overwrite: true);       // whoever helps the player may still find the account in it
            return texts_ = [];
        }
    }
}
