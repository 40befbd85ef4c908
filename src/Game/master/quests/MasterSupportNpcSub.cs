/// <summary>What sits in the sub slots of their cards.</summary>
public sealed class MasterSupportNpcSub : MasterBase<MasterSupportNpcSub.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, npc_main_id, slot, card_id, seal_id, lv, rank, trust, dicipline;

        public int MasterId => id;
    }
}
