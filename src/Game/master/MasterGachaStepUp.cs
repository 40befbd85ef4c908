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

    protected override Items[] Master => MasterData.Datas!.GachaStepUp;
}
