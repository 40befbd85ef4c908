/// <summary>Whole bonus of a card's trust level.</summary>
public sealed class MasterTrustStatus : MasterBase<MasterTrustStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, card_id, trust, hp, atk, skill_atk, def, skill_def;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.TrustStatus;
}
