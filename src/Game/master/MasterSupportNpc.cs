/// <summary>Supports played by the computer.</summary>
public sealed class MasterSupportNpc : MasterBase<MasterSupportNpc.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int level;    // 0: the player's own
        public int quest;    // whose fixed support it is

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.SupportNpc;
}
