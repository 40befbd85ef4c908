using System.Collections;
using Engine;

/// <summary>The hub of all master tables: read-only, one file, downloaded at every start.</summary>
public static partial class MasterData
{
    private static readonly List<IMasterBase> master_list_ = [];
    private static Qxam.WebReader? reader_;
    private static Routine? routine_;
    private static Qx.Task? retry_;

    /// <summary>The rows as read; there only while the tables are built from them.</summary>
    public static MasterDatas? Datas { get; private set; }

    /// <summary>Every table is built.</summary>
    public static bool Ready { get; private set; }

    /// <summary>Starts the download; poll <see cref="Ready"/>.</summary>
    public static void Init()
    {
        Clear();
        Add();
        routine_ = Routines.Start(InitCoroutine());
    }

    /// <summary>Builds every table from rows in memory.</summary>
    public static void Build(MasterDatas datas)
    {
        Clear();
        Add();
        Create(datas);
    }

    public static void OnDestroy()
    {
        Ready = false;
        TextSystem = null!;
        foreach (var table in master_list_)
        {
            table.Destroy();
        }
        master_list_.Clear();
        Stop();
    }

    private static void Clear()
    {
        Stop();
        Ready = false;
        master_list_.Clear();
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

    private static void Create(MasterDatas datas)
    {
        Datas = datas;
        try
        {
            foreach (var table in master_list_)
            {
                table.Create();
            }
        }
        finally
        {
            Datas = null;
        }
        Ready = true;
    }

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
