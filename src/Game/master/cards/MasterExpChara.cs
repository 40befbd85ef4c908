using System.Runtime.InteropServices;

/// <summary>Level curve of cards.</summary>
public sealed class MasterExpChara : MasterLevels<MasterExpChara.Items>
{
    public sealed class Items : IMasterLevel
    {
        public int id;
        public int exp;    // at which the level begins
        public int dicipline;    // highest discipline stage at this level

        public int MasterId => id;

        public int Exp => exp;
    }

    /// <summary>The card level from which a discipline stage may be reached.</summary>
    public int GetNextDisciplineLv(int discipline)
    {
        var index = Array.FindIndex(ImmutableCollectionsMarshal.AsArray(Values)!, row => row.dicipline == discipline);
        return index < 0 ? Count : index + 1;
    }
}
