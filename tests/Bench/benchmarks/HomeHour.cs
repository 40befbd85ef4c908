using Content;
using Tests;

namespace Bench.Benchmarks;

/// <summary>An hour in the hub, tapped through in a minute or two: nothing may break, pile up or get lost.</summary>
internal sealed class HomeHour : Benchmark
{
    private const int MINUTE = 60 * 60;     // frames

    public override IReadOnlyList<string> Names => ["home.hour.growth", "home.hour.pictures", "home.hour.lost", "home.hour.taps", "home.hour.screens"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(64, 36);
        using var game = new LiveGame(host, ContentMaker.Make(), english: false);
        game.EnterHome();
        game.GrowUp(guided: true);      // everything is open
        HuntGround.Open(game.Server, UserData.UserID!);
        game.Wait(0);
        var player = new HubPlayer(game, seed: 7);
        player.Play(10 * MINUTE);       // until every screen was seen
        var (pictures, before) = (Pictures(game), Used());
        player.Play(50 * MINUTE);
        player.Lost.ForEach(Console.Error.WriteLine);
        yield return new Figure("home.hour.pictures", Pictures(game) - pictures, "more on the graphics card");
        yield return new Figure("home.hour.growth", (Used() - before) / 1e6, "MB");
        yield return new Figure("home.hour.lost", player.Lost.Count, "taps");
        yield return new Figure("home.hour.taps", player.Taps, "taps");
        yield return new Figure("home.hour.screens", player.Seen.Count, "seen");
    }

    /// <summary>What stays when the hub has been left: as long as one is there, it keeps the pictures of all that was looked at.</summary>
    private static int Pictures(LiveGame game)
    {
        game.CloseAll();
        game.Leave();
        for (var i = 0; i < 5; i++)
        {
            game.Host.Step(60);
            Qx.Graphic.Clear();
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        game.Host.Step(2);
        var count = Engine.Texture.Count;
        game.EnterHome();
        return count;
    }

    private static long Used()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return GC.GetTotalMemory(forceFullCollection: true);
    }
}
