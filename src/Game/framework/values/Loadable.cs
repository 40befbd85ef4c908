namespace Qx;

/// <summary>
/// What is handed out before it has loaded: an atlas, an animation, a template, a figure, a sound. Everybody waits in one of two ways, and
/// nobody for ever: for <see cref="Settled"/> where one can do without it, for <see cref="AllReady"/> where one can't.
/// </summary>
public abstract class Loadable
{
    public bool Ready { get; private set; }

    /// <summary>Why it will never be ready.</summary>
    public Exception? Error { get; private set; }

    /// <summary>Ready or failed: nothing more will come.</summary>
    public bool Settled => Ready || Error != null;

    /// <summary>
    /// All of them are there. Throws when one never will be: whoever can't go on without it leads to the error window instead of a picture
    /// that stands still.
    /// </summary>
    public static bool AllReady(params ReadOnlySpan<Loadable?> parts)
    {
        var ready = true;
        foreach (var part in parts)
        {
            if (part?.Error is { } error)
            {
                throw new InvalidOperationException($"{part.GetType().Name} can't be loaded: {error.Message}", error);
            }
            ready &= part is { Ready: true };
        }
        return ready;
    }

    /// <summary>It will never be ready.</summary>
    internal void Fail(Exception error) => (Ready, Error) = (false, error);

    /// <summary>A load begins.</summary>
    protected void Begin() => (Ready, Error) = (false, null);

    protected void Finish() => (Ready, Error) = (true, null);
}
