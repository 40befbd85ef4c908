/// <summary>Level curve of cards.</summary>
public sealed class MasterExpChara : MasterBase<MasterExpChara.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int exp;    // at which the level begins
        public int dicipline;    // highest discipline stage at this level

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.ExpChara;
}
