using System.Text.Json;

namespace Engine;

/// <summary>Small texts by key that survive the run. They hold the player's account, so the file is readable by its owner alone.</summary>
public static class Preferences
{
    private const string FILE = "preferences.json";

    private static Dictionary<string, string>? texts_;
    private static string file_ = "";
    private static Action? on_stored_;

    /// <summary>The file was damaged when it was read: the player has to hear of it. Whoever tells it clears this.</summary>
    public static Trouble? Damage { get; set; }

    private static Dictionary<string, string> Texts => texts_ ?? Read();

    /// <summary>The stored text; "" where there is none.</summary>
    public static string Get(string key) => Texts.GetValueOrDefault(key, "");

    /// <summary>Takes effect at once in this run; only <see cref="Flush"/> makes it last.</summary>
    public static void Set(string key, string value) => Texts[key] = value;

    public static void DeleteAll() => Texts.Clear();

    /// <summary>
    /// Writes everything. When the disk refuses, the player is told and it is tried again until it works; the old file stays whole.
    /// </summary>
    /// <param name="on_stored">What may happen only then. Mostly it runs at once.</param>
    public static void Flush(Action? on_stored = null)
    {
        on_stored_ += on_stored;
        try
        {
            Write();
        }
        catch (Exception error) when (Trouble.Is(error))
        {
            new Trouble(error, file_).Tell(static () => Flush());
            return;
        }
        on_stored = on_stored_;
        on_stored_ = null;
        on_stored?.Invoke();
    }

    /// <summary>Reads the file now; throws <see cref="Trouble"/> when it cannot be read, where an empty store would lose the account.</summary>
    public static void Load() => Read();

    /// <summary>Forgets what is in memory; the next use reads the file again.</summary>
    public static void Reload() => (texts_, on_stored_, Damage) = (null, null, null);

    private static void Write()
    {
        var texts = Texts;
        var written = file_ + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        Directory.CreateDirectory(Folders.Data);
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }
        using (var stream = new FileStream(written, options))
        {
            JsonSerializer.Serialize(stream, texts, Json.Options);
        }
        SafeFile.Replace(file_, written);
        if (texts.Count == 0)
        {
            SafeFile.DeleteCopy(file_);     // the player has deleted the account
        }
    }

    private static Dictionary<string, string> Read()
    {
        file_ = Folders.Data + FILE;
        try
        {
            while (SafeFile.Exists(file_))
            {
                try
                {
                    return texts_ = Json.FromText<Dictionary<string, string>>(File.ReadAllText(file_));
                }
                catch (JsonException)
                {
                    Damage = SafeFile.PutAside(file_);
                }
            }
        }
        catch (Exception error) when (Trouble.Is(error))
        {
            throw new Trouble(error, file_);
        }
        return texts_ = [];
    }
}
