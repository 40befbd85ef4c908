namespace Sound;

/// <summary>One wish to play something, in a track's queue. Used ones go round in a pool.</summary>
public sealed class Request
{
    private static Request? pool_;

    public Request()
    {
        Next = this;
        Prev = this;
    }

    public Request Next { get; private set; }

    public Request Prev { get; private set; }

    public Engine.AudioClip? Clip { get; set; }

    /// <summary>The shared load of a clip that isn't at hand yet.</summary>
    public Qxam.AudioClip? Stream { get; set; }

    public bool Loop { get; set; }

    public float Volume { get; set; }

    /// <summary>Seconds before it starts, counted from when its turn came.</summary>
    public float Wait { get; set; }

    public int Priority { get; set; }

    public static Request GetObject()
    {
        if (pool_ == null)
        {
            return new Request();
        }
        var obj = pool_;
        pool_ = obj.Next == obj ? null : obj.Next;
        obj.Next = obj;
        return obj;
    }

    public static void ReturnObject(Request obj)
    {
        obj.Clip = null;
        obj.Stream?.Release();
        obj.Stream = null;
        obj.Prev = obj;
        obj.Next = pool_ ?? obj;        // the last one points to itself
        pool_ = obj;
    }

    /// <summary>Joins the queue of a sentinel at its end.</summary>
    public void Link(Request entry)
    {
        Next = entry;
        Prev = entry.Prev;
        entry.Prev.Next = this;
        entry.Prev = this;
    }

    public void UnLink()
    {
        Prev.Next = Next;
        Next.Prev = Prev;
        Next = this;
        Prev = this;
    }
}
