namespace Qxam;

/// <summary>One entry of the asset list.</summary>
public struct Item
{
    public string name;
    public int grp;
    public int id;

    /// <summary>Where its bytes lie in the store's data file.</summary>
    public long pos;
    public int size;

    /// <summary>Of the plain bytes; also the key they are scrambled with.</summary>
    public ulong hash;

    /// <summary>Ordinal in the list and number of its install bit.</summary>
    public int index;

    /// <summary>False for an id that the group leaves out: there is nothing to download or read.</summary>
    public readonly bool Active => size > 0;
}

public struct GroupData
{
    public int Size;

    /// <summary>Folder of the group's item files on the server.</summary>
    public string Path;
}
