/// <summary>Trust levels, from 1 without gaps.</summary>
public sealed class MasterTrustLv : MasterBase<MasterTrustLv.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int subslot;    // open at this level
        public int exp;    // at which the level begins

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.TrustLv;
}
