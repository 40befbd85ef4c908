/// <summary>Rewards whose content the server draws.</summary>
public sealed class MasterRandomItems : MasterBase<MasterRandomItems.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon;    // below 1: the default picture
        public int frame;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.RandomItems;
}
