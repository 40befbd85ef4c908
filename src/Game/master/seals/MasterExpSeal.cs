/// <summary>Level curve of seals.</summary>
public sealed class MasterExpSeal : MasterLevels<MasterExpSeal.Items>
{
    public sealed class Items : IMasterLevel
    {
        public int id;
        public int exp;    // at which the level begins

        public int MasterId => id;

        public int Exp => exp;
    }
}
