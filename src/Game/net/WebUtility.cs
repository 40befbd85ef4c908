using System.Globalization;
using Engine;
using Network;
using Qx;

/// <summary>Starts requests and tells their callers how they ended.</summary>
public static class WebUtility
{
    private static readonly List<Watcher> list_ = [];
    private static string? idfa_;

    /// <summary>The platform has answered whether there is an advertising identifier.</summary>
    public static bool Ready => idfa_ != null;

    public static void Init() => idfa_ = "";    // there is none here

    /// <summary>The missions that moved are known before the caller goes on, whatever was asked.</summary>
    /// <param name="api">The request.</param>
    /// <param name="on_end">Gets the answer.</param>
    /// <param name="on_error">Runs when the player gives the request up; without it, the game restarts then.</param>
    public static void Connect<T>(Api<T> api, Action<T>? on_end = null, Action? on_error = null) where T : Api.ResultBodyBase, new()
    {
        if (on_error != null)
        {
            api.OnError = on_error;
        }
        list_.Add(new Watcher(api, () =>
        {
            UserData.Mission?.SetData(api.Result.missions);     // none yet during the start
            on_end?.Invoke(api.Result);
        }));
        Icon.Hold();
    }

    /// <summary>Forgets every caller: the game restarts.</summary>
    public static void ConnectClear()
    {
        foreach (var watcher in list_)
        {
            watcher.Clear();
        }
        list_.Clear();
    }

    /// <summary>The device's date and time to the millisecond; the server recognises a repeated request by it.</summary>
    public static string GetDateString() => DateTime.Now.ToString("yyyyMMddHHmmssfff", CultureInfo.InvariantCulture);

    public static string GetOs() => "Android";

    public static string GetIdfa() => idfa_ ?? "";

    private sealed class Watcher
    {
        private readonly Api api_;
        private readonly Action on_end_;
        private readonly Qx.Task task_;

        public Watcher(Api api, Action on_end)
        {
            (api_, on_end_) = (api, on_end);
            task_ = Qx.Task.Create(Update, Priority.USER_CONNECT_UPDATE);
        }

        public void Clear() => task_.Clear();

        private void Update()
        {
            if (!api_.Done && !api_.Error)
            {
                return;
            }
            Clear();
            list_.Remove(this);
            if (api_.Done)
            {
                Mistakes.Answer(on_end_);
            }
        }
    }
}
