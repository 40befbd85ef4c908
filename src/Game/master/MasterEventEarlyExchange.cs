/// <summary>Rewards behind the cells of a sheet.</summary>
public sealed class MasterEventEarlyExchange : MasterBase<MasterEventEarlyExchange.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, set_no;
        public int box_cnt;    // cells with this reward
        public int rare;
        public Id.ITEM_TYPES item_type_id;
        public int item_id, quantity;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.EventEarlyExchange;
}
