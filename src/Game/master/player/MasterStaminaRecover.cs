/// <summary>Price of each stamina recovery of a day, from 1.</summary>
public sealed class MasterStaminaRecover : MasterBase<MasterStaminaRecover.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, cost;

        public int MasterId => id;
    }

    /// <summary>What the next recovery costs now, by its number in the day.</summary>
    public int GetCost(int number) => Math.Max(0, (int)MathF.Floor(Tables.Campaign.GetMagStaminaRecoverCost() * this[number].cost));

    /// <summary>The most recoveries that can be bought in a day.</summary>
    public int RecoverMax => Count;
}
