/// <summary>Level curve of seals.</summary>
public sealed class MasterExpSeal : MasterBase<MasterExpSeal.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int exp;    // at which the level begins

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.ExpSeal;
}
