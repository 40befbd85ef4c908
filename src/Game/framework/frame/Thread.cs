namespace Qx;

public static class Thread
{
    public static void Start(WaitCallback callback) => ThreadUtility.Start(callback);
}
