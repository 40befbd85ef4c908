using System.Collections;
using Engine;

/// <summary>The client's master tables: read-only, one file, downloaded at every start.</summary>
public static partial class MasterData
{
    private static MasterTables? tables_;
    private static Qxam.WebReader? reader_;
    private static Routine? routine_;
    private static Qx.Task? retry_;

    public static MasterTables Tables => tables_ ?? throw new InvalidOperationException("The master data are read before they are loaded");

    public static bool Ready => tables_ != null;

    /// <summary>Starts the download; poll <see cref="Ready"/>.</summary>
    public static void Init()
    {
        OnDestroy();
        routine_ = Routines.Start(InitCoroutine());
    }

    /// <summary>Builds every table from rows in memory.</summary>
    public static void Build(MasterDatas datas)
    {
        OnDestroy();
        Create(datas);
    }

    /// <summary>
    /// For records that were kept for a while, such as the parties of others: one that names a row which the tables no longer have is left out, the
    /// others are taken.
    /// </summary>
    /// <param name="records">Of an answer.</param>
    /// <param name="make">Looks up all that it names.</param>
    public static List<T> Known<TRecord, T>(TRecord[]? records, Func<TRecord, T> make)
    {
        var known = new List<T>();
        foreach (var record in records ?? [])
        {
            try
            {
                known.Add(make(record));
            }
            catch (KeyNotFoundException unknown)
            {
                Console.Error.WriteLine($"A record of the server is left out: {unknown.Message}");
            }
        }
        return known;
    }

    public static void OnDestroy()
    {
        tables_ = null;
        Stop();
    }

    // A load that went on after a restart would build tables that nobody holds and call them ready.
    private static void Stop()
    {
        routine_?.Stop();
        routine_ = null;
        reader_?.Close();
        reader_ = null;
        retry_?.Clear();
        retry_ = null;
    }

    private static void Create(MasterDatas datas) =>
        tables_ = new MasterTables(datas, static () => GameUtil.NowTime, SaveLoad.Data.Language == SaveLoad.JAPANESE);

    private static IEnumerator InitCoroutine()
    {
        var url = ServerSetting.MasterDataUrl + MasterDataFile.NAME;
        byte[]? file = null;
        while (file == null)
        {
            while (Qxam.Loader.Error)       // its window is open; closing it clears the error and the download starts again
            {
                yield return null;
            }
            reader_ = new Qxam.WebReader(url);
            while (!reader_.Done)
            {
                yield return null;
            }
            if (reader_.Error != null)
            {
                Qxam.Loader.SetError($"data error ({url})");
            }
            else
            {
                file = reader_.Bytes;
            }
            reader_.Close();
            reader_ = null;
        }

        var is_plain = ServerSetting.ResourceEnv == Id.Resource.LOCAL;
        var reading = Job<MasterDatas>.Start(() => MasterDataFile.Read(file, is_plain));
        while (!reading.Done)
        {
            yield return null;
        }
        try
        {
            Create(reading.Result ?? throw reading.Error!);
            routine_ = null;
        }
        catch (Exception error)     // whatever is wrong with a file, another download may mend it
        {
            Console.Error.WriteLine($"Master data: {error}");
            OfferRetry();
        }
    }

    private static void OfferRetry()
    {
        var window = Popup.OneWindow.Create("", UserText.WEB_NORMAL_ERROR_TEXT, UserText.WEB_NORMAL_ERROR_BTN, null, "");
        retry_ = Qx.Task.Create(() =>
        {
            if (window.Done)
            {
                retry_!.Clear();
                retry_ = null;
                routine_ = Routines.Start(InitCoroutine());
            }
        }, Qx.Priority.QX_SCENE_MAIN);
    }
}
