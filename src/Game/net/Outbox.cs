using Engine;

namespace Network;

/// <summary>
/// What the player has seen happen although the server hasn't heard of it. Many small steps become one request, which leaves after a moment without
/// any, and at once before whatever else the server is asked, with the end of a page or a scene, and when the program ends.
/// </summary>
public static class Outbox
{
    private const float QUIET_SECONDS = 2;

    private static Action<bool>? send_;
    private static Api? sent_;          // the last of them that left
    private static float quiet_;        // seconds

    /// <summary>
    /// The server has answered for every step. An answer that comes while it hasn't is older than what the player sees: its totals are no news.
    /// </summary>
    public static bool IsEmpty => send_ == null && sent_ is null or { Done: true } or { Error: true };

    /// <summary>One more step.</summary>
    /// <param name="send">
    /// Makes the request, for this step and all that came before it: always the same for steps that go together. True: the player may go on meanwhile.
    /// </param>
    public static void Add(Action<bool> send)
    {
        if (send_ != send)
        {
            Send();
        }
        (send_, quiet_) = (send, 0);
    }

    public static void Send() => Send(is_async: false);

    private static void Send(bool is_async)
    {
        if (send_ is { } send)
        {
            send_ = null;
            send(is_async);
            sent_ = System.Newest;
        }
    }

    internal static void Step()
    {
        quiet_ = Qx.Touch.Push(0) ? 0 : quiet_ + Clock.UnscaledDeltaTime;
        if (quiet_ >= QUIET_SECONDS)
        {
            Send(is_async: true);
        }
    }

    internal static void Clear() => (send_, sent_) = (null, null);
}
