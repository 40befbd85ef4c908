/// <summary>Level curve of the shrine.</summary>
public sealed class MasterKinomaruLevel : MasterLevels<MasterKinomaruLevel.Items>
{
    public sealed class Items : IMasterLevel
    {
        public int id;
        public int point;    // at which the level begins

        public int MasterId => id;

        public int Exp => point;
    }
}
