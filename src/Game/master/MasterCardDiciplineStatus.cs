/// <summary>Whole bonus of a card's discipline stage.</summary>
public sealed class MasterCardDiciplineStatus : MasterBase<MasterCardDiciplineStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, card_id, dicipline, hp, atk, skill_atk, def, skill_def;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.CardDiciplineStatus;
}
