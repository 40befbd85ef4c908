using System.Diagnostics;
using Content;
using Tests;

namespace Bench.Benchmarks;

/// <summary>
/// From ./play to the title, logos tapped away, on a built tree; then from a fresh clone of what is committed, where everything is still to be built and
/// made, also to the first line of the story.
/// </summary>
internal sealed class StartTimes : Benchmark
{
    private const string TITLE = "title", STORY = "story";      // as the game tells them

    public override IReadOnlyList<string> Names { get; } = ["start.title.s", "start.first.title.s", "start.first.story.s"];

    public override IEnumerable<Figure> Run()
    {
        ContentMaker.Make();
        Start(Repository.Root, TITLE);        // builds
        yield return new Figure(Names[0], Enumerable.Range(0, 3).Select(static _ => Start(Repository.Root, TITLE)[TITLE]).Order().ElementAt(1), "s");

        var clone = Scratch.Folder();
        using (var git = Process.Start("git", ["clone", "--quiet", Repository.Root, clone]))
        {
            git.WaitForExit();
        }
        var first = Start(clone, STORY);
        yield return new Figure(Names[1], first[TITLE], "s");
        yield return new Figure(Names[2], first[STORY], "s");
    }

    /// <summary>What somebody new comes to, and when; the game ends there.</summary>
    private static Dictionary<string, double> Start(string root, string end)
    {
        var play = new ProcessStartInfo(Path.Combine(root, "play"), ["--lang", "ja", "--time"]) { RedirectStandardOutput = true };
        play.Environment["XDG_DATA_HOME"] = Scratch.Folder();
        play.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
        play.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        var watch = Stopwatch.StartNew();
        using var process = Process.Start(play)!;
        var times = new Dictionary<string, double>();
        while (!times.ContainsKey(end) && process.StandardOutput.ReadLine() is { } line)
        {
            if (line.Split(' ') is [var place, _] && place is TITLE or STORY)
            {
                times[place] = watch.Elapsed.TotalSeconds;
            }
        }
        process.Kill(entireProcessTree: true);
        process.WaitForExit();
        return times.ContainsKey(end) ? times : throw new InvalidOperationException($"The game did not come to its {end}");
    }
}
