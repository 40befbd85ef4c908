using System.Diagnostics;

namespace Qx;

/// <summary>Logging that is compiled out.</summary>
public static class QxDebug
{
    private const string DEBUGGING = "QX_DEBUG";

    [Conditional(DEBUGGING)]
    public static void Log(string format, params object[] args) => Console.WriteLine(format, args);

    [Conditional(DEBUGGING)]
    public static void LogWarning(string format, params object[] args) => Console.WriteLine(format, args);

    [Conditional(DEBUGGING)]
    public static void LogError(string format, params object[] args) => Console.Error.WriteLine(format, args);

    [Conditional(DEBUGGING)]
    public static void Assert(string text, bool flag) => Debug.Assert(flag, text);
}
