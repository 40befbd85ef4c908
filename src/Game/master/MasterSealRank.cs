/// <summary>What the next star rank of a seal costs, and its level cap.</summary>
public sealed class MasterSealRank : MasterBase<MasterSealRank.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, rank_up_type, rank, seal_count, credit, lv_max;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.SealRank;
}
