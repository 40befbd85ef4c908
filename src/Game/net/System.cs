using System.Diagnostics;
using Qx;

namespace Network;

/// <summary>The queue of requests, one at a time in the order in which they were made, and who the player is to the server.</summary>
public static class System
{
    private const int FAREWELL_SECONDS = 3;
    private const int FAREWELL_PAUSE = 10;      // milliseconds

    private static readonly Queue<Api> queue_api_ = [];
    private static Api? api_;
    private static Qx.Task? task_;

    /// <summary>A request runs; scene changes and the back key wait for it.</summary>
    public static bool Active => api_ != null;

    /// <summary>The last request that was made; it may be answered long since.</summary>
    internal static Api? Newest { get; private set; }

    /// <summary>A request shows one of its windows.</summary>
    public static bool Error { get; internal set; }

    public static string UserId { get; private set; } = "";

    public static string SessionId { get; private set; } = "";

    /// <summary>
    /// The player waits for an answer, from the moment the request is made: nothing can be touched, so that no screen has to guard itself. Windows of
    /// the request itself can.
    /// </summary>
    public static bool HoldsTouch
    {
        get
        {
            if (Error || api_ == null)
            {
                return false;
            }
            foreach (var api in queue_api_)
            {
                if (!api.IsAsync)
                {
                    return true;
                }
            }
            return !api_.IsAsync;
        }
    }

    /// <summary>Requests can be sent: it is known where to, and what the platform says about the player.</summary>
    public static bool Ready => WebUtility.Ready && ServerSetting.PROJECT_MANAGER != "";

    public static bool IsLogin => !string.IsNullOrEmpty(UserId);

    public static void Init()
    {
        (Error, UserId, SessionId) = (false, "", "");
        Icon.Init();
        WebUtility.Init();
        task_ = Qx.Task.Create(Update, Priority.USER_WEB_UPDATE);
        Engine.Host.Quitting += Finish;
    }

    public static void OnDestroy()
    {
        task_?.Clear();
        task_ = null;
        ClearApi();
        Icon.OnDestroy();
    }

    public static void SetUserId(string user_id) => UserId = user_id;

    public static void SetSessionId(string session_id) => SessionId = session_id;

    /// <summary>Drops every request; none of their callbacks runs.</summary>
    public static void ClearApi()
    {
        Outbox.Clear();
        queue_api_.Clear();
        api_ = null;
    }

    internal static void SetApi(Api api)
    {
        Outbox.Send();      // the answer shall count what was done before
        Newest = api;
        if (api_ == null)
        {
            api_ = api;
        }
        else
        {
            queue_api_.Enqueue(api);
        }
    }

    internal static void EndApi() => queue_api_.TryDequeue(out api_);

    private static void Update()
    {
        Outbox.Step();
        Icon.Update();
        api_?.Update();
    }

    /// <summary>The window is closed: what the player has done still reaches the server, unless that takes too long.</summary>
    private static void Finish()
    {
        Outbox.Send();
        var watch = Stopwatch.StartNew();
        while (IsLogin && api_ is { } api && watch.Elapsed.TotalSeconds < FAREWELL_SECONDS && (api.Insist() || api_ != api))
        {
            global::System.Threading.Thread.Sleep(FAREWELL_PAUSE);
        }
    }
}
