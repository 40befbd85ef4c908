using System.Globalization;
using SDL;

namespace Engine;

/// <summary>
/// An error of the machine: the disk is full, refuses or has lost something. The message is for the player, in the language of the program,
/// with the file that it is about. Whoever catches one on the main thread calls <see cref="Tell"/>.
/// </summary>
public sealed class Trouble : IOException
{
    public Trouble(Exception cause, string file)
        : this(KindOf(cause), file, cause) { }

    public Trouble(TroubleKind kind, string file, Exception? cause = null)
        : base(Describe(kind, file), cause)
    {
        (Kind, File) = (kind, file);
    }

    /// <summary>
    /// Shows a message with one button. The game puts its own window here as soon as it has one; what goes wrong before that ends the start, and
    /// the start program shows it.
    /// </summary>
    public static Action<string, Action?> Window { get; set; } = Write;

    public TroubleKind Kind { get; }

    public string File { get; }

    /// <summary>The exception is about files and not a mistake of ours.</summary>
    public static bool Is(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>For a program without windows.</summary>
    public static void Write(string message, Action? retry) => Console.Error.WriteLine(message);

    /// <summary>The system's own message box, for where nothing can be drawn.</summary>
    public static void ShowBox(string message)
    {
        unsafe
        {
            SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, Host.Title, message, null);
        }
    }

    /// <summary>Tells the player, who mends what is wrong and goes on with <paramref name="retry"/>; without one there is nothing left to do.</summary>
    public void Tell(Action? retry) => Window(Message, retry);

    private static TroubleKind KindOf(Exception cause)
    {
        const int NO_SPACE = 28, QUOTA = 122, READ_ONLY = 30, WOULD_BLOCK = 11;       // of Linux
        const int WINDOWS_FULL = unchecked((int)0x80070070), WINDOWS_IN_USE = unchecked((int)0x80070020);
        return cause switch
        {
            Trouble trouble => trouble.Kind,
            UnauthorizedAccessException => TroubleKind.REFUSED,
            { HResult: NO_SPACE or QUOTA or WINDOWS_FULL } => TroubleKind.FULL,
            { HResult: READ_ONLY } => TroubleKind.REFUSED,
            { HResult: WOULD_BLOCK or WINDOWS_IN_USE } => TroubleKind.IN_USE,
            _ => TroubleKind.OTHER,
        };
    }

    private static string Describe(TroubleKind kind, string file)
    {
        var (ja, en) = kind switch
        {
            TroubleKind.FULL => ("ディスクに空きがなく、保存できません。\n空きをつくってから、もう一度お試しください。", "The disk is full: nothing can be saved.\nPlease make some room and try again."),
            TroubleKind.REFUSED => ("ファイルを読み書きする権限がありません。\n権限を確かめて、もう一度お試しください。", "The game may not read or write this file.\nPlease check its permissions and try again."),
            TroubleKind.IN_USE => ("ゲームはすでに起動しています。", "The game is already running."),
            TroubleKind.HELD => ("ほかのプログラムがこのファイルを使っています。\nそのプログラムを閉じて、もう一度お試しください。", "Another program is using this file.\nPlease close it and try again."),
            TroubleKind.RESTORED => ("セーブデータが壊れていたため、\nひとつ前の控えから始めます。\n壊れたファイルはここに残してあります。", "The saved data was damaged:\nthe game goes on from the last good copy.\nThe damaged file is kept here."),
            TroubleKind.DAMAGED => ("セーブデータが壊れています。\nゲームを起動し直してください。", "The saved data is damaged.\nPlease start the game again."),
            TroubleKind.RENEWED => ("セーブデータが壊れていて控えもないため、\n新しいデータで始めます。\n壊れたファイルはここに残してあります。", "The saved data is damaged and there is no copy:\nthe game begins anew.\nThe damaged file is kept here."),
            _ => ("ファイルを読み書きできません。\nディスクを確かめて、もう一度お試しください。", "This file cannot be read or written.\nPlease check the disk and try again."),
        };
        var message = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja" ? ja : en;
        if (kind == TroubleKind.IN_USE)
        {
            return message;     // no file is to blame
        }
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        var short_file = home.Length > 1 && file.StartsWith(home + "/", StringComparison.Ordinal) ? "~" + file[home.Length..] : file;
        return message + "\n" + short_file;
    }
}

public enum TroubleKind
{
    OTHER,
    FULL,
    REFUSED,        // by permissions, or a disk that is read only
    IN_USE,         // by the same program, started twice
    HELD,           // by another program
    DAMAGED,
    RESTORED,       // it was damaged, and its copy took its place; the file is the damaged one
    RENEWED,        // the same without a copy
}
