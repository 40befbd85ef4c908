using System.Diagnostics;
using System.Globalization;
using Content;
using Qx;

namespace Play;

/// <summary>
/// All that the title does without, made while logos and title are shown. Another process does it, at low priority: the game keeps its sixty
/// frames a second. To a player who is faster, the title tells how far it is, and the work no longer stands back.
/// </summary>
public static class Remainder
{
    private const float BAR_W = 620;
    private const float FAIR_SHARE = 1;         // processors: it could use all of them
    private const float PROMPT_Y = -462;        // it takes the place of the title's prompt

    private static readonly Text.Environment words_ = new(26, Text.Align.CENTER, 0, 0, true);
    private static volatile Process? making_;
    private static volatile bool busy_;
    private static volatile bool urgent_;       // the player waits for it
    private static volatile float done_;
    private static float shown_;        // follows done_ smoothly
    private static bool is_shown_;

    public static async System.Threading.Tasks.Task Make(bool english)
    {
        if (!ContentMaker.IsMade(english))
        {
            while (!await Run(english))
            {
            }
        }
        ContentMaker.Make(english);     // what depends on the day
    }

    /// <summary>True when something was still being made.</summary>
    public static bool Stop()
    {
        var was_busy = busy_;
        if (making_ is { HasExited: false } process)
        {
            process.Kill();
        }
        return was_busy;
    }

    /// <summary>The plate alone, at a given point of the work.</summary>
    public static void Prepare(bool english, float done)
    {
        (busy_, done_) = (true, done);
        Show(english);
    }

    public static void Show(bool english)
        => Qx.Task.Create(() => Disp(english ? "Painting the rest of the world" : "この先の景色を描いています"), Priority.USER_SCREEN_UPDATE);

    /// <summary>False when it was stopped to go on at another priority.</summary>
    private static async System.Threading.Tasks.Task<bool> Run(bool english)
    {
        var urgent = urgent_;
        string[] words = [typeof(ContentMaker).Assembly.Location, "make", "progress", english ? "en" : "ja"];
        using var process = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true })!;
        process.PriorityClass = urgent ? ProcessPriorityClass.Normal : ProcessPriorityClass.BelowNormal;
        making_ = process;
        busy_ = true;
        var errors = process.StandardError.ReadToEndAsync();
        while (await process.StandardOutput.ReadLineAsync() is { } line)
        {
            done_ = float.TryParse(line, CultureInfo.InvariantCulture, out var done) ? done : done_;
        }
        await process.WaitForExitAsync();
        making_ = null;
        if (process.ExitCode != 0 && urgent != urgent_)
        {
            return false;
        }
        busy_ = false;
        return process.ExitCode == 0 ? true : throw new InvalidOperationException((await errors).Trim());
    }

    /// <summary>
    /// Few may raise a priority again: a maker that got little of a busy machine is replaced by one that goes on with what is made already.
    /// </summary>
    private static void Hurry()
    {
        if (making_ is { HasExited: false } process)
        {
            urgent_ = true;
            if (process.TotalProcessorTime < (DateTime.Now - process.StartTime) * FAIR_SHARE)
            {
                process.Kill();
            }
        }
    }

    private static void Disp(string text)
    {
        var is_shown = busy_ && SceneManager.BaseScene is Title { IsWaiting: true };
        if (is_shown != is_shown_)
        {
            Network.Icon.Hidden = is_shown_ = is_shown;       // one word about the waiting is enough
        }
        if (!is_shown)
        {
            return;
        }
        if (!urgent_)
        {
            Hurry();
        }
        shown_ += (done_ - shown_) * 0.1f;
        var y = PROMPT_Y + Graphic.OverH;
        using var layer = Graphic.On(Layer.FRONT);
        Fig.Square.Disp(0, y, BAR_W + 120, 88, 0x262C52FF);
        Fig.Square.Disp(0, y + 44, BAR_W + 120, 2, 0xF3DC9AFF);
        Fig.Square.Disp(0, y - 44, BAR_W + 120, 2, 0xF3DC9AFF);
        Text.Disp(text, 0, y + 14, UserEntry.PAPER, words_);
        Fig.Square.Disp(0, y - 22, BAR_W + 4, 12, UserEntry.PAPER);
        Fig.Square.Disp(0, y - 22, BAR_W, 8, 0x262C52FF);
        Fig.Square.Disp(new Rect(-BAR_W / 2, y - 26, BAR_W * shown_, 8), 0xD5452FFF);
    }
}
