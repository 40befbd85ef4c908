using System.Diagnostics;
using System.Globalization;
using Content;
using Engine;
using Task = System.Threading.Tasks.Task;

namespace Play;

/// <summary>
/// Another process makes what is missing. From the title on it does so at low priority, so that the game keeps its sixty frames a second, until
/// somebody waits for it.
/// </summary>
public static class Workshop
{
    private const float FAIR_SHARE = 0.25f;     // of all processors, which it could use
    private const float WORTH_IT = 0.5f;        // beginning anew takes seconds: later it would only cost time
    private const float PROLOGUE = 0.2f;        // its part, about, of the work from the title on

    private static TaskCompletionSource open_ = new();
    private static volatile Process? making_;
    private static volatile bool stopped_;
    private static volatile bool urgent_;       // the player waits for it, and it got little
    private static volatile float done_;
    private static volatile float begun_;       // how far it was when this process began: one that takes over counts only what is left

    /// <summary>Ends once everything is there, or with what is wrong.</summary>
    public static Task Work { get; private set; } = Task.CompletedTask;

    /// <summary>How much of the next scope is there; never less than before.</summary>
    public static float Done => done_;

    /// <summary>The same of what the player waits for, who may need more than the next scope.</summary>
    public static float DoneOfAwaited => Supplies.Awaited < Scope.ALL ? done_ : Supplies.There < Scope.PROLOGUE ? PROLOGUE * done_ : PROLOGUE + (1 - PROLOGUE) * done_;

    /// <summary>Ends when there is enough for the title.</summary>
    public static async Task Start(bool english)
    {
        (open_, stopped_, urgent_, done_, begun_) = (new(TaskCreationOptions.RunContinuationsAsynchronously), false, false, 0, 0);
        Supplies.There = Scope.NOTHING;
        Work = Task.Run(() => Make(english));
        await await Task.WhenAny(open_.Task, Work);
    }

    /// <summary>The next start goes on with what is left.</summary>
    public static void Stop()
    {
        stopped_ = true;
        making_?.Kill();
    }

    /// <summary>
    /// Somebody waits. Few may raise a priority again: a maker that got little of a busy machine is replaced by one that goes on with what is made already.
    /// </summary>
    public static void Hurry()
    {
        if (!urgent_ && DoneOfAwaited < WORTH_IT && making_ is { HasExited: false } process
            && process.TotalProcessorTime < (DateTime.Now - process.StartTime) * (Environment.ProcessorCount * FAIR_SHARE))
        {
            urgent_ = true;
            process.Kill();
        }
    }

    private static async Task Make(bool english)
    {
        if (!ContentMaker.IsMade(english))
        {
            while (!stopped_ && !await Run(english))
            {
            }
            return;
        }
        Reach(Scope.ALL, english);
    }

    /// <summary>False when it was killed to go on at another priority.</summary>
    private static async Task<bool> Run(bool english)
    {
        var urgent = urgent_;
        string[] words = [typeof(ContentMaker).Assembly.Location, "make", urgent ? "urgent" : "progress", english ? "en" : "ja"];
        using var process = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true })!;
        (making_, begun_) = (process, done_);
        if (stopped_)
        {
            process.Kill();
        }
        var errors = process.StandardError.ReadToEndAsync();
        while (await process.StandardOutput.ReadLineAsync() is { } line)
        {
            if (line.Split(' ') is [var word, var part] && Enum.TryParse<Scope>(word, out var scope) && scope > Supplies.There)
            {
                var made = float.Parse(part, CultureInfo.InvariantCulture);
                done_ = begun_ + (1 - begun_) * made;
                if (made == 1)
                {
                    Reach(scope, english);
                }
            }
        }
        await process.WaitForExitAsync();
        making_ = null;
        return process.ExitCode == 0 || stopped_ ? true : urgent != urgent_ ? false : throw new InvalidOperationException((await errors).Trim());
    }

    private static void Reach(Scope scope, bool english)
    {
        Folders.Package = ContentMaker.PackageOf(scope, english);
        (Supplies.There, done_, begun_) = (scope, 0, 0);
        open_.TrySetResult();
    }
}
