/// <summary>How much of it, by the club's level.</summary>
public sealed class MasterGiftDistributionQuantity : MasterBase<MasterGiftDistributionQuantity.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int gift_id;    // despite its name a MasterGiftDistribution id
        public int level, quantity;

        public int MasterId => id;
    }

    public Items? GetByGiftDistributionId(int gift_dtb_id, int club_lv) =>
        First((gift_dtb_id, club_lv), static (row, key) => row.gift_id == key.gift_dtb_id && row.level == key.club_lv);
}
