/// <summary>Whole bonus of a card's star rank.</summary>
public sealed class MasterCardRankStatus : MasterBase<MasterCardRankStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, card_id, rank, hp, atk, skill_atk, def, skill_def;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.CardRankStatus;
}
