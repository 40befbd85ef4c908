/// <summary>Levels of the shrine, from 1 without gaps.</summary>
public sealed class MasterKinomaruLevel : MasterBase<MasterKinomaruLevel.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int point;    // at which the level begins

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.KinomaruLevel;
}
