/// <summary>Level curve of the player.</summary>
public sealed class MasterExpPlayer : MasterLevels<MasterExpPlayer.Items>
{
    public sealed class Items : IMasterLevel
    {
        public int id, stamina;
        public int exp;    // at which the level begins
        public int follow_max;

        public int MasterId => id;

        public int Exp => exp;
    }
}
