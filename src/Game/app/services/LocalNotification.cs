using System.ComponentModel;
using System.Diagnostics;
using Engine;

/// <summary>
/// Reminders for later, shown by the desktop's notification service where there is one. They wait in this process: once the game is closed,
/// nobody is left to show them.
/// </summary>
public static class LocalNotification
{
    private static readonly List<Pending> list_ = [];
    private static int last_id_;

    /// <param name="Due">On the clock of real time.</param>
    public readonly record struct Pending(int Id, string Title, string Body, int Seconds, double Due);

    /// <summary>The program that hands a notice to the desktop.</summary>
    public static string Sender { get; set; } = "notify-send";

    /// <summary>What was scheduled and neither shown nor cancelled, oldest first.</summary>
    public static IReadOnlyList<Pending> List => list_;

    public static int Send(string title, string body, int seconds)
    {
        list_.Add(new Pending(++last_id_, title, body, seconds, Clock.RealTime + seconds));
        return last_id_;
    }

    public static void Cancel(int id) => list_.RemoveAll(pending => pending.Id == id);

    public static void CancelAll() => list_.Clear();

    /// <summary>Shows what has come due.</summary>
    public static void Update()
    {
        for (var i = list_.Count - 1; i >= 0; i--)
        {
            if (list_[i].Due <= Clock.RealTime)
            {
                var notice = list_[i];
                list_.RemoveAt(i);
                ThreadPool.QueueUserWorkItem(Show, notice, preferLocal: false);
            }
        }
    }

    private static void Show(Pending notice)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(Sender, ["--", notice.Title, notice.Body]));
        }
        catch (Exception e) when (e is Win32Exception or PlatformNotSupportedException)
        {
            // a desktop without the service: the game tells the same on its home screen
        }
    }
}
