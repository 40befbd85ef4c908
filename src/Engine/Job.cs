namespace Engine;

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
        ThreadPool.QueueUserWorkItem(_ => job.Run(work));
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
