/// <summary>Prices of a fresh line-up.</summary>
public sealed class MasterShopReloadCost : MasterBase<MasterShopReloadCost.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, tab_id, currency_type, cost, count_min, count_max;

        public int MasterId => id;

        /// <summary>Whether the player can pay it.</summary>
        public bool IsEnough() => GameUtil.GetCurrencyNum((Id.CURRENCY_TYPE)currency_type, false) >= cost;
    }

    /// <summary>What the next reload of a tab costs after so many, none when it has no price.</summary>
    public Items? Get(int tab, int reloads) =>
        First((tab, reloads), static (row, key) => row.tab_id == key.tab && row.count_min <= key.reloads && key.reloads <= row.count_max);
}
