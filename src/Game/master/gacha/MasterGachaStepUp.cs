/// <summary>The steps of a step-up lottery.</summary>
public sealed class MasterGachaStepUp : MasterBase<MasterGachaStepUp.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, gacha;
        public int cnt;    // step, from 1
        public int btn;
        public Id.Atlas banner;

        public int MasterId => id;
    }

    public Items? this[int gacha_id, int cnt] =>
        First((gacha_id, cnt), static (row, key) => row.gacha == key.gacha_id && row.cnt == key.cnt);

    public int GetStepMax(int gacha_id) => CountOf(gacha_id, static (row, gacha) => row.gacha == gacha);
}
