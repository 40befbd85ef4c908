/// <summary>Cards that a lottery's points buy.</summary>
public sealed class MasterGachaExchange : MasterBase<MasterGachaExchange.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// A row pairs one gacha with one card, so a gacha that offers several cards needs several
        /// rows.
        /// </summary>
        public int id, gacha, card;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.GachaExchange;
}
