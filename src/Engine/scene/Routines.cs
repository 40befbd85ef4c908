using System.Collections;

namespace Engine;

/// <summary>
/// Resumable routines, stepped once a frame. A routine runs up to its first yield at once. It may yield null (go on next frame),
/// another routine (run it through first) or <see cref="Until"/> (go on as soon as it holds, in the same frame if it already does).
/// </summary>
public static class Routines
{
    private static readonly List<Routine> running_ = [];

    public static Routine Start(IEnumerator steps)
    {
        var routine = new Routine(steps);
        if (routine.Step())
        {
            running_.Add(routine);
        }
        return routine;
    }

    internal static void Step()
    {
        var count = running_.Count;
        for (var i = 0; i < count; i++)
        {
            if (!Mistakes.Contain(running_[i], static routine => routine.Step(), once: true))
            {
                running_[i].Stop();
            }
        }
        running_.RemoveAll(static routine => routine.Done);
    }

    internal static void Reset()
    {
        foreach (var routine in running_)
        {
            routine.Stop();
        }
        running_.Clear();
    }
}

/// <summary>Yielded by a routine to wait for a condition.</summary>
public sealed class Until(Func<bool> holds)
{
    public Func<bool> Holds { get; } = holds;
}
