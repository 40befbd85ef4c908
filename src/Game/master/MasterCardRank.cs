/// <summary>What the next star rank of a card costs.</summary>
public sealed class MasterCardRank : MasterBase<MasterCardRank.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, rank_up_type, rank, piece_count, credit;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.CardRank;
}
