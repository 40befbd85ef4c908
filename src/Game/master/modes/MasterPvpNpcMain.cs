/// <summary>The cards in their five slots.</summary>
public sealed class MasterPvpNpcMain : MasterBase<MasterPvpNpcMain.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, team, slot, card_id;
        public int lv;    // 0: the opponent's level
        public int rank, trust, dicipline;

        public int MasterId => id;
    }

    /// <summary>
    /// A slot is found by team and place together, as each number recurs across teams. Null means
    /// that the team has no such row.
    /// </summary>
    public Items? GetMainSlot(int team, int slot) =>
        First((team, slot), static (row, key) => row.team == key.team && row.slot == key.slot);
}
