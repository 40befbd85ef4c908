namespace Content.Layout;

/// <summary>Where a layer is at a frame of its section, counted from the section's start.</summary>
public sealed record Key(int Frame, Layer Place)
{
    /// <summary>The layer between the keys around this frame.</summary>
    public static Layer Between(List<Key> keys, float frame)
    {
        var after = keys.FindIndex(key => key.Frame > frame);
        if (after <= 0)
        {
            return keys[after < 0 ? ^1 : 0].Place;
        }
        var (from, to) = (keys[after - 1], keys[after]);
        var part = Eased(to.Place.Ease, (frame - from.Frame) / (to.Frame - from.Frame));
        float Mix(float a, float b) => a + (b - a) * part;
        return from.Place with
        {
            X = Mix(from.Place.X, to.Place.X),
            Y = Mix(from.Place.Y, to.Place.Y),
            W = Mix(from.Place.W, to.Place.W),
            H = Mix(from.Place.H, to.Place.H),
            Alpha = Mix(from.Place.Alpha, to.Place.Alpha),
            Turn = Mix(from.Place.Turn, to.Place.Turn),
            ScaleX = Mix(from.Place.ScaleX, to.Place.ScaleX),
            ScaleY = Mix(from.Place.ScaleY, to.Place.ScaleY),
        };
    }

    private static float Eased(Ease ease, float part) => ease switch
    {
        Ease.EVEN => part,
        Ease.IN => part * part * part,
        Ease.BOTH => part * part * (3 - 2 * part),
        Ease.OVER => 1 + 2.7f * MathF.Pow(part - 1, 3) + 1.7f * MathF.Pow(part - 1, 2),
        Ease.JUMP => 0,
        _ => 1 - MathF.Pow(1 - part, 3),
    };
}

/// <summary>How a movement gets to its next key.</summary>
public enum Ease
{
    /// <summary>Fast at first, then settling.</summary>
    OUT,

    /// <summary>Slow at first, then with all its weight.</summary>
    IN,

    /// <summary>Slow at both ends.</summary>
    BOTH,

    EVEN,

    /// <summary>Past the goal and back.</summary>
    OVER,

    /// <summary>Waits, then is there.</summary>
    JUMP,
}
