using Engine;

/// <summary>How far there is something to see, in the order in which a new player comes by.</summary>
public enum Scope
{
    NOTHING,
    TITLE,          // logos and title
    PROLOGUE,       // the first stories, and the battle between them
    ALL,
}

/// <summary>
/// How much of the game there is. The first start of all makes it while the player is already in. Who needs more than there is asks again in the
/// next frame, and the player is told meanwhile how far it is.
/// </summary>
public static class Supplies
{
    private static volatile int there_ = (int)Scope.ALL;
    private static long asked_ = -2;        // frame

    /// <summary>Set by any thread.</summary>
    public static Scope There
    {
        get => (Scope)there_;
        set => there_ = (int)value;
    }

    /// <summary>What was asked for last and wasn't there.</summary>
    public static Scope Awaited { get; private set; }

    /// <summary>Somebody waits for more.</summary>
    public static bool IsAwaited => Clock.FrameCount - asked_ <= 1;

    public static bool Has(Scope scope)
    {
        if (There >= scope)
        {
            return true;
        }
        (asked_, Awaited) = (Clock.FrameCount, scope);
        return false;
    }
}
