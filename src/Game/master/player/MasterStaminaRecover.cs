/// <summary>Price of each stamina recovery of a day, from 1.</summary>
public sealed class MasterStaminaRecover : MasterBase<MasterStaminaRecover.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, cost;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.StaminaRecover;

    /// <summary>The most recoveries that can be bought in a day.</summary>
    public int RecoverMax => Count;
}
