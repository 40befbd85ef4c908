using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using Content;
using Server;

namespace Tests;

/// <summary>
/// Kills games while they buy, each at another moment, and starts them again. Half of the players have their server within the game, as it is
/// shipped, and lose it too; that of the others lives on. What is wrong throws.
/// </summary>
public sealed class KilledGames
{
    private const int KILLED = 128 + 9;
    private const int LONGEST_DELAY = 40;       // milliseconds

    private readonly string content_ = ContentMaker.Make();
    private readonly string folder_ = Scratch.Folder();
    private readonly TimeSpan ahead_ = PlayDay.Noon - DateTime.Now;
    private readonly string world_;
    private readonly GameServer server_;
    private readonly int[] kills_ = new int[(int)Moment.NEVER];

    private KilledGames()
    {
        world_ = PlayDay.Content(content_, english: false);
        server_ = GameServer.Start(Buyer.Options(world_, Path.Combine(folder_, "server.db"), ahead_)).GetAwaiter().GetResult();
    }

    /// <summary>How many were killed at each moment.</summary>
    /// <param name="players">Side by side.</param>
    /// <param name="kills">Of each of them.</param>
    public static IReadOnlyList<int> Run(int players, int kills)
    {
        var games = new KilledGames();
        try
        {
            Task.WaitAll([.. Enumerable.Range(0, players).Select(player => Task.Factory.StartNew(() => games.Play(player, kills, player < players / 2), TaskCreationOptions.LongRunning))]);
        }
        finally
        {
            games.server_.DisposeAsync().AsTask().GetAwaiter().GetResult();
        }
        return games.kills_;
    }

    private void Play(int player, int kills, bool keeps_server)
    {
        var random = new Random(player);
        var (least, most) = (0, 0);     // purchases that there can be
        for (var life = 0; life <= kills; life++)
        {
            // One moment after the other: who goes forward is often killed while an earlier purchase is made good, who goes back while it is new.
            var step = life % (int)Moment.NEVER;
            var end = life == kills ? Moment.NEVER : (Moment)(player % 2 == 0 ? step : (int)Moment.NEVER - 1 - step);
            var delay = Math.Max(0, random.Next(-LONGEST_DELAY, LONGEST_DELAY));     // half of them die at once
            Live($"player{player}", keeps_server ? server_.Address : "", end, delay, ref least, ref most);
        }
    }

    /// <summary>One game from its start to its end.</summary>
    private void Live(string folder, string server, Moment end, int delay, ref int least, ref int most)
    {
        var life = new Buyer.Life(Path.Combine(content_, "package"), world_, Path.Combine(folder_, folder), server, ahead_, end, delay);
        var start = new ProcessStartInfo("dotnet", [typeof(KilledGames).Assembly.Location, Buyer.COMMAND, JsonSerializer.Serialize(life)])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["TMPDIR"] = folder_;      // the killed leave theirs behind
        (start.Environment["DOTNET_TieredPGO"], start.Environment["DOTNET_TC_QuickJitForLoops"]) = ("0", "0");      // for a short life: a third less work
        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEndAsync();
        while (process.StandardOutput.ReadLine() is { } line)
        {
            switch (line.Split(' '))
            {
                case [FarTill.PAYS]:
                    most++;
                    break;
                case [FarTill.HAS_PAID]:
                    least++;
                    break;
                case [FarTill.KNOWS, var count]:
                    var found = int.Parse(count, CultureInfo.InvariantCulture);
                    (least, most) = found >= least && found <= most ? (found, found) : throw new InvalidOperationException($"{found} purchases are known of {least} to {most}");
                    break;
                case [FarTill.DIES, var moment]:
                    Interlocked.Increment(ref kills_[(int)Enum.Parse<Moment>(moment)]);
                    break;
                case var words when FarTill.Answer(server_, words) is { } answer:
                    Answer(process, answer);
                    break;
            }
        }
        process.WaitForExit();
        if (process.ExitCode != (end == Moment.NEVER ? 0 : KILLED))
        {
            throw new InvalidOperationException($"A game to be killed at {end} ended with {process.ExitCode}: {errors.GetAwaiter().GetResult()}");
        }
    }

    private static void Answer(Process process, string answer)
    {
        try
        {
            process.StandardInput.WriteLine(answer);
            process.StandardInput.Flush();
        }
        catch (IOException)
        {
            // killed while it waited for the answer
        }
    }
}
