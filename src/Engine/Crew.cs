using System.Runtime.ExceptionServices;

namespace Engine;

/// <summary>Long work for all processors, on threads of its own: the pool's workers stay free for those who wait for an answer.</summary>
public static class Crew
{
    /// <summary>Does <paramref name="work"/> for 0, 1, 2 and so on, begun in this order, and returns when all is done. The first mistake ends it and is thrown here.</summary>
    public static void Work(int count, Action<int> work)
    {
        var next = -1;
        Exception? error = null;
        var threads = new Thread[Math.Min(Environment.ProcessorCount, count)];
        for (var i = 0; i < threads.Length; i++)
        {
            threads[i] = new Thread(TakeTurns) { IsBackground = true, Name = nameof(Crew) };
            threads[i].Start();
        }
        foreach (var thread in threads)
        {
            thread.Join();
        }
        if (error != null)
        {
            ExceptionDispatchInfo.Throw(error);
        }

        void TakeTurns()
        {
            try
            {
                for (int i; error == null && (i = Interlocked.Increment(ref next)) < count;)
                {
                    work(i);
                }
            }
            catch (Exception caught)        // goes on to who waits
            {
                Interlocked.CompareExchange(ref error, caught, null);
            }
        }
    }

    /// <summary>What each of them gives, in their order.</summary>
    public static TResult[] Gather<T, TResult>(IReadOnlyList<T> all, Func<T, TResult> work)
    {
        var results = new TResult[all.Count];
        Work(all.Count, i => results[i] = work(all[i]));
        return results;
    }
}
