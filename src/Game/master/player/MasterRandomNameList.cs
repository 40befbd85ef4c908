/// <summary>Names proposed to new players.</summary>
public sealed class MasterRandomNameList : MasterBase<MasterRandomNameList.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";

        public int MasterId => id;
    }

    /// <summary>
    /// Draws a position rather than an id, so gaps between ids don't matter.
    /// </summary>
    public string GetName() => GetIndex(Qx.Rand.Get(Count)).name;
}
