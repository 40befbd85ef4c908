/// <summary>Names of the aptitudes for expeditions.</summary>
public sealed class MasterTreasureHuntType : MasterBase<MasterTreasureHuntType.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";

        public int MasterId => id;
    }
}
