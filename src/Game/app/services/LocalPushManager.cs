/// <summary>One reminder of each kind at most: a new one replaces the old.</summary>
public static class LocalPushManager
{
    private static readonly int[] send_id_ = [-1, -1];      // by LocalPush, -1: none
    private static readonly bool[] enable_ = new bool[(int)LocalPush.Max];
    private static readonly (DateTime Time, Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Body)[] events_ = new (DateTime, Id.SYSTEM_TEXT, Id.SYSTEM_TEXT)[(int)LocalPush.Max];     // what there is to remind of
    private static bool is_create_;
    private static bool is_changed_;        // since the save was written

    public enum LocalPush
    {
        Stamina,
        Treasure,
        Max,
    }

    /// <summary>The pending reminders as the local save keeps them; -1: none.</summary>
    public sealed class SendIds
    {
        public int Stamina = -1;
        public int Treasure = -1;

        public void Save(int[] ids) => (Stamina, Treasure) = (ids[0], ids[1]);
    }

    /// <summary>At the start and after each restart, once the local save was read. What is still pending goes: the login brings it anew.</summary>
    public static void Create()
    {
        Array.Fill(send_id_, -1);       // the numbers of an earlier run name other reminders now
        enable_[(int)LocalPush.Stamina] = SaveLoad.Data.Option.NoticeStamina;
        enable_[(int)LocalPush.Treasure] = SaveLoad.Data.Option.NoticeTreasure;
        (is_create_, is_changed_) = (true, false);
        Array.Clear(events_);
        CancelAll();
    }

    public static void Send(string title, string body, int seconds, LocalPush kind)
    {
        if (!is_create_ || kind is < 0 or >= LocalPush.Max || !enable_[(int)kind])
        {
            return;
        }
        CancelPending(kind);
        Note(kind, LocalNotification.Send(title, body, seconds));
    }

    /// <summary>Once a frame: an answer of the server may cancel and set a reminder several times, and each save writes a file.</summary>
    public static void Update()
    {
        if (is_changed_)
        {
            is_changed_ = false;
            SaveLoad.Save();
        }
    }

    /// <summary>A reminder for a moment of server time, unless it has come or the player wants no reminders in the night.</summary>
    public static void SendAt(DateTime time, Id.SYSTEM_TEXT title, Id.SYSTEM_TEXT body, LocalPush kind)
    {
        events_[(int)kind] = (time, title, body);
        var seconds = (time - GameUtil.NowTime).TotalSeconds;
        if (seconds >= 1 && !(SaveLoad.Data.Option.NoticeNight && GameUtil.IsMidNight(time)))
        {
            Send(MasterData.TextSystem[title], MasterData.TextSystem[body], (int)Math.Min(seconds, int.MaxValue), kind);
        }
    }

    public static void CancelStamina() => Cancel(LocalPush.Stamina);

    public static void CancelTreasure() => Cancel(LocalPush.Treasure);

    public static void CancelAll()
    {
        if (is_create_)
        {
            LocalNotification.CancelAll();
        }
    }

    public static void ChangeStaminaNotification(bool enable) => Change(LocalPush.Stamina, enable);

    public static void ChangeTreasureNotification(bool enable) => Change(LocalPush.Treasure, enable);

    /// <summary>What is pending follows the settings at once, also that of the night.</summary>
    private static void Change(LocalPush kind, bool enable)
    {
        enable_[(int)kind] = enable;
        var (time, title, body) = events_[(int)kind];
        Cancel(kind);
        SendAt(time, title, body, kind);
    }

    private static void Cancel(LocalPush kind)
    {
        events_[(int)kind] = default;
        if (!is_create_)
        {
            return;
        }
        CancelPending(kind);
        Note(kind, -1);
    }

    private static void CancelPending(LocalPush kind)
    {
        if (send_id_[(int)kind] >= 0)
        {
            LocalNotification.Cancel(send_id_[(int)kind]);
        }
    }

    private static void Note(LocalPush kind, int id)
    {
        is_changed_ |= send_id_[(int)kind] != id;
        send_id_[(int)kind] = id;
        SaveLoad.Data.SendIds.Save(send_id_);
    }
}
