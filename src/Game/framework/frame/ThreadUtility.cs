/// <summary>Work for the thread pool. The work reports its end through a flag of its own, also when it fails.</summary>
public static class ThreadUtility
{
    public static void Start(WaitCallback callback) => ThreadPool.QueueUserWorkItem(callback);
}
