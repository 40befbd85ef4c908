/// <summary>Reminders for later. They wait in this process: a desktop has no service that shows them once the game is closed.</summary>
public static class LocalNotification
{
    private static readonly List<Pending> list_ = [];
    private static int last_id_;

    public readonly record struct Pending(int Id, string Title, string Body, int Seconds);

    /// <summary>What was scheduled and not cancelled, oldest first.</summary>
    public static IReadOnlyList<Pending> List => list_;

    public static int Send(string title, string body, int seconds)
    {
        list_.Add(new Pending(++last_id_, title, body, seconds));
        return last_id_;
    }

    public static void Cancel(int id) => list_.RemoveAll(pending => pending.Id == id);

    public static void CancelAll() => list_.Clear();
}
