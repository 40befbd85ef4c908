/// <summary>Their cards.</summary>
public sealed class MasterSupportNpcMain : MasterBase<MasterSupportNpcMain.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, npc_id, slot, card_id;
        public int lv;    // 0: the support's level
        public int rank, trust, dicipline;

        public int MasterId => id;
    }

    public Items? GetMainSlot(int npc_id) => First(npc_id, static (row, npc) => row.npc_id == npc);
}
