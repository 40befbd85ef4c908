/// <summary>Level curve of the player.</summary>
public sealed class MasterExpPlayer : MasterBase<MasterExpPlayer.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, stamina;
        public int exp;    // at which the level begins
        public int follow_max;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.ExpPlayer;
}
