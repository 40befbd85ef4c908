using QxUtil;

/// <summary>Comes and goes with the screen or window that owns it.</summary>
public interface IPart : ISafeDelete
{
    bool Ready { get; }
}

/// <summary>
/// What a screen or window is made of, named once, when its load begins: the owner waits for all of it, and all of it goes with the owner.
/// </summary>
public sealed class Parts
{
    private readonly List<IPart> own_ = [];
    private readonly List<Qx.Atlas> lent_ = [];
    private readonly List<ScrollList> lists_ = [];

    /// <summary>Everything is there. Throws for a part that will never come.</summary>
    public bool Ready
    {
        get
        {
            var ready = true;
            foreach (var atlas in lent_)
            {
                ready &= Qx.Loadable.AllReady(atlas);
            }
            foreach (var part in own_)
            {
                ready &= part is Qx.Loadable loadable ? Qx.Loadable.AllReady(loadable) : part.Ready;
            }
            return ready;
        }
    }

    public T Own<T>(T part) where T : IPart
    {
        own_.Add(part);
        return part;
    }

    /// <summary>Waited for, but not deleted: the scene's cache frees it.</summary>
    public Qx.Atlas Borrow(Id.Atlas id)
    {
        var atlas = Loader.Atlas.LoadAsync(id);
        lent_.Add(atlas);
        return atlas;
    }

    /// <summary>A list of the scene, which outlives its owner.</summary>
    public T List<T>(string name) where T : ScrollList, new()
    {
        var list = ScrollList.Get<T>(name, "CanvasFit");
        lists_.Add(list);
        return list;
    }

    /// <summary>The owner comes in: its lists are there, and appear once they are filled.</summary>
    public void BeginLists()
    {
        foreach (var list in lists_)
        {
            list.Node.SetActive(true);
            list.Visible = false;
            FindUtil.AsFirstSibling(list.Node);
        }
    }

    /// <summary>One step of lists and their entries, before the owner asks them for taps. False while one that was filled still waits for its cells.</summary>
    public bool StepLists()
    {
        var are_shown = true;
        foreach (var list in lists_)
        {
            are_shown &= list.StepEntries();
        }
        return are_shown;
    }

    /// <summary>A window goes: its lists are still seen as long as it is.</summary>
    public void LeaveLists()
    {
        foreach (var list in lists_)
        {
            list.Leave();
        }
    }

    public void EndLists()
    {
        foreach (var list in lists_)
        {
            list.Visible = false;
            list.Node.SetActive(false);
        }
    }

    /// <summary>In the reverse order of their making.</summary>
    public void Delete()
    {
        for (var i = own_.Count - 1; i >= 0; i--)
        {
            own_[i].Delete();
        }
        own_.Clear();
        lent_.Clear();
        lists_.Clear();
    }
}
