using System.Globalization;

public static partial class GameUtil
{
    /// <summary>Asks whether everything that is missing may be downloaded now, and says how much that is.</summary>
    public static void DownloadConfirmDialog(Action? no, Action? yes)
    {
        // a desktop is on a local network, never on a metered mobile line
        var text = string.Format(CultureInfo.InvariantCulture, UserText.FULLINSTALL_CONFIRM, Megabytes(Qxam.Downloader.Create().Size))
            + "\n\n" + UserText.FULLINSTALL_CONFIRM1;
        Popup.YesNoWindow.Create(UserText.Get(Id.USER_TEXT.FULLINSTALL_CAPTION), text, no, yes);
    }

    /// <summary>Two decimals; even the smallest download is something.</summary>
    internal static string Megabytes(long bytes) => Math.Max(0.01, bytes / 1048576.0).ToString("F2", CultureInfo.InvariantCulture);
}
