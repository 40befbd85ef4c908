/// <summary>Flyers of a lottery.</summary>
public sealed class MasterGachaFlyer : MasterBase<MasterGachaFlyer.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, gacha;
        public Id.Atlas bg;

        public int MasterId => id;
    }

    public Items[] GetFlyer_ByGahcaId(int gacha_id) => All(gacha_id, static (row, gacha) => row.gacha == gacha);
}
