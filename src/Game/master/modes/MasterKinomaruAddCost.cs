/// <summary>Prices of further mission orders of a day.</summary>
public sealed class MasterKinomaruAddCost : MasterBase<MasterKinomaruAddCost.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, cost;

        public int MasterId => id;
    }
}
