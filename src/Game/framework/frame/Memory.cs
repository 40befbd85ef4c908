namespace Qx;

public static class Memory
{
    /// <summary>
    /// Frees the pictures and sounds that nothing refers to any more. PERF: the collector works beside the game, which would otherwise
    /// stand still at every dialog that closes; pictures go within the next frames.
    /// </summary>
    public static void Clear() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
}
