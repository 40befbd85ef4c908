using Engine;

namespace Qxam;

/// <summary>
/// The asset manager. It runs in package mode until the content server is known, then in server mode; every failure goes through
/// <see cref="SetError"/>, and whoever waits goes on once <see cref="RetryError"/> has cleared it.
/// </summary>
public sealed partial class Loader : Component
{
    private const string PLATFORM = "/Android";

    private static Item[][] item_ = [];
    private static Dictionary<string, int>[] name2no_ = [];
    private static Action? error_action_;

    private InitBehaviour? init_;

    private Loader() { }

    /// <summary>Start-up is over; requests and installs run.</summary>
    public static bool Active { get; private set; }

    /// <summary>Some request waits or runs.</summary>
    public static bool Loading { get; private set; }

    public static bool Error { get; private set; }

    public static string? ErrorText { get; private set; }

    /// <summary>Set with the error when the disk is to blame and not the line.</summary>
    public static Trouble? Trouble { get; private set; }

    public static Loader? Instance { get; private set; }

    /// <summary>Address of the folder that holds list and items; ends in "/".</summary>
    public static string ServerPath { get; private set; } = "";

    /// <summary>Folder of the local store; ends in "/".</summary>
    public static string StoragePath { get; private set; } = "";

    public static bool PackageMode { get; private set; }

    /// <summary>The whole store may be copied from the server folder.</summary>
    public static bool PackageInstall { get; private set; }

    public static int GroupCount => item_.Length;

    public static string GetPlatformPath() => PLATFORM;

    /// <param name="server_path">Address of the content server; not used in package mode.</param>
    /// <param name="storage_path">Folder that takes the store's folder.</param>
    /// <param name="error_action">Called at every error; it must lead to <see cref="RetryError"/>.</param>
    /// <param name="package_mode">The store comes with the program.</param>
    public static void Create(string? server_path, string storage_path, Action? error_action, bool package_mode)
    {
        Init(server_path, storage_path, error_action, package_mode);
        var node = new Node("Qxam");
        node.Persist();
        Instance = new Loader();
        node.Add(Instance);
    }

    /// <summary>The manager is gone at the end of the frame.</summary>
    public static void Delete()
    {
        if (Instance is { Alive: true } instance)
        {
            instance.Node.Destroy();
        }
        Instance = null;
    }

    public static void SetError(string text)
    {
        Error = true;
        ErrorText = text;
        error_action_?.Invoke();
    }

    /// <summary>The text of what went wrong on a worker, which sets it as the error on the main thread.</summary>
    internal static string Explain(Exception error)
    {
        Trouble = Trouble.Is(error) ? new Trouble(error, StoragePath) : null;
        return error.Message;
    }

    public static void RetryError()
    {
        Error = false;
        ErrorText = null;
        Trouble = null;
    }

    /// <summary>Forgets every install.</summary>
    public static void ClearCache() => Installer.ClearCache();

    /// <summary>The group's items by id; an id that the group leaves out is not <see cref="Item.Active"/>.</summary>
    public static Item[] GetItems(int grp) => item_[grp];

    /// <summary>-1 when the group has no such name.</summary>
    public static int GetItemId(int grp, string name) => name2no_[grp].GetValueOrDefault(name, -1);

    /// <summary>The item's name; null when there is nothing to load.</summary>
    public static string? GetItemPath(int grp, int id) => item_[grp][id].Active ? item_[grp][id].name : null;

    internal static void SetVariable(Item[][] item, Dictionary<string, int>[] name2no)
    {
        item_ = item;
        name2no_ = name2no;
    }

    protected override void Start()
    {
        Installer.Init();
        init_ = new InitBehaviour();
    }

    protected override void Update()
    {
        if (init_ != null)
        {
            StepStart(init_);
        }
        if (Active)
        {
            Installer.Update();
            RequestManager.Update();
        }
    }

    protected override void Destroyed()
    {
        Active = false;
        init_?.Close();
        AssetBundle.ReleaseAll();
        RequestManager.Release();
        Installer.Release();
        if (Instance != null && Instance != this)
        {
            return;     // the next manager is set up already: the rest is its own
        }
        Instance = null;
        Loading = false;
        ServerPath = "";
        StoragePath = "";
        item_ = [];
        name2no_ = [];
        RetryError();
        error_action_ = null;
    }

    private static void Init(string? server_path, string storage_path, Action? error_action, bool package_mode)
    {
        error_action_ = error_action;
        PackageMode = package_mode;
        PackageInstall = package_mode;
        ServerPath = package_mode ? new Uri(Folders.Package + "Qxam/").AbsoluteUri : server_path + PLATFORM + "/";
        StoragePath = storage_path.TrimEnd('/') + (package_mode ? "/pkg/" : "/data/");
        Active = false;
        Loading = false;
    }

    private void StepStart(InitBehaviour init)
    {
        if (!init.Done)
        {
            init.Update();
            return;
        }
        init_ = null;
        RequestManager.Init();
        AssetBundle.Init();
        Active = true;
        Error = false;
    }
}
