/// <summary>Numbers that story scripts call by name.</summary>
public sealed class MasterNovelConstants : MasterBase<MasterNovelConstants.Items>
{
    public sealed class Items : IMasterItem
    {
        public string name = "";
        public int id, value;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.NovelConstants;
}
