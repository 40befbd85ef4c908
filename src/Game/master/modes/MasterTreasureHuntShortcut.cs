/// <summary>Ways to end a running expedition early.</summary>
public sealed class MasterTreasureHuntShortcut : MasterBase<MasterTreasureHuntShortcut.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, cost;

        public int MasterId => id;
    }

    /// <summary>The most that a running hunt can take.</summary>
    public int ShortcutMax => Count;
}
