/// <summary>How each currency is held: as a balance or as an item.</summary>
public sealed class MasterCurrencyType : MasterBase<MasterCurrencyType.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public Id.ITEM_TYPES item_type_id;
        public int item_id;

        public int MasterId => id;
    }

    public Items this[Id.CURRENCY_TYPE id] => this[(int)id];
}
