using System.Runtime;
using System.Runtime.CompilerServices;
using Content.Store;
using Content.Style;
using Engine;
using SkiaSharp;

namespace Content;

/// <summary>Where pieces are painted and tuned, on all processors.</summary>
internal static class Studio
{
    private const float CHECKING = 0.005f;      // seconds that a finished file takes
    private const float MAKING = 0.97f;         // of the whole work: the rest is packing

    /// <summary>
    /// PERF: lets the painter choose what this processor does best, a quarter less work. Before anything is drawn: a picture that is begun one way
    /// and ended the other differs by a shade from its like.
    /// </summary>
    [ModuleInitializer]
    internal static void Prepare() => SKGraphics.Init();

    /// <summary>Those that are not there yet, the longest first. What is wrong with several is told at once.</summary>
    public static void Make(List<Piece> pieces, MadeFiles made, Action<float>? progress = null)
    {
        var order = pieces.Where(static piece => piece.Made == null).Select(piece => (Piece: piece, Cost: made.Has(piece.Group, piece.Name, piece.From) ? CHECKING : piece.Cost))
            .OrderByDescending(static work => work.Cost).ToArray();
        if (order.Any(static work => work.Cost > CHECKING) && Brush.MissingFonts is { Count: > 0 } fonts)
        {
            throw new InvalidOperationException($"These fonts letter the pictures and are not installed: {string.Join(", ", fonts)}");
        }
        var (all, done) = (order.Sum(static work => work.Cost), 0f);
        var failures = new List<Exception>();
        Crew.Work(order.Length, i =>
        {
            var (piece, cost) = order[i];
            try
            {
                piece.Made = made.Find(piece.Group, piece.Name, piece.From) ?? made.Save(piece.Group, piece.Name, piece.From, piece.Make());
                TidyUp();
            }
            catch (Exception error) when (error is not (IOException or UnauthorizedAccessException))       // the disk: all others would fail as well
            {
                lock (failures)
                {
                    failures.Add(new InvalidOperationException($"{piece.Group}/{piece.Name}: {error.Message}", error));
                }
            }
            lock (failures)
            {
                done += cost;
                progress?.Invoke(MAKING * done / all);
            }
        });
        if (failures.Count > 0)
        {
            throw new AggregateException(failures);
        }
    }

    /// <summary>Used pictures are large and lie between others that are still needed: the runtime alone would let them pile up.</summary>
    private static void TidyUp()
    {
        const int ENOUGH = 300_000_000;
        if (GC.GetTotalMemory(false) > ENOUGH)
        {
            GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
            GC.Collect();
        }
    }
}
