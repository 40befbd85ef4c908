/// <summary>Names of groups of enemies.</summary>
public sealed class MasterEnemyGroup : MasterBase<MasterEnemyGroup.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";

        public int MasterId => id;
    }
}
