/// <summary>Featured cards of a lottery.</summary>
public sealed class MasterGachaPickUp : MasterBase<MasterGachaPickUp.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// gacha repeats across rows when a lottery features more than one card; id alone tells
        /// those rows apart.
        /// </summary>
        public int id, gacha, card;
        public Id.Atlas bg;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.GachaPickUp;
}
