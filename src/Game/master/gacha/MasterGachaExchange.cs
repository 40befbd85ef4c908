/// <summary>Cards that a lottery's points buy.</summary>
public sealed class MasterGachaExchange : MasterBase<MasterGachaExchange.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, gacha, card;

        public int MasterId => id;
    }

    public Items[] GetExchange_ByGahcaId(int gacha_id) => All(gacha_id, static (row, gacha) => row.gacha == gacha);

    public int[] GetExchangeIds_ByGahcaId(int gacha_id) => Array.ConvertAll(GetExchange_ByGahcaId(gacha_id), static row => row.card);
}
