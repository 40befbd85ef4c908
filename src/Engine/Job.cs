namespace Engine;

/// <summary>What workers do right now.</summary>
public static class Job
{
    private static int running_;

    /// <summary>Jobs that are not done: while there are any, a test or a tour that waits for the game to come to rest waits on.</summary>
    public static int Running => Volatile.Read(ref running_);

    internal static void Begin() => Interlocked.Increment(ref running_);

    internal static void End() => Interlocked.Decrement(ref running_);
}

/// <summary>Work for a worker thread. The main thread polls <see cref="Done"/>; from then on the result or the error stands still.</summary>
public sealed class Job<T> where T : class
{
    private volatile bool done_;

    private Job() { }

    public bool Done => done_;

    /// <summary>Null while it runs and after it failed.</summary>
    public T? Result { get; private set; }

    /// <summary>Why there is no result.</summary>
    public Exception? Error { get; private set; }

    public static Job<T> Start(Func<T> work)
    {
        var job = new Job<T>();
        Job.Begin();
        ThreadPool.QueueUserWorkItem(_ =>
        {
            job.Run(work);
            Job.End();
        });
        return job;
    }

    /// <summary>The same work at once, on this thread.</summary>
    public static Job<T> Finish(Func<T> work)
    {
        var job = new Job<T>();
        job.Run(work);
        return job;
    }

    private void Run(Func<T> work)
    {
        try
        {
            Result = work();
        }
        catch (Exception error)     // whatever it was, the one who waits must hear of it
        {
            Error = error;
        }
        finally
        {
            done_ = true;
        }
    }
}
