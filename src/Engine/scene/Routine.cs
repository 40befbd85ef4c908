/*
 * Runs nested iterators from a stack, of which only the top one advances. Step goes on until a
 * null or an unmet Until ends its turn, and returns false once the stack is empty.
 */
using System.Collections;

namespace Engine;

public sealed class Routine
{
    private readonly Stack<IEnumerator> steps_ = [];
    private Until? wait_;

    internal Routine(IEnumerator steps) => steps_.Push(steps);

    public bool Done => steps_.Count == 0;

    public void Stop() => steps_.Clear();

    internal bool Step()
    {
        while (steps_.TryPeek(out var top))
        {
            if (wait_ != null)
            {
                if (!wait_.Holds())
                {
                    return true;
                }
                wait_ = null;
            }
            if (!top.MoveNext())
            {
                if (!Done)      // the routine may have stopped itself
                {
                    steps_.Pop();
                }
                continue;
            }
            switch (top.Current)
            {
                case null:
                    // False if the routine stopped itself just before it yielded.
                    return !Done;
                case IEnumerator inner:
                    // The inner one starts in this same step; the outer one goes on once it is
                    // popped.
                    steps_.Push(inner);
                    break;
                case Until wait:
                    wait_ = wait;
                    break;
                default:
                    throw new InvalidOperationException($"A routine yielded {top.Current}, expected null, a routine or Until");
            }
        }
        return false;
    }
}
