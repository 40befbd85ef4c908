/// <summary>What quests give.</summary>
public sealed class MasterDrop : MasterBase<MasterDrop.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, quest_id, wave;
        public Id.ITEM_TYPES item_type_id;
        public int item_id, quantity;
        public float percent;
        public int is_rare, group, priority;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Drop;
}
