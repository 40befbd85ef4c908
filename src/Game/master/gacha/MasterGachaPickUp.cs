/// <summary>Featured cards of a lottery.</summary>
public sealed class MasterGachaPickUp : MasterBase<MasterGachaPickUp.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, gacha, card;
        public Id.Atlas bg;

        public int MasterId => id;
    }

    public Items[] GetPickup_ByGahcaId(int gacha_id) => All(gacha_id, static (row, gacha) => row.gacha == gacha);

    public int[] GetPickupIds_ByGahcaId(int gacha_id) => Array.ConvertAll(GetPickup_ByGahcaId(gacha_id), static row => row.card);
}
